/*
 * Gives the sample users a past: answers, ties, points, sign-ins, withdrawals and draw entries.
 * `addHistories` is the entry and needs people and questions to be stored already. It writes
 * straight to the store without paying rewards, so balances and experience are set by hand. The
 * helpers share one `random`, which makes the order of calls part of the result.
 */
import { shuffle } from '../rules/random';
import { DAY, dayOf, HOUR, MINUTE, SECOND, startOfDay } from '../rules/time';
import { type Answer, db, nextId, type Question, type TargetType, type User } from '../state';
import type { People } from './library';

type Random = () => number;

/** The category whose reviewers 阿飞 is about to join. */
const REVIEW_CATEGORY = 2;

/** What a user may have answered. */
const askedOf = (user: User) =>
  db.questions.list((question) => question.status === 1 && question.user !== user);
const inReview = ({ category }: Question) => category.id === REVIEW_CATEGORY;

/** Some time on an earlier day, or today so far. */
function timeOn(daysAgo: number, random: Random) {
  // Today stops at the present moment, so nothing lies in the future; an earlier day stops a
  // millisecond short of the next midnight.
  const start = startOfDay(dayOf() - daysAgo);
  return start + random() * (daysAgo ? DAY - 1 : Date.now() - start);
}

/**
 * `share` is the chance of a right answer; 1 makes all of them right, as `random` stays below 1.
 * The gold is only noted on the answer, not added to the user.
 */
function addAnswers(user: User, questions: Question[], daysAgo: number, share: number, random: Random) {
  const answers = questions.map((question): Answer => {
    const right = random() < share;
    const time = 3 + Math.floor(random() * 20);
    const at = timeOn(daysAgo, random);
    return { id: nextId(), question, right, time, at, gold: right ? question.gold : 0 };
  });
  // Sorts only this batch, so callers add older days first to keep the whole list in order of
  // time.
  user.answers.push(...answers.sort((a, b) => a.at - b.at));
}

function addTie(
  kind: 'like' | 'favorite' | 'follow' | 'block',
  user: User,
  type: TargetType,
  target: number,
  random: Random,
) {
  // Starts 1 to 30 days ago. No search for an existing record is made here, so callers must not
  // give the same user and target twice for one kind.
  db.ties.add({ kind, user, type, target, since: timeOn(1 + Math.floor(random() * 30), random) });
}

/** Changes that end with today's points, with the balance after each. */
function addPoints(user: User, random: Random) {
  const golds: [string, number][] = [
    ['答题奖励', 8],
    ['答题奖励', 12],
    ['看视频奖励', 20],
    ['签到奖励', 20],
    ['提现', -180],
    ['整点奖励', 30],
    ['答题奖励', 15],
    ['审题奖励', 2],
    ['题目通过审核', 50],
    ['每日答题任务奖励', 10],
  ];
  const contributes: [string, number][] = [
    ['每日答题任务奖励', 10],
    ['看广告奖励', 2],
    ['题目通过审核', 10],
    ['审题奖励', 1],
    ['题目撤回', -10],
    ['优质评论奖励', 2],
  ];
  // Runs from 8 days ago (1 + 30 / 4, rounded down) to yesterday, about four a day. Times within a
  // day are random, hence the sort.
  const times = Array.from({ length: 30 }, (_, index) => timeOn(1 + Math.floor((30 - index) / 4), random));
  times.sort((a, b) => a - b);
  const rows = times.map((at, index) => ({ at, change: golds[index % golds.length] }));
  // Works back from the present gold so that the last balance equals it; `user.gold` must
  // therefore be set before. The ten changes sum to -13, three rounds to -39, so 6000 points start
  // from 6039.
  let balance = user.gold - rows.reduce((sum, { change }) => sum + change[1], 0);
  for (const { at, change } of rows) {
    const [remark, gold] = change;
    balance += gold;
    user.golds.push({ gold, balance, remark, at });
  }
  // Contributions have no stored total, so this one starts at 0: five rounds of 15 end at 75, the
  // same as summing the entries.
  let total = 0;
  times.forEach((at, index) => {
    const [reason, amount] = contributes[index % contributes.length];
    total += amount;
    user.contributes.push({ id: nextId(), amount, balance: total, reason, at });
  });
}

const platforms = ['alipay', 'wechat', 'kelvo', 'qq', 'jdjr', 'prosk'] as const;

/** One a day up to yesterday, all paid but the last ones named in `statuses`. */
function addWithdrawals(user: User, amounts: number[], random: Random, statuses: number[] = []) {
  const remarks = new Map([
    [1, '提现已到账'],
    [-1, '收款账户异常，智慧点已退回'],
  ]);
  amounts.forEach((amount, index) => {
    const at = timeOn(amounts.length - index, random);
    // Lines `statuses` up with the end of `amounts`. With 14 amounts and [-1, 0], index 12 gets -1
    // and index 13 gets 0; earlier ones find nothing and count as paid.
    const status = statuses[index - amounts.length + statuses.length] ?? 1;
    db.withdrawals.add({
      user,
      amount,
      platform: platforms[index % platforms.length],
      account: user.linked.alipay ?? `138${String(user.id).padStart(8, '0')}`,
      kind: 'daily',
      status,
      remark: remarks.get(status) ?? null,
      at,
      settlesAt: status ? at + 30 * SECOND : null,
    });
  });
}

