import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';

/** Children side by side. With `onPress` the whole row takes taps, and vanishes while it is held. */
export function Row({ style, ...props }: TouchableOpacityProps) {
  if (isEmpty(props.onPress)) return <View style={[styles.row, style]} {...props} />;
  return (
    <TouchableOpacity style={[styles.row, style]} activeOpacity={0} accessibilityRole="button" {...props} />
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
