import { EmptyView } from '#/components/layout/EmptyView';
import type { Category } from '#/screens/answer/category';

/** The review of a question bank's new questions. Still to be built. */
export const AuditEntry = (_: { category: Category }) => <EmptyView description="审题" />;
