// Made by `npm run codegen`. Don't edit.
export interface PaginatorInfo {
  currentPage: number;
  hasMorePages: boolean;
  count: number;
  total: number;
  lastPage: number;
  perPage: number;
  /**
   * This and `lastItem` are the two members that may be null, so code that shows a range such as
   * "21 to 25" needs a branch for a page without positions.
   */
  firstItem: number | null;
  lastItem: number | null;
}
export type SortOrder = 'ASC' | 'DESC';
/**
 * `column` is a plain string, so a misspelt name compiles and fails only on the server.
 * `MovieOrder` calls the same thing `field`, so neither can be passed for the other.
 */
export interface OrderByClause {
  column: string;
  order: SortOrder;
}
/**
 * A key without `?` is part of the type even when its value may be null. A GraphQL answer holds
 * just the fields its query selects, so a real answer is usually a small part of this: a query for
 * `id` and `token` leaves `gold` undefined, not null. The type also refers to itself through
 * `inviter`, `masterAccount` and the account lists, and a query has to spell out how deep it goes.
 */
export interface User {
  id: number;
  account: string | null;
  token: string | null;
  uuid: string | null;
  name: string | null;
  avatar: string | null;
  avatar_url: string | null;
  gender: number | null;
  /**
   * A list that can't be null: having no roles is an empty array. `role` further down is a
   * separate nullable string, so a check on one says nothing about the other.
   */
  roles: Array<string>;
  is_admin: boolean | null;
  verified_at: string | null;
  auto_uuid_user: boolean | null;
  auto_phone_user: boolean | null;
  kelvoUser: KelvoUser | null;
  profile: UserProfile | null;
  level: Level | null;
  exp: number | null;
  next_level_exp: number | null;
  gold: number | null;
  ticket: number | null;
  exchange_rate: number | null;
  is_auditer: boolean | null;
  wallet: Wallet | null;
  withdraw_at: string | null;
  withdrawToOptions: Array<string>;
  withdrawInfo: Array<WithdrawInfo>;
  inviteWithdrawInfo: Array<WithdrawInfo>;
  today_withdraw_left: number | null;
  has_reward_new_user: boolean | null;
  is_bind_wechat: boolean | null;
  force_alert: boolean | null;
  today_contributes: number | null;
  week_contributes: number | null;
  today_new_questions_count: number | null;
  today_left_questions_count: number | null;
  video_duration: number | null;
  explanation_video_duration: number | null;
  share_spider_status: number | null;
  follow_users_count: number | null;
  followers_count: number | null;
  /**
   * Null is a third state next to true and false. `followed_status` is a field of its own, so an
   * update that writes one of them leaves the other as it was.
   */
  followed_user_status: boolean | null;
  is_black_user: boolean | null;
  question_count: number | null;
  correct_count: number | null;
  transaction_sum_amount: number | null;
  rank: number | null;
  /**
   * The unread counters may each be null, and undefined when not selected. At run time 3 + null is
   * 3 but 3 + undefined is NaN, so default each one with `?? 0` before adding them up.
   */
  unread_notifications_count: number | null;
  unread_comment_notifications_count: number | null;
  unread_user_follow_notifications_count: number | null;
  unread_like_notifications_count: number | null;
  unread_notices_count: number | null;
  unread_messages_count: number | null;
  unread_withdraw_notifications_count: number | null;
  answer_time_of_day: number | null;
  answer_count_of_day: number | null;
  /**
   * A string between numeric neighbours. Compared as text, '9' is greater than '10', so it can't
   * be sorted or compared like the counts around it.
   */
  answer_correct_partition_of_day: string | null;
  answers_time_count: number | null;
  answer_count: number | null;
  answer_correct_partition: string | null;
  /**
   * The wrapper can't be null, so an empty result is an empty `data` inside it. The length of
   * `data` counts the loaded items alone; whether more exist is told by
   * `paginatorInfo.hasMorePages`.
   */
  questions: QuestionPaginator;
  contributes: ContributePaginator;
  answerHistories: AnswerHistoryPaginator;
  phone: string | null;
  title_phone: string | null;
  balance: number | null;
  /**
   * Apollo's cache keeps a value under its field name, so this and `exchange_rate` are stored
   * apart: a query that refreshes one doesn't refresh the other.
   */
  exchangeRate: number | null;
  total_contributes: number | null;
  age: number | null;
  gender_msg: string | null;
  birthday_msg: string | null;
  introduction: string | null;
  background: string | null;
  count_likes: number | null;
  count_articles: number | null;
  count_posts: number | null;
  count_followers: number | null;
  count_followings: number | null;
  count_favorites: number | null;
  followed_status: boolean | null;
  parent_id: number | null;
  role: string | null;
  inviter: User | null;
  vestAccounts: Array<User>;
  masterAccount: User | null;
  staffAccounts: Array<User>;
  tags: TagPaginator;
  unread_comments: number | null;
  unread_likes: number | null;
  unread_follows: number | null;
  unread_others: number | null;
  unread_tips: number | null;
  unread_chat: number | null;
}
/**
 * The shape the paginators share. When a further page is merged, `data` has to grow while
 * `paginatorInfo` is replaced: 10 loaded items and a page of 4 make 14, and `hasMorePages` must
 * come from the second answer, or the list would keep asking for pages or stop too early.
 */
export interface UserPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<User>;
}
/**
 * Has an `id` of its own, so by default Apollo caches it apart from its user. `introduction`,
 * `age` and `total_contributes` exist on both types, and a write that returns one of the two
 * objects leaves the other's copy unchanged.
 */
