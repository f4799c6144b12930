import { useEffect, useRef, useState } from 'react';
import { downloadPackage } from './packages';

/** One download of a package for a button: how far it is, from 0 to 1, and null while there is none. */
export function usePackageDownload() {
  const [share, setShare] = useState<number | null>(null);
  const task = useRef<AbortController>(undefined);
  useEffect(() => () => task.current?.abort(), []);

  /** Settles with whether the installer has the package. */
  const install = async (url: string, name: string): Promise<boolean> => {
    const controller = new AbortController();
    const { signal } = controller;
    task.current = controller;
    setShare(0);
    try {
      await downloadPackage(url, name, {
        signal,
        onProgress: (received, total) => !signal.aborted && setShare(total > 0 ? received / total : 0),
      });
      setShare(null);
      return true;
    } catch (error) {
      if (signal.aborted) return false;
      Log('download failed', String(error));
      Toast.show({ content: '下载失败，请稍后再试' });
      setShare(null);
      return false;
    }
  };
  const cancel = () => {
    task.current?.abort();
    setShare(null);
  };
  return { share, install, cancel };
}
