/*
 * Draws the question's text with a coloured badge for single or multiple choice at its start. The
 * badge is not part of the text: it lies over blank space that the text leaves at its beginning.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { inLight } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { isMultiple, type Question } from './question';

const badges = {
  single: { text: '单选题', color: '#7D9EC4', ground: '#DFEEFF', darkGround: '#22374F' },
  multiple: { text: '多选题', color: '#EAA329', ground: '#FBF5D7', darkGround: '#443712' },
};

/** Leaves the badge its place at the start of the first line. */
const indent = '\u2003\u2003\u2003\u2002';

/**
 * Only the answer and the description are needed. The answer is there to pick the badge, not to be
 * shown.
 */
type Props = { question: Pick<Question, 'answer' | 'description'>; numberOfLines?: number };

/** What is asked, behind a badge that tells whether there are several right answers. */
export const QuestionStem = observer(function QuestionStem({ question, numberOfLines }: Props) {
  const { text, color, ground, darkGround } = badges[isMultiple(question) ? 'multiple' : 'single'];
  return (
    <View>
      <MvText style={[styles.stem, { color: Theme.defaultTextColor }]} numberOfLines={numberOfLines}>
        {indent}
        {question.description}
      </MvText>
      <View style={[styles.badge, { backgroundColor: inLight(ground, darkGround) }]}>
        <MvText style={[styles.badgeText, { color }]}>{text}</MvText>
      </View>
    </View>
  );
});

/**
 * The indent is three em spaces and an en space, 3.5 em: at size 16 that is 56, just past the
 * badge's width of 52. A larger badge or a smaller font needs another indent, or the text runs
 * under the badge.
 */
const styles = StyleSheet.create({
  stem: { fontSize: font(16), lineHeight: font(26) },
  badge: {
    position: 'absolute',
    top: pixel(1),
    left: 0,
    width: pixel(52),
    height: pixel(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(12),
  },
  badgeText: { fontSize: font(12) },
});
