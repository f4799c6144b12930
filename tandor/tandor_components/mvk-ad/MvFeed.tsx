/*
 * Shows a picture across the width of the screen, less a margin, and passes the given app to
 * `checkAppStatus` when it is pressed.
 */
import { checkAppStatus, type DownloadAppInfo } from 'norvo-app-utils/otherApps';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { MvImage, type MvImageProps } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';

type Props = {
  imageUrl: MvImageProps['source'];
  /**
   * Applied after the default size, so a width or height given here replaces it.
   */
  imageStyle?: StyleProp<ImageStyle>;
  appInfo: DownloadAppInfo;
};

/** A picture that leads to another app, or to its page in the store. */
export const MvFeed = ({ imageUrl, imageStyle, appInfo }: Props) => (
  <TouchFeedback
    style={styles.row}
    activeOpacity={1}
    onPress={() => checkAppStatus({ appInfo })}
    accessibilityLabel={appInfo.name}
  >
    <MvImage source={imageUrl} style={[styles.picture, imageStyle]} />
  </TouchFeedback>
);

/**
 * On a screen 360 wide the picture is 330 by 185.625, a ratio of 16 to 9.
 */
const width = Device.width - 30;

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  picture: { width, height: (width * 9) / 16 },
});
