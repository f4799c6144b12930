/*
 * Lets the voter tap one of five stars and hands the number to VoteSheet, which sends the vote.
 * The choice is kept on the question as auditScore and not in the sheet, so a question that
 * already has a score opens with its stars lit.
 */
import { action } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { layersOf } from '#/overlay/layersOf';
import { VoteSheet, type Voting } from './VoteSheet';

const layers = layersOf({ kind: 'pull' });

/** Asks after a vote for a question how good it is. */
export const AuditScoreModal = {
  show: (voting: Voting) => layers.showOne((close) => <Sheet {...voting} close={close} />),
  hide: layers.hide,
};

const stars = ['一星', '二星', '三星', '四星', '五星'];

const Sheet = observer(function Sheet(props: Voting & { close: () => void }) {
  const { question } = props;
  // 0 means that nothing is chosen yet. It can't be mistaken for a choice, because a tap writes i
  // + 1, which is 1 to 5. With a score of 3 the stars at index 0, 1 and 2 are lit.
  const score = question.auditScore ?? 0;
  const setScore = action((stars: number) => {
    question.auditScore = stars;
  });
  // VoteSheet calls this on submit. On null it sends nothing and stays open, so the toast has to
  // say why.
  const read = () => {
    if (score) return { status: true, score };
    Toast.show({ content: '请选择评分' });
    return null;
  };
  return (
    <VoteSheet {...props} title="你对这道题的推荐指数是？" read={read}>
      <View style={styles.stars}>
        {stars.map((name, i) => (
          <Pressable
            key={name}
            style={styles.star}
            onPress={() => setScore(i + 1)}
            accessibilityRole="button"
            aria-selected={i < score}
          >
            <MvImage
              source={{ uri: cdnUri(`audit/ic_audit_score_${i < score ? 'selected' : 'unselected'}.png`) }}
              size={pixel(36)}
            />
            <MvText style={[styles.name, { color: Theme.textColor }]}>{name}</MvText>
          </Pressable>
        ))}
      </View>
    </VoteSheet>
  );
});

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', justifyContent: 'space-around', marginBottom: pixel(25) },
  star: { alignItems: 'center', gap: pixel(6) },
  name: { fontSize: font(12) },
});
