import { View } from 'react-native';
import { AnswerSelections } from './AnswerSelections';
import { Asker } from './Asker';
import { QuestionMedia } from './QuestionMedia';
import { QuestionStem } from './QuestionStem';
import type { QuestionStore } from './QuestionStore';
import type { Question } from './question';

/** The first user is the app itself. */
const isAsker = ({ user }: Question) => user?.id !== 1;

/** The question itself: who asks, the stem, its picture or video, and the options. */
export const QuestionCard = ({ question, store }: { question: Question; store: QuestionStore }) => (
  <View>
    {isAsker(question) && <Asker user={question.user} />}
    <QuestionStem question={question} />
    <QuestionMedia question={question} />
    <AnswerSelections question={question} store={store} />
  </View>
);
