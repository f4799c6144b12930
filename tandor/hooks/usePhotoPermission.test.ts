/*
 * Runs `usePhotoPermission` through six pairs of album status and answer, with the platform module
 * mocked, and checks the returned flag, the number of requests and the toasts.
 */
import '#/base/installGlobals';
import { act, renderHook } from '@testing-library/react-native';
import { NoticeManager } from '#/overlay/NoticeManager';
import { photoAccess, requestPhotoAccess } from '#/platform/photos';
import { usePhotoPermission } from './usePhotoPermission';

jest.mock('#/platform/photos');
const toast = jest.spyOn(NoticeManager, 'toast').mockReturnValue(0);

test.each([
  ['granted', null, true, null],
  ['limited', null, false, null],
  ['blocked', null, false, '相册未授权，无法选择图片，可前往设置开启权限'],
  ['denied', 'granted', true, null],
  ['denied', 'denied', false, null],
  ['denied', 'blocked', false, '您已拒绝相册授权，无法选择图片，可前往设置开启权限'],
] as const)('the album is %s, then %s', async (known, answered, granted, content) => {
  toast.mockClear();
  // `mockReset` also drops the answer that an earlier row set up, which `mockClear` would keep.
  jest.mocked(requestPhotoAccess).mockReset();
  jest.mocked(photoAccess).mockResolvedValue(known);
  if (answered) jest.mocked(requestPhotoAccess).mockResolvedValue(answered);
  const { result } = renderHook(usePhotoPermission);
  // Lets the promises in the hook's effect settle before the checks.
  await act(async () => {});
  expect(result.current).toBe(granted);
  expect(requestPhotoAccess).toHaveBeenCalledTimes(answered ? 1 : 0);
  expect(toast.mock.calls).toEqual(content ? [[{ content }]] : []);
});
