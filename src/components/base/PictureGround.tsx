import { StyleSheet, View, type ViewProps } from 'react-native';
import { MvImage, type MvImageProps } from './MvImage';

/** A view that stands on a picture: on all of it, whatever its proportions. */
export const PictureGround = ({ source, children, ...view }: ViewProps & Pick<MvImageProps, 'source'>) => (
  <View {...view}>
    <MvImage source={source} style={StyleSheet.absoluteFill} resizeMode="stretch" fast />
    {children}
  </View>
);
