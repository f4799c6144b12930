/*
 * Turns a notification into the texts of the cards below it. `typeCardsOf` reads the JSON in
 * `data` once, then goes through the kinds in a fixed order and collects what applies. It draws
 * nothing and tolerates missing fields: a label then stands without its value.
 */
import type { NotificationRecord } from './record';

export type TypeCard = {
  header: string;
  main: string;
  /** Good news is green. */
  green?: boolean;
  lines: string[];
  /** A medal, with the way to all of them. */
  picture?: string | null;
};

/**
 * Unknown, because the fields come from parsed JSON; they are checked where they are used.
 */
type Details = { gold?: unknown; isWin?: unknown };

/** What a notification carries besides; nothing, where it can't be read. */
function detailsOf({ data }: NotificationRecord): Details {
  // Absent data is read as an empty object. The text "null" is valid JSON and parses to null, so
  // it needs the second fallback; broken JSON ends in the catch.
  try {
    return (JSON.parse(data ?? '{}') as Details | null) ?? {};
  } catch {
    return {};
  }
}

type Value = string | number | null | undefined;
/**
 * The unit goes with the value: 50 gives "奖励：50智慧点 ", while null leaves "奖励：". Zero counts as a
 * value and is printed.
 */
const line = (label: string, value: Value, unit = '') =>
  label + (value === null || value === undefined ? '' : `${value}${unit}`);

/** The server names the whole way to the next level. */
const missingExp = (user: NotificationRecord['user']) =>
  user?.next_level_exp && Math.max(0, user.next_level_exp - (user.exp ?? 0));

/**
 * The position is the server's number for the mistake, counted from 0, so the order must stay.
 */
const mistakes = ['题干有误', '答案有误', '图片缺少或不清晰', '其他'];

/** What the cards below a notification say, in their order. */
export function typeCardsOf(notification: NotificationRecord): TypeCard[] {
  const { type, question, curation, report, medal, user, user_reward } = notification;
  const details = detailsOf(notification);
  // A missing or unreadable amount becomes NaN, then null, and leaves the bare label.
  const gold = line('奖励：', Number.isFinite(Number(details.gold)) ? Number(details.gold) : null, '智慧点 ');
  const cards: TypeCard[] = [];

  if (type === 'QUESTION_AUDIT')
    cards.push({
      header: '出题任务',
      main: '已被采纳',
      green: true,
      lines: [
        gold,
        line('专题：', question?.category?.name, ' '),
        line('时间：', question?.created_at),
        line('题目名：', question?.description),
      ],
    });
  // Depends on the record and not on `type`, so this card can follow another one.
  if (curation) {
    // NaN stands in for a missing type, because `Number(null)` would be 0 and name the first
    // mistake. A number past the list gives undefined, and the line is left out.
    const mistake = mistakes[Number(curation.type ?? Number.NaN)];
    cards.push({
      header: '题目纠错',
      main: '已被采纳',
      green: true,
      lines: [
        line('奖励：', curation.gold_awarded, '智慧点 '),
        ...(mistake ? [line('类型：', mistake)] : []),
        line('时间：', curation.created_at),
        line('题目名：', curation.question?.description),
      ],
    });
  }
  // This kind arrives as a number in text, "2"; the named kinds become NaN here and don't match.
  if (Number(type) === 2)
    cards.push({
      header: '精力点变化',
      main: '您的精力点已经重置了哦',
      lines: [
        `当前精力点: ${[user?.ticket, user?.level?.ticket_max].filter((value) => value != null).join('/')}`,
        '恢复时间: 每天00:00',
      ],
    });
  if (type === 'REPORT_SUCCEED')
    cards.push({
      header: '举报结果',
      main: '您的举报已生效',
      lines: [
        '奖励：2贡献值',
        line('内容：', report?.reason),
        line('时间：', report?.created_at),
        line('题目名：', report?.question?.description),
      ],
    });
  // With 53 points of the 200 for the next level, 147 are lacking. The difference is held at 0
  // when the user is already past it.
  if (type === 'LEVEL_UP')
    cards.push({
      header: '升级通知',
      main: '恭喜你升级了！',
      lines: [
        line('当前等级: LV', user?.level?.level, ' '),
        line('精力点上限: ', user?.level?.ticket_max, ' '),
        line('距离下一级升级还需: ', missingExp(user), '经验 '),
      ],
    });
  if (type === 'ISSUE_PUBLISHED')
    cards.push({
      header: '系统通知',
      main: '您发布的内容已审核通过',
      green: true,
      lines: [gold, line('内容：', question?.description), line('时间：', question?.created_at)],
    });
  if (type === 'NEW_MEDAL' && medal)
    cards.push({
      header: '勋章成就',
      main: '恭喜达成新的勋章成就',
      lines: [medal.name_cn ?? ''],
      picture: medal.done_icon_url,
    });
  if (type === 'OFFICIAL_REWARD') {
    // This `gold` is the reward's own and hides the line of the same name above.
    const { gold, ticket, contribute } = user_reward ?? {};
    // Zero and null both drop out, but each part still leaves its space: a ticket reward of 5
    // alone gives "奖励： 5精力点  ".
    const parts = [
      gold && `${gold}智慧点 `,
      ticket && `${ticket}精力点`,
      contribute && `${contribute}贡献点`,
    ];
    cards.push({
      header: '系统通知',
      main: '恭喜您获得系统奖励',
      green: true,
      lines: [`奖励：${parts.map((part) => `${part || ''} `).join('')}`, '内容：平台贡献奖励'],
    });
  }
  if (type === 'LUCKY_DRAW')
    cards.push({
      header: '抽奖结果',
      main: details.isWin === true ? '恭喜你，中奖啦！' : '很抱歉，未中奖',
      green: true,
      lines: ['下次好运一定会轮到你哦~'],
    });
  // Empty for a kind without cards, and for a new medal whose record is gone.
  return cards;
}
