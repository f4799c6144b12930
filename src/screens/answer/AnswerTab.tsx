import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnswerQuestions, type AnswerQuestionsHandle } from 'tandor/tandor_components/answer/AnswerQuestions';
import type { Question } from 'tandor/tandor_components/answer/question';
import { getVideoReward } from '#/ads/rewards';
import { UserMetaBar } from '#/ads/UserMetaBar';
import { getVideoAdPlayType, startVideoAd } from '#/ads/videoAds';
import { GQL } from '#/api/gql';
import { queryMiddleware, useQueryMiddleware } from '#/api/middleware';
import { useAnswerGuidance } from '#/components/guidance/useAnswerGuidance';
import { trackWhenStartVideoAd } from '#/services/tracking';
import { appStore } from '#/stores';
import { AnswerCommentSection } from './AnswerCommentSection';
import type { Category } from './category';
import { firstAnswers, WithdrawTaskProgress } from './WithdrawTaskProgress';

type Tell = (question: Question | null) => void;
type Props = {
  /** Without one, the questions come from all of them. */
  category?: Category;
  /** Gets null while there is none. */
  getCurrentQuesiton: Tell;
};

// Past the cache, which would keep every question that was ever shown.
const fetchPolicy = 'no-cache';

/** Those under review are for voting, not for answering. Behind a batch of nothing else there may be others. */
async function fetchFrom(category: Category, further = 2): Promise<unknown> {
  const variables = { category_id: category.id };
  const { data } = await appStore.client.query({ query: GQL.QuestionListQuery, variables, fetchPolicy });
  const batch = data?.questions ?? [];
  const questions = batch.filter(({ status }) => status !== 0);
  if (batch.length && !questions.length && further) return fetchFrom(category, further - 1);
  return { data: { questions } };
}

const fetchAny = () => appStore.client.query({ query: GQL.RandomQuestionQuery, fetchPolicy });

/** Stands above the questions, and tells which of them is below. */
function Head({ question, tell }: { question: Question | null; tell: Tell }) {
  useEffect(() => tell(question), [question, tell]);
  return <UserMetaBar isAnswer />;
}

/** One question after another, with the user's points and his way to the first withdrawal. */
export const AnswerTab = observer(function AnswerTab({ category, getCurrentQuesiton }: Props) {
  const { data, refetch } = useQueryMiddleware({ query: GQL.MeGuidanceQuery });
  const user = data?.me;
  // No number until it is known: then nothing below holds.
  const answers = user?.profile?.answers_count ?? Number.NaN;
  const isNew = answers < firstAnswers;
  const feed = useRef<AnswerQuestionsHandle>(null);
  const [asks, setAsks] = useState(false);
  const tell = useCallback<Tell>(
    (question) => {
      setAsks(question !== null);
      getCurrentQuesiton(question);
    },
    [getCurrentQuesiton],
  );

  useAnswerGuidance({
    canShowGoldGuidance: asks && appStore.withdrawEnable && isNew,
    canShowWithdrawGuidance:
      asks &&
      appStore.withdrawEnable &&
      !user?.withdraw_at &&
      answers > firstAnswers &&
      answers < 20 &&
      (feed.current?.answerCount ?? 0) % 5 !== 0,
  });

  const refresh = () => {
    queryMiddleware({ query: GQL.MeMetaQuery, variables: { refetch: 1 } });
    if (user?.withdraw_at) return;
    refetch().catch(() => null);
    queryMiddleware({ query: GQL.TasksQuery, variables: { refetch: 1 } });
  };

  /** The video that the summary of a round offers. */
  const playVideo = (good: boolean) => {
    const type = good ? 'AnswerPass' : 'AnswerFail';
    const playType = getVideoAdPlayType({ type });
    startVideoAd({ playType, onVideoPlay: (video) => getVideoReward({ type, video }) });
    trackWhenStartVideoAd({ type });
  };

  return (
    <View style={styles.tab}>
      <AnswerQuestions
        ref={feed}
        fetchQuestions={() => (category ? fetchFrom(category) : fetchAny())}
        optionChain={category ? 'data.questions' : 'data.randomQuestion'}
        renderNavBar={(question) => <Head question={question} tell={tell} />}
        renderBottonCustomView={(store, question) => (
          <>
            <AnswerCommentSection store={store} question={question} />
            {isNew && <View style={styles.room} />}
          </>
        )}
        answerResultCallback={refresh}
        enableAd={appStore.adEnable}
        answerAchievementCallback={playVideo}
      />
      <WithdrawTaskProgress user={user} />
    </View>
  );
});

const styles = StyleSheet.create({
  tab: { flex: 1 },
  // For the card that lies over the end of the page.
  room: { height: pixel(65) },
});
