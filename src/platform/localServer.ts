/** The address of a development server that serves every root, set by `npm run phone`. */
export const localServer: string | undefined = process.env.EXPO_PUBLIC_SERVER || undefined;
