/*
 * Wraps the question page with an action sheet for the question's author. The status picks the
 * actions on offer; a chosen one goes through ask, which may put a confirmation in between, to
 * run, which sends the matching mutation. When that fails, the question is read again to find out
 * whether the action took effect after all.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { isLost } from '#/api/errors';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { useSend } from '#/api/useSend';
import { ActionSheet } from '#/components/operateFeedback/ActionSheet';
import { PopOverlay } from '#/components/operateFeedback/PopOverlay';
import type { ScreenProps } from '#/navigation/routeParams';
import { Loading } from '#/overlay/Loading';
import { QuestionDetail } from './QuestionDetail';

type Action = '发布' | '撤回' | '删除';

type Write = {
  mutation: TypedDocumentNode<object, { id: number }>;
  /**
   * Start of the failure toast; the message of the error is appended to it.
   */
  failed: string;
  /** The question's status afterwards; none if it has gone. */
  becomes: (number | null | undefined)[];
};

const writes: Record<Action, Write> = {
  发布: { mutation: GQL.PublishQuestionMutation, failed: '发布失败,', becomes: [0, 1] },
  撤回: { mutation: GQL.RemoveQuestionMutation, failed: '撤回失败，', becomes: [-3] },
  删除: { mutation: GQL.DeleteQuestionMutation, failed: '删除失败，', becomes: [undefined] },
};

/** What the author can do, by the question's status. */
const actions: Record<number, Action[]> = {
  [-3]: ['发布', '删除'],
  [-2]: ['删除'],
  [-1]: ['删除'],
  0: ['撤回'],
  1: ['撤回'],
};

/** One of the user's own questions: he can publish, withdraw and delete it. */
export function ReviewQuestion({ route, navigation }: ScreenProps<'ReviewQuestion'>) {
  const { question } = route.params;
  const { send } = useSend();

  const run = (name: Action) => {
    const { mutation, failed, becomes } = writes[name];
    const finish = () => {
      Toast.show({ content: `${name}成功` });
      navigation.goBack();
    };
    send({
      mutation,
      variables: { id: question.id },
      showLoading: true,
      showErrorTips: false,
      onCompleted: finish,
      // The server may have done it, and only its answer got lost.
      async onFailure(error) {
        const [{ data }, session] = await Promise.all([
          queryMiddleware({
            query: GQL.QuestionQuery,
            variables: { id: question.id },
            startLoading: Loading.show,
            endLoading: Loading.hide,
          }),
          // Whoever is signed out sees no such question.
          queryMiddleware({ query: GQL.CheckTokenQuery }),
        ]);
        // After a deletion data.question is null, so its status reads undefined and matches
        // [undefined]. A failed read would give undefined as well, which is why data has to be
        // there first.
        if (data && session.data?.me && becomes.includes(data.question?.status)) return finish();
        // The second read failed too and the first error counts as lost, so the outcome is open
        // and the toast leaves out the claim of failure.
        const isUnknown = !data && isLost(error);
        Toast.show({ content: (isUnknown ? '' : failed) + Helper.handleException({ error }) });
      },
    });
  };

  // Deleting asks each time, withdrawing only at status 1. Withdrawing at status 0 makes the
  // warning false, so the action runs at once, as publishing does.
  const ask = (name: Action, status?: number | null) => {
    const warning =
      name === '删除'
        ? '确定删除该题目吗？'
        : name === '撤回' && status === 1 && '撤回后将会扣除该题所得贡献,确定撤回吗？';
    if (warning) PopOverlay({ content: warning, onConfirm: () => run(name) });
    else run(name);
  };

  // The loaded status goes before the one the page was opened with, and with neither 0 is taken. A
  // status without an entry gives an empty list of actions.
  return (
    <QuestionDetail
      opened={question}
      showMore={({ status }) =>
        ActionSheet.show({
          data: (actions[status ?? question.status ?? 0] ?? []).map((name) => ({ name })),
          callback: ({ name }) => ask(name, status),
        })
      }
    />
  );
}
