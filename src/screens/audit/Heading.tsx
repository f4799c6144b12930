/*
 * Sets a title in the middle of a row with a small picture on each side, for the sections of
 * AuditorGuide and AuditExamResult.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';

/**
 * The side is part of the picture's name and not its place in the row: 'right' stands before the
 * text and 'left' after it.
 */
const wing = (side: 'left' | 'right') => cdnUri(`audit/ic_audit_exam_result_title_${side}.png`);

/** A title between two ornaments. */
export const Heading = observer(function Heading({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <MvImage source={{ uri: wing('right') }} style={styles.wing} resizeMode="contain" />
      <MvText style={[styles.text, { color: Theme.defaultTextColor }]}>{text}</MvText>
      <MvImage source={{ uri: wing('left') }} style={styles.wing} resizeMode="contain" />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: pixel(8) },
  wing: { width: pixel(30), height: pixel(14) },
  text: { fontSize: font(16), fontWeight: 'bold' },
});
