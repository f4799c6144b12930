/*
 * Stores comments, replies and user feedback. Both creating mutations end in addTopComment or
 * addReply, which check the caller and the place, store through addComment and then pass the
 * comment to tellOfComment. Threads are one level deep: parent is the top comment, reply the one
 * answered below it. Deletion sets a flag, and the Comment fields then hide text and pictures.
 */
import { type Caller, isAdmin, signedIn } from '../rules/caller';
import { commentsOn, repliesTo } from '../rules/comments';
import { badArguments, gone, refuse } from '../rules/errors';
import { tellOfComment } from '../rules/news';
import { page } from '../rules/paging';
import { savePictures } from '../rules/pictures';
import { checkTarget } from '../rules/targets';
import { isTied, tiesTo } from '../rules/ties';
import { timeAgo, timeText } from '../rules/time';
import type { Resolvers } from '../schema.gen';
import { type Comment, db, type TargetType, type User } from '../state';

type Written = { content?: string | null; images?: (string | null)[] | null };

/** Texts stay as they were typed; one of blanks alone is none. */
function written({ content, images }: Written) {
  const text = content?.trim() ? content : '';
  // Pictures alone will do, but not a list of nulls. Blanks around the text count towards the 500.
  if (!text && !images?.some(Boolean)) throw refuse('评论内容不能为空');
  if (text && text.length > 500) throw refuse('评论不能超过500字');
  return { content: text, images: savePictures(images) };
}

function addComment(
  user: User,
  given: Written,
  place: Partial<Comment> & { type: TargetType; target: number },
) {
  // Replies and deleted comments count too, so deleting does not free a rank: with 4 stored on a
  // target the next is 5.
  const rank =
    db.comments.list(({ type, target }) => type === place.type && target === place.target).length + 1;
  // The order of the spreads matters: place overrides the nulls above it. written throws before
  // anything is added.
  return db.comments.add({
    user,
    parent: null,
    reply: null,
    parent_comment: null,
    rank,
    at: Date.now(),
    deleted: false,
    rewarded: false,
    ...place,
    ...written(given),
  });
}

const existing = (id: number) => {
  const comment = db.comments.get(id);
  // A deleted comment can be neither answered nor quoted nor deleted again.
  if (!comment || comment.deleted) throw gone();
  return comment;
};

/** A reply to a reply joins the same list. */
function addReply(caller: Caller, given: Written, id: number) {
  const user = signedIn(caller);
  const answered = existing(id);
  const { type, target, parent } = answered;
  // Answering top comment 1 gives parent 1 and reply null. Answering that new reply, say 2, gives
  // parent 1 again and reply 2.
  const reply = addComment(user, given, {
    type,
    target,
    parent: parent ?? answered,
    reply: parent && answered,
  });
  tellOfComment(reply);
  return reply;
}

function addTopComment(
  caller: Caller,
  given: Written,
  type: TargetType,
  target: number,
  quoted?: number | null,
) {
  const user = signedIn(caller);
  checkTarget(type, target, user);
  // A quoted comment must still exist, or nothing is stored. Quoting does not make this one a
  // reply: its parent stays null.
  const comment = addComment(user, given, { type, target, parent_comment: quoted ? existing(quoted) : null });
  tellOfComment(comment);
  return comment;
}

/**
 * Feedback is stored with its place in this list plus one as typeId, so new types belong at the
 * end.
 */
const feedbackTypes = ['功能建议', '题目问题', '提现问题', '账号问题', '其他'];
const commentsCount = (comment: Comment) => repliesTo(comment).length;
const likesCount = ({ id }: Comment) => tiesTo('like', 'comments', id).length;

