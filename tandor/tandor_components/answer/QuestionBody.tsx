/*
 * Stacks the asker, if wanted, the stem, the media and the options of a question.
 */
import { View } from 'react-native';
import { Asker } from './Asker';
import { QuestionMedia } from './QuestionMedia';
import { QuestionStem } from './QuestionStem';
import { Selections, type SelectionsProps } from './Selections';

/** The question in exams, reviews and pages that only show it. */
export const QuestionBody = ({ showUser, ...props }: SelectionsProps & { showUser?: boolean }) => {
  // Only `showUser` is taken out of the props, so `question` is still among those spread into the
  // options.
  const { question } = props;
  return (
    <View>
      {showUser && <Asker user={question.user} category={question.category} />}
      <QuestionStem question={question} />
      <QuestionMedia question={question} />
      <Selections {...props} />
    </View>
  );
};
