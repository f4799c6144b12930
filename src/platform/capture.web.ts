import type { View } from 'react-native';

// The library is needed only once somebody saves a picture.
export async function captureView(view: View): Promise<string> {
  const { toPng } = await import('html-to-image');
  // Where the view stands on its page is not where it stands in its picture.
  const style = { position: 'relative', inset: '0', margin: '0', transform: 'none', opacity: '1' };
  return toPng(view as unknown as HTMLElement, { pixelRatio: 2, style });
}
