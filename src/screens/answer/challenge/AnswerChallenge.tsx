/*
 * Shows the questions of a fixed category one at a time, as numbered levels over a full-width
 * background. The hook delivers the list, and the index kept here picks the question from it. The
 * replace button raises the index; choosing an option does not, since that choice stays inside
 * ChallengeOptions.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { ChallengeHeader } from './ChallengeHeader';
import { ChallengeOptions } from './ChallengeOptions';
import { ChallengeProgress } from './ChallengeProgress';
import { ChallengeWithdrawTip } from './ChallengeWithdrawTip';
import { useGetQuesitons } from './useGetQuesitons';

/**
 * Built once outside the component, so the hook is given the same object on every render.
 */
const category = { id: 15 };

/** The questions of one category as the levels of a game. */
export function AnswerChallenge() {
  const questions = useGetQuesitons({ category });
  const [index, setIndex] = useState(0);
  // While the list is still empty this is undefined, and the waiting text takes the place of the
  // level.
  const question = questions[index];
  // The index counts from 0 and the levels from 1: index 2 of 10 questions reads 3/10.
  // ChallengeOptions is keyed by the question's id, so the next question mounts it anew; without
  // the key the highlight would stay on the same position of the new question.
  return (
    <View style={styles.page}>
      <MvImage source={{ uri: cdnUri('bg_answer_challenge.png') }} style={styles.ground} />
      {question ? (
        <ScrollView contentContainerStyle={styles.content}>
          <ChallengeHeader />
          <MvText style={styles.level}>
            第{index + 1}关:{index + 1}/{questions.length}题
          </MvText>
          <ChallengeProgress end="ic_answer_challenge_box.png" />
          <View style={styles.card}>
            <MvText style={styles.description}>{question.description}</MvText>
          </View>
          <View style={styles.tools}>
            <MvImage source={{ uri: cdnUri('ic_answer_challenge_tips.png') }} {...tool} />
            <TouchFeedback onPress={() => setIndex(index + 1)} accessibilityLabel="换题">
              <MvImage source={{ uri: cdnUri('ic_answer_challenge_replace.png') }} {...tool} />
            </TouchFeedback>
          </View>
          <ChallengeOptions key={question.id} question={question} />
          <ChallengeWithdrawTip />
        </ScrollView>
      ) : (
        <MvText style={styles.waiting}>加载中</MvText>
      )}
    </View>
  );
}

const tool = { width: pixel(48), height: pixel(51) };

/**
 * The background keeps the proportions 1125 to 2436 at any screen width: a width of 375 gives a
 * height of 812.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#43309B' },
  ground: { position: 'absolute', top: 0, width: Device.width, height: (Device.width * 2436) / 1125 },
  content: { paddingHorizontal: pixel(20), paddingBottom: pixel(30) + Device.bottomInset },
  level: { marginTop: pixel(20), color: '#FFF', fontSize: font(17), fontWeight: 'bold', textAlign: 'center' },
  card: {
    minHeight: pixel(120),
    justifyContent: 'center',
    marginTop: pixel(20),
    padding: pixel(20),
    borderRadius: pixel(16),
    backgroundColor: '#3C8CFF',
  },
  description: { color: '#FFF', fontSize: font(17), lineHeight: font(26) },
  tools: { flexDirection: 'row', justifyContent: 'flex-end', gap: pixel(14), marginTop: pixel(14) },
  waiting: { marginTop: Device.height / 2, color: '#FFF', fontSize: font(16), textAlign: 'center' },
});
