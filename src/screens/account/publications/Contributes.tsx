/*
 * Lists the user's submitted questions, one MyQuestionItem for each, and hands the list's reread
 * to useOnReturn so it can be read afresh.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { useOnReturn } from '#/hooks/useOnFocus';
import { MyQuestionItem } from './MyQuestionItem';

/** The questions that the user has written. */
export const Contributes = observer(function Contributes() {
  const questions = usePagedQuery({
    query: GQL.MySubmitQuestionHistoryQuery,
    // The questions hang under me in the answer; with me null this gives undefined instead of
    // throwing.
    page: ({ me }) => me?.questions,
  });
  useOnReturn(questions.reread);
  return (
    <View style={[styles.list, { backgroundColor: Theme.cardColor }]}>
      <QueryList queryResult={questions} renderItem={({ item }) => <MyQuestionItem question={item} />} />
    </View>
  );
});

const styles = StyleSheet.create({ list: { flex: 1 } });
