/*
 * Draws an option that cannot be chosen, with a round badge before its text. The question's answer
 * alone decides the badge: a tick on the correct colour if the option is right, otherwise the
 * letter in a plain ring.
 */
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import type { Option } from './OptionRow';
import type { Question } from './question';

/**
 * The whole question is passed, as its answer is needed to judge this one option.
 */
type Props = Option & { question: Question; style?: StyleProp<ViewStyle> };

/** An option that only tells whether it is right. */
export const ReadOnlySelectionItem = observer(function ReadOnlySelectionItem(props: Props) {
  const { question, value, text, style } = props;
  // The answer is a string of letters: with "AC", A and C are right and B is not. Without an
  // answer no option is marked right.
  const right = Boolean(question.answer?.includes(value));
  const badge = right
    ? { borderColor: Theme.correctColor, backgroundColor: Theme.correctColor }
    : { borderColor: Theme.borderColor };
  // The test id carries the verdict too, such as `option-A-correct`.
  return (
    <View style={[styles.option, style]} testID={`option-${value}-${right ? 'correct' : 'other'}`}>
      <View style={[styles.badge, badge]}>
        {right ? (
          <SvgIcon name={SvgPath.correct} size={pixel(14)} color="#FFF" />
        ) : (
          <MvText style={[styles.letter, { color: Theme.textColor }]}>{value}</MvText>
        )}
      </View>
      <MvText style={[styles.text, { color: Theme.defaultTextColor }]}>{text}</MvText>
    </View>
  );
});

/**
 * The radius is half the badge's side, which makes it a circle. The row has only a least height,
 * so long texts can wrap.
 */
const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', minHeight: pixel(28) },
  badge: {
    width: pixel(26),
    height: pixel(26),
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: pixel(12),
    borderWidth: 1,
    borderRadius: pixel(13),
  },
  letter: { fontSize: font(14) },
  text: { flex: 1, fontSize: font(15), lineHeight: font(21) },
});
