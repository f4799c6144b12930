import { StyleSheet, type TextProps } from 'react-native';
import { Text } from '#/base/Text';

/** A text that may have a shadow, for bright grounds. */
export const MvText = ({ style, shadowText, ...props }: TextProps & { shadowText?: boolean }) => (
  <Text {...props} style={[style, shadowText && styles.shadow]} />
);

const styles = StyleSheet.create({
  shadow: {
    textShadowColor: '#000',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 2,
  },
});
