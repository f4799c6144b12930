import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';

/** The author's answer, and the way to the handbook. */
export const AuditAnswerInfo = observer(function AuditAnswerInfo({ question }: { question: Question }) {
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <View style={[styles.marker, { backgroundColor: Theme.correctColor }]} />
      <MvText style={[styles.answer, { color: Theme.defaultTextColor }]}>
        题主答案：<MvText style={{ color: Theme.correctColor }}>{question.answer}</MvText>
      </MvText>
      <TouchableOpacity onPress={() => navigation.navigate('AuditGuide')} accessibilityRole="button">
        <PictureGround source={{ uri: cdnUri('audit/bt_audit_guide.png') }} style={styles.guide}>
          <MvText style={styles.guideText}>审题宝典</MvText>
        </PictureGround>
      </TouchableOpacity>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: pixel(25) },
  marker: { width: pixel(4), height: pixel(16), marginRight: pixel(8), borderRadius: pixel(2) },
  answer: { flex: 1, fontSize: font(15), fontWeight: 'bold' },
  guide: { width: pixel(84), height: pixel(30), alignItems: 'center', justifyContent: 'center' },
  guideText: { color: '#FFF', fontSize: font(12) },
});
