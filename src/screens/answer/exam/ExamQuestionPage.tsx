/*
 * Draws one page of the exam pager from the store of its question. Two flags of that store shape
 * the page: answered adds the tint, the information and the action bar, while isAudit makes the
 * body read-only and adds the audit status and controls. The number in the header comes from the
 * store's order, the total from the pager.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Information } from 'tandor/tandor_components/answer/Information';
import { QuestionBody } from 'tandor/tandor_components/answer/QuestionBody';
import type { QuestionStore } from 'tandor/tandor_components/answer/QuestionStore';
import { MedrinPromoFeed } from 'tandor/tandor_components/mvk-ad/MedrinPromoFeed';
import { inLight } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { Audit } from '../../audit/Audit';
import { AuditStatus } from '../../audit/AuditStatus';
import type { Category } from '../category';
import { AnswerActionBar } from './AnswerActionBar';

/**
 * The order in the store counts from 0 and count is the size of the whole exam, so order 2 of 20
 * reads 3/20.
 */
type Props = { category: Category; store: QuestionStore; count: number };

/** One question of an exam. It tells nothing about the answer until the exam is handed in. */
export const ExamQuestionPage = observer(function ExamQuestionPage({ category, store, count }: Props) {
  const { question, order, answered, isAudit } = store;
  // Means something only once the question is answered. Before that a missing result gives false
  // as well, but the tint derived from it isn't used then.
  const right = question.answerResult === 'correct';
  const tint = right ? inLight('#E3F7EC', '#173D22') : inLight('#F7E3E2', '#4A2222');
  const color = Theme.defaultTextColor;
  return (
    <View style={styles.page} testID={`exam-page-${order + 1}`}>
      <View
        style={[styles.line, answered ? { backgroundColor: tint } : { borderBottomColor: Theme.borderColor }]}
      >
        <MvText style={[styles.category, { color }]}>{category.name}</MvText>
        <MvText style={[styles.category, { color }]}>
          {order + 1}/{count}
        </MvText>
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={[styles.question, isAudit && styles.aboveVotes]}
      >
        <QuestionBody question={question} store={store} onlyRead={isAudit} />
        {answered && <Information question={question} category={category} />}
        {isAudit && <AuditStatus />}
        <MedrinPromoFeed category={category} />
      </ScrollView>
      {answered && <AnswerActionBar question={question} store={store} />}
      {isAudit && <Audit question={question} store={store} />}
    </View>
  );
});

/**
 * The header line keeps a transparent border of width 1, so colouring it for an open question
 * doesn't shift the content. In an audit aboveVotes comes later in the style list and overrides
 * the bottom padding, adding a third of the screen width: 130 more at a width of 390.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: pixel(10),
    paddingHorizontal: pixel(20),
    paddingVertical: pixel(10),
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  category: { fontSize: font(13) },
  aboveVotes: { paddingBottom: Device.bottomInset + pixel(75) + Device.width / 3 },
  question: { paddingHorizontal: pixel(20), paddingBottom: Device.bottomInset + pixel(75) },
});
