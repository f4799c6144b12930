import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { GQL } from '#/api/gql';
import { queryMiddleware, useQueryMiddleware } from '#/api/middleware';
import type { MeMetaQuery } from '#/api/types';
import { LoadingView } from '#/components/layout/LoadingView';
import { refusalText } from '#/helpers/errors';
import { requireSignIn } from '#/helpers/requireSignIn';
import type { ScreenProps } from '#/navigation/routeParams';
import { type Category, generalKnowledge } from '#/screens/answer/category';
import { AuditFlow } from './AuditFlow';
import { AuditorGuide } from './AuditorGuide';
import { AuditExam } from './exam/AuditExam';

type User = MeMetaQuery['me'];

const isHighEnough = (user?: User) => (user?.level?.level ?? 0) >= 2;

/** Asks for the user's record again. After a failure it says so and answers none. */
async function readUser(): Promise<User> {
  const { data, error } = await queryMiddleware({ query: GQL.MeMetaQuery, variables: { refetch: 1 } });
  if (!data?.me) Toast.show({ content: refusalText(error ?? '', '操作失败，请稍后再试') });
  return data?.me ?? null;
}

/** The review of a question bank's new questions, and before it the way to become a reviewer. */
export const AuditEntry = observer(function AuditEntry({ category }: { category: Category }) {
  const { data, loading } = useQueryMiddleware({ query: GQL.MeMetaQuery });
  const [takesExam, setTakesExam] = useState(false);
  const { min_answer_correct, user_correct_count } = category;
  const needed = min_answer_correct ?? 0;
  const missing = Math.max(0, needed - (user_correct_count ?? 0));
  const me = data?.me;
  const done = {
    level: isHighEnough(me),
    answers: missing === 0,
    exam: me?.is_auditer === true,
  };

  const apply = async () => {
    if (!requireSignIn()) return;
    const user = me ?? (await readUser());
    if (!user) return;
    if (!isHighEnough(user)) Toast.show({ content: '请先升级到2级再申请哦~' });
    else if (!done.answers)
      Toast.show({ content: `还没有在当前分区答对${needed}题,再答对${missing}题既可申请了哦` });
    // A reviewer whose record has only now come sees his questions.
    else if (!user.is_auditer) setTakesExam(true);
  };

  // An exam outlasts its session: it stays until it is handed in.
  if (takesExam)
    return (
      <AuditExam category={category} updateAuditerStatus={readUser} endExam={() => setTakesExam(false)} />
    );
  if (loading && !me) return <LoadingView />;
  if (done.level && done.answers && done.exam) return <AuditFlow category={category} />;
  return <AuditorGuide done={done} needed={needed} onApply={apply} />;
});

/** The same as a page of its own. */
export const Audit = ({ route }: ScreenProps<'Audit'>) => (
  <AuditEntry category={route.params?.category ?? generalKnowledge} />
);
