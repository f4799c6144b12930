// Made by `npm run codegen`. Don't edit.
import type { Context, Models } from './web/graphql';
/**
 * Picks the TypeScript shape that stands for a GraphQL type. If Models has a key of that name, its
 * type is taken and the literal fields are ignored; otherwise the fields apply. Were Models to map
 * Level to a server record, each Level below, as parent, result or nested field, would become that
 * record without a change here.
 */
type Model<Name extends string, Fields> = Name extends keyof Models ? Models[Name] : Fields;
/**
 * The signature shared by the resolvers below: parent, arguments, context. The result is the plain
 * value and not a promise of it. Undefined is accepted even for a field that excludes null, so the
 * compiler will not notice a resolver that leaves such a value out. Where the result is unknown |
 * null the union collapses to unknown, and any value passes.
 */
type Resolve<Parent, Args, Result> = (parent: Parent, args: Args, context: Context) => Result | undefined;
/**
 * Six figures are required so that a client can page without guessing. firstItem and lastItem may
 * be null or absent, which leaves room for a page without rows.
 */
export type PaginatorInfo = Model<'PaginatorInfo', { currentPage: number; hasMorePages: boolean; count: number; total: number; lastPage: number; perPage: number; firstItem?: number | null; lastItem?: number | null }>;
/**
 * Shared by OrderByClause and MovieOrder. Audible chapters have an enum of their own with the same
 * two values.
 */
export type SortOrder = 'ASC' | 'DESC';
/**
 * The column is a free string, so the type does not limit what a client may ask to sort by; the
 * resolver has to choose which names it knows. golds takes one such clause, comments a list of
 * them.
 */
export interface OrderByClause {
  column: string;
  order: SortOrder;
}
/**
 * Only id is required, so code that reads the literal shape must expect any other field to be
 * undefined. Lists such as roles may be left out but not set to null. Similar names are separate
 * fields with nothing tying them together: followers_count and count_followers, exchange_rate and
 * exchangeRate. Filling one does not fill the other. The type refers to itself through inviter,
 * vestAccounts, masterAccount and staffAccounts, so a client can walk from user to user.
 */
export type User = Model<'User', { id: number; account?: string | null; token?: string | null; uuid?: string | null; name?: string | null; avatar?: string | null; avatar_url?: string | null; gender?: number | null; roles?: Array<string>; is_admin?: boolean | null; verified_at?: string | null; auto_uuid_user?: boolean | null; auto_phone_user?: boolean | null; kelvoUser?: KelvoUser | null; profile?: UserProfile | null; level?: Level | null; exp?: number | null; next_level_exp?: number | null; gold?: number | null; ticket?: number | null; exchange_rate?: number | null; is_auditer?: boolean | null; wallet?: Wallet | null; withdraw_at?: string | null; withdrawToOptions?: Array<string>; withdrawInfo?: Array<WithdrawInfo>; inviteWithdrawInfo?: Array<WithdrawInfo>; today_withdraw_left?: number | null; has_reward_new_user?: boolean | null; is_bind_wechat?: boolean | null; force_alert?: boolean | null; today_contributes?: number | null; week_contributes?: number | null; today_new_questions_count?: number | null; today_left_questions_count?: number | null; video_duration?: number | null; explanation_video_duration?: number | null; share_spider_status?: number | null; follow_users_count?: number | null; followers_count?: number | null; followed_user_status?: boolean | null; is_black_user?: boolean | null; question_count?: number | null; correct_count?: number | null; transaction_sum_amount?: number | null; rank?: number | null; unread_notifications_count?: number | null; unread_comment_notifications_count?: number | null; unread_user_follow_notifications_count?: number | null; unread_like_notifications_count?: number | null; unread_notices_count?: number | null; unread_messages_count?: number | null; unread_withdraw_notifications_count?: number | null; answer_time_of_day?: number | null; answer_count_of_day?: number | null; answer_correct_partition_of_day?: string | null; answers_time_count?: number | null; answer_count?: number | null; answer_correct_partition?: string | null; questions?: QuestionPaginator; contributes?: ContributePaginator; answerHistories?: AnswerHistoryPaginator; phone?: string | null; title_phone?: string | null; balance?: number | null; exchangeRate?: number | null; total_contributes?: number | null; age?: number | null; gender_msg?: string | null; birthday_msg?: string | null; introduction?: string | null; background?: string | null; count_likes?: number | null; count_articles?: number | null; count_posts?: number | null; count_followers?: number | null; count_followings?: number | null; count_favorites?: number | null; followed_status?: boolean | null; parent_id?: number | null; role?: string | null; inviter?: User | null; vestAccounts?: Array<User>; masterAccount?: User | null; staffAccounts?: Array<User>; tags?: TagPaginator; unread_comments?: number | null; unread_likes?: number | null; unread_follows?: number | null; unread_others?: number | null; unread_tips?: number | null; unread_chat?: number | null }>;
/**
 * The usual page shape: rows in data, figures in paginatorInfo. Both may be absent from the
 * object, but neither may be null, so an empty page carries an empty array.
 */
export type UserPaginator = Model<'UserPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<User> }>;
/**
 * Repeats introduction, age and total_contributes from User. A client may ask for either place, so
 * the two should be filled from the same source.
 */
export type UserProfile = Model<'UserProfile', { id: number; introduction?: string | null; birthday?: string | null; age?: number | null; sub_name?: string | null; total_contributes?: number | null; posts_count?: number | null; questions_count?: number | null; answers_count?: number | null; answers_count_today?: number | null }>;
/**
 * id and level are two required numbers. Nothing here says that they are equal, so one must not
 * stand in for the other.
 */
export type Level = Model<'Level', { id: number; level: number; name?: string | null; exp?: number | null; ticket_max?: number | null }>;
export type KelvoUser = Model<'KelvoUser', { id: number; name?: string | null; account?: string | null }>;
/**
 * owned and progress are numbers, not booleans. Two icon addresses travel together, so the client
 * can choose between them.
 */
export type MedalRecord = Model<'MedalRecord', { id: number; name_cn?: string | null; introduction?: string | null; done_icon_url?: string | null; undone_icon_url?: string | null; owned?: number | null; progress?: number | null }>;
/**
 * Passed to usersByRank, where it is required.
 */
export type RankType = 'DOUBLE_HIT_ANSWER' | 'TOTAL_WITHDRAW';
export type BlackType = 'USER';
/**
 * Wraps the user instead of being one, and blackUser may be null, so a reader must expect an entry
 * without a user.
 */
export type Black = Model<'Black', { id: number; blackUser?: User | null }>;
/**
 * Returned by userBlacks. showUserBlock answers with a UserPaginator instead, so the two lists
 * differ in the shape of their rows.
 */
export type BlackPaginator = Model<'BlackPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Black> }>;
export type InitModule = Model<'InitModule', { id: number; JDJR?: string | null }>;
/**
 * Returned by both sendVerificationCode and sendVerifyCode. code may be null, so an answer need
 * not contain it.
 */
export type VerificationCode = Model<'VerificationCode', { id: number; user?: User | null; code?: string | null; channel?: string | null; surplus_second?: number | null }>;
/**
 * Wider than verifyType: it also covers a password reset and a change of user details.
 */
export type VerificationAction = 'USER_LOGIN' | 'RESET_PASSWORD' | 'USER_INFO_CHANGE';
/**
 * A separate enum with a single value. A function written for VerificationAction accepts it, but
 * not the other way round.
 */
export type verifyType = 'USER_LOGIN';
/**
 * The common result of the mutations that bind an outside account. oauth_type is a plain string
 * here, so a stored value outside OAuthType can still be returned.
 */
export type OAuthBinding = Model<'OAuthBinding', { id: number; oauth_id?: string | null; oauth_type?: string | null; user?: User | null }>;
/**
 * Upper case, unlike the lower-case Platform and WithdrawPlatformEnum; a comparison between them
 * needs a conversion.
 */
export type OAuthType = 'ALIPAY' | 'WECHAT';
/**
 * Both fields are required once the input is given, but bindOAuth lets the whole input be null, so
 * that check comes first.
 */
export interface bindOAuthInput {
  code: string;
  oauth_type: OAuthType;
}
/**
 * Argument of setUserInfo. gender is a number here and a string in updateUserInfo, so the two
 * inputs cannot be passed to the same code without a conversion.
 */
export interface UserInfo {
  gender?: number | null;
  introduction?: string | null;
  birthday?: string | null;
  age?: number | null;
}
/**
 * Argument of updateUserInfo. Unlike UserInfo it can carry a name, and it has no age. An absent
 * field and a null one are both allowed, and the resolver decides whether they mean the same.
 */
export interface updateUserInfo {
  gender?: string | null;
  name?: string | null;
  birthday?: string | null;
  introduction?: string | null;
}
/**
 * The coordinates are required and come as numbers; the address is optional text.
 */
export interface LocationInfo {
  latitude: number;
  longitude: number;
  address?: string | null;
}
/**
 * Has id as its one required field. The picture, video and explanation may be null, while
 * selection_array and audits may be absent but not null. status is a number here, in contrast to
 * the boolean status of AuditRecord. count, correct_count and wrong_count are independent fields,
 * so whoever fills them has to keep the sum right.
 */
export type QuestionRecord = Model<'QuestionRecord', { id: number; description?: string | null; answer?: string | null; selection_array?: Array<QuestionOption>; status?: number | null; submit?: number | null; remark?: string | null; type?: string | null; image?: Image | null; video?: VideoFile | null; explanation?: Explanation | null; category?: Category | null; user?: User | null; gold?: number | null; ticket?: number | null; count?: number | null; correct_count?: number | null; wrong_count?: number | null; accepted_count?: number | null; declined_count?: number | null; liked?: boolean | null; count_likes?: number | null; count_comments?: number | null; favorite_status?: boolean | null; audits?: Array<AuditRecord>; audit_tip?: AuditTip | null; created_at?: string | null }>;
/**
 * Used by questionsSearch and by User.questions; the other question lists in Query are plain
 * arrays.
 */
export type QuestionPaginator = Model<'QuestionPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<QuestionRecord> }>;
/**
 * The keys are capitalised and both required. An object with lower-case text and value does not
 * fit.
 */
export type QuestionOption = Model<'QuestionOption', { Text: string; Value: string }>;
/**
 * Text, pictures and video are independent of each other, so an explanation may consist of any mix
 * of them.
 */
export type Explanation = Model<'Explanation', { id: number; content?: string | null; images?: Array<Image>; video?: VideoFile | null }>;
/**
 * Joins a question with the time and result of answering it. question may be null, so a row can
 * outlive the question it names.
 */
export type AnswerHistory = Model<'AnswerHistory', { id: number; question?: QuestionRecord | null; created_at?: string | null; time?: number | null; correct_count?: number | null }>;
/**
 * Used for User.answerHistories. wrongAnswers returns the same rows as a plain array.
 */
export type AnswerHistoryPaginator = Model<'AnswerHistoryPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<AnswerHistory> }>;
/**
 * Has no id, so a client cache cannot tell two of these apart by one. The category travels beside
 * the list of explanations.
 */
export type ForkQuestion = Model<'ForkQuestion', { forkExplanations?: Array<ForkExplanation>; category?: Category | null }>;
export type ForkExplanation = Model<'ForkExplanation', { answer?: string | null; cover?: string | null }>;
/**
 * Belongs to a question's audits and is the result of the audit mutation. Its boolean status has
 * three readings: true, false and null.
 */
export type AuditRecord = Model<'AuditRecord', { id: number; user?: User | null; status?: boolean | null; question?: QuestionRecord | null }>;
export type AuditTip = Model<'AuditTip', { title?: string | null; body?: string | null }>;
/**
 * The two counts are required even when the questions are left out, so a resolver has to work them
 * out in any case.
 */
export type AuditTest = Model<'AuditTest', { officialQuestionsCount: number; categoryQuestionsCount: number; questions?: Array<QuestionRecord> }>;
/**
 * Order for User.questions, where leaving it out is allowed and a default is needed.
 */
export type QuestionOrderEnum = 'ANSWERS_COUNT' | 'CREATED_AT';
/**
 * One lower-case value, next to an upper-case order enum on the same field; the strings have to
 * match exactly.
 */
export type QuestionFilterEnum = 'publish';
/**
 * The score is a word and not a number, so 'THREE' has to be mapped before any sum is made. The
 * score argument of audit, by contrast, is numeric.
 */
export type QuestionScoreEnum = 'ONE' | 'TWO' | 'THREE' | 'FOUR' | 'FIVE';
/**
 * One answer of a batch. testAnswers and testAnswerReward take the same list, so both can share
 * one check.
 */
export interface TestAnswer {
  question_id: number;
  answer: string;
}
/**
 * The input twin of QuestionOption. Inputs are plain interfaces without Model, because they arrive
 * from the client and are not server records.
 */
export interface QuestionOptionInput {
  Value: string;
  Text: string;
}
/**
 * Every field is optional, so the type guarantees nothing about a new question: the resolver has
 * to check for a description, options and answers itself. Options and answers come as arrays.
 * Pictures are strings, while video, audio and explanation are given by numeric id.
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
/**
 * Differs from CreateQuestion in that answers is a single string and not an array, and there is no
 * category. Shared code has to bring both forms together.
 */
export interface CreateVideoQuestion {
  description?: string | null;
  selections?: Array<QuestionOptionInput> | null;
  answers?: string | null;
  video_id?: number | null;
}
/**
 * Refers to itself through children, so a tree can be read in one query. is_official is a number
 * while can_audit is a boolean. answers_count and answer_count are two different fields, as are
 * can_audit and user_can_audit. Likes and dislikes have separate flags and counts.
 */
export type Category = Model<'Category', { id: number; name?: string | null; icon?: string | null; logo?: string | null; description?: string | null; tips?: string | null; is_official?: number | null; questions_count?: number | null; answers_count?: number | null; answer_count?: number | null; user_correct_count?: number | null; min_answer_correct?: number | null; can_audit?: boolean | null; user_can_audit?: boolean | null; user_can_submit?: boolean | null; children?: Array<Category>; is_liked?: boolean | null; count_likes?: number | null; is_notliked?: boolean | null; count_notlikes?: number | null; count_comments?: number | null; count?: number | null; parent_id?: number | null; status?: number | null; user_id?: number | null; created_at?: string | null; followed?: boolean | null; count_follows?: number | null; count_articles?: number | null; count_recipes?: number | null; posts?: PostPaginator; issues?: IssuePaginator; audios?: AudioPaginator }>;
export type CategoryPaginator = Model<'CategoryPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Category> }>;
/**
 * A single value, required by categoriesType.
 */
export type CategoryType = 'FORK_QUESTION';
/**
 * subTags holds tags and subTagCategories holds categories. categories is a page, whereas the
 * field of the same name on CategoryTag is a plain array.
 */
export type Tag = Model<'Tag', { id: number; name?: string | null; tips?: string | null; subTags?: Array<Tag>; subTagCategories?: Array<Category>; categories?: CategoryPaginator; count_plays?: number | null; count_posts?: number | null; count_views?: number | null; posts?: PostPaginator }>;
export type TagPaginator = Model<'TagPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Tag> }>;
/**
 * Required by tags, so there is no unfiltered list of them.
 */
export type TagFilterEnum = 'HOMEPAGE' | 'HOT';
/**
 * A lighter tag with its categories inline, returned by tagsCategory.
 */
export type CategoryTag = Model<'CategoryTag', { id: number; name?: string | null; categories?: Array<Category> }>;
export type CategoryTagPaginator = Model<'CategoryTagPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<CategoryTag> }>;
/**
 * winner and rival may be null, which leaves room for a game that is undecided or has no second
 * player. The scores sit one level down in data.
 */
export type Game = Model<'Game', { id: number; status?: string | null; reward?: number | null; winner?: User | null; data?: GameData | null; end_at?: string | null; robot_odds?: number | null; rival?: User | null }>;
/**
 * Wraps the list of scores; a game without data and one with an empty list are different answers.
 */
export type GameData = Model<'GameData', { scores?: Array<GameScore> }>;
/**
 * Names the player by id and not as a User, so the client matches it against the players it
 * already knows. submit_at may be null.
 */
export type GameScore = Model<'GameScore', { user_id: number; score: number; submit_at?: string | null }>;
/**
 * Both parts may be null, so a search can be answered before a game exists.
 */
export type GameMatch = Model<'GameMatch', { user?: User | null; game?: Game | null }>;
/**
 * in_game is null when there is no running game to report.
 */
export type UserGame = Model<'UserGame', { user?: User | null; online_status?: string | null; online_at?: string | null; in_game?: RunningGame | null }>;
/**
 * Gives the time left in milliseconds beside start and end as strings, so a client need not rely
 * on its own clock.
 */
export type RunningGame = Model<'RunningGame', { surplus_ms?: number | null; created_at?: string | null; end_at?: string | null }>;
/**
 * Result of offlineGame. UserGame carries the same two online fields for another user.
 */
export type OnlineState = Model<'OnlineState', { id: number; online_at?: string | null; online_status?: string | null }>;
/**
 * Amounts of gold, tickets and contribution, with a second set ending in _high. Each may be null,
 * so a reward that gives one kind need not claim a zero for the others. It serves the reward
 * mutations, tasks and notifications alike.
 */
export type RewardInfo = Model<'RewardInfo', { gold?: number | null; ticket?: number | null; contribute?: number | null; gold_high?: number | null; ticket_high?: number | null; contribute_high?: number | null }>;
/**
 * Reasons a client may name when it asks for a reward. These strings are the contract with the
 * client, so a changed spelling breaks the match. hasReward takes the same enum under the argument
 * name remark.
 */
export type RewardEnum = 'VIDEO_PLAY_REWARD' | 'DOUBLE_SIGNIN_REWARD' | 'SUCCESS_ANSWER_VIDEO_REWARD' | 'FAIL_ANSWER_VIDEO_REWARD' | 'AUDIT_REWAERD_VIDEO_CLICK' | 'AUDIT_REWAERD_VIDEO_WATCH' | 'DRAW_FEED_ADVIDEO_REWARD' | 'CLICK_DRAW_FEED' | 'SIGNIN_VIDEO_REWARD' | 'WATCH_REWARD_VIDEO' | 'NEW_USER_REWARD' | 'NEW_YEAR_REWARD';
/**
 * Its fields end in _reward, so it does not fit where a RewardInfo is expected.
 */
export type TimeReward = Model<'TimeReward', { gold_reward?: number | null; ticket_reward?: number | null; contribute_reward?: number | null }>;
/**
 * One value, optional in timeReward, so leaving it out needs a meaning.
 */
export type TimeRewardEnum = 'HOUR_REWARD';
export type RewardType = 'VIDEO';
/**
 * Both fields are optional and reported by the client. A reward based on watch_duration rests on a
 * number the server has not measured.
 */
export interface videoPlayReport {
  post_id?: number | null;
  watch_duration?: number | null;
}
/**
 * time_unix is required while the text form may be null. next_time_hour_reward may be absent, but
 * null is not part of its type.
 */
export type SystemConfig = Model<'SystemConfig', { time?: string | null; time_unix: number; next_time_hour_reward?: ServerTime; modules?: ConfigModules | null }>;
/**
 * The same pair of text and number as in SystemConfig, as a type of its own.
 */
export type ServerTime = Model<'ServerTime', { time?: string | null; time_unix: number }>;
/**
 * Settings by module; game is the one module listed, and it may be null.
 */
export type ConfigModules = Model<'ConfigModules', { game?: GameConfig | null }>;
/**
 * Losses and the matching time as numbers, the latter in milliseconds according to its suffix.
 */
export type GameConfig = Model<'GameConfig', { status?: number | null; ticket_loss?: number | null; gold_loss?: number | null; match_time_ms?: number | null }>;
/**
 * The amount comes with both a type and a reason, two free strings with no enum behind them.
 */
export type ContributeRecord = Model<'ContributeRecord', { id: number; time?: string | null; type?: string | null; reason?: string | null; amount?: number | null }>;
export type ContributePaginator = Model<'ContributePaginator', { paginatorInfo?: PaginatorInfo; data?: Array<ContributeRecord> }>;
/**
 * Has no id. balance stands beside the change in gold, so each row shows the state next to the
 * movement.
 */
export type GoldRecord = Model<'GoldRecord', { gold?: number | null; balance?: number | null; remark?: string | null; created_at?: string | null; time_ago?: string | null }>;
export type GoldPaginator = Model<'GoldPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<GoldRecord> }>;
/**
 * Combines the task itself with one user's progress on it: assignment_status and
 * assignment_progress depend on who asks, name and icon do not. reward_info, review_flow, resolve
 * and collection are nested objects and may be null.
 */
