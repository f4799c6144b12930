/*
 * Writes comments on questions, psychological tests and feedback, along with votes on the tests.
 * Each part builds on questions and categories stored earlier and on writers from the seventh user
 * on. Comments go through one helper, which other sample steps use as well.
 */
import { comments } from '../content/comments';
import { shuffle } from '../rules/random';
import { DAY, HOUR, MINUTE } from '../rules/time';
import { type Comment, db, type Picture, type TargetType, type User } from '../state';
import { feedbacks, thread } from './feedbackTexts';
import type { People } from './library';

type Random = () => number;
type Given = { type: TargetType; target: number; user: User; content: string; at: number } & Partial<Comment>;

/**
 * Fills in a top-level comment of rank 1; the given fields are spread last and override that.
 */
export const addComment = (given: Given) =>
  db.comments.add({
    images: [],
    parent: null,
    reply: null,
    parent_comment: null,
    rank: 1,
    deleted: false,
    rewarded: false,
    ...given,
  });

function addQuestionComments(writers: User[], random: Random) {
  // Comments that name no subject fit anywhere, the others just the category they are about.
  const fitting = (name: string) => shuffle(comments, random).filter(({ about }) => !about || about === name);
  // The first published question becomes the popular one; the rest share the ordinary comments.
  const [popular, ...questions] = db.questions.list(({ status }) => status === 1);
  // Steps of five hours less up to four hours of jitter keep the times in rank order. Fewer
  // comments are written when too few texts fit.
  const write = (target: number, name: string, count: number) =>
    fitting(name)
      .slice(0, count)
      .map(({ text }, index) =>
        addComment({
          type: 'questions',
          target,
          user: writers[Math.floor(random() * writers.length)],
          content: text,
          at: Date.now() - (count - index) * 5 * HOUR - Math.floor(random() * 4 * HOUR),
          rank: index + 1,
        }),
      );
  // The most discussed question, 25 comments in all: 8 top ones, of which two have 14 and 3 replies.
  const top = write(popular.id, popular.category.name, 8);
  // Each reply comes seven minutes after the one before it, the first seven minutes after the
  // parent. They keep the default rank of 1.
  const replyTo = (parent: Comment, count: number) => {
    let reply: Comment | null = null;
    for (const { text } of shuffle(comments, random)
      .filter(({ about }) => !about)
      .slice(0, count))
      reply = addComment({
        type: 'questions',
        target: popular.id,
        user: writers[Math.floor(random() * writers.length)],
        content: text,
        at: (reply ?? parent).at + 7 * MINUTE,
        parent,
        // Every third answers the reply before it.
        reply: reply && reply.id % 3 === 0 ? reply : null,
      });
  };
  // top[7] and top[5] need all eight top comments, so at least eight texts must fit the popular
  // question's category.
  replyTo(top[7], 14);
  replyTo(top[5], 3);
  for (const { id, category } of shuffle(questions, random).slice(0, 200))
    write(id, category.name, 1 + Math.floor(random() * 4));
}

/** People who took a psychological test say what they think of it, and vote. */
function addTestComments(writers: User[], random: Random) {
  for (const { id, name } of db.categories.list(({ psychological }) => psychological)) {
    // Unlike on questions, texts without a subject are left out here.
    const texts = shuffle(comments, random).filter(({ about }) => about === name);
    texts.forEach(({ text }, index) => {
      const at = Date.now() - (texts.length - index) * 9 * HOUR;
      const user = writers[index % writers.length];
      addComment({ type: 'categories', target: id, user, content: text, at, rank: index + 1 });
    });
    // Each writer casts one vote, about four in five of them likes.
    for (const user of writers)
      db.ties.add({
        kind: random() < 0.8 ? 'like' : 'dislike',
        user,
        type: 'categories',
        target: id,
        since: Date.now() - DAY,
      });
  }
}

function addFeedbacks(users: People, random: Random) {
  const author = users.get('xiaoming');
  if (!author) return;
  // Feedback borrows pictures that questions already have.
  const pictures: Picture[] = db.questions.list(({ image }) => !!image).flatMap(({ image }) => image ?? []);
  const shown = (count: number) => shuffle(pictures, random).slice(0, count);
  // Stored from oldest to newest: with four entries the first lies 12 days back and the last 3.
  feedbacks.toReversed().forEach(([title, content, typeId, count], index) => {
    db.feedbacks.add({
      title,
      content,
      images: shown(count),
      typeId,
      contact: null,
      user: author,
      hot: 20 + Math.floor(random() * 400),
      at: Date.now() - (feedbacks.length - index) * 3 * DAY,
    });
  });
  let last: Comment | null = null;
  thread.forEach(([who, content, quotes], index) => {
    // While the arguments are evaluated, last still holds the comment before this one, which is
    // what a quoting entry points to.
    last = addComment({
      type: 'feedbacks',
      target: feedbacks.length,
      user: users.get(who) ?? author,
      content,
      at: Date.now() - 2 * DAY + index * HOUR,
      rank: index + 1,
      parent_comment: quotes ? last : null,
      images: who === 'guoguo' ? shown(2) : [],
    });
  });
}

export function addTalk(users: People, random: Random) {
  const [, , , , , , ...writers] = users.values();
  addQuestionComments(writers, random);
  addTestComments(writers, random);
  addFeedbacks(users, random);
}
