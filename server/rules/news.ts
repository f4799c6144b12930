/*
 * Turns events into notifications for the users they concern. The tellOf functions work out the
 * receiver and the wording and hand both to tell, which drops news from blocked users, stores the
 * entry and sends a banner if a kind of news is given. Entries about likes and follows hold their
 * tie, and those about comments their comment, so newsOf can later hide what has ended or been
 * deleted. Notices to everybody go through publish instead and are stored apart.
 */
import { type News, sendBanner, sendNotice } from '../channels';
import type { Curation } from '../schema.gen';
import {
  type Comment,
  db,
  type Notice,
  type Notification,
  type Question,
  type Report,
  type TargetType,
  type Tie,
  type User,
  type Withdrawal,
} from '../state';
import { levelOf } from './points';
import { findTarget, nounOf } from './targets';
import { hasBlocked } from './ties';

/**
 * Type and title are required; what else is given replaces the defaults in tell.
 */
type Told = Pick<Notification, 'type' | 'data_title'> & Partial<Notification>;

/**
 * Keeps for a user what happened; where it is news, a banner tells him at once.
 * He is told nothing of somebody whom he has blocked.
 */
function tell(receiver: User, told: Told, news?: News, banner = told.data_message) {
  if (told.user && hasBlocked(receiver, told.user)) return;
  // The spread stands last so that a given group, user or time wins over the defaults. Without
  // another user, the receiver himself is entered as the user.
  db.notifications.add({
    receiver,
    user: receiver,
    group: 'GROUP_OTHERS',
    at: Date.now(),
    readAt: null,
    ...told,
  });
  // The banner text falls back to the message, so callers that set no data_message pass their own.
  if (news) sendBanner(receiver, news, told.data_title, banner ?? '');
}

/** Whose something is, and what it says. */
function belongings(type: TargetType, id: number, viewer: User) {
  const found = findTarget(type, id, viewer);
  // A target that is not found, or that has no user field, has no owner to tell.
  if (!found || !('user' in found)) return { owner: null, text: null };
  return { owner: found.user, text: 'description' in found ? found.description : found.content };
}

/** One like or follow is told once: again after its end, it takes the place of the first. */
function forget(tie: Tie) {
  // Entries are matched by the tie object itself, not by its type and target.
  for (const { id } of db.notifications.list((one) => one.tie === tie)) db.notifications.delete(id);
}

export function tellOfLike(tie: Tie) {
  const { owner, text } = belongings(tie.type, tie.target, tie.user);
  // Comes before the checks below, so that a like that has ended also takes its old entry away.
  forget(tie);
  // Nobody is told of his own like.
  if (!tie.since || !owner || owner === tie.user) return;
  const banner = `${tie.user.name}赞了你的${nounOf(tie.type)}`;
  const told: Told = {
    group: 'GROUP_LIKES',
    type: 'LIKE',
    data_title: '收到新的赞',
    data_description: text,
    data_type: tie.type,
    data_id: tie.target,
    user: tie.user,
    at: tie.since,
    tie,
  };
  tell(owner, told, 'NewLike', banner);
}

export function tellOfFollow(tie: Tie) {
  const followed = db.users.get(tie.target);
  // As with likes, the old entry goes even if the follow has ended and no new one is made.
  forget(tie);
  if (!tie.since || !followed) return;
  // The entry points to the follower, not to the one who is followed.
  const told: Told = {
    group: 'USER_FOLLOWED',
    type: 'FOLLOW',
    data_title: '收到新的关注',
    data_type: 'users',
    data_id: tie.user.id,
    user: tie.user,
    at: tie.since,
    tie,
  };
  tell(followed, told, 'NewFollow', `${tie.user.name}关注了你`);
}

/** Tells whom the comment answers, and whose the thing is under which a new one stands. */
export function tellOfComment(comment: Comment) {
  const { type, target, user, parent, reply, parent_comment } = comment;
  // The closest comment wins: the one replied to, then the parent, then parent_comment.
  const answered = reply ?? parent ?? parent_comment;
  if (answered) tellOfAnswer(answered.user, '回复了你的评论', answered.content);
  // Within a thread, the owner of the thing itself is not told. A comment that has just a
  // parent_comment goes on to him.
  if (reply ?? parent) return;
  const { owner, text } = belongings(type, target, user);
  const deed = `${type === 'feedbacks' ? '回复' : '评论'}了你的${nounOf(type)}`;
  // An owner whose own comment was just answered would otherwise get two entries for one comment.
  if (owner && owner !== answered?.user) tellOfAnswer(owner, deed, text);

  function tellOfAnswer(receiver: User, deed: string, about: string | null) {
    // Answering oneself or commenting on one's own thing tells nobody.
    if (receiver === user) return;
    // The deed serves as the type and also decides the title. A comment without text shows the
    // placeholder for a picture.
    const told: Told = {
      group: 'GROUP_COMMENT',
      type: deed,
      data_title: deed.startsWith('回复') ? '收到新的回复' : '收到新的评论',
      data_message: comment.content || '[图片]',
      data_description: about,
      data_type: type,
      data_id: target,
      user,
      at: comment.at,
      comment,
    };
    tell(receiver, told, 'NewComment', `${user.name}${deed}`);
  }
}