export type TaskRecord = Model<'TaskRecord', { id: number; name?: string | null; description?: string | null; details?: string | null; icon?: string | null; group?: string | null; type?: string | null; assignment_status?: number | null; assignment_progress?: number | null; progress_details?: string | null; reward_info?: RewardInfo | null; review_flow?: ReviewFlow | null; next_reward_video_time?: number | null; resolve?: TaskResolve | null; collection?: Collection | null }>;
export type ReviewFlow = Model<'ReviewFlow', { id: number; name?: string | null }>;
/**
 * Holds just the label for submitting; TaskRecord.resolve is an ordinary field of this type and
 * has nothing to do with the Resolve function type above.
 */
export type TaskResolve = Model<'TaskResolve', { submit_name?: string | null }>;
export type TaskType = 'All';
/**
 * Built like CheckInCalendar but with other field names: signs here, checks there. An object made
 * for one does not fill the other.
 */
export type SignInCalendar = Model<'SignInCalendar', { today_signed?: boolean | null; keep_signin_days?: number | null; signs?: Array<SignIn> }>;
/**
 * Even id may be null, so a day without a stored sign-in can still stand in the calendar. It has a
 * contribute_reward, which CheckIn lacks.
 */
export type SignIn = Model<'SignIn', { id?: number | null; year?: number | null; date?: string | null; created_at?: string | null; signed?: boolean | null; gold_reward?: number | null; contribute_reward?: number | null; reward_rate?: number | null }>;
/**
 * The counterpart for check-ins, returned by checkIns.
 */
export type CheckInCalendar = Model<'CheckInCalendar', { today_checked?: boolean | null; keep_checkin_days?: number | null; checks?: Array<CheckIn> }>;
/**
 * Carries keep_checkin_days on the day itself as well as on the calendar, so the mutation that
 * returns a single day can report the run too.
 */
export type CheckIn = Model<'CheckIn', { id?: number | null; year?: number | null; date?: string | null; created_at?: string | null; checked?: boolean | null; gold_reward?: number | null; reward_rate?: number | null; keep_checkin_days?: number | null }>;
/**
 * statusString is ready-made text; LuckyUser has a numeric status instead.
 */
export type LuckyDraw = Model<'LuckyDraw', { id: number; statusString?: string | null }>;
/**
 * countdown and signUp describe the draw for the person asking, while data lists its entries.
 */
export type LuckyDrawInfo = Model<'LuckyDrawInfo', { countdown?: number | null; signUp?: boolean | null; data?: Array<LuckyDrawEntry> }>;
export type LuckyDrawEntry = Model<'LuckyDrawEntry', { name?: string | null; process?: number | null }>;
export type LuckyUser = Model<'LuckyUser', { id: number; status?: number | null; amount?: number | null }>;
/**
 * An id is all that is returned, enough to confirm that the share was recorded.
 */
export type Share = Model<'Share', { id: number }>;
/**
 * Mixed-case values; 'InCome' has to match letter for letter.
 */
export type SharedType = 'Post' | 'Question' | 'Category' | 'InCome';
/**
 * Shared by the two mutations for ad clicks. The amount and the message may both be null.
 */
export type AdClick = Model<'AdClick', { id: number; created_at?: string | null; amount?: number | null; message?: string | null }>;
export type TrackEvent = Model<'TrackEvent', { id: number }>;
/**
 * One type for several wallets, told apart by a string. platforms and bind_platforms have the same
 * shape but are separate fields. Total, available and today's amounts are independent numbers, so
 * a withdrawal has to be reflected in each of them. The fields starting with center_ sit on the
 * same type and may be null for a wallet that has no use for them.
 */
export type Wallet = Model<'Wallet', { id: number; type?: string | null; real_name?: string | null; pay_account?: string | null; pay_info_change_count?: number | null; balance?: number | null; available_balance?: number | null; total_withdraw_amount?: number | null; today_withdraw_amount?: number | null; today_withdraw_left?: number | null; platforms?: Platforms | null; bind_platforms?: Platforms | null; center_total_withdraw?: number | null; center_pending_settlement_income?: number | null; center_yesterday_income?: number | null; withdraws?: WithdrawPaginator }>;
/**
 * One nullable string per payment platform, so a platform without an account is simply null.
 */
export type Platforms = Model<'Platforms', { alipay?: string | null; wechat?: string | null; qq?: string | null }>;
/**
 * to_platform is a plain string, so old or unusual values can be shown although the creating
 * mutations accept just their enums. biz_no and trade_no are two separate numbers, both optional.
 */
export type WithdrawRecord = Model<'WithdrawRecord', { id: number; status?: number | null; amount?: number | null; to_platform?: string | null; to_account?: string | null; remark?: string | null; biz_no?: string | null; trade_no?: string | null; created_at?: string | null; updated_at?: string | null }>;
export type WithdrawPaginator = Model<'WithdrawPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<WithdrawRecord> }>;
/**
 * Describes an amount on offer, with colours and texts for its button. disable is a negative flag:
 * true means that it cannot be chosen. rule, leftTime and needContributes carry the conditions.
 */
export type WithdrawInfo = Model<'WithdrawInfo', { amount?: number | null; tips?: string | null; description?: string | null; fontColor?: string | null; bgColor?: string | null; disable?: boolean | null; rule?: string | null; leftTime?: number | null; needContributes?: number | null; platform?: string | null; type?: string | null }>;
/**
 * Pairs one platform with one offer, in contrast to the bare list from getWithdrawAmountList.
 */
export type WithdrawOption = Model<'WithdrawOption', { platform?: string | null; withdrawInfo?: WithdrawInfo | null }>;
/**
 * Wider than Platform, which has two of these values. A value taken from here has to be narrowed
 * before it is passed to code written for the other.
 */
export type WithdrawPlatformEnum = 'wechat' | 'alipay' | 'qq' | 'jdjr' | 'kelvo';
/**
 * Serves both to create a withdrawal and to filter transactionDetails.
 */
export type WithdrawType = 'FIXED_AMOUNT' | 'RANDOM_AMOUNT' | 'SUB' | 'WITHDRAW';
/**
 * Carries a name without an account; walletInput has both.
 */
export interface WalletInfo {
  real_name?: string | null;
}
export interface walletInput {
  real_name?: string | null;
  pay_account?: string | null;
}
/**
 * The lower-case pair for withdrawals. TradingPlatform has the same two names in upper case for
 * payments, so the strings never compare as equal.
 */
export type Platform = 'alipay' | 'wechat';
export type TradingPlatform = 'ALIPAY' | 'WECHAT';
/**
 * A payment into the app, with status as a number and platform as free text.
 */
export type Recharge = Model<'Recharge', { id: number; user?: User | null; title?: string | null; trade_no?: string | null; status?: number | null; amount?: number | null; platform?: string | null; created_at?: string | null; updated_at?: string | null }>;
export type RechargePaginator = Model<'RechargePaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Recharge> }>;
/**
 * One signature per platform, each nullable, and a trade number shared by them. The upper-case
 * keys follow the values of TradingPlatform.
 */
export type RechargeSignature = Model<'RechargeSignature', { ALIPAY?: string | null; WECHAT?: string | null; trade_no?: string | null }>;
/**
 * Has no id but links back to its wallet. CenterTransaction has an id and names two users instead.
 */
export type TransactionDetail = Model<'TransactionDetail', { type?: string | null; amount?: number | null; balance?: number | null; remark?: string | null; wallet?: Wallet | null; status?: number | null; created_at?: string | null }>;
export type TransactionDetailPaginator = Model<'TransactionDetailPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<TransactionDetail> }>;
/**
 * fromUser and toUser may each be null, so a movement with one known side fits as well.
 */
export type CenterTransaction = Model<'CenterTransaction', { id: number; type?: string | null; remark?: string | null; status?: number | null; amount?: number | null; balance?: number | null; fromUser?: User | null; toUser?: User | null; created_at?: string | null; updated_at?: string | null }>;
export type CenterTransactionPaginator = Model<'CenterTransactionPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<CenterTransaction> }>;
/**
 * Sums up a user's invitations: the code to pass on, the stage reached, and today's income split
 * into total and bonuses. id is the one required field, so a user who has invited nobody can be
 * described with nulls.
 */
export type UserInvitation = Model<'UserInvitation', { id: number; invite_code?: string | null; invite_slogan?: string | null; invitations_success_count?: number | null; stage?: InvitationStage | null; wallet?: InvitationWallet | null; invite_progress?: number | null; today_invitation_income?: number | null; today_apprentice_bonus?: number | null; today_secondary_apprentice_bonus?: number | null; self_is_invited?: boolean | null }>;
/**
 * reward_rate and amount are plain numbers; the type does not say whether a rate is a fraction or
 * a percentage, so check where it is filled before using it in a sum.
 */
export type InvitationStage = Model<'InvitationStage', { id: number; name?: string | null; reward_rate?: number | null; amount?: number | null }>;
/**
 * A reduced wallet with its balance alone; it is not assignable to code that needs the rest of
 * Wallet's fields.
 */
export type InvitationWallet = Model<'InvitationWallet', { id: number; balance?: number | null }>;
/**
 * Names two users, user and invitedUser, either of which may be null.
 */
export type Invitation = Model<'Invitation', { id: number; invited_in?: string | null; invitedUser?: User | null; user?: User | null; reward_amount?: number | null }>;
export type InvitationPaginator = Model<'InvitationPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Invitation> }>;
/**
 * The filter that invitations requires. The three values are alternatives, so one request gives
 * one kind.
 */
export type InvitationStatusFilter = 'ACTIVE' | 'SECONDARY_APPRENTICE' | 'INACTIVE';
/**
 * Offers the amount twice, as a number and as formatted text. Sums belong on the number.
 */
export type Transaction = Model<'Transaction', { id: number; amount?: number | null; formated_amount?: string | null; balance?: number | null; remark?: string | null; created_at?: string | null }>;
export type TransactionPaginator = Model<'TransactionPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Transaction> }>;
/**
 * One nullable field per kind of thing that can be liked. A reader finds the target by looking for
 * the one that is set; no field names the kind.
 */
export type LikeRecord = Model<'LikeRecord', { id: number; user?: User | null; question?: QuestionRecord | null; post?: Post | null; comment?: Comment | null; article?: Article | null; isLiked?: boolean | null; created_at?: string | null }>;
export type LikePaginator = Model<'LikePaginator', { paginatorInfo?: PaginatorInfo; data?: Array<LikeRecord> }>;
/**
 * Lower-case plural names. LikeType covers similar things in upper-case singular, and toggleLike
 * accepts either, so a resolver has to bring 'posts' and 'POST' together.
 */
export type LikableEnumType = 'questions' | 'posts' | 'videos' | 'comments' | 'categories';
export type LikeType = 'QUESTION' | 'VIDEO' | 'ARTICLE' | 'COMMENT' | 'POST';
export type NotLikeRecord = Model<'NotLikeRecord', { id: number }>;
/**
 * Narrower than the likable kinds: just posts and categories can be disliked this way.
 */
export type NotLikableEnumType = 'posts' | 'categories';
/**
 * Like LikeRecord, it holds one nullable field per kind of target, here for questions, movies and
 * articles.
 */
export type FavoriteRecord = Model<'FavoriteRecord', { id: number; question?: QuestionRecord | null; movie?: Movie | null; article?: Article | null; favorited?: boolean | null; created_at?: string | null }>;
export type FavoritePaginator = Model<'FavoritePaginator', { paginatorInfo?: PaginatorInfo; data?: Array<FavoriteRecord> }>;
/**
 * Contains both 'MOVIE' and 'movies' as distinct values. Code that switches on this enum has to
 * treat them as one kind or a client using the other spelling gets no match.
 */
export type FavorableEnum = 'QUESTION' | 'MOVIE' | 'ARTICLE' | 'POST' | 'movies';
/**
 * Can stand for following a person, a category or something else: the target sits in the one
 * matching field. follow_user and people are two separate fields of type User.
 */
export type Follow = Model<'Follow', { id: number; user?: User | null; follow_user?: User | null; created_at?: string | null; name?: string | null; isFollowed?: boolean | null; people?: User | null; category?: Category | null; baike?: Baike | null; collection?: Collection | null }>;
export type FollowPaginator = Model<'FollowPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Follow> }>;
/**
 * One value for now, required by followToggle and optional in the follow lists.
 */
export type FollowedEnumType = 'users';
/**
 * Has a field for a question but none for the other reportable kinds, so a report on a post or
 * comment shows its reason and not its target.
 */
export type ReportRecord = Model<'ReportRecord', { id: number; reason?: string | null; created_at?: string | null; user?: User | null; question?: QuestionRecord | null }>;
/**
 * Used by report. createReport has its own lower-case ReportType.
 */
export type ReportableEnum = 'QUESTION' | 'POST' | 'COMMENT' | 'USER';
/**
 * Singular and plural forms stand side by side: 'user' and 'users', 'post' and 'posts'. Both
 * spellings can arrive, so they need the same handling.
 */
export type ReportType = 'articles' | 'comments' | 'users' | 'user' | 'post' | 'posts';
/**
 * Serves two styles of client: content, replies and comments_count beside body, comments and
 * count_replies. Each name is resolved on its own. reply points to another comment and so does
 * parent_comment, so a thread can be followed upwards as well as down.
 */
export type Comment = Model<'Comment', { id: number; content?: string | null; user?: User | null; liked?: boolean | null; count_likes?: number | null; time_ago?: string | null; comments_count?: number | null; replies?: CommentPaginator; reply?: Comment | null; rank?: number | null; images?: Array<Image>; parent_comment?: Comment | null; feedback?: FeedbackRecord | null; question?: QuestionRecord | null; body?: string | null; commentable_id?: number | null; likes?: number | null; is_accept?: boolean | null; count_replies?: number | null; comments?: CommentPaginator }>;
export type CommentPaginator = Model<'CommentPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Comment> }>;
/**
 * The places a comment can be written to through createComment. CommentType adds comments and
 * articles.
 */
export type CommentTableEnum = 'posts' | 'questions' | 'categories' | 'movies' | 'feedbacks' | 'videos';
/**
 * Used by addComment, where it is required, and by the commentable_type argument of comments,
 * where it is not.
 */
export type CommentType = 'comments' | 'posts' | 'questions' | 'categories' | 'movies' | 'feedbacks' | 'videos' | 'articles';
/**
 * comments is a plain array here and a page on Comment, so a long discussion is better read
 * through the comments query. publish_comments_count and count_comment are separate fields.
 */
export type FeedbackRecord = Model<'FeedbackRecord', { id: number; title?: string | null; content?: string | null; hot?: number | null; publish_comments_count?: number | null; time_ago?: string | null; images?: Array<Image>; user?: User | null; contact?: string | null; status_msg?: string | null; created_at?: string | null; comments?: Array<Comment>; count_comment?: number | null }>;
export type FeedbackPaginator = Model<'FeedbackPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<FeedbackRecord> }>;
/**
 * count may be null, so the list of types can be given without counting the feedback.
 */
export type FeedbackType = Model<'FeedbackType', { id: number; name?: string | null; count?: number | null }>;
/**
 * Describes short video posts and longer articles with one shape. A post may have a video, images,
 * audio or none of them. is_ad and ad_type mark advertisements, spider is set for an imported
 * post, and collection and collections are separate fields, one link and one list.
 */
export type Post = Model<'Post', { id: number; description?: string | null; content?: string | null; user?: User | null; video?: VideoFile | null; movie?: Movie | null; spider?: Spider | null; liked?: boolean | null; count_likes?: number | null; count_comments?: number | null; is_ad?: boolean | null; ad_type?: string | null; created_at?: string | null; status?: number | null; cover?: string | null; media_type?: string | null; images?: Array<Image>; audio?: Audio | null; tag_names?: Array<string>; categories?: Array<Category>; collection?: Collection | null; collections?: Array<Collection>; meetup?: Article | null; current_episode?: number | null; count_visits?: number | null; review_id?: number | null; review_day?: number | null }>;
export type PostPaginator = Model<'PostPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Post> }>;
/**
 * status is a free string here. The error or success text goes into remark, so status can be
 * compared without parsing it.
 */
export type Spider = Model<'Spider', { id: number; status?: string | null; source_url?: string | null; title?: string | null; reward?: number | null; remark?: string | null }>;
/**
 * path, url and thumbnail are three separate strings, any of which may be null; width and height
 * may be missing too, so a layout cannot rely on them.
 */
export type Image = Model<'Image', { id: number; path?: string | null; url?: string | null; thumbnail?: string | null; width?: number | null; height?: number | null }>;
/**
 * json is unknown, so its content has to be checked before use. cover, cover_url and dynamic_cover
 * are independent, and size and rotation occur both here and in info.
 */
export type VideoFile = Model<'VideoFile', { id: number; url?: string | null; path?: string | null; cover?: string | null; width?: number | null; height?: number | null; rotate?: number | null; duration?: number | null; is_ad_video?: boolean | null; question?: QuestionRecord | null; dynamic_cover?: string | null; cover_url?: string | null; isHd?: boolean | null; json?: unknown | null; info?: VideoInfo | null }>;
export type VideoInfo = Model<'VideoInfo', { width?: number | null; height?: number | null; rotate?: number | null; covers?: Array<string> }>;
/**
 * One nullable field for each kind that can be visited, as in LikeRecord.
 */
export type Visit = Model<'Visit', { id: number; duration?: number | null; article?: Article | null; post?: Post | null; diagram?: Diagram | null }>;
export type VisitPaginator = Model<'VisitPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Visit> }>;
export type Diagram = Model<'Diagram', { id: number; title?: string | null; description?: string | null; content?: string | null; cover?: string | null; poster?: string | null; count_visits?: number | null; episodes?: DiagramEpisodePaginator; user?: User | null }>;
/**
 * Has the page figures but no data, so a client can learn the number of episodes and not read them
 * here.
 */
export type DiagramEpisodePaginator = Model<'DiagramEpisodePaginator', { paginatorInfo?: PaginatorInfo }>;
export type SniffedLink = Model<'SniffedLink', { id: number; url?: string | null; movie?: Movie | null }>;
/**
 * Names a visited thing by type and id. The type is a plain string, not VisitType, so unknown
 * values get past the compiler.
 */
export interface VisisIds {
  type: string;
  id: number;
}
/**
 * Only the post's id is required. What the viewer did with it is optional, so an absent flag has
 * to count as not reported.
 */
export interface userPostData {
  post_id: number;
  watch_duration?: number | null;
  is_click_author?: boolean | null;
  is_like?: boolean | null;
}
/**
 * Lower-case table names, whereas VisitType uses upper-case kinds that do not overlap with these.
 */
export type VisitTableEnum = 'articles' | 'posts';
export type VisitType = 'COLLECTION' | 'MOVIE' | 'DIAGRAM';
/**
 * Narrows a list of posts. Since the argument may be left out, a missing filter needs the same
 * care as 'all'.
 */
export type PostFilter = 'all' | 'spider';
export type HotKeywordType = 'SEARCH';
/**
 * year is a string although score and hits are numbers, so sorting by it compares text. The
 * last_watch fields depend on the viewer. description and introduction, and country and region,
 * are separate fields that a client may ask for in place of each other.
 */
export type Movie = Model<'Movie', { id: number; name?: string | null; description?: string | null; introduction?: string | null; cover?: string | null; data?: Array<MovieEpisode>; count_series?: number | null; year?: string | null; country?: string | null; region?: string | null; lang?: string | null; producer?: string | null; actors?: string | null; type?: string | null; style?: string | null; score?: number | null; hits?: number | null; user?: User | null; favorited?: boolean | null; last_watch_series?: number | null; last_watch_progress?: string | null; created_at?: string | null; movie_key?: string | null; state?: string | null; count_comments?: number | null; count_favorites?: number | null }>;
export type MoviePaginator = Model<'MoviePaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Movie> }>;
/**
 * The movie list's own sort clause: it says field where OrderByClause says column. The name is
 * free text here as well.
 */
export interface MovieOrder {
  field: string;
  order: SortOrder;
}
/**
 * A name and an address without an id, so an episode is known by its place in the movie's data.
 * That is why watch progress stores a series_index.
 */
export type MovieEpisode = Model<'MovieEpisode', { name?: string | null; url?: string | null }>;
/**
 * progress is a string, as in saveWatchProgress, so it can be handed back as it came.
 */
export type MovieWatchRecord = Model<'MovieWatchRecord', { id: number; movie?: Movie | null; series_index?: number | null; progress?: string | null; last_watch_time?: string | null }>;
export type MovieWatchPaginator = Model<'MovieWatchPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<MovieWatchRecord> }>;
/**
 * A title and pictures for sharing, in contrast to the single string that sharePost returns.
 */
export type MovieShareInfo = Model<'MovieShareInfo', { title?: string | null; covers?: Array<string> }>;
/**
 * Has no id; user and movie are both nullable.
 */
export type MovieRequest = Model<'MovieRequest', { movie?: Movie | null; user?: User | null; report_status?: string | null; created_at?: string | null }>;
export type MovieRequestPaginator = Model<'MovieRequestPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<MovieRequest> }>;
export type MediaTrack = Model<'MediaTrack', { id: number; track_seconds?: number | null }>;
/**
 * Offers its films in two ways: as activities, which carry a title and picture of their own, and
 * directly as a page of movies.
 */
