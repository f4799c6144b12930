/*
 * Draws a row with a review label on the left and a link to the AuditRule screen on the right. A
 * single animated value drives both the opacity and the vertical offset, so the row fades in and
 * slides down in step once it has mounted.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { useLinearAnimation } from '#/hooks/useLinearAnimation';

const grey = '#9E9E9E';

/** Says that a question is under review, and how one votes. */
export const AuditStatus = observer(function AuditStatus() {
  const navigation = useNavigation();
  const [shown, enter] = useLinearAnimation({ initValue: 0 });
  // The arrow returns what enter returns, and React takes that as the cleanup of the effect, so
  // enter must return either nothing or a function.
  useEffect(() => enter(), [enter]);
  // At 0 the row is transparent and 100 above its place, at 0.5 it is half visible and 50 above,
  // and at 1 it stands where the layout puts it.
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-100, 0] });

  return (
    <Animated.View style={[styles.row, { opacity: shown, transform: [{ translateY }] }]}>
      <View style={styles.part}>
        <SvgIcon name={SvgPath.audit} size={pixel(14)} color={Theme.correctColor} />
        <MvText style={[styles.text, { color: Theme.correctColor }]}>题目审核</MvText>
      </View>
      <TouchableOpacity
        style={[styles.part, styles.guide]}
        onPress={() => navigation.navigate('AuditRule')}
        accessibilityRole="button"
      >
        <SvgIcon name={SvgPath.question} size={pixel(14)} color={grey} />
        <MvText style={[styles.text, { color: grey }]}>审题指南</MvText>
      </TouchableOpacity>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginTop: pixel(20) },
  part: { flexDirection: 'row', alignItems: 'center', gap: pixel(5) },
  guide: { paddingVertical: pixel(10) },
  text: { fontSize: font(13) },
});
