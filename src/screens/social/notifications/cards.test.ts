/*
 * Checks the pure parts of the notifications, without drawing anything: the cards derived from a
 * record, the link found in a notice and the test for a draw.
 */
import { isLottery, linkIn, type Notice } from './notice';
import type { NotificationRecord } from './record';
import { typeCardsOf } from './typeCards';

/**
 * `data` is null unless a case sets it, so most cases also pass through the reading of absent
 * details.
 */
const of = (fields: object) => typeCardsOf({ data: null, ...fields } as NotificationRecord);

// Spaces in the expected lines count, since the units carry their own trailing ones. The
// correction has type 4, which lies past the four known mistakes, so no line for its kind is
// expected.
test.each<[string, object, string[][]]>([
  [
    'an accepted question and a correction',
    {
      type: 'QUESTION_AUDIT',
      data: '{"gold":50}',
      question: { description: '几个？', created_at: '昨天', category: { name: '地理' } },
      curation: { type: 4, gold_awarded: 20 },
    },
    [
      ['出题任务', '奖励：50智慧点 ', '专题：地理 ', '时间：昨天', '题目名：几个？'],
      ['题目纠错', '奖励：20智慧点 ', '时间：', '题目名：'],
    ],
  ],
  ['broken data', { type: 'ISSUE_PUBLISHED', data: '{gold' }, [['系统通知', '奖励：', '内容：', '时间：']]],
  ['data that is no object', { type: 'LUCKY_DRAW', data: 'null' }, [['抽奖结果', '下次好运一定会轮到你哦~']]],
  [
    'energy, with its cap',
    { type: '2', user: { ticket: 12, level: { ticket_max: 220 } } },
    [['精力点变化', '当前精力点: 12/220', '恢复时间: 每天00:00']],
  ],
  [
    'a new level, with what the next one lacks',
    { type: 'LEVEL_UP', user: { exp: 53, next_level_exp: 200, level: { level: 2, ticket_max: 200 } } },
    [['升级通知', '当前等级: LV2 ', '精力点上限: 200 ', '距离下一级升级还需: 147经验 ']],
  ],
  ['a medal that is gone', { type: 'NEW_MEDAL', medal: null }, []],
  [
    'energy as the only reward',
    { type: 'OFFICIAL_REWARD', user_reward: { gold: 0, ticket: 5, contribute: null } },
    [['系统通知', '奖励： 5精力点  ', '内容：平台贡献奖励']],
  ],
  ['a kind of its own', { type: 'WITHDRAW' }, []],
])('%s', (_, notification, cards) => {
  // Compares headers and lines in order; `main`, `green` and `picture` go unchecked.
  expect(of(notification).map(({ header, lines }) => [header, ...lines])).toEqual(cards);
});

// A full stop or comma after the address is dropped, the first of two addresses wins, and schemes
// other than http and https find nothing.
test.each<[content: string | null, link: string | undefined]>([
  ['请看https://velquo.example/rules?a=1。谢谢', 'https://velquo.example/rules?a=1'],
  ['见 http://a.example/b.，或 http://c.example', 'http://a.example/b'],
  ['ftp://a.example/b 和 file://c/d', undefined],
  ['javascript:alert(1)', undefined],
  [null, undefined],
])('the link in %s', (content, link) => {
  expect(linkIn({ content } as Notice)).toBe(link);
});

// A missing title must give false, not undefined.
test('a notice without a title names no winners', () =>
  expect(isLottery({ title: null } as Notice)).toBe(false));
