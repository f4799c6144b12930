/*
 * Answers queries about users, their profile and their wallet. The profile and wallet fields hand
 * on the same user object, so all three types read one record and differ in what they expose.
 * Figures such as ranks, percentages and balances are computed on request from answers, ties and
 * withdrawals. Fields meant for the user alone are wrapped in ownerOnly, and the small helpers at
 * the top are shared where a figure appears under several names.
 */
import { address, type Caller, isAdmin, ownerOnly } from '../rules/caller';
import {
  acceptedQuestions,
  answersToday,
  publicPosts,
  rightAnswers,
  withdrawn,
  yuan,
} from '../rules/figures';
import { page } from '../rules/paging';
import {
  contributesSince,
  contributesToday,
  EXCHANGE_RATE,
  energyOf,
  levelOf,
  nextLevelExp,
  startOfWeek,
} from '../rules/points';
import { hasBlocked, isTied, tiesOf, tiesTo } from '../rules/ties';
import { dateText, startOfDay, timeText } from '../rules/time';
import type { Resolvers } from '../schema.gen';
import { db, type User } from '../state';

/**
 * Points become yuan at EXCHANGE_RATE; at 600 points to the yuan, 60000 points are 100 yuan.
 */
const balanceOf = (user: User) => yuan(user.gold / EXCHANGE_RATE);

const seconds = (answers: User['answers']) => answers.reduce((sum, { time }) => sum + time, 0);
/**
 * Number drops a trailing zero: 2 right of 3 gives 66.7%, 1 of 2 gives 50%. No answers would
 * divide by zero, hence the fixed text.
 */
const percent = (answers: User['answers']) =>
  answers.length ? `${Number(((rightAnswers(answers) / answers.length) * 100).toFixed(1))}%` : '0%';

/** Full years since a birthday such as 2001年3月4日. */
function ageOf({ age, birthday }: User) {
  // The sample birthday splits into 2001, 3 and 4. Without a birthday year is undefined, and the
  // stored age is returned even if null.
  const [year, month, day] = birthday?.match(/\d+/g)?.map(Number) ?? [];
  if (age !== null || !year) return age;
  const [thisYear, thisMonth, today] = dateText(Date.now()).split('-').map(Number);
  // On 3 March the sample birthday is still ahead, so a year comes off; on 4 March it counts as
  // reached.
  const isAhead = thisMonth < month || (thisMonth === month && today < day);
  return thisYear - year - (isAhead ? 1 : 0);
}

/**
 * Sorts by the first number of the key, highest first, and breaks ties by the second if there is
 * one. Users whose first number is 0 are left out, and the list stops at 100.
 */
function ranking(key: (user: User) => number[]) {
  const ranked = db.users
    .list((user) => !user.deleted)
    .map((user) => ({ user, key: key(user) }))
    .filter((entry) => entry.key[0] > 0)
    .sort((a, b) => b.key[0] - a.key[0] || (b.key[1] ?? 0) - (a.key[1] ?? 0));
  return ranked.slice(0, 100).map(({ user }) => user);
}
/**
 * Ties on today's count go to whoever has more right answers in the whole history, not just today.
 */
const rankedByAnswers = () => ranking((user) => [answersToday(user).length, rightAnswers(user.answers)]);

const phone = ownerOnly((user) => user.phone);
const avatar = (user: User, _: unknown, caller: Caller) => user.avatar && address(user.avatar, caller);
const followed = (user: User, _: unknown, caller: Caller) => isTied('follow', caller.user, 'users', user.id);
const followers = (user: User) => tiesTo('follow', 'users', user.id).length;
const followings = (user: User) => tiesOf('follow', user, ['users']).length;
/**
 * The wrapper matters: used directly as a resolver, contributesSince would receive the query
 * arguments as its start time.
 */
const contributes = (user: User) => contributesSince(user);
/**
 * 13900000000 becomes 139****0000; a missing account stays undefined.
 */
const masked = (account?: string) => account && `${account.slice(0, 3)}****${account.slice(-4)}`;
const platforms = ({ linked }: User) => ({
  alipay: masked(linked.alipay),
  wechat: masked(linked.wechat),
  qq: masked(linked.qq),
});

