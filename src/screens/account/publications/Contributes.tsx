import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { events } from '#/base/events';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { MyQuestionItem } from './MyQuestionItem';

/** The questions that the user has written. */
export const Contributes = observer(function Contributes() {
  const questions = usePagedQuery({
    query: GQL.MySubmitQuestionHistoryQuery,
    page: ({ me }) => me?.questions,
  });
  const latest = useRef(questions);
  latest.current = questions;
  // One of them was deleted, withdrawn or published.
  useEffect(() => events.listen('refecthMyQuestions', () => latest.current.reread()), []);
  return (
    <View style={[styles.list, { backgroundColor: Theme.cardColor }]}>
      <QueryList queryResult={questions} renderItem={({ item }) => <MyQuestionItem question={item} />} />
    </View>
  );
});

const styles = StyleSheet.create({ list: { flex: 1 } });
