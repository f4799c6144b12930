/** The page's own server serves every root; beside Expo's dev server it is the one that `npm run dev` names. */
export const localServer: string | undefined = process.env.EXPO_PUBLIC_SERVER || location.origin;
