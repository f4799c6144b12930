import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Placeholder } from '#/components/layout/Placeholder';

/** The shape of a question page, until there is one. */
export const AnswerSkeleton = observer(function AnswerSkeleton() {
  const backgroundColor = Theme.cardColor;
  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]} testID="answer-skeleton">
      <Placeholder />
      <View style={[styles.bar, { backgroundColor }]} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between' },
  bar: { height: pixel(48), marginBottom: Device.bottomInset },
});
