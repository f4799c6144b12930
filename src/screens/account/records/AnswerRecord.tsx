/*
 * Draws one row of an answer list: when the question was answered, its category, its text and the
 * time taken, with a slot at the right for whatever the caller passes as children. Pressing the
 * row opens the question's own screen. The history tab and the wrong answers tab both build their
 * rows with it, each supplying its own mark.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';

type Question = { id: number; description?: string | null; category?: { name?: string | null } | null };
type Props = {
  answeredAt: string;
  /** Seconds */
  time?: number | null;
  /**
   * Without a question the row still shows, but it gets no press handler and its category reads
   * 未知.
   */
  question?: Question | null;
  text?: string | null;
  /** On the right: how it went. */
  children: ReactNode;
};

/** One question that the user has answered. */
export const AnswerRecord = observer(function AnswerRecord(props: Props) {
  const { answeredAt, time, question, text, children } = props;
  const navigation = useNavigation();
  // Theme colours are read while rendering, because the style sheet below is built once on load
  // and would keep the colours of that moment.
  const grey = { color: Theme.textColor };
  return (
    <TouchFeedback
      style={[styles.item, { borderColor: Theme.borderColor }]}
      onPress={question ? () => navigation.navigate('Question', { question }) : undefined}
    >
      <View style={styles.texts}>
        <View style={styles.line}>
          <View style={styles.dot} />
          <MvText style={[styles.small, grey]}>{answeredAt}</MvText>
          <View style={[styles.category, { backgroundColor: Theme.cardColor }]}>
            <MvText style={[styles.small, grey]}>{question?.category?.name || '未知'}</MvText>
          </View>
        </View>
        <MvText style={[styles.question, { color: Theme.defaultTextColor }]} numberOfLines={1}>
          {text}
        </MvText>
        <MvText style={[styles.small, grey]}>用时: {time || 0}秒</MvText>
      </View>
      <View style={styles.mark}>{children}</View>
    </TouchFeedback>
  );
});

/**
 * `mark` has a fixed width and `texts` takes the rest, so the text column ends at the same place
 * in each row, whatever the mark holds.
 */
const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: pixel(15),
    paddingVertical: pixel(14),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: pixel(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: pixel(6) },
  dot: { width: pixel(6), height: pixel(6), borderRadius: pixel(3), backgroundColor: '#C4C4C4' },
  category: { paddingHorizontal: pixel(8), paddingVertical: pixel(2), borderRadius: pixel(9) },
  question: { minWidth: 0.5 * Device.width, fontSize: font(15) },
  small: { fontSize: font(12) },
  mark: { width: pixel(70), alignItems: 'center' },
});
