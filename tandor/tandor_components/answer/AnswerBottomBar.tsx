import { reaction, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useEffect, useRef } from 'react';
import {
  Animated,
  Image,
  ImageBackground,
  Pressable,
  StyleSheet,
  TouchableOpacity,
  View,
} from 'react-native';
import { changeCached } from '#/api/cache';
import { mutateMiddleware } from '#/api/middleware';
import { events } from '#/base/events';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { useBounceAnimation } from '#/hooks/useBounceAnimation';
import { useThrottle } from '#/hooks/useThrottle';
import { GQL } from '../../gql';
import { appStore } from '../../stores/appStore';
import { AnswerContext } from './AnswerContext';
import { AnswerResultModal } from './AnswerResultModal';
import { goldOf } from './goldOf';
import { ModalQueue } from './ModalQueue';
import type { QuestionStore } from './QuestionStore';
import type { Question } from './question';

type Props = { question: Question; store: QuestionStore };

/** A tap that lands on the next question's button was meant for the one before. */
const doubleTap = 500;

const counted = (label: string, count?: number | null) =>
  count && count > 0 ? `${label} ${Helper.unitTenThousand(count)}` : label;

/** Sends the answer as soon as it is complete, and leads on: to the comments, or to the next question. */
export const AnswerBottomBar = observer(function AnswerBottomBar({ question, store }: Props) {
  useAnswering({ question, store });

  const next = useThrottle(() => {
    if (store.score)
      mutateMiddleware({
        mutation: GQL.questionScoreMutation,
        variables: { question_id: question.id, score: store.score },
        client: appStore.client,
        showErrorTips: false,
      });
    events.emit('nextQuestion');
  }, 3000);
  const comment = () => {
    if (store.answered) events.emit('showComment', question);
    else Toast.show({ content: '答完此题再评论哦', position: 'bottom' });
  };

  return (
    <View style={[styles.bar, { backgroundColor: Theme.backgroundColor }]}>
      <View style={styles.tools}>
        <Tool label={counted('评论', question.count_comments)} onPress={comment}>
          <Image source={require('./ic_answer_comment.png')} style={styles.icon} />
        </Tool>
        <LikeTool question={question} />
      </View>
      <TouchableOpacity
        onPress={() => Date.now() - store.startTime > doubleTap && next()}
        accessibilityRole="button"
        testID="next-question"
      >
        <ImageBackground source={{ uri: cdnUri('bt_answer_next.png') }} style={styles.next}>
          <MvText style={styles.nextText}>下一题</MvText>
        </ImageBackground>
      </TouchableOpacity>
    </View>
  );
});

/** Judges and sends the answer once as many letters are chosen as it has. */
function useAnswering({ question, store }: Props) {
  const context = useContext(AnswerContext);
  const latest = useRef(context);
  latest.current = context;

  useEffect(() => {
    const submit = () => {
      const verdict = store.answerQuestion();
      const right = verdict === 'correct';
      const { rewardName } = latest.current;
      const gold = goldOf(question);
      ModalQueue.push({
        name: 'AnswerResultModal',
        show: () => AnswerResultModal.showModal({ result: right, gold, rewardName }),
      });
      events.emit('answerQuestion', verdict);

      const settle = () => {
        latest.current.answerResultCallback?.();
        if (!right && question.explanation) events.emit('scrollToBottom', question);
      };
      const variables = {
        id: question.id,
        answer: store.selectedAnswers,
        time: Math.floor((Date.now() - store.startTime) / 1000),
      };
      const send = () =>
        mutateMiddleware({
          mutation: GQL.QuestionAnswerMutation,
          variables,
          client: appStore.client,
          onCompleted: settle,
          onError: settle,
          onFailed: settle,
        });
      // A request costs a phone some frames: the result shows first.
      setTimeout(send, 50);
    };
    return reaction(
      () => store.selectedAnswers,
      (letters) => {
        if (!store.answered && letters && letters.length === question.answer?.length) submit();
      },
    );
  }, [question, store]);
}

type ToolProps = {
  label: string;
  color?: string;
  onPress: () => void;
  selected?: boolean;
  children: ReactNode;
};

const Tool = observer(function Tool({ label, color, onPress, selected, children }: ToolProps) {
  return (
    <Pressable style={styles.tool} onPress={onPress} accessibilityRole="button" aria-selected={selected}>
      {children}
      <MvText style={[styles.label, { color: color ?? Theme.defaultTextColor }]}>{label}</MvText>
    </Pressable>
  );
});

const LikeTool = observer(function LikeTool({ question }: { question: Question }) {
  const liked = Boolean(question.liked);
  const [bounce, startBounce] = useBounceAnimation({ value: 1, toValue: 1.2 });
  const scale = bounce.interpolate({ inputRange: [1, 1.1, 1.2], outputRange: [1, 1.25, 1] });

  const turn = () =>
    runInAction(() => {
      question.count_likes = (question.count_likes ?? 0) + (question.liked ? -1 : 1);
      question.liked = !question.liked;
    });
  const takeBack = () => {
    turn();
    Toast.show({ content: '点赞失败' });
  };
  const press = () => {
    if (!liked) startBounce();
    turn();
    mutateMiddleware({
      mutation: GQL.toggleLikeMutation,
      variables: { id: question.id, type: 'QUESTION' },
      client: appStore.client,
      showErrorTips: false,
      // The other places that show this question.
      onCompleted: () =>
        changeCached(question, {
          liked: () => Boolean(question.liked),
          count_likes: () => question.count_likes ?? 0,
        }),
      onError: takeBack,
      onFailed: takeBack,
    });
  };

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Tool
        label={counted('点赞', question.count_likes)}
        color={liked ? Theme.primaryColor : undefined}
        onPress={press}
        selected={liked}
      >
        <MvImage
          source={{ uri: cdnUri(liked ? 'ic_answer_like_active.png' : 'ic_answer_like_inactive.png') }}
          size={pixel(22)}
        />
      </Tool>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pixel(70) + Device.bottomInset,
    paddingBottom: Device.bottomInset,
    paddingHorizontal: pixel(15),
  },
  tools: { flex: 1, flexDirection: 'row', justifyContent: 'space-around', marginRight: pixel(10) },
  tool: { alignItems: 'center' },
  icon: { width: pixel(22), height: pixel(22) },
  label: { marginTop: pixel(4), fontSize: font(11) },
  next: { width: pixel(210), height: pixel(42), alignItems: 'center', justifyContent: 'center' },
  nextText: { color: '#6D3D04', fontSize: font(16), fontWeight: 'bold' },
});
