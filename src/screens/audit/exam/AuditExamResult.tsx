/*
 * Shows the score of a finished exam and, after a pass, leads the user on to reviewing. That takes
 * two steps in a fixed order: the pass is reported to the server, then the user's record is
 * fetched anew, and only a record that arrives ends the exam. The report goes out as soon as the
 * result shows if there is a TOKEN, and otherwise with the button. After a failed exam nothing is
 * reported, and the user starts again or leaves through an event.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { events } from '#/base/events';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { requireSignIn } from '#/helpers/requireSignIn';
import type { Category } from '#/screens/answer/category';
import { Heading } from '../Heading';
import type { ReviewerExam } from './ReviewerExam';

type Props = {
  exam: ReviewerExam;
  category: Category;
  startAgain: () => void;
  /**
   * Must resolve to null when the record couldn't be fetched, since end takes any object as a
   * success.
   */
  updateAuditerStatus: () => Promise<object | null>;
  endExam: () => void;
};

const praise = '不愧是你~接下来的日子，和我们一起审核题目守护答题社区吧~';
const comfort = '答应我，一定要多读审题宝典啊，再接再厉！成为审题官指日可待~';

/** How the exam went. Somebody who has passed goes on to the questions that wait for his vote. */
export const AuditExamResult = observer(function AuditExamResult(props: Props) {
  const { exam, category, startAgain, updateAuditerStatus, endExam } = props;
  const { passed, answerCount, rate } = exam;
  // The rate is a fraction, so 0.85 gives 85 and 0.666 gives 67. The rounded number is for display
  // only; whether the exam was passed comes from the exam itself.
  const score = Math.round(100 * rate);
  const { send, sending } = useSend();
  // True once the server has the pass. From then on the button skips the report and only fetches
  // the record.
  const [reported, setReported] = useState(false);
  const [ending, setEnding] = useState(false);

  /** The exam ends once the server's record says what it brought. */
  const end = async () => {
    // The flag sending belongs to the report alone, so this second one keeps the button disabled
    // and loading while the record is fetched.
    setEnding(true);
    const user = await updateAuditerStatus();
    setEnding(false);
    // Without a record the result stays on the screen and the button works again. As the pass is
    // already reported by then, another press repeats only the fetch.
    if (user) endExam();
  };
  // The report on first showing passes no next step, so it leaves the page as it is; the button
  // passes end. If neither callback comes, reported stays false and the next press sends the
  // report again.
  const report = (then?: () => void) => {
    const goOn = () => {
      setReported(true);
      then?.();
    };
    // Both callbacks lead to the same step, so the user goes on whichever of them brings the news.
    send({
      mutation: GQL.AuditTestPassMutation,
      variables: { category_id: category.id },
      onCompleted: goOn,
      onArrived: goOn,
    });
  };
  const goOn = () => {
    // Somebody may have taken the exam without signing in. Nothing is sent for him until
    // requireSignIn agrees, and as his pass is still unreported, the press then sends the report
    // first.
    if (!requireSignIn()) return;
    if (reported) end();
    else report(end);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the result first shows
  useEffect(() => {
    // Without a TOKEN the report is left to the button, so merely seeing the result doesn't ask
    // anybody to sign in.
    if (passed && TOKEN) report();
  }, []);

  const ink = { color: Theme.defaultTextColor };
  const grey = { color: Theme.textColor };
  // A pass shows the rewards and one button, which is disabled during both the report and the
  // fetch, so a second press can't start either again. A failure shows two buttons: one resets the
  // exam through startAgain, the other emits changeQuestionPage with 0 and leaves the exam as it
  // stands.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <MvImage
        source={{ uri: cdnUri('audit/bg_audit_exam_result.png') }}
        width={Device.width}
        height={(Device.width * 600) / 1125}
      />
      <Card title={passed ? '恭喜您，通过考试' : '很遗憾，考试失败'}>
        <MvText style={ink}>
          <MvText style={[styles.score, { color: Theme.correctColor }]}>{score}</MvText>/100分
        </MvText>
        <MvText style={[styles.text, grey]}>
          共{answerCount}题，答对率{score}%，{passed ? praise : comfort}
        </MvText>
      </Card>
      {passed ? (
        <>
          <Card title="段位与奖励">
            <Heading text="审题基础奖励" />
            <View style={styles.rewards}>
              {['每审核1道题目，增加智慧奖励', '审对题目可获得额外贡献奖励哦'].map((text) => (
                <View key={text} style={styles.reward}>
                  <View style={[styles.dot, { backgroundColor: Theme.correctColor }]} />
                  <MvText style={ink}>{text}</MvText>
                </View>
              ))}
            </View>
            <MvText style={[styles.note, grey]}>注意：Kelvo会亲自抽查审题情况，审错要受到惩罚哦</MvText>
          </Card>
          <MvText style={[styles.note, grey]}>更多玩法正在开发中，敬请期待...</MvText>
          <PrimaryButton
            text="开启审题生涯"
            loading={sending || ending}
            loadingText="开启中..."
            disabled={sending || ending}
            onPress={goOn}
            style={{ ...styles.button, backgroundColor: Theme.correctColor }}
            textStyle={styles.buttonText}
          />
        </>
      ) : (
        <>
          <PrimaryButton
            text="我要补考"
            onPress={startAgain}
            style={{ ...styles.button, backgroundColor: Theme.correctColor }}
            textStyle={styles.buttonText}
          />
          <PrimaryButton
            text="暂时放弃"
            onPress={() => events.emit('changeQuestionPage', 0)}
            style={{ ...styles.button, backgroundColor: Theme.borderColor }}
            textStyle={ink}
          />
        </>
      )}
    </ScrollView>
  );
});

/**
 * The band with the title has a negative top margin and stands out pixel(10) above the card. That
 * works because the card doesn't hide its overflow.
 */
const Card = observer(function Card({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={[styles.card, { backgroundColor: Theme.backgroundColor }]}>
      <PictureGround source={{ uri: cdnUri('audit/bg_audit_exam_result_title.png') }} style={styles.band}>
        <MvText style={styles.bandText}>{title}</MvText>
      </PictureGround>
      {children}
    </View>
  );
});

/**
 * The widths that depend on Device are worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingBottom: Device.bottomInset + pixel(30) },
  card: {
    width: Device.width - pixel(40),
    alignItems: 'center',
    marginTop: pixel(20),
    paddingBottom: pixel(20),
    paddingHorizontal: pixel(20),
    borderRadius: pixel(12),
    boxShadow: '0 2px 12px rgba(0,0,0,0.08)',
  },
  band: {
    width: pixel(270),
    height: pixel(50),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -pixel(10),
    marginBottom: pixel(15),
  },
  bandText: { color: '#FFF', fontSize: font(17), fontWeight: 'bold' },
  score: { fontSize: font(44), fontWeight: 'bold' },
  text: { marginTop: pixel(10), fontSize: font(14), lineHeight: font(22) },
  rewards: { alignSelf: 'stretch', gap: pixel(10), marginVertical: pixel(15) },
  reward: { flexDirection: 'row', alignItems: 'center', gap: pixel(8) },
  dot: { width: pixel(8), height: pixel(8), borderRadius: pixel(4) },
  note: { marginTop: pixel(10), fontSize: font(12) },
  button: { width: 0.7 * Device.width, marginTop: pixel(20) },
  buttonText: { color: '#FFF' },
});
