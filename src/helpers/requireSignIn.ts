/** Whether somebody is signed in. Whoever isn't is led to the sign-in. */
export function requireSignIn(): boolean {
  if (!TOKEN) Helper.rootNavigate('Login');
  return Boolean(TOKEN);
}