/** The review has accepted or rejected a question. */
export function tellOfReview(question: Question, gold: number) {
  const { user, status, description, id } = question;
  const told = { question, data_type: 'questions', data_id: id } as const;
  // Status 1 means accepted, and any other status is told as a rejection, so call this after the
  // review has set it. A question without a user tells nobody.
  if (user && status === 1)
    tell(
      user,
      {
        ...told,
        type: 'QUESTION_AUDIT',
        data_title: '题目审核通过',
        data_message: `你出的题目“${description}”通过了审核${gold ? `，获得${gold}智慧点奖励` : ''}`,
        data: { gold },
      },
      'NewAudit',
    );
  else if (user)
    tell(
      user,
      {
        ...told,
        type: 'QUESTION_REJECTED',
        data_title: '题目未通过审核',
        data_message: `你出的题目“${description}”没有通过审核${question.remark ? `：${question.remark}` : ''}`,
      },
      'NewAudit',
    );
}

/** A video question, or an imported video, stands for all to see. */
export function tellOfPublication(user: User, gold: number, question?: Question) {
  // No kind of news is given, so the entry is stored without a banner. For an imported video there
  // is no question, and the entry then has no target that newsOf would look up.
  tell(user, {
    type: 'ISSUE_PUBLISHED',
    data_title: '内容发布成功',
    data_message: `你发布的内容已审核通过，获得${gold}智慧点奖励`,
    data: { gold },
    question,
    ...(question && { data_type: 'questions', data_id: question.id }),
  });
}

export function tellOfUpheldReport(report: Report) {
  tell(report.user, {
    type: 'REPORT_SUCCEED',
    data_title: '举报成功',
    data_message: '你举报的内容经核实已被处理，感谢你维护答题环境',
    report,
  });
}

export function tellOfCorrection(user: User, curation: Curation) {
  tell(user, {
    type: 'CURATION',
    data_title: '纠错被采纳',
    data_message: '你提交的题目纠错已被采纳，感谢你的帮助',
    curation,
  });
}

export function tellOfLevel(user: User) {
  // The level is read at this moment, so the user's new state must be in place before the call.
  const { level, name } = levelOf(user);
  tell(user, {
    type: 'LEVEL_UP',
    data_title: '等级提升',
    data_message: `恭喜你升到${level}级，获得称号“${name}”`,
  });
}

export function tellOfMedal(user: User, medal: number, name: string) {
  const data_message = `你获得了勋章“${name}”`;
  tell(user, { type: 'NEW_MEDAL', data_title: '获得新勋章', data_message, medal }, 'NewMedal');
}

/** Staff gave points. */
export function tellOfReward(user: User, user_reward: NonNullable<Notification['user_reward']>) {
  tell(user, {
    type: 'OFFICIAL_REWARD',
    data_title: '官方奖励',
    data_message: '感谢你对平台的贡献，奖励已发放到你的账户',
    user_reward,
  });
}

export function tellOfDraw(user: User, isWin: boolean) {
  tell(user, {
    type: 'LUCKY_DRAW',
    data_title: '抽奖结果',
    data_message: isWin ? '你参与的抽奖中奖了，奖金已换成智慧点发放' : '你参与的抽奖已开奖，这次没有中奖',
    data: { isWin },
  });
}

/**
 * The given time replaces the present one, and newsOf sorts the entry by it.
 */
export function tellOfEnergy(user: User, at: number) {
  tell(user, {
    type: '2',
    data_title: '精力点已恢复',
    data_message: '新的一天，精力点已经加满，快来答题吧',
    at,
  });
}

export function tellOfWithdrawal(withdrawal: Withdrawal) {
  const { id, user, amount, status } = withdrawal;
  const told = { type: 'WITHDRAW', data_type: 'withdraws', data_id: id, withdrawal } as const;
  // Any status but 1 is told as a failure with the points returned, so a withdrawal still under
  // way must not come here.
  const isPaid = status === 1;
  const data_title = isPaid ? '提现到账' : '提现失败';
  const data_message = isPaid ? `您的${amount}元提现已到账` : `您的${amount}元提现没有成功，智慧点已退回`;
  tell(user, { ...told, data_title, data_message }, 'WithdrawalDone');
}

/** What a user has been told and can still be seen, newest first. */
export const newsOf = (user: User) =>
  db.notifications
    .list(({ receiver, comment, tie, data_type, data_id }) => {
      // A tie that has ended has a since of null. An entry without a tie yields undefined here and
      // stays.
      if (receiver !== user || comment?.deleted || tie?.since === null) return false;
      // Entries without a target stay, and withdrawals are not looked up. Any other target must
      // still be found for this user, or its entry is left out.
      return !data_type || data_type === 'withdraws' || !!findTarget(data_type, data_id ?? 0, user);
    })
    .sort((a, b) => b.at - a.at || b.id - a.id);

export function publish(notice: Omit<Notice, 'id'>) {
  db.notices.add(notice);
  sendNotice(notice.title, notice.content);
}

/** Names the winners of a draw to everybody. */
export function announceWinners(title: string, winners: User[], at = Date.now()) {
  // The comma separates the names, so one inside a name becomes a full-width comma: "a,b" and "c"
  // give "a，b,c".
  const content = winners.map(({ name }) => name.replaceAll(',', '，')).join(',');
  // A draw without winners publishes nothing.
  if (winners.length) publish({ title, content, route: 'NoticeItemDetail', at });
}