export type EditorChoice = Model<'EditorChoice', { id: number; title?: string | null; summary?: string | null; editor?: User | null; activities?: EditorActivityPaginator; movies?: MoviePaginator }>;
/**
 * The target is given by type and id in addition to the movie field, so an activity that is not
 * about a movie can still point somewhere.
 */
export type EditorActivity = Model<'EditorActivity', { id: number; title?: string | null; movie?: Movie | null; activityable_type?: string | null; activityable_id?: number | null; image_url?: string | null }>;
export type EditorActivityPaginator = Model<'EditorActivityPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<EditorActivity> }>;
/**
 * Its editorChoice is a TodayChoice and not an EditorChoice, despite the field name being shared
 * with Stick.
 */
export type TodayRecommend = Model<'TodayRecommend', { id: number; editorChoice?: TodayChoice | null }>;
export type TodayChoice = Model<'TodayChoice', { movies?: Array<Movie> }>;
/**
 * Ties an editor's choice to a place, with a cover of its own.
 */
export type Stick = Model<'Stick', { id: number; cover?: string | null; place?: string | null; editorChoice?: EditorChoice | null }>;
export type StickPaginator = Model<'StickPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Stick> }>;
export type StickPlace = Model<'StickPlace', { name?: string | null }>;
/**
 * One shape for many kinds of news. type tells the kind, and one or another of comment, follow,
 * like, report, withdraw, curation, question, medal and user_reward holds the subject. The data_
 * fields repeat the subject in flat form. read_at may be null, which is how an unread row can be
 * told from a read one.
 */
export type NotificationRecord = Model<'NotificationRecord', { id: number; type?: string | null; created_at?: string | null; time_ago?: string | null; read_at?: string | null; user?: User | null; data?: string | null; data_id?: number | null; data_type?: string | null; data_title?: string | null; data_message?: string | null; data_description?: string | null; data_url?: string | null; data_cover?: string | null; comment?: Comment | null; follow?: Follow | null; like?: LikeRecord | null; report?: ReportRecord | null; withdraw?: WithdrawRecord | null; curation?: Curation | null; question?: QuestionRecord | null; medal?: MedalRecord | null; user_reward?: RewardInfo | null }>;
export type NotificationPaginator = Model<'NotificationPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<NotificationRecord> }>;
/**
 * Groups of notifications, whereas NotificationEnum lists single kinds. The notifications query
 * takes both, as type and as filter.
 */
export type NotificationType = 'GROUP_COMMENT' | 'GROUP_LIKES' | 'USER_FOLLOWED' | 'GROUP_OTHERS';
/**
 * Given as a list, so a client can ask for several kinds at once.
 */
export type NotificationEnum = 'QUESTION_AUDIT' | 'ISSUE_PUBLISHED' | 'REPORT_SUCCEED' | 'LEVEL_UP' | 'NEW_MEDAL' | 'OFFICIAL_REWARD' | 'LUCKY_DRAW';
/**
 * type is a number here, unlike the string types of the neighbouring records.
 */
export type Curation = Model<'Curation', { id: number; type?: number | null; question?: QuestionRecord | null; remark?: string | null; gold_awarded?: number | null; created_at?: string | null }>;
/**
 * A message with an optional expiry. user may be null, which leaves room for a notice that is
 * meant for everybody.
 */
export type Notice = Model<'Notice', { id: number; title?: string | null; content?: string | null; route?: string | null; type?: string | null; user?: User | null; created_at?: string | null; updated_at?: string | null; expires_at?: string | null }>;
export type NoticePaginator = Model<'NoticePaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Notice> }>;
/**
 * Names the same things twice for two styles of client: unreads_count and unreads, last_message
 * and lastMessage. A resolver for one does not serve the other. withUser is a single person, users
 * the list of those taking part.
 */
export type Chat = Model<'Chat', { id: number; users?: Array<User>; unreads_count?: number | null; last_message?: Message | null; type?: string | null; subject?: string | null; icon?: string | null; user?: User | null; withUser?: User | null; unreads?: number | null; lastMessage?: Message | null; time_ago?: string | null; updated_at?: string | null }>;
export type ChatPaginator = Model<'ChatPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Chat> }>;
/**
 * The text may sit in body or in message, two fields that are resolved separately.
 */
export type Message = Model<'Message', { id: number; user?: User | null; body?: MessageBody | null; created_at?: string | null; type?: string | null; message?: string | null; time_ago?: string | null }>;
export type MessagePaginator = Model<'MessagePaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Message> }>;
/**
 * Text and address are both optional, so a body may hold a picture without words.
 */
export type MessageBody = Model<'MessageBody', { text?: string | null; url?: string | null }>;
/**
 * The input form has text alone; sendMessage takes an address as a separate argument.
 */
export interface MessageBodyType {
  text?: string | null;
}
/**
 * A named series of posts, perhaps tied to a movie. Several counts stand side by side, each
 * nullable and independent of the others.
 */
export type Collection = Model<'Collection', { id: number; name?: string | null; logo?: string | null; description?: string | null; type?: string | null; status?: number | null; user?: User | null; movie?: Movie | null; followed?: boolean | null; count_articles?: number | null; count_follows?: number | null; count_posts?: number | null; count_views?: number | null; updated_to_episode?: number | null; posts?: PostPaginator }>;
export type CollectionPaginator = Model<'CollectionPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Collection> }>;
export type CollectType = 'POST';
/**
 * One leading collection with its cover and two further lists, A and B, which the client can lay
 * out separately.
 */
export type RecommendedCollections = Model<'RecommendedCollections', { topCover?: string | null; topCollection?: Collection | null; recommendCollectionsA?: Array<Collection>; recommendCollectionsB?: Array<Collection> }>;
/**
 * Also stands for a meetup: the meetup queries and mutations return it, and joined, expires_at,
 * address and participants matter there. For an ordinary article those fields can stay null. body
 * and textBody are separate strings.
 */
export type Article = Model<'Article', { id: number; type?: string | null; title?: string | null; subject?: string | null; description?: string | null; body?: string | null; textBody?: string | null; cover?: string | null; images?: Array<Image>; video?: VideoFile | null; user?: User | null; category?: Category | null; collection?: Collection | null; hits?: number | null; count_likes?: number | null; count_comments?: number | null; count_replies?: number | null; count_tips?: number | null; liked?: boolean | null; favorited?: boolean | null; visited?: boolean | null; answered_status?: number | null; question_reward?: number | null; time_ago?: string | null; created_at?: string | null; address?: string | null; expires_at?: string | null; joined?: boolean | null; registration_has_closed?: boolean | null; count_participants?: number | null; participants?: UserPaginator }>;
export type ArticlePaginator = Model<'ArticlePaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Article> }>;
export type MeetupFilter = 'HOT' | 'RANDOM';
/**
 * Filters joinedMeetups; both values concern the state of registration.
 */
export type MeetupStatus = 'REGISTERING' | 'REGISTERED';
export type Store = Model<'Store', { id: number; name?: string | null; logo?: string | null; location?: StoreLocation | null }>;
export type StorePaginator = Model<'StorePaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Store> }>;
/**
 * A type of its own and not the input LocationInfo: it has an id and an address but no
 * coordinates.
 */
export type StoreLocation = Model<'StoreLocation', { id: number; address?: string | null }>;
/**
 * The name is required, but createStore lets the whole input be null, so the check for input comes
 * before the one for name.
 */
export interface CreateStore {
  name: string;
  logo?: string | null;
  address?: string | null;
}
/**
 * A question with a possible payment. bonus, amount, gold, reward and rewardAnswer are five
 * separate numbers, so the right one has to be picked with care. status, hide and closed are
 * independent as well: an issue can be closed without being hidden.
 */
export type Issue = Model<'Issue', { id: number; title?: string | null; background?: string | null; user?: User | null; issueCategory?: IssueCategory | null; images?: Array<Image>; status?: number | null; hide?: boolean | null; closed?: boolean | null; isFollowed?: boolean | null; isFirstIssue?: boolean | null; isBestReply?: boolean | null; bonus?: number | null; amount?: number | null; gold?: number | null; reward?: number | null; rewardAnswer?: number | null; count_likes?: number | null; count_answers?: number | null; end_time?: string | null; created_at?: string | null; updated_at?: string | null }>;
export type IssuePaginator = Model<'IssuePaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Issue> }>;
export type IssueCategory = Model<'IssueCategory', { id: number; name?: string | null }>;
export type IssueColumn = 'LATEST' | 'HOT';
export type UserType = 'ALL' | 'DOCTOR';
/**
 * An answer to an Issue, with is_best as its mark. comments is a plain array, and pictures come as
 * address strings rather than Image objects.
 */
export type Solution = Model<'Solution', { id: number; issue?: Issue | null; user?: User | null; answer?: string | null; image_urls?: Array<string>; is_best?: boolean | null; liked?: boolean | null; count_likes?: number | null; count_unlikes?: number | null; count_comments?: number | null; count_visits?: number | null; comments?: Array<Comment>; time_ago?: string | null; created_at?: string | null }>;
export type SolutionPaginator = Model<'SolutionPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Solution> }>;
/**
 * Every section of the entry is separate nullable text, so a client can leave out the headings
 * that have none.
 */
export type Baike = Model<'Baike', { id: number; name?: string | null; introduction?: string | null; reason?: string | null; information?: string | null; clinical_feature?: string | null; check?: string | null; diagnosis?: string | null; treatment?: string | null; logo?: string | null; isFollowed?: boolean | null }>;
export type BaikePaginator = Model<'BaikePaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Baike> }>;
/**
 * Chapters are a page with a sort order of their own; count_chapters gives their number without
 * reading them.
 */
export type Audible = Model<'Audible', { id: number; name?: string | null; introduction?: string | null; announcer?: string | null; cover?: string | null; type_names?: string | null; count_chapters?: number | null; is_over?: boolean | null; updated_at?: string | null; chapters?: AudibleChapterPaginator }>;
export type AudiblePaginator = Model<'AudiblePaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Audible> }>;
export type AudibleChapter = Model<'AudibleChapter', { name?: string | null; url?: string | null }>;
export type AudibleChapterPaginator = Model<'AudibleChapterPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<AudibleChapter> }>;
/**
 * Holds the length several times: duration, duration_ms and the text play_time. They have to
 * agree, since a client may ask for any of them.
 */
export type Audio = Model<'Audio', { id: number; user?: User | null; name?: string | null; url?: string | null; duration?: number | null; duration_ms?: number | null; play_time?: string | null }>;
export type AudioPaginator = Model<'AudioPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<Audio> }>;
/**
 * value is a string even when it is a number in content, so the figure arrives ready to show.
 */
export type DimensionFigure = Model<'DimensionFigure', { name?: string | null; tips?: string | null; value?: string | null; style?: string | null }>;
/**
 * Refers to itself through competitors. Queries look an app up by pack_name, although id is the
 * required field.
 */
export type App = Model<'App', { id: number; name?: string | null; icon_url?: string | null; pack_name?: string | null; co_name?: string | null; data?: AppFigures | null; competitors?: Array<App> }>;
export type AppPaginator = Model<'AppPaginator', { paginatorInfo?: PaginatorInfo; data?: Array<App> }>;
export type AppFigures = Model<'AppFigures', { id: number; users_count?: number | null }>;
/**
 * The same values as SortOrder under another name, used for the chapters of an audible.
 */
export type ChapterSortOrderForAudibles = 'ASC' | 'DESC';
/**
 * Has the same single value as FollowedEnumType; followedPosts is where it is required.
 */
export type FollowType = 'users';
export type IssueReward = 'ALL';
export type MDRType = 'ALL';
/**
 * A single upper-case kind, required by mediaTrackReport.
 */
export type MediaTypeEnum = 'MOVIE';
export type MovieCategory = 'ALL';
/**
 * Order for the posts of a tag. IssueColumn holds the same two values but is meant for issues.
 */
export type PostOrderEnum = 'LATEST' | 'HOT';
export type PostType = 'ALL';
export type ScopesType = 'ALL';
export type TagVisibilityEnum = 'ALL';
/**
 * The map that resolver modules are checked against: type name first, then field name. Every level
 * is optional, so one module can implement a part of it and still compile, and a field without a
 * resolver is not reported. Names and argument types are checked, so a resolver under a misspelt
 * key in an object literal of this type is an error.
 */
