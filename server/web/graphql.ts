/*
 * Builds the GraphQL schema and answers requests to it at `/gql`. When the module loads, the
 * schema's text is read and the fields of its object types get resolvers, taken from the domains
 * or from fallbacks made here. A request goes from `answerGraphql` to yoga, whose context step
 * first brings the shared state up to date and finds the caller, and only then do resolvers run.
 * Errors on the way out pass through one filter, which decides whether the client reads their own
 * text or a general one.
 */
import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import {
  buildSchema,
  GraphQLError,
  type GraphQLFieldResolver,
  type GraphQLOutputType,
  isListType,
  isNonNullType,
  isObjectType,
} from 'graphql';
import { createYoga } from 'graphql-yoga';
import { account } from '../domains/account';
import { authoring } from '../domains/authoring';
import { battles } from '../domains/battles';
import { bindings } from '../domains/bindings';
import { categories } from '../domains/categories';
import { chats } from '../domains/chats';
import { comments } from '../domains/comments';
import { draws, settleDraws } from '../domains/draws';
import { exams } from '../domains/exams';
import { imports } from '../domains/imports';
import { invitations } from '../domains/invitations';
import { awardMedals, medalHall } from '../domains/medals';
import { media } from '../domains/media';
import { movies } from '../domains/movies';
import { notifications } from '../domains/notifications';
import { posts } from '../domains/posts';
import { questions } from '../domains/questions';
import { reviews } from '../domains/reviews';
import { rewardClaims } from '../domains/rewards';
import { signIns } from '../domains/signIn';
import { social } from '../domains/social';
import { taskList } from '../domains/tasks';
import { users } from '../domains/users';
import { settleWithdrawals, withdrawals } from '../domains/withdrawals';
import { type Caller, callerOf } from '../rules/caller';
import { refuse } from '../rules/errors';
import { page } from '../rules/paging';
import type { Resolvers } from '../schema.gen';
import type * as state from '../state';

export type Context = Caller;

/** The records of the state that stand behind the schema's types; all other types are answered as plain objects. */
export type Models = {
  /**
   * One record may stand behind several types: a `state.User` is the parent for `User`, `Wallet`
   * and `Invitation` alike, and each type's resolvers pick what they need from it.
   */
  User: state.User;
  UserProfile: state.User;
  Wallet: state.User;
  QuestionRecord: state.Question;
  AnswerHistory: state.Answer;
  AuditRecord: state.Vote;
  Explanation: state.Explanation;
  Category: state.Category;
  Tag: state.Tag;
  Comment: state.Comment;
  FeedbackRecord: state.Feedback;
  GoldRecord: state.GoldChange;
  ContributeRecord: state.ContributeChange;
  Image: state.Picture;
  VideoFile: state.Video;
  Post: state.Post;
  Movie: state.Movie;
  MovieWatchRecord: state.MovieWatch;
  Spider: state.Import;
  Visit: state.Visit;
  LikeRecord: state.Tie;
  NotLikeRecord: state.Tie;
  FavoriteRecord: state.Tie;
  Follow: state.Tie;
  Black: state.Tie;
  ReportRecord: state.Report;
  WithdrawRecord: state.Withdrawal;
  UserInvitation: state.User;
  InvitationWallet: state.User;
  Invitation: state.User;
  Transaction: state.InviteIncome;
  NotificationRecord: state.Notification;
  Notice: state.Notice;
  Chat: state.Chat;
  Message: state.Message;
  Game: state.Battle;
};

/**
 * The order doesn't matter, since no two domains may answer the same field. Fields of a domain
 * that isn't listed here fall back to the parent's property or an empty value, and its mutations
 * are refused.
 */
const domains: Resolvers[] = [
  account,
  bindings,
  users,
  medalHall,
  social,
  questions,
  reviews,
  authoring,
  exams,
  categories,
  comments,
  media,
  posts,
  movies,
  imports,
  invitations,
  rewardClaims,
  signIns,
  taskList,
  draws,
  withdrawals,
  notifications,
  chats,
  battles,
];

/**
 * Keyed by the names of scalars. A required enum or object isn't in here, so its empty value is
 * undefined.
 */
const zeros: Record<string, unknown> = { Int: 0, Float: 0, String: '', Boolean: false };

/** What a field answers that nobody fills: an empty list or page, else null, or zero where null isn't allowed. */
function emptyValue(type: GraphQLOutputType): unknown {
  // `Int!` first gives null for `Int`, then 0 from `zeros`; `[Post!]!` gives [] at once, so
  // `zeros` isn't asked.
  if (isNonNullType(type)) return emptyValue(type.ofType) ?? zeros[String(type.ofType)];
  if (isListType(type)) return [];
  // An object type with a field `paginatorInfo` counts as a page.
  return isObjectType(type) && type.getFields().paginatorInfo ? page([]) : null;
}

/**
 * A mutation nobody answers must fail, as a null or zero would look like success.
 */
const notOpen = () => {
  throw refuse('该功能暂未开放');
};

type Resolve = GraphQLFieldResolver<Record<string, unknown>, Context>;

/** What the domains answer of a type. Each field belongs to one of them. */
function resolversOf(type: string) {
  const own: Record<string, Resolve> = {};
  for (const domain of domains)
    for (const [field, resolve] of Object.entries(domain[type as keyof Resolvers] ?? {})) {
      // This runs while the module loads, so a clash stops the start and can't hide behind the
      // order of the domains.
      if (field in own) throw new Error(`Two domains answer ${type}.${field}`);
      own[field] = resolve;
    }
  return own;
}

function executableSchema() {
  const schema = buildSchema(readFileSync(`${__dirname}/../schema.graphql`, 'utf8'));
  for (const type of Object.values(schema.getTypeMap())) {
    // Inputs, enums and scalars have no resolvers, and types starting with `__` belong to
    // GraphQL's introspection.
    if (!isObjectType(type) || type.name.startsWith('__')) continue;
    const own = resolversOf(type.name);
    for (const field of Object.values(type.getFields())) {
      // Made once per field and shared by its answers, so nobody may change the list or page they
      // get.
      const empty = emptyValue(field.type);
      const resolve =
        own[field.name] ?? (type === schema.getMutationType() ? notOpen : (parent) => parent?.[field.name]);
      // Only null and undefined give way to the empty value; a resolver's 0, '' or false stands.
      field.resolve = (...call) => resolve(...call) ?? empty;
    }
  }
  return schema;
}

const yoga = createYoga<{ req: IncomingMessage; res: ServerResponse }, Context>({
  schema: executableSchema(),
  graphqlEndpoint: '/gql',
  graphiql: false,
  landingPage: false,
  cors: false,
  logging: false,
  // Runs for a request before its resolvers, so that they read balances and draws already settled.
  context({ req }) {
    settleDraws();
    settleWithdrawals();
    const caller = callerOf(req);
    if (caller.user) awardMedals(caller.user);
    return caller;
  },
  maskedErrors: {
    maskError(error) {
      // GraphQL wraps what a resolver throws and keeps it as `originalError`. A TypeError from a
      // resolver is therefore masked, while a GraphQLError thrown on purpose or a syntax error in
      // the query goes out unchanged.
      if (error instanceof GraphQLError && (error.originalError ?? error) instanceof GraphQLError)
        return error;
      console.error(error);
      return refuse('系统繁忙，请稍后再试');
    },
  },
});

export function answerGraphql(request: IncomingMessage, response: ServerResponse) {
  // Errors come with status 200, which the newer media type of GraphQL answers forbids.
  request.headers.accept = 'application/json';
  return yoga(request, response);
}
