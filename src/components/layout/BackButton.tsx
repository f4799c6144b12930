/*
 * Draws a bare back arrow that calls the goBack of the surrounding navigation when pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';

/** The way back on pages whose top is a picture or their tabs. */
export function BackButton({ color }: { color: string }) {
  // useNavigation throws where there is no navigation around the component, so this button can't
  // be drawn outside a navigator.
  const navigation = useNavigation();
  return (
    <TouchFeedback style={styles.button} onPress={navigation.goBack} accessibilityLabel="返回" testID="back">
      <SvgIcon name={SvgPath.left} size={pixel(18)} color={color} />
    </TouchFeedback>
  );
}

/**
 * The 48 unit square is the area that takes the touch, far larger than the 18 unit arrow in it.
 */
const styles = StyleSheet.create({
  button: { width: pixel(48), height: pixel(48), justifyContent: 'center', paddingLeft: pixel(15) },
});
