/** The page's own server serves every root. */
export const localServer: string | undefined = location.origin;