export interface UserProfile {
  id: number;
  introduction: string | null;
  birthday: string | null;
  age: number | null;
  sub_name: string | null;
  total_contributes: number | null;
  posts_count: number | null;
  questions_count: number | null;
  answers_count: number | null;
  answers_count_today: number | null;
}
export interface Level {
  id: number;
  /**
   * The number itself, next to the record's `id`. As `User.level` is this whole object, the number
   * is read as `user.level?.level`.
   */
  level: number;
  name: string | null;
  exp: number | null;
  ticket_max: number | null;
}
export interface KelvoUser {
  id: number;
  name: string | null;
  account: string | null;
}
export interface MedalRecord {
  id: number;
  name_cn: string | null;
  introduction: string | null;
  done_icon_url: string | null;
  undone_icon_url: string | null;
  /**
   * A number, not a boolean, so it can't be compared with true. Null and 0 are both falsy, while a
   * count of 1 or more is truthy.
   */
  owned: number | null;
  progress: number | null;
}
export type RankType = 'DOUBLE_HIT_ANSWER' | 'TOTAL_WITHDRAW';
export type BlackType = 'USER';
/**
 * `id` belongs to the entry, not to the person in it. Whoever needs the user's id takes
 * `blackUser?.id`; both are numbers, so the compiler won't notice a mix-up.
 */
export interface Black {
  id: number;
  blackUser: User | null;
}
export interface BlackPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Black>;
}
export interface InitModule {
  id: number;
  JDJR: string | null;
}
export interface VerificationCode {
  id: number;
  user: User | null;
  /**
   * Text, so leading zeros survive: '0042' turned into a number would be 42 and no longer match
   * what was sent.
   */
  code: string | null;
  channel: string | null;
  surplus_second: number | null;
}
export type VerificationAction = 'USER_LOGIN' | 'RESET_PASSWORD' | 'USER_INFO_CHANGE';
/**
 * One of the values of `VerificationAction`, so it can be passed where that is expected. The
 * reverse doesn't compile without narrowing first.
 */
export type verifyType = 'USER_LOGIN';
export interface OAuthBinding {
  id: number;
  oauth_id: string | null;
  oauth_type: string | null;
  user: User | null;
}
export type OAuthType = 'ALIPAY' | 'WECHAT';
/**
 * Both members are required, and `oauth_type` is upper case: 'WECHAT' fits, while the 'wechat' of
 * `Platform` doesn't.
 */
export interface bindOAuthInput {
  code: string;
  oauth_type: OAuthType;
}
export interface UserInfo {
  gender?: number | null;
  introduction?: string | null;
  birthday?: string | null;
  age?: number | null;
}
/**
 * Leaving a key out and sending null are different requests. JSON drops undefined, so `{ name:
 * undefined }` travels as `{}`, while `{ name: null }` arrives as an explicit null. Send just the
 * keys that are meant to change.
 */
export interface updateUserInfo {
  /**
   * A string here, though `User.gender` and `UserInfo.gender` are numbers, so a value that was
   * read has to be converted before it is sent back.
   */
  gender?: string | null;
  name?: string | null;
  birthday?: string | null;
  introduction?: string | null;
}
/**
 * 0 is a valid latitude and longitude but falsy, so test for a missing position by comparing with
 * null or undefined, not by truthiness.
 */
export interface LocationInfo {
  latitude: number;
  longitude: number;
  address?: string | null;
}
export interface QuestionRecord {
  id: number;
  description: string | null;
  answer: string | null;
  /**
   * Never null by its type, so it can be mapped without a check. `answer`, just above, is one
   * nullable string and not a list.
   */
  selection_array: Array<QuestionOption>;
  status: number | null;
  submit: number | null;
  remark: string | null;
  type: string | null;
  image: Image | null;
  video: VideoFile | null;
  explanation: Explanation | null;
  category: Category | null;
  user: User | null;
  gold: number | null;
  ticket: number | null;
  count: number | null;
  /**
   * A share such as `correct_count / count` needs a guard: for a question with no answers 0 / 0 is
   * NaN, and either operand may be null.
   */
  correct_count: number | null;
  wrong_count: number | null;
  accepted_count: number | null;
  declined_count: number | null;
  /**
   * Independent of `count_likes`. Code that shows a like before the server answers has to change
   * both: from false and 4 to true and 5, and back to false and 4 if the write fails.
   */
  liked: boolean | null;
  count_likes: number | null;
  count_comments: number | null;
  favorite_status: boolean | null;
  audits: Array<AuditRecord>;
  audit_tip: AuditTip | null;
  created_at: string | null;
}
export interface QuestionPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<QuestionRecord>;
}
export interface QuestionOption {
  Text: string;
  Value: string;
}
export interface Explanation {
  id: number;
  content: string | null;
  images: Array<Image>;
  video: VideoFile | null;
}
export interface AnswerHistory {
  id: number;
  /**
   * May be null even though the history entry exists, so a list of entries has to cope with a row
   * that has no question to show.
   */
  question: QuestionRecord | null;
  created_at: string | null;
  time: number | null;
  correct_count: number | null;
}
export interface AnswerHistoryPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<AnswerHistory>;
}
/**
 * Has no `id`, so by default Apollo stores it inside the object that holds it and can't update it
 * on its own from another query's answer.
 */
export interface ForkQuestion {
  forkExplanations: Array<ForkExplanation>;
  category: Category | null;
}
export interface ForkExplanation {
  answer: string | null;
  cover: string | null;
}
export interface AuditRecord {
  id: number;
  user: User | null;
  /**
   * Three states: true, false and null. A plain `!status` puts null together with false.
   * `QuestionRecord.status` is a number, so the two can't be compared.
   */
  status: boolean | null;
  question: QuestionRecord | null;
}
export interface AuditTip {
  title: string | null;
  body: string | null;
}
export interface AuditTest {
  officialQuestionsCount: number;
  categoryQuestionsCount: number;
  questions: Array<QuestionRecord>;
}
export type QuestionOrderEnum = 'ANSWERS_COUNT' | 'CREATED_AT';
export type QuestionFilterEnum = 'publish';
/**
 * Words, not digits. A numeric score has to be mapped first: 3 becomes 'THREE', and neither 3 nor
 * '3' is accepted.
 */
export type QuestionScoreEnum = 'ONE' | 'TWO' | 'THREE' | 'FOUR' | 'FIVE';
export interface TestAnswer {
  question_id: number;
  answer: string;
}
/**
 * The same members as `QuestionOption`, so options that were read compile here. Objects from
 * Apollo's cache also carry `__typename`, though, and a GraphQL server rejects an input field it
 * doesn't know, so copy `Value` and `Text` alone when sending options back.
 */
