/*
 * Gives xiaoming notifications, chats and notices with times counted back from now. Medals are
 * awarded first and cut down to one row; system news follows and has its times rewritten as a
 * block; social news comes after that rewrite, which would otherwise reach its rows too.
 * Questions, posts, comments, ties and a withdrawal from earlier steps are looked up here, so this
 * has to run after them.
 */
import { awardMedals } from '../domains/medals';
import { chatBetween } from '../rules/chats';
import * as news from '../rules/news';
import { seeded, shuffle } from '../rules/random';
import { hasBlocked, setTie, tiesTo } from '../rules/ties';
import { DAY, HOUR, MINUTE, timeText } from '../rules/time';
import { db, nextId, type TargetType, type User } from '../state';
import type { People } from './library';
import { chats, notices } from './messageTexts';
import { addComment } from './talk';

type Random = () => number;

function addChats(users: People, xiaoming: User) {
  chats.forEach(({ with: key, unread, texts }, place) => {
    const other = users.get(key);
    if (!other) return;
    const chat = chatBetween(xiaoming, other);
    // Chats start 20 hours apart, the last in the content being the newest: of three, the first
    // starts 60 hours back and the last 20.
    const start = Date.now() - (chats.length - place) * 20 * HOUR;
    const messages = texts.map((text, index) => {
      // A leading "> " marks a line as xiaoming's own; slice(2) removes the mark from the stored
      // text.
      const isOwn = text.startsWith('> ');
      const at = start + index * 3 * MINUTE;
      return db.messages.add({
        chat,
        user: isOwn ? xiaoming : other,
        text: isOwn ? text.slice(2) : text,
        at,
      });
    });
    // The read mark is the id of the last message he has seen. With five texts and two unread it
    // is the one at index 4 - 2 = 2, so unread must stay below the number of texts.
    chat.read.set(xiaoming, messages[messages.length - 1 - unread].id);
  });
}

function addNotices(people: User[], random: Random) {
  const at = (index: number) => Date.now() - index * DAY - 2 * HOUR;
  // Walks from the oldest notice to the newest while keeping the original index, because at()
  // counts one day back per index.
  [...notices.entries()].reverse().forEach(([index, [title, content]]) => {
    // An entry without content announces winners: 12, 9, 6 or 3 people, going round with the
    // index.
    if (content) news.publish({ title, content, route: null, at: at(index) });
    else news.announceWinners(title, shuffle(people, random).slice(0, 12 - (index % 4) * 3), at(index));
  });
}

/** One row of each kind that the system itself sends. */
function addSystemNews(user: User) {
  // Expects xiaoming to have a question of the wanted status; the calls below use 1 and -2.
  const own = (status: number) =>
    db.questions.list((question) => question.user === user && question.status === status)[0];
  const [other] = db.questions.list((question) => question.user !== user && question.status === 1);
  const report = db.reports.add({
    user,
    type: 'questions',
    target: other.id,
    reason: '低质内容',
    at: Date.now() - 9 * DAY,
  });
  const [withdrawal] = db.withdrawals.list((one) => one.user === user && one.status === 1);
  news.tellOfPublication(user, 10, own(1));
  news.tellOfUpheldReport(report);
  news.tellOfCorrection(user, {
    id: nextId(),
    type: 1,
    question: other,
    remark: '答案应该是另一个选项',
    gold_awarded: 20,
    created_at: timeText(Date.now() - 8 * DAY),
  });
  news.tellOfLevel(user);
  news.tellOfReward(user, { gold: 100, contribute: 10 });
  news.tellOfDraw(user, true);
  news.tellOfReview(own(-2), 0);
  news.tellOfEnergy(user, Date.now());
  news.tellOfWithdrawal(withdrawal);
  news.tellOfReview(own(1), 50);
}

