/*
 * Checks how `openPicker` writes photos anew when their bytes are asked for, with the system's
 * picker and the image library mocked. `pick` feeds made-up assets through the picker; one test
 * reads the resulting format from the data address, the other reads from `mockDecoding` how many
 * photos were being rendered at once. The end of the path decides how large the mocked PNG gets.
 */
import '#/base/installGlobals';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { dataAddress, openPicker } from './pickers';

/**
 * Jest moves the `jest.mock` calls above the imports, and their factories may use this variable
 * only because its name begins with `mock`.
 */
const mockDecoding = { now: 0, most: 0 };

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png', WEBP: 'webp' },
  ImageManipulator: {
    manipulate: (path: string) => ({
      resize: jest.fn(),
      async renderAsync() {
        mockDecoding.most = Math.max(mockDecoding.most, ++mockDecoding.now);
        // Without this wait a render would end before another could begin, and `most` would stay 1
        // even if all photos were started together.
        await new Promise((done) => setTimeout(done));
        mockDecoding.now--;
        // Without a loss, a photo is far larger than a drawing.
        const size = path.endsWith('photo') ? 400_001 : 400_000;
        return {
          // The text begins with the name of its format, so the start of a data address shows
          // which format won.
          saveAsync: async ({ format }: { format: string }) => ({
            base64: format === 'png' ? format.padEnd(size, '.') : format,
          }),
        };
      },
    }),
  },
}));

const pick = (...photos: [name: string, mimeType?: string][]) => {
  const assets = photos.map(([name, mimeType]) => ({
    uri: `file:///${name}`,
    mimeType,
    width: 4000,
    height: 3000,
  }));
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
  return openPicker({ mediaType: 'photo', includeBase64: true });
};

test.each([
  ['drawing', 'image/png', 'png'],
  ['drawing', 'image/gif', 'png'],
  ['drawing', 'image/webp', 'png'],
  ['photo', 'image/png', 'jpeg'],
  ['photo', 'image/heic', 'jpeg'],
  ['photo', undefined, 'jpeg'],
])('a %s of the type %s goes up as a %s, and says so', async (name, mimeType, format) => {
  const photos = await pick([name, mimeType]);
  const start = `data:image/${format};base64,${format}`;
  expect(photos?.map((photo) => dataAddress(photo).slice(0, start.length))).toEqual([start]);
});

test('a phone holds one large photo at a time', async () => {
  mockDecoding.most = 0;
  expect(await pick(['photo'], ['photo'], ['photo'])).toHaveLength(3);
  expect(mockDecoding.most).toBe(1);
});
