/*
 * Shows the result of a quiz round in a pop-up with an offer to watch a video. Both buttons close
 * it, but the video button first marks the offer as taken. Once the pop-up has gone, an event goes
 * out, and onTake runs if the mark is set. The same verdict on the round picks the button text,
 * helps decide whether leaving is offered, and is what onTake receives.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AdCard, type RenderAd } from '#/ads/AdCard';
import { events } from '#/base/events';
import { MvText } from '#/components/base/MvText';
import { DialogButton } from '#/components/operateFeedback/DialogButtons';
import { overlays } from '#/overlay/overlays';
import type { Round } from './QuestionFeed';

/** At most two wrong answers of five. */
export const isGood = ({ answerCount, errorCount }: Round): boolean =>
  answerCount > 0 && errorCount / answerCount <= 0.4;

/** Sums up a round and offers a video that pays once more. `onTake` is called when the offer was taken. */
export const AnswerAchievementModal = {
  showModal(round: Round, onTake: (good: boolean) => void, renderAd?: RenderAd): void {
    // Belongs to this one call, so a later pop-up starts with the offer not taken.
    let taken = false;
    overlays.show({
      kind: 'pop',
      bounces: true,
      modal: true,
      backdrop: 'rgba(0,0,0,0.3)',
      onGone() {
        events.emit('AnswerAchievementModalClose');
        if (taken) onTake(isGood(round));
      },
      draw: (close) => (
        <Card
          round={round}
          take={() => {
            // Must be set before closing, because onGone reads it to tell a taken offer from a
            // plain close.
            taken = true;
            close();
          }}
          leave={close}
          renderAd={renderAd}
        />
      ),
    });
  },
};

/**
 * The height is a quarter of the screen width, so 400 gives 100.
 */
const top = {
  picture: 'bg_answer_achievement_top.png',
  height: Device.width / 4,
  ratio: 466 / 232,
  rise: 60,
};

/** On these channels nobody has to watch a video to go on. */
const mayAlwaysLeave = ['vivo', 'huawei'].includes(Config.AppStore);

const Card = observer(function Card(props: {
  round: Round;
  take: () => void;
  leave: () => void;
  renderAd?: RenderAd;
}) {
  const { round, take, leave, renderAd } = props;
  // With five answers, two errors give 0.4 and a good round, three give 0.6 and a bad one. A round
  // without answers isn't good either. After a bad round the leave button appears only on the
  // channels in mayAlwaysLeave.
  const good = isGood(round);
  const color = Theme.defaultTextColor;
  return (
    <AdCard name="round" top={top} renderAd={renderAd}>
      <MvText style={[styles.gold, { color }]}>
        本轮共获得
        <MvText style={[styles.number, { color: Theme.primaryColor }]}> {round.achievementGold} </MvText>
        智慧点
      </MvText>
      <View style={styles.figures}>
        <MvText style={[styles.figure, { color }]}>
          正确：
          <MvText style={{ color: Theme.weixin }}>{round.answerCount - round.errorCount}</MvText>
        </MvText>
        <MvText style={[styles.figure, { color }]}>
          错误：<MvText style={{ color: Theme.errorColor }}>{round.errorCount}</MvText>
        </MvText>
      </View>
      <DialogButton text={good ? '看视频奖励翻倍' : '看视频领安慰奖励'} close={take} animate />
      {(good || mayAlwaysLeave) && <DialogButton text="放弃领取" close={leave} outlined />}
    </AdCard>
  );
});

/**
 * Sizes are worked out once at load. Colours come from Theme at each render, which is why they are
 * passed inline above.
 */
const styles = StyleSheet.create({
  gold: { marginTop: pixel(10), fontSize: font(16) },
  number: { fontSize: font(26), fontWeight: 'bold' },
  figures: { flexDirection: 'row', gap: pixel(40), marginTop: pixel(12) },
  figure: { fontSize: font(15) },
});
