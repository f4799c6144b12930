import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Placeholder } from '#/components/layout/Placeholder';

/** The shape of a question page, until there is one. `header` stands for a line above it. */
export const AnswerSkeleton = observer(function AnswerSkeleton({ header }: { header?: boolean }) {
  const backgroundColor = Theme.cardColor;
  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]} testID="answer-skeleton">
      {header && <View style={[styles.header, { backgroundColor }]} />}
      <View style={styles.question}>
        <Placeholder />
      </View>
      <View style={[styles.bar, { backgroundColor }]} />
    </View>
  );
});

/** The same for exams, reviews and pages that show a question. */
export const AuditSkeleton = ({ answer }: { answer?: boolean }) => <AnswerSkeleton header={answer} />;

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { height: pixel(44) },
  question: { flex: 1 },
  bar: { height: pixel(48), marginBottom: Device.bottomInset },
});
