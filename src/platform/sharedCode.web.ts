let loading: Promise<void> | undefined;

const run = (src: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = src;
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`Loading ${src} failed`));
    document.head.append(script);
  });

/** Loads what several late screens share. The build names it in the page. */
export function loadSharedCode(): Promise<void> {
  const address = document.querySelector<HTMLMetaElement>('[name=shared-code]')?.content;
  if (!address) return Promise.resolve();
  loading ??= run(address).catch((error) => {
    loading = undefined;
    throw error;
  });
  return loading;
}
