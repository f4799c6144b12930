/*
 * Shows an exam question and watches the chosen letters through a mobx reaction. When the choice
 * is complete, the store judges it, the parent learns through onAnswer whether it was right, and
 * the explanation appears below the question.
 */
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { QuestionBody } from 'tandor/tandor_components/answer/QuestionBody';
import { QuestionStore } from 'tandor/tandor_components/answer/QuestionStore';
import type { Question } from 'tandor/tandor_components/answer/question';
import { AuditAnswerInfo } from '../AuditAnswerInfo';
import { Ribbon } from './Ribbon';

type Props = { question: Question; onAnswer: (right: boolean) => void };

/** A question that is judged once as many letters are chosen as its answer has. */
export const AuditExamQuestion = observer(function AuditExamQuestion({ question, onAnswer }: Props) {
  // Made for the question of the first render only, so another question needs a new mount.
  const [store] = useState(() => new QuestionStore(question));
  // The reaction is set up once and outlives many renders. Through the ref it reaches the newest
  // onAnswer instead of the one from the first render.
  const latest = useRef(onAnswer);
  latest.current = onAnswer;
  useEffect(
    () =>
      reaction(
        () => store.selectedAnswers,
        (letters) => {
          // For the answer 'AC' the first letter does nothing and the second has the choice
          // judged. The test of answered keeps a later change of letters from being reported
          // again.
          if (!store.answered && letters.length === question.answer?.length)
            latest.current(store.answerQuestion() === 'correct');
        },
      ),
    [store, question],
  );
  return (
    <ScrollView showsVerticalScrollIndicator={false} bounces={false} contentContainerStyle={styles.page}>
      <Ribbon picture="audit/ic_audit_exam_title.png" />
      <QuestionBody question={question} store={store} />
      {store.answered && <AuditAnswerInfo question={question} />}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { padding: pixel(20), paddingBottom: Device.bottomInset + pixel(30) },
});
