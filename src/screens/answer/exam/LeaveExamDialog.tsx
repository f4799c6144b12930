/*
 * Shows an overlay that tells how far the exam has got and lets the user stay or leave. Both
 * buttons close the overlay; leaving also sets a mark, and the caller's leave runs once the
 * overlay is gone.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { inLight } from '#/base/theme';
import { MvButton } from '#/components/base/MvButton';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { overlays } from '#/overlay/overlays';
import type { Category } from '../category';
import { figuresOf } from './figures';

type Props = { questions: Question[]; category: Category };

/** Asks before an exam is left that hasn't been handed in. */
export const LeaveExamDialog = {
  // The caller's leave is taken out of the props here, because the dialog gets its own version
  // that only marks the choice and closes.
  show({ leave, ...props }: Props & { leave: () => void }): void {
    // Fresh for each show. Closing in some other way than by the leave button keeps it false and
    // so counts as staying.
    let leaves = false;
    overlays.show({
      onGone: () => leaves && leave(),
      draw: (close) => (
        <Dialog
          {...props}
          stay={close}
          leave={() => {
            // Has to be set before closing, since onGone reads it.
            leaves = true;
            close();
          }}
        />
      ),
    });
  },
};

const Dialog = observer(function Dialog(props: Props & { stay: () => void; leave: () => void }) {
  const { questions, category, stay, leave } = props;
  // The share is a fraction and the text multiplies it by 100: 7/30 is shown as 23.33%.
  const { done, doneShare } = figuresOf(questions);
  const color = Theme.defaultTextColor;
  const backgroundColor = inLight('#FBFBFB', Theme.backgroundColor);
  return (
    <View style={[styles.dialog, { backgroundColor }]} testID="leave-exam">
      <MvImage source={{ uri: cdnUri('ic_leave_exam.png') }} style={styles.picture} />
      <MvText style={[styles.category, { color }]}>正在考：{category.name}</MvText>
      <MvText style={[styles.text, { color }]}>
        很棒！你已经完成{done}道题了，完成了{(100 * doneShare).toFixed(2)}%，要不要继续考试呢？
      </MvText>
      <MvButton text="继续考试" onPress={stay} style={styles.stay} textStyle={styles.stayText} />
      <MvButton
        text="先走一步"
        onPress={leave}
        style={[styles.button, styles.leave, { borderColor: inLight('#C9CFD6', Theme.borderColor) }]}
        textStyle={[styles.buttonText, { color }]}
      />
    </View>
  );
});

/**
 * The picture takes a third of the screen width and gets its height from the ratio 272 to 255: at
 * a width of 390 it is 130 wide and about 138.7 high.
 */
const width = Device.width / 3;
/**
 * Both buttons build on this: stay spreads it into its own style, leave is listed after it. The
 * radius is half the height, which makes the ends round.
 */
const button = { width: pixel(240), height: pixel(44), marginTop: pixel(20), borderRadius: pixel(22) };

const styles = StyleSheet.create({
  dialog: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: pixel(40) },
  picture: { width, height: (width * 272) / 255 },
  category: { marginTop: pixel(25), fontSize: font(14) },
  text: {
    marginVertical: pixel(20),
    fontSize: font(16),
    lineHeight: font(26),
    fontWeight: 'bold',
    textAlign: 'center',
  },
  button,
  buttonText: { fontSize: font(15) },
  stay: { ...button, backgroundColor: '#45C3FF' },
  stayText: { color: '#FFF', fontSize: font(15) },
  leave: { borderWidth: 1, backgroundColor: 'transparent' },
});