export const comments: Resolvers = {
  Query: {
    comments(_, { type, id, commentable_type, commentable_id, ...paging }) {
      // The target can be named in two ways; type and id win if both are given. Comparing with
      // null lets id 0 through.
      const [kind, target] = type && id != null ? [type, id] : [commentable_type, commentable_id];
      if (!kind || target == null) throw badArguments();
      if (kind === 'articles') return page([], paging);
      // For a comment its replies are listed, for other targets the top comments alone.
      const found =
        kind === 'comments'
          ? db.comments.list(({ parent }) => parent?.id === target)
          : commentsOn(kind, target).filter(({ parent }) => !parent);
      return page(found.reverse(), paging);
    },
    comment(_, { id }) {
      const comment = db.comments.get(id);
      return comment?.deleted ? null : comment;
    },
    feedbackTypes: () =>
      feedbackTypes.map((name, index) => ({
        id: index + 1,
        name,
        count: db.feedbacks.list(({ typeId }) => typeId === index + 1).length,
      })),
    feedback(_, { id }) {
      const feedback = db.feedbacks.get(id);
      // Each look raises hot, so this query also writes.
      if (feedback) feedback.hot++;
      return feedback;
    },
    feedbacks: (_, { user_id, ...paging }) =>
      page(db.feedbacks.list(({ user }) => user_id == null || user.id === user_id).reverse(), paging),
  },
  Mutation: {
    createComment(_, { type, id, comment_id, ...given }, caller) {
      // Comes first, so that a caller who is not signed in hears of that and not of bad arguments.
      signedIn(caller);
      // comment_id has two meanings: beside type and id it is the comment quoted, alone it is the
      // one answered.
      if (type && id != null) return addTopComment(caller, given, type, id, comment_id);
      if (comment_id == null) throw badArguments();
      return addReply(caller, given, comment_id);
    },
    addComment(_, { commentable_type, commentable_id, body }, caller) {
      if (commentable_type === 'articles') throw gone();
      if (commentable_type === 'comments') return addReply(caller, { content: body }, commentable_id);
      return addTopComment(caller, { content: body }, commentable_type, commentable_id);
    },
    deleteComment(_, { id }, caller) {
      if (!isAdmin(signedIn(caller))) throw refuse('没有权限删除该评论');
      const comment = existing(id);
      // Replies go with their top comment; the texts stay stored.
      for (const one of [comment, ...repliesTo(comment)]) one.deleted = true;
      return true;
    },
    createFeedback(_, { title, content, images, feedback_type_id, contact }, caller) {
      const user = signedIn(caller);
      if (!content?.trim()) throw refuse('请填写反馈内容');
      const typeId = Number(feedback_type_id);
      // "3" finds index 2. 0, 6 and words find no entry and are refused.
      if (!feedbackTypes[typeId - 1]) throw refuse('请选择反馈类型');
      return db.feedbacks.add({
        title: title ?? null,
        content,
        images: savePictures(images),
        typeId,
        contact: contact ?? null,
        user,
        hot: 0,
        at: Date.now(),
      });
    },
  },
  Comment: {
    content: ({ deleted, content }) => (deleted ? '该评论已删除' : content),
    body: ({ deleted, content }) => (deleted ? '该评论已删除' : content),
    images: ({ deleted, images }) => (deleted ? [] : images),
    liked: ({ id }, _, { user }) => isTied('like', user, 'comments', id),
    count_likes: likesCount,
    likes: likesCount,
    comments_count: commentsCount,
    count_replies: commentsCount,
    replies: (comment, paging) => page(repliesTo(comment), paging),
    comments: (comment, paging) => page(repliesTo(comment), paging),
    // A reply gives its top comment's id here, while its target still holds what the whole thread
    // is about.
    commentable_id: ({ parent, target }) => parent?.id ?? target,
    question: ({ type, target }) => (type === 'questions' ? db.questions.get(target) : null),
    feedback: ({ type, target }) => (type === 'feedbacks' ? db.feedbacks.get(target) : null),
    is_accept: () => false,
    time_ago: ({ at }) => timeAgo(at),
  },
  FeedbackRecord: {
    comments: ({ id }) => commentsOn('feedbacks', id),
    publish_comments_count: ({ id }) => commentsOn('feedbacks', id).length,
    count_comment: ({ id }) => commentsOn('feedbacks', id).length,
    time_ago: ({ at }) => timeAgo(at),
    created_at: ({ at }) => timeText(at),
  },
};
