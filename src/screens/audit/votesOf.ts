type Voted = { status?: number | null; audits?: { status: boolean | null }[] | null };

/** The votes on a question, and what came of them. */
export function votesOf({ status, audits }: Voted) {
  const all = audits ?? [];
  const approving = all.filter((audit) => audit.status).length;
  const outcome = status === 0 ? '投票中' : status === 1 ? '通过' : '不通过';
  return { total: all.length, approving, rejecting: all.length - approving, outcome };
}
