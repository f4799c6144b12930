/*
 * Offers the reward for a handed-in exam, plainly or for a video, and the way to the next exam.
 * Three flags carry the flow: claimed ends the claiming, failed opens the way on after an error,
 * and watched remembers that a video has played. Both reward buttons end in claimExamReward, which
 * sends the answers together with whether a video was watched.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { tellLikelyPaid } from '#/ads/rewards';
import { getVideoAdPlayType, startVideoAd } from '#/ads/videoAds';
import { balances } from '#/api/balances';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { MvButton } from '#/components/base/MvButton';
import { trackWhenStartVideoAd } from '#/services/tracking';
import { modalStore, useStores } from '#/stores';
import { answersOf } from './figures';

type Props = { questions: Question[]; passed: boolean; goOn: () => void };

/** The reward of an exam, more of it for a video, and the next exam. */
export const ExamButtons = observer(function ExamButtons({ questions, passed, goOn }: Props) {
  const { adEnable } = useStores().appStore;
  const { send, sending } = useSend();
  const [claimed, setClaimed] = useState(false);
  const [failed, setFailed] = useState(false);
  const [watched, setWatched] = useState(false);

  const claimExamReward = (isWatchedAd: boolean) =>
    send({
      mutation: GQL.TestAnswerRewardMutation,
      variables: { answers: answersOf(questions), isWatchedAd },
      options: { refetchQueries: balances },
      showErrorTips: false,
      onCompleted({ data }) {
        setClaimed(true);
        modalStore.showRewardDialog({ reward: { ...data.testAnswerReward }, title: '领取答题奖励成功' });
      },
      // Counts as claimed too, so the reward can't be asked for again from here. No dialog opens,
      // as this callback gets no reward to show.
      onArrived() {
        setClaimed(true);
        tellLikelyPaid();
      },
      // Claimed stays false, so the reward buttons remain for another try, while failed adds a
      // grey button to go on without it.
      onFailure(error) {
        setFailed(true);
        Toast.show({ content: Helper.handleException({ error }) });
      },
    });

  const claimMore = () => {
    // A video isn't watched twice because a request failed, nor before the user has signed in.
    if (watched || !TOKEN) return claimExamReward(true);
    const type = passed ? 'ExamPass' : 'ExamFail';
    const playType = getVideoAdPlayType({ type });
    startVideoAd({
      playType,
      onVideoPlay() {
        // Set before the request goes out. If the claim fails, the next tap on either reward
        // button sends true without another video.
        setWatched(true);
        claimExamReward(true);
      },
    });
    trackWhenStartVideoAd({ type, playType });
  };

  // With ads turned off neither reward button is drawn, so the way on has to be open from the
  // start.
  const done = claimed || !adEnable;
  return (
    <View style={styles.buttons}>
      {(done || failed) && <Button text="继续答题" color={done ? '#3BD4C2' : '#9E9E9E'} onPress={goOn} />}
      {adEnable && passed && !claimed && (
        <Button text="领奖励" color="#3BD4C2" onPress={() => claimExamReward(watched)} disabled={sending} />
      )}
      {adEnable && (
        <Button
          text={passed ? '领加倍奖励' : '领安慰奖励'}
          color="#45B7FF"
          onPress={claimMore}
          disabled={sending || claimed}
        />
      )}
    </View>
  );
});

type ButtonProps = { text: string; color: string; onPress: () => void; disabled?: boolean };

const Button = ({ text, color, onPress, disabled }: ButtonProps) => (
  <View style={styles.button}>
    <MvButton
      text={text}
      onPress={onPress}
      disabled={disabled}
      style={{ height: pixel(50), borderRadius: 0, backgroundColor: color, opacity: disabled ? 0.5 : 1 }}
      textStyle={styles.text}
    />
  </View>
);

/**
 * Each button drawn takes an equal share of the row: a passed exam whose claim failed shows three
 * thirds, and after a claim with ads on there are two halves.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', paddingBottom: Device.bottomInset },
  button: { flex: 1 },
  text: { color: '#FFF', fontSize: font(16) },
});
