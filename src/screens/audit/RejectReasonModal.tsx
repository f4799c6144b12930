/*
 * Takes the reason for a rejection from six fixed choices or from a text field and hands it to
 * VoteSheet. Both ways write question.auditReason, and the marked choice, the field's starting
 * text and the check before sending are all derived from it, so there is no second state to keep
 * in step. A sheet opened again for the same question object starts with the reason it last had.
 */
import { action } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { inLight } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { MvTextInput } from '#/components/from/MvTextInput';
import { layersOf } from '#/overlay/layersOf';
import { VoteSheet, type Voting } from './VoteSheet';

const layers = layersOf({ kind: 'pull' });

/** Asks after a vote against a question what is wrong with it. */
export const RejectReasonModal = {
  show: (voting: Voting) => layers.showOne((close) => <Sheet {...voting} close={close} />),
  hide: layers.hide,
};

/**
 * These words are themselves what is sent, and they are compared with the reason to find the
 * chosen one. Rewording one therefore also changes what the server receives.
 */
const reasons = ['答案错误', '分类错误', '题目重复', '低质量内容', '题目有误', '垃圾广告'];

const Sheet = observer(function Sheet(props: Voting & { close: () => void }) {
  const { question } = props;
  /** The last word counts, chosen or typed. */
  const reason = question.auditReason ?? '';
  const setReason = action((text: string) => {
    question.auditReason = text;
  });
  const read = () => {
    // Trimming serves the test only: a reason of nothing but spaces is refused, while any other is
    // sent just as it was typed.
    if (reason.trim()) return { status: false, reason };
    Toast.show({ content: '请选择理由', position: 'top' });
    return null;
  };
  return (
    <VoteSheet {...props} title="请选择拒绝理由" read={read}>
      <View style={styles.reasons}>
        {reasons.map((name) => {
          // Compares the texts, so a typed reason that equals one of the choices marks that choice
          // too.
          const chosen = name === reason;
          return (
            <Pressable
              key={name}
              style={[
                styles.reason,
                { backgroundColor: chosen ? inLight('#E3F4FE', '#22374F') : Theme.cardColor },
              ]}
              onPress={() => setReason(name)}
              accessibilityRole="radio"
              aria-checked={chosen}
            >
              <MvText style={{ color: chosen ? Theme.correctColor : Theme.defaultTextColor }}>{name}</MvText>
            </Pressable>
          );
        })}
      </View>
      <MvTextInput
        style={[styles.text, { backgroundColor: Theme.cardColor }]}
        defaultValue={reasons.includes(reason) ? '' : reason}
        onChangeText={setReason}
        maxLength={25}
        placeholder="详细描述拒绝理由"
      />
    </VoteSheet>
  );
});

/**
 * Two choices fill a row: pixel(52) is the sheet's padding of pixel(20) on both sides plus the gap
 * of pixel(12) between them. A change to the padding in VoteSheet or to the gap needs a change
 * here.
 */
const styles = StyleSheet.create({
  reasons: { flexDirection: 'row', flexWrap: 'wrap', gap: pixel(12) },
  reason: {
    width: (Device.width - pixel(52)) / 2,
    height: pixel(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(20),
  },
  text: {
    height: pixel(44),
    marginVertical: pixel(18),
    paddingHorizontal: pixel(14),
    borderRadius: pixel(8),
  },
});
