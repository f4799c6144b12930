/*
 * Manages likes, dislikes, follows, blocks, favorites and reports. All but reports are ties from a
 * user to a target given by type and id, which setTie changes and tiesOf and tiesTo read. Names
 * sent by callers pass through kinds to become a type, and the target is checked before a tie to
 * it is made. Lists filter ties as they are read, so a tie can stay stored while its target is not
 * shown.
 */
import { type Caller, oneself, signedIn } from '../rules/caller';
import { badArguments, gone, refuse } from '../rules/errors';
import { tellOfFollow, tellOfLike } from '../rules/news';
import { onePage, page } from '../rules/paging';
import { pay } from '../rules/points';
import { checkTarget, findQuestion, findTarget } from '../rules/targets';
import { setTie, tiesOf, tiesTo } from '../rules/ties';
import { timeText } from '../rules/time';
import type {
  FavorableEnum,
  LikableEnumType,
  LikeType,
  ReportableEnum,
  ReportType,
  Resolvers,
} from '../schema.gen';
import { type Comment, db, type TargetType, type Tie, type User } from '../state';

/** Every name by which callers tell the kind of a target; articles have none here. */
const kinds: {
  /**
   * Optional, so that a name may lack a kind and code that looks one up has to deal with
   * undefined.
   */
  [name in LikeType | ReportableEnum | FavorableEnum | LikableEnumType | ReportType]?: TargetType;
} = {
  QUESTION: 'questions',
  questions: 'questions',
  POST: 'posts',
  post: 'posts',
  posts: 'posts',
  VIDEO: 'videos',
  videos: 'videos',
  COMMENT: 'comments',
  comments: 'comments',
  USER: 'users',
  user: 'users',
  users: 'users',
  MOVIE: 'movies',
  movies: 'movies',
  categories: 'categories',
};

type Kind = keyof typeof kinds;

/** The named target, which must exist. */
function target(kind: Kind | null | undefined, id: number | null | undefined, user: User) {
  // A missing name or id is a faulty request, while a name without a kind is treated below as a
  // target that is gone. An id of 0 passes this test.
  if (!kind || id == null) throw badArguments();
  const type = kinds[kind];
  if (!type) throw gone();
  checkTarget(type, id, user);
  // The fixed pair lets callers spread the result straight into setTie and toggleLike.
  return [type, id] as const;
}

const LIKES_FOR_REWARD = 5;

function toggleLike(user: User, type: TargetType, id: number) {
  const like = setTie('like', user, type, id);
  // A category is not to be liked and disliked at once, so any dislike is cleared; notLike does
  // the same the other way round.
  if (type === 'categories') setTie('dislike', user, type, id, false);
  tellOfLike(like);
  // Runs after setTie, so that the new like is counted. The cast relies on target() having checked
  // the comment beforehand.
  if (type === 'comments') rewardComment(db.comments.get(id) as Comment);
  return like;
}

/** Pays the author of a comment once that five people like. */
function rewardComment(comment: Comment) {
  // Four likes end here and the fifth pays. The flag stays set, so likes that drop and reach five
  // again pay nothing more.
  if (comment.rewarded || tiesTo('like', 'comments', comment.id).length < LIKES_FOR_REWARD) return;
  comment.rewarded = true;
  pay(comment.user, { contribute: 2 }, '优质评论奖励');
}

function toggleFollow(user: User, id: number) {
  if (id === user.id) throw refuse('不能关注自己');
  checkTarget('users', id, user);
  const follow = setTie('follow', user, 'users', id);
  tellOfFollow(follow);
  return follow;
}

function report(reason: string | null | undefined, caller: Caller, kind?: Kind | null, id?: number | null) {
  const user = signedIn(caller);
  const [type, targetId] = target(kind, id, user);
  if (!reason?.trim()) throw refuse('请选择举报原因');
  const [known] = db.reports.list((one) => one.user === user && one.type === type && one.target === targetId);
  // Each user has one report per target: reporting again replaces the reason and keeps the first
  // report's time.
  if (known) return Object.assign(known, { reason });
  return db.reports.add({ user, type, target: targetId, reason, at: Date.now() });
}

/** The user whose lists are asked for: the caller, if nobody is named. */
const owner = (id: number | null | undefined, caller: Caller) =>
  id == null ? signedIn(caller) : db.users.get(id);

/** A user's likes or favorites whose targets can still be seen. */
const visible = (
  kind: 'like' | 'favorite',
  user: User | undefined,
  types: TargetType[],
  { user: viewer }: Caller,
) => (user ? tiesOf(kind, user, types).filter((tie) => findTarget(tie.type, tie.target, viewer)) : []);

/**
 * Fits only ties to users, because the id is looked up without regard to the tie's type.
 */
const userOf = ({ target: id }: Tie) => db.users.get(id);
/**
 * A deleted user can still be in db, so being found is not enough.
 */
const isKnown = (user: User | undefined) => !!user && !user.deleted;
/**
 * Blocks on deleted users are merely left out here; the ties themselves remain.
 */
const blocked = (caller: Caller) =>
  tiesOf('block', signedIn(caller), ['users']).filter((tie) => isKnown(userOf(tie)));