export interface QuestionOptionInput {
  Value: string;
  Text: string;
}
/**
 * Related objects go in by id: `video_id` and `explanation_id` stand for what `QuestionRecord`
 * returns as whole objects, while `image` is a string. With every member optional, even `{}`
 * compiles, so completeness has to be checked before sending.
 */
export interface CreateQuestion {
  category_id?: number | null;
  description?: string | null;
  selections?: Array<QuestionOptionInput> | null;
  answers?: Array<string> | null;
  image?: string | null;
  video_id?: number | null;
  audio_id?: number | null;
  explanation_id?: number | null;
}
export interface CreateVideoQuestion {
  description?: string | null;
  selections?: Array<QuestionOptionInput> | null;
  /**
   * One string, where `CreateQuestion.answers` is a list. An `answers` value built for one of the
   * two inputs can't be reused in the other.
   */
  answers?: string | null;
  video_id?: number | null;
}
export interface Category {
  id: number;
  name: string | null;
  icon: string | null;
  logo: string | null;
  description: string | null;
  tips: string | null;
  /**
   * A number, unlike the `is_` flags `is_liked` and `is_notliked` in this same type. Comparing it
   * with true doesn't compile; use truthiness or a number.
   */
  is_official: number | null;
  questions_count: number | null;
  answers_count: number | null;
  /**
   * Not the same field as `answers_count` above. Both are nullable numbers, so picking the wrong
   * one compiles and shows a different figure.
   */
  answer_count: number | null;
  user_correct_count: number | null;
  min_answer_correct: number | null;
  can_audit: boolean | null;
  user_can_audit: boolean | null;
  user_can_submit: boolean | null;
  /**
   * Empty for a category without children, never null, so a recursive walk ends by itself. How
   * many levels are there depends on how deep the query nests `children`.
   */
  children: Array<Category>;
  is_liked: boolean | null;
  count_likes: number | null;
  is_notliked: boolean | null;
  count_notlikes: number | null;
  count_comments: number | null;
  count: number | null;
  parent_id: number | null;
  status: number | null;
  user_id: number | null;
  created_at: string | null;
  followed: boolean | null;
  count_follows: number | null;
  count_articles: number | null;
  count_recipes: number | null;
  posts: PostPaginator;
  issues: IssuePaginator;
  audios: AudioPaginator;
}
export interface CategoryPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Category>;
}
export type CategoryType = 'FORK_QUESTION';
/**
 * Mixes plain lists with pages: `subTags` and `subTagCategories` are mapped directly, while
 * `categories` and `posts` are reached through `.data`.
 */
export interface Tag {
  id: number;
  name: string | null;
  tips: string | null;
  subTags: Array<Tag>;
  subTagCategories: Array<Category>;
  categories: CategoryPaginator;
  count_plays: number | null;
  count_posts: number | null;
  count_views: number | null;
  posts: PostPaginator;
}
export interface TagPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Tag>;
}
export type TagFilterEnum = 'HOMEPAGE' | 'HOT';
export interface CategoryTag {
  id: number;
  name: string | null;
  /**
   * A plain list, unlike `Tag.categories`, so code written for one of the two types doesn't work
   * unchanged on the other.
   */
  categories: Array<Category>;
}
export interface CategoryTagPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<CategoryTag>;
}
export interface Game {
  id: number;
  status: string | null;
  reward: number | null;
  /**
   * Null doesn't tell a game still running from one that ended without a winner; that takes
   * another field, such as `status`.
   */
  winner: User | null;
  data: GameData | null;
  end_at: string | null;
  robot_odds: number | null;
  rival: User | null;
}
/**
 * Entries carry a `user_id`, and nothing here promises their order. Find a player's score by that
 * id: with entries for users 7 and 4, taking the first one for user 4 would show the wrong score.
 */
export interface GameData {
  scores: Array<GameScore>;
}
export interface GameScore {
  user_id: number;
  score: number;
  submit_at: string | null;
}
export interface GameMatch {
  user: User | null;
  game: Game | null;
}
export interface UserGame {
  user: User | null;
  online_status: string | null;
  online_at: string | null;
  /**
   * An object or null, so its presence is what answers yes or no; the details inside may still be
   * null one by one.
   */
  in_game: RunningGame | null;
}
export interface RunningGame {
  surplus_ms: number | null;
  created_at: string | null;
  end_at: string | null;
}
export interface OnlineState {
  id: number;
  online_at: string | null;
  online_status: string | null;
}
export interface RewardInfo {
  gold: number | null;
  ticket: number | null;
  contribute: number | null;
  gold_high: number | null;
  ticket_high: number | null;
  contribute_high: number | null;
}
/**
 * GraphQL matches enum values by their exact spelling, so each literal has to be sent just as it
 * stands here. A value that differs in a single letter makes the server reject the whole
 * operation.
 */
export type RewardEnum = 'VIDEO_PLAY_REWARD' | 'DOUBLE_SIGNIN_REWARD' | 'SUCCESS_ANSWER_VIDEO_REWARD' | 'FAIL_ANSWER_VIDEO_REWARD' | 'AUDIT_REWAERD_VIDEO_CLICK' | 'AUDIT_REWAERD_VIDEO_WATCH' | 'DRAW_FEED_ADVIDEO_REWARD' | 'CLICK_DRAW_FEED' | 'SIGNIN_VIDEO_REWARD' | 'WATCH_REWARD_VIDEO' | 'NEW_USER_REWARD' | 'NEW_YEAR_REWARD';
/**
 * Names its amounts `gold_reward` and so on, where `RewardInfo` has plain `gold`, `ticket` and
 * `contribute`. Code that shows rewards has to map one to the other.
 */
