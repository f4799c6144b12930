import { observer } from 'mobx-react-lite';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RenderAd } from '#/ads/AdCard';
import { events } from '#/base/events';
import { preloadPicture } from '#/components/base/MvImage';
import { useInFront } from '#/hooks/useInFront';
import { handleException } from '../../utils/handleException';
import { EmptyStateView } from '../empty-view/EmptyStateView';
import { AnswerAchievementModal } from './AnswerAchievementModal';
import { AnswerContext, type AnswerContextValue } from './AnswerContext';
import { AnswerSkeleton } from './AnswerSkeleton';
import { goldOf } from './goldOf';
import { ModalQueue } from './ModalQueue';
import { QuestionFeed } from './QuestionFeed';
import { QuestionView } from './QuestionView';
import type { AnswerResult, Question } from './question';

export type AnswerQuestionsHandle = { answerCount: number; errorCount: number; question: Question | null };

type Props = AnswerContextValue & {
  ref?: Ref<AnswerQuestionsHandle>;
  /** Fetches one batch. */
  fetchQuestions: () => Promise<unknown>;
  /** Where the list lies in the result; `data.questions` by default. */
  optionChain?: string;
  /** Drawn above the question, which is null while there is none. */
  renderNavBar?: (question: Question | null) => ReactNode;
  /** Called with each question that comes. */
  getCurrentQuesiton?: (question: Question) => void;
  /** Rounds end with a summary only while there are ads. */
  enableAd?: boolean;
  /** The answers of a round. */
  adInterval?: number;
  /** Called when the user takes the offer of the summary. */
  answerAchievementCallback?: (good: boolean) => void;
  /** The ad below the summary, in place of the app's own. */
  renderFeedAd?: RenderAd;
};

/** One question after another, for as long as the server has any. */
export const AnswerQuestions = observer(function AnswerQuestions(props: Props) {
  const { ref, renderNavBar } = props;
  const latest = useRef(props);
  latest.current = props;
  const [feed] = useState(() => new QuestionFeed(() => latest.current));
  const { question, turn, empty, error, waiting } = feed;
  const inFront = useInFront();

  useEffect(() => {
    feed.load();
    return ModalQueue.clear;
  }, [feed]);

  // The events are for the questions that one sees.
  useEffect(() => {
    if (!inFront) return;
    const count = (result: AnswerResult) => {
      feed.countAnswer(result, feed.question ? goldOf(feed.question) : 0);
      const { enableAd, adInterval = 5 } = latest.current;
      if (!enableAd || feed.round.answerCount % adInterval !== 0) return;
      ModalQueue.push({
        name: 'AnswerAchievementModal',
        show() {
          AnswerAchievementModal.showModal(
            feed.round,
            (good) => latest.current.answerAchievementCallback?.(good),
            latest.current.renderFeedAd,
          );
          feed.startRound();
        },
      });
    };
    const ends = [events.listen('nextQuestion', feed.next), events.listen('answerQuestion', count)];
    return () => {
      for (const end of ends) end();
    };
  }, [feed, inFront]);

  useEffect(() => {
    if (question) latest.current.getCurrentQuesiton?.(question);
  }, [question]);

  const following = question && waiting[0]?.image?.path;
  useEffect(() => {
    if (following) preloadPicture(following);
  }, [following]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the counts as they stood when the question came
  useImperativeHandle(ref, () => ({ ...feed.round, question }), [question]);

  const content = () => {
    if (question) return <QuestionView key={turn} question={question} />;
    if (error !== null)
      return (
        <EmptyStateView
          type="error"
          description={handleException({ error })}
          showReload
          reloadAction={feed.load}
        />
      );
    if (empty)
      return (
        <EmptyStateView
          description={'暂时没有题目了，试试去出题吧！\n或先去其它分类下答题吧~'}
          descriptionStyle={styles.empty}
        />
      );
    return <AnswerSkeleton />;
  };

  return (
    <AnswerContext.Provider
      value={{
        rewardName: props.rewardName,
        showShare: props.showShare,
        shareWecahtMetaData: props.shareWecahtMetaData,
        renderBottonCustomView: props.renderBottonCustomView,
        answerResultCallback() {
          feed.loadAhead();
          props.answerResultCallback?.();
        },
      }}
    >
      {renderNavBar?.(question)}
      <View style={[styles.area, { backgroundColor: Theme.backgroundColor }]}>{content()}</View>
    </AnswerContext.Provider>
  );
});

const styles = StyleSheet.create({
  area: { flex: 1 },
  empty: { fontSize: font(13), lineHeight: font(18) },
});
