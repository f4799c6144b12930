/**
 * Turns a question's submit value into a label, a prefix for the remark and perhaps a Theme
 * colour; values outside the table read as under review.
 */
type State = { label: string; color?: 'errorColor' | 'correctColor'; prefix: '状态' | '原因' };

const underReview: State = { label: '审核中', prefix: '状态' };

/**
 * Keys are texts because the lookup uses String(submit): -2 and '-2' find the same entry.
 */
const states: Record<string, State> = {
  '-3': { label: '草稿箱', prefix: '状态' },
  '-2': { label: '已拒绝', color: 'errorColor', prefix: '原因' },
  '-1': { label: '被下架', color: 'errorColor', prefix: '原因' },
  '1': { label: '已入库', color: 'correctColor', prefix: '状态' },
};

/** How far a question has come that somebody has written. */
export const submitStatus = (submit?: number | string | null): State => states[String(submit)] ?? underReview;