export interface TimeReward {
  gold_reward: number | null;
  ticket_reward: number | null;
  contribute_reward: number | null;
}
export type TimeRewardEnum = 'HOUR_REWARD';
export type RewardType = 'VIDEO';
export interface videoPlayReport {
  /**
   * Optional here but required in `userPostData`, so a report without any post compiles. The
   * caller has to see to it that the id is there.
   */
  post_id?: number | null;
  watch_duration?: number | null;
}
export interface SystemConfig {
  time: string | null;
  /**
   * Never null, unlike the text in `time`. Subtracting it from `next_time_hour_reward.time_unix`
   * gives the wait without relying on the device's clock: 7200 less 5400 is 1800.
   */
  time_unix: number;
  next_time_hour_reward: ServerTime;
  modules: ConfigModules | null;
}
export interface ServerTime {
  time: string | null;
  time_unix: number;
}
export interface ConfigModules {
  /**
   * Nullable, like `SystemConfig.modules` around it and the settings within. Reading one takes the
   * whole chain, `modules?.game?.status`, and a fallback for when any link is absent.
   */
  game: GameConfig | null;
}
export interface GameConfig {
  status: number | null;
  ticket_loss: number | null;
  gold_loss: number | null;
  match_time_ms: number | null;
}
export interface ContributeRecord {
  id: number;
  time: string | null;
  type: string | null;
  reason: string | null;
  amount: number | null;
}
export interface ContributePaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<ContributeRecord>;
}
/**
 * Has no `id`, so a list of these needs another key. `created_at` is nullable and two records may
 * share a time, so it isn't a unique key on its own.
 */
export interface GoldRecord {
  gold: number | null;
  balance: number | null;
  remark: string | null;
  created_at: string | null;
  time_ago: string | null;
}
export interface GoldPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<GoldRecord>;
}
export interface TaskRecord {
  id: number;
  name: string | null;
  description: string | null;
  details: string | null;
  icon: string | null;
  group: string | null;
  type: string | null;
  assignment_status: number | null;
  assignment_progress: number | null;
  progress_details: string | null;
  reward_info: RewardInfo | null;
  review_flow: ReviewFlow | null;
  next_reward_video_time: number | null;
  resolve: TaskResolve | null;
  collection: Collection | null;
}
export interface ReviewFlow {
  id: number;
  name: string | null;
}
export interface TaskResolve {
  submit_name: string | null;
}
/**
 * Spelled 'All', while `PostType` and others near the end use 'ALL'. Literals are case-sensitive,
 * so these types aren't interchangeable.
 */
export type TaskType = 'All';
export interface SignInCalendar {
  today_signed: boolean | null;
  keep_signin_days: number | null;
  signs: Array<SignIn>;
}
export interface SignIn {
  /**
   * May be null, unlike the ids of most records here. A list keyed by `id` alone could then have
   * several entries with the same key; combine it with the date or the position.
   */
  id: number | null;
  year: number | null;
  date: string | null;
  created_at: string | null;
  signed: boolean | null;
  gold_reward: number | null;
  contribute_reward: number | null;
  reward_rate: number | null;
}
/**
 * Built like `SignInCalendar`, but its members have other names: `today_checked` for
 * `today_signed` and `checks` for `signs`. Code for one calendar reads undefined from the other.
 */
export interface CheckInCalendar {
  today_checked: boolean | null;
  keep_checkin_days: number | null;
  checks: Array<CheckIn>;
}
export interface CheckIn {
  id: number | null;
  year: number | null;
  date: string | null;
  created_at: string | null;
  checked: boolean | null;
  gold_reward: number | null;
  reward_rate: number | null;
  keep_checkin_days: number | null;
}
export interface LuckyDraw {
  id: number;
  statusString: string | null;
}
export interface LuckyDrawInfo {
  countdown: number | null;
  signUp: boolean | null;
  data: Array<LuckyDrawEntry>;
}
export interface LuckyDrawEntry {
  name: string | null;
  process: number | null;
}
export interface LuckyUser {
  id: number;
  status: number | null;
  amount: number | null;
}
/**
 * With just an `id`, this has the same structure as `TrackEvent` and `NotLikeRecord`. TypeScript
 * compares by structure, so it accepts any of the three for another.
 */
export interface Share {
  id: number;
}
export type SharedType = 'Post' | 'Question' | 'Category' | 'InCome';
export interface AdClick {
  id: number;
  created_at: string | null;
  amount: number | null;
  message: string | null;
}
export interface TrackEvent {
  id: number;
}
export interface Wallet {
  id: number;
  type: string | null;
  real_name: string | null;
  pay_account: string | null;
  pay_info_change_count: number | null;
  balance: number | null;
  available_balance: number | null;
  total_withdraw_amount: number | null;
  today_withdraw_amount: number | null;
  today_withdraw_left: number | null;
  /**
   * `platforms` and `bind_platforms` share one type, so swapping them compiles. `balance` and
   * `available_balance` are just as easy to confuse; check which one a screen needs.
   */
  platforms: Platforms | null;
  bind_platforms: Platforms | null;
  center_total_withdraw: number | null;
  center_pending_settlement_income: number | null;
  center_yesterday_income: number | null;
  withdraws: WithdrawPaginator;
}
/**
 * The keys are lower case, so a `Platform` value can index this directly. A `TradingPlatform`
 * can't, and the 'jdjr' and 'kelvo' of `WithdrawPlatformEnum` have no entry here.
 */
export interface Platforms {
  alipay: string | null;
  wechat: string | null;
  qq: string | null;
}
export interface WithdrawRecord {
  id: number;
  status: number | null;
  amount: number | null;
  to_platform: string | null;
  to_account: string | null;
  remark: string | null;
  biz_no: string | null;
  trade_no: string | null;
  created_at: string | null;
  updated_at: string | null;
}
export interface WithdrawPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<WithdrawRecord>;
}
export interface WithdrawInfo {
  amount: number | null;
  tips: string | null;
  description: string | null;
  fontColor: string | null;
  bgColor: string | null;
  /**
   * Null is possible, and `!disable` treats it as enabled. If an unknown state should block the
   * option, compare with false explicitly.
   */
  disable: boolean | null;
  rule: string | null;
  leftTime: number | null;
  needContributes: number | null;
  platform: string | null;
  type: string | null;
}
/**
 * `platform` appears here and again inside `withdrawInfo`. Each may be null, and the type doesn't
 * promise that they agree.
 */
