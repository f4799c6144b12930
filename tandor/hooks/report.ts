/*
 * Offers a fixed set of reasons for reporting something and sends the chosen one to the server.
 * `useReportOptions` pairs each reason with a function that reports it, and `useReport` puts those
 * pairs into an action sheet whose callback runs the one picked. A toast tells how it went.
 */
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useMemo } from 'react';
import { ActionSheet } from '#/components/operateFeedback/ActionSheet';
import { exceptionCapture } from '#/helpers/errors';
import { GQL } from '../gql';
import type { createReportMutationVariables } from '../operations.gen';
import { tellFailure } from '../utils/errorMessage';

type Reported = { type?: createReportMutationVariables['type']; target: { id: number } };

const reasons = ['低俗色情', '侮辱谩骂', '违法行为', '垃圾广告', '政治敏感'];

/** The reasons for which one can report something, each with the function that does it. */
export function useReportOptions({ type = 'posts', target: { id } }: Reported) {
  const client = useApolloClient();
  // Depends on the id and not on `target`, so a new object with the same id keeps the same
  // options.
  return useMemo(() => {
    const report = async (reason: string) => {
      const variables = { type, id, reason };
      const [error] = await exceptionCapture(() =>
        client.mutate({ mutation: GQL.createReportMutation, variables }),
      );
      // The failure is told here and not passed on, so `onPress` needs no handler.
      if (error) tellFailure(error, '举报失败');
      else Toast.show({ content: '举报成功，感谢您的反馈' });
    };
    return reasons.map((title) => ({ title, onPress: () => report(title) }));
  }, [client, type, id]);
}

/** Gives the function that asks for the reason and then reports. */
export function useReport(reported: Reported): () => void {
  const options = useReportOptions(reported);
  return useCallback(() => {
    const data = options.map(({ title, onPress }) => ({ name: title, onPress }));
    ActionSheet.show({ data, callback: ({ onPress }) => onPress() });
  }, [options]);
}
