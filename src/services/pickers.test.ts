import '#/base/installGlobals';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { dataAddress, openPicker } from './pickers';

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png', WEBP: 'webp' },
  ImageManipulator: {
    manipulate: () => ({
      resize: jest.fn(),
      renderAsync: async () => ({
        saveAsync: async ({ format }: { format: string }) => ({ base64: `bytes of a ${format}` }),
      }),
    }),
  },
}));

test.each([
  ['image/png', 'webp'],
  ['image/gif', 'webp'],
  ['image/webp', 'webp'],
  ['image/heic', 'jpeg'],
  ['image/jpeg', 'jpeg'],
  [undefined, 'jpeg'],
])('a phone’s photo of the type %s goes up as a %s, and says so', async (mimeType, format) => {
  const asset = { uri: 'file:///photo', mimeType, width: 4000, height: 3000 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [asset] });
  const photos = await openPicker({ mediaType: 'photo', includeBase64: true });
  expect(photos?.map(dataAddress)).toEqual([`data:image/${format};base64,bytes of a ${format}`]);
});
