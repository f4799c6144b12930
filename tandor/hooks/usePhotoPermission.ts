/*
 * Reads the album status, asks the user while the status is still `denied`, and turns the outcome
 * into one boolean for the view.
 */
import { useEffect, useState } from 'react';
import { NoticeManager } from '#/overlay/NoticeManager';
import { photoAccess, requestPhotoAccess } from '#/platform/photos';

async function ask(): Promise<boolean> {
  const refused = (content: string) => NoticeManager.toast({ content });
  const known = await photoAccess();
  if (known === 'blocked') refused('相册未授权，无法选择图片，可前往设置开启权限');
  // `limited` counts as not granted and shows no toast.
  if (known !== 'denied') return known === 'granted';
  const answer = await requestPhotoAccess();
  if (answer === 'blocked') refused('您已拒绝相册授权，无法选择图片，可前往设置开启权限');
  return answer === 'granted';
}

/** Whether the app may read the photo album. Asks for it once, when the view appears. */
export function usePhotoPermission(): boolean {
  const [granted, setGranted] = useState(false);
  useEffect(() => {
    // A failed check is logged and leaves `granted` false.
    ask().then(setGranted, (error) => Log('photo access', String(error)));
  }, []);
  return granted;
}
