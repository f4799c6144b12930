/*
 * Shows a short verdict on an answer as an overlay and takes it away again after a fixed time. The
 * caller passes the result, the points and perhaps a reward name; these are boiled down to one
 * reward text before the card is drawn. When the layer has gone, an event tells the rest of the
 * app, so that work can wait for the verdict to leave the screen.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FlyingCoins } from '#/ads/dialogs/FlyingCoins';
import { events } from '#/base/events';
import { dialogGround } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { overlays } from '#/overlay/overlays';

type Verdict = {
  result: boolean;
  gold: number;
  /** Said in the place of the points. */
  rewardName?: string;
};

/**
 * In milliseconds. The timer and the coins share it, so a change here keeps the card and its
 * animation equally long.
 */
const duration = 700;

/** Says for a moment whether an answer was right, and what it brought. It goes by itself. */
export const AnswerResultModal = {
  showModal({ result, gold, rewardName }: Verdict): void {
    const layer = overlays.show({
      kind: 'pop',
      bounces: true,
      modal: true,
      busy: true,
      backdrop: 'rgba(0,0,0,0.3)',
      onGone: () => events.emit('AnswerResultModalClose'),
      // A reward name wins over points. Without one, gold 5 gives 智慧点+5, while gold 0 gives false
      // and the card leaves the reward out.
      draw: () => <Card result={result} reward={rewardName || (gold > 0 && `智慧点+${gold}`)} />,
    });
    // The timer holds the layer of its own call, so a verdict shown soon after another is hidden
    // by its own timer.
    setTimeout(() => overlays.hide(layer), duration);
  },
};

/**
 * A reward passed along with a wrong answer isn't drawn: both the result and the reward must be
 * truthy.
 */
const Card = observer(function Card({ result, reward }: { result: boolean; reward: string | false }) {
  return (
    <View style={[styles.card, dialogGround()]} testID="answer-result">
      <PictureGround source={require('./bg_answered_result.png')} style={styles.glow}>
        <MvImage
          source={{ uri: cdnUri(result ? 'ic_answered_right.png' : 'ic_answered_error.png') }}
          size={pixel(100)}
        />
      </PictureGround>
      <MvText style={[styles.verdict, { color: result ? Theme.weixin : Theme.errorColor }]}>
        {result ? '恭喜你，答对啦！' : '很可惜答错了'}
      </MvText>
      {result && reward && (
        <View>
          <MvText style={[styles.reward, { color: Theme.primaryColor }]}>{reward}</MvText>
          <FlyingCoins delay={0} duration={duration} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { width: pixel(260), alignItems: 'center', paddingVertical: pixel(20), borderRadius: pixel(15) },
  glow: { width: pixel(240), height: pixel(150), alignItems: 'center', justifyContent: 'center' },
  verdict: { marginTop: pixel(5), fontSize: font(18), fontWeight: 'bold' },
  reward: { marginTop: pixel(8), fontSize: font(16), fontWeight: 'bold' },
});