type FavoritesAsked = {
  user_id?: number | null;
  type?: FavorableEnum | null;
  faved_type?: string | null;
  page?: number | null;
  count?: number | null;
};
function favorites(_: unknown, { user_id, type, faved_type, ...paging }: FavoritesAsked, caller: Caller) {
  if (!type && !faved_type) throw badArguments();
  // type wins if both are given. faved_type is free text, so the cast may be untrue; a name
  // without a kind then gives an empty page.
  const kind = kinds[(type ?? faved_type) as Kind];
  return page(visible('favorite', owner(user_id, caller), kind ? [kind] : [], caller), paging);
}

/**
 * A tie that has been switched off has no since, hence no time to show.
 */
const created_at = ({ since }: Tie) => (since ? timeText(since) : null);
/**
 * Ties to other kinds share the same record type and simply have no question.
 */
const question = ({ type, target: id }: Tie, _: unknown, { user }: Caller) =>
  type === 'questions' ? findQuestion(id, user) : null;

export const social: Resolvers = {
  Query: {
    followers(_, { user_id, filter: __, ...paging }, caller) {
      const user = owner(user_id, caller);
      // The follower is the tie's user, whereas follows below needs its target. An unknown user
      // has an empty list.
      return page(user ? tiesTo('follow', 'users', user.id).filter((tie) => isKnown(tie.user)) : [], paging);
    },
    follows(_, { user_id, followed_type, filter: __, ...paging }, caller) {
      const user = owner(user_id, caller);
      // Only users are listed as followed, so asking for another type gives an empty page, as does
      // an unknown user.
      const any = user && (followed_type ?? 'users') === 'users';
      return page(any ? tiesOf('follow', user, ['users']).filter((tie) => isKnown(userOf(tie))) : [], paging);
    },
    userBlacks: (_, __, caller) => onePage(blocked(caller)),
    showUserBlock(_, { user_id, ...paging }, caller) {
      // Called for its check alone; the list itself is built from the caller.
      oneself(caller, user_id);
      return page(
        blocked(caller).flatMap((tie) => userOf(tie) ?? []),
        paging,
      );
    },
    likes(_, { user_id, liked_type, ...paging }, caller) {
      const kind = liked_type && kinds[liked_type];
      // Without a type, both questions and posts are listed. A type that has no kind gives an
      // empty list of types, not this default.
      const types: TargetType[] = liked_type ? (kind ? [kind] : []) : ['questions', 'posts'];
      return page(visible('like', db.users.get(user_id), types, caller), paging);
    },
    favorites,
    userFavorites: favorites,
  },
  Mutation: {
    followToggle: (_, { id }, caller) => toggleFollow(signedIn(caller), id),
    addUserBlock(_, { id }, caller) {
      const user = signedIn(caller);
      if (id === user.id) throw refuse('不能拉黑自己');
      checkTarget('users', id, user);
      // The fixed true keeps a repeated request from lifting the block again.
      setTie('block', user, 'users', id, true);
      return db.users.get(id);
    },
    removeUserBlock(_, { id }, caller) {
      // The target is not checked here, so a block can be lifted even if the blocked user has
      // since gone.
      setTie('block', signedIn(caller), 'users', id, false);
      return true;
    },
    toggleLike(_, { id, type, liked_id, liked_type }, caller) {
      const user = signedIn(caller);
      // Callers may send either of two pairs. The first is used only if complete; otherwise both
      // values come from the second, so a type never meets the other pair's id.
      const isFirstPair = type && id != null;
      return toggleLike(user, ...target(isFirstPair ? type : liked_type, isFirstPair ? id : liked_id, user));
    },
    notLike(_, { notlike_id, notlike_type }, caller) {
      const user = signedIn(caller);
      // Whatever is not 'categories' is taken to mean a user.
      const type = notlike_type === 'categories' ? 'categories' : 'users';
      checkTarget(type, notlike_id, user);
      // A dislike of a user is set, not toggled, so repeating it changes nothing. nextPosts reads
      // these ties to leave out that user's posts.
      if (type === 'users') return setTie('dislike', user, type, notlike_id, true);
      // Clears the like before the dislike changes, so that the two do not stand side by side.
      setTie('like', user, type, notlike_id, false);
      return setTie('dislike', user, type, notlike_id);
    },
    toggleFavorite(_, { id, type }, caller) {
      const user = signedIn(caller);
      return setTie('favorite', user, ...target(type, id, user));
    },
    report: (_, { reportable_id, reportable_type, reason }, caller) =>
      report(reason, caller, reportable_type, reportable_id),
    createReport: (_, { id, reason, type }, caller) => report(reason, caller, type, id),
  },
  LikeRecord: {
    question,
    comment: ({ type, target: id }) => (type === 'comments' ? db.comments.get(id) : null),
    // Taking a like back also returns its tie, so the tie's presence says nothing and since has to
    // be tested.
    isLiked: ({ since }) => since !== null,
    created_at,
  },
  FavoriteRecord: { question, favorited: ({ since }) => since !== null, created_at },
  Follow: {
    follow_user: userOf,
    people: userOf,
    name: (tie) => userOf(tie)?.name,
    isFollowed: ({ since }) => since !== null,
    created_at,
  },
  Black: { blackUser: userOf },
  ReportRecord: {
    question: ({ type, target: id }, _, { user }) => (type === 'questions' ? findQuestion(id, user) : null),
    created_at: ({ at }) => timeText(at),
  },
};
