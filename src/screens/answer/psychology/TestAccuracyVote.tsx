/*
 * Shows as two bars how many find a test accurate and how many do not, and lets the user add a
 * vote; a button beside them takes the test again. The counts and the user's own vote come from
 * `category`. A completed vote is written into the cache, and the question is queried again, so
 * the bars and the disabled state need no state of their own here.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { changeCached } from '#/api/cache';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { useThrottle } from '#/hooks/useThrottle';
import type { TestCategory } from './TestResult';

type Props = { category: TestCategory; question: { id: number }; onRetake: () => void };

/** Whether the test hits the mark: everybody has one vote. */
export const TestAccuracyVote = observer(function TestAccuracyVote({ category, question, onRetake }: Props) {
  const { id, is_liked, count_likes, is_notliked, count_notlikes } = category;
  const { send, sending } = useSend();
  const retake = useThrottle(onRetake, 1500);

  const right = count_likes ?? 0;
  const wrong = count_notlikes ?? 0;
  // The sum is taken before `||`, so 1 stands in only when nobody has voted; both shares are then
  // 0 instead of 0 / 0. With 3 votes for and 1 against, the total is 4 and the shares are 0.75 and
  // 0.25.
  const total = right + wrong || 1;
  // Either vote locks both buttons, and so does a request under way. A second press would
  // otherwise send another mutation and add to the count once more.
  const disabled = sending || !!is_liked || !!is_notliked;
  // The same query and variables that TestResult uses for its `category`, so the server's own
  // counts reach this card after a vote.
  const refetchQueries = [{ query: GQL.ForkQuestionQuery, variables: { id: question.id } }];

  const approve = () =>
    send({
      mutation: GQL.ToggleLikeMutation,
      variables: { id, type: 'categories' },
      options: { refetchQueries },
      // Adds one to the cached count without waiting for the new query. Number() makes a null
      // count 0, so the first vote gives 1.
      onCompleted: () =>
        changeCached(category, { is_liked: () => true, count_likes: (count) => Number(count) + 1 }),
    });
  const oppose = () =>
    send({
      mutation: GQL.NotLikeMutation,
      variables: { notlike_id: id, notlike_type: 'categories' },
      options: { refetchQueries },
      // Mirrors approve with the other pair of fields; the two counts are separate, and a vote
      // touches one of them.
      onCompleted: () =>
        changeCached(category, { is_notliked: () => true, count_notlikes: (count) => Number(count) + 1 }),
    });

  return (
    <View style={[styles.card, { backgroundColor: Theme.cardColor }]}>
      <View style={styles.votes}>
        <Vote
          name="准"
          icon="like"
          active={is_liked}
          share={right / total}
          disabled={disabled}
          vote={approve}
        />
        <Vote
          name="不准"
          icon="dislike"
          active={is_notliked}
          share={wrong / total}
          disabled={disabled}
          vote={oppose}
        />
      </View>
      <PrimaryButton text="重新测试" height={pixel(36)} style={styles.retake} onPress={retake} />
    </View>
  );
});

type VoteProps = {
  name: string;
  icon: 'like' | 'dislike';
  active?: boolean | null;
  /** Of all votes. */
  share: number;
  disabled: boolean;
  vote: () => void;
};

/**
 * Draws one choice with its bar. `share` runs from 0 to 1 and becomes a percentage of the bar's
 * width, so 0.75 fills 75% of it.
 */
const Vote = observer(function Vote({ name, icon, active, share, disabled, vote }: VoteProps) {
  // A null or undefined `active` falls to the inactive picture, as does false.
  const picture = `question/ic_test_${icon}_${active ? 'active' : 'inactive'}.png`;
  return (
    <TouchFeedback
      style={[styles.vote, { opacity: 1 }]}
      disabled={disabled}
      onPress={vote}
      accessibilityLabel={name}
      aria-selected={!!active}
    >
      <MvImage source={{ uri: cdnUri(picture) }} size={pixel(22)} />
      <MvText style={[styles.name, { color: Theme.defaultTextColor }]}>{name}</MvText>
      <View style={[styles.bar, { backgroundColor: Theme.borderColor }]}>
        <View style={[styles.share, { width: `${100 * share}%`, backgroundColor: Theme.primaryColor }]} />
      </View>
    </TouchFeedback>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: pixel(15),
    padding: pixel(12),
    borderRadius: pixel(10),
  },
  votes: { gap: pixel(6) },
  vote: { flexDirection: 'row', alignItems: 'center', gap: pixel(8), height: pixel(34) },
  name: { width: pixel(32), fontSize: font(14) },
  bar: { width: 0.32 * Device.width, height: pixel(8), overflow: 'hidden', borderRadius: pixel(4) },
  share: { height: '100%', borderRadius: pixel(4) },
  retake: { paddingHorizontal: pixel(16) },
});
