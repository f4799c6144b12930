/*
 * Shows the question of a video over its page and sends the answer that the user picks. One
 * animated value, `slide`, drives the place and opacity of the question and the opacity of the
 * verdict, so they come and go together. A timer slides the question in; the server's reply, good
 * or bad, starts a second timer that slides it out. `onShow` tells the parent of each move as it
 * begins. Only an answer that the server took sets `media.answered`, and it does so after the
 * slide out.
 */
import { runInAction } from 'mobx';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { balances } from '#/api/balances';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { nativeDriver } from '#/platform/nativeDriver';
import type { ShownPost } from './VideoPagesStore';

type Props = {
  media: ShownPost;
  /** It slides in or out. */
  onShow: (shown: boolean) => void;
};

const right = { color: '#54A5F8', mark: 'ic_video_question_correct.png' };
const wrong = { color: '#E44255', mark: 'ic_video_question_error.png' };

/** The question of a video. It comes after three seconds, takes one answer and leaves. */
export function VideoQuestion({ media, onShow }: Props) {
  const question = media.video?.question;
  const [chosen, setChosen] = useState<string>();
  const [slide] = useState(() => new Animated.Value(0));

  // The parent hears of it before the 900 ms of the slide, not after them. `then` runs when the
  // animation ends, and also when it is cut short.
  const move = (toValue: 0 | 1, then?: () => void) => {
    onShow(toValue === 1);
    Animated.timing(slide, { toValue, duration: 900, useNativeDriver: nativeDriver }).start(then);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    // The last argument is handed on to `move`, so this slides the question in.
    const coming = setTimeout(move, 3000, 1);
    // Leaving within three seconds must stop the timer, or the parent would be told of a question
    // that is gone. The timers set after an answer aren't cleared here: they still have to mark
    // the post.
    return () => {
      clearTimeout(coming);
      onShow(false);
    };
  }, []);
  // Stands below the hooks, which have to run in the same order on every render.
  if (!question) return null;

  const isRight = chosen === question.answer;
  const answer = (letter: string) => {
    // `chosen` is never set back, not even when sending fails, so a second press sends nothing.
    if (chosen) return;
    setChosen(letter);
    const done = () =>
      runInAction(() => {
        media.answered = true;
      });
    mutateMiddleware({
      mutation: GQL.QuestionAnswerMutation,
      variables: { id: question.id, answer: letter },
      options: { refetchQueries: balances },
      // The post has been answered even if the user moves on before the question has left.
      onCompleted: () => void setTimeout(move, 1000, 0, done),
      // Slides out without `done`: the post stays unanswered.
      onFailure: () => void setTimeout(move, 1000, 0),
    });
  };
  // Colours stay neutral until an answer is chosen. With answer A and B chosen, A turns blue with
  // the right mark, B red with the wrong one, and the others fade. With A chosen, A turns blue and
  // the others fade.
  const look = (letter: string) => {
    if (!chosen) return { color: 'rgba(100,100,100,0.6)' };
    if (letter === question.answer && !isRight) return right;
    if (letter === chosen) return isRight ? right : wrong;
    return { color: 'rgba(30,30,30,0.4)' };
  };

  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [pixel(300), 0] });
  const verdict = `ic_video_question_overlay_${isRight ? 'correct' : 'error'}.png`;
  return (
    <>
      <Animated.View
        style={[styles.question, { opacity: slide, transform: [{ translateY }] }]}
        testID="video-question"
      >
        <MvText style={styles.stem}>{question.description}</MvText>
        <View style={styles.options}>
          {question.selection_array.map(({ Value, Text }) => {
            // `look` gives a mark only with the right and wrong colours; the default covers the
            // other cases.
            const { color, mark } = { mark: undefined, ...look(Value) };
            return (
              <Pressable
                key={Value}
                style={[styles.option, { backgroundColor: color }]}
                onPress={() => answer(Value)}
                accessibilityRole="button"
                aria-selected={Value === chosen}
              >
                {!!mark && <MvImage source={{ uri: cdnUri(mark) }} size={pixel(10)} style={styles.mark} />}
                <MvText style={styles.text} numberOfLines={1}>
                  {Text}
                </MvText>
              </Pressable>
            );
          })}
        </View>
      </Animated.View>
      {!!chosen && (
        <Animated.View style={[styles.verdict, { opacity: slide }]}>
          <MvImage source={{ uri: cdnUri(verdict) }} size={0.55 * Device.width} />
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  question: {
    position: 'absolute',
    left: pixel(15),
    bottom: Device.bottomInset + pixel(72),
    width: Device.width - pixel(91),
  },
  stem: {
    padding: pixel(10),
    overflow: 'hidden',
    borderRadius: pixel(4),
    backgroundColor: 'rgba(30,30,30,0.6)',
    color: 'rgba(255,255,255,0.9)',
    fontSize: font(14),
    lineHeight: font(20),
  },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  option: {
    width: (Device.width - pixel(106)) / 2,
    height: pixel(36),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: pixel(10),
    paddingHorizontal: pixel(10),
    borderRadius: pixel(4),
  },
  mark: { position: 'absolute', top: pixel(12), left: pixel(10) },
  text: { color: 'rgba(255,255,255,0.9)', fontSize: font(14) },
  verdict: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