export interface WithdrawOption {
  platform: string | null;
  withdrawInfo: WithdrawInfo | null;
}
export type WithdrawPlatformEnum = 'wechat' | 'alipay' | 'qq' | 'jdjr' | 'kelvo';
export type WithdrawType = 'FIXED_AMOUNT' | 'RANDOM_AMOUNT' | 'SUB' | 'WITHDRAW';
export interface WalletInfo {
  real_name?: string | null;
}
/**
 * A variable of this type is also accepted as `WalletInfo`, since extra members are refused only
 * in object literals. `pay_account` would then still be sent, and an input type without that field
 * rejects it.
 */
export interface walletInput {
  real_name?: string | null;
  pay_account?: string | null;
}
export type Platform = 'alipay' | 'wechat';
export type TradingPlatform = 'ALIPAY' | 'WECHAT';
export interface Recharge {
  id: number;
  user: User | null;
  title: string | null;
  trade_no: string | null;
  status: number | null;
  amount: number | null;
  platform: string | null;
  created_at: string | null;
  updated_at: string | null;
}
export interface RechargePaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Recharge>;
}
/**
 * The upper-case keys match `TradingPlatform`, so `signature[platform]` picks the right text. It
 * may be null for the platform chosen, which has to be checked before a payment starts.
 */
export interface RechargeSignature {
  ALIPAY: string | null;
  WECHAT: string | null;
  trade_no: string | null;
}
export interface TransactionDetail {
  type: string | null;
  amount: number | null;
  balance: number | null;
  remark: string | null;
  wallet: Wallet | null;
  status: number | null;
  created_at: string | null;
}
export interface TransactionDetailPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<TransactionDetail>;
}
export interface CenterTransaction {
  id: number;
  type: string | null;
  remark: string | null;
  status: number | null;
  amount: number | null;
  balance: number | null;
  /**
   * Either side may be null. Whether the money came or went for a given user is found by comparing
   * ids with `fromUser` and `toUser`, and a null side matches nobody.
   */
  fromUser: User | null;
  toUser: User | null;
  created_at: string | null;
  updated_at: string | null;
}
export interface CenterTransactionPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<CenterTransaction>;
}
export interface UserInvitation {
  id: number;
  invite_code: string | null;
  invite_slogan: string | null;
  invitations_success_count: number | null;
  stage: InvitationStage | null;
  /**
   * Not the `Wallet` type: this one has an `id` and a `balance` and nothing else.
   */
  wallet: InvitationWallet | null;
  invite_progress: number | null;
  today_invitation_income: number | null;
  today_apprentice_bonus: number | null;
  today_secondary_apprentice_bonus: number | null;
  self_is_invited: boolean | null;
}
export interface InvitationStage {
  id: number;
  name: string | null;
  reward_rate: number | null;
  amount: number | null;
}
export interface InvitationWallet {
  id: number;
  balance: number | null;
}
export interface Invitation {
  id: number;
  invited_in: string | null;
  /**
   * Both this and `user` are of type `User`, so the compiler can't notice when the two ends of an
   * invitation are swapped.
   */
  invitedUser: User | null;
  user: User | null;
  reward_amount: number | null;
}
export interface InvitationPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Invitation>;
}
export type InvitationStatusFilter = 'ACTIVE' | 'SECONDARY_APPRENTICE' | 'INACTIVE';
export interface Transaction {
  id: number;
  amount: number | null;
  /**
   * Text for display. Sums and comparisons belong on `amount`, since adding two strings joins
   * them: '1.00' + '2.00' is '1.002.00'.
   */
  formated_amount: string | null;
  balance: number | null;
  remark: string | null;
  created_at: string | null;
}
export interface TransactionPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Transaction>;
}
/**
 * No member names the kind of target. A reader finds it by checking which of `question`, `post`,
 * `comment` and `article` is set, and has to allow for all of them being null.
 */
export interface LikeRecord {
  id: number;
  user: User | null;
  question: QuestionRecord | null;
  post: Post | null;
  comment: Comment | null;
  article: Article | null;
  isLiked: boolean | null;
  created_at: string | null;
}
export interface LikePaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<LikeRecord>;
}
/**
 * Lower-case plurals, while `LikeType` has upper-case singulars. Changing case isn't enough to
 * convert: 'categories' has no counterpart there, and 'ARTICLE' has none here.
 */
export type LikableEnumType = 'questions' | 'posts' | 'videos' | 'comments' | 'categories';
export type LikeType = 'QUESTION' | 'VIDEO' | 'ARTICLE' | 'COMMENT' | 'POST';
export interface NotLikeRecord {
  id: number;
}
export type NotLikableEnumType = 'posts' | 'categories';
export interface FavoriteRecord {
  id: number;
  question: QuestionRecord | null;
  movie: Movie | null;
  article: Article | null;
  favorited: boolean | null;
  created_at: string | null;
}
export interface FavoritePaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<FavoriteRecord>;
}
/**
 * 'MOVIE' and 'movies' are two different values. Take the one that the operation at hand expects,
 * as the type accepts both.
 */
export type FavorableEnum = 'QUESTION' | 'MOVIE' | 'ARTICLE' | 'POST' | 'movies';
export interface Follow {
  id: number;
  user: User | null;
  follow_user: User | null;
  created_at: string | null;
  name: string | null;
  isFollowed: boolean | null;
  people: User | null;
  category: Category | null;
  baike: Baike | null;
  collection: Collection | null;
}
export interface FollowPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Follow>;
}
export type FollowedEnumType = 'users';
export interface ReportRecord {
  id: number;
  reason: string | null;
  created_at: string | null;
  user: User | null;
  question: QuestionRecord | null;
}
export type ReportableEnum = 'QUESTION' | 'POST' | 'COMMENT' | 'USER';
/**
 * Singular and plural forms are separate values, so 'post' and 'posts' don't equal each other.
 * None of them fits `ReportableEnum`, which is upper case.
 */
