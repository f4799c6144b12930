/*
 * Puts answering and reviewing on two tabs under a shared bar. The current question comes up from
 * `AnswerTab` into the state here and goes on to the bar.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { Question } from 'tandor/tandor_components/answer/question';
import { ScrollTabView, TabPage } from '#/components/list/ScrollTabView';
import { AuditEntry } from '../audit/AuditEntry';
import { AnswerTab } from './AnswerTab';
import { AnswerTabBar } from './AnswerTabBar';
import type { Category } from './category';

type Props = {
  category: Category;
  /** What the server tells about the category and the user's standing in it. */
  reviewed?: Category;
  /**
   * Called each time the review tab is opened; without it nothing is reloaded.
   */
  onReview?: () => void;
};

/** Answering and reviewing side by side. */
export const AnswerPages = observer(function AnswerPages(props: Props) {
  // Only the review tab uses `reviewed`, which falls back to `category`.
  const { category, reviewed = category, onReview } = props;
  const [question, setQuestion] = useState<Question | null>(null);

  // Pages count from 0, so 1 is the second tab, 审题. Changing the order of the tabs means changing
  // this number.
  return (
    <ScrollTabView
      renderTabBar={(bar) => <AnswerTabBar {...bar} question={question} category={category} />}
      onChangeTab={(page) => page === 1 && onReview?.()}
    >
      <TabPage tabLabel="答题">
        <AnswerTab category={category} getCurrentQuesiton={setQuestion} />
      </TabPage>
      <TabPage tabLabel="审题">
        <AuditEntry category={reviewed} />
      </TabPage>
    </ScrollTabView>
  );
});