/** What others did for 小明: they liked, commented and followed. Of those whom he has blocked he hears nothing. */
function addSocialNews(user: User, people: User[], random: Random) {
  // Used for people, comments and follows alike, so a blocked user is left out of each kind of
  // news.
  const isHeard = (other: User) => other !== user && !hasBlocked(user, other);
  const others = people.filter(isHeard);
  const own = db.questions.list((question) => question.user === user && question.status === 1);
  // The second published question, so he needs at least two.
  const [, talkative] = own;
  const remarks = [
    '这道题出得真好',
    '差点就选错了',
    '学到了！',
    '解析写得很清楚',
    '我第一反应选的是B',
    '求多出几道',
  ];
  const place = { type: 'questions' as TargetType, target: talkative.id };
  // The authors are the first six who are heard, and the reply below takes the eighth, so at least
  // eight are needed.
  const comments = remarks.map((content, index) =>
    addComment({
      ...place,
      user: others[index],
      content,
      at: Date.now() - (9 - index) * 7 * HOUR,
      rank: index + 1,
    }),
  );
  const thanks = { content: '谢谢大家，下次出更难的', at: Date.now() - 30 * HOUR, rank: remarks.length + 1 };
  const parent = addComment({ ...place, ...thanks, user });
  comments.push(
    addComment({ ...place, user: others[7], content: '坐等更难的！', at: Date.now() - 20 * HOUR, parent }),
  );
  const posts = db.posts.list((post) => post.user === user && !!post.video);
  // Takes the last matching comments in stored order.
  const later = (type: TargetType, targets: number[], count: number) =>
    db.comments
      .list((one) => one.type === type && targets.includes(one.target) && isHeard(one.user))
      .slice(-count);
  const feedbacks = db.feedbacks.list((feedback) => feedback.user === user).map(({ id }) => id);
  comments.push(
    ...later(
      'posts',
      posts.map(({ id }) => id),
      2,
    ),
    ...later('feedbacks', feedbacks, 3),
  );
  for (const comment of comments) news.tellOfComment(comment);

  const liked: [TargetType, number][] = [
    ...own.map(({ id }): [TargetType, number] => ['questions', id]),
    ...posts.slice(0, 3).map(({ id }): [TargetType, number] => ['posts', id]),
    ['comments', parent.id],
  ];
  // Pairs each liked thing with each person, so the 30 picked after the shuffle never repeat a
  // pair.
  const likes = liked.flatMap(([type, id]) => others.map((other) => ({ other, type, id })));
  shuffle(likes, random)
    .slice(0, 30)
    .forEach(({ other, type, id }, index) => {
      const like = setTie('like', other, type, id, true);
      // Set before the news is told, so that the like already carries its back-dated time.
      like.since = Date.now() - (index + 1) * 5 * HOUR;
      news.tellOfLike(like);
    });
  const follows = tiesTo('follow', 'users', user.id).filter((follow) => isHeard(follow.user));
  for (const follow of follows.slice(0, 12)) news.tellOfFollow(follow);
}

export function addMessages(users: People) {
  // A seed of its own keeps these draws apart from those of the earlier steps.
  const random = seeded(1404);
  const [, xiaoming, , , , , ...others] = users.values();
  for (const user of users.values()) awardMedals(user);
  // Medals are old news, but for one.
  const [medal] = db.notifications.list(
    ({ receiver, type }) => receiver === xiaoming && type === 'NEW_MEDAL',
  );
  for (const id of db.notifications.keys()) if (id !== medal.id) db.notifications.delete(id);
  addSystemNews(xiaoming);
  // With ten rows the first lands 110 hours back and the last 11.
  db.notifications.list().forEach((one, index, all) => {
    one.at = Date.now() - (all.length - index) * 11 * HOUR;
  });
  addSocialNews(xiaoming, others, random);
  addChats(users, xiaoming);
  addNotices(others, random);
  xiaoming.noticesReadAt = Date.now() - 4 * DAY;
  // About a third of each list is new.
  for (const group of ['GROUP_COMMENT', 'GROUP_LIKES', 'USER_FOLLOWED', 'GROUP_OTHERS'])
    news
      .newsOf(xiaoming)
      .filter((one) => one.group === group)
      .forEach((one, index, all) => {
        // Of nine rows, indexes 0 to 2 stay unread and the other six are marked read at their own
        // time.
        if (index >= all.length / 3) one.readAt = one.at;
      });
}
