import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { protect } from '#/helpers/url';
import { onBackOnline } from '#/stores/deviceStore';

type Source = { uri?: string | null } | number | null;

export type MvImageProps = {
  source?: Source;
  size?: number;
  width?: number;
  height?: number;
  radius?: number;
  round?: boolean;
  /** Kept in memory too, for what comes and goes in a list. */
  fast?: boolean;
  blurRadius?: number;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  /** Show a stand-in when the picture doesn't load. */
  showError?: boolean;
  errorIcon?: number;
  /** What users draw may have a clear ground: it needs white, or one sees nothing of it on the dark page. */
  onPaper?: boolean;
  style?: StyleProp<ImageStyle>;
  accessibilityLabel?: string;
};

const standIn: number = require('./MvImage/ic_image_default.png');
const fits = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'scale-down' } as const;
const addressOf = (source?: Source) => {
  if (typeof source !== 'object') return source;
  return source?.uri && protect(source.uri);
};

/** A picture in a fixed box, kept on the device once it has loaded. */
export function MvImage(props: MvImageProps) {
  const { source, size, width = size, height = size, radius = 0, round, resizeMode = 'cover' } = props;
  const { fast, blurRadius, showError, errorIcon = standIn, onPaper, style, accessibilityLabel } = props;
  const address = addressOf(source);
  const [failed, setFailed] = useState<typeof address>();
  const [loaded, setLoaded] = useState<typeof address>();
  const paper = onPaper && loaded === address && { backgroundColor: '#FFF' };
  const [attempt, setAttempt] = useState(0);
  const hasFailed = address !== undefined && failed === address;
  const missing = showError && hasFailed;

  useEffect(() => {
    if (!hasFailed) return;
    return onBackOnline(() => {
      setFailed(undefined);
      setAttempt((last) => last + 1);
    });
  }, [hasFailed]);

  return (
    <Image
      // Systems differ in what makes them ask again for what failed; a new view always does.
      key={attempt}
      source={missing ? errorIcon : address}
      style={[{ width, height, borderRadius: round ? (size ?? (height ?? 0) / 2) : radius }, paper, style]}
      contentFit={fits[resizeMode]}
      blurRadius={blurRadius}
      cachePolicy={fast ? 'memory-disk' : 'disk'}
      onLoad={() => onPaper && setLoaded(address)}
      onError={() => setFailed(address)}
      accessibilityLabel={accessibilityLabel}
    />
  );
}

/** Fetches a picture that will soon be shown. */
export const preloadPicture = (address: string): void => void Image.prefetch(protect(address));
