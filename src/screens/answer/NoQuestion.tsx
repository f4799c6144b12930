/*
 * Picks one of three views for a place without questions: a skeleton while loading, the error with
 * a reload button, or a hint that there are none.
 */
import { StyleSheet } from 'react-native';
import { AuditSkeleton } from 'tandor/tandor_components/answer/AnswerSkeleton';
import { EmptyView } from '#/components/layout/EmptyView';

type Props = { loading: boolean; error?: { message: string }; reload: () => unknown };

/** Stands where questions will be, or why there are none. */
export function NoQuestion({ loading, error, reload }: Props) {
  // Loading is tested first, so a reload after a failure shows the skeleton even while the old
  // error is still set.
  if (loading) return <AuditSkeleton answer />;
  if (error) return <EmptyView type="error" description={error.message} showReload reloadAction={reload} />;
  return (
    <EmptyView
      description={'暂时没有题目了，试试去出题吧！\n或先去其它分类下答题吧~'}
      descriptionStyle={styles.empty}
    />
  );
}

const styles = StyleSheet.create({
  empty: { fontSize: font(13), lineHeight: font(18), textAlign: 'center' },
});
