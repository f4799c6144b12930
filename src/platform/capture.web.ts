import type { View } from 'react-native';

// The library is needed only once somebody saves a picture.
export async function captureView(view: View): Promise<string> {
  const { toPng } = await import('html-to-image');
  return toPng(view as unknown as HTMLElement, { pixelRatio: 2 });
}
