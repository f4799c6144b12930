import { useRef, useState } from 'react';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import type { ReportableEnum } from '#/api/types';
import { refusalText } from '#/helpers/errors';
import { ActionSheet } from './ActionSheet';

type Reported = { target: { id: number } | null | undefined; type: ReportableEnum };

const reasons = ['低质内容', '侮辱谩骂', '违法行为', '垃圾广告', '政治敏感'].map((name) => ({ name }));

function report({ target, type }: Reported, reason: string) {
  const fail = (error: unknown) => Toast.show({ content: refusalText(error, '举报失败') });
  mutateMiddleware({
    mutation: GQL.ReportMutation,
    variables: { reportable_type: type, reportable_id: target?.id, reason },
    showErrorTips: false,
    onCompleted: () => Toast.show({ content: '举报成功，感谢您的反馈' }),
    onFailure: fail,
  });
}

/** Gives the function that asks why and then reports. It stays the same across redraws. */
export function useReport(reported: Reported): () => void {
  const latest = useRef(reported);
  latest.current = reported;
  const [open] = useState(() => () => {
    // What was shown when the user asked, whatever shows when he has chosen.
    const { current } = latest;
    ActionSheet.show({ data: reasons, callback: ({ name }) => report(current, name) });
  });
  return open;
}
