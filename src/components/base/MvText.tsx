import { StyleSheet, Text, type TextProps } from 'react-native';

/** The app's text. On Android a font family of one blank stands for the phone's own font. */
export const MvText = ({ style, shadowText, ...props }: TextProps & { shadowText?: boolean }) => (
  <Text {...props} style={[Device.Android && styles.android, style, shadowText && styles.shadow]} />
);

const styles = StyleSheet.create({
  android: { fontFamily: ' ' },
  shadow: {
    textShadowColor: 'rgba(0, 0, 0, 0.75)',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 10,
  },
});