export const users: Resolvers = {
  Query: {
    user: (_, { id }) => db.users.get(id) ?? null,
    usersByRank: (_, { rank }) =>
      page(rank === 'TOTAL_WITHDRAW' ? ranking((user) => [withdrawn(user)]) : rankedByAnswers(), {
        count: 100,
      }),
  },
  User: {
    account: phone,
    phone,
    title_phone: ownerOnly((user) => masked(user.phone ?? undefined)),
    token: ownerOnly((_, { token }) => token),
    uuid: ownerOnly((user) => user.deviceId),
    wallet: ownerOnly((user) => user),
    avatar,
    avatar_url: avatar,
    roles: (user) => [user.role],
    role: (user) => (isAdmin(user) ? 'ADMIN' : 'USER'),
    is_admin: isAdmin,
    verified_at: (user) => (user.verifiedAt ? timeText(user.verifiedAt) : null),
    auto_uuid_user: (user) => user.automatic === 'device',
    auto_phone_user: (user) => user.automatic === 'phone',
    profile: (user) => user,
    level: levelOf,
    next_level_exp: nextLevelExp,
    ticket: energyOf,
    exchange_rate: () => EXCHANGE_RATE,
    exchangeRate: () => EXCHANGE_RATE,
    balance: balanceOf,
    withdrawToOptions: ownerOnly(() => ['wechat', 'alipay', 'qq']),
    withdraw_at(user) {
      const [first] = db.withdrawals.list((one) => one.user === user);
      return first ? timeText(first.at) : null;
    },
    has_reward_new_user: (user) => user.claims.has('NEW_USER_REWARD'),
    kelvoUser: ownerOnly(({ kelvoUser }) => kelvoUser),
    is_bind_wechat: ownerOnly((user) => !!user.linked.wechat),
    force_alert: () => false,
    today_contributes: contributesToday,
    week_contributes: (user) => contributesSince(user, startOfWeek()),
    total_contributes: contributes,
    today_new_questions_count: (user) =>
      db.questions.list((question) => question.user === user && question.createdAt >= startOfDay()).length,
    video_duration: () => 40,
    explanation_video_duration: () => 100,
    follow_users_count: followings,
    count_followings: followings,
    followers_count: followers,
    count_followers: followers,
    followed_user_status: followed,
    followed_status: followed,
    // The caller is the one who blocks: this tells whether they blocked the user shown, not the
    // reverse.
    is_black_user: (user, _, { user: caller }) => hasBlocked(caller, user),
    count_favorites: (user) => tiesOf('favorite', user, ['questions', 'movies', 'posts']).length,
    question_count: acceptedQuestions,
    correct_count: ({ answers }) => rightAnswers(answers),
    // The second parameter of withdrawn is a filter, so the wrapper keeps the query arguments out
    // of it.
    transaction_sum_amount: (user) => withdrawn(user),
    // indexOf gives -1 for a user off the list, which becomes 0 and then -1; the first place
    // becomes 1. Anyone without an answer today or beyond the hundredth place gets -1.
    rank: (user) => rankedByAnswers().indexOf(user) + 1 || -1,
    answer_time_of_day: (user) => seconds(answersToday(user)),
    answer_count_of_day: (user) => answersToday(user).length,
    answer_correct_partition_of_day: (user) => percent(answersToday(user)),
    answers_time_count: ({ answers }) => seconds(answers),
    answer_count: ({ answers }) => answers.length,
    answer_correct_partition: ({ answers }) => percent(answers),
    age: ageOf,
    gender_msg: ({ gender }) => (gender === null ? null : gender ? '女' : '男'),
    birthday_msg: ({ birthday }) => birthday,
  },
  UserProfile: {
    age: ageOf,
    total_contributes: contributes,
    posts_count: (user) => publicPosts(user).length,
    questions_count: acceptedQuestions,
    answers_count: ({ answers }) => answers.length,
    answers_count_today: (user) => answersToday(user).length,
  },
  Wallet: {
    // User.wallet is ownerOnly and these fields make no check of their own, so another way to
    // reach this type would need its own guard.
    real_name: ({ realName }) => realName,
    pay_account: ({ linked }) => linked.alipay,
    // No changes left is reported as -1, not 0.
    pay_info_change_count: ({ payoutChangesLeft }) => payoutChangesLeft || -1,
    balance: balanceOf,
    available_balance: balanceOf,
    total_withdraw_amount: (user) => withdrawn(user),
    // This filter also takes in pending withdrawals, status 0, which the total above leaves out
    // until they are paid.
    today_withdraw_amount: (user) => withdrawn(user, (status, at) => status >= 0 && at >= startOfDay()),
    platforms,
    bind_platforms: platforms,
  },
};