export type ReportType = 'articles' | 'comments' | 'users' | 'user' | 'post' | 'posts';
export interface Comment {
  id: number;
  content: string | null;
  user: User | null;
  liked: boolean | null;
  count_likes: number | null;
  time_ago: string | null;
  comments_count: number | null;
  /**
   * A page, as `comments` below is, whereas `reply` is a single comment. Comments nest in
   * comments, so the query decides how many levels arrive.
   */
  replies: CommentPaginator;
  reply: Comment | null;
  rank: number | null;
  images: Array<Image>;
  parent_comment: Comment | null;
  feedback: FeedbackRecord | null;
  question: QuestionRecord | null;
  body: string | null;
  /**
   * An id alone doesn't identify the target, because ids of different kinds of object can
   * coincide, and no member here names the kind.
   */
  commentable_id: number | null;
  likes: number | null;
  is_accept: boolean | null;
  count_replies: number | null;
  comments: CommentPaginator;
}
export interface CommentPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Comment>;
}
export type CommentTableEnum = 'posts' | 'questions' | 'categories' | 'movies' | 'feedbacks' | 'videos';
/**
 * Holds every value of `CommentTableEnum` plus 'comments' and 'articles', so a table value can be
 * passed here, but not the other way round without a check.
 */
export type CommentType = 'comments' | 'posts' | 'questions' | 'categories' | 'movies' | 'feedbacks' | 'videos' | 'articles';
export interface FeedbackRecord {
  id: number;
  title: string | null;
  content: string | null;
  hot: number | null;
  publish_comments_count: number | null;
  time_ago: string | null;
  images: Array<Image>;
  user: User | null;
  contact: string | null;
  status_msg: string | null;
  created_at: string | null;
  /**
   * A plain list, unlike `Comment.comments`. It has no `paginatorInfo`, so nothing in it tells
   * whether more comments exist.
   */
  comments: Array<Comment>;
  count_comment: number | null;
}
export interface FeedbackPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<FeedbackRecord>;
}
export interface FeedbackType {
  id: number;
  name: string | null;
  count: number | null;
}
export interface Post {
  id: number;
  description: string | null;
  content: string | null;
  user: User | null;
  video: VideoFile | null;
  movie: Movie | null;
  spider: Spider | null;
  liked: boolean | null;
  count_likes: number | null;
  count_comments: number | null;
  is_ad: boolean | null;
  ad_type: string | null;
  created_at: string | null;
  status: number | null;
  cover: string | null;
  media_type: string | null;
  images: Array<Image>;
  audio: Audio | null;
  tag_names: Array<string>;
  categories: Array<Category>;
  /**
   * One nullable collection, next to the list `collections`. A post may have entries in the list
   * while this is null, so test the one that is used.
   */
  collection: Collection | null;
  collections: Array<Collection>;
  meetup: Article | null;
  current_episode: number | null;
  count_visits: number | null;
  review_id: number | null;
  review_day: number | null;
}
export interface PostPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Post>;
}
export interface Spider {
  id: number;
  status: string | null;
  source_url: string | null;
  title: string | null;
  reward: number | null;
  remark: string | null;
}
export interface Image {
  id: number;
  path: string | null;
  url: string | null;
  thumbnail: string | null;
  /**
   * Size may be unknown. An aspect ratio needs both numbers and a height above 0, since 300 / 0 is
   * Infinity and breaks a layout; fall back to a fixed ratio otherwise.
   */
  width: number | null;
  height: number | null;
}
export interface VideoFile {
  id: number;
  url: string | null;
  path: string | null;
  cover: string | null;
  width: number | null;
  height: number | null;
  rotate: number | null;
  duration: number | null;
  is_ad_video: boolean | null;
  question: QuestionRecord | null;
  dynamic_cover: string | null;
  cover_url: string | null;
  isHd: boolean | null;
  /**
   * `unknown | null` is simply `unknown` to the compiler, so nothing can be read from it before
   * its type has been checked.
   */
  json: unknown | null;
  info: VideoInfo | null;
}
export interface VideoInfo {
  width: number | null;
  height: number | null;
  rotate: number | null;
  covers: Array<string>;
}
export interface Visit {
  id: number;
  duration: number | null;
  article: Article | null;
  post: Post | null;
  diagram: Diagram | null;
}
export interface VisitPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Visit>;
}
export interface Diagram {
  id: number;
  title: string | null;
  description: string | null;
  content: string | null;
  cover: string | null;
  poster: string | null;
  count_visits: number | null;
  episodes: DiagramEpisodePaginator;
  user: User | null;
}
/**
 * Carries page numbers but no `data`, unlike the other paginators, so shared list code can't take
 * its items from here.
 */
