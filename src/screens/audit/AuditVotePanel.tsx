/*
 * Draws how the vote on a question stands: avatars, the number of voters, a bar in two colours and
 * a sentence with the result. The counts and the outcome come from votesOf, and only the wording
 * and the proportions are made here. Rejections are on the left and approvals on the right in the
 * labels, the bar and the counts alike, so a change of order has to be made in all three.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { inLight } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { avatarOf } from '#/components/social/avatar';
import { votesOf } from './votesOf';

type Voter = { id: number; avatar: string | null };
/**
 * Without audits there are no avatars, and a vote without a user still gets one through avatarOf.
 * At most ten are drawn, while the number beside them is total and may be greater.
 */
type Props = {
  question: {
    status: number | null;
    audits?: { id: number; status: boolean | null; user: Voter | null }[] | null;
  };
};

const against = '#FF457A';
const inFavour = '#1FB5FB';

/** Who voted on a question, and how. */
export const AuditVotePanel = observer(function AuditVotePanel({ question }: Props) {
  // The two counts serve directly as flex values of the bar. With 1 rejecting and 3 approving, the
  // left colour takes a quarter of the width. With 0 and 0 neither part has a width, and the bar's
  // own background shows.
  const { total, approving, rejecting, outcome } = votesOf(question);
  const ink = { color: Theme.defaultTextColor };
  // Left out when nobody has voted, so that the sentence doesn't speak of 0 reviewers.
  const voted = total > 0 ? `经过${total}名审题官投票，` : '';
  // Only a status of 0 says that the vote is still going on. For any other status the outcome is
  // named, with the number of voters before it if there are some.
  const result = question.status === 0 ? '投票还在进行中' : `${voted}题目审核结果为「${outcome}」`;
  return (
    <View style={[styles.panel, { backgroundColor: inLight('#F3F9FF', Theme.cardColor) }]}>
      <View style={styles.voters}>
        {question.audits?.slice(0, 10).map(({ id, user }, i) => (
          <View key={id} style={i > 0 && styles.overlap}>
            <MvImage source={avatarOf(user ?? undefined)} size={pixel(27)} round />
          </View>
        ))}
        <MvText style={[styles.count, ink]}>
          <MvText style={{ color: inFavour }}>{total}</MvText>名审题官参与投票
        </MvText>
      </View>
      <View style={styles.sides}>
        <Side text="太水了" color={against} />
        <Side text="题不错" color={inFavour} />
      </View>
      <View style={[styles.bar, { backgroundColor: Theme.borderColor }]}>
        <View style={{ flex: rejecting, backgroundColor: against }} />
        <View style={{ flex: approving, backgroundColor: inFavour }} />
      </View>
      <View style={styles.sides}>
        <MvText style={ink}>{rejecting}票</MvText>
        <MvText style={ink}>{approving}票</MvText>
      </View>
      <MvText style={ink}>投票结果：{result}</MvText>
      <MvText style={textStyles.miniTips}>温馨提示：如对投票结果有疑问，可以随时发起反馈</MvText>
    </View>
  );
});

/**
 * Both sides have the same tick, so only the colour and the text tell them apart.
 */
const Side = observer(function Side({ text, color }: { text: string; color: string }) {
  return (
    <View style={styles.side}>
      <SvgIcon name={SvgPath.correct} size={pixel(14)} color={color} />
      <MvText style={{ color: Theme.defaultTextColor }}>{text}</MvText>
    </View>
  );
});

export const textStyles = StyleSheet.create({ miniTips: { color: '#767883', fontSize: font(12) } });

const styles = StyleSheet.create({
  panel: {
    gap: pixel(12),
    padding: pixel(15),
    borderWidth: 1,
    borderColor: '#57CDFF',
    borderRadius: pixel(10),
  },
  voters: { flexDirection: 'row', alignItems: 'center', minHeight: pixel(27) },
  overlap: { marginLeft: -pixel(10) },
  count: { marginLeft: pixel(8), fontSize: font(12) },
  sides: { flexDirection: 'row', justifyContent: 'space-between' },
  side: { flexDirection: 'row', alignItems: 'center', gap: pixel(5) },
  bar: { flexDirection: 'row', height: pixel(10), overflow: 'hidden', borderRadius: pixel(5) },
});