export interface Resolvers {
  /**
   * Entry points for reading. The parent is unknown because nothing stands above a query, so a
   * resolver works from its arguments and the context. Results allow null throughout, which lets a
   * missing record be answered without an error.
   */
  Query?: {
    /**
     * Takes no id, so the user has to come from the context; null is there for a request without
     * one.
     */
    me?: Resolve<unknown, { refetch?: number | null }, User | null>;
    /**
     * Looks up any user by id. It returns the same type as me, so private fields of User need
     * their own decision about who is asking.
     */
    user?: Resolve<unknown, { id: number; refetch?: number | null }, User | null>;
    /**
     * Has three possible answers, since the boolean may be null; true and false should be given
     * outright.
     */
    accountHasExisted?: Resolve<unknown, { account: string }, boolean | null>;
    /**
     * Without user_id the resolver has to fall back on somebody, for which the context is the
     * other source.
     */
    medals?: Resolve<unknown, { user_id?: number | null }, Array<MedalRecord> | null>;
    usersByRank?: Resolve<unknown, { rank: RankType }, UserPaginator | null>;
    /**
     * Returns entries that wrap a user, whereas showUserBlock returns the users themselves.
     */
    userBlacks?: Resolve<unknown, { type: BlackType }, BlackPaginator | null>;
    showUserBlock?: Resolve<unknown, { user_id: number; page?: number | null }, UserPaginator | null>;
    reportUser?: Resolve<unknown, object, User | null>;
    initModule?: Resolve<unknown, object, InitModule | null>;
    question?: Resolve<unknown, { id: number }, QuestionRecord | null>;
    /**
     * A plain array with a limit: the client gets no page figures and cannot tell whether more
     * questions follow.
     */
    questions?: Resolve<unknown, { category_id: number; limit?: number | null }, Array<QuestionRecord> | null>;
    /**
     * Returns a list although the name is singular, and takes no limit, so the number is up to the
     * resolver.
     */
    randomQuestion?: Resolve<unknown, object, Array<QuestionRecord> | null>;
    /**
     * The keyword is required, but nothing stops it from being empty; that case needs an answer of
     * its own.
     */
    questionsSearch?: Resolve<unknown, { keyword: string; page?: number | null }, QuestionPaginator | null>;
    hotSearch?: Resolve<unknown, object, Array<string> | null>;
    /**
     * Rows of answer history and not bare questions, so the time of the answer comes along.
     */
    wrongAnswers?: Resolve<unknown, { limit?: number | null }, Array<AnswerHistory> | null>;
    forkQuestion?: Resolve<unknown, { id: number }, ForkQuestion | null>;
    /**
     * Questions waiting for a verdict in one category. What a user has already judged can be told
     * just from the context.
     */
    auditQuestions?: Resolve<unknown, { category_id: number; limit?: number | null }, Array<QuestionRecord> | null>;
    /**
     * Returns the counts with the questions, so the client can show the size of the test before it
     * starts.
     */
    auditTestQuestion?: Resolve<unknown, { category_id: number }, AuditTest | null>;
    category?: Resolve<unknown, { id: number }, Category | null>;
    /**
     * The search word is called key_word here and keyword in categoriesCanSubmit; shared code has
     * to read each under its own name.
     */
    categories?: Resolve<unknown, { page?: number | null; count?: number | null; key_word?: string | null }, CategoryPaginator | null>;
    /**
     * The same page shape as categories, limited to those that accept questions from the user.
     */
    categoriesCanSubmit?: Resolve<unknown, { page?: number | null; count?: number | null; keyword?: string | null }, CategoryPaginator | null>;
    categoriesType?: Resolve<unknown, { type: CategoryType }, CategoryPaginator | null>;
    tag?: Resolve<unknown, { id: number }, Tag | null>;
    tags?: Resolve<unknown, { filter: TagFilterEnum; page?: number | null }, TagPaginator | null>;
    /**
     * type is a bare number with no enum to explain it.
     */
    tagsCategory?: Resolve<unknown, { type: number; page?: number | null }, CategoryTagPaginator | null>;
    /**
     * Takes id, while gameQuestions takes game_id for the same game.
     */
    game?: Resolve<unknown, { id: number }, Game | null>;
    gameQuestions?: Resolve<unknown, { game_id: number }, Array<QuestionRecord> | null>;
    /**
     * Asks about another user's state, so user_id is required.
     */
    userGame?: Resolve<unknown, { user_id: number }, UserGame | null>;
    /**
     * The key begins with a capital and equals the name of its result type; the two are still
     * different entries, one under Query and one beside it.
     */
    SystemConfig?: Resolve<unknown, object, SystemConfig | null>;
    /**
     * type may be left out, and the enum has one value, so both cases can give the full list.
     */
    tasks?: Resolve<unknown, { type?: TaskType | null; refetch?: number | null }, Array<TaskRecord> | null>;
    /**
     * days sets how many days to show. It may be null, so a default length is needed.
     */
    signIns?: Resolve<unknown, { days?: number | null }, SignInCalendar | null>;
    checkIns?: Resolve<unknown, { days?: number | null }, CheckInCalendar | null>;
    luckyDrawInfo?: Resolve<unknown, object, LuckyDrawInfo | null>;
    luckyUser?: Resolve<unknown, { user_id: number }, LuckyUser | null>;
    /**
     * user_id is required although the balance history is personal; compare it with the user in
     * the context before answering.
     */
    golds?: Resolve<unknown, { user_id: number; page?: number | null; count?: number | null; orderBy?: OrderByClause | null }, GoldPaginator | null>;
    /**
     * The reason arrives under the name remark, typed by the same enum as the reward mutation's
     * reason.
     */
    hasReward?: Resolve<unknown, { user_id: number; remark: RewardEnum }, boolean | null>;
    hasNewUserReward?: Resolve<unknown, { user_id: number }, boolean | null>;
    withdraw?: Resolve<unknown, { id: number }, WithdrawRecord | null>;
    /**
     * wallet_id is optional, so without it the wallet has to be found from the context.
     */
    withdraws?: Resolve<unknown, { count?: number | null; page?: number | null; wallet_id?: number | null }, WithdrawPaginator | null>;
    withdrawOptions?: Resolve<unknown, object, Array<WithdrawOption> | null>;
    /**
     * Gives offers without a platform around them; withdrawOptions gives each offer with its
     * platform.
     */
    getWithdrawAmountList?: Resolve<unknown, object, Array<WithdrawInfo> | null>;
    recharges?: Resolve<unknown, { user_id: number; page?: number | null }, RechargePaginator | null>;
    /**
     * Combines a required user with an optional kind. Without type the list should hold every
     * kind.
     */
    transactionDetails?: Resolve<unknown, { user_id: number; page?: number | null; type?: WithdrawType | null }, TransactionDetailPaginator | null>;
    /**
     * Has no arguments, so the wallet belongs to the user in the context.
     */
    center_wallet?: Resolve<unknown, object, Wallet | null>;
    center_withdraws?: Resolve<unknown, { page?: number | null }, WithdrawPaginator | null>;
    center_transactions?: Resolve<unknown, { page?: number | null }, CenterTransactionPaginator | null>;
    /**
     * limit is required, and the results are plain strings ready to show.
     */
    invitationRewards?: Resolve<unknown, { limit: number }, Array<string> | null>;
    invitations?: Resolve<unknown, { status: InvitationStatusFilter; page?: number | null }, InvitationPaginator | null>;
    /**
     * user_id may arrive as a number or as a string. Convert it before comparing, since 7 === '7'
     * is false.
     */
    userInvitation?: Resolve<unknown, { user_id: number | string }, UserInvitation | null>;
    /**
     * The wallet id has the same two forms and needs the same conversion.
     */
    transactions?: Resolve<unknown, { wallet_id: number | string }, TransactionPaginator | null>;
    /**
     * liked_type is optional, so without it likes of different kinds come mixed in one page and
     * each row fills another field.
     */
    likes?: Resolve<unknown, { user_id: number; count?: number | null; page?: number | null; liked_type?: LikeType | null }, LikePaginator | null>;
    /**
     * The kind can be given as type, an enum, or as faved_type, a free string. Both are optional,
     * so the resolver has to settle which wins when both are there.
     */
    favorites?: Resolve<unknown, { page?: number | null; count?: number | null; type?: FavorableEnum | null; user_id?: number | null; faved_type?: string | null }, FavoritePaginator | null>;
    /**
     * Has the enum alone and no page size, unlike favorites.
     */
    userFavorites?: Resolve<unknown, { user_id?: number | null; type?: FavorableEnum | null; page?: number | null }, FavoritePaginator | null>;
    /**
     * Rows are Follow records and not users, so the person sits in a field of the row.
     */
    followers?: Resolve<unknown, { user_id?: number | null; filter?: FollowedEnumType | null; page?: number | null; count?: number | null }, FollowPaginator | null>;
    /**
     * Accepts page sizes as count and as first, and the kind as filter and as followed_type.
     * Reading one of a pair misses clients that send the other.
     */
    follows?: Resolve<unknown, { user_id?: number | null; filter?: FollowedEnumType | null; page?: number | null; count?: number | null; followed_type?: string | null; first?: number | null }, FollowPaginator | null>;
    /**
     * The target can be given in two ways: type with id, or commentable_type with commentable_id.
     * Since each argument is optional, the resolver has to handle neither pair being complete.
     * orderBy is a list here, so several clauses apply in turn.
     */
    comments?: Resolve<unknown, { type?: CommentTableEnum | null; id?: number | null; page?: number | null; count?: number | null; commentable_type?: CommentType | null; commentable_id?: number | null; first?: number | null; user_id?: number | null; orderBy?: Array<OrderByClause> | null }, CommentPaginator | null>;
    comment?: Resolve<unknown, { id: number }, Comment | null>;
    feedback?: Resolve<unknown, { id: number }, FeedbackRecord | null>;
    /**
     * Without user_id it covers feedback of more than one user.
     */
    feedbacks?: Resolve<unknown, { user_id?: number | null; page?: number | null; count?: number | null }, FeedbackPaginator | null>;
    feedbackTypes?: Resolve<unknown, object, Array<FeedbackType> | null>;
    /**
     * A plain array without arguments, so calling it again is the one way for a client to get
     * more.
     */
    recommendPosts?: Resolve<unknown, object, Array<Post> | null>;
    post?: Resolve<unknown, { id: number }, Post | null>;
    /**
     * The posts of one user; publicPosts has the same page shape without an owner.
     */
    posts?: Resolve<unknown, { user_id: number; count?: number | null; page?: number | null; filter?: PostFilter | null }, PostPaginator | null>;
    publicPosts?: Resolve<unknown, { page?: number | null }, PostPaginator | null>;
    /**
     * type is required here, while followPosts has an optional filter in its place. Both need
     * user_id.
     */
    followedPosts?: Resolve<unknown, { user_id: number; type: FollowType; page?: number | null }, PostPaginator | null>;
    followPosts?: Resolve<unknown, { user_id: number; filter?: PostFilter | null; page?: number | null }, PostPaginator | null>;
    /**
     * The query alone is required. Collection, tag, type and user narrow the search further and
     * can be combined.
     */
    searchPosts?: Resolve<unknown, { query: string; page?: number | null; collection_id?: number | null; type?: PostType | null; tag_id?: number | null; user_id?: number | null }, PostPaginator | null>;
    searchHotKeywords?: Resolve<unknown, { type?: HotKeywordType | null }, Array<string> | null>;
    /**
     * Answers with a single string to share, and the id may be a number or a string.
     */
    sharePost?: Resolve<unknown, { id: number | string }, string | null>;
    shareCollection?: Resolve<unknown, { collection_id: number }, string | null>;
    shareRecipe?: Resolve<unknown, { id: number }, string | null>;
    /**
     * Two arguments name the kind: visit_type with table names and visitType with upper-case
     * kinds. A client sends one or the other.
     */
    visits?: Resolve<unknown, { user_id: number; page?: number | null; visit_type?: VisitTableEnum | null; visitType?: VisitType | null }, VisitPaginator | null>;
    /**
     * The argument is movie_id and may be a string, so it has to be turned into a number before a
     * lookup by numeric key.
     */
    movie?: Resolve<unknown, { movie_id: number | string }, Movie | null>;
    /**
     * An absent keyword gives the list as a whole; orderBy brings a field name that needs
     * checking.
     */
    movies?: Resolve<unknown, { keyword?: string | null; orderBy?: MovieOrder | null }, MoviePaginator | null>;
    /**
     * Each filter is optional and they are independent, so the conditions add up and a null one
     * must not exclude anything.
     */
    categoryMovie?: Resolve<unknown, { region?: MovieCategory | null; type?: string | null; country?: string | null; lang?: string | null; style?: string | null; first?: number | null; page?: number | null; year?: string | null; scopes?: ScopesType | null }, MoviePaginator | null>;
    showMovieHistory?: Resolve<unknown, { count?: number | null; page?: number | null }, MovieWatchPaginator | null>;
    /**
     * Returns an object with title and covers, where the other share queries return a string.
     */
    shareMovie?: Resolve<unknown, { id: number | string }, MovieShareInfo | null>;
    myReportMovieFixs?: Resolve<unknown, { page?: number | null }, MovieRequestPaginator | null>;
    /**
     * Found by its title and not by id, so titles have to be unique for the result to be definite.
     */
    editorChoice?: Resolve<unknown, { title: string }, EditorChoice | null>;
    todayRecommend?: Resolve<unknown, object, TodayRecommend | null>;
    /**
     * place is free text; stickPlaces lists the names that exist.
     */
    sticks?: Resolve<unknown, { place?: string | null }, StickPaginator | null>;
    stick?: Resolve<unknown, { id: number }, Stick | null>;
    stickPlaces?: Resolve<unknown, object, Array<StickPlace> | null>;
    /**
     * filter is a list of kinds, type a single group, and read_filter a number. They may come
     * together, and an absent one must leave the rows alone.
     */
    notifications?: Resolve<unknown, { filter?: Array<NotificationEnum> | null; count?: number | null; page?: number | null; read_filter?: number | null; type?: NotificationType | null }, NotificationPaginator | null>;
    /**
     * General notices without a user; personalNotices asks for one.
     */
    notices?: Resolve<unknown, { count?: number | null; page?: number | null }, NoticePaginator | null>;
    notice?: Resolve<unknown, { id: number }, Notice | null>;
    personalNotices?: Resolve<unknown, { user_id: number; page?: number | null }, NoticePaginator | null>;
    /**
     * user_id is optional, so the chats of the user in the context are the natural fallback.
     */
    chats?: Resolve<unknown, { count?: number | null; page?: number | null; user_id?: number | null }, ChatPaginator | null>;
    chat?: Resolve<unknown, { chat_id: number }, Chat | null>;
    /**
     * The chat is required. Whether the reader belongs to it cannot be seen from the arguments,
     * just from the context.
     */
    messages?: Resolve<unknown, { chat_id: number; count?: number | null; page?: number | null }, MessagePaginator | null>;
    searchParticipantsInGroupChat?: Resolve<unknown, { chat_id: number; keyword: string }, UserPaginator | null>;
    collection?: Resolve<unknown, { collection_id: number }, Collection | null>;
    collections?: Resolve<unknown, { user_id: number; page?: number | null }, CollectionPaginator | null>;
    randomCollections?: Resolve<unknown, { page?: number | null }, CollectionPaginator | null>;
    /**
     * A bare list, while the neighbouring collection queries return pages.
     */
    topCollections?: Resolve<unknown, object, Array<Collection> | null>;
    recommendCollections?: Resolve<unknown, object, RecommendedCollections | null>;
    searchCollections?: Resolve<unknown, { query: string; page?: number | null }, CollectionPaginator | null>;
    /**
     * The id may be null, so the resolver needs an answer for a request that names no meetup.
     */
    meetup?: Resolve<unknown, { id?: number | null }, Article | null>;
    meetups?: Resolve<unknown, { user_id?: number | null; first?: number | null; page?: number | null; filter?: MeetupFilter | null }, ArticlePaginator | null>;
    /**
     * Has no user_id, unlike meetups, so the person who joined comes from the context.
     */
    joinedMeetups?: Resolve<unknown, { first?: number | null; page?: number | null; status?: MeetupStatus | null }, ArticlePaginator | null>;
    stores?: Resolve<unknown, { name?: string | null; page?: number | null }, StorePaginator | null>;
    /**
     * The category, order and reward are optional filters on the same page of issues.
     */
    issues?: Resolve<unknown, { page?: number | null; category_id?: number | null; orderBy?: IssueColumn | null; reward?: IssueReward | null; first?: number | null }, IssuePaginator | null>;
    issue?: Resolve<unknown, { id: number }, Issue | null>;
    /**
     * Asks for user_id in spite of its name, so it is not tied to the user in the context by type.
     */
    myIssue?: Resolve<unknown, { user_id: number; toUser?: UserType | null; page?: number | null }, IssuePaginator | null>;
    solutions?: Resolve<unknown, { issue_id: number; page?: number | null }, SolutionPaginator | null>;
    baike?: Resolve<unknown, { id: number }, Baike | null>;
    baikes?: Resolve<unknown, { page?: number | null }, BaikePaginator | null>;
    /**
     * Finds one entry by text. When several match, the resolver has to pick one, since the result
     * is single.
     */
    baikeByName?: Resolve<unknown, { query: string }, Baike | null>;
    /**
     * Gives articles for the entry whose id is passed, not the entry itself.
     */
    baikeAsArticles?: Resolve<unknown, { id: number }, ArticlePaginator | null>;
    audible?: Resolve<unknown, { id: number }, Audible | null>;
    filterAudibles?: Resolve<unknown, { announcer?: string | null; type_names?: string | null; page?: number | null }, AudiblePaginator | null>;
    audios?: Resolve<unknown, { category_id?: number | null; page?: number | null; first?: number | null }, AudioPaginator | null>;
    /**
     * The result is unknown, as for the other charts below, so the compiler accepts any shape;
     * what the client draws from has to be kept right by hand. range is optional.
     */
    UsersTrend?: Resolve<unknown, { range?: number | null }, unknown | null>;
    PostsTrend?: Resolve<unknown, { range?: number | null }, unknown | null>;
    CommentsTrend?: Resolve<unknown, { range?: number | null }, unknown | null>;
    MessagesTrend?: Resolve<unknown, { range?: number | null }, unknown | null>;
    ActiveUsersTrend?: Resolve<unknown, { range?: number | null }, unknown | null>;
    UserRetentionTrend?: Resolve<unknown, { range?: number | null }, unknown | null>;
    /**
     * Charts from here on to MoviePlotPartition take no arguments, so their period is fixed by the
     * resolver.
     */
    AppVersionPartition?: Resolve<unknown, object, unknown | null>;
    SourcePartition?: Resolve<unknown, object, unknown | null>;
    CpmTrend?: Resolve<unknown, object, unknown | null>;
    AdRevenue?: Resolve<unknown, object, unknown | null>;
    AdCodeRevenue?: Resolve<unknown, object, unknown | null>;
    MoviePlayTrend?: Resolve<unknown, object, unknown | null>;
    MovieRegionPartition?: Resolve<unknown, object, unknown | null>;
    MoviePlotPartition?: Resolve<unknown, object, unknown | null>;
    /**
     * Without dimension the resolver has to choose which figures to return. Unlike the charts,
     * these have a checked type.
     */
    DimensionManager?: Resolve<unknown, { dimension?: Array<string> | null }, Array<DimensionFigure> | null>;
    apps?: Resolve<unknown, { keyword?: string | null; page?: number | null }, AppPaginator | null>;
    /**
     * Looks up by package name, which is also the key for changing competitors.
     */
    app?: Resolve<unknown, { pack_name: string }, App | null>;
    relatedApps?: Resolve<unknown, { pack_name: string; keyword?: string | null; page?: number | null }, AppPaginator | null>;
    /**
     * Ids may be numbers or strings, even mixed in one list. The result is unchecked.
     */
    appUnionReport?: Resolve<unknown, { app_ids: Array<number | string>; dimension: Array<string>; trend_dimension: Array<string> }, unknown | null>;
  };
  /**
   * Entry points that change something. As with queries the parent is unknown, so the acting user
   * has to be read from the context and not from the arguments. Every result may be null or left
   * undefined.
   */
  Mutation?: {
    /**
     * Each way of naming the user is optional, so a call may arrive with none of them and must not
     * sign anybody in by accident.
     */
    autoSignIn?: Resolve<unknown, { account?: string | null; uuid?: string | null; phone?: string | null }, User | null>;
    /**
     * Takes no phone, in contrast to autoSignIn.
     */
    autoSignUp?: Resolve<unknown, { account?: string | null; uuid?: string | null }, User | null>;
    /**
     * Account and password are required; the code and the device id are extras that may be null.
     */
    signIn?: Resolve<unknown, { account: string; password: string; code?: string | null; uuid?: string | null }, User | null>;
    signUp?: Resolve<unknown, { account: string; password: string; uuid?: string | null; email?: string | null; name?: string | null }, User | null>;
    /**
     * The token may be null in spite of the name, which has to lead to no user.
     */
    signInWithToken?: Resolve<unknown, { token?: string | null }, User | null>;
    /**
     * Uses the OAuthType enum, so other platforms are refused before the resolver runs.
     */
    authSignIn?: Resolve<unknown, { code: string; type: OAuthType }, User | null>;
    uuidBind?: Resolve<unknown, { account?: string | null; password: string }, User | null>;
    /**
     * Needs the code as proof besides the new password. The account arrives as text.
     */
    resetPassword?: Resolve<unknown, { account: string; password: string; code: string }, User | null>;
    /**
     * The same task for another client, with phone optional and the password called newPassword.
     * Without a phone the code has to identify the user or the call has to fail.
     */
    retrievePassword?: Resolve<unknown, { code: string; phone?: string | null; newPassword: string; action?: verifyType | null }, User | null>;
    /**
     * Checks the old password instead of a code, so the user is known from the context.
     */
    updateUserPassword?: Resolve<unknown, { old_password: string; new_password: string }, User | null>;
    /**
     * Takes an account and the wider action enum; sendVerifyCode takes a phone and the
     * single-valued one.
     */
    sendVerificationCode?: Resolve<unknown, { account: string; action: VerificationAction }, VerificationCode | null>;
    sendVerifyCode?: Resolve<unknown, { phone: string; action: verifyType }, VerificationCode | null>;
    /**
     * data may be null, in which case nothing is to change. There is no id, so the change applies
     * to the user in the context.
     */
    setUserInfo?: Resolve<unknown, { data?: UserInfo | null }, User | null>;
    /**
     * Carries an explicit id, which has to be compared with the user in the context before
     * anything is written.
     */
    updateUserInfo?: Resolve<unknown, { id: number; input: updateUserInfo }, User | null>;
    updateUserAccount?: Resolve<unknown, { account: string }, User | null>;
    /**
     * The avatar is a string; the type does not tell whether it is an address or the image itself.
     */
    updateUserAvatar?: Resolve<unknown, { avatar: string }, User | null>;
    updateUserName?: Resolve<unknown, { name: string }, User | null>;
    /**
     * Returns the user, while removeAccount reports a boolean.
     */
    deRegistserUser?: Resolve<unknown, object, User | null>;
    removeAccount?: Resolve<unknown, object, boolean | null>;
    /**
     * Gives the blocked user back, so the client can update its record. removeUserBlock answers
     * with a boolean and takes the same id.
     */
    addUserBlock?: Resolve<unknown, { id: number }, User | null>;
    removeUserBlock?: Resolve<unknown, { id: number }, boolean | null>;
    bindWechatMutation?: Resolve<unknown, { code: string }, OAuthBinding | null>;
    drmqBindWechatMutation?: Resolve<unknown, { code: string }, OAuthBinding | null>;
    /**
     * Binds with an access token and an open id instead of a code, so the exchange has been made
     * by the client.
     */
    wechatBindWithToken?: Resolve<unknown, { access_token: string; open_id: string }, OAuthBinding | null>;
    /**
     * open_id is optional here, in contrast to wechatBindWithToken.
     */
    qqBindWithToKen?: Resolve<unknown, { access_token: string; open_id?: string | null }, OAuthBinding | null>;
    /**
     * oauth_type is a free string here and an enum in bindOAuth, so an unknown value has to be
     * handled by the resolver.
     */
    oAuthBind?: Resolve<unknown, { code: string; oauth_type: string; platform?: string | null }, OAuthBinding | null>;
    bindOAuth?: Resolve<unknown, { input?: bindOAuthInput | null }, OAuthBinding | null>;
    recordLoginLocation?: Resolve<unknown, { location: LocationInfo }, boolean | null>;
    /**
     * The answer is one string, even when a question has several right options. The boolean says
     * how it went, and time is optional.
     */
    answerQuestion?: Resolve<unknown, { id: number; answer: string; time?: number | null }, boolean | null>;
    /**
     * The score arrives as a word from the enum and has to be turned into a number before it is
     * averaged.
     */
    questionScore?: Resolve<unknown, { question_id: number; score: QuestionScoreEnum }, boolean | null>;
    /**
     * Settles a whole batch with one boolean, so a single wrong answer cannot be named in the
     * reply.
     */
    testAnswers?: Resolve<unknown, { answers: Array<TestAnswer> }, boolean | null>;
    /**
     * Takes the same list as testAnswers and returns a reward. isWatchedAd is the client's own
     * word for it and may be null.
     */
    testAnswerReward?: Resolve<unknown, { answers: Array<TestAnswer>; isWatchedAd?: boolean | null }, RewardInfo | null>;
    /**
     * The input object is required but none of its fields are, so the checks for content belong
     * here.
     */
    createQuestion?: Resolve<unknown, { input: CreateQuestion }, QuestionRecord | null>;
    /**
     * The key equals the name of its input type. Its answers arrive as one string.
     */
    CreateVideoQuestion?: Resolve<unknown, { input: CreateVideoQuestion }, QuestionRecord | null>;
    /**
     * Stores the explanation by itself; the id it returns is what CreateQuestion expects as
     * explanation_id. The list of images may contain nulls, which have to be skipped.
     */
    createExplanation?: Resolve<unknown, { content?: string | null; video_id?: number | null; images?: Array<string | null> | null }, Explanation | null>;
    publishQuestion?: Resolve<unknown, { id: number }, boolean | null>;
    /**
     * Both this and deleteQuestion take an id and return a boolean, so clients using either name
     * get the same kind of answer.
     */
    removeQuestion?: Resolve<unknown, { id: number }, boolean | null>;
    deleteQuestion?: Resolve<unknown, { id: number }, boolean | null>;
    /**
     * status true or false is the verdict, and null is possible, so it must not be read as a
     * refusal. reason and score are optional.
     */
    audit?: Resolve<unknown, { question_id: number; status?: boolean | null; reason?: string | null; score?: number | null }, AuditRecord | null>;
    /**
     * Records a pass for one category; the questions themselves come from auditTestQuestion.
     */
    auditTestPass?: Resolve<unknown, { category_id: number }, boolean | null>;
    /**
     * Has no arguments, so the player is the user in the context. The result can lack a game while
     * no rival is found.
     */
    matchGame?: Resolve<unknown, object, GameMatch | null>;
    /**
     * Returns the game directly, without the GameMatch around it.
     */
    matchRobot?: Resolve<unknown, object, Game | null>;
    quitMatch?: Resolve<unknown, object, boolean | null>;
    /**
     * Names both the user and the game. user_id comes from the client and has to agree with the
     * context.
     */
    leaveGame?: Resolve<unknown, { user_id: number; game_id: number }, Game | null>;
    offlineGame?: Resolve<unknown, object, OnlineState | null>;
    /**
     * user_id is optional here, though required in leaveGame and gameReward, so a fallback to the
     * context is needed. The score is the client's own figure.
     */
    receiveGameScore?: Resolve<unknown, { game_id: number; score: number; user_id?: number | null }, Game | null>;
    endGame?: Resolve<unknown, { game_id: number }, Game | null>;
    /**
     * Can be called more than once for one game, so whatever pays the reward has to remember that
     * it did.
     */
    gameReward?: Resolve<unknown, { game_id: number; user_id: number }, RewardInfo | null>;
    /**
     * The reason is optional, so a call without one needs a defined result.
     */
    reward?: Resolve<unknown, { reason?: RewardEnum | null }, RewardInfo | null>;
    timeReward?: Resolve<unknown, { reward_type?: TimeRewardEnum | null }, TimeReward | null>;
    newUserReword?: Resolve<unknown, { type: RewardType }, boolean | null>;
    /**
     * Its input is nullable and so are both fields inside it, which leaves two levels to check.
     */
    videoPlayReward?: Resolve<unknown, { input?: videoPlayReport | null }, RewardInfo | null>;
    /**
     * Tasks move on through separate calls: received here, then answered, completed and rewarded.
     */
    receiveTask?: Resolve<unknown, { task_id: number }, boolean | null>;
    replyTask?: Resolve<unknown, { id: number; content?: string | null }, boolean | null>;
    completeTask?: Resolve<unknown, { id: number }, boolean | null>;
    /**
     * high chooses the larger reward and may be null, which should count as no. rewardTask does
     * the same but accepts the id as text too.
     */
    taskReward?: Resolve<unknown, { id: number; high?: boolean | null }, TaskRecord | null>;
    rewardTask?: Resolve<unknown, { id: number | string; high?: boolean | null }, TaskRecord | null>;
    /**
     * Proof is sent as a list of images along with an account, both required, and the task's new
     * state comes back.
     */
    highPraiseTask?: Resolve<unknown, { user_id?: number | null; account: string; images: Array<string>; info?: string | null }, TaskRecord | null>;
    /**
     * Takes and returns lists of strings, so the order lets a client match each result to what it
     * sent.
     */
    uploadImage?: Resolve<unknown, { image?: Array<string> | null }, Array<string> | null>;
    /**
     * No arguments: the day and the user come from the server's clock and the context, so a client
     * cannot choose the day.
     */
    createSignIn?: Resolve<unknown, object, SignIn | null>;
    createCheckIn?: Resolve<unknown, object, CheckIn | null>;
    /**
     * shared_id may be a number, a string or null, since not everything that is shared has an id.
     */
    share?: Resolve<unknown, { shared_id?: number | string | null; shared_type?: SharedType | null }, Share | null>;
    /**
     * Repeated calls on one day have to be expected, as the type offers no way to refuse but null.
     */
    joinLuckyDraw?: Resolve<unknown, object, LuckyDraw | null>;
    clickAD?: Resolve<unknown, object, AdClick | null>;
    clickFeedAD2?: Resolve<unknown, object, AdClick | null>;
    /**
     * The id is required but the kind is optional, and an id without its kind does not name one
     * thing.
     */
    addVisitWithDuration?: Resolve<unknown, { visited_id: number; visited_type?: VisitType | null; duration?: number | null }, Visit | null>;
    yinliuMdr?: Resolve<unknown, { type?: MDRType | null }, TrackEvent | null>;
    /**
     * The platform is required and the kind is not. Of the mutations for withdrawals it takes the
     * widest set of platforms.
     */
    createNewWithdraw?: Resolve<unknown, { amount: number; platform: WithdrawPlatformEnum; type?: WithdrawType | null }, WithdrawRecord | null>;
    SetWalletInfo?: Resolve<unknown, { input?: WalletInfo | null }, Wallet | null>;
    /**
     * Takes the account and name as separate required arguments; setWalletPaymentInfo takes an
     * object whose fields are optional.
     */
    setUserPaymentInfo?: Resolve<unknown, { pay_account: string; real_name: string; code?: string | null }, Wallet | null>;
    setWalletPaymentInfo?: Resolve<unknown, { input: walletInput }, Wallet | null>;
    /**
     * platform may be null, so the resolver needs a rule for that case. center_createWithdraw has
     * the same arguments for another balance.
     */
    createWithdraw?: Resolve<unknown, { amount: number; platform?: Platform | null; useWithdrawBadges?: boolean | null }, WithdrawRecord | null>;
    /**
     * Here the platform is required, in contrast to createWithdraw.
     */
    createWithdrawReward?: Resolve<unknown, { amount: number; platform: Platform }, WithdrawRecord | null>;
    center_createWithdraw?: Resolve<unknown, { amount: number; platform?: Platform | null; useWithdrawBadges?: boolean | null }, WithdrawRecord | null>;
    /**
     * Prepares a payment and returns what the client needs to start it; nothing has been paid at
     * this point.
     */
    getRechargeSignature?: Resolve<unknown, { amount: number; platform?: TradingPlatform | null }, RechargeSignature | null>;
    /**
     * Without an amount the resolver has to decide how much gold is exchanged.
     */
    goldToMoney?: Resolve<unknown, { amount?: number | null }, boolean | null>;
    /**
     * The code is text. A user's own code and a second binding are cases the resolver has to turn
     * down by itself.
     */
    bindInvitation?: Resolve<unknown, { invite_code: string }, Invitation | null>;
    /**
     * One call both sets and removes a like, so sending it twice brings back the first state. The
     * target comes as id with type or as liked_id with liked_type, and all four are optional.
     */
    toggleLike?: Resolve<unknown, { id?: number | null; type?: LikableEnumType | null; liked_id?: number | null; liked_type?: LikeType | null }, LikeRecord | null>;
    notLike?: Resolve<unknown, { notlike_id: number; notlike_type?: NotLikableEnumType | null }, NotLikeRecord | null>;
    /**
     * Blocks return the same small record as notLike, for articles, posts and issues alike.
     */
    addArticleBlock?: Resolve<unknown, { id: number }, NotLikeRecord | null>;
    addPostBlock?: Resolve<unknown, { id: number }, NotLikeRecord | null>;
    addIssueBlock?: Resolve<unknown, { id: number }, NotLikeRecord | null>;
    /**
     * A toggle like toggleLike, but with id and type both required.
     */
    toggleFavorite?: Resolve<unknown, { id: number; type: FavorableEnum }, FavoriteRecord | null>;
    /**
     * Sets or, with undo, removes: repeating the call does not flip the state as a toggle would.
     */
    favoriteArticle?: Resolve<unknown, { article_id: number; undo?: boolean | null }, Article | null>;
    /**
     * The answer describes the follow after the change, so isFollowed tells the client which way
     * it went.
     */
    followToggle?: Resolve<unknown, { type: FollowedEnumType; id: number }, Follow | null>;
    /**
     * Every argument may be missing, so the target has to be checked before a report is stored.
     * createReport requires at least the id.
     */
    report?: Resolve<unknown, { reportable_id?: number | null; reportable_type?: ReportableEnum | null; reason?: string | null }, ReportRecord | null>;
    createReport?: Resolve<unknown, { id: number; reason?: string | null; type?: ReportType | null }, ReportRecord | null>;
    /**
     * A comment needs either a target, as id with type, or a comment_id to answer; the type
     * enforces neither. The list of images may hold nulls.
     */
    createComment?: Resolve<unknown, { content?: string | null; images?: Array<string | null> | null; comment_id?: number | null; id?: number | null; type?: CommentTableEnum | null }, Comment | null>;
    /**
     * Target and text are required here, so fewer checks are left than for createComment.
     */
    addComment?: Resolve<unknown, { commentable_type: CommentType; commentable_id: number; body: string }, Comment | null>;
    deleteComment?: Resolve<unknown, { id: number }, boolean | null>;
    /**
     * feedback_type_id may be a number or a string, and the list of images may contain null
     * entries.
     */
    createFeedback?: Resolve<unknown, { title?: string | null; content?: string | null; images?: Array<string | null> | null; feedback_type_id?: number | string | null; contact?: string | null; video_id?: number | null }, FeedbackRecord | null>;
    /**
     * Entries in the list may be null and have to be passed over.
     */
    saveVisits?: Resolve<unknown, { input: Array<VisisIds | null> }, Array<Visit> | null>;
    cleanMyVisits?: Resolve<unknown, object, boolean | null>;
    /**
     * Many reports arrive in one call, and the boolean covers them as a whole.
     */
    reportUserPostData?: Resolve<unknown, { input?: Array<userPostData> | null }, boolean | null>;
    /**
     * Takes a link and optional text and returns the post, so the import can be shown at once.
     * fastResolverDouyinVideo has the same signature.
     */
    resolveDouyinVideo?: Resolve<unknown, { share_link: string; content?: string | null }, Post | null>;
    fastResolverDouyinVideo?: Resolve<unknown, { share_link: string; content?: string | null }, Post | null>;
    /**
     * Returns the address with the movie found for it, if there is one.
     */
    fastSniff?: Resolve<unknown, { url: string }, SniffedLink | null>;
    /**
     * Just the text is required. Images, video, audio, a store and a meetup are optional parts,
     * and tag_names may contain nulls while images may not.
     */
    createPostContent?: Resolve<unknown, { body: string; images?: Array<string> | null; video_id?: number | null; store_id?: number | null; qcvod_fileid?: string | null; tag_names?: Array<string | null> | null; share_link?: string | null; collection_ids?: Array<number> | null; audio_id?: number | null; meetup_id?: number | null }, Post | null>;
    deletePost?: Resolve<unknown, { id: number }, Post | null>;
    /**
     * The movie is named by numeric id or by key. Both are optional, so a call with neither may
     * mean that the link is to be removed or that nothing is to be done; the resolver has to
     * settle it.
     */
    hookMovie?: Resolve<unknown, { post_id: number; movie_id?: number | null; movie_key?: string | null }, Post | null>;
    downloadVideo?: Resolve<unknown, { video_id: number }, string | null>;
    /**
     * progress is text and series_index starts from the order of the movie's episodes. One of them
     * may be missing.
     */
    saveWatchProgress?: Resolve<unknown, { movie_id: number; series_index?: number | null; progress?: string | null }, boolean | null>;
    /**
     * Start and end are seconds and both required; that the end lies after the start is not
     * something the type can say.
     */
    clipMovie?: Resolve<unknown, { m3u8: string; title: string; movie_id: number; startSeconds: number; endSeconds: number; seriesIndex: number }, Post | null>;
    /**
     * media_id and both times are strings, while track_id may also be a number. A null track_id
     * leaves room for the first report, before a track exists.
     */
    mediaTrackReport?: Resolve<unknown, { track_id?: number | string | null; media_type: MediaTypeEnum; media_id: string; start_time: string; end_time: string }, MediaTrack | null>;
    /**
     * The people can come as users or as uids. Both lists are optional and mean the same kind of
     * number.
     */
    createChat?: Resolve<unknown, { users?: Array<number> | null; uids?: Array<number> | null }, Chat | null>;
    /**
     * The text can come in body or directly as text, so both have to be looked at. The sender
     * belongs to the context, not to the optional user_id.
     */
    sendMessage?: Resolve<unknown, { chat_id: number; body?: MessageBodyType | null; user_id?: number | null; text?: string | null; url?: string | null }, Message | null>;
    updateChat?: Resolve<unknown, { chat_id: number; subject?: string | null }, Chat | null>;
    deleteChat?: Resolve<unknown, { chat_id: number }, Chat | null>;
    /**
     * uids may be null, in which case there is nobody to add and the chat is returned as it is.
     */
    addParticipantsInGroupChat?: Resolve<unknown, { chat_id: number; uids?: Array<number> | null }, Chat | null>;
    removeParticipantsInGroupChat?: Resolve<unknown, { chat_id: number; uids?: Array<number> | null }, Chat | null>;
    /**
     * Finds the chat through its meetup, so the client need not know the chat's id.
     */
    joinGroupChatByMeetupId?: Resolve<unknown, { meetup_id?: number | null }, Chat | null>;
    /**
     * Can fill the new collection in the same call through collectable_ids.
     */
    createCollection?: Resolve<unknown, { name: string; logo?: string | null; description?: string | null; collectable_ids?: Array<number> | null }, Collection | null>;
    /**
     * name is required even when something else is being changed, so the client sends the old one
     * again.
     */
    editCollection?: Resolve<unknown, { collection_id: number; name: string; logo?: string | null; description?: string | null; type?: CollectType | null }, Collection | null>;
    deleteCollection?: Resolve<unknown, { id: number }, Collection | null>;
    /**
     * The list may be null here but not in moveOutCollections, so just this one needs a guard
     * against a missing list.
     */
    moveInCollections?: Resolve<unknown, { collection_id: number; collectable_ids?: Array<number> | null }, boolean | null>;
    moveOutCollections?: Resolve<unknown, { collection_id: number; collectable_ids: Array<number> }, boolean | null>;
    deleteArticle?: Resolve<unknown, { id: number }, Article | null>;
    /**
     * Title, text and time are all optional when a meetup is created, so the resolver has to
     * insist on what it needs.
     */
    createMeetup?: Resolve<unknown, { title?: string | null; description?: string | null; images?: Array<string> | null; expires_at?: string | null; address?: string | null }, Article | null>;
    /**
     * As for creation, but with the id; an absent field should leave the old value in place.
     */
    updateMeetup?: Resolve<unknown, { id: number; title?: string | null; description?: string | null; images?: Array<string> | null; expires_at?: string | null; address?: string | null }, Article | null>;
    deleteMeetup?: Resolve<unknown, { id: number }, Article | null>;
    /**
     * Returns the meetup, so joined and count_participants can be read back after the change.
     */
    joinMeetup?: Resolve<unknown, { id: number }, Article | null>;
    createStore?: Resolve<unknown, { input?: CreateStore | null }, Store | null>;
    deleteIssue?: Resolve<unknown, { issue_id: number }, Issue | null>;
    /**
     * Takes and gives back the app by package name, with its competitors as they stand after the
     * change. Ids may be strings.
     */
    addAppCompetitors?: Resolve<unknown, { pack_name: string; app_ids: Array<number | string> }, App | null>;
    removeAppCompetitors?: Resolve<unknown, { pack_name: string; app_ids: Array<number | string> }, App | null>;
  };
  /**
   * The parent is the page information itself. Six of the fields exclude null, so a plain object
   * with these keys answers them.
   */
  PaginatorInfo?: {
    currentPage?: Resolve<PaginatorInfo, object, number>;
    hasMorePages?: Resolve<PaginatorInfo, object, boolean>;
    count?: Resolve<PaginatorInfo, object, number>;
    total?: Resolve<PaginatorInfo, object, number>;
    lastPage?: Resolve<PaginatorInfo, object, number>;
    perPage?: Resolve<PaginatorInfo, object, number>;
    /**
     * Null is allowed, in contrast to currentPage and total.
     */
    firstItem?: Resolve<PaginatorInfo, object, number | null>;
    lastItem?: Resolve<PaginatorInfo, object, number | null>;
  };
  /**
   * Fields of a user wherever one is returned, be it me, an author, an inviter or a row of a page.
   * The parent is the user being shown, while the person asking is in the context; the two are
   * often different, and fields such as phone, token or balance depend on telling them apart.
   */
  User?: {
    id?: Resolve<User, object, number>;
    account?: Resolve<User, object, string | null>;
    /**
     * Also reachable through another person's record, since every User goes through the same
     * resolvers.
     */
    token?: Resolve<User, object, string | null>;
    uuid?: Resolve<User, object, string | null>;
    name?: Resolve<User, object, string | null>;
    /**
     * avatar and avatar_url are resolved separately, so both need a value if both are asked for.
     */
    avatar?: Resolve<User, object, string | null>;
    avatar_url?: Resolve<User, object, string | null>;
    gender?: Resolve<User, object, number | null>;
    /**
     * Null is not allowed, so a user without roles gets an empty array.
     */
    roles?: Resolve<User, object, Array<string>>;
    is_admin?: Resolve<User, object, boolean | null>;
    verified_at?: Resolve<User, object, string | null>;
    auto_uuid_user?: Resolve<User, object, boolean | null>;
    auto_phone_user?: Resolve<User, object, boolean | null>;
    kelvoUser?: Resolve<User, object, KelvoUser | null>;
    profile?: Resolve<User, object, UserProfile | null>;
    level?: Resolve<User, object, Level | null>;
    exp?: Resolve<User, object, number | null>;
    /**
     * Nullable, which gives the highest level a way to say that no further one follows.
     */
    next_level_exp?: Resolve<User, object, number | null>;
    gold?: Resolve<User, object, number | null>;
    ticket?: Resolve<User, object, number | null>;
    exchange_rate?: Resolve<User, object, number | null>;
    is_auditer?: Resolve<User, object, boolean | null>;
    wallet?: Resolve<User, object, Wallet | null>;
    withdraw_at?: Resolve<User, object, string | null>;
    withdrawToOptions?: Resolve<User, object, Array<string>>;
    /**
     * Withdrawal offers as they apply to this user; inviteWithdrawInfo has the same shape for
     * income from invitations.
     */
    withdrawInfo?: Resolve<User, object, Array<WithdrawInfo>>;
    inviteWithdrawInfo?: Resolve<User, object, Array<WithdrawInfo>>;
    today_withdraw_left?: Resolve<User, object, number | null>;
    has_reward_new_user?: Resolve<User, object, boolean | null>;
    is_bind_wechat?: Resolve<User, object, boolean | null>;
    force_alert?: Resolve<User, object, boolean | null>;
    today_contributes?: Resolve<User, object, number | null>;
    week_contributes?: Resolve<User, object, number | null>;
    today_new_questions_count?: Resolve<User, object, number | null>;
    today_left_questions_count?: Resolve<User, object, number | null>;
    video_duration?: Resolve<User, object, number | null>;
    explanation_video_duration?: Resolve<User, object, number | null>;
    share_spider_status?: Resolve<User, object, number | null>;
    follow_users_count?: Resolve<User, object, number | null>;
    followers_count?: Resolve<User, object, number | null>;
    /**
     * Takes no arguments, so whoever is looking at this user can be known just from the context.
     */
    followed_user_status?: Resolve<User, object, boolean | null>;
    is_black_user?: Resolve<User, object, boolean | null>;
    question_count?: Resolve<User, object, number | null>;
    correct_count?: Resolve<User, object, number | null>;
    transaction_sum_amount?: Resolve<User, object, number | null>;
    rank?: Resolve<User, object, number | null>;
    /**
     * The counters of unread things are separate fields. A total has to be worked out from the
     * same rows as its parts or the numbers on the client will not add up.
     */
    unread_notifications_count?: Resolve<User, object, number | null>;
    unread_comment_notifications_count?: Resolve<User, object, number | null>;
    unread_user_follow_notifications_count?: Resolve<User, object, number | null>;
    unread_like_notifications_count?: Resolve<User, object, number | null>;
    unread_notices_count?: Resolve<User, object, number | null>;
    unread_messages_count?: Resolve<User, object, number | null>;
    unread_withdraw_notifications_count?: Resolve<User, object, number | null>;
    answer_time_of_day?: Resolve<User, object, number | null>;
    answer_count_of_day?: Resolve<User, object, number | null>;
    /**
     * Text and not a number, so the share arrives already formatted, as does the overall one
     * below.
     */
    answer_correct_partition_of_day?: Resolve<User, object, string | null>;
    answers_time_count?: Resolve<User, object, number | null>;
    answer_count?: Resolve<User, object, number | null>;
    answer_correct_partition?: Resolve<User, object, string | null>;
    /**
     * Has paging, an order and a filter, each of them optional. The resolver needs a default page,
     * size and order.
     */
    questions?: Resolve<User, { count?: number | null; page?: number | null; order?: QuestionOrderEnum | null; filter?: QuestionFilterEnum | null }, QuestionPaginator>;
    /**
     * Takes a page size, which answerHistories does not.
     */
    contributes?: Resolve<User, { count?: number | null; page?: number | null }, ContributePaginator>;
    /**
     * Without a count argument the size of the page is chosen by the resolver.
     */
    answerHistories?: Resolve<User, { page?: number | null }, AnswerHistoryPaginator>;
    phone?: Resolve<User, object, string | null>;
    title_phone?: Resolve<User, object, string | null>;
    balance?: Resolve<User, object, number | null>;
    exchangeRate?: Resolve<User, object, number | null>;
    total_contributes?: Resolve<User, object, number | null>;
    age?: Resolve<User, object, number | null>;
    gender_msg?: Resolve<User, object, string | null>;
    birthday_msg?: Resolve<User, object, string | null>;
    introduction?: Resolve<User, object, string | null>;
    background?: Resolve<User, object, string | null>;
    count_likes?: Resolve<User, object, number | null>;
    count_articles?: Resolve<User, object, number | null>;
    count_posts?: Resolve<User, object, number | null>;
    count_followers?: Resolve<User, object, number | null>;
    count_followings?: Resolve<User, object, number | null>;
    count_favorites?: Resolve<User, object, number | null>;
    followed_status?: Resolve<User, object, boolean | null>;
    parent_id?: Resolve<User, object, number | null>;
    role?: Resolve<User, object, string | null>;
    /**
     * A user again, so a query can climb from inviter to inviter as far as the client asks.
     */
    inviter?: Resolve<User, object, User | null>;
    /**
     * Two lists and one single link between accounts: the lists exclude null, masterAccount allows
     * it.
     */
    vestAccounts?: Resolve<User, object, Array<User>>;
    masterAccount?: Resolve<User, object, User | null>;
    staffAccounts?: Resolve<User, object, Array<User>>;
    tags?: Resolve<User, { page?: number | null }, TagPaginator>;
    /**
     * A second set of counters under shorter names, resolved apart from those that end in _count.
     */
    unread_comments?: Resolve<User, object, number | null>;
    unread_likes?: Resolve<User, object, number | null>;
    unread_follows?: Resolve<User, object, number | null>;
    unread_others?: Resolve<User, object, number | null>;
    unread_tips?: Resolve<User, object, number | null>;
    unread_chat?: Resolve<User, object, number | null>;
  };
  /**
   * Both fields exclude null, as in the other pages. Since Resolve admits undefined, the compiler
   * does not enforce it.
   */
  UserPaginator?: {
    paginatorInfo?: Resolve<UserPaginator, object, PaginatorInfo>;
    data?: Resolve<UserPaginator, object, Array<User>>;
  };
  /**
   * The parent is the profile, so a field kept on the user has to be put there or reached through
   * the mapped model.
   */
  UserProfile?: {
    id?: Resolve<UserProfile, object, number>;
    introduction?: Resolve<UserProfile, object, string | null>;
    birthday?: Resolve<UserProfile, object, string | null>;
    age?: Resolve<UserProfile, object, number | null>;
    sub_name?: Resolve<UserProfile, object, string | null>;
    total_contributes?: Resolve<UserProfile, object, number | null>;
    posts_count?: Resolve<UserProfile, object, number | null>;
    questions_count?: Resolve<UserProfile, object, number | null>;
    answers_count?: Resolve<UserProfile, object, number | null>;
    answers_count_today?: Resolve<UserProfile, object, number | null>;
  };
  /**
   * The numbers for a level come from its parent; id and level exclude null.
   */
  Level?: {
    id?: Resolve<Level, object, number>;
    level?: Resolve<Level, object, number>;
    name?: Resolve<Level, object, string | null>;
    exp?: Resolve<Level, object, number | null>;
    ticket_max?: Resolve<Level, object, number | null>;
  };
  KelvoUser?: {
    id?: Resolve<KelvoUser, object, number>;
    name?: Resolve<KelvoUser, object, string | null>;
    account?: Resolve<KelvoUser, object, string | null>;
  };
  MedalRecord?: {
    id?: Resolve<MedalRecord, object, number>;
    name_cn?: Resolve<MedalRecord, object, string | null>;
    introduction?: Resolve<MedalRecord, object, string | null>;
    done_icon_url?: Resolve<MedalRecord, object, string | null>;
    undone_icon_url?: Resolve<MedalRecord, object, string | null>;
    owned?: Resolve<MedalRecord, object, number | null>;
    progress?: Resolve<MedalRecord, object, number | null>;
  };
  Black?: {
    id?: Resolve<Black, object, number>;
    blackUser?: Resolve<Black, object, User | null>;
  };
  /**
   * data gives the wrapped entries; the user of each is resolved by Black.
   */
  BlackPaginator?: {
    paginatorInfo?: Resolve<BlackPaginator, object, PaginatorInfo>;
    data?: Resolve<BlackPaginator, object, Array<Black>>;
  };
  InitModule?: {
    id?: Resolve<InitModule, object, number>;
    JDJR?: Resolve<InitModule, object, string | null>;
  };
  /**
   * code is a field like the others, so whether it is shown is decided by its resolver.
   */
  VerificationCode?: {
    id?: Resolve<VerificationCode, object, number>;
    user?: Resolve<VerificationCode, object, User | null>;
    code?: Resolve<VerificationCode, object, string | null>;
    channel?: Resolve<VerificationCode, object, string | null>;
    surplus_second?: Resolve<VerificationCode, object, number | null>;
  };
  OAuthBinding?: {
    id?: Resolve<OAuthBinding, object, number>;
    oauth_id?: Resolve<OAuthBinding, object, string | null>;
    oauth_type?: Resolve<OAuthBinding, object, string | null>;
    user?: Resolve<OAuthBinding, object, User | null>;
  };
  /**
   * Used for questions in lists, histories, notifications and comments alike, so a costly field
   * here is paid for once per row. answer is among the fields, and whether a client may see it
   * before answering has to be decided where it is resolved.
   */
  QuestionRecord?: {
    id?: Resolve<QuestionRecord, object, number>;
    description?: Resolve<QuestionRecord, object, string | null>;
    answer?: Resolve<QuestionRecord, object, string | null>;
    /**
     * Excludes null: a question without options gives an empty array.
     */
    selection_array?: Resolve<QuestionRecord, object, Array<QuestionOption>>;
    status?: Resolve<QuestionRecord, object, number | null>;
    submit?: Resolve<QuestionRecord, object, number | null>;
    remark?: Resolve<QuestionRecord, object, string | null>;
    type?: Resolve<QuestionRecord, object, string | null>;
    image?: Resolve<QuestionRecord, object, Image | null>;
    video?: Resolve<QuestionRecord, object, VideoFile | null>;
    explanation?: Resolve<QuestionRecord, object, Explanation | null>;
    category?: Resolve<QuestionRecord, object, Category | null>;
    user?: Resolve<QuestionRecord, object, User | null>;
    gold?: Resolve<QuestionRecord, object, number | null>;
    ticket?: Resolve<QuestionRecord, object, number | null>;
    count?: Resolve<QuestionRecord, object, number | null>;
    correct_count?: Resolve<QuestionRecord, object, number | null>;
    wrong_count?: Resolve<QuestionRecord, object, number | null>;
    accepted_count?: Resolve<QuestionRecord, object, number | null>;
    declined_count?: Resolve<QuestionRecord, object, number | null>;
    /**
     * Depends on the viewer in the context, whereas count_likes is the same for everybody.
     */
    liked?: Resolve<QuestionRecord, object, boolean | null>;
    count_likes?: Resolve<QuestionRecord, object, number | null>;
    count_comments?: Resolve<QuestionRecord, object, number | null>;
    favorite_status?: Resolve<QuestionRecord, object, boolean | null>;
    /**
     * A plain array without paging, so a question with many verdicts returns them together.
     */
    audits?: Resolve<QuestionRecord, object, Array<AuditRecord>>;
    audit_tip?: Resolve<QuestionRecord, object, AuditTip | null>;
    created_at?: Resolve<QuestionRecord, object, string | null>;
  };
  QuestionPaginator?: {
    paginatorInfo?: Resolve<QuestionPaginator, object, PaginatorInfo>;
    data?: Resolve<QuestionPaginator, object, Array<QuestionRecord>>;
  };
  QuestionOption?: {
    Text?: Resolve<QuestionOption, object, string>;
    Value?: Resolve<QuestionOption, object, string>;
  };
  /**
   * The list of images excludes null, while text and video may be missing.
   */
  Explanation?: {
    id?: Resolve<Explanation, object, number>;
    content?: Resolve<Explanation, object, string | null>;
    images?: Resolve<Explanation, object, Array<Image>>;
    video?: Resolve<Explanation, object, VideoFile | null>;
  };
  /**
   * The parent is one act of answering, so correct_count here belongs to the row and not to the
   * question.
   */
  AnswerHistory?: {
    id?: Resolve<AnswerHistory, object, number>;
    question?: Resolve<AnswerHistory, object, QuestionRecord | null>;
    created_at?: Resolve<AnswerHistory, object, string | null>;
    time?: Resolve<AnswerHistory, object, number | null>;
    correct_count?: Resolve<AnswerHistory, object, number | null>;
  };
  AnswerHistoryPaginator?: {
    paginatorInfo?: Resolve<AnswerHistoryPaginator, object, PaginatorInfo>;
    data?: Resolve<AnswerHistoryPaginator, object, Array<AnswerHistory>>;
  };
  ForkQuestion?: {
    forkExplanations?: Resolve<ForkQuestion, object, Array<ForkExplanation>>;
    category?: Resolve<ForkQuestion, object, Category | null>;
  };
  ForkExplanation?: {
    answer?: Resolve<ForkExplanation, object, string | null>;
    cover?: Resolve<ForkExplanation, object, string | null>;
  };
  /**
   * status may be null, which differs from a refusal.
   */
  AuditRecord?: {
    id?: Resolve<AuditRecord, object, number>;
    user?: Resolve<AuditRecord, object, User | null>;
    status?: Resolve<AuditRecord, object, boolean | null>;
    question?: Resolve<AuditRecord, object, QuestionRecord | null>;
  };
  AuditTip?: {
    title?: Resolve<AuditTip, object, string | null>;
    body?: Resolve<AuditTip, object, string | null>;
  };
  /**
   * Both counts must be numbers, so zero is the answer when there are no such questions.
   */
  AuditTest?: {
    officialQuestionsCount?: Resolve<AuditTest, object, number>;
    categoryQuestionsCount?: Resolve<AuditTest, object, number>;
    questions?: Resolve<AuditTest, object, Array<QuestionRecord>>;
  };
  /**
   * Mixes facts about the category with facts about the viewer: user_can_audit, user_correct_count
   * and is_liked need the context, while name and icon do not.
   */
  Category?: {
    id?: Resolve<Category, object, number>;
    name?: Resolve<Category, object, string | null>;
    icon?: Resolve<Category, object, string | null>;
    logo?: Resolve<Category, object, string | null>;
    description?: Resolve<Category, object, string | null>;
    tips?: Resolve<Category, object, string | null>;
    is_official?: Resolve<Category, object, number | null>;
    questions_count?: Resolve<Category, object, number | null>;
    answers_count?: Resolve<Category, object, number | null>;
    answer_count?: Resolve<Category, object, number | null>;
    user_correct_count?: Resolve<Category, object, number | null>;
    min_answer_correct?: Resolve<Category, object, number | null>;
    can_audit?: Resolve<Category, object, boolean | null>;
    /**
     * The viewer's own permission; can_audit describes the category as such.
     */
    user_can_audit?: Resolve<Category, object, boolean | null>;
    user_can_submit?: Resolve<Category, object, boolean | null>;
    /**
     * Children are categories and go through these same resolvers.
     */
    children?: Resolve<Category, object, Array<Category>>;
    is_liked?: Resolve<Category, object, boolean | null>;
    count_likes?: Resolve<Category, object, number | null>;
    is_notliked?: Resolve<Category, object, boolean | null>;
    count_notlikes?: Resolve<Category, object, number | null>;
    count_comments?: Resolve<Category, object, number | null>;
    count?: Resolve<Category, object, number | null>;
    parent_id?: Resolve<Category, object, number | null>;
    status?: Resolve<Category, object, number | null>;
    user_id?: Resolve<Category, object, number | null>;
    created_at?: Resolve<Category, object, string | null>;
    followed?: Resolve<Category, object, boolean | null>;
    count_follows?: Resolve<Category, object, number | null>;
    count_articles?: Resolve<Category, object, number | null>;
    count_recipes?: Resolve<Category, object, number | null>;
    /**
     * The posts of a category can be filtered; its issues take no arguments at all.
     */
    posts?: Resolve<Category, { page?: number | null; filter?: PostFilter | null }, PostPaginator>;
    issues?: Resolve<Category, object, IssuePaginator>;
    audios?: Resolve<Category, { first?: number | null; page?: number | null }, AudioPaginator>;
  };
  CategoryPaginator?: {
    paginatorInfo?: Resolve<CategoryPaginator, object, PaginatorInfo>;
    data?: Resolve<CategoryPaginator, object, Array<Category>>;
  };
  /**
   * categories is paged and takes a size, while subTags and subTagCategories are given whole.
   */
  Tag?: {
    id?: Resolve<Tag, object, number>;
    name?: Resolve<Tag, object, string | null>;
    tips?: Resolve<Tag, object, string | null>;
    subTags?: Resolve<Tag, object, Array<Tag>>;
    subTagCategories?: Resolve<Tag, object, Array<Category>>;
    categories?: Resolve<Tag, { count?: number | null; page?: number | null }, CategoryPaginator>;
    count_plays?: Resolve<Tag, object, number | null>;
    count_posts?: Resolve<Tag, object, number | null>;
    count_views?: Resolve<Tag, object, number | null>;
    /**
     * Visibility, order and page may each be absent, so three defaults are needed.
     */
    posts?: Resolve<Tag, { visibility?: TagVisibilityEnum | null; page?: number | null; order?: PostOrderEnum | null }, PostPaginator>;
  };
  TagPaginator?: {
    paginatorInfo?: Resolve<TagPaginator, object, PaginatorInfo>;
    data?: Resolve<TagPaginator, object, Array<Tag>>;
  };
  CategoryTag?: {
    id?: Resolve<CategoryTag, object, number>;
    name?: Resolve<CategoryTag, object, string | null>;
    categories?: Resolve<CategoryTag, object, Array<Category>>;
  };
  CategoryTagPaginator?: {
    paginatorInfo?: Resolve<CategoryTagPaginator, object, PaginatorInfo>;
    data?: Resolve<CategoryTagPaginator, object, Array<CategoryTag>>;
  };
  /**
   * winner and rival are users, resolved in turn by User. rival depends on which of the players is
   * asking.
   */
  Game?: {
    id?: Resolve<Game, object, number>;
    status?: Resolve<Game, object, string | null>;
    reward?: Resolve<Game, object, number | null>;
    winner?: Resolve<Game, object, User | null>;
    data?: Resolve<Game, object, GameData | null>;
    end_at?: Resolve<Game, object, string | null>;
    robot_odds?: Resolve<Game, object, number | null>;
    rival?: Resolve<Game, object, User | null>;
  };
  GameData?: {
    scores?: Resolve<GameData, object, Array<GameScore>>;
  };
  /**
   * The user is given as an id, so no further lookup follows from here.
   */
  GameScore?: {
    user_id?: Resolve<GameScore, object, number>;
    score?: Resolve<GameScore, object, number>;
    submit_at?: Resolve<GameScore, object, string | null>;
  };
  GameMatch?: {
    user?: Resolve<GameMatch, object, User | null>;
    game?: Resolve<GameMatch, object, Game | null>;
  };
  UserGame?: {
    user?: Resolve<UserGame, object, User | null>;
    online_status?: Resolve<UserGame, object, string | null>;
    online_at?: Resolve<UserGame, object, string | null>;
    in_game?: Resolve<UserGame, object, RunningGame | null>;
  };
  /**
   * surplus_ms changes with each request, so it has to be worked out at the time of asking.
   */
  RunningGame?: {
    surplus_ms?: Resolve<RunningGame, object, number | null>;
    created_at?: Resolve<RunningGame, object, string | null>;
    end_at?: Resolve<RunningGame, object, string | null>;
  };
  OnlineState?: {
    id?: Resolve<OnlineState, object, number>;
    online_at?: Resolve<OnlineState, object, string | null>;
    online_status?: Resolve<OnlineState, object, string | null>;
  };
  /**
   * A null amount and a zero are different answers; the type allows both.
   */
  RewardInfo?: {
    gold?: Resolve<RewardInfo, object, number | null>;
    ticket?: Resolve<RewardInfo, object, number | null>;
    contribute?: Resolve<RewardInfo, object, number | null>;
    gold_high?: Resolve<RewardInfo, object, number | null>;
    ticket_high?: Resolve<RewardInfo, object, number | null>;
    contribute_high?: Resolve<RewardInfo, object, number | null>;
  };
  TimeReward?: {
    gold_reward?: Resolve<TimeReward, object, number | null>;
    ticket_reward?: Resolve<TimeReward, object, number | null>;
    contribute_reward?: Resolve<TimeReward, object, number | null>;
  };
  /**
   * time and time_unix describe one moment, so both should come from a single reading of the
   * clock.
   */
  SystemConfig?: {
    time?: Resolve<SystemConfig, object, string | null>;
    time_unix?: Resolve<SystemConfig, object, number>;
    /**
     * Null is excluded, so there has to be a next time even when nothing is waiting.
     */
    next_time_hour_reward?: Resolve<SystemConfig, object, ServerTime>;
    modules?: Resolve<SystemConfig, object, ConfigModules | null>;
  };
  ServerTime?: {
    time?: Resolve<ServerTime, object, string | null>;
    time_unix?: Resolve<ServerTime, object, number>;
  };
  ConfigModules?: {
    game?: Resolve<ConfigModules, object, GameConfig | null>;
  };
  GameConfig?: {
    status?: Resolve<GameConfig, object, number | null>;
    ticket_loss?: Resolve<GameConfig, object, number | null>;
    gold_loss?: Resolve<GameConfig, object, number | null>;
    match_time_ms?: Resolve<GameConfig, object, number | null>;
  };
  ContributeRecord?: {
    id?: Resolve<ContributeRecord, object, number>;
    time?: Resolve<ContributeRecord, object, string | null>;
    type?: Resolve<ContributeRecord, object, string | null>;
    reason?: Resolve<ContributeRecord, object, string | null>;
    amount?: Resolve<ContributeRecord, object, number | null>;
  };
  ContributePaginator?: {
    paginatorInfo?: Resolve<ContributePaginator, object, PaginatorInfo>;
    data?: Resolve<ContributePaginator, object, Array<ContributeRecord>>;
  };
  /**
   * A row without id; balance is the account after or beside the change and has to be kept with
   * it, since it cannot be derived from the row alone.
   */
  GoldRecord?: {
    gold?: Resolve<GoldRecord, object, number | null>;
    balance?: Resolve<GoldRecord, object, number | null>;
    remark?: Resolve<GoldRecord, object, string | null>;
    created_at?: Resolve<GoldRecord, object, string | null>;
    time_ago?: Resolve<GoldRecord, object, string | null>;
  };
  GoldPaginator?: {
    paginatorInfo?: Resolve<GoldPaginator, object, PaginatorInfo>;
    data?: Resolve<GoldPaginator, object, Array<GoldRecord>>;
  };
  /**
   * The same task looks different to two users, so progress and status have to be resolved against
   * the context or a parent that already holds the user's share.
   */
  TaskRecord?: {
    id?: Resolve<TaskRecord, object, number>;
    name?: Resolve<TaskRecord, object, string | null>;
    description?: Resolve<TaskRecord, object, string | null>;
    details?: Resolve<TaskRecord, object, string | null>;
    icon?: Resolve<TaskRecord, object, string | null>;
    group?: Resolve<TaskRecord, object, string | null>;
    type?: Resolve<TaskRecord, object, string | null>;
    assignment_status?: Resolve<TaskRecord, object, number | null>;
    assignment_progress?: Resolve<TaskRecord, object, number | null>;
    progress_details?: Resolve<TaskRecord, object, string | null>;
    reward_info?: Resolve<TaskRecord, object, RewardInfo | null>;
    review_flow?: Resolve<TaskRecord, object, ReviewFlow | null>;
    next_reward_video_time?: Resolve<TaskRecord, object, number | null>;
    /**
     * An ordinary field that happens to share its name with the function type above.
     */
    resolve?: Resolve<TaskRecord, object, TaskResolve | null>;
    collection?: Resolve<TaskRecord, object, Collection | null>;
  };
  ReviewFlow?: {
    id?: Resolve<ReviewFlow, object, number>;
    name?: Resolve<ReviewFlow, object, string | null>;
  };
  TaskResolve?: {
    submit_name?: Resolve<TaskResolve, object, string | null>;
  };
  /**
   * The days come without null as a list, while the count of days in a row may be null.
   */
  SignInCalendar?: {
    today_signed?: Resolve<SignInCalendar, object, boolean | null>;
    keep_signin_days?: Resolve<SignInCalendar, object, number | null>;
    signs?: Resolve<SignInCalendar, object, Array<SignIn>>;
  };
  SignIn?: {
    id?: Resolve<SignIn, object, number | null>;
    year?: Resolve<SignIn, object, number | null>;
    date?: Resolve<SignIn, object, string | null>;
    created_at?: Resolve<SignIn, object, string | null>;
    signed?: Resolve<SignIn, object, boolean | null>;
    gold_reward?: Resolve<SignIn, object, number | null>;
    contribute_reward?: Resolve<SignIn, object, number | null>;
    reward_rate?: Resolve<SignIn, object, number | null>;
  };
  CheckInCalendar?: {
    today_checked?: Resolve<CheckInCalendar, object, boolean | null>;
    keep_checkin_days?: Resolve<CheckInCalendar, object, number | null>;
    checks?: Resolve<CheckInCalendar, object, Array<CheckIn>>;
  };
  /**
   * Every field may be null, so a day that has passed without a check-in still has a row.
   */
  CheckIn?: {
    id?: Resolve<CheckIn, object, number | null>;
    year?: Resolve<CheckIn, object, number | null>;
    date?: Resolve<CheckIn, object, string | null>;
    created_at?: Resolve<CheckIn, object, string | null>;
    checked?: Resolve<CheckIn, object, boolean | null>;
    gold_reward?: Resolve<CheckIn, object, number | null>;
    reward_rate?: Resolve<CheckIn, object, number | null>;
    keep_checkin_days?: Resolve<CheckIn, object, number | null>;
  };
  LuckyDraw?: {
    id?: Resolve<LuckyDraw, object, number>;
    statusString?: Resolve<LuckyDraw, object, string | null>;
  };
  LuckyDrawInfo?: {
    countdown?: Resolve<LuckyDrawInfo, object, number | null>;
    signUp?: Resolve<LuckyDrawInfo, object, boolean | null>;
    data?: Resolve<LuckyDrawInfo, object, Array<LuckyDrawEntry>>;
  };
  LuckyDrawEntry?: {
    name?: Resolve<LuckyDrawEntry, object, string | null>;
    process?: Resolve<LuckyDrawEntry, object, number | null>;
  };
  LuckyUser?: {
    id?: Resolve<LuckyUser, object, number>;
    status?: Resolve<LuckyUser, object, number | null>;
    amount?: Resolve<LuckyUser, object, number | null>;
  };
  Share?: {
    id?: Resolve<Share, object, number>;
  };
  AdClick?: {
    id?: Resolve<AdClick, object, number>;
    created_at?: Resolve<AdClick, object, string | null>;
    amount?: Resolve<AdClick, object, number | null>;
    message?: Resolve<AdClick, object, string | null>;
  };
  TrackEvent?: {
    id?: Resolve<TrackEvent, object, number>;
  };
  /**
   * Amounts for the day and in total are resolved one by one, so a change made between two of them
   * could show figures that do not match.
   */
  Wallet?: {
    id?: Resolve<Wallet, object, number>;
    type?: Resolve<Wallet, object, string | null>;
    real_name?: Resolve<Wallet, object, string | null>;
    pay_account?: Resolve<Wallet, object, string | null>;
    pay_info_change_count?: Resolve<Wallet, object, number | null>;
    balance?: Resolve<Wallet, object, number | null>;
    available_balance?: Resolve<Wallet, object, number | null>;
    total_withdraw_amount?: Resolve<Wallet, object, number | null>;
    today_withdraw_amount?: Resolve<Wallet, object, number | null>;
    today_withdraw_left?: Resolve<Wallet, object, number | null>;
    platforms?: Resolve<Wallet, object, Platforms | null>;
    bind_platforms?: Resolve<Wallet, object, Platforms | null>;
    center_total_withdraw?: Resolve<Wallet, object, number | null>;
    center_pending_settlement_income?: Resolve<Wallet, object, number | null>;
    center_yesterday_income?: Resolve<Wallet, object, number | null>;
    /**
     * Takes a page but no size.
     */
    withdraws?: Resolve<Wallet, { page?: number | null }, WithdrawPaginator>;
  };
  /**
   * Null marks a platform that is not bound.
   */
  Platforms?: {
    alipay?: Resolve<Platforms, object, string | null>;
    wechat?: Resolve<Platforms, object, string | null>;
    qq?: Resolve<Platforms, object, string | null>;
  };
  /**
   * status is a number whose meaning is not given by an enum; remark can explain it in words.
   */
  WithdrawRecord?: {
    id?: Resolve<WithdrawRecord, object, number>;
    status?: Resolve<WithdrawRecord, object, number | null>;
    amount?: Resolve<WithdrawRecord, object, number | null>;
    to_platform?: Resolve<WithdrawRecord, object, string | null>;
    to_account?: Resolve<WithdrawRecord, object, string | null>;
    remark?: Resolve<WithdrawRecord, object, string | null>;
    biz_no?: Resolve<WithdrawRecord, object, string | null>;
    trade_no?: Resolve<WithdrawRecord, object, string | null>;
    created_at?: Resolve<WithdrawRecord, object, string | null>;
    updated_at?: Resolve<WithdrawRecord, object, string | null>;
  };
  WithdrawPaginator?: {
    paginatorInfo?: Resolve<WithdrawPaginator, object, PaginatorInfo>;
    data?: Resolve<WithdrawPaginator, object, Array<WithdrawRecord>>;
  };
  /**
   * disable and tips belong together: the one blocks the choice and the other can say why.
   */
  WithdrawInfo?: {
    amount?: Resolve<WithdrawInfo, object, number | null>;
    tips?: Resolve<WithdrawInfo, object, string | null>;
    description?: Resolve<WithdrawInfo, object, string | null>;
    fontColor?: Resolve<WithdrawInfo, object, string | null>;
    bgColor?: Resolve<WithdrawInfo, object, string | null>;
    disable?: Resolve<WithdrawInfo, object, boolean | null>;
    rule?: Resolve<WithdrawInfo, object, string | null>;
    leftTime?: Resolve<WithdrawInfo, object, number | null>;
    needContributes?: Resolve<WithdrawInfo, object, number | null>;
    platform?: Resolve<WithdrawInfo, object, string | null>;
    type?: Resolve<WithdrawInfo, object, string | null>;
  };
  WithdrawOption?: {
    platform?: Resolve<WithdrawOption, object, string | null>;
    withdrawInfo?: Resolve<WithdrawOption, object, WithdrawInfo | null>;
  };
  Recharge?: {
    id?: Resolve<Recharge, object, number>;
    user?: Resolve<Recharge, object, User | null>;
    title?: Resolve<Recharge, object, string | null>;
    trade_no?: Resolve<Recharge, object, string | null>;
    status?: Resolve<Recharge, object, number | null>;
    amount?: Resolve<Recharge, object, number | null>;
    platform?: Resolve<Recharge, object, string | null>;
    created_at?: Resolve<Recharge, object, string | null>;
    updated_at?: Resolve<Recharge, object, string | null>;
  };
  RechargePaginator?: {
    paginatorInfo?: Resolve<RechargePaginator, object, PaginatorInfo>;
    data?: Resolve<RechargePaginator, object, Array<Recharge>>;
  };
  /**
   * Each signature is resolved on its own, so just the platform that was asked for needs one.
   */
  RechargeSignature?: {
    ALIPAY?: Resolve<RechargeSignature, object, string | null>;
    WECHAT?: Resolve<RechargeSignature, object, string | null>;
    trade_no?: Resolve<RechargeSignature, object, string | null>;
  };
  TransactionDetail?: {
    type?: Resolve<TransactionDetail, object, string | null>;
    amount?: Resolve<TransactionDetail, object, number | null>;
    balance?: Resolve<TransactionDetail, object, number | null>;
    remark?: Resolve<TransactionDetail, object, string | null>;
    wallet?: Resolve<TransactionDetail, object, Wallet | null>;
    status?: Resolve<TransactionDetail, object, number | null>;
    created_at?: Resolve<TransactionDetail, object, string | null>;
  };
  TransactionDetailPaginator?: {
    paginatorInfo?: Resolve<TransactionDetailPaginator, object, PaginatorInfo>;
    data?: Resolve<TransactionDetailPaginator, object, Array<TransactionDetail>>;
  };
  /**
   * Both users may be null, so a client has to cope with a one-sided movement.
   */
  CenterTransaction?: {
    id?: Resolve<CenterTransaction, object, number>;
    type?: Resolve<CenterTransaction, object, string | null>;
    remark?: Resolve<CenterTransaction, object, string | null>;
    status?: Resolve<CenterTransaction, object, number | null>;
    amount?: Resolve<CenterTransaction, object, number | null>;
    balance?: Resolve<CenterTransaction, object, number | null>;
    fromUser?: Resolve<CenterTransaction, object, User | null>;
    toUser?: Resolve<CenterTransaction, object, User | null>;
    created_at?: Resolve<CenterTransaction, object, string | null>;
    updated_at?: Resolve<CenterTransaction, object, string | null>;
  };
  CenterTransactionPaginator?: {
    paginatorInfo?: Resolve<CenterTransactionPaginator, object, PaginatorInfo>;
    data?: Resolve<CenterTransactionPaginator, object, Array<CenterTransaction>>;
  };
  /**
   * Figures for today and in total stand side by side; self_is_invited tells whether this user has
   * an inviter.
   */
  UserInvitation?: {
    id?: Resolve<UserInvitation, object, number>;
    invite_code?: Resolve<UserInvitation, object, string | null>;
    invite_slogan?: Resolve<UserInvitation, object, string | null>;
    invitations_success_count?: Resolve<UserInvitation, object, number | null>;
    stage?: Resolve<UserInvitation, object, InvitationStage | null>;
    wallet?: Resolve<UserInvitation, object, InvitationWallet | null>;
    invite_progress?: Resolve<UserInvitation, object, number | null>;
    today_invitation_income?: Resolve<UserInvitation, object, number | null>;
    today_apprentice_bonus?: Resolve<UserInvitation, object, number | null>;
    today_secondary_apprentice_bonus?: Resolve<UserInvitation, object, number | null>;
    self_is_invited?: Resolve<UserInvitation, object, boolean | null>;
  };
  InvitationStage?: {
    id?: Resolve<InvitationStage, object, number>;
    name?: Resolve<InvitationStage, object, string | null>;
    reward_rate?: Resolve<InvitationStage, object, number | null>;
    amount?: Resolve<InvitationStage, object, number | null>;
  };
  InvitationWallet?: {
    id?: Resolve<InvitationWallet, object, number>;
    balance?: Resolve<InvitationWallet, object, number | null>;
  };
  /**
   * user and invitedUser are the two ends of one invitation and must not be swapped.
   */
  Invitation?: {
    id?: Resolve<Invitation, object, number>;
    invited_in?: Resolve<Invitation, object, string | null>;
    invitedUser?: Resolve<Invitation, object, User | null>;
    user?: Resolve<Invitation, object, User | null>;
    reward_amount?: Resolve<Invitation, object, number | null>;
  };
  InvitationPaginator?: {
    paginatorInfo?: Resolve<InvitationPaginator, object, PaginatorInfo>;
    data?: Resolve<InvitationPaginator, object, Array<Invitation>>;
  };
  Transaction?: {
    id?: Resolve<Transaction, object, number>;
    amount?: Resolve<Transaction, object, number | null>;
    /**
     * Text for display; amount is the number to calculate with.
     */
    formated_amount?: Resolve<Transaction, object, string | null>;
    balance?: Resolve<Transaction, object, number | null>;
    remark?: Resolve<Transaction, object, string | null>;
    created_at?: Resolve<Transaction, object, string | null>;
  };
  TransactionPaginator?: {
    paginatorInfo?: Resolve<TransactionPaginator, object, PaginatorInfo>;
    data?: Resolve<TransactionPaginator, object, Array<Transaction>>;
  };
  /**
   * The resolvers for question, post, comment and article answer null for the kinds that do not
   * apply.
   */
  LikeRecord?: {
    id?: Resolve<LikeRecord, object, number>;
    user?: Resolve<LikeRecord, object, User | null>;
    question?: Resolve<LikeRecord, object, QuestionRecord | null>;
    post?: Resolve<LikeRecord, object, Post | null>;
    comment?: Resolve<LikeRecord, object, Comment | null>;
    article?: Resolve<LikeRecord, object, Article | null>;
    isLiked?: Resolve<LikeRecord, object, boolean | null>;
    created_at?: Resolve<LikeRecord, object, string | null>;
  };
  LikePaginator?: {
    paginatorInfo?: Resolve<LikePaginator, object, PaginatorInfo>;
    data?: Resolve<LikePaginator, object, Array<LikeRecord>>;
  };
  NotLikeRecord?: {
    id?: Resolve<NotLikeRecord, object, number>;
  };
  FavoriteRecord?: {
    id?: Resolve<FavoriteRecord, object, number>;
    question?: Resolve<FavoriteRecord, object, QuestionRecord | null>;
    movie?: Resolve<FavoriteRecord, object, Movie | null>;
    article?: Resolve<FavoriteRecord, object, Article | null>;
    favorited?: Resolve<FavoriteRecord, object, boolean | null>;
    created_at?: Resolve<FavoriteRecord, object, string | null>;
  };
  FavoritePaginator?: {
    paginatorInfo?: Resolve<FavoritePaginator, object, PaginatorInfo>;
    data?: Resolve<FavoritePaginator, object, Array<FavoriteRecord>>;
  };
  /**
   * The target fields work as in LikeRecord. isFollowed can change after a toggle, so it should be
   * read from the current state.
   */
  Follow?: {
    id?: Resolve<Follow, object, number>;
    user?: Resolve<Follow, object, User | null>;
    follow_user?: Resolve<Follow, object, User | null>;
    created_at?: Resolve<Follow, object, string | null>;
    name?: Resolve<Follow, object, string | null>;
    isFollowed?: Resolve<Follow, object, boolean | null>;
    people?: Resolve<Follow, object, User | null>;
    category?: Resolve<Follow, object, Category | null>;
    baike?: Resolve<Follow, object, Baike | null>;
    collection?: Resolve<Follow, object, Collection | null>;
  };
  FollowPaginator?: {
    paginatorInfo?: Resolve<FollowPaginator, object, PaginatorInfo>;
    data?: Resolve<FollowPaginator, object, Array<Follow>>;
  };
  ReportRecord?: {
    id?: Resolve<ReportRecord, object, number>;
    reason?: Resolve<ReportRecord, object, string | null>;
    created_at?: Resolve<ReportRecord, object, string | null>;
    user?: Resolve<ReportRecord, object, User | null>;
    question?: Resolve<ReportRecord, object, QuestionRecord | null>;
  };
  /**
   * replies and comments both page through comments but take different size arguments, count and
   * first. A deleted or missing parent has to come out as null.
   */
  Comment?: {
    id?: Resolve<Comment, object, number>;
    content?: Resolve<Comment, object, string | null>;
    user?: Resolve<Comment, object, User | null>;
    liked?: Resolve<Comment, object, boolean | null>;
    count_likes?: Resolve<Comment, object, number | null>;
    time_ago?: Resolve<Comment, object, string | null>;
    comments_count?: Resolve<Comment, object, number | null>;
    /**
     * The size is called count here and first in the comments field.
     */
    replies?: Resolve<Comment, { page?: number | null; count?: number | null }, CommentPaginator>;
    reply?: Resolve<Comment, object, Comment | null>;
    rank?: Resolve<Comment, object, number | null>;
    images?: Resolve<Comment, object, Array<Image>>;
    parent_comment?: Resolve<Comment, object, Comment | null>;
    feedback?: Resolve<Comment, object, FeedbackRecord | null>;
    question?: Resolve<Comment, object, QuestionRecord | null>;
    body?: Resolve<Comment, object, string | null>;
    commentable_id?: Resolve<Comment, object, number | null>;
    likes?: Resolve<Comment, object, number | null>;
    is_accept?: Resolve<Comment, object, boolean | null>;
    count_replies?: Resolve<Comment, object, number | null>;
    comments?: Resolve<Comment, { page?: number | null; first?: number | null }, CommentPaginator>;
  };
  CommentPaginator?: {
    paginatorInfo?: Resolve<CommentPaginator, object, PaginatorInfo>;
    data?: Resolve<CommentPaginator, object, Array<Comment>>;
  };
  /**
   * The comments are an array without paging, and images excludes null as well.
   */
  FeedbackRecord?: {
    id?: Resolve<FeedbackRecord, object, number>;
    title?: Resolve<FeedbackRecord, object, string | null>;
    content?: Resolve<FeedbackRecord, object, string | null>;
    hot?: Resolve<FeedbackRecord, object, number | null>;
    publish_comments_count?: Resolve<FeedbackRecord, object, number | null>;
    time_ago?: Resolve<FeedbackRecord, object, string | null>;
    images?: Resolve<FeedbackRecord, object, Array<Image>>;
    user?: Resolve<FeedbackRecord, object, User | null>;
    contact?: Resolve<FeedbackRecord, object, string | null>;
    status_msg?: Resolve<FeedbackRecord, object, string | null>;
    created_at?: Resolve<FeedbackRecord, object, string | null>;
    comments?: Resolve<FeedbackRecord, object, Array<Comment>>;
    count_comment?: Resolve<FeedbackRecord, object, number | null>;
  };
  FeedbackPaginator?: {
    paginatorInfo?: Resolve<FeedbackPaginator, object, PaginatorInfo>;
    data?: Resolve<FeedbackPaginator, object, Array<FeedbackRecord>>;
  };
  FeedbackType?: {
    id?: Resolve<FeedbackType, object, number>;
    name?: Resolve<FeedbackType, object, string | null>;
    count?: Resolve<FeedbackType, object, number | null>;
  };
  /**
   * movie, spider, video and audio are optional parts and may each be null. liked depends on the
   * viewer; the counts do not.
   */
  Post?: {
    id?: Resolve<Post, object, number>;
    description?: Resolve<Post, object, string | null>;
    content?: Resolve<Post, object, string | null>;
    user?: Resolve<Post, object, User | null>;
    video?: Resolve<Post, object, VideoFile | null>;
    movie?: Resolve<Post, object, Movie | null>;
    spider?: Resolve<Post, object, Spider | null>;
    liked?: Resolve<Post, object, boolean | null>;
    count_likes?: Resolve<Post, object, number | null>;
    count_comments?: Resolve<Post, object, number | null>;
    is_ad?: Resolve<Post, object, boolean | null>;
    ad_type?: Resolve<Post, object, string | null>;
    created_at?: Resolve<Post, object, string | null>;
    status?: Resolve<Post, object, number | null>;
    cover?: Resolve<Post, object, string | null>;
    media_type?: Resolve<Post, object, string | null>;
    images?: Resolve<Post, object, Array<Image>>;
    audio?: Resolve<Post, object, Audio | null>;
    /**
     * Names only, without ids, and an empty array when there are none.
     */
    tag_names?: Resolve<Post, object, Array<string>>;
    categories?: Resolve<Post, object, Array<Category>>;
    collection?: Resolve<Post, object, Collection | null>;
    collections?: Resolve<Post, object, Array<Collection>>;
    meetup?: Resolve<Post, object, Article | null>;
    current_episode?: Resolve<Post, object, number | null>;
    count_visits?: Resolve<Post, object, number | null>;
    review_id?: Resolve<Post, object, number | null>;
    review_day?: Resolve<Post, object, number | null>;
  };
  PostPaginator?: {
    paginatorInfo?: Resolve<PostPaginator, object, PaginatorInfo>;
    data?: Resolve<PostPaginator, object, Array<Post>>;
  };
  Spider?: {
    id?: Resolve<Spider, object, number>;
    status?: Resolve<Spider, object, string | null>;
    source_url?: Resolve<Spider, object, string | null>;
    title?: Resolve<Spider, object, string | null>;
    reward?: Resolve<Spider, object, number | null>;
    remark?: Resolve<Spider, object, string | null>;
  };
  /**
   * url can be derived from path, yet each has its own resolver, so a parent with one of them
   * needs code for the other.
   */
  Image?: {
    id?: Resolve<Image, object, number>;
    path?: Resolve<Image, object, string | null>;
    url?: Resolve<Image, object, string | null>;
    thumbnail?: Resolve<Image, object, string | null>;
    width?: Resolve<Image, object, number | null>;
    height?: Resolve<Image, object, number | null>;
  };
  /**
   * question leads from a video back to the question that shows it, which makes a circle with
   * QuestionRecord.video.
   */
  VideoFile?: {
    id?: Resolve<VideoFile, object, number>;
    url?: Resolve<VideoFile, object, string | null>;
    path?: Resolve<VideoFile, object, string | null>;
    cover?: Resolve<VideoFile, object, string | null>;
    width?: Resolve<VideoFile, object, number | null>;
    height?: Resolve<VideoFile, object, number | null>;
    rotate?: Resolve<VideoFile, object, number | null>;
    duration?: Resolve<VideoFile, object, number | null>;
    is_ad_video?: Resolve<VideoFile, object, boolean | null>;
    question?: Resolve<VideoFile, object, QuestionRecord | null>;
    dynamic_cover?: Resolve<VideoFile, object, string | null>;
    cover_url?: Resolve<VideoFile, object, string | null>;
    isHd?: Resolve<VideoFile, object, boolean | null>;
    json?: Resolve<VideoFile, object, unknown | null>;
    info?: Resolve<VideoFile, object, VideoInfo | null>;
  };
  VideoInfo?: {
    width?: Resolve<VideoInfo, object, number | null>;
    height?: Resolve<VideoInfo, object, number | null>;
    rotate?: Resolve<VideoInfo, object, number | null>;
    covers?: Resolve<VideoInfo, object, Array<string>>;
  };
  /**
   * The kinds that do not apply are null.
   */
  Visit?: {
    id?: Resolve<Visit, object, number>;
    duration?: Resolve<Visit, object, number | null>;
    article?: Resolve<Visit, object, Article | null>;
    post?: Resolve<Visit, object, Post | null>;
    diagram?: Resolve<Visit, object, Diagram | null>;
  };
  VisitPaginator?: {
    paginatorInfo?: Resolve<VisitPaginator, object, PaginatorInfo>;
    data?: Resolve<VisitPaginator, object, Array<Visit>>;
  };
  Diagram?: {
    id?: Resolve<Diagram, object, number>;
    title?: Resolve<Diagram, object, string | null>;
    description?: Resolve<Diagram, object, string | null>;
    content?: Resolve<Diagram, object, string | null>;
    cover?: Resolve<Diagram, object, string | null>;
    poster?: Resolve<Diagram, object, string | null>;
    count_visits?: Resolve<Diagram, object, number | null>;
    episodes?: Resolve<Diagram, object, DiagramEpisodePaginator>;
    user?: Resolve<Diagram, object, User | null>;
  };
  /**
   * There is no resolver for rows, since the type has none.
   */
  DiagramEpisodePaginator?: {
    paginatorInfo?: Resolve<DiagramEpisodePaginator, object, PaginatorInfo>;
  };
  SniffedLink?: {
    id?: Resolve<SniffedLink, object, number>;
    url?: Resolve<SniffedLink, object, string | null>;
    movie?: Resolve<SniffedLink, object, Movie | null>;
  };
  /**
   * favorited and the last_watch fields belong to the viewer, the rest to the movie.
   */
  Movie?: {
    id?: Resolve<Movie, object, number>;
    name?: Resolve<Movie, object, string | null>;
    description?: Resolve<Movie, object, string | null>;
    introduction?: Resolve<Movie, object, string | null>;
    cover?: Resolve<Movie, object, string | null>;
    /**
     * The episodes, in the order that a series_index refers to.
     */
    data?: Resolve<Movie, object, Array<MovieEpisode>>;
    count_series?: Resolve<Movie, object, number | null>;
    year?: Resolve<Movie, object, string | null>;
    country?: Resolve<Movie, object, string | null>;
    region?: Resolve<Movie, object, string | null>;
    lang?: Resolve<Movie, object, string | null>;
    producer?: Resolve<Movie, object, string | null>;
    actors?: Resolve<Movie, object, string | null>;
    type?: Resolve<Movie, object, string | null>;
    style?: Resolve<Movie, object, string | null>;
    score?: Resolve<Movie, object, number | null>;
    hits?: Resolve<Movie, object, number | null>;
    user?: Resolve<Movie, object, User | null>;
    favorited?: Resolve<Movie, object, boolean | null>;
    last_watch_series?: Resolve<Movie, object, number | null>;
    last_watch_progress?: Resolve<Movie, object, string | null>;
    created_at?: Resolve<Movie, object, string | null>;
    movie_key?: Resolve<Movie, object, string | null>;
    state?: Resolve<Movie, object, string | null>;
    count_comments?: Resolve<Movie, object, number | null>;
    count_favorites?: Resolve<Movie, object, number | null>;
  };
  MoviePaginator?: {
    paginatorInfo?: Resolve<MoviePaginator, object, PaginatorInfo>;
    data?: Resolve<MoviePaginator, object, Array<Movie>>;
  };
  MovieEpisode?: {
    name?: Resolve<MovieEpisode, object, string | null>;
    url?: Resolve<MovieEpisode, object, string | null>;
  };
  /**
   * Joins a movie with the place where the viewer stopped: which episode, and how far.
   */
  MovieWatchRecord?: {
    id?: Resolve<MovieWatchRecord, object, number>;
    movie?: Resolve<MovieWatchRecord, object, Movie | null>;
    series_index?: Resolve<MovieWatchRecord, object, number | null>;
    progress?: Resolve<MovieWatchRecord, object, string | null>;
    last_watch_time?: Resolve<MovieWatchRecord, object, string | null>;
  };
  MovieWatchPaginator?: {
    paginatorInfo?: Resolve<MovieWatchPaginator, object, PaginatorInfo>;
    data?: Resolve<MovieWatchPaginator, object, Array<MovieWatchRecord>>;
  };
  MovieShareInfo?: {
    title?: Resolve<MovieShareInfo, object, string | null>;
    covers?: Resolve<MovieShareInfo, object, Array<string>>;
  };
  MovieRequest?: {
    movie?: Resolve<MovieRequest, object, Movie | null>;
    user?: Resolve<MovieRequest, object, User | null>;
    report_status?: Resolve<MovieRequest, object, string | null>;
    created_at?: Resolve<MovieRequest, object, string | null>;
  };
  MovieRequestPaginator?: {
    paginatorInfo?: Resolve<MovieRequestPaginator, object, PaginatorInfo>;
    data?: Resolve<MovieRequestPaginator, object, Array<MovieRequest>>;
  };
  MediaTrack?: {
    id?: Resolve<MediaTrack, object, number>;
    track_seconds?: Resolve<MediaTrack, object, number | null>;
  };
  EditorChoice?: {
    id?: Resolve<EditorChoice, object, number>;
    title?: Resolve<EditorChoice, object, string | null>;
    summary?: Resolve<EditorChoice, object, string | null>;
    editor?: Resolve<EditorChoice, object, User | null>;
    activities?: Resolve<EditorChoice, object, EditorActivityPaginator>;
    /**
     * Pages through the movies, whereas activities takes no arguments.
     */
    movies?: Resolve<EditorChoice, { page?: number | null }, MoviePaginator>;
  };
  EditorActivity?: {
    id?: Resolve<EditorActivity, object, number>;
    title?: Resolve<EditorActivity, object, string | null>;
    movie?: Resolve<EditorActivity, object, Movie | null>;
    activityable_type?: Resolve<EditorActivity, object, string | null>;
    activityable_id?: Resolve<EditorActivity, object, number | null>;
    image_url?: Resolve<EditorActivity, object, string | null>;
  };
  EditorActivityPaginator?: {
    paginatorInfo?: Resolve<EditorActivityPaginator, object, PaginatorInfo>;
    data?: Resolve<EditorActivityPaginator, object, Array<EditorActivity>>;
  };
  /**
   * The field's result is a TodayChoice, so EditorChoice resolvers do not apply to it.
   */
  TodayRecommend?: {
    id?: Resolve<TodayRecommend, object, number>;
    editorChoice?: Resolve<TodayRecommend, object, TodayChoice | null>;
  };
  TodayChoice?: {
    movies?: Resolve<TodayChoice, object, Array<Movie>>;
  };
  Stick?: {
    id?: Resolve<Stick, object, number>;
    cover?: Resolve<Stick, object, string | null>;
    place?: Resolve<Stick, object, string | null>;
    editorChoice?: Resolve<Stick, object, EditorChoice | null>;
  };
  StickPaginator?: {
    paginatorInfo?: Resolve<StickPaginator, object, PaginatorInfo>;
    data?: Resolve<StickPaginator, object, Array<Stick>>;
  };
  StickPlace?: {
    name?: Resolve<StickPlace, object, string | null>;
  };
  /**
   * Most subjects are null in any one row, and type tells which to expect. The flat data_ fields
   * let a client show a row without asking for the nested subject.
   */
  NotificationRecord?: {
    id?: Resolve<NotificationRecord, object, number>;
    type?: Resolve<NotificationRecord, object, string | null>;
    created_at?: Resolve<NotificationRecord, object, string | null>;
    time_ago?: Resolve<NotificationRecord, object, string | null>;
    /**
     * Null stands for a row that has not been read.
     */
    read_at?: Resolve<NotificationRecord, object, string | null>;
    user?: Resolve<NotificationRecord, object, User | null>;
    data?: Resolve<NotificationRecord, object, string | null>;
    data_id?: Resolve<NotificationRecord, object, number | null>;
    data_type?: Resolve<NotificationRecord, object, string | null>;
    data_title?: Resolve<NotificationRecord, object, string | null>;
    data_message?: Resolve<NotificationRecord, object, string | null>;
    data_description?: Resolve<NotificationRecord, object, string | null>;
    data_url?: Resolve<NotificationRecord, object, string | null>;
    data_cover?: Resolve<NotificationRecord, object, string | null>;
    comment?: Resolve<NotificationRecord, object, Comment | null>;
    follow?: Resolve<NotificationRecord, object, Follow | null>;
    like?: Resolve<NotificationRecord, object, LikeRecord | null>;
    report?: Resolve<NotificationRecord, object, ReportRecord | null>;
    withdraw?: Resolve<NotificationRecord, object, WithdrawRecord | null>;
    curation?: Resolve<NotificationRecord, object, Curation | null>;
    question?: Resolve<NotificationRecord, object, QuestionRecord | null>;
    medal?: Resolve<NotificationRecord, object, MedalRecord | null>;
    user_reward?: Resolve<NotificationRecord, object, RewardInfo | null>;
  };
  NotificationPaginator?: {
    paginatorInfo?: Resolve<NotificationPaginator, object, PaginatorInfo>;
    data?: Resolve<NotificationPaginator, object, Array<NotificationRecord>>;
  };
  Curation?: {
    id?: Resolve<Curation, object, number>;
    type?: Resolve<Curation, object, number | null>;
    question?: Resolve<Curation, object, QuestionRecord | null>;
    remark?: Resolve<Curation, object, string | null>;
    gold_awarded?: Resolve<Curation, object, number | null>;
    created_at?: Resolve<Curation, object, string | null>;
  };
  /**
   * expires_at may be null, so a notice without an end is possible.
   */
  Notice?: {
    id?: Resolve<Notice, object, number>;
    title?: Resolve<Notice, object, string | null>;
    content?: Resolve<Notice, object, string | null>;
    route?: Resolve<Notice, object, string | null>;
    type?: Resolve<Notice, object, string | null>;
    user?: Resolve<Notice, object, User | null>;
    created_at?: Resolve<Notice, object, string | null>;
    updated_at?: Resolve<Notice, object, string | null>;
    expires_at?: Resolve<Notice, object, string | null>;
  };
  NoticePaginator?: {
    paginatorInfo?: Resolve<NoticePaginator, object, PaginatorInfo>;
    data?: Resolve<NoticePaginator, object, Array<Notice>>;
  };
  /**
   * unreads, unreads_count and withUser depend on who is asking: each person in a chat has another
   * count and another partner.
   */
  Chat?: {
    id?: Resolve<Chat, object, number>;
    users?: Resolve<Chat, object, Array<User>>;
    unreads_count?: Resolve<Chat, object, number | null>;
    last_message?: Resolve<Chat, object, Message | null>;
    type?: Resolve<Chat, object, string | null>;
    subject?: Resolve<Chat, object, string | null>;
    icon?: Resolve<Chat, object, string | null>;
    user?: Resolve<Chat, object, User | null>;
    withUser?: Resolve<Chat, object, User | null>;
    unreads?: Resolve<Chat, object, number | null>;
    lastMessage?: Resolve<Chat, object, Message | null>;
    time_ago?: Resolve<Chat, object, string | null>;
    updated_at?: Resolve<Chat, object, string | null>;
  };
  ChatPaginator?: {
    paginatorInfo?: Resolve<ChatPaginator, object, PaginatorInfo>;
    data?: Resolve<ChatPaginator, object, Array<Chat>>;
  };
  /**
   * body gives an object and message a string; both should show the same text.
   */
  Message?: {
    id?: Resolve<Message, object, number>;
    user?: Resolve<Message, object, User | null>;
    body?: Resolve<Message, object, MessageBody | null>;
    created_at?: Resolve<Message, object, string | null>;
    type?: Resolve<Message, object, string | null>;
    message?: Resolve<Message, object, string | null>;
    time_ago?: Resolve<Message, object, string | null>;
  };
  MessagePaginator?: {
    paginatorInfo?: Resolve<MessagePaginator, object, PaginatorInfo>;
    data?: Resolve<MessagePaginator, object, Array<Message>>;
  };
  MessageBody?: {
    text?: Resolve<MessageBody, object, string | null>;
    url?: Resolve<MessageBody, object, string | null>;
  };
  /**
   * followed belongs to the viewer, and posts takes both a page and a size.
   */
  Collection?: {
    id?: Resolve<Collection, object, number>;
    name?: Resolve<Collection, object, string | null>;
    logo?: Resolve<Collection, object, string | null>;
    description?: Resolve<Collection, object, string | null>;
    type?: Resolve<Collection, object, string | null>;
    status?: Resolve<Collection, object, number | null>;
    user?: Resolve<Collection, object, User | null>;
    movie?: Resolve<Collection, object, Movie | null>;
    followed?: Resolve<Collection, object, boolean | null>;
    count_articles?: Resolve<Collection, object, number | null>;
    count_follows?: Resolve<Collection, object, number | null>;
    count_posts?: Resolve<Collection, object, number | null>;
    count_views?: Resolve<Collection, object, number | null>;
    updated_to_episode?: Resolve<Collection, object, number | null>;
    posts?: Resolve<Collection, { page?: number | null; count?: number | null }, PostPaginator>;
  };
  CollectionPaginator?: {
    paginatorInfo?: Resolve<CollectionPaginator, object, PaginatorInfo>;
    data?: Resolve<CollectionPaginator, object, Array<Collection>>;
  };
  RecommendedCollections?: {
    topCover?: Resolve<RecommendedCollections, object, string | null>;
    topCollection?: Resolve<RecommendedCollections, object, Collection | null>;
    recommendCollectionsA?: Resolve<RecommendedCollections, object, Array<Collection>>;
    recommendCollectionsB?: Resolve<RecommendedCollections, object, Array<Collection>>;
  };
  /**
   * Serves articles and meetups. joined, liked, favorited and visited depend on the viewer;
   * participants excludes null, so an article without any gives an empty page.
   */
  Article?: {
    id?: Resolve<Article, object, number>;
    type?: Resolve<Article, object, string | null>;
    title?: Resolve<Article, object, string | null>;
    subject?: Resolve<Article, object, string | null>;
    description?: Resolve<Article, object, string | null>;
    body?: Resolve<Article, object, string | null>;
    textBody?: Resolve<Article, object, string | null>;
    cover?: Resolve<Article, object, string | null>;
    images?: Resolve<Article, object, Array<Image>>;
    video?: Resolve<Article, object, VideoFile | null>;
    user?: Resolve<Article, object, User | null>;
    category?: Resolve<Article, object, Category | null>;
    collection?: Resolve<Article, object, Collection | null>;
    hits?: Resolve<Article, object, number | null>;
    count_likes?: Resolve<Article, object, number | null>;
    count_comments?: Resolve<Article, object, number | null>;
    count_replies?: Resolve<Article, object, number | null>;
    count_tips?: Resolve<Article, object, number | null>;
    liked?: Resolve<Article, object, boolean | null>;
    favorited?: Resolve<Article, object, boolean | null>;
    visited?: Resolve<Article, object, boolean | null>;
    answered_status?: Resolve<Article, object, number | null>;
    question_reward?: Resolve<Article, object, number | null>;
    time_ago?: Resolve<Article, object, string | null>;
    created_at?: Resolve<Article, object, string | null>;
    address?: Resolve<Article, object, string | null>;
    expires_at?: Resolve<Article, object, string | null>;
    joined?: Resolve<Article, object, boolean | null>;
    registration_has_closed?: Resolve<Article, object, boolean | null>;
    count_participants?: Resolve<Article, object, number | null>;
    participants?: Resolve<Article, object, UserPaginator>;
  };
  ArticlePaginator?: {
    paginatorInfo?: Resolve<ArticlePaginator, object, PaginatorInfo>;
    data?: Resolve<ArticlePaginator, object, Array<Article>>;
  };
  Store?: {
    id?: Resolve<Store, object, number>;
    name?: Resolve<Store, object, string | null>;
    logo?: Resolve<Store, object, string | null>;
    location?: Resolve<Store, object, StoreLocation | null>;
  };
  StorePaginator?: {
    paginatorInfo?: Resolve<StorePaginator, object, PaginatorInfo>;
    data?: Resolve<StorePaginator, object, Array<Store>>;
  };
  StoreLocation?: {
    id?: Resolve<StoreLocation, object, number>;
    address?: Resolve<StoreLocation, object, string | null>;
  };
  /**
   * isFollowed depends on the viewer, while status, hide and closed belong to the issue.
   */
  Issue?: {
    id?: Resolve<Issue, object, number>;
    title?: Resolve<Issue, object, string | null>;
    background?: Resolve<Issue, object, string | null>;
    user?: Resolve<Issue, object, User | null>;
    issueCategory?: Resolve<Issue, object, IssueCategory | null>;
    images?: Resolve<Issue, object, Array<Image>>;
    status?: Resolve<Issue, object, number | null>;
    hide?: Resolve<Issue, object, boolean | null>;
    closed?: Resolve<Issue, object, boolean | null>;
    isFollowed?: Resolve<Issue, object, boolean | null>;
    isFirstIssue?: Resolve<Issue, object, boolean | null>;
    isBestReply?: Resolve<Issue, object, boolean | null>;
    bonus?: Resolve<Issue, object, number | null>;
    amount?: Resolve<Issue, object, number | null>;
    gold?: Resolve<Issue, object, number | null>;
    reward?: Resolve<Issue, object, number | null>;
    rewardAnswer?: Resolve<Issue, object, number | null>;
    count_likes?: Resolve<Issue, object, number | null>;
    count_answers?: Resolve<Issue, object, number | null>;
    end_time?: Resolve<Issue, object, string | null>;
    created_at?: Resolve<Issue, object, string | null>;
    updated_at?: Resolve<Issue, object, string | null>;
  };
  IssuePaginator?: {
    paginatorInfo?: Resolve<IssuePaginator, object, PaginatorInfo>;
    data?: Resolve<IssuePaginator, object, Array<Issue>>;
  };
  IssueCategory?: {
    id?: Resolve<IssueCategory, object, number>;
    name?: Resolve<IssueCategory, object, string | null>;
  };
  /**
   * issue leads back to the question that is answered, so the two types form a circle.
   */
  Solution?: {
    id?: Resolve<Solution, object, number>;
    issue?: Resolve<Solution, object, Issue | null>;
    user?: Resolve<Solution, object, User | null>;
    answer?: Resolve<Solution, object, string | null>;
    image_urls?: Resolve<Solution, object, Array<string>>;
    is_best?: Resolve<Solution, object, boolean | null>;
    liked?: Resolve<Solution, object, boolean | null>;
    count_likes?: Resolve<Solution, object, number | null>;
    count_unlikes?: Resolve<Solution, object, number | null>;
    count_comments?: Resolve<Solution, object, number | null>;
    count_visits?: Resolve<Solution, object, number | null>;
    comments?: Resolve<Solution, object, Array<Comment>>;
    time_ago?: Resolve<Solution, object, string | null>;
    created_at?: Resolve<Solution, object, string | null>;
  };
  SolutionPaginator?: {
    paginatorInfo?: Resolve<SolutionPaginator, object, PaginatorInfo>;
    data?: Resolve<SolutionPaginator, object, Array<Solution>>;
  };
  Baike?: {
    id?: Resolve<Baike, object, number>;
    name?: Resolve<Baike, object, string | null>;
    introduction?: Resolve<Baike, object, string | null>;
    reason?: Resolve<Baike, object, string | null>;
    information?: Resolve<Baike, object, string | null>;
    clinical_feature?: Resolve<Baike, object, string | null>;
    check?: Resolve<Baike, object, string | null>;
    diagnosis?: Resolve<Baike, object, string | null>;
    treatment?: Resolve<Baike, object, string | null>;
    logo?: Resolve<Baike, object, string | null>;
    isFollowed?: Resolve<Baike, object, boolean | null>;
  };
  BaikePaginator?: {
    paginatorInfo?: Resolve<BaikePaginator, object, PaginatorInfo>;
    data?: Resolve<BaikePaginator, object, Array<Baike>>;
  };
  /**
   * Only chapters takes arguments; the order of the chapters can be turned round by the client.
   */
  Audible?: {
    id?: Resolve<Audible, object, number>;
    name?: Resolve<Audible, object, string | null>;
    introduction?: Resolve<Audible, object, string | null>;
    announcer?: Resolve<Audible, object, string | null>;
    cover?: Resolve<Audible, object, string | null>;
    type_names?: Resolve<Audible, object, string | null>;
    count_chapters?: Resolve<Audible, object, number | null>;
    is_over?: Resolve<Audible, object, boolean | null>;
    updated_at?: Resolve<Audible, object, string | null>;
    chapters?: Resolve<Audible, { page?: number | null; first?: number | null; sortOrderOfChapters?: ChapterSortOrderForAudibles | null }, AudibleChapterPaginator>;
  };
  AudiblePaginator?: {
    paginatorInfo?: Resolve<AudiblePaginator, object, PaginatorInfo>;
    data?: Resolve<AudiblePaginator, object, Array<Audible>>;
  };
  AudibleChapter?: {
    name?: Resolve<AudibleChapter, object, string | null>;
    url?: Resolve<AudibleChapter, object, string | null>;
  };
  AudibleChapterPaginator?: {
    paginatorInfo?: Resolve<AudibleChapterPaginator, object, PaginatorInfo>;
    data?: Resolve<AudibleChapterPaginator, object, Array<AudibleChapter>>;
  };
  /**
   * Each form of the length has its own resolver, so they should come from one stored value.
   */
  Audio?: {
    id?: Resolve<Audio, object, number>;
    user?: Resolve<Audio, object, User | null>;
    name?: Resolve<Audio, object, string | null>;
    url?: Resolve<Audio, object, string | null>;
    duration?: Resolve<Audio, object, number | null>;
    duration_ms?: Resolve<Audio, object, number | null>;
    play_time?: Resolve<Audio, object, string | null>;
  };
  AudioPaginator?: {
    paginatorInfo?: Resolve<AudioPaginator, object, PaginatorInfo>;
    data?: Resolve<AudioPaginator, object, Array<Audio>>;
  };
  DimensionFigure?: {
    name?: Resolve<DimensionFigure, object, string | null>;
    tips?: Resolve<DimensionFigure, object, string | null>;
    value?: Resolve<DimensionFigure, object, string | null>;
    style?: Resolve<DimensionFigure, object, string | null>;
  };
  /**
   * competitors are apps again and may in turn list their own, so the depth is set by the query.
   */
  App?: {
    id?: Resolve<App, object, number>;
    name?: Resolve<App, object, string | null>;
    icon_url?: Resolve<App, object, string | null>;
    pack_name?: Resolve<App, object, string | null>;
    co_name?: Resolve<App, object, string | null>;
    data?: Resolve<App, object, AppFigures | null>;
    competitors?: Resolve<App, object, Array<App>>;
  };
  AppPaginator?: {
    paginatorInfo?: Resolve<AppPaginator, object, PaginatorInfo>;
    data?: Resolve<AppPaginator, object, Array<App>>;
  };
  /**
   * The number of users sits one level below the app, and null leaves room for an unknown figure.
   */
  AppFigures?: {
    id?: Resolve<AppFigures, object, number>;
    users_count?: Resolve<AppFigures, object, number | null>;
  };
}