export interface DiagramEpisodePaginator {
  paginatorInfo: PaginatorInfo;
}
export interface SniffedLink {
  id: number;
  url: string | null;
  movie: Movie | null;
}
export interface VisisIds {
  type: string;
  id: number;
}
export interface userPostData {
  post_id: number;
  watch_duration?: number | null;
  is_click_author?: boolean | null;
  is_like?: boolean | null;
}
export type VisitTableEnum = 'articles' | 'posts';
export type VisitType = 'COLLECTION' | 'MOVIE' | 'DIAGRAM';
export type PostFilter = 'all' | 'spider';
export type HotKeywordType = 'SEARCH';
export interface Movie {
  id: number;
  name: string | null;
  description: string | null;
  introduction: string | null;
  cover: string | null;
  /**
   * The episodes themselves, not a page. In a `MoviePaginator`, `data` is the list of movies, so
   * `page.data[0].data` is the first movie's episodes.
   */
  data: Array<MovieEpisode>;
  count_series: number | null;
  year: string | null;
  country: string | null;
  region: string | null;
  lang: string | null;
  producer: string | null;
  actors: string | null;
  type: string | null;
  style: string | null;
  score: number | null;
  hits: number | null;
  user: User | null;
  favorited: boolean | null;
  /**
   * 0 is falsy, so a truthiness test treats it like null. Compare with null to tell a position of
   * 0 from no position.
   */
  last_watch_series: number | null;
  last_watch_progress: string | null;
  created_at: string | null;
  movie_key: string | null;
  state: string | null;
  count_comments: number | null;
  count_favorites: number | null;
}
export interface MoviePaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Movie>;
}
export interface MovieOrder {
  field: string;
  order: SortOrder;
}
export interface MovieEpisode {
  name: string | null;
  /**
   * Nullable, so an episode can be listed without being playable. Check it before handing it to a
   * player.
   */
  url: string | null;
}
export interface MovieWatchRecord {
  id: number;
  movie: Movie | null;
  series_index: number | null;
  progress: string | null;
  last_watch_time: string | null;
}
export interface MovieWatchPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<MovieWatchRecord>;
}
export interface MovieShareInfo {
  title: string | null;
  covers: Array<string>;
}
export interface MovieRequest {
  movie: Movie | null;
  user: User | null;
  report_status: string | null;
  created_at: string | null;
}
export interface MovieRequestPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<MovieRequest>;
}
export interface MediaTrack {
  id: number;
  track_seconds: number | null;
}
export interface EditorChoice {
  id: number;
  title: string | null;
  summary: string | null;
  editor: User | null;
  activities: EditorActivityPaginator;
  /**
   * Read through `.data`, while `TodayChoice.movies` is a plain list, so the two choices need
   * different code for the same kind of row.
   */
  movies: MoviePaginator;
}
export interface EditorActivity {
  id: number;
  title: string | null;
  movie: Movie | null;
  activityable_type: string | null;
  /**
   * Has meaning only together with `activityable_type`: the same number may belong to objects of
   * two different kinds.
   */
  activityable_id: number | null;
  image_url: string | null;
}
export interface EditorActivityPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<EditorActivity>;
}
export interface TodayRecommend {
  id: number;
  editorChoice: TodayChoice | null;
}
export interface TodayChoice {
  movies: Array<Movie>;
}
export interface Stick {
  id: number;
  cover: string | null;
  place: string | null;
  editorChoice: EditorChoice | null;
}
export interface StickPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Stick>;
}
export interface StickPlace {
  name: string | null;
}
export interface NotificationRecord {
  id: number;
  type: string | null;
  created_at: string | null;
  time_ago: string | null;
  read_at: string | null;
  user: User | null;
  /**
   * A nullable string, not the list that `data` is in the paginators. The typed objects below it
   * may each be null, so a row has to be drawn even when its target is absent.
   */
  data: string | null;
  data_id: number | null;
  data_type: string | null;
  data_title: string | null;
  data_message: string | null;
  data_description: string | null;
  data_url: string | null;
  data_cover: string | null;
  comment: Comment | null;
  follow: Follow | null;
  like: LikeRecord | null;
  report: ReportRecord | null;
  withdraw: WithdrawRecord | null;
  curation: Curation | null;
  question: QuestionRecord | null;
  medal: MedalRecord | null;
  user_reward: RewardInfo | null;
}
export interface NotificationPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<NotificationRecord>;
}
export type NotificationType = 'GROUP_COMMENT' | 'GROUP_LIKES' | 'USER_FOLLOWED' | 'GROUP_OTHERS';
/**
 * Shares no value with `NotificationType`, so a filter written for one can't be used for the
 * other.
 */
export type NotificationEnum = 'QUESTION_AUDIT' | 'ISSUE_PUBLISHED' | 'REPORT_SUCCEED' | 'LEVEL_UP' | 'NEW_MEDAL' | 'OFFICIAL_REWARD' | 'LUCKY_DRAW';
export interface Curation {
  id: number;
  type: number | null;
  question: QuestionRecord | null;
  remark: string | null;
  gold_awarded: number | null;
  created_at: string | null;
}
export interface Notice {
  id: number;
  title: string | null;
  content: string | null;
  route: string | null;
  type: string | null;
  user: User | null;
  created_at: string | null;
  updated_at: string | null;
  /**
   * Needs a branch for null before any comparison: at run time `new Date(null)` is the start of
   * 1970, which would make a notice without an end look long expired.
   */
  expires_at: string | null;
}
export interface NoticePaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Notice>;
}
export interface Chat {
  id: number;
  users: Array<User>;
  unreads_count: number | null;
  last_message: Message | null;
  type: string | null;
  subject: string | null;
  icon: string | null;
  user: User | null;
  withUser: User | null;
  unreads: number | null;
  /**
   * Cached apart from `last_message`, as `unreads` is from `unreads_count`. An update after a new
   * message has to write the name that the screen's query selects, or the list keeps showing the
   * old one.
   */
  lastMessage: Message | null;
  time_ago: string | null;
  updated_at: string | null;
}
export interface ChatPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Chat>;
}
export interface Message {
  id: number;
  user: User | null;
  /**
   * An object whose `text` and `url` may each be null, beside the plain string `message`. Showing
   * a message takes a fallback for when none of them is set.
   */
  body: MessageBody | null;
  created_at: string | null;
  type: string | null;
  message: string | null;
  time_ago: string | null;
}
export interface MessagePaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Message>;
}
export interface MessageBody {
  text: string | null;
  url: string | null;
}
/**
 * The sending side: `text` is optional, and there is no `url` as in `MessageBody`, so a body that
 * was read can't be sent back whole.
 */