function fillXiaoming(user: User, others: User[], random: Random) {
  Object.assign(user, { exp: 260, gold: 6000, is_auditer: true, realName: '李小明' });
  user.linked = { wechat: 'wx_xiaoming', alipay: '13800000001' };
  user.kelvoUser = { id: 1, name: user.name, account: '13800000001' };
  // Shuffled once and then cut into separate slices: 0 to 8 for today, 9 to 89 for the nine days
  // before, 100 to 147 for likes and favorites.
  const questions = shuffle(askedOf(user), random);
  addAnswers(user, questions.filter(inReview).slice(0, 22), 12, 1, random);
  // Counts down so that the oldest day is added first.
  for (let day = 9; day > 0; day--) addAnswers(user, questions.slice(day * 9, day * 9 + 9), day, 0.7, random);
  addAnswers(user, questions.slice(0, 9), 0, 0.8, random);
  addPoints(user, random);
  for (const question of questions.slice(100, 124)) addTie('like', user, 'questions', question.id, random);
  for (const question of questions.slice(124, 148))
    addTie('favorite', user, 'questions', question.id, random);
  // Places 1, 2 and 3 fall 3, 2 and 1 days ago, a run that ends yesterday and can go on today.
  for (const place of [1, 2, 3])
    user.signIns.push({
      id: nextId(),
      at: startOfDay(dayOf() - 4 + place) + 9 * HOUR + place * MINUTE,
      place,
      gold_reward: place * 10,
      contribute_reward: place === 3 ? 1 : 0,
      reward_rate: 1,
    });
  user.claims.set('NEW_USER_REWARD', user.createdAt);
  const claimed = { received: true, completed: false, repliedAt: null, claims: 1, claimedAt: user.createdAt };
  for (const task of [2, 4]) user.tasks.set(task, { ...claimed, day: dayOf() });
  addWithdrawals(user, [20, 0.3, 10, 0.5, 20, 3, 10, 0.3, 20, 0.3, 10, 10, 0.3, 0.3], random, [-1, 0]);
  for (const other of others.slice(0, 12)) addTie('follow', user, 'users', other.id, random);
  for (const other of others.slice(-2)) addTie('block', user, 'users', other.id, random);
}

export function addHistories(users: People, random: Random) {
  // Picks people by their position, so reordering the content would hand these roles to others.
  const [, xiaoming, , newcomer, afei, disabled, ...others] = users.values();
  others.forEach((user, index) => {
    const questions = askedOf(user);
    addAnswers(user, shuffle(questions, random).slice(0, 20 + index * 2), 3, 0.75, random);
    // Today's number grows with the index, from 6 to 45, which gives the users different results
    // for the day.
    if (index < 14) addAnswers(user, shuffle(questions, random).slice(0, 6 + index * 3), 0, 0.75, random);
    if (index < 14) addWithdrawals(user, Array(index + 1).fill(index % 3 ? 3 : 0.3), random);
    for (const question of shuffle(questions, random).slice(0, 20))
      addTie('like', user, 'questions', question.id, random);
    // The user himself may be among the five drawn and is then skipped, leaving four.
    for (const other of shuffle(others, random).slice(0, 5))
      if (other !== user) addTie('follow', user, 'users', other.id, random);
    user.gold = Math.floor(random() * 5000);
  });

  fillXiaoming(xiaoming, others, random);
  for (const user of [...others, newcomer, afei, disabled])
    addTie('follow', user, 'users', xiaoming.id, random);

  addAnswers(afei, askedOf(afei).filter(inReview).slice(0, 20), 1, 1, random);
  // 52 is just past the 50 that level 2 takes, which `mayApply` asks for along with enough right
  // answers.
  Object.assign(afei, { exp: 52, gold: 460, energy: 1 });
  addAnswers(newcomer, askedOf(newcomer).slice(0, 5), 1, 0.6, random);
  Object.assign(newcomer, { exp: 3, gold: 210, verifiedAt: null });
  disabled.disabled = true;

  const lastNight = dayOf() - 1;
  // Last night's entries have an amount, 0 for no prize; today's below have null, as their draw is
  // still to come.
  const results: [User, number][] = [
    [xiaoming, 0.5],
    [newcomer, 0],
    [others[0], 0.5],
    [others[1], 0],
  ];
  for (const [user, amount] of results) db.drawEntries.add({ user, day: lastNight, amount });
  for (const user of others.slice(2, 13)) db.drawEntries.add({ user, day: dayOf(), amount: null });

  // One question is still new to everybody.
  const answered = new Set(
    [...users.values()].flatMap(({ answers }) => answers.map(({ question }) => question)),
  );
  // Must follow all the answers above. At least one accepted question has to be left over, or
  // `Object.assign` would throw on undefined.
  const [fresh] = db.questions.list((question) => question.status === 1 && !answered.has(question));
  Object.assign(fresh, { correct_count: 0, wrong_count: 0 });
}