export interface MessageBodyType {
  text?: string | null;
}
export interface Collection {
  id: number;
  name: string | null;
  logo: string | null;
  description: string | null;
  type: string | null;
  status: number | null;
  user: User | null;
  movie: Movie | null;
  followed: boolean | null;
  count_articles: number | null;
  count_follows: number | null;
  count_posts: number | null;
  count_views: number | null;
  updated_to_episode: number | null;
  posts: PostPaginator;
}
export interface CollectionPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Collection>;
}
export type CollectType = 'POST';
export interface RecommendedCollections {
  topCover: string | null;
  topCollection: Collection | null;
  /**
   * This and `recommendCollectionsB` are never null, so both can be mapped at once.
   * `topCollection` may be null and needs its own check.
   */
  recommendCollectionsA: Array<Collection>;
  recommendCollectionsB: Array<Collection>;
}
export interface Article {
  id: number;
  type: string | null;
  title: string | null;
  subject: string | null;
  description: string | null;
  body: string | null;
  textBody: string | null;
  cover: string | null;
  images: Array<Image>;
  video: VideoFile | null;
  user: User | null;
  category: Category | null;
  collection: Collection | null;
  hits: number | null;
  count_likes: number | null;
  count_comments: number | null;
  count_replies: number | null;
  count_tips: number | null;
  liked: boolean | null;
  favorited: boolean | null;
  visited: boolean | null;
  answered_status: number | null;
  question_reward: number | null;
  time_ago: string | null;
  created_at: string | null;
  address: string | null;
  expires_at: string | null;
  joined: boolean | null;
  /**
   * `!registration_has_closed` is true for null as well, which would offer registration in an
   * unknown state. Compare with false where that matters.
   */
  registration_has_closed: boolean | null;
  count_participants: number | null;
  participants: UserPaginator;
}
export interface ArticlePaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Article>;
}
export type MeetupFilter = 'HOT' | 'RANDOM';
export type MeetupStatus = 'REGISTERING' | 'REGISTERED';
export interface Store {
  id: number;
  name: string | null;
  logo: string | null;
  location: StoreLocation | null;
}
export interface StorePaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Store>;
}
export interface StoreLocation {
  id: number;
  address: string | null;
}
export interface CreateStore {
  name: string;
  logo?: string | null;
  /**
   * Given flat here, but read back nested as `location?.address`, so a form that edits a store has
   * to translate between the two.
   */
  address?: string | null;
}
export interface Issue {
  id: number;
  title: string | null;
  background: string | null;
  user: User | null;
  issueCategory: IssueCategory | null;
  images: Array<Image>;
  status: number | null;
  hide: boolean | null;
  closed: boolean | null;
  isFollowed: boolean | null;
  isFirstIssue: boolean | null;
  isBestReply: boolean | null;
  /**
   * `bonus`, `amount`, `gold`, `reward` and `rewardAnswer` are all nullable numbers. The compiler
   * can't tell them apart, so check which one the query selects and the screen shows.
   */
  bonus: number | null;
  amount: number | null;
  gold: number | null;
  reward: number | null;
  rewardAnswer: number | null;
  count_likes: number | null;
  count_answers: number | null;
  end_time: string | null;
  created_at: string | null;
  updated_at: string | null;
}
export interface IssuePaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Issue>;
}
export interface IssueCategory {
  id: number;
  name: string | null;
}
export type IssueColumn = 'LATEST' | 'HOT';
export type UserType = 'ALL' | 'DOCTOR';
export interface Solution {
  id: number;
  issue: Issue | null;
  user: User | null;
  answer: string | null;
  /**
   * Bare addresses, not `Image` objects: there is no thumbnail, width or height, so a layout can't
   * know the size before loading.
   */
  image_urls: Array<string>;
  is_best: boolean | null;
  liked: boolean | null;
  count_likes: number | null;
  count_unlikes: number | null;
  count_comments: number | null;
  count_visits: number | null;
  comments: Array<Comment>;
  time_ago: string | null;
  created_at: string | null;
}
export interface SolutionPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Solution>;
}
export interface Baike {
  id: number;
  name: string | null;
  introduction: string | null;
  reason: string | null;
  information: string | null;
  clinical_feature: string | null;
  check: string | null;
  diagnosis: string | null;
  treatment: string | null;
  logo: string | null;
  isFollowed: boolean | null;
}
export interface BaikePaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Baike>;
}
export interface Audible {
  id: number;
  name: string | null;
  introduction: string | null;
  announcer: string | null;
  cover: string | null;
  type_names: string | null;
  /**
   * A number separate from the loaded page: `chapters.data` may hold fewer entries than this says.
   */
  count_chapters: number | null;
  is_over: boolean | null;
  updated_at: string | null;
  chapters: AudibleChapterPaginator;
}
export interface AudiblePaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Audible>;
}
export interface AudibleChapter {
  name: string | null;
  url: string | null;
}
export interface AudibleChapterPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<AudibleChapter>;
}
export interface Audio {
  id: number;
  user: User | null;
  name: string | null;
  url: string | null;
  duration: number | null;
  /**
   * Milliseconds by its name, while `duration` names no unit. Don't use one as a fallback for the
   * other without converting; `play_time` is text and no use for arithmetic.
   */
  duration_ms: number | null;
  play_time: string | null;
}
export interface AudioPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<Audio>;
}
export interface DimensionFigure {
  name: string | null;
  tips: string | null;
  value: string | null;
  style: string | null;
}
export interface App {
  id: number;
  name: string | null;
  icon_url: string | null;
  pack_name: string | null;
  co_name: string | null;
  data: AppFigures | null;
  /**
   * Apps within an app, never null. The query has to stop the nesting, since the type sets no
   * limit.
   */
  competitors: Array<App>;
}
export interface AppPaginator {
  paginatorInfo: PaginatorInfo;
  data: Array<App>;
}
export interface AppFigures {
  id: number;
  users_count: number | null;
}
export type ChapterSortOrderForAudibles = 'ASC' | 'DESC';
export type FollowType = 'users';
export type IssueReward = 'ALL';
export type MDRType = 'ALL';
export type MediaTypeEnum = 'MOVIE';
export type MovieCategory = 'ALL';
/**
 * The same two literals as `IssueColumn`, so the compiler accepts either for the other.
 * `MeetupFilter` shares 'HOT' but not 'LATEST'.
 */
export type PostOrderEnum = 'LATEST' | 'HOT';
export type PostType = 'ALL';
export type ScopesType = 'ALL';
export type TagVisibilityEnum = 'ALL';
