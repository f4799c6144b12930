// Made by `npm run codegen`. Don't edit.
import type { TypedDocumentNode } from '@apollo/client';
import type { CategoryType, ChapterSortOrderForAudibles, CollectType, CommentType, CreateStore, FavorableEnum, FollowType, FollowedEnumType, HotKeywordType, IssueColumn, IssueReward, LikeType, LocationInfo, MDRType, MediaTypeEnum, MeetupFilter, MeetupStatus, MovieCategory, OAuthType, OrderByClause, Platform, PostFilter, PostOrderEnum, PostType, ReportType, RewardEnum, RewardType, ScopesType, TagVisibilityEnum, TradingPlatform, UserType, VisitType, WithdrawType, bindOAuthInput, updateUserInfo, verifyType, videoPlayReport, walletInput } from '#/api/schema.gen';
/**
 * Profile fields that `userQuery`, `meMetaQuery` and `signInFragment` spread next to fields of
 * their own, which is why their types write the fields out instead of naming this one. The account
 * lists can't be null, but `inviter` and `masterAccount` can. `vestAccounts` and `masterAccount`
 * carry `uuid` and `token`, while `staffAccounts` carries `parent_id`.
 */
type userFragment = { __typename?: 'User'; id: number; age: number | null; name: string | null; avatar: string | null; gender: number | null; gender_msg: string | null; birthday_msg: string | null; introduction: string | null; background: string | null; count_likes: number | null; count_articles: number | null; count_posts: number | null; count_followers: number | null; count_followings: number | null; count_favorites: number | null; followed_status: boolean | null; parent_id: number | null; role: string | null; inviter: { __typename?: 'User'; id: number; name: string | null } | null; vestAccounts: Array<{ __typename?: 'User'; id: number; name: string | null; avatar: string | null; uuid: string | null; token: string | null }>; masterAccount: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; uuid: string | null; token: string | null } | null; staffAccounts: Array<{ __typename?: 'User'; id: number; name: string | null; avatar: string | null; parent_id: number | null }> };
/**
 * Named as the type of `wallet` wherever that selection is this one fragment: in `signInFragment`,
 * `meMetaQuery` and `userQuery`. `platforms` may be null as a whole and so may both of its fields,
 * so a reader has to check two levels.
 */
type walletFragment = { __typename?: 'Wallet'; id: number; type: string | null; balance: number | null; real_name: string | null; pay_account: string | null; total_withdraw_amount: number | null; available_balance: number | null; today_withdraw_left: number | null; platforms: { __typename?: 'Platforms'; alipay: string | null; wechat: string | null } | null };
/**
 * The common answer of `signInMutation`, `signUpMutation` and `otherSignInMutation`. Its text
 * spreads `userFragment` and `walletFragment`, so a document that uses it needs three fragment
 * definitions. The user fields are written out here because others stand beside them, while
 * `wallet` selects a single fragment and is named.
 */
type signInFragment = { __typename?: 'User'; uuid: string | null; token: string | null; id: number; age: number | null; name: string | null; avatar: string | null; gender: number | null; gender_msg: string | null; birthday_msg: string | null; introduction: string | null; background: string | null; count_likes: number | null; count_articles: number | null; count_posts: number | null; count_followers: number | null; count_followings: number | null; count_favorites: number | null; followed_status: boolean | null; parent_id: number | null; role: string | null; inviter: { __typename?: 'User'; id: number; name: string | null } | null; vestAccounts: Array<{ __typename?: 'User'; id: number; name: string | null; avatar: string | null; uuid: string | null; token: string | null }>; masterAccount: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; uuid: string | null; token: string | null } | null; staffAccounts: Array<{ __typename?: 'User'; id: number; name: string | null; avatar: string | null; parent_id: number | null }>; wallet: walletFragment | null; gold: number | null; ticket: number | null; balance: number | null; exchangeRate: number | null; total_contributes: number | null; today_contributes: number | null; phone: string | null; title_phone: string | null };
/**
 * The post as the feeds read it. Lists such as `publicPostsQuery` name this type. Results that ask
 * for more beside it, such as `followPostsQuery` with `collections`, repeat its fields. `video`,
 * `movie` and `audio` may each be null, so check before reading into them, and `json` is `unknown`
 * and has to be narrowed first.
 */
type postFragment = { __typename?: 'Post'; id: number; spider: { __typename?: 'Spider'; id: number } | null; description: string | null; cover: string | null; status: number | null; media_type: string | null; liked: boolean | null; count_visits: number | null; count_likes: number | null; count_comments: number | null; review_id: number | null; review_day: number | null; is_ad: boolean | null; created_at: string | null; current_episode: number | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; followed_status: boolean | null; gender: number | null; age: number | null; introduction: string | null } | null; tag_names: Array<string>; categories: Array<{ __typename?: 'Category'; id: number; name: string | null; logo: string | null }>; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; cover: string | null; dynamic_cover: string | null; duration: number | null; width: number | null; height: number | null; isHd: boolean | null; json: unknown | null } | null; movie: { __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null } | null; audio: { __typename?: 'Audio'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; name: string | null; url: string | null; duration: number | null; duration_ms: number | null; play_time: string | null } | null };
/**
 * A meetup is an `Article` to the server, so by Apollo's default keys it shares a cache entry with
 * an article of the same id. `participants` is selected without arguments, so the page that comes
 * back is the server's choice; `count_participants` is a separate field and doesn't depend on that
 * page.
 */
type meetupFragment = { __typename?: 'Article'; id: number; title: string | null; description: string | null; expires_at: string | null; address: string | null; images: Array<{ __typename?: 'Image'; id: number; url: string | null }>; count_comments: number | null; joined: boolean | null; registration_has_closed: boolean | null; count_participants: number | null; participants: { __typename?: 'UserPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'User'; id: number; name: string | null; avatar: string | null }> }; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; age: number | null; gender_msg: string | null; phone: string | null; wallet: { __typename?: 'Wallet'; id: number; platforms: { __typename?: 'Platforms'; wechat: string | null } | null } | null } | null };
/**
 * The collection as lists and posts show it, with its owner and its movie, both of which may be
 * null. It leaves out `type` and `status`, which `collectionPostsQuery`, `searchCollectionsQuery`
 * and the create and edit mutations select by themselves.
 */
type collectionFragment = { __typename?: 'Collection'; id: number; logo: string | null; name: string | null; description: string | null; count_articles: number | null; count_follows: number | null; count_posts: number | null; count_views: number | null; updated_to_episode: number | null; followed: boolean | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; movie: { __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null } | null };
/**
 * One selection for single issues, lists and the issue inside a solution, so by Apollo's default
 * keys an issue read in one place is complete for the others. The money-like fields `bonus`,
 * `amount`, `gold`, `reward` and `rewardAnswer` are separate and may each be null.
 */
type issuesFragment = { __typename?: 'Issue'; id: number; title: string | null; background: string | null; isFollowed: boolean | null; hide: boolean | null; bonus: number | null; amount: number | null; isBestReply: boolean | null; issueCategory: { __typename?: 'IssueCategory'; id: number; name: string | null } | null; user: { __typename?: 'User'; avatar: string | null; name: string | null; id: number } | null; gold: number | null; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; count_likes: number | null; count_answers: number | null; closed: boolean | null; created_at: string | null; updated_at: string | null; reward: number | null; rewardAnswer: number | null; status: number | null; end_time: string | null; isFirstIssue: boolean | null };
/**
 * `comments` brings ids alone, so showing their bodies takes another query. `image_urls` is a list
 * of plain strings, unlike the `images` objects of posts and issues. `solutionsQuery` adds the
 * issue to these fields and so writes them out.
 */
type solutionFragment = { __typename?: 'Solution'; id: number; answer: string | null; image_urls: Array<string>; liked: boolean | null; count_likes: number | null; count_unlikes: number | null; count_comments: number | null; count_visits: number | null; created_at: string | null; time_ago: string | null; is_best: boolean | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; comments: Array<{ __typename?: 'Comment'; id: number }> };
/**
 * Named by the three baike queries and by `followBaikes`. Apart from `id` and `isFollowed` the
 * fields are strings that may be null, so each section needs its own check before it is shown.
 */
type baikesFragment = { __typename?: 'Baike'; id: number; name: string | null; introduction: string | null; reason: string | null; information: string | null; clinical_feature: string | null; check: string | null; diagnosis: string | null; treatment: string | null; logo: string | null; isFollowed: boolean | null };
/**
 * `__typename` is required here, unlike in the other fragments, because the text asks for it by
 * name instead of leaving it to the client. Compared with `articleFragment` it adds `textBody`,
 * `subject`, `visited`, `favorited` and `time_ago`, and more about the author.
 */
type mdr_articleFragment = { __typename: 'Article'; id: number; type: string | null; textBody: string | null; visited: boolean | null; time_ago: string | null; favorited: boolean | null; body: string | null; description: string | null; created_at: string | null; cover: string | null; hits: number | null; count_likes: number | null; count_comments: number | null; count_tips: number | null; title: string | null; subject: string | null; liked: boolean | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; introduction: string | null; count_followers: number | null; count_likes: number | null; followed_status: boolean | null } | null; category: { __typename?: 'Category'; id: number; name: string | null; logo: string | null } | null; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; duration: number | null; width: number | null; height: number | null; cover: string | null } | null };
/**
 * The audible without its chapters. `audiblesQuery` and `audibleQuery` add those with paging
 * arguments, which a fragment shared by both could not fix for them, and therefore write these
 * fields out.
 */
type audibleFragment = { __typename?: 'Audible'; id: number; name: string | null; introduction: string | null; announcer: string | null; cover: string | null; type_names: string | null; count_chapters: number | null; is_over: boolean | null; updated_at: string | null };
/**
 * The same fields as `audio` inside `postFragment`, which lists them itself instead of spreading
 * this fragment. A change to one of the two texts doesn't reach the other.
 */
type audioFragment = { __typename?: 'Audio'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; name: string | null; url: string | null; duration: number | null; duration_ms: number | null; play_time: string | null };
/**
 * One row of the chat list, and also the answer of `createChatMutation` and
 * `joinGroupChatMutation`. `users` is a list that can't be null, whereas `withUser`, `user` and
 * `lastMessage` may be null, so a chat without a last message has to be expected.
 */
type chatFragment = { __typename?: 'Chat'; id: number; subject: string | null; icon: string | null; unreads: number | null; time_ago: string | null; updated_at: string | null; lastMessage: { __typename?: 'Message'; id: number; message: string | null } | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; users: Array<{ __typename?: 'User'; id: number; name: string | null; avatar: string | null }>; withUser: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; gender: number | null; age: number | null } | null; type: string | null };
/**
 * Used for favourites. It goes beyond the movie fields that `editorChoiceQuery` and
 * `categoryMovieQuery` write out: `state`, `favorited`, `last_watch_series`, `last_watch_progress`
 * and the two counts. `last_watch_progress` is a string, while `last_watch_series` is a number.
 */
type movieFragment = { __typename?: 'Movie'; id: number; state: string | null; name: string | null; introduction: string | null; cover: string | null; producer: string | null; year: string | null; type: string | null; style: string | null; region: string | null; actors: string | null; count_series: number | null; country: string | null; lang: string | null; hits: number | null; score: number | null; created_at: string | null; favorited: boolean | null; last_watch_series: number | null; last_watch_progress: string | null; count_comments: number | null; count_favorites: number | null };
/**
 * Named by `favoriteQuery` and written out by `userLikedArticlesQuery`, which adds the collection.
 * `video` and `category` may be null, while `images` is a list that may be empty.
 */
type articleFragment = { __typename?: 'Article'; id: number; type: string | null; body: string | null; title: string | null; description: string | null; created_at: string | null; cover: string | null; hits: number | null; count_likes: number | null; count_comments: number | null; count_tips: number | null; liked: boolean | null; user: { __typename?: 'User'; avatar: string | null; name: string | null; id: number } | null; category: { __typename?: 'Category'; id: number; name: string | null; logo: string | null } | null; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; duration: number | null; width: number | null; height: number | null; cover: string | null } | null };
/**
 * Lists its fields by hand instead of spreading `signInFragment`, so this user comes without
 * wallet, balance, counters and linked accounts. Code that needs those must read `meMetaQuery`
 * afterwards.
 */
export type autoSignInMutation = { autoSignIn: { __typename?: 'User'; uuid: string | null; token: string | null; id: number; age: number | null; name: string | null; avatar: string | null; gender: number | null; gender_msg: string | null; birthday_msg: string | null; introduction: string | null; background: string | null; gold: number | null; ticket: number | null; exchangeRate: number | null; total_contributes: number | null; today_contributes: number | null; phone: string | null; title_phone: string | null } | null };
/**
 * The upper-case names belong to the document. The text passes them on as the arguments `uuid` and
 * `phone`, so callers must use this spelling.
 */
export type autoSignInMutationVariables = { UUID: string; PHONE?: string | null };
/**
 * The answer is a bare boolean that names no user, so it changes no user in the cache.
 */
export type removeAccountMutation = { removeAccount: boolean | null };
/**
 * The form for a document without variables. An object with any key fails to type-check, so
 * callers leave `variables` out or pass `{}`.
 */
export type removeAccountMutationVariables = Record<string, never>;
/**
 * The result stands under `authSignIn`, not under a name like the operation's. The user has the
 * same shape as after a sign-in with a password.
 */
export type otherSignInMutation = { authSignIn: signInFragment | null };
/**
 * Both are required: the code, and the `OAuthType` that tells the server which provider issued it.
 */
export type otherSignInMutationVariables = { code: string; type: OAuthType };
/**
 * Carries a `token` but no `uuid`, and few of the profile fields, so it is a smaller answer than
 * that of `signInMutation`.
 */
export type retrievePasswordMutation = { retrievePassword: { __typename?: 'User'; id: number; name: string | null; token: string | null; phone: string | null } | null };
/**
 * `phone` and `action` may be left out as far as the document goes, while the code and the new
 * password may not.
 */
export type retrievePasswordMutationVariables = { code: string; phone?: string | null; newPassword: string; action?: verifyType | null };
/**
 * Read `data.signIn`, which may be null even when the request itself succeeded without an error.
 */
export type signInMutation = { signIn: signInFragment | null };
/**
 * `uuid` is optional, so a sign-in with account and password alone is a valid call.
 */
export type signInMutationVariables = { account: string; password: string; uuid?: string | null };
/**
 * The same type as the answer of `signInMutation`, so one handler can store the user after either
 * of them.
 */
export type signUpMutation = { signUp: signInFragment | null };
/**
 * Name and `uuid` may be left out. Account and password are non-null in the document and are
 * checked before the field runs.
 */
export type signUpMutationVariables = { account: string; password: string; name?: string | null; uuid?: string | null };
/**
 * Two levels of paging in one answer: `filterAudibles.paginatorInfo` is about the audibles, and
 * the one inside `chapters` is about the chapters of that audible. Chapters have no id, so by
 * Apollo's default keys they are stored inside their parent.
 */
export type audiblesQuery = { filterAudibles: { __typename?: 'AudiblePaginator'; data: Array<{ __typename?: 'Audible'; id: number; name: string | null; introduction: string | null; announcer: string | null; cover: string | null; type_names: string | null; count_chapters: number | null; is_over: boolean | null; updated_at: string | null; chapters: { __typename?: 'AudibleChapterPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; count: number; total: number; hasMorePages: boolean }; data: Array<{ __typename?: 'AudibleChapter'; name: string | null; url: string | null }> } }>; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; count: number; currentPage: number; firstItem: number | null; lastItem: number | null; lastPage: number; perPage: number; total: number } } | null };
/**
 * `page` turns the audibles, `pageOfChapters` the chapters. The document defaults the latter to 1
 * and `firstOfChapters` to 10. A default applies when the variable is left out; an explicit null
 * is sent as null.
 */
export type audiblesQueryVariables = { announcer?: string | null; type_names?: string | null; page?: number | null; pageOfChapters?: number | null; firstOfChapters?: number | null; chaptersSort?: ChapterSortOrderForAudibles | null };
/**
 * One audible with the same fields and chapters as a row of `audiblesQuery`. The root may be null,
 * so an unknown id has to be handled.
 */
export type audibleQuery = { audible: { __typename?: 'Audible'; id: number; name: string | null; introduction: string | null; announcer: string | null; cover: string | null; type_names: string | null; count_chapters: number | null; is_over: boolean | null; updated_at: string | null; chapters: { __typename?: 'AudibleChapterPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; count: number; total: number; hasMorePages: boolean }; data: Array<{ __typename?: 'AudibleChapter'; name: string | null; url: string | null }> } } | null };
/**
 * `page`, `first` and `sort` apply to the chapters. With the defaults 1 and 10, `page: 3` alone
 * asks for the third ten.
 */
export type audibleQueryVariables = { id: number; page?: number | null; first?: number | null; sort?: ChapterSortOrderForAudibles | null };
/**
 * Rows are plain `audioFragment` objects, so they can be handed to whatever takes the audio of
 * one.
 */
export type audiosQuery = { audios: { __typename?: 'AudioPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<audioFragment> } | null };
/**
 * No defaults stand in the document, so without `first` the server decides how many rows make a
 * page.
 */
export type audiosQueryVariables = { category_id?: number | null; page?: number | null; first?: number | null };
/**
 * The audios of each category are fixed in the text to page 1 with 100 rows and come without
 * `paginatorInfo`, so this query can't tell whether a category has more.
 */
export type CategoriesAudioQuery = { categoriesType: { __typename?: 'CategoryPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number }; data: Array<{ __typename?: 'Category'; id: number; name: string | null; audios: { __typename?: 'AudioPaginator'; data: Array<audioFragment> } }> } | null };
/**
 * There is no variable for the page of categories, although the answer tells `currentPage`.
 */
export type CategoriesAudioQueryVariables = { type: CategoryType };
/**
 * One entry by id, in the same shape as the rows of `baikesQuery`, so by Apollo's default keys
 * both fill the same cache entries.
 */
export type baikeQuery = { baike: baikesFragment | null };
/**
 * The id is a GraphQL `Int`, so a numeric string from a route has to be converted first.
 */
export type baikeQueryVariables = { id: number };
/**
 * Besides `hasMorePages` it gives the `total`, so a view can show a count without loading further
 * pages.
 */
export type baikesQuery = { baikes: { __typename?: 'BaikePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; total: number; currentPage: number }; data: Array<baikesFragment> } | null };
/**
 * Without `page` the document passes none on and the server's own default applies.
 */
export type baikesQueryVariables = { page?: number | null };
/**
 * Gives a single entry or null, not a list, so it is a lookup by name rather than a search page.
 */
export type baikeByNameQuery = { baikeByName: baikesFragment | null };
/**
 * `query` is the text to look up. It has nothing to do with the `query` option that takes the
 * document itself.
 */
export type baikeByNameQueryVariables = { query: string };
/**
 * The related entries arrive as articles, in the form of `mdr_articleFragment`, so `__typename` is
 * there to tell them apart in mixed lists.
 */
export type baikeAsArticlesQuery = { baikeAsArticles: { __typename?: 'ArticlePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<mdr_articleFragment> } | null };
/**
 * The document takes no page, so `hasMorePages` can be read but not acted on through this query.
 */
export type baikeAsArticlesQueryVariables = { id: number };
/**
 * A row is a follow with a `category` and a `baike`, each of which may be null, so check which one
 * is there. The row has no id of its own. The issues of a category come without paging arguments,
 * as many as the server gives.
 */
export type followBaikes = { follows: { __typename?: 'FollowPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'Follow'; name: string | null; isFollowed: boolean | null; category: { __typename?: 'Category'; id: number; name: string | null; logo: string | null; description: string | null; count_articles: number | null; count_follows: number | null; followed: boolean | null; issues: { __typename?: 'IssuePaginator'; data: Array<issuesFragment> } } | null; baike: baikesFragment | null }> } | null };
/**
 * `followed_type` is a plain string here, so a misspelt value passes the type check. `first` sets
 * the number of rows, and there is no page variable.
 */
export type followBaikesVariables = { user_id: number; followed_type?: string | null; first?: number | null };
/**
 * `children` goes one level deep with id, name and icon. Deeper levels need a query of their own.
 * `is_official` is a number, not a boolean.
 */
export type categoriesQuery = { categories: { __typename?: 'CategoryPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Category'; id: number; name: string | null; description: string | null; icon: string | null; count: number | null; parent_id: number | null; status: number | null; is_official: number | null; user_id: number | null; created_at: string | null; children: Array<{ __typename?: 'Category'; id: number; name: string | null; icon: string | null }>; answers_count: number | null; questions_count: number | null }> } | null };
/**
 * `keyword` reaches the server as the argument `key_word`, and `count` under its own name.
 */
export type categoriesQueryVariables = { page?: number | null; count?: number | null; keyword?: string | null };
/**
 * Holds counters and the followed state of one category. The posts are left to
 * `tagCategoryPostsQuery`, which by Apollo's default keys adds them to the same cache entry.
 */
export type categoryQuery = { category: { __typename?: 'Category'; id: number; logo: string | null; name: string | null; description: string | null; count_articles: number | null; count_recipes: number | null; followed: boolean | null } | null };
/**
 * The same id can be given to `tagCategoryPostsQuery`, as both look up the field `category`.
 */
export type categoryQueryVariables = { id: number };
/**
 * The posts lie one level down, at `category.posts.data`. When the category is null there is no
 * empty list to fall back on, so callers must supply one.
 */
export type tagCategoryPostsQuery = { category: { __typename?: 'Category'; id: number; posts: { __typename?: 'PostPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean; total: number }; data: Array<postFragment> } } | null };
/**
 * `page` and `filter` go to `posts`, and `id` alone selects the category.
 */
export type tagCategoryPostsQueryVariables = { id: number; page?: number | null; filter?: PostFilter | null };
/**
 * A single chat in the shape of a row of `chatsQuery`, so a screen opened by id can use the same
 * code as one opened from the list.
 */
export type chatQuery = { chat: chatFragment | null };
/**
 * The argument is called `chat_id` here, whereas the object that comes back has `id`.
 */
export type chatQueryVariables = { chat_id: number };
/**
 * The rows contain the unread number and the last message, so the list needs no query per chat.
 */
export type chatsQuery = { chats: { __typename?: 'ChatPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<chatFragment> } | null };
/**
 * `user_id` is required: the document doesn't fall back on the signed-in user.
 */
export type chatsQueryVariables = { user_id: number; page?: number | null };
/**
 * Answers with the whole `chatFragment`, so the new chat can be opened without reading it again.
 * Cached chat lists don't gain the row by themselves.
 */
export type createChatMutation = { createChat: chatFragment | null };
/**
 * The list itself may be missing or null, but an id inside it may not.
 */
export type createChatMutationVariables = { uids?: Array<number> | null };
/**
 * Only the id comes back. A cached list keeps its row until the caller evicts it or fetches the
 * list again.
 */
export type deleteChatMutation = { deleteChat: { __typename?: 'Chat'; id: number } | null };
/**
 * The id of the chat to delete, required, so guard against an unset route parameter before
 * calling.
 */
export type deleteChatMutationVariables = { chat_id: number };
/**
 * A message has both a plain `message` and a `body` with text and url, and each may be null. The
 * sender may be null too.
 */
export type messagesQuery = { messages: { __typename?: 'MessagePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Message'; id: number; message: string | null; type: string | null; body: { __typename?: 'MessageBody'; text: string | null; url: string | null } | null; time_ago: string | null; created_at: string | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null }> } | null };
/**
 * Pages are counted per chat, so switching the chat must start again at the first page.
 */
export type messagesQueryVariables = { chat_id: number; page?: number | null };
/**
 * Has the fields of a row of `messagesQuery` except `type`. Code that puts the new message into a
 * cached list must add that field, or the list query finds its data incomplete.
 */
export type sendMessageMutation = { sendMessage: { __typename?: 'Message'; id: number; message: string | null; body: { __typename?: 'MessageBody'; text: string | null; url: string | null } | null; time_ago: string | null; created_at: string | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null } | null };
/**
 * `message` is passed on as the argument `text`. `url` is optional, while the text is required
 * even when a url goes along.
 */
export type sendMessageMutationVariables = { user_id: number; chat_id: number; message: string; url?: string | null };
/**
 * Returns the id without the subject, so the cached chat keeps its old subject until it is updated
 * or fetched again.
 */
export type updateChatMutation = { updateChat: { __typename?: 'Chat'; id: number } | null };
/**
 * `subject` is optional in the document, and a call without it is valid GraphQL.
 */
export type updateChatMutationVariables = { chat_id: number; subject?: string | null };
/**
 * The field is `addParticipantsInGroupChat`. The answer doesn't include the members, so `users` in
 * the cache stays as it was.
 */
export type addMemberMutation = { addParticipantsInGroupChat: { __typename?: 'Chat'; id: number } | null };
/**
 * Takes several users at once, so a multiple selection needs a single call.
 */
export type addMemberMutationVariables = { chat_id: number; uids?: Array<number> | null };
/**
 * The counterpart of `addMemberMutation`, with the field `removeParticipantsInGroupChat` and the
 * same small answer. Members have to be read again afterwards.
 */
export type deleteMemberMutation = { removeParticipantsInGroupChat: { __typename?: 'Chat'; id: number } | null };
/**
 * The same variables as for adding, so one helper can serve both mutations.
 */
export type deleteMemberMutationVariables = { chat_id: number; uids?: Array<number> | null };
/**
 * Searches among the participants of one chat. By Apollo's default keys the users found share the
 * cache entries of other queries.
 */
export type searchMemberInGroupChatQuery = { searchParticipantsInGroupChat: { __typename?: 'UserPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'User'; id: number; name: string | null; avatar: string | null }> } | null };
/**
 * The keyword is required and there is no page variable, so this query reaches the first page
 * alone.
 */
export type searchMemberInGroupChatQueryVariables = { chat_id: number; keyword: string };
/**
 * The collection and a page of its posts in one answer. Both levels have fields beside their
 * fragment, so codegen writes the fragments out; the innermost `collections` are a lone
 * `collectionFragment` and are named. `lastPage` lets a player jump to the end of a series.
 */
export type collectionPostsQuery = { collection: { __typename?: 'Collection'; type: string | null; status: number | null; id: number; logo: string | null; name: string | null; description: string | null; count_articles: number | null; count_follows: number | null; count_posts: number | null; count_views: number | null; updated_to_episode: number | null; followed: boolean | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; movie: { __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null } | null; posts: { __typename?: 'PostPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; lastPage: number; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Post'; id: number; spider: { __typename?: 'Spider'; id: number } | null; description: string | null; cover: string | null; status: number | null; media_type: string | null; liked: boolean | null; count_visits: number | null; count_likes: number | null; count_comments: number | null; review_id: number | null; review_day: number | null; is_ad: boolean | null; created_at: string | null; current_episode: number | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; followed_status: boolean | null; gender: number | null; age: number | null; introduction: string | null } | null; tag_names: Array<string>; categories: Array<{ __typename?: 'Category'; id: number; name: string | null; logo: string | null }>; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; cover: string | null; dynamic_cover: string | null; duration: number | null; width: number | null; height: number | null; isHd: boolean | null; json: unknown | null } | null; movie: { __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null } | null; audio: { __typename?: 'Audio'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; name: string | null; url: string | null; duration: number | null; duration_ms: number | null; play_time: string | null } | null; collections: Array<collectionFragment> }> } } | null };
/**
 * `page` and `count` go to the nested posts. The collection itself is chosen by `collection_id`.
 */
export type collectionPostsQueryVariables = { collection_id: number; page?: number | null; count?: number | null };
/**
 * The rows are the bare fragment, without the `type` and `status` that a search for collections
 * gives.
 */
export type collectionsQuery = { collections: { __typename?: 'CollectionPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<collectionFragment> } | null };
/**
 * Lists the collections of the given user, who need not be the one signed in as far as the
 * document shows.
 */
export type collectionsQueryVariables = { user_id: number; page?: number | null };
/**
 * Adds `type` and `status` to the counters but has neither `user` nor `movie`. An object from here
 * therefore doesn't fit where a `collectionFragment` is expected.
 */
export type createCollectionMutation = { createCollection: { __typename?: 'Collection'; id: number; logo: string | null; name: string | null; description: string | null; count_articles: number | null; count_follows: number | null; count_posts: number | null; count_views: number | null; updated_to_episode: number | null; followed: boolean | null; type: string | null; status: number | null } | null };
/**
 * The name is the one required value. `collectable_ids` allows a collection to be filled in the
 * same call, without `moveInCollectionsMutation`.
 */
export type createCollectionMutationVariables = { name: string; logo?: string | null; description?: string | null; collectable_ids?: Array<number> | null };
/**
 * Returns the id for the caller to evict with. Posts that list the collection in the cache aren't
 * touched by the answer itself.
 */
export type deleteCollectionMutation = { deleteCollection: { __typename?: 'Collection'; id: number } | null };
/**
 * Named `id` here, though editing and moving call the same thing `collection_id`.
 */
export type deleteCollectionMutationVariables = { id: number };
/**
 * Like the answer to creating, but without `count_posts`. By Apollo's default keys the other
 * fields are merged and the cached number of posts stays.
 */
export type editCollectionMutation = { editCollection: { __typename?: 'Collection'; id: number; logo: string | null; name: string | null; description: string | null; count_articles: number | null; count_follows: number | null; count_views: number | null; updated_to_episode: number | null; followed: boolean | null; type: string | null; status: number | null } | null };
/**
 * `name` is required even if another field is what changes, so send the present name along.
 */
export type editCollectionMutationVariables = { collection_id: number; name: string; logo?: string | null; description?: string | null; type?: CollectType | null };
/**
 * A boolean and no collection, so counters and post lists in the cache have to be fetched again.
 */
export type moveInCollectionsMutation = { moveInCollections: boolean | null };
/**
 * The document accepts a call without ids, in contrast to `moveOutCollectionsMutation`, where the
 * list is required.
 */
export type moveInCollectionsMutationVariables = { collection_id: number; collectable_ids?: Array<number> | null };
/**
 * As with moving in, the answer says nothing about the new contents of the collection.
 */
export type moveOutCollectionsMutation = { moveOutCollections: boolean | null };
/**
 * The list must be present and free of nulls. An empty array satisfies the type.
 */
export type moveOutCollectionsMutationVariables = { collection_id: number; collectable_ids: Array<number> };
/**
 * Paged although random: the document hands on just the page, so nothing in it ties one page to
 * the order of another.
 */
export type randomCollectionsQuery = { randomCollections: { __typename?: 'CollectionPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<collectionFragment> } | null };
/**
 * By Apollo's default field keys, asking for the same page again can be answered from the cache. A
 * fresh draw needs a fetch policy that goes to the network.
 */
export type randomCollectionsQueryVariables = { page?: number | null };
/**
 * A top collection with its cover and two further lists, A and B, which share one selection. The
 * lists can't be null, but `topCollection` can. The wrapping object has no id, so by default it is
 * cached under the query root.
 */
export type recommendCollectionsQuery = { recommendCollections: { __typename?: 'RecommendedCollections'; topCover: string | null; topCollection: { __typename?: 'Collection'; id: number; logo: string | null; name: string | null; description: string | null; followed: boolean | null; user: { __typename?: 'User'; id: number; name: string | null } | null; count_views: number | null; updated_to_episode: number | null } | null; recommendCollectionsA: Array<{ __typename?: 'Collection'; id: number; logo: string | null; name: string | null; description: string | null; followed: boolean | null; user: { __typename?: 'User'; id: number; name: string | null } | null; count_views: number | null; updated_to_episode: number | null }>; recommendCollectionsB: Array<{ __typename?: 'Collection'; id: number; logo: string | null; name: string | null; description: string | null; followed: boolean | null; user: { __typename?: 'User'; id: number; name: string | null } | null; count_views: number | null; updated_to_episode: number | null }> } | null };
export type recommendCollectionsQueryVariables = Record<string, never>;
/**
 * A plain array instead of a paginator, so there is no further page to ask for.
 */
export type topCollectionsQuery = { topCollections: Array<collectionFragment> | null };
export type topCollectionsQueryVariables = Record<string, never>;
/**
 * Has the fields of a `commentsQuery` row, with avatars for the replies in addition. The new
 * comment can therefore be put into a cached list of comments as it is.
 */
export type addCommentMutation = { addComment: { __typename?: 'Comment'; id: number; commentable_id: number | null; body: string | null; likes: number | null; liked: boolean | null; is_accept: boolean | null; count_replies: number | null; time_ago: string | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; comments: { __typename?: 'CommentPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Comment'; id: number; body: string | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; time_ago: string | null }> } } | null };
/**
 * `commentable_type` and `commentable_id` together name the target, since an id alone could belong
 * to several kinds of content.
 */
export type addCommentMutationVariables = { commentable_type: CommentType; commentable_id: number; body: string };
/**
 * Starts from one comment and pages its replies under `comments`. Replies carry likes here, which
 * the short replies inside `commentsQuery` don't.
 */
export type commentRepliesQuery = { comment: { __typename?: 'Comment'; id: number; body: string | null; likes: number | null; liked: boolean | null; count_replies: number | null; time_ago: string | null; commentable_id: number | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; comments: { __typename?: 'CommentPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Comment'; id: number; body: string | null; likes: number | null; liked: boolean | null; time_ago: string | null; commentable_id: number | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null }> } } | null };
/**
 * `id` is the parent comment. `page` and `first` count replies.
 */
export type commentRepliesQueryVariables = { id: number; page?: number | null; first?: number | null };
/**
 * Each comment brings a short run of replies with its own `paginatorInfo`, which tells whether to
 * offer more through `commentRepliesQuery`. The users in these replies come without an avatar.
 */
export type commentsQuery = { comments: { __typename?: 'CommentPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Comment'; id: number; body: string | null; likes: number | null; liked: boolean | null; count_replies: number | null; time_ago: string | null; commentable_id: number | null; is_accept: boolean | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; comments: { __typename?: 'CommentPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Comment'; id: number; body: string | null; user: { __typename?: 'User'; id: number; name: string | null } | null; time_ago: string | null }> } }> } | null };
/**
 * `order` goes out as `orderBy` and `replyCount` as `first` of the nested replies. With `first:
 * 10, replyCount: 2` the query asks for ten comments with two replies each.
 */
export type commentsQueryVariables = { commentable_type: CommentType; commentable_id: number; page?: number | null; first?: number | null; replyCount?: number | null; user_id?: number | null; order?: Array<OrderByClause> | null };
/**
 * A boolean without an id, so the caller must remember which comment it removed in order to evict
 * it.
 */
export type deleteCommentMutation = { deleteComment: boolean | null };
/**
 * Replies are comments as well, in the sense that both have the type `Comment` and an id.
 */
export type deleteCommentMutationVariables = { id: number };
/**
 * The field has no selection set and is typed `unknown`, so a chart must check the form of the
 * data before drawing it. The text fixes `range: 7`; another range needs another document.
 */
export type UsersTrendQuery = { UsersTrend: unknown | null };
export type UsersTrendQueryVariables = Record<string, never>;
/**
 * Same fixed range of 7 as for users, so the two charts can be drawn over the same span.
 */
export type PostsTrendQuery = { PostsTrend: unknown | null };
export type PostsTrendQueryVariables = Record<string, never>;
/**
 * Typed `unknown` like its siblings. The compiler rejects property access until the value has been
 * narrowed or cast.
 */
export type CommentsTrendQuery = { CommentsTrend: unknown | null };
export type CommentsTrendQueryVariables = Record<string, never>;
/**
 * Takes no range, unlike the trends beside it, so the split isn't limited to those 7 by the
 * document.
 */
export type AppVersionPartitionQuery = { AppVersionPartition: unknown | null };
export type AppVersionPartitionQueryVariables = Record<string, never>;
/**
 * Another split without arguments. Null has to be handled apart from an empty result.
 */
export type SourcePartitionQuery = { SourcePartition: unknown | null };
export type SourcePartitionQueryVariables = Record<string, never>;
/**
 * The range is written into the text and doesn't appear among the variables, so callers can't
 * change it.
 */
export type MessagesTrendQuery = { MessagesTrend: unknown | null };
export type MessagesTrendQueryVariables = Record<string, never>;
/**
 * Fixed to the same range as the other user and content trends in this group.
 */
export type ActiveUsersTrendQuery = { ActiveUsersTrend: unknown | null };
export type ActiveUsersTrendQueryVariables = Record<string, never>;
/**
 * The last of the trends here with `range: 7`. The ones below leave the span to the server.
 */
export type UserRetentionTrendQuery = { UserRetentionTrend: unknown | null };
export type UserRetentionTrendQueryVariables = Record<string, never>;
/**
 * Sends no range, so don't assume the same number of points as in the trends above.
 */
export type CpmTrendQuery = { CpmTrend: unknown | null };
export type CpmTrendQueryVariables = Record<string, never>;
/**
 * The total and the split by code are separate operations, so the two can come from different
 * moments.
 */
export type AdRevenueQuery = { AdRevenue: unknown | null };
export type AdRevenueQueryVariables = Record<string, never>;
/**
 * Answers for the ad codes together; there is no variable to choose one of them.
 */
export type AdCodeRevenueQuery = { AdCodeRevenue: unknown | null };
export type AdCodeRevenueQueryVariables = Record<string, never>;
/**
 * Called a trend but sent without `range`, as with `CpmTrendQuery`.
 */
export type MoviePlayTrendQuery = { MoviePlayTrend: unknown | null };
export type MoviePlayTrendQueryVariables = Record<string, never>;
/**
 * The value has no declared fields, so a change of its form on the server won't show up as a type
 * error.
 */
export type MovieRegionPartitionQuery = { MovieRegionPartition: unknown | null };
export type MovieRegionPartitionQueryVariables = Record<string, never>;
/**
 * Independent of the split by region: loading both takes two operations.
 */
export type MoviePlotPartitionQuery = { MoviePlotPartition: unknown | null };
export type MoviePlotPartitionQueryVariables = Record<string, never>;
/**
 * A list of figures, each with its value as a string, so format or parse it before calculating.
 * The figures have no id, which makes the name the likely key when rendering.
 */
export type DimensionManagerQuery = { DimensionManager: Array<{ __typename?: 'DimensionFigure'; name: string | null; tips: string | null; value: string | null; style: string | null }> | null };
/**
 * Takes the names of the wanted dimensions, or none, in which case the server decides what to
 * send.
 */
export type DimensionManagerQueryVariables = { dimension?: Array<string> | null };
/**
 * Light rows without user figures. Those come with `AppQuery` or `RelatedAppsQuery`.
 */
export type AppsQuery = { apps: { __typename?: 'AppPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'App'; id: number; name: string | null; icon_url: string | null; pack_name: string | null; co_name: string | null }> } | null };
/**
 * Both are optional, so the same query serves the full list and the search.
 */
export type AppsQueryVariables = { keyword?: string | null; page?: number | null };
/**
 * The app with its figures and its competitors, which have figures too but no competitors of their
 * own, so the nesting ends there. `data` here is a field of the app and may be null.
 */
export type AppQuery = { app: { __typename?: 'App'; id: number; name: string | null; icon_url: string | null; pack_name: string | null; co_name: string | null; data: { __typename?: 'AppFigures'; id: number; users_count: number | null } | null; competitors: Array<{ __typename?: 'App'; id: number; name: string | null; icon_url: string | null; pack_name: string | null; co_name: string | null; data: { __typename?: 'AppFigures'; id: number; users_count: number | null } | null }> } | null };
/**
 * Looks the app up by `pack_name`, not by the `id` that the answer contains.
 */
export type AppQueryVariables = { pack_name: string };
/**
 * Returns the app without its competitors, so an open `AppQuery` must be fetched again to show the
 * new ones.
 */
export type AddAppCompetitorsMutation = { addAppCompetitors: { __typename?: 'App'; id: number; name: string | null } | null };
/**
 * `app_ids` is a list of GraphQL `ID`, which accepts numbers and strings alike. The app that
 * receives them is named by `pack_name`.
 */
export type AddAppCompetitorsMutationVariables = { pack_name: string; app_ids: Array<number | string> };
/**
 * Mirrors the mutation for adding, down to the answer that leaves out the shortened list.
 */
export type RemoveAppCompetitorsMutation = { removeAppCompetitors: { __typename?: 'App'; id: number; name: string | null } | null };
/**
 * The same variables as for adding, so a failed change can be undone with the very same object.
 */
export type RemoveAppCompetitorsMutationVariables = { pack_name: string; app_ids: Array<number | string> };
/**
 * One untyped value for the report on several apps. Whatever draws it has to know the form for the
 * dimensions it asked for.
 */
export type AppUnionReportQuery = { appUnionReport: unknown | null };
/**
 * Three lists, all required: the apps, the plain dimensions and those drawn as a trend. The
 * dimensions are free strings.
 */
export type AppUnionReportQueryVariables = { app_ids: Array<number | string>; dimension: Array<string>; trend_dimension: Array<string> };
/**
 * Rows like those of `AppsQuery` with the user figures added, so candidates can be compared before
 * they become competitors.
 */
export type RelatedAppsQuery = { relatedApps: { __typename?: 'AppPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'App'; id: number; name: string | null; icon_url: string | null; pack_name: string | null; co_name: string | null; data: { __typename?: 'AppFigures'; id: number; users_count: number | null } | null }> } | null };
/**
 * `pack_name` is the app to relate to; `keyword` narrows the candidates and may be left out.
 */
export type RelatedAppsQueryVariables = { pack_name: string; keyword?: string | null; page?: number | null };
/**
 * Returns the article itself, so by Apollo's default keys its `favorited` is updated wherever it
 * is shown.
 */
export type favoriteArticleMutation = { favoriteArticle: { __typename?: 'Article'; id: number; favorited: boolean | null } | null };
/**
 * `undo` makes one mutation serve both directions. Without it the document passes no such
 * argument.
 */
export type favoriteArticleMutationVariables = { article_id: number; undo?: boolean | null };
/**
 * The text fixes `faved_type` to "articles". The article in a row may be null, so filter such
 * rows. Its images come with a thumbnail but without an id.
 */
export type favoritedArticlesQuery = { favorites: { __typename?: 'FavoritePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'FavoriteRecord'; id: number; article: { __typename?: 'Article'; id: number; type: string | null; title: string | null; description: string | null; images: Array<{ __typename?: 'Image'; url: string | null; thumbnail: string | null }>; cover: string | null; time_ago: string | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; hits: number | null; count_likes: number | null; count_comments: number | null; count_tips: number | null } | null }> } | null };
/**
 * The kind isn't a variable here. For other kinds use `favoriteQuery`, which takes a type.
 */
export type favoritedArticlesQueryVariables = { user_id: number; page?: number | null };
/**
 * The `id` is that of the favourite record, not of the thing toggled. The `favorited` flag of the
 * movie or article in the cache stays as it was.
 */
export type toggleFavoriteMutation = { toggleFavorite: { __typename?: 'FavoriteRecord'; id: number; favorited: boolean | null } | null };
/**
 * `type` says what `id` refers to, and both go out under their own names.
 */
export type toggleFavoriteMutationVariables = { type: FavorableEnum; id: number };
/**
 * Reads `userFavorites`, a different field from the `favorites` of its neighbours, so the two
 * don't share cached pages.
 */
export type favoritedMoviesQuery = { userFavorites: { __typename?: 'FavoritePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'FavoriteRecord'; id: number; movie: movieFragment | null }> } | null };
/**
 * Nothing is required, not even the type. As the selection reads `movie`, rows of another kind
 * would have nothing to show.
 */
export type favoritedMoviesQueryVariables = { user_id?: number | null; type?: FavorableEnum | null; page?: number | null };
/**
 * Selects both `article` and `movie` and leaves it to the reader to take the one that isn't null.
 */
export type favoriteQuery = { favorites: { __typename?: 'FavoritePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'FavoriteRecord'; id: number; article: articleFragment | null; movie: movieFragment | null }> } | null };
/**
 * There is no `user_id`, in contrast to the queries above it, while the type is required.
 */
export type favoriteQueryVariables = { type: FavorableEnum; page?: number | null };
/**
 * One feedback with its images, comments and their number. The comments contain no author, just id
 * and body.
 */
export type feedbackQuery = { feedback: { __typename?: 'FeedbackRecord'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; gender: number | null } | null; images: Array<{ __typename?: 'Image'; id: number; width: number | null; height: number | null; url: string | null; thumbnail: string | null }>; content: string | null; contact: string | null; status_msg: string | null; created_at: string | null; hot: number | null; comments: Array<{ __typename?: 'Comment'; id: number; body: string | null }>; count_comment: number | null } | null };
/**
 * The feedback to open, required, so a link without an id can't be sent.
 */
export type feedbackQueryVariables = { id: number };
/**
 * Has the fields of `feedbackQuery` except `count_comment`. A detail view opened from this answer
 * would still have to fetch that one.
 */
export type createFeedbackMutation = { createFeedback: { __typename?: 'FeedbackRecord'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; gender: number | null } | null; images: Array<{ __typename?: 'Image'; id: number; width: number | null; height: number | null; url: string | null; thumbnail: string | null }>; content: string | null; contact: string | null; status_msg: string | null; created_at: string | null; hot: number | null; comments: Array<{ __typename?: 'Comment'; id: number; body: string | null }> } | null };
/**
 * The list of images may itself contain nulls, since the document says `[String]` without a mark
 * for non-null items.
 */
export type createFeedbackMutationVariables = { content: string; images?: Array<string | null> | null; contact?: string | null; video_id?: number | null };
/**
 * The general list, without `count_comment`. `count` in the paginator stands beside
 * `hasMorePages`, but no total is selected.
 */
export type feedbacksQuery = { feedbacks: { __typename?: 'FeedbackPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; count: number; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'FeedbackRecord'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; gender: number | null } | null; images: Array<{ __typename?: 'Image'; id: number; width: number | null; height: number | null; url: string | null; thumbnail: string | null }>; content: string | null; contact: string | null; status_msg: string | null; created_at: string | null; hot: number | null; comments: Array<{ __typename?: 'Comment'; id: number; body: string | null }> }> } | null };
/**
 * No user is given here. The list of one user comes from `userFeedbacksQuery`.
 */
export type feedbacksQueryVariables = { page?: number | null };
/**
 * The same field `feedbacks` as above with a user as an argument, and `count_comment` added to the
 * rows.
 */
export type userFeedbacksQuery = { feedbacks: { __typename?: 'FeedbackPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; count: number; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'FeedbackRecord'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; gender: number | null } | null; images: Array<{ __typename?: 'Image'; id: number; width: number | null; height: number | null; url: string | null; thumbnail: string | null }>; content: string | null; contact: string | null; status_msg: string | null; created_at: string | null; hot: number | null; comments: Array<{ __typename?: 'Comment'; id: number; body: string | null }>; count_comment: number | null }> } | null };
/**
 * `user_id` is required by the document, which is what keeps this query apart from the general
 * list.
 */
export type userFeedbacksQueryVariables = { user_id: number; page?: number | null };
/**
 * The field is `reportUser`, a query in spite of the verb, so a cached answer can stop it from
 * reaching the server again.
 */
export type retainedUserQuery = { reportUser: { __typename?: 'User'; id: number; name: string | null } | null };
export type retainedUserQueryVariables = Record<string, never>;
/**
 * The row is the follow, with its own id. The collection lies inside and may be null.
 */
export type followedCollectionsQuery = { follows: { __typename?: 'FollowPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Follow'; id: number; collection: collectionFragment | null }> } | null };
/**
 * `followed_type` is left to the caller, while `followedUsersQuery` fixes it. The answer has room
 * for collections alone.
 */
export type followedCollectionsQueryVariables = { user_id: number; followed_type?: string | null; page?: number | null };
/**
 * The text fixes `followed_type` to "users", and the person stands under `people`. The id of the
 * row belongs to the follow, so use `people.id` to open a profile.
 */
export type followedUsersQuery = { follows: { __typename?: 'FollowPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Follow'; id: number; name: string | null; people: { __typename?: 'User'; id: number; age: number | null; name: string | null; avatar: string | null; gender: number | null; count_articles: number | null; count_likes: number | null; introduction: string | null; followed_status: boolean | null; count_followings: number | null; count_followers: number | null } | null }> } | null };
/**
 * A page and a user suffice, because the kind is already part of the text.
 */
export type followedUsersQueryVariables = { user_id: number; page?: number | null };
/**
 * Posts with the collections they belong to. The added `collections` is why the post fields are
 * written out instead of named.
 */
export type followedPostsQuery = { followedPosts: { __typename?: 'PostPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'Post'; id: number; spider: { __typename?: 'Spider'; id: number } | null; description: string | null; cover: string | null; status: number | null; media_type: string | null; liked: boolean | null; count_visits: number | null; count_likes: number | null; count_comments: number | null; review_id: number | null; review_day: number | null; is_ad: boolean | null; created_at: string | null; current_episode: number | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; followed_status: boolean | null; gender: number | null; age: number | null; introduction: string | null } | null; tag_names: Array<string>; categories: Array<{ __typename?: 'Category'; id: number; name: string | null; logo: string | null }>; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; cover: string | null; dynamic_cover: string | null; duration: number | null; width: number | null; height: number | null; isHd: boolean | null; json: unknown | null } | null; movie: { __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null } | null; audio: { __typename?: 'Audio'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; name: string | null; url: string | null; duration: number | null; duration_ms: number | null; play_time: string | null } | null; collections: Array<collectionFragment> }> } | null };
/**
 * The type is a required `FollowType`, where `followPostsQuery` takes an optional filter instead.
 */
export type followedPostsQueryVariables = { user_id: number; type: FollowType; page?: number | null };
/**
 * The same selection as `followedPostsQuery` from another field, `followPosts`. Components can
 * share the row type, but the two have separate cached lists.
 */
export type followPostsQuery = { followPosts: { __typename?: 'PostPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'Post'; id: number; spider: { __typename?: 'Spider'; id: number } | null; description: string | null; cover: string | null; status: number | null; media_type: string | null; liked: boolean | null; count_visits: number | null; count_likes: number | null; count_comments: number | null; review_id: number | null; review_day: number | null; is_ad: boolean | null; created_at: string | null; current_episode: number | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; followed_status: boolean | null; gender: number | null; age: number | null; introduction: string | null } | null; tag_names: Array<string>; categories: Array<{ __typename?: 'Category'; id: number; name: string | null; logo: string | null }>; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; cover: string | null; dynamic_cover: string | null; duration: number | null; width: number | null; height: number | null; isHd: boolean | null; json: unknown | null } | null; movie: { __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null } | null; audio: { __typename?: 'Audio'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; name: string | null; url: string | null; duration: number | null; duration_ms: number | null; play_time: string | null } | null; collections: Array<collectionFragment> }> } | null };
/**
 * `filter` is the `PostFilter` that user posts and category posts take as well.
 */
export type followPostsQueryVariables = { user_id: number; filter?: PostFilter | null; page?: number | null };
/**
 * Tells the id of the follow but not the new state, so the caller must set `followed_status` or
 * `followed` itself or read it again.
 */
export type toggleFollowMutation = { followToggle: { __typename?: 'Follow'; id: number } | null };
/**
 * `type` decides whether `id` means a user, a collection or something else, so the two have to be
 * changed together.
 */
export type toggleFollowMutationVariables = { type: FollowedEnumType; id: number };
/**
 * The field is `issues`. `total` makes it possible to show the number of hits for the chosen
 * category or reward.
 */
export type latestIssuesQuery = { issues: { __typename?: 'IssuePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; total: number; currentPage: number }; data: Array<issuesFragment> } | null };
/**
 * All five may be left out. Column and reward are enums, so sorting and filtering are limited to
 * what the schema knows.
 */
export type latestIssuesQueryVariables = { page?: number | null; category_id?: number | null; orderBy?: IssueColumn | null; reward?: IssueReward | null; first?: number | null };
/**
 * A single issue in the same shape as in the lists. Answers to it come from `solutionsQuery`.
 */
export type issueQuery = { issue: issuesFragment | null };
/**
 * Here the variable is `id`, whereas the solutions and the deletion of an issue use `issue_id`.
 */
export type issueQueryVariables = { id: number };
/**
 * The field is `myIssue` in the singular, yet it holds a paginator with a list under `data`.
 */
export type myIssuesQuery = { myIssue: { __typename?: 'IssuePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<issuesFragment> } | null };
/**
 * Although the field says "my", a `user_id` is required. `toUser` is optional and takes a
 * `UserType`.
 */
export type myIssuesQueryVariables = { user_id: number; toUser?: UserType | null; page?: number | null };
/**
 * Every solution repeats its issue in full, so a row can be shown away from the issue's own page.
 * The issue may be null.
 */
export type solutionsQuery = { solutions: { __typename?: 'SolutionPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'Solution'; id: number; answer: string | null; image_urls: Array<string>; liked: boolean | null; count_likes: number | null; count_unlikes: number | null; count_comments: number | null; count_visits: number | null; created_at: string | null; time_ago: string | null; is_best: boolean | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; comments: Array<{ __typename?: 'Comment'; id: number }>; issue: issuesFragment | null }> } | null };
/**
 * Selects the solutions of one issue. There is no variable for the page size.
 */
export type solutionsQueryVariables = { issue_id: number; page?: number | null };
/**
 * Returns the bare id, which is enough for evicting the issue from the cache but doesn't do so by
 * itself.
 */
export type deleteIssueMutation = { deleteIssue: { __typename?: 'Issue'; id: number } | null };
/**
 * Takes `issue_id`, so the variables of `issueQuery` can't be passed on unchanged.
 */
export type deleteIssueMutationVariables = { issue_id: number };
/**
 * The answer is a boolean or null, so nothing of the recorded place can be read back from it.
 */
export type recordLoginLocationMutation = { recordLoginLocation: boolean | null };
/**
 * The position travels as one required input object, whose fields are defined in the schema types.
 */
export type recordLoginLocationMutationVariables = { location: LocationInfo };
/**
 * The new store without its location, so a list that shows addresses still has to load it.
 */
export type createStoreMutation = { createStore: { __typename?: 'Store'; id: number; name: string | null; logo: string | null } | null };
/**
 * The input may be null by the document, so the form has to make sure that it is filled in.
 */
export type createStoreMutationVariables = { input?: CreateStore | null };
/**
 * The address is nested in `location`, which may be null, and may be null itself.
 */
export type storesQuery = { stores: { __typename?: 'StorePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Store'; id: number; name: string | null; location: { __typename?: 'StoreLocation'; id: number; address: string | null } | null; logo: string | null }> } | null };
/**
 * The name narrows the list and may be left out to page through the stores in general.
 */
export type storesQueryVariables = { name?: string | null; page?: number | null };
/**
 * `isLiked` is the state after the toggle, so a button can take it over. It belongs to the like
 * record, and the `liked` of the post isn't changed by it.
 */
export type toggleLikeMutation = { toggleLike: { __typename?: 'LikeRecord'; id: number; isLiked: boolean | null } | null };
/**
 * Renamed on the way: `id` becomes `liked_id` and `type` becomes `liked_type`.
 */
export type toggleLikeMutationVariables = { id: number; type: LikeType };
/**
 * Fixed to `ARTICLE` in the text. The rows have no id of their own, so take the key from the
 * article, after checking it for null.
 */
export type userLikedArticlesQuery = { likes: { __typename?: 'LikePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'LikeRecord'; article: { __typename?: 'Article'; id: number; type: string | null; body: string | null; title: string | null; description: string | null; created_at: string | null; cover: string | null; hits: number | null; count_likes: number | null; count_comments: number | null; count_tips: number | null; liked: boolean | null; user: { __typename?: 'User'; avatar: string | null; name: string | null; id: number } | null; category: { __typename?: 'Category'; id: number; name: string | null; logo: string | null } | null; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; duration: number | null; width: number | null; height: number | null; cover: string | null } | null; collection: collectionFragment | null } | null }> } | null };
/**
 * The user whose likes are listed, with the kind left out because the document decides it.
 */
export type userLikedArticlesQueryVariables = { user_id: number; page?: number | null };
/**
 * Fixed to `POST`. Unlike the article version the row has an id, and each post has a single
 * `collection`, where `followPostsQuery` gives a list called `collections`.
 */
export type userLikedPostsQuery = { likes: { __typename?: 'LikePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'LikeRecord'; id: number; post: { __typename?: 'Post'; id: number; spider: { __typename?: 'Spider'; id: number } | null; description: string | null; cover: string | null; status: number | null; media_type: string | null; liked: boolean | null; count_visits: number | null; count_likes: number | null; count_comments: number | null; review_id: number | null; review_day: number | null; is_ad: boolean | null; created_at: string | null; current_episode: number | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; followed_status: boolean | null; gender: number | null; age: number | null; introduction: string | null } | null; tag_names: Array<string>; categories: Array<{ __typename?: 'Category'; id: number; name: string | null; logo: string | null }>; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; cover: string | null; dynamic_cover: string | null; duration: number | null; width: number | null; height: number | null; isHd: boolean | null; json: unknown | null } | null; movie: { __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null } | null; audio: { __typename?: 'Audio'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; name: string | null; url: string | null; duration: number | null; duration_ms: number | null; play_time: string | null } | null; collection: collectionFragment | null } | null }> } | null };
/**
 * Interchangeable with the variables for liked articles, so two tabs can share one object.
 */
export type userLikedPostsQueryVariables = { user_id: number; page?: number | null };
/**
 * One meetup as `meetupFragment`, with its host and a page of participants.
 */
export type meetupQuery = { meetup: meetupFragment | null };
/**
 * The id is optional in the document, so the compiler won't complain about a call without it.
 */
export type meetupQueryVariables = { id?: number | null };
/**
 * The paginator is one of articles, as meetups are stored under that type. The rows are
 * nonetheless selected as meetups.
 */
export type meetupsQuery = { meetups: { __typename?: 'ArticlePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<meetupFragment> } | null };
/**
 * With `user_id` the list can be limited to one host. `filter` and the paging values are optional
 * too.
 */
export type meetupsQueryVariables = { user_id?: number | null; first?: number | null; page?: number | null; filter?: MeetupFilter | null };
/**
 * Answers with the full meetup, ready for its detail page. Lists already in the cache need their
 * own update.
 */
export type createMeetupMutation = { createMeetup: meetupFragment | null };
/**
 * `expires_at` is a `DateTime` on the server and a string here, so a `Date` object has to be
 * formatted first.
 */
export type createMeetupMutationVariables = { title?: string | null; description?: string | null; images?: Array<string> | null; expires_at?: string | null; address?: string | null };
/**
 * The whole meetup comes back, so by Apollo's default keys each place that shows it gets the new
 * values.
 */
export type updateMeetupMutation = { updateMeetup: meetupFragment | null };
/**
 * `id` is required and the rest may be left out. In GraphQL a left-out variable isn't passed on,
 * whereas an explicit null is, so the two aren't the same request.
 */
export type updateMeetupMutationVariables = { id: number; title?: string | null; description?: string | null; images?: Array<string> | null; expires_at?: string | null; address?: string | null };
/**
 * The answer has the type `Article`, so an eviction must use that name and not "Meetup".
 */
export type deleteMeetupMutation = { deleteMeetup: { __typename?: 'Article'; id: number } | null };
/**
 * The meetup's own id, the same as in `meetupQuery`.
 */
export type deleteMeetupMutationVariables = { id: number };
/**
 * By Apollo's default keys `joined` is updated in the cached meetup, but the participants and
 * their count aren't part of the answer.
 */
export type joinMeetupMutation = { joinMeetup: { __typename?: 'Article'; id: number; joined: boolean | null } | null };
/**
 * The document names no user, so who joins isn't something the caller can pass.
 */
export type joinMeetupMutationVariables = { id: number };
/**
 * Same rows as `meetupsQuery` from a field of its own, so joining or leaving calls for a fetch of
 * this list as well.
 */
export type joinedMeetupsQuery = { joinedMeetups: { __typename?: 'ArticlePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<meetupFragment> } | null };
/**
 * There is no `user_id`. The optional `status` takes a `MeetupStatus`.
 */
export type joinedMeetupsQueryVariables = { first?: number | null; page?: number | null; status?: MeetupStatus | null };
/**
 * The field is `joinGroupChatByMeetupId` and the answer a chat, so the caller can go straight to
 * the conversation.
 */
export type joinGroupChatMutation = { joinGroupChatByMeetupId: chatFragment | null };
/**
 * Takes the id of the meetup, not of the chat, which the caller learns from the answer.
 */
export type joinGroupChatMutationVariables = { meetup_id?: number | null };
/**
 * In the text the operation is called `MediaTrackReportMutation` with a capital M. Anything that
 * matches operations by name, such as a server log, sees that spelling, while code uses this key.
 */
export type mediaTrackReportMutation = { mediaTrackReport: { __typename?: 'MediaTrack'; id: number; track_seconds: number | null } | null };
/**
 * Start and end are `DateTime` strings and both required. `track_id` is a GraphQL `ID`, so number
 * and string are both accepted, and it may be left out.
 */
export type mediaTrackReportMutationVariables = { media_type: MediaTypeEnum; media_id: string; start_time: string; end_time: string; track_id?: number | string | null };
/**
 * The rows have no id, so a list view has to build its key from other fields. The movie and the
 * user may each be null.
 */
export type myReportMovieFixsQuery = { myReportMovieFixs: { __typename?: 'MovieRequestPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'MovieRequest'; movie: { __typename?: 'Movie'; id: number; name: string | null; cover: string | null } | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; created_at: string | null; report_status: string | null }> } | null };
/**
 * The page is the one variable, as the document has no way to name a user.
 */
export type myReportMovieFixsQueryVariables = { page?: number | null };
/**
 * An editor's choice with a page of movies. The movie fields are written in the text and leave out
 * the user's own state, such as `favorited`.
 */
export type editorChoiceQuery = { editorChoice: { __typename?: 'EditorChoice'; id: number; title: string | null; summary: string | null; editor: { __typename?: 'User'; id: number; age: number | null; name: string | null; avatar: string | null } | null; movies: { __typename?: 'MoviePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null; producer: string | null; year: string | null; type: string | null; style: string | null; region: string | null; actors: string | null; count_series: number | null; country: string | null; lang: string | null; hits: number | null; score: number | null; created_at: string | null }> } } | null };
/**
 * Looked up by its title, which has to match what the server knows. The movies are selected
 * without a page.
 */
export type editorChoiceQueryVariables = { title: string };
/**
 * The inner `editorChoice` has the type `TodayChoice`, with a plain array of movies and neither id
 * nor paginator. It isn't interchangeable with the result of `editorChoiceQuery`. The movies add
 * the numbers of comments and favourites.
 */
export type todayRecommendQuery = { todayRecommend: { __typename?: 'TodayRecommend'; id: number; editorChoice: { __typename?: 'TodayChoice'; movies: Array<{ __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null; producer: string | null; year: string | null; type: string | null; style: string | null; region: string | null; actors: string | null; count_series: number | null; country: string | null; lang: string | null; hits: number | null; score: number | null; created_at: string | null; count_comments: number | null; count_favorites: number | null }> } | null } | null };
export type todayRecommendQueryVariables = Record<string, never>;
/**
 * The answer is a new `Post`, but with fewer fields than `postFragment`: for example no `cover`,
 * `images` or `liked`. It can't be handed to code that expects that type.
 */
export type clipMovieMutation = { clipMovie: { __typename?: 'Post'; id: number; description: string | null; status: number | null; review_id: number | null; review_day: number | null; is_ad: boolean | null; created_at: string | null; current_episode: number | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; tag_names: Array<string>; video: { __typename?: 'VideoFile'; id: number; url: string | null; cover: string | null; dynamic_cover: string | null; duration: number | null; width: number | null; height: number | null; isHd: boolean | null; json: unknown | null } | null; collection: { __typename?: 'Collection'; id: number; name: string | null } | null } | null };
/**
 * All are required. The seconds are GraphQL `Int`, so round a player position such as 12.5 before
 * sending, as fractions are refused.
 */
export type clipMovieMutationVariables = { m3u8: string; title: string; movie_id: number; startSeconds: number; endSeconds: number; seriesIndex: number };
/**
 * Rows without `created_at`, unlike the movies of `editorChoiceQuery`, so don't sort a mixed list
 * by that field.
 */
export type categoryMovieQuery = { categoryMovie: { __typename?: 'MoviePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null; producer: string | null; year: string | null; type: string | null; style: string | null; region: string | null; actors: string | null; count_series: number | null; country: string | null; lang: string | null; hits: number | null; score: number | null }> } | null };
/**
 * Every filter is optional, so the unfiltered catalogue is the same query. `region` and `scopes`
 * are enums, the others strings, and even `year` is a string.
 */
export type categoryMovieQueryVariables = { region?: MovieCategory | null; type?: string | null; style?: string | null; country?: string | null; lang?: string | null; first?: number | null; page?: number | null; year?: string | null; scopes?: ScopesType | null };
/**
 * One of four queries on `notifications`, with the type fixed to `GROUP_COMMENT` in the text. The
 * `data_*` fields describe what the notice is about and may each be null.
 */
export type commentNotificationQuery = { notifications: { __typename?: 'NotificationPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'NotificationRecord'; id: number; type: string | null; time_ago: string | null; data_id: number | null; data_type: string | null; data_message: string | null; data_cover: string | null; data_description: string | null; data_url: string | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; followed_status: boolean | null; gender: number | null; age: number | null; introduction: string | null } | null }> } | null };
/**
 * The kind is part of the document, so the tab is chosen by the operation and not by a variable.
 */
export type commentNotificationQueryVariables = { page?: number | null };
/**
 * Fixed to `USER_FOLLOWED`. It has no `data_*` fields, since the row is about the user alone,
 * whose `followed_status` lets the view offer to follow back.
 */
export type followersNotificationsQuery = { notifications: { __typename?: 'NotificationPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'NotificationRecord'; id: number; type: string | null; time_ago: string | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; followed_status: boolean | null; gender: number | null; age: number | null; introduction: string | null } | null }> } | null };
/**
 * As the type argument differs, these pages are cached apart from those of the other notification
 * queries.
 */
export type followersNotificationsQueryVariables = { page?: number | null };
/**
 * Fixed to `GROUP_LIKES`, with the same selection as for comments, so one row component can serve
 * both.
 */
export type likeNotificationsQuery = { notifications: { __typename?: 'NotificationPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'NotificationRecord'; id: number; type: string | null; time_ago: string | null; data_id: number | null; data_type: string | null; data_message: string | null; data_cover: string | null; data_description: string | null; data_url: string | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; followed_status: boolean | null; gender: number | null; age: number | null; introduction: string | null } | null }> } | null };
/**
 * Pages count within the likes and have no relation to those of another tab.
 */
export type likeNotificationsQueryVariables = { page?: number | null };
/**
 * Fixed to `GROUP_OTHERS`. The user is reduced to id, name and avatar, so a row component that
 * shows a follow state can't be reused here without a check.
 */
export type otherNotificationsQuery = { notifications: { __typename?: 'NotificationPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'NotificationRecord'; id: number; type: string | null; time_ago: string | null; data_id: number | null; data_type: string | null; data_message: string | null; data_cover: string | null; data_description: string | null; data_url: string | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null }> } | null };
/**
 * Like the others it has no page size, so that remains with the server.
 */
export type otherNotificationsQueryVariables = { page?: number | null };
/**
 * Read by `useUnreadNotification`, which adds up the six counts and takes null as 0. A counter
 * renamed here has to be renamed in its list too, where `me[name]` would otherwise fail to
 * compile.
 */
export type unreadsQuery = { me: { __typename?: 'User'; id: number; unread_comments: number | null; unread_likes: number | null; unread_follows: number | null; unread_others: number | null; unread_tips: number | null; unread_chat: number | null } | null };
export type unreadsQueryVariables = Record<string, never>;
/**
 * Notices from the field `notices`, with an expiry the client has to check itself if it wants to
 * hide old ones.
 */
export type publicNotificationQuery = { notices: { __typename?: 'NoticePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Notice'; id: number; content: string | null; user: { __typename?: 'User'; id: number; name: string | null; balance: number | null } | null; title: string | null; expires_at: string | null; created_at: string | null; updated_at: string | null; type: string | null }> } | null };
/**
 * No user is given, in contrast to `personalNotificationQuery`.
 */
export type publicNotificationQueryVariables = { page?: number | null };
/**
 * The row is the same as for public notices, so both lists can share a component. The field, and
 * with it the cached list, is a different one.
 */
export type personalNotificationQuery = { personalNotices: { __typename?: 'NoticePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Notice'; id: number; content: string | null; user: { __typename?: 'User'; id: number; name: string | null; balance: number | null } | null; title: string | null; expires_at: string | null; created_at: string | null; updated_at: string | null; type: string | null }> } | null };
/**
 * The user is required, so the query has to wait until the id is known.
 */
export type personalNotificationQueryVariables = { user_id: number; page?: number | null };
/**
 * One notice without the `type` that the two lists select. A view that depends on it must take it
 * from the list.
 */
export type NoticeDetail = { notice: { __typename?: 'Notice'; id: number; content: string | null; user: { __typename?: 'User'; id: number; name: string | null; balance: number | null } | null; title: string | null; expires_at: string | null; created_at: string | null; updated_at: string | null } | null };
/**
 * The id works for notices of either list as far as the type goes, as both have the type `Notice`.
 */
export type NoticeDetailVariables = { id: number };
/**
 * Returns the post with the movie now attached and its collection. By Apollo's default keys the
 * `movie` of a cached post is replaced by this answer.
 */
export type hookMovieMutation = { hookMovie: { __typename?: 'Post'; id: number; description: string | null; cover: string | null; status: number | null; liked: boolean | null; count_likes: number | null; count_comments: number | null; is_ad: boolean | null; created_at: string | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; tag_names: Array<string>; categories: Array<{ __typename?: 'Category'; id: number; name: string | null; logo: string | null }>; collection: { __typename?: 'Collection'; id: number; name: string | null; logo: string | null } | null; video: { __typename?: 'VideoFile'; id: number; url: string | null; cover: string | null; dynamic_cover: string | null; duration: number | null; width: number | null; height: number | null; isHd: boolean | null; json: unknown | null } | null; movie: { __typename?: 'Movie'; id: number; name: string | null; cover: string | null } | null } | null };
/**
 * The movie can be given by its number or by `movie_key`. Both are optional in the document, so
 * the caller has to see to it that one is there.
 */
export type hookMovieMutationVariables = { post_id: number; movie_id?: number | null; movie_key?: string | null };
/**
 * Answers with a post in detail, but without `cover`, `media_type`, `categories`, `movie` or
 * `audio`. `resolveDouyinVideo` takes the same variables and returns the id alone.
 */
export type fastResolverDouyinVideo = { fastResolverDouyinVideo: { __typename?: 'Post'; id: number; spider: { __typename?: 'Spider'; id: number } | null; description: string | null; status: number | null; liked: boolean | null; count_visits: number | null; count_likes: number | null; count_comments: number | null; review_id: number | null; review_day: number | null; is_ad: boolean | null; created_at: string | null; current_episode: number | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; followed_status: boolean | null; gender: number | null; age: number | null; introduction: string | null } | null; tag_names: Array<string>; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; cover: string | null; dynamic_cover: string | null; duration: number | null; width: number | null; height: number | null; isHd: boolean | null } | null; collection: { __typename?: 'Collection'; id: number } | null } | null };
/**
 * The link is required and the accompanying text optional.
 */
export type fastResolverDouyinVideoVariables = { share_link: string; content?: string | null };
/**
 * The full post with its meetup and collections, so a feed can show the new entry at once.
 * `meetup` is null when there is none, while `collections` is a list in any case.
 */
export type createPostContent = { createPostContent: { __typename?: 'Post'; id: number; spider: { __typename?: 'Spider'; id: number } | null; description: string | null; cover: string | null; status: number | null; media_type: string | null; liked: boolean | null; count_visits: number | null; count_likes: number | null; count_comments: number | null; review_id: number | null; review_day: number | null; is_ad: boolean | null; created_at: string | null; current_episode: number | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; followed_status: boolean | null; gender: number | null; age: number | null; introduction: string | null } | null; tag_names: Array<string>; categories: Array<{ __typename?: 'Category'; id: number; name: string | null; logo: string | null }>; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; cover: string | null; dynamic_cover: string | null; duration: number | null; width: number | null; height: number | null; isHd: boolean | null; json: unknown | null } | null; movie: { __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null } | null; audio: { __typename?: 'Audio'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; name: string | null; url: string | null; duration: number | null; duration_ms: number | null; play_time: string | null } | null; meetup: meetupFragment | null; collections: Array<collectionFragment> } | null };
/**
 * `body` is the one required value. Media can be given in several ways: `images`, `video_id`,
 * `qcvod_fileid`, `audio_id` or `share_link`. `video_id` is a number and `qcvod_fileid` a string,
 * so they aren't interchangeable. `tag_names` may contain nulls by its type.
 */
export type createPostContentVariables = { body: string; images?: Array<string> | null; video_id?: number | null; store_id?: number | null; qcvod_fileid?: string | null; tag_names?: Array<string | null> | null; share_link?: string | null; collection_ids?: Array<number> | null; audio_id?: number | null; meetup_id?: number | null };
/**
 * The link that was found and, if there is one, the id of its movie. The rest of the movie needs
 * another query.
 */
export type fastSniffMutation = { fastSniff: { __typename?: 'SniffedLink'; id: number; url: string | null; movie: { __typename?: 'Movie'; id: number } | null } | null };
/**
 * Takes a plain string, so a `URL` object has to be turned into its `href`.
 */
export type fastSniffMutationVariables = { url: string };
/**
 * The id of the resulting post and nothing else, which makes it the lighter partner of
 * `fastResolverDouyinVideo`.
 */
export type resolveDouyinVideo = { resolveDouyinVideo: { __typename?: 'Post'; id: number } | null };
/**
 * Equal to the variables of the fast version, so a caller can switch between them without
 * rebuilding the object.
 */
export type resolveDouyinVideoVariables = { share_link: string; content?: string | null };
/**
 * The deleted article's id. Feeds in the cache still refer to it until they are evicted or
 * refetched.
 */
export type deleteArticleMutation = { deleteArticle: { __typename?: 'Article'; id: number } | null };
/**
 * An article id. Posts have a mutation of their own, and the two kinds of id aren't told apart by
 * their type.
 */
export type deleteArticleMutationVariables = { id: number };
/**
 * As for articles, the answer is just enough to find the cache entry `Post` with this id.
 */
export type deletePostMutation = { deletePost: { __typename?: 'Post'; id: number } | null };
/**
 * The id of a post, required and numeric.
 */
export type deletePostMutationVariables = { id: number };
/**
 * Rows are named `postFragment`, so they lack `collections`. For posts with those,
 * `followPostsQuery` is the one to look at.
 */
export type publicPostsQuery = { publicPosts: { __typename?: 'PostPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<postFragment> } | null };
/**
 * The page is the one input, so there is neither a filter nor a page size to pass.
 */
export type publicPostsQueryVariables = { page?: number | null };
/**
 * The field is `posts`, so read `data.posts` and not `data.userPosts`.
 */
export type userPostsQuery = { posts: { __typename?: 'PostPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<postFragment> } | null };
/**
 * `count` is passed on as given, beside `page` and the same `PostFilter` that the category posts
 * use.
 */
export type userPostsQueryVariables = { user_id: number; filter?: PostFilter | null; page?: number | null; count?: number | null };
/**
 * The id in the answer is that of a `NotLikeRecord`. The blocked article isn't returned, so the
 * caller has to hide it from the open list.
 */
export type addArticleBlockMutation = { addArticleBlock: { __typename?: 'NotLikeRecord'; id: number } | null };
/**
 * The id goes to `addArticleBlock`, so it is read as an article there.
 */
export type addArticleBlockMutationVariables = { id: number };
/**
 * Returns the id of the report, which gives the caller a sign of success when it isn't null.
 */
export type createReportMutation = { createReport: { __typename?: 'ReportRecord'; id: number } | null };
/**
 * `type` says what kind of thing the id names. It is optional in the document, so leaving it out
 * is not a type error.
 */
export type createReportMutationVariables = { id: number; reason?: string | null; type?: ReportType | null };
/**
 * The same answer type as for articles, so one handler can treat both cases.
 */
export type addPostBlockMutation = { addPostBlock: { __typename?: 'NotLikeRecord'; id: number } | null };
/**
 * A post id; the field decides how the number is understood, not the variable.
 */
export type addPostBlockMutationVariables = { id: number };
/**
 * The third of the blocking mutations, for issues, which again yields a `NotLikeRecord`.
 */
export type addIssueBlockMutation = { addIssueBlock: { __typename?: 'NotLikeRecord'; id: number } | null };
/**
 * An issue id under the name `id`, where `deleteIssueMutation` says `issue_id`.
 */
export type addIssueBlockMutationVariables = { id: number };
/**
 * A boolean without the amount, so balances have to be read again to show what was gained.
 */
export type newUserRewordMutation = { newUserReword: boolean | null };
/**
 * `rewardType` is passed on as the argument `type`.
 */
export type newUserRewordMutationVariables = { rewardType: RewardType };
/**
 * Easily confused with `TaskRewardMutation`, which differs in the first letter. This one calls
 * `taskReward` and has no contribution fields; the other calls `rewardTask`. Take care with
 * completion in the editor.
 */
export type taskRewardMutation = { taskReward: { __typename?: 'TaskRecord'; id: number; reward_info: { __typename?: 'RewardInfo'; gold: number | null; ticket: number | null; gold_high: number | null; ticket_high: number | null } | null } | null };
/**
 * The id is an `Int` here, so a string is refused, whereas `TaskRewardMutation` accepts both.
 */
export type taskRewardMutationVariables = { id: number; high?: boolean | null };
/**
 * The result is under `reward`. It has no id and doesn't include the user's new balance, so cached
 * totals stay as they were.
 */
export type UserRewardMutation = { reward: { __typename?: 'RewardInfo'; gold: number | null; ticket: number | null } | null };
/**
 * The reason is an enum and optional in the document.
 */
export type UserRewardMutationVariables = { reason?: RewardEnum | null };
/**
 * Tells the gold alone, unlike `UserRewardMutation`, which gives the tickets as well.
 */
export type VideoPlayRewardMutation = { videoPlayReward: { __typename?: 'RewardInfo'; gold: number | null } | null };
/**
 * The details of the playback travel in one input object, which may be null by its type.
 */
export type VideoPlayRewardMutationVariables = { input?: videoPlayReport | null };
/**
 * A yes, a no or null, so decide what null means before treating it as "not yet rewarded".
 */
export type hasReward = { hasReward: boolean | null };
/**
 * `remark` is a `RewardEnum`, not free text, and names the reward that is being checked.
 */
export type hasRewardVariables = { user_id: number; remark: RewardEnum };
/**
 * Shares the field `searchPosts` with `searchPostQuery` but can be limited to a collection, gives
 * the `total` and adds the collections to each post.
 */
export type searchCollectionPostQuery = { searchPosts: { __typename?: 'PostPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean; total: number }; data: Array<{ __typename?: 'Post'; id: number; spider: { __typename?: 'Spider'; id: number } | null; description: string | null; cover: string | null; status: number | null; media_type: string | null; liked: boolean | null; count_visits: number | null; count_likes: number | null; count_comments: number | null; review_id: number | null; review_day: number | null; is_ad: boolean | null; created_at: string | null; current_episode: number | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; followed_status: boolean | null; gender: number | null; age: number | null; introduction: string | null } | null; tag_names: Array<string>; categories: Array<{ __typename?: 'Category'; id: number; name: string | null; logo: string | null }>; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; cover: string | null; dynamic_cover: string | null; duration: number | null; width: number | null; height: number | null; isHd: boolean | null; json: unknown | null } | null; movie: { __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null } | null; audio: { __typename?: 'Audio'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; name: string | null; url: string | null; duration: number | null; duration_ms: number | null; play_time: string | null } | null; collections: Array<collectionFragment> }> } | null };
/**
 * Without `collection_id` the same document searches without that limit.
 */
export type searchCollectionPostQueryVariables = { query: string; page?: number | null; collection_id?: number | null };
/**
 * Has `type` and `status` besides the usual fields, but no movie, and the owner comes without an
 * avatar. The rows are therefore not `collectionFragment` objects.
 */
export type searchCollectionsQuery = { searchCollections: { __typename?: 'CollectionPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Collection'; id: number; logo: string | null; name: string | null; description: string | null; count_articles: number | null; count_follows: number | null; count_posts: number | null; count_views: number | null; updated_to_episode: number | null; followed: boolean | null; type: string | null; status: number | null; user: { __typename?: 'User'; id: number; name: string | null } | null }> } | null };
/**
 * The search text is required, so hold the query back with `skip` while the field is empty.
 */
export type searchCollectionsQueryVariables = { query: string; page?: number | null };
/**
 * The rows are plain `postFragment` objects, without collections and without a total.
 */
export type searchPostQuery = { searchPosts: { __typename?: 'PostPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<postFragment> } | null };
/**
 * The type, a tag and an author can narrow the search in any combination, as the document makes
 * each of them optional.
 */
export type searchPostQueryVariables = { query: string; page?: number | null; type?: PostType | null; tag_id?: number | null; user_id?: number | null };
/**
 * A list of plain strings. `usePreloadData` loads it with the type `SEARCH`, and by Apollo's
 * default field keys a later query finds it in the cache when it sends the same type.
 */
export type searchHotKeywordsQuery = { searchHotKeywords: Array<string> | null };
/**
 * Another type, or none, makes another cache entry, so the preloaded words serve only the matching
 * call.
 */
export type searchHotKeywordsQueryVariables = { type?: HotKeywordType | null };
/**
 * A string or null, so check it before handing it to a download.
 */
export type downloadVideoMutation = { downloadVideo: string | null };
/**
 * The id of the video, which in a post is `video.id` and not the id of the post.
 */
export type downloadVideoMutationVariables = { video_id: number };
/**
 * Reads the same field and gives the same string as `shareCollectionQuery`. The two differ in the
 * variable, which is `collection_id` here and `id` there.
 */
export type shareCollectionMutation = { shareCollection: string | null };
/**
 * Passed on under its own name, so no renaming takes place in the text.
 */
export type shareCollectionMutationVariables = { collection_id: number };
/**
 * The text to share comes ready from the server as one string, without the collection itself.
 */
export type shareCollectionQuery = { shareCollection: string | null };
/**
 * `id` is handed on as the argument `collection_id`.
 */
export type shareCollectionQueryVariables = { id: number };
/**
 * The counterpart for posts, again one string that may be null.
 */
export type sharePostQuery = { sharePost: string | null };
/**
 * The id is declared as `ID`, so a string is accepted here, while the collection and article
 * versions take numbers.
 */
export type sharePostQueryVariables = { id: number | string };
/**
 * The field behind it is `shareRecipe`, so the result has to be read from `data.shareRecipe`.
 */
export type shareArticleQuery = { shareRecipe: string | null };
/**
 * An article's number, passed to that field as `id`.
 */
export type shareArticleQueryVariables = { id: number };
/**
 * Each stick leads to an editor's choice with activities and a page of movies, so the answer is
 * deep. An activity points to its target by `activityable_type` and `activityable_id` together.
 * The sticks come without a `paginatorInfo`; the one that is there belongs to the movies.
 */
export type sticksQuery = { sticks: { __typename?: 'StickPaginator'; data: Array<{ __typename?: 'Stick'; id: number; cover: string | null; place: string | null; editorChoice: { __typename?: 'EditorChoice'; id: number; title: string | null; summary: string | null; activities: { __typename?: 'EditorActivityPaginator'; data: Array<{ __typename?: 'EditorActivity'; id: number; title: string | null; movie: { __typename?: 'Movie'; id: number; movie_key: string | null } | null; activityable_type: string | null; activityable_id: number | null; image_url: string | null }> }; editor: { __typename?: 'User'; id: number; age: number | null; name: string | null; avatar: string | null } | null; movies: { __typename?: 'MoviePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null; producer: string | null; year: string | null; type: string | null; style: string | null; region: string | null; actors: string | null; count_series: number | null; country: string | null; lang: string | null; hits: number | null; score: number | null; created_at: string | null }> } } | null }> } | null };
/**
 * `page` goes to the movies inside the choices, not to the sticks. `place` alone selects those.
 */
export type sticksQueryVariables = { place?: string | null; page?: number | null };
/**
 * A single stick for paging through its movies. Its activities lack the `activityable_type` that
 * `sticksQuery` selects, so where the target's kind matters, use the list.
 */
export type stickQuery = { stick: { __typename?: 'Stick'; id: number; cover: string | null; place: string | null; editorChoice: { __typename?: 'EditorChoice'; id: number; title: string | null; summary: string | null; editor: { __typename?: 'User'; id: number; age: number | null; name: string | null; avatar: string | null } | null; activities: { __typename?: 'EditorActivityPaginator'; data: Array<{ __typename?: 'EditorActivity'; id: number; title: string | null; movie: { __typename?: 'Movie'; id: number; movie_key: string | null } | null; activityable_id: number | null; image_url: string | null }> }; movies: { __typename?: 'MoviePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'Movie'; id: number; name: string | null; introduction: string | null; cover: string | null; producer: string | null; year: string | null; type: string | null; style: string | null; region: string | null; actors: string | null; count_series: number | null; country: string | null; lang: string | null; hits: number | null; score: number | null; created_at: string | null }> } } | null } | null };
/**
 * `id` stays the same while `page` moves through the nested movies.
 */
export type stickQueryVariables = { id: number; page?: number | null };
/**
 * An array of names for the `place` of `sticksQuery`. The entries have no id and the name may be
 * null.
 */
export type stickPlacesQuery = { stickPlaces: Array<{ __typename?: 'StickPlace'; name: string | null }> | null };
export type stickPlacesQueryVariables = Record<string, never>;
/**
 * The filter `HOT` is fixed in the text. No `paginatorInfo` is selected, so an empty page is the
 * one sign that the list has ended.
 */
export type HotTagQuery = { tags: { __typename?: 'TagPaginator'; data: Array<{ __typename?: 'Tag'; id: number; name: string | null; count_plays: number | null; count_posts: number | null; count_views: number | null }> } | null };
/**
 * The page can be turned, but the choice of hot tags can't be changed through a variable.
 */
export type HotTagQueryVariables = { page?: number | null };
/**
 * The tag with its counts and a page of posts. `count_posts` belongs to the tag, and `total` in
 * the paginator to the posts that match the given arguments.
 */
export type tagPostsQuery = { tag: { __typename?: 'Tag'; id: number; name: string | null; count_posts: number | null; count_plays: number | null; count_views: number | null; posts: { __typename?: 'PostPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; total: number; currentPage: number; lastPage: number; hasMorePages: boolean }; data: Array<postFragment> } } | null };
/**
 * `tag_id` becomes the `id` of the tag. The other three go to its posts.
 */
export type tagPostsQueryVariables = { tag_id: number; page?: number | null; order?: PostOrderEnum | null; visibility?: TagVisibilityEnum | null };
/**
 * The user is selected without an id, so by Apollo's default keys the tags aren't merged into the
 * cached user.
 */
export type userTags = { user: { __typename?: 'User'; tags: { __typename?: 'TagPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; total: number; count: number }; data: Array<{ __typename?: 'Tag'; id: number; name: string | null }> } } | null };
/**
 * `id` is the user and `page` moves through the tags.
 */
export type userTagsVariables = { id: number; page?: number | null };
export type tagQuery = unknown;
export type tagQueryVariables = { id: number };
/**
 * Groups of categories, each with its list of id and name. The groups have the type `CategoryTag`,
 * so their ids don't clash with those of categories in the cache.
 */
export type tagsCategoryQuery = { tagsCategory: { __typename?: 'CategoryTagPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'CategoryTag'; id: number; name: string | null; categories: Array<{ __typename?: 'Category'; id: number; name: string | null }> }> } | null };
/**
 * The type is a bare number here and required, not an enum as in most other queries, so the
 * compiler can't catch a wrong value.
 */
export type tagsCategoryQueryVariables = { type: number; page?: number | null };
/**
 * The calendar has no id and is cached under the query. Each day brings its own date and state,
 * while `today_checked` saves looking for today in the list.
 */
export type CheckInsQuery = { checkIns: { __typename?: 'CheckInCalendar'; today_checked: boolean | null; keep_checkin_days: number | null; checks: Array<{ __typename?: 'CheckIn'; year: number | null; date: string | null; created_at: string | null; checked: boolean | null; gold_reward: number | null; reward_rate: number | null }> } | null };
/**
 * How many days to show, optional, so the server has a say in the length of `checks`.
 */
export type CheckInsQueryVariables = { days?: number | null };
/**
 * The field behind it is `clickFeedAD2`, so the amount is found under that name in the answer.
 */
export type clickFeedAD = { clickFeedAD2: { __typename?: 'AdClick'; amount: number | null; message: string | null } | null };
export type clickFeedADVariables = Record<string, never>;
/**
 * The field here is `clickAD`. In contrast to the feed version the click has an id and a time.
 */
export type clickVideoAD = { clickAD: { __typename?: 'AdClick'; id: number; created_at: string | null; amount: number | null; message: string | null } | null };
export type clickVideoADVariables = Record<string, never>;
/**
 * The id may be null, unlike the ids of most other objects, so don't use it as a key without a
 * check. An open `CheckInsQuery` isn't refreshed by this answer.
 */
export type CreateCheckInMutation = { createCheckIn: { __typename?: 'CheckIn'; id: number | null; gold_reward: number | null; keep_checkin_days: number | null } | null };
export type CreateCheckInMutationVariables = Record<string, never>;
/**
 * The task after the submission, with fresh status and progress. It lacks `icon`, `group`,
 * `resolve` and `collection`, which a cached task keeps by Apollo's default merging.
 */
export type highPraiseTaskMutation = { highPraiseTask: { __typename?: 'TaskRecord'; id: number; name: string | null; review_flow: { __typename?: 'ReviewFlow'; id: number; name: string | null } | null; next_reward_video_time: number | null; assignment_status: number | null; assignment_progress: number | null; progress_details: string | null; type: string | null; details: string | null; reward_info: { __typename?: 'RewardInfo'; gold: number | null; ticket: number | null; contribute: number | null } | null } | null };
/**
 * Account and images are required, and the list may not contain nulls. `info` and `user_id` may be
 * left out.
 */
export type highPraiseTaskMutationVariables = { user_id?: number | null; account: string; images: Array<string>; info?: string | null };
/**
 * The type `All` is fixed in the text, and the answer is an array without pages.
 * `visitDuration.ts` fetches it again after each reported visit, because the progress of a task
 * may have changed.
 */
export type tasksQuery = { tasks: Array<{ __typename?: 'TaskRecord'; id: number; name: string | null; icon: string | null; group: string | null; review_flow: { __typename?: 'ReviewFlow'; id: number; name: string | null } | null; assignment_status: number | null; assignment_progress: number | null; progress_details: string | null; next_reward_video_time: number | null; type: string | null; details: string | null; reward_info: { __typename?: 'RewardInfo'; gold: number | null; ticket: number | null; contribute: number | null } | null; resolve: { __typename?: 'TaskResolve'; submit_name: string | null } | null; collection: { __typename?: 'Collection'; id: number; logo: string | null; name: string | null; description: string | null; count_articles: number | null; count_follows: number | null; count_posts: number | null; count_views: number | null; updated_to_episode: number | null; followed: boolean | null; type: string | null; status: number | null; user: { __typename?: 'User'; id: number; name: string | null } | null } | null }> | null };
export type tasksQueryVariables = Record<string, never>;
/**
 * The visit as recorded. The tasks aren't part of it, which is why the hook that sends it names
 * `tasksQuery` for refetching.
 */
export type addVisitWithDurationMutation = { addVisitWithDuration: { __typename?: 'Visit'; id: number; duration: number | null } | null };
/**
 * `visitDuration.ts` builds its `Visit` type from this one without `duration`. When `visited_type`
 * is left out the document uses `COLLECTION`, while an explicit null is sent as null. Durations
 * are whole numbers, since the server type is `Int`.
 */
export type addVisitWithDurationMutationVariables = { visited_id: number; visited_type?: VisitType | null; duration?: number | null };
/**
 * Stands in the `task` texts, and `operationGroups.ts` adds the same text to the `reward` group,
 * so both groups offer it.
 */
export type hasNewUserReward = { hasNewUserReward: boolean | null };
/**
 * The user has to be known, so the question can't be asked before sign-in provides an id.
 */
export type hasNewUserRewardVariables = { user_id: number };
/**
 * Just the id of the recorded event, so callers can ignore the answer apart from errors.
 */
export type yinliuMdr = { yinliuMdr: { __typename?: 'TrackEvent'; id: number } | null };
/**
 * The kind of event is an optional enum.
 */
export type yinliuMdrVariables = { type?: MDRType | null };
/**
 * The version with contributions, normal and high, from the field `rewardTask`. Compare
 * `taskRewardMutation`, which is spelt with a small t and reads another field.
 */
export type TaskRewardMutation = { rewardTask: { __typename?: 'TaskRecord'; id: number; reward_info: { __typename?: 'RewardInfo'; gold: number | null; ticket: number | null; contribute: number | null; gold_high: number | null; ticket_high: number | null; contribute_high: number | null } | null } | null };
/**
 * The id is an `ID`, so the string form is accepted as well. `high` is optional.
 */
export type TaskRewardMutationVariables = { id: number | string; high?: boolean | null };
/**
 * A record of its own with a numeric status, not the user, so `id` here is no user id.
 */
export type LuckyUserQuery = { luckyUser: { __typename?: 'LuckyUser'; id: number; status: number | null } | null };
/**
 * The id of the user to look up goes in, and the record's own id comes out.
 */
export type LuckyUserQueryVariables = { user_id: number };
/**
 * The signed-in user with the fields of `signInFragment`, though spelt out in the query's text.
 * The root field is `me`, which `unreadsQuery` and `WithdrawInfoQuery` read too, so by Apollo's
 * default keys the three add to one cached user when the id is the same.
 */
export type meMetaQuery = { me: { __typename?: 'User'; token: string | null; uuid: string | null; id: number; age: number | null; name: string | null; avatar: string | null; gender: number | null; gender_msg: string | null; birthday_msg: string | null; introduction: string | null; background: string | null; count_likes: number | null; count_articles: number | null; count_posts: number | null; count_followers: number | null; count_followings: number | null; count_favorites: number | null; followed_status: boolean | null; parent_id: number | null; role: string | null; inviter: { __typename?: 'User'; id: number; name: string | null } | null; vestAccounts: Array<{ __typename?: 'User'; id: number; name: string | null; avatar: string | null; uuid: string | null; token: string | null }>; masterAccount: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; uuid: string | null; token: string | null } | null; staffAccounts: Array<{ __typename?: 'User'; id: number; name: string | null; avatar: string | null; parent_id: number | null }>; wallet: walletFragment | null; gold: number | null; ticket: number | null; balance: number | null; exchangeRate: number | null; total_contributes: number | null; today_contributes: number | null; phone: string | null; title_phone: string | null } | null };
export type meMetaQueryVariables = Record<string, never>;
/**
 * The page is fixed to 1 in the text, so further blocked users can't be reached through this query
 * even if `hasMorePages` is true.
 */
export type showUserBlockQuery = { showUserBlock: { __typename?: 'UserPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'User'; id: number; name: string | null; avatar: string | null; introduction: string | null; count_likes: number | null; count_articles: number | null; followed_status: boolean | null }> } | null };
/**
 * The user whose block list is shown, not the one who is blocked.
 */
export type showUserBlockQueryVariables = { user_id: number };
/**
 * Another user's profile, with wallet and phone, but without the `token`, `uuid` and gold that
 * `meMetaQuery` selects at the top level.
 */
export type userQuery = { user: { __typename?: 'User'; id: number; age: number | null; name: string | null; avatar: string | null; gender: number | null; gender_msg: string | null; birthday_msg: string | null; introduction: string | null; background: string | null; count_likes: number | null; count_articles: number | null; count_posts: number | null; count_followers: number | null; count_followings: number | null; count_favorites: number | null; followed_status: boolean | null; parent_id: number | null; role: string | null; inviter: { __typename?: 'User'; id: number; name: string | null } | null; vestAccounts: Array<{ __typename?: 'User'; id: number; name: string | null; avatar: string | null; uuid: string | null; token: string | null }>; masterAccount: { __typename?: 'User'; id: number; name: string | null; avatar: string | null; uuid: string | null; token: string | null } | null; staffAccounts: Array<{ __typename?: 'User'; id: number; name: string | null; avatar: string | null; parent_id: number | null }>; wallet: walletFragment | null; phone: string | null } | null };
/**
 * Changing the id gives another cache entry, so a profile screen can be reused for several users.
 */
export type userQueryVariables = { id: number };
/**
 * Returns the blocked user's id or null. The list of `showUserBlockQuery` isn't updated by it.
 */
export type addUserBlockMutation = { addUserBlock: { __typename?: 'User'; id: number } | null };
/**
 * The id of the user to block.
 */
export type addUserBlockMutationVariables = { id: number };
/**
 * A boolean, where blocking returns a user, so the two answers need different checks.
 */
export type removeUserBlockMutation = { removeUserBlock: boolean | null };
/**
 * The same variable as for blocking, although the answers differ.
 */
export type removeUserBlockMutationVariables = { id: number };
/**
 * The field is `updateUserInfo`, shared with the two mutations below. By Apollo's default keys the
 * selected fields are merged into the cached user. The avatar isn't among them.
 */
export type updateUserProfileMutation = { updateUserInfo: { __typename?: 'User'; id: number; name: string | null; gender: number | null; birthday_msg: string | null; introduction: string | null; phone: string | null } | null };
/**
 * `data` is passed on as the argument `input`. The birthday mutation names its variable `input`
 * right away.
 */
export type updateUserProfileMutationVariables = { id: number; data: updateUserInfo };
/**
 * No id is selected, so by Apollo's default keys the new birthday isn't merged into the cached
 * user. Take it from the answer.
 */
export type updateUserBirthday = { updateUserInfo: { __typename?: 'User'; birthday_msg: string | null } | null };
/**
 * The same input type as for the profile, so nothing but the selection limits this operation to
 * the birthday.
 */
export type updateUserBirthdayVariables = { id: number; input: updateUserInfo };
/**
 * Has an id, so unlike the birthday version it does reach the cached user by default.
 */
export type updateUserGender = { updateUserInfo: { __typename?: 'User'; id: number; name: string | null; gender: number | null; introduction: string | null } | null };
/**
 * The gender goes in as a string and comes back as a number. The text wraps it in the input
 * object, so callers pass the bare value.
 */
export type updateUserGenderVariables = { id: number; gender: string };
/**
 * Visits of the kind `articles`. The video is selected differently from `articleFragment`: its
 * size lies in `info` and the picture in `cover_url`, so the shared video code needs an adapter
 * here.
 */
export type userVisitedArticlesQuery = { visits: { __typename?: 'VisitPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Visit'; id: number; article: { __typename?: 'Article'; id: number; type: string | null; title: string | null; body: string | null; description: string | null; time_ago: string | null; cover: string | null; hits: number | null; count_likes: number | null; count_replies: number | null; count_comments: number | null; count_tips: number | null; liked: boolean | null; answered_status: number | null; question_reward: number | null; user: { __typename?: 'User'; avatar: string | null; name: string | null; id: number } | null; category: { __typename?: 'Category'; id: number; name: string | null; logo: string | null } | null; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; duration: number | null; info: { __typename?: 'VideoInfo'; width: number | null; height: number | null; rotate: number | null; covers: Array<string> } | null; cover_url: string | null } | null } | null }> } | null };
/**
 * Pages through the visits of one user, with the kind fixed by the document.
 */
export type userVisitedArticlesQueryVariables = { user_id: number; page?: number | null };
/**
 * Visits to diagrams. Of the episodes just the total is read, at `episodes.paginatorInfo.total`,
 * without loading any of them.
 */
export type userVisitedDiagramsQuery = { visits: { __typename?: 'VisitPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Visit'; id: number; diagram: { __typename?: 'Diagram'; id: number; description: string | null; title: string | null; cover: string | null; content: string | null; poster: string | null; count_visits: number | null; episodes: { __typename?: 'DiagramEpisodePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; total: number } }; user: { __typename?: 'User'; id: number; avatar: string | null; name: string | null } | null } | null }> } | null };
/**
 * The same shape as for the other visit queries, so one screen can pass the same object to each.
 */
export type userVisitedDiagramsQueryVariables = { user_id: number; page?: number | null };
/**
 * Visits of the kind `posts`, with a selection of its own: `content` is added and the video has
 * `info` and `cover_url` where `postFragment` has width, height and cover.
 */
export type userVisitedPostsQuery = { visits: { __typename?: 'VisitPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'Visit'; id: number; post: { __typename?: 'Post'; id: number; content: string | null; description: string | null; status: number | null; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; images: Array<{ __typename?: 'Image'; id: number; url: string | null; width: number | null; height: number | null }>; video: { __typename?: 'VideoFile'; id: number; url: string | null; duration: number | null; info: { __typename?: 'VideoInfo'; width: number | null; height: number | null; rotate: number | null; covers: Array<string> } | null; cover_url: string | null } | null; spider: { __typename?: 'Spider'; id: number } | null; categories: Array<{ __typename?: 'Category'; id: number; name: string | null; logo: string | null }>; collections: Array<{ __typename?: 'Collection'; id: number; name: string | null; description: string | null; logo: string | null }>; current_episode: number | null; liked: boolean | null; count_likes: number | null; count_comments: number | null; count_visits: number | null; review_id: number | null; review_day: number | null; is_ad: boolean | null; created_at: string | null } | null }> } | null };
/**
 * The user is required in the document and isn't taken from the session.
 */
export type userVisitedPostsQueryVariables = { user_id: number; page?: number | null };
/**
 * A boolean. The three lists of visits stay in the cache until they are evicted or fetched again.
 */
export type cleanMyVisitsMutation = { cleanMyVisits: boolean | null };
export type cleanMyVisitsMutationVariables = Record<string, never>;
/**
 * The binding has no id but tells which account was bound and the name of its user.
 */
export type bindOAuth = { bindOAuth: { __typename?: 'OAuthBinding'; oauth_id: string | null; oauth_type: string | null; user: { __typename?: 'User'; name: string | null } | null } | null };
/**
 * The data for the binding goes in one input object. `OAuthBindMutation` in the `withdraw` group
 * takes a code and a type instead.
 */
export type bindOAuthVariables = { input?: bindOAuthInput | null };
/**
 * The id and time of the new withdrawal. Its status needs `withdrawDetailQuery`, and the wallet's
 * balance has to be read again.
 */
export type createWithdrawMutation = { createWithdraw: { __typename?: 'WithdrawRecord'; id: number; created_at: string | null } | null };
/**
 * The amount is a `Float`, so fractions are allowed, unlike in `goldToBalanceMutation`. The
 * platform is optional here.
 */
export type createWithdrawMutationVariables = { amount: number; platform?: Platform | null; useWithdrawBadges?: boolean | null };
/**
 * `usePreloadData` reads it with `network-only`, so the choices come fresh from the server even
 * when a copy is cached. The entries have no id.
 */
export type getWithdrawAmountList = { getWithdrawAmountList: Array<{ __typename?: 'WithdrawInfo'; tips: string | null; amount: number | null; description: string | null }> | null };
export type getWithdrawAmountListVariables = Record<string, never>;
/**
 * The text orders by `id` descending, so the record with the highest id comes first. Rows contain
 * the balance beside the change.
 */
export type goldsHistoryQuery = { golds: { __typename?: 'GoldPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'GoldRecord'; balance: number | null; gold: number | null; remark: string | null; created_at: string | null; time_ago: string | null }> } | null };
/**
 * The order can't be changed from outside, just the user and the page.
 */
export type goldsHistoryQueryVariables = { user_id: number; page?: number | null };
/**
 * The field answers with a `VerificationCode` record and may be null, so check it before moving to
 * the next step of a form.
 */
export type sendVerifyCodeMutation = { sendVerifyCode: { __typename?: 'VerificationCode'; id: number; code: string | null; channel: string | null } | null };
/**
 * `action` is required here, whereas `retrievePasswordMutation` leaves it optional. Both use the
 * type `verifyType`.
 */
export type sendVerifyCodeMutationVariables = { phone: string; action: verifyType };
/**
 * The wallet after the change. `platforms` isn't selected, so by Apollo's default merging its
 * cached value stays.
 */
export type setWalletPaymentInfoMutation = { setWalletPaymentInfo: { __typename?: 'Wallet'; id: number; type: string | null; balance: number | null; pay_account: string | null; real_name: string | null; total_withdraw_amount: number | null; available_balance: number | null; today_withdraw_left: number | null } | null };
/**
 * The payment details form one required input object.
 */
export type setWalletPaymentInfoMutationVariables = { input: walletInput };
/**
 * Withdrawals of one wallet, without `biz_no`, which the detail query adds.
 */
export type userWithdraws = { withdraws: { __typename?: 'WithdrawPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'WithdrawRecord'; id: number; status: number | null; amount: number | null; remark: string | null; trade_no: string | null; to_account: string | null; to_platform: string | null; created_at: string | null }> } | null };
/**
 * Needs the id of the wallet, not of the user. It is found at `wallet.id` of the profile queries.
 */
export type userWithdrawsVariables = { wallet_id: number; page?: number | null };
/**
 * The list row plus `biz_no`. By Apollo's default keys opening the detail also refreshes the
 * status shown in a cached list.
 */
export type withdrawDetailQuery = { withdraw: { __typename?: 'WithdrawRecord'; id: number; status: number | null; amount: number | null; remark: string | null; trade_no: string | null; to_account: string | null; to_platform: string | null; created_at: string | null; biz_no: string | null } | null };
/**
 * The id of a withdrawal, as given by the create mutations and the lists.
 */
export type withdrawDetailQueryVariables = { id: number };
/**
 * Unlike `createWithdrawMutation` it answers with the whole withdrawal, status included, so there
 * is no need to read the detail afterwards.
 */
export type createWithdrawReward = { createWithdrawReward: { __typename?: 'WithdrawRecord'; id: number; status: number | null; amount: number | null; remark: string | null; biz_no: string | null; trade_no: string | null; to_account: string | null; to_platform: string | null; created_at: string | null } | null };
/**
 * The platform is required here and there is no `useWithdrawBadges`, so the variables of
 * `createWithdrawMutation` don't simply fit.
 */
export type createWithdrawRewardVariables = { amount: number; platform: Platform };
/**
 * A recharge has a title and a payer besides its number, amount and status. Times are strings.
 */
export type rechargesQuery = { recharges: { __typename?: 'RechargePaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'Recharge'; id: number; user: { __typename?: 'User'; id: number; name: string | null; avatar: string | null } | null; title: string | null; trade_no: string | null; status: number | null; amount: number | null; platform: string | null; created_at: string | null; updated_at: string | null }> } | null };
/**
 * Lists by user, whereas the withdrawals above go by wallet.
 */
export type rechargesQueryVariables = { user_id: number; page?: number | null };
/**
 * A mutation although its name says get, so Apollo doesn't answer it from the cache. There is a
 * field for each of the two platforms, and either may be null.
 */
export type getRechargeSignature = { getRechargeSignature: { __typename?: 'RechargeSignature'; ALIPAY: string | null; WECHAT: string | null; trade_no: string | null } | null };
/**
 * The platform is a `TradingPlatform`, a different enum from the `Platform` used for withdrawals.
 */
export type getRechargeSignatureVariables = { amount: number; platform?: TradingPlatform | null };
/**
 * The movements with the balance and the wallet they belong to. The rows have no id, so a list
 * needs another key, and by default they are cached inside the page.
 */
export type transactionDetailsQuery = { transactionDetails: { __typename?: 'TransactionDetailPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'TransactionDetail'; type: string | null; amount: number | null; balance: number | null; remark: string | null; wallet: { __typename?: 'Wallet'; id: number; type: string | null; balance: number | null; pay_account: string | null; real_name: string | null; total_withdraw_amount: number | null; available_balance: number | null; today_withdraw_left: number | null } | null; status: number | null; created_at: string | null }> } | null };
/**
 * `type` is a `WithdrawType` and optional, so leaving it out doesn't narrow the list.
 */
export type transactionDetailsQueryVariables = { user_id: number; page?: number | null; type?: WithdrawType | null };
/**
 * The answer stands under `center_wallet` and joins the totals with a page of withdrawals. The
 * `center_` fields exist on the same `Wallet` type, so by Apollo's default keys they are added to
 * the cached wallet of that id.
 */
export type incomeQuery = { center_wallet: { __typename?: 'Wallet'; id: number; type: string | null; balance: number | null; total_withdraw_amount: number | null; center_total_withdraw: number | null; center_pending_settlement_income: number | null; center_yesterday_income: number | null; withdraws: { __typename?: 'WithdrawPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; total: number; hasMorePages: boolean; currentPage: number }; data: Array<{ __typename?: 'WithdrawRecord'; id: number; status: number | null; amount: number | null; remark: string | null; trade_no: string | null; to_account: string | null; to_platform: string | null; created_at: string | null; biz_no: string | null }> } } | null };
/**
 * The page belongs to the nested withdrawals; the totals come again with every page.
 */
export type incomeQueryVariables = { page?: number | null };
/**
 * The same withdrawals without the totals and without `biz_no`, for a view that shows the list
 * alone.
 */
export type centerWithdraws = { center_withdraws: { __typename?: 'WithdrawPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'WithdrawRecord'; id: number; status: number | null; amount: number | null; remark: string | null; trade_no: string | null; to_account: string | null; to_platform: string | null; created_at: string | null }> } | null };
/**
 * No wallet is named, in contrast to `userWithdraws`.
 */
export type centerWithdrawsVariables = { page?: number | null };
/**
 * The same small answer as `createWithdrawMutation`, under the field `center_createWithdraw`.
 */
export type createCenterWithdrawMutation = { center_createWithdraw: { __typename?: 'WithdrawRecord'; id: number; created_at: string | null } | null };
/**
 * Equal to the variables of the ordinary withdrawal, so one form can send either of the two.
 */
export type createCenterWithdrawMutationVariables = { amount: number; platform?: Platform | null; useWithdrawBadges?: boolean | null };
/**
 * Both sides of a transaction are given, and either may be null. The rows have ids, unlike those
 * of `transactionDetailsQuery`.
 */
export type transactionsQuery = { center_transactions: { __typename?: 'CenterTransactionPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'CenterTransaction'; id: number; type: string | null; remark: string | null; status: number | null; amount: number | null; balance: number | null; fromUser: { __typename?: 'User'; id: number; name: string | null } | null; toUser: { __typename?: 'User'; id: number; name: string | null } | null; created_at: string | null; updated_at: string | null }> } | null };
/**
 * The page is all that can be set, with neither a user nor a type.
 */
export type transactionsQueryVariables = { page?: number | null };
/**
 * The field is `goldToMoney`, and its boolean contains no new balance, so gold and wallet must be
 * read again.
 */
export type goldToBalanceMutation = { goldToMoney: boolean | null };
/**
 * `gold` goes out as `amount`. It is an `Int`, so a fraction is refused.
 */
export type goldToBalanceMutationVariables = { gold?: number | null };
/**
 * What a withdrawal screen needs, read from `me` in one go: contributions, limits, the wallet's
 * bound platforms and two lists of offers with the same fields. The platforms stand under
 * `bind_platforms` here, not `platforms`, and include `qq`. In the text the operation is called
 * `withdrawInfoQuery` with a small w.
 */
export type WithdrawInfoQuery = { me: { __typename?: 'User'; id: number; gold: number | null; ticket: number | null; profile: { __typename?: 'UserProfile'; id: number; total_contributes: number | null; answers_count: number | null } | null; today_contributes: number | null; week_contributes: number | null; today_new_questions_count: number | null; today_left_questions_count: number | null; exchange_rate: number | null; wallet: { __typename?: 'Wallet'; id: number; pay_account: string | null; pay_info_change_count: number | null; total_withdraw_amount: number | null; bind_platforms: { __typename?: 'Platforms'; alipay: string | null; wechat: string | null; qq: string | null } | null } | null; withdrawToOptions: Array<string>; withdrawInfo: Array<{ __typename?: 'WithdrawInfo'; tips: string | null; amount: number | null; description: string | null; fontColor: string | null; bgColor: string | null; disable: boolean | null; rule: string | null; leftTime: number | null; needContributes: number | null; platform: string | null; type: string | null }>; inviteWithdrawInfo: Array<{ __typename?: 'WithdrawInfo'; tips: string | null; amount: number | null; description: string | null; fontColor: string | null; bgColor: string | null; disable: boolean | null; rule: string | null; leftTime: number | null; needContributes: number | null; platform: string | null; type: string | null }>; auto_uuid_user: boolean | null } | null };
/**
 * `refetch` is a number handed to the field `me`. As an argument it is part of Apollo's default
 * field key, so a new number makes a new entry and goes past the cached one.
 */
export type WithdrawInfoQueryVariables = { refetch?: number | null };
/**
 * The id of the binding alone. The wallet's `bind_platforms` has to be read again to show it.
 */
export type OAuthBindMutation = { oAuthBind: { __typename?: 'OAuthBinding'; id: number } | null };
/**
 * Here the kind is a free string, whereas `otherSignInMutation` uses the enum `OAuthType`.
 */
export type OAuthBindMutationVariables = { code: string; oauth_type: string };
/**
 * A short row for the history: neither the trade number nor the receiving account is selected.
 */
export type WithdrawsQuery = { withdraws: { __typename?: 'WithdrawPaginator'; paginatorInfo: { __typename?: 'PaginatorInfo'; currentPage: number; hasMorePages: boolean }; data: Array<{ __typename?: 'WithdrawRecord'; id: number; status: number | null; amount: number | null; created_at: string | null; remark: string | null; to_platform: string | null }> } | null };
/**
 * The field `withdraws` is the one that `userWithdraws` reads with a `wallet_id`, but this
 * document doesn't pass one.
 */
export type WithdrawsQueryVariables = { page?: number | null };
/**
 * Ties each operation's key to its result and variables, so that Apollo can infer both from the
 * document. The list is flat while `texts` is grouped, so a name may stand for one operation
 * across the groups. `operationGroups.ts` merges it with the app's own list and lets the entries
 * here win. It is a type alone; the documents are built from `texts` and `fragments`.
 */
export type Operations = {
  /**
   * The `account` group begins here. It is joined into the `tandor` table.
   */
  autoSignInMutation: TypedDocumentNode<autoSignInMutation, autoSignInMutationVariables>;
  removeAccountMutation: TypedDocumentNode<removeAccountMutation, removeAccountMutationVariables>;
  otherSignInMutation: TypedDocumentNode<otherSignInMutation, otherSignInMutationVariables>;
  retrievePasswordMutation: TypedDocumentNode<retrievePasswordMutation, retrievePasswordMutationVariables>;
  signInMutation: TypedDocumentNode<signInMutation, signInMutationVariables>;
  signUpMutation: TypedDocumentNode<signUpMutation, signUpMutationVariables>;
  /**
   * The `audible` group, two queries that share the chapter selection and belong to the `content`
   * table.
   */
  audiblesQuery: TypedDocumentNode<audiblesQuery, audiblesQueryVariables>;
  audibleQuery: TypedDocumentNode<audibleQuery, audibleQueryVariables>;
  /**
   * The `audio` group, part of `content` as well; both entries depend on `audioFragment`.
   */
  audiosQuery: TypedDocumentNode<audiosQuery, audiosQueryVariables>;
  CategoriesAudioQuery: TypedDocumentNode<CategoriesAudioQuery, CategoriesAudioQueryVariables>;
  /**
   * The `baike` group. `followBaikes` in it needs `issuesFragment` besides its own fragment.
   */
  baikeQuery: TypedDocumentNode<baikeQuery, baikeQueryVariables>;
  baikesQuery: TypedDocumentNode<baikesQuery, baikesQueryVariables>;
  baikeByNameQuery: TypedDocumentNode<baikeByNameQuery, baikeByNameQueryVariables>;
  baikeAsArticlesQuery: TypedDocumentNode<baikeAsArticlesQuery, baikeAsArticlesQueryVariables>;
  followBaikes: TypedDocumentNode<followBaikes, followBaikesVariables>;
  /**
   * The `category` group for the `content` table, of which the last entry needs `postFragment`.
   */
  categoriesQuery: TypedDocumentNode<categoriesQuery, categoriesQueryVariables>;
  categoryQuery: TypedDocumentNode<categoryQuery, categoryQueryVariables>;
  tagCategoryPostsQuery: TypedDocumentNode<tagCategoryPostsQuery, tagCategoryPostsQueryVariables>;
  /**
   * The `chat` group, the first to be joined into the `sns` table. It covers chats, messages and
   * members.
   */
  chatQuery: TypedDocumentNode<chatQuery, chatQueryVariables>;
  chatsQuery: TypedDocumentNode<chatsQuery, chatsQueryVariables>;
  createChatMutation: TypedDocumentNode<createChatMutation, createChatMutationVariables>;
  deleteChatMutation: TypedDocumentNode<deleteChatMutation, deleteChatMutationVariables>;
  messagesQuery: TypedDocumentNode<messagesQuery, messagesQueryVariables>;
  sendMessageMutation: TypedDocumentNode<sendMessageMutation, sendMessageMutationVariables>;
  updateChatMutation: TypedDocumentNode<updateChatMutation, updateChatMutationVariables>;
  addMemberMutation: TypedDocumentNode<addMemberMutation, addMemberMutationVariables>;
  deleteMemberMutation: TypedDocumentNode<deleteMemberMutation, deleteMemberMutationVariables>;
  searchMemberInGroupChatQuery: TypedDocumentNode<searchMemberInGroupChatQuery, searchMemberInGroupChatQueryVariables>;
  /**
   * The `collection` group, with reading, editing and moving, in the `content` table.
   */
  collectionPostsQuery: TypedDocumentNode<collectionPostsQuery, collectionPostsQueryVariables>;
  collectionsQuery: TypedDocumentNode<collectionsQuery, collectionsQueryVariables>;
  createCollectionMutation: TypedDocumentNode<createCollectionMutation, createCollectionMutationVariables>;
  deleteCollectionMutation: TypedDocumentNode<deleteCollectionMutation, deleteCollectionMutationVariables>;
  editCollectionMutation: TypedDocumentNode<editCollectionMutation, editCollectionMutationVariables>;
  moveInCollectionsMutation: TypedDocumentNode<moveInCollectionsMutation, moveInCollectionsMutationVariables>;
  moveOutCollectionsMutation: TypedDocumentNode<moveOutCollectionsMutation, moveOutCollectionsMutationVariables>;
  randomCollectionsQuery: TypedDocumentNode<randomCollectionsQuery, randomCollectionsQueryVariables>;
  recommendCollectionsQuery: TypedDocumentNode<recommendCollectionsQuery, recommendCollectionsQueryVariables>;
  topCollectionsQuery: TypedDocumentNode<topCollectionsQuery, topCollectionsQueryVariables>;
  /**
   * The `comment` group in `sns`. Its texts use no fragments, so a new comment field has to be
   * added to each of them.
   */
  addCommentMutation: TypedDocumentNode<addCommentMutation, addCommentMutationVariables>;
  commentRepliesQuery: TypedDocumentNode<commentRepliesQuery, commentRepliesQueryVariables>;
  commentsQuery: TypedDocumentNode<commentsQuery, commentsQueryVariables>;
  deleteCommentMutation: TypedDocumentNode<deleteCommentMutation, deleteCommentMutationVariables>;
  /**
   * The `dashboard` group in the `tandor` table. Many of its results are untyped, so the checks
   * lie with the charts.
   */
  UsersTrendQuery: TypedDocumentNode<UsersTrendQuery, UsersTrendQueryVariables>;
  PostsTrendQuery: TypedDocumentNode<PostsTrendQuery, PostsTrendQueryVariables>;
  CommentsTrendQuery: TypedDocumentNode<CommentsTrendQuery, CommentsTrendQueryVariables>;
  AppVersionPartitionQuery: TypedDocumentNode<AppVersionPartitionQuery, AppVersionPartitionQueryVariables>;
  SourcePartitionQuery: TypedDocumentNode<SourcePartitionQuery, SourcePartitionQueryVariables>;
  MessagesTrendQuery: TypedDocumentNode<MessagesTrendQuery, MessagesTrendQueryVariables>;
  ActiveUsersTrendQuery: TypedDocumentNode<ActiveUsersTrendQuery, ActiveUsersTrendQueryVariables>;
  UserRetentionTrendQuery: TypedDocumentNode<UserRetentionTrendQuery, UserRetentionTrendQueryVariables>;
  CpmTrendQuery: TypedDocumentNode<CpmTrendQuery, CpmTrendQueryVariables>;
  AdRevenueQuery: TypedDocumentNode<AdRevenueQuery, AdRevenueQueryVariables>;
  AdCodeRevenueQuery: TypedDocumentNode<AdCodeRevenueQuery, AdCodeRevenueQueryVariables>;
  MoviePlayTrendQuery: TypedDocumentNode<MoviePlayTrendQuery, MoviePlayTrendQueryVariables>;
  MovieRegionPartitionQuery: TypedDocumentNode<MovieRegionPartitionQuery, MovieRegionPartitionQueryVariables>;
  MoviePlotPartitionQuery: TypedDocumentNode<MoviePlotPartitionQuery, MoviePlotPartitionQueryVariables>;
  DimensionManagerQuery: TypedDocumentNode<DimensionManagerQuery, DimensionManagerQueryVariables>;
  AppsQuery: TypedDocumentNode<AppsQuery, AppsQueryVariables>;
  AppQuery: TypedDocumentNode<AppQuery, AppQueryVariables>;
  AddAppCompetitorsMutation: TypedDocumentNode<AddAppCompetitorsMutation, AddAppCompetitorsMutationVariables>;
  RemoveAppCompetitorsMutation: TypedDocumentNode<RemoveAppCompetitorsMutation, RemoveAppCompetitorsMutationVariables>;
  AppUnionReportQuery: TypedDocumentNode<AppUnionReportQuery, AppUnionReportQueryVariables>;
  RelatedAppsQuery: TypedDocumentNode<RelatedAppsQuery, RelatedAppsQueryVariables>;
  /**
   * The `favorite` group in `sns`, which relies on the movie and article fragments.
   */
  favoriteArticleMutation: TypedDocumentNode<favoriteArticleMutation, favoriteArticleMutationVariables>;
  favoritedArticlesQuery: TypedDocumentNode<favoritedArticlesQuery, favoritedArticlesQueryVariables>;
  toggleFavoriteMutation: TypedDocumentNode<toggleFavoriteMutation, toggleFavoriteMutationVariables>;
  favoritedMoviesQuery: TypedDocumentNode<favoritedMoviesQuery, favoritedMoviesQueryVariables>;
  favoriteQuery: TypedDocumentNode<favoriteQuery, favoriteQueryVariables>;
  /**
   * The `feedback` group in `sns`. It also holds `retainedUserQuery`, which isn't about feedback.
   */
  feedbackQuery: TypedDocumentNode<feedbackQuery, feedbackQueryVariables>;
  createFeedbackMutation: TypedDocumentNode<createFeedbackMutation, createFeedbackMutationVariables>;
  feedbacksQuery: TypedDocumentNode<feedbacksQuery, feedbacksQueryVariables>;
  userFeedbacksQuery: TypedDocumentNode<userFeedbacksQuery, userFeedbacksQueryVariables>;
  retainedUserQuery: TypedDocumentNode<retainedUserQuery, retainedUserQueryVariables>;
  /**
   * The `follow` group in `sns`, with the toggle as its single mutation.
   */
  followedCollectionsQuery: TypedDocumentNode<followedCollectionsQuery, followedCollectionsQueryVariables>;
  followedUsersQuery: TypedDocumentNode<followedUsersQuery, followedUsersQueryVariables>;
  followedPostsQuery: TypedDocumentNode<followedPostsQuery, followedPostsQueryVariables>;
  followPostsQuery: TypedDocumentNode<followPostsQuery, followPostsQueryVariables>;
  toggleFollowMutation: TypedDocumentNode<toggleFollowMutation, toggleFollowMutationVariables>;
  /**
   * The `issue` group in `content`, for issues and their solutions.
   */
  latestIssuesQuery: TypedDocumentNode<latestIssuesQuery, latestIssuesQueryVariables>;
  issueQuery: TypedDocumentNode<issueQuery, issueQueryVariables>;
  myIssuesQuery: TypedDocumentNode<myIssuesQuery, myIssuesQueryVariables>;
  solutionsQuery: TypedDocumentNode<solutionsQuery, solutionsQueryVariables>;
  deleteIssueMutation: TypedDocumentNode<deleteIssueMutation, deleteIssueMutationVariables>;
  /**
   * The `lbs` group. It is exported from `operationGroups.ts` by itself and not joined into one of
   * the tables there.
   */
  recordLoginLocationMutation: TypedDocumentNode<recordLoginLocationMutation, recordLoginLocationMutationVariables>;
  createStoreMutation: TypedDocumentNode<createStoreMutation, createStoreMutationVariables>;
  storesQuery: TypedDocumentNode<storesQuery, storesQueryVariables>;
  /**
   * The `like` group in `sns`, whose two lists add the collection to the article and post
   * fragments.
   */
  toggleLikeMutation: TypedDocumentNode<toggleLikeMutation, toggleLikeMutationVariables>;
  userLikedArticlesQuery: TypedDocumentNode<userLikedArticlesQuery, userLikedArticlesQueryVariables>;
  userLikedPostsQuery: TypedDocumentNode<userLikedPostsQuery, userLikedPostsQueryVariables>;
  /**
   * The `meetup` group, also exported by itself. Its last entry leads over to chats.
   */
  meetupQuery: TypedDocumentNode<meetupQuery, meetupQueryVariables>;
  meetupsQuery: TypedDocumentNode<meetupsQuery, meetupsQueryVariables>;
  createMeetupMutation: TypedDocumentNode<createMeetupMutation, createMeetupMutationVariables>;
  updateMeetupMutation: TypedDocumentNode<updateMeetupMutation, updateMeetupMutationVariables>;
  deleteMeetupMutation: TypedDocumentNode<deleteMeetupMutation, deleteMeetupMutationVariables>;
  joinMeetupMutation: TypedDocumentNode<joinMeetupMutation, joinMeetupMutationVariables>;
  joinedMeetupsQuery: TypedDocumentNode<joinedMeetupsQuery, joinedMeetupsQueryVariables>;
  joinGroupChatMutation: TypedDocumentNode<joinGroupChatMutation, joinGroupChatMutationVariables>;
  /**
   * The `movie` group, exported by itself too. Its movie fields are written out in each text.
   */
  mediaTrackReportMutation: TypedDocumentNode<mediaTrackReportMutation, mediaTrackReportMutationVariables>;
  myReportMovieFixsQuery: TypedDocumentNode<myReportMovieFixsQuery, myReportMovieFixsQueryVariables>;
  editorChoiceQuery: TypedDocumentNode<editorChoiceQuery, editorChoiceQueryVariables>;
  todayRecommendQuery: TypedDocumentNode<todayRecommendQuery, todayRecommendQueryVariables>;
  clipMovieMutation: TypedDocumentNode<clipMovieMutation, clipMovieMutationVariables>;
  categoryMovieQuery: TypedDocumentNode<categoryMovieQuery, categoryMovieQueryVariables>;
  /**
   * The `notification` group in `sns`. `unreadsQuery` in it is the one that is polled.
   */
  commentNotificationQuery: TypedDocumentNode<commentNotificationQuery, commentNotificationQueryVariables>;
  followersNotificationsQuery: TypedDocumentNode<followersNotificationsQuery, followersNotificationsQueryVariables>;
  likeNotificationsQuery: TypedDocumentNode<likeNotificationsQuery, likeNotificationsQueryVariables>;
  otherNotificationsQuery: TypedDocumentNode<otherNotificationsQuery, otherNotificationsQueryVariables>;
  unreadsQuery: TypedDocumentNode<unreadsQuery, unreadsQueryVariables>;
  publicNotificationQuery: TypedDocumentNode<publicNotificationQuery, publicNotificationQueryVariables>;
  personalNotificationQuery: TypedDocumentNode<personalNotificationQuery, personalNotificationQueryVariables>;
  NoticeDetail: TypedDocumentNode<NoticeDetail, NoticeDetailVariables>;
  /**
   * The `post` group in `content`. `NoticeDetail` above it still belongs to the notifications.
   */
  hookMovieMutation: TypedDocumentNode<hookMovieMutation, hookMovieMutationVariables>;
  fastResolverDouyinVideo: TypedDocumentNode<fastResolverDouyinVideo, fastResolverDouyinVideoVariables>;
  createPostContent: TypedDocumentNode<createPostContent, createPostContentVariables>;
  fastSniffMutation: TypedDocumentNode<fastSniffMutation, fastSniffMutationVariables>;
  resolveDouyinVideo: TypedDocumentNode<resolveDouyinVideo, resolveDouyinVideoVariables>;
  deleteArticleMutation: TypedDocumentNode<deleteArticleMutation, deleteArticleMutationVariables>;
  deletePostMutation: TypedDocumentNode<deletePostMutation, deletePostMutationVariables>;
  publicPostsQuery: TypedDocumentNode<publicPostsQuery, publicPostsQueryVariables>;
  userPostsQuery: TypedDocumentNode<userPostsQuery, userPostsQueryVariables>;
  /**
   * The `report` group in `sns`, four mutations that each answer with an id.
   */
  addArticleBlockMutation: TypedDocumentNode<addArticleBlockMutation, addArticleBlockMutationVariables>;
  createReportMutation: TypedDocumentNode<createReportMutation, createReportMutationVariables>;
  addPostBlockMutation: TypedDocumentNode<addPostBlockMutation, addPostBlockMutationVariables>;
  addIssueBlockMutation: TypedDocumentNode<addIssueBlockMutation, addIssueBlockMutationVariables>;
  /**
   * The `reward` group in `tandor`. It gains `hasNewUserReward` when the groups are put together.
   */
  newUserRewordMutation: TypedDocumentNode<newUserRewordMutation, newUserRewordMutationVariables>;
  taskRewardMutation: TypedDocumentNode<taskRewardMutation, taskRewardMutationVariables>;
  UserRewardMutation: TypedDocumentNode<UserRewardMutation, UserRewardMutationVariables>;
  VideoPlayRewardMutation: TypedDocumentNode<VideoPlayRewardMutation, VideoPlayRewardMutationVariables>;
  hasReward: TypedDocumentNode<hasReward, hasRewardVariables>;
  /**
   * The `search` group in `tandor`, where two entries read the same field `searchPosts`.
   */
  searchCollectionPostQuery: TypedDocumentNode<searchCollectionPostQuery, searchCollectionPostQueryVariables>;
  searchCollectionsQuery: TypedDocumentNode<searchCollectionsQuery, searchCollectionsQueryVariables>;
  searchPostQuery: TypedDocumentNode<searchPostQuery, searchPostQueryVariables>;
  searchHotKeywordsQuery: TypedDocumentNode<searchHotKeywordsQuery, searchHotKeywordsQueryVariables>;
  /**
   * The `share` group in `tandor`, whose results are single strings.
   */
  downloadVideoMutation: TypedDocumentNode<downloadVideoMutation, downloadVideoMutationVariables>;
  shareCollectionMutation: TypedDocumentNode<shareCollectionMutation, shareCollectionMutationVariables>;
  shareCollectionQuery: TypedDocumentNode<shareCollectionQuery, shareCollectionQueryVariables>;
  sharePostQuery: TypedDocumentNode<sharePostQuery, sharePostQueryVariables>;
  shareArticleQuery: TypedDocumentNode<shareArticleQuery, shareArticleQueryVariables>;
  /**
   * The `stick` group, listed first when the `content` table is joined.
   */
  sticksQuery: TypedDocumentNode<sticksQuery, sticksQueryVariables>;
  stickQuery: TypedDocumentNode<stickQuery, stickQueryVariables>;
  stickPlacesQuery: TypedDocumentNode<stickPlacesQuery, stickPlacesQueryVariables>;
  /**
   * The `tag` group in `content`, which mixes tags, their posts and groups of categories.
   */
  HotTagQuery: TypedDocumentNode<HotTagQuery, HotTagQueryVariables>;
  tagPostsQuery: TypedDocumentNode<tagPostsQuery, tagPostsQueryVariables>;
  userTags: TypedDocumentNode<userTags, userTagsVariables>;
  tagQuery: TypedDocumentNode<tagQuery, tagQueryVariables>;
  tagsCategoryQuery: TypedDocumentNode<tagsCategoryQuery, tagsCategoryQueryVariables>;
  /**
   * The `task` group. The app's own task operations are spread in before it, so a name used by
   * both takes this version.
   */
  CheckInsQuery: TypedDocumentNode<CheckInsQuery, CheckInsQueryVariables>;
  clickFeedAD: TypedDocumentNode<clickFeedAD, clickFeedADVariables>;
  clickVideoAD: TypedDocumentNode<clickVideoAD, clickVideoADVariables>;
  CreateCheckInMutation: TypedDocumentNode<CreateCheckInMutation, CreateCheckInMutationVariables>;
  highPraiseTaskMutation: TypedDocumentNode<highPraiseTaskMutation, highPraiseTaskMutationVariables>;
  tasksQuery: TypedDocumentNode<tasksQuery, tasksQueryVariables>;
  addVisitWithDurationMutation: TypedDocumentNode<addVisitWithDurationMutation, addVisitWithDurationMutationVariables>;
  hasNewUserReward: TypedDocumentNode<hasNewUserReward, hasNewUserRewardVariables>;
  yinliuMdr: TypedDocumentNode<yinliuMdr, yinliuMdrVariables>;
  TaskRewardMutation: TypedDocumentNode<TaskRewardMutation, TaskRewardMutationVariables>;
  LuckyUserQuery: TypedDocumentNode<LuckyUserQuery, LuckyUserQueryVariables>;
  /**
   * The `user` group in `tandor`. Three of its mutations go to the same field, `updateUserInfo`.
   */
  meMetaQuery: TypedDocumentNode<meMetaQuery, meMetaQueryVariables>;
  showUserBlockQuery: TypedDocumentNode<showUserBlockQuery, showUserBlockQueryVariables>;
  userQuery: TypedDocumentNode<userQuery, userQueryVariables>;
  addUserBlockMutation: TypedDocumentNode<addUserBlockMutation, addUserBlockMutationVariables>;
  removeUserBlockMutation: TypedDocumentNode<removeUserBlockMutation, removeUserBlockMutationVariables>;
  updateUserProfileMutation: TypedDocumentNode<updateUserProfileMutation, updateUserProfileMutationVariables>;
  updateUserBirthday: TypedDocumentNode<updateUserBirthday, updateUserBirthdayVariables>;
  updateUserGender: TypedDocumentNode<updateUserGender, updateUserGenderVariables>;
  /**
   * The `visit` group in `sns` is for reading and clearing visits. Reporting one is
   * `addVisitWithDurationMutation` in `task`.
   */
  userVisitedArticlesQuery: TypedDocumentNode<userVisitedArticlesQuery, userVisitedArticlesQueryVariables>;
  userVisitedDiagramsQuery: TypedDocumentNode<userVisitedDiagramsQuery, userVisitedDiagramsQueryVariables>;
  userVisitedPostsQuery: TypedDocumentNode<userVisitedPostsQuery, userVisitedPostsQueryVariables>;
  cleanMyVisitsMutation: TypedDocumentNode<cleanMyVisitsMutation, cleanMyVisitsMutationVariables>;
  /**
   * The `wallet` group, exported by itself. The entries with a `center_` field behind them belong
   * to it as well.
   */
  bindOAuth: TypedDocumentNode<bindOAuth, bindOAuthVariables>;
  createWithdrawMutation: TypedDocumentNode<createWithdrawMutation, createWithdrawMutationVariables>;
  getWithdrawAmountList: TypedDocumentNode<getWithdrawAmountList, getWithdrawAmountListVariables>;
  goldsHistoryQuery: TypedDocumentNode<goldsHistoryQuery, goldsHistoryQueryVariables>;
  sendVerifyCodeMutation: TypedDocumentNode<sendVerifyCodeMutation, sendVerifyCodeMutationVariables>;
  setWalletPaymentInfoMutation: TypedDocumentNode<setWalletPaymentInfoMutation, setWalletPaymentInfoMutationVariables>;
  userWithdraws: TypedDocumentNode<userWithdraws, userWithdrawsVariables>;
  withdrawDetailQuery: TypedDocumentNode<withdrawDetailQuery, withdrawDetailQueryVariables>;
  createWithdrawReward: TypedDocumentNode<createWithdrawReward, createWithdrawRewardVariables>;
  rechargesQuery: TypedDocumentNode<rechargesQuery, rechargesQueryVariables>;
  getRechargeSignature: TypedDocumentNode<getRechargeSignature, getRechargeSignatureVariables>;
  transactionDetailsQuery: TypedDocumentNode<transactionDetailsQuery, transactionDetailsQueryVariables>;
  incomeQuery: TypedDocumentNode<incomeQuery, incomeQueryVariables>;
  centerWithdraws: TypedDocumentNode<centerWithdraws, centerWithdrawsVariables>;
  createCenterWithdrawMutation: TypedDocumentNode<createCenterWithdrawMutation, createCenterWithdrawMutationVariables>;
  transactionsQuery: TypedDocumentNode<transactionsQuery, transactionsQueryVariables>;
  goldToBalanceMutation: TypedDocumentNode<goldToBalanceMutation, goldToBalanceMutationVariables>;
  /**
   * The `withdraw` group, merged over the app's operations of the same group.
   */
  WithdrawInfoQuery: TypedDocumentNode<WithdrawInfoQuery, WithdrawInfoQueryVariables>;
  OAuthBindMutation: TypedDocumentNode<OAuthBindMutation, OAuthBindMutationVariables>;
  WithdrawsQuery: TypedDocumentNode<WithdrawsQuery, WithdrawsQueryVariables>;
};
/**
 * The GraphQL source of each operation, by group and key. `operationGroups.ts` hands them to
 * `documentGroups` together with `fragments`. A spread such as `...postFragment` names an entry
 * there, and the text doesn't contain its definition. Most keys equal the operation's name inside
 * the text, but code looks operations up by the key. Values written into a text, such as `range:
 * 7` or `first: 100`, can't be changed by variables. Variables with `!` are the required ones in
 * the types above.
 */
export const texts = {
  account: {
    autoSignInMutation: 'mutation autoSignInMutation($UUID: String!, $PHONE: String) { autoSignIn(uuid: $UUID, phone: $PHONE) { uuid token id age name avatar gender gender_msg birthday_msg introduction background gold ticket exchangeRate total_contributes today_contributes phone title_phone } }',
    removeAccountMutation: 'mutation removeAccountMutation { removeAccount }',
    otherSignInMutation: 'mutation otherSignInMutation($code: String!, $type: OAuthType!) { authSignIn(code: $code, type: $type) { ...signInFragment } }',
    retrievePasswordMutation: 'mutation retrievePasswordMutation($code: String!, $phone: String, $newPassword: String!, $action: verifyType) { retrievePassword( code: $code phone: $phone newPassword: $newPassword action: $action ) { id name token phone } }',
    signInMutation: 'mutation signInMutation($account: String!, $password: String!, $uuid: String) { signIn(account: $account, password: $password, uuid: $uuid) { ...signInFragment } }',
    signUpMutation: 'mutation signUpMutation($account: String!, $password: String!, $name: String, $uuid: String) { signUp( email: "123" account: $account password: $password name: $name uuid: $uuid ) { ...signInFragment } }',
  },
  audible: {
    audiblesQuery: 'query audiblesQuery($announcer: String, $type_names: String, $page: Int, $pageOfChapters: Int = 1, $firstOfChapters: Int = 10, $chaptersSort: ChapterSortOrderForAudibles) { filterAudibles(announcer: $announcer, type_names: $type_names, page: $page) { data { ...audibleFragment chapters( page: $pageOfChapters first: $firstOfChapters sortOrderOfChapters: $chaptersSort ) { paginatorInfo { count total hasMorePages } data { name url } } } paginatorInfo { hasMorePages count currentPage firstItem lastItem lastPage perPage total } } }',
    audibleQuery: 'query audibleQuery($id: Int!, $page: Int = 1, $first: Int = 10, $sort: ChapterSortOrderForAudibles) { audible(id: $id) { ...audibleFragment chapters(page: $page, first: $first, sortOrderOfChapters: $sort) { paginatorInfo { count total hasMorePages } data { name url } } } }',
  },
  audio: {
    audiosQuery: 'query audiosQuery($category_id: Int, $page: Int, $first: Int) { audios(category_id: $category_id, page: $page, first: $first) { paginatorInfo { hasMorePages currentPage } data { ...audioFragment } } }',
    CategoriesAudioQuery: 'query CategoriesAudioQuery($type: CategoryType!) { categoriesType(type: $type) { paginatorInfo { currentPage } data { id name audios(first: 100, page: 1) { data { ...audioFragment } } } } }',
  },
  baike: {
    baikeQuery: 'query baikeQuery($id: Int!) { baike(id: $id) { ...baikesFragment } }',
    baikesQuery: 'query baikesQuery($page: Int) { baikes(page: $page) { paginatorInfo { hasMorePages total currentPage } data { ...baikesFragment } } }',
    baikeByNameQuery: 'query baikeByNameQuery($query: String!) { baikeByName(query: $query) { ...baikesFragment } }',
    baikeAsArticlesQuery: 'query baikeAsArticlesQuery($id: Int!) { baikeAsArticles(id: $id) { paginatorInfo { hasMorePages currentPage } data { ...mdr_articleFragment } } }',
    followBaikes: 'query followBaikes($user_id: Int!, $followed_type: String, $first: Int) { follows(user_id: $user_id, followed_type: $followed_type, first: $first) { paginatorInfo { hasMorePages currentPage } data { name isFollowed category { id name logo description count_articles count_follows followed issues { data { ...issuesFragment } } } baike { ...baikesFragment } } } }',
  },
  category: {
    categoriesQuery: 'query categoriesQuery($page: Int, $count: Int, $keyword: String) { categories(page: $page, count: $count, key_word: $keyword) { paginatorInfo { currentPage hasMorePages } data { id name description icon count parent_id status is_official user_id created_at children { id name icon } answers_count questions_count } } }',
    categoryQuery: 'query categoryQuery($id: Int!) { category(id: $id) { id logo name description count_articles count_recipes followed } }',
    tagCategoryPostsQuery: 'query tagCategoryPostsQuery($id: Int!, $page: Int, $filter: PostFilter) { category(id: $id) { id posts(page: $page, filter: $filter) { paginatorInfo { currentPage hasMorePages total } data { ...postFragment } } } }',
  },
  chat: {
    chatQuery: 'query chatQuery($chat_id: Int!) { chat(chat_id: $chat_id) { ...chatFragment } }',
    chatsQuery: 'query chatsQuery($user_id: Int!, $page: Int) { chats(user_id: $user_id, page: $page) { paginatorInfo { currentPage hasMorePages } data { ...chatFragment } } }',
    createChatMutation: 'mutation createChatMutation($uids: [Int!]) { createChat(uids: $uids) { ...chatFragment } }',
    deleteChatMutation: 'mutation deleteChatMutation($chat_id: Int!) { deleteChat(chat_id: $chat_id) { id } }',
    messagesQuery: 'query messagesQuery($chat_id: Int!, $page: Int) { messages(chat_id: $chat_id, page: $page) { paginatorInfo { currentPage hasMorePages } data { id message type body { text url } time_ago created_at user { id name avatar } } } }',
    sendMessageMutation: 'mutation sendMessageMutation($user_id: Int!, $chat_id: Int!, $message: String!, $url: String) { sendMessage(user_id: $user_id, chat_id: $chat_id, text: $message, url: $url) { id message body { text url } time_ago created_at user { id name avatar } } }',
    updateChatMutation: 'mutation updateChatMutation($chat_id: Int!, $subject: String) { updateChat(chat_id: $chat_id, subject: $subject) { id } }',
    addMemberMutation: 'mutation addMemberMutation($chat_id: Int!, $uids: [Int!]) { addParticipantsInGroupChat(chat_id: $chat_id, uids: $uids) { id } }',
    deleteMemberMutation: 'mutation deleteMemberMutation($chat_id: Int!, $uids: [Int!]) { removeParticipantsInGroupChat(chat_id: $chat_id, uids: $uids) { id } }',
    searchMemberInGroupChatQuery: 'query searchMemberInGroupChatQuery($chat_id: Int!, $keyword: String!) { searchParticipantsInGroupChat(chat_id: $chat_id, keyword: $keyword) { paginatorInfo { currentPage hasMorePages } data { id name avatar } } }',
  },
  collection: {
    collectionPostsQuery: 'query collectionPostsQuery($collection_id: Int!, $page: Int, $count: Int) { collection(collection_id: $collection_id) { type status ...collectionFragment posts(page: $page, count: $count) { paginatorInfo { lastPage currentPage hasMorePages } data { ...postFragment collections { ...collectionFragment } } } } }',
    collectionsQuery: 'query collectionsQuery($user_id: Int!, $page: Int) { collections(user_id: $user_id, page: $page) { paginatorInfo { currentPage hasMorePages } data { ...collectionFragment } } }',
    createCollectionMutation: 'mutation createCollectionMutation($name: String!, $logo: String, $description: String, $collectable_ids: [Int!]) { createCollection( name: $name logo: $logo description: $description collectable_ids: $collectable_ids ) { id logo name description count_articles count_follows count_posts count_views updated_to_episode followed type status } }',
    deleteCollectionMutation: 'mutation deleteCollectionMutation($id: Int!) { deleteCollection(id: $id) { id } }',
    editCollectionMutation: 'mutation editCollectionMutation($collection_id: Int!, $name: String!, $logo: String, $description: String, $type: CollectType) { editCollection( collection_id: $collection_id name: $name logo: $logo description: $description type: $type ) { id logo name description count_articles count_follows count_views updated_to_episode followed type status } }',
    moveInCollectionsMutation: 'mutation moveInCollectionsMutation($collection_id: Int!, $collectable_ids: [Int!]) { moveInCollections( collection_id: $collection_id collectable_ids: $collectable_ids ) }',
    moveOutCollectionsMutation: 'mutation moveOutCollectionsMutation($collection_id: Int!, $collectable_ids: [Int!]!) { moveOutCollections( collection_id: $collection_id collectable_ids: $collectable_ids ) }',
    randomCollectionsQuery: 'query randomCollectionsQuery($page: Int) { randomCollections(page: $page) { paginatorInfo { hasMorePages currentPage } data { ...collectionFragment } } }',
    recommendCollectionsQuery: 'query recommendCollectionsQuery { recommendCollections { topCover topCollection { id logo name description followed user { id name } count_views updated_to_episode } recommendCollectionsA { id logo name description followed user { id name } count_views updated_to_episode } recommendCollectionsB { id logo name description followed user { id name } count_views updated_to_episode } } }',
    topCollectionsQuery: 'query topCollectionsQuery { topCollections { ...collectionFragment } }',
  },
  comment: {
    addCommentMutation: 'mutation addCommentMutation($commentable_type: CommentType!, $commentable_id: Int!, $body: String!) { addComment( commentable_type: $commentable_type commentable_id: $commentable_id body: $body ) { id commentable_id body likes liked is_accept count_replies time_ago user { id name avatar } comments { paginatorInfo { currentPage hasMorePages } data { id body user { id name avatar } time_ago } } } }',
    commentRepliesQuery: 'query commentRepliesQuery($id: Int!, $page: Int, $first: Int) { comment(id: $id) { id body likes liked count_replies time_ago commentable_id user { id name avatar } comments(page: $page, first: $first) { paginatorInfo { currentPage hasMorePages } data { id body likes liked time_ago commentable_id user { id name avatar } } } } }',
    commentsQuery: 'query commentsQuery($commentable_type: CommentType!, $commentable_id: Int!, $page: Int, $first: Int, $replyCount: Int, $user_id: Int, $order: [OrderByClause!]) { comments( commentable_type: $commentable_type commentable_id: $commentable_id page: $page first: $first user_id: $user_id orderBy: $order ) { paginatorInfo { currentPage hasMorePages } data { id body likes liked count_replies time_ago commentable_id is_accept user { id name avatar } comments(first: $replyCount) { paginatorInfo { currentPage hasMorePages } data { id body user { id name } time_ago } } } } }',
    deleteCommentMutation: 'mutation deleteCommentMutation($id: Int!) { deleteComment(id: $id) }',
  },
  dashboard: {
    UsersTrendQuery: 'query UsersTrendQuery { UsersTrend(range: 7) }',
    PostsTrendQuery: 'query PostsTrendQuery { PostsTrend(range: 7) }',
    CommentsTrendQuery: 'query CommentsTrendQuery { CommentsTrend(range: 7) }',
    AppVersionPartitionQuery: 'query AppVersionPartitionQuery { AppVersionPartition }',
    SourcePartitionQuery: 'query SourcePartitionQuery { SourcePartition }',
    MessagesTrendQuery: 'query MessagesTrendQuery { MessagesTrend(range: 7) }',
    ActiveUsersTrendQuery: 'query ActiveUsersTrendQuery { ActiveUsersTrend(range: 7) }',
    UserRetentionTrendQuery: 'query UserRetentionTrendQuery { UserRetentionTrend(range: 7) }',
    CpmTrendQuery: 'query CpmTrendQuery { CpmTrend }',
    AdRevenueQuery: 'query AdRevenueQuery { AdRevenue }',
    AdCodeRevenueQuery: 'query AdCodeRevenueQuery { AdCodeRevenue }',
    MoviePlayTrendQuery: 'query MoviePlayTrendQuery { MoviePlayTrend }',
    MovieRegionPartitionQuery: 'query MovieRegionPartitionQuery { MovieRegionPartition }',
    MoviePlotPartitionQuery: 'query MoviePlotPartitionQuery { MoviePlotPartition }',
    DimensionManagerQuery: 'query DimensionManagerQuery($dimension: [String!]) { DimensionManager(dimension: $dimension) { name tips value style } }',
    AppsQuery: 'query AppsQuery($keyword: String, $page: Int) { apps(keyword: $keyword, page: $page) { paginatorInfo { currentPage hasMorePages } data { id name icon_url pack_name co_name } } }',
    AppQuery: 'query AppQuery($pack_name: String!) { app(pack_name: $pack_name) { id name icon_url pack_name co_name data { id users_count } competitors { id name icon_url pack_name co_name data { id users_count } } } }',
    AddAppCompetitorsMutation: 'mutation AddAppCompetitorsMutation($pack_name: String!, $app_ids: [ID!]!) { addAppCompetitors(pack_name: $pack_name, app_ids: $app_ids) { id name } }',
    RemoveAppCompetitorsMutation: 'mutation RemoveAppCompetitorsMutation($pack_name: String!, $app_ids: [ID!]!) { removeAppCompetitors(pack_name: $pack_name, app_ids: $app_ids) { id name } }',
    AppUnionReportQuery: 'query AppUnionReportQuery($app_ids: [ID!]!, $dimension: [String!]!, $trend_dimension: [String!]!) { appUnionReport( app_ids: $app_ids dimension: $dimension trend_dimension: $trend_dimension ) }',
    RelatedAppsQuery: 'query RelatedAppsQuery($pack_name: String!, $keyword: String, $page: Int) { relatedApps(pack_name: $pack_name, keyword: $keyword, page: $page) { paginatorInfo { currentPage hasMorePages } data { id name icon_url pack_name co_name data { id users_count } } } }',
  },
  favorite: {
    favoriteArticleMutation: 'mutation favoriteArticleMutation($article_id: Int!, $undo: Boolean) { favoriteArticle(article_id: $article_id, undo: $undo) { id favorited } }',
    favoritedArticlesQuery: 'query favoritedArticlesQuery($user_id: Int!, $page: Int) { favorites(user_id: $user_id, page: $page, faved_type: "articles") { paginatorInfo { currentPage hasMorePages } data { id article { id type title description images { url thumbnail } cover time_ago user { id name avatar } hits count_likes count_comments count_tips } } } }',
    toggleFavoriteMutation: 'mutation toggleFavoriteMutation($type: FavorableEnum!, $id: Int!) { toggleFavorite(type: $type, id: $id) { id favorited } }',
    favoritedMoviesQuery: 'query favoritedMoviesQuery($user_id: Int, $type: FavorableEnum, $page: Int) { userFavorites(user_id: $user_id, type: $type, page: $page) { paginatorInfo { currentPage hasMorePages } data { id movie { ...movieFragment } } } }',
    favoriteQuery: 'query favoriteQuery($type: FavorableEnum!, $page: Int) { favorites(page: $page, type: $type) { paginatorInfo { currentPage hasMorePages } data { id article { ...articleFragment } movie { ...movieFragment } } } }',
  },
  feedback: {
    feedbackQuery: 'query feedbackQuery($id: Int!) { feedback(id: $id) { id user { id name avatar gender } images { id width height url thumbnail } content contact status_msg created_at hot comments { id body } count_comment } }',
    createFeedbackMutation: 'mutation createFeedbackMutation($content: String!, $images: [String], $contact: String, $video_id: Int) { createFeedback( content: $content images: $images contact: $contact video_id: $video_id ) { id user { id name avatar gender } images { id width height url thumbnail } content contact status_msg created_at hot comments { id body } } }',
    feedbacksQuery: 'query feedbacksQuery($page: Int) { feedbacks(page: $page) { paginatorInfo { count currentPage hasMorePages } data { id user { id name avatar gender } images { id width height url thumbnail } content contact status_msg created_at hot comments { id body } } } }',
    userFeedbacksQuery: 'query userFeedbacksQuery($user_id: Int!, $page: Int) { feedbacks(user_id: $user_id, page: $page) { paginatorInfo { count currentPage hasMorePages } data { id user { id name avatar gender } images { id width height url thumbnail } content contact status_msg created_at hot comments { id body } count_comment } } }',
    retainedUserQuery: 'query retainedUserQuery { reportUser { id name } }',
  },
  follow: {
    followedCollectionsQuery: 'query followedCollectionsQuery($user_id: Int!, $followed_type: String, $page: Int) { follows(user_id: $user_id, followed_type: $followed_type, page: $page) { paginatorInfo { currentPage hasMorePages } data { id collection { ...collectionFragment } } } }',
    followedUsersQuery: 'query followedUsersQuery($user_id: Int!, $page: Int) { follows(user_id: $user_id, page: $page, followed_type: "users") { paginatorInfo { currentPage hasMorePages } data { id name people { id age name avatar gender count_articles count_likes introduction followed_status count_followings count_followers } } } }',
    followedPostsQuery: 'query followedPostsQuery($user_id: Int!, $type: FollowType!, $page: Int) { followedPosts(user_id: $user_id, type: $type, page: $page) { paginatorInfo { hasMorePages currentPage } data { ...postFragment collections { ...collectionFragment } } } }',
    followPostsQuery: 'query followPostsQuery($user_id: Int!, $filter: PostFilter, $page: Int) { followPosts(user_id: $user_id, filter: $filter, page: $page) { paginatorInfo { hasMorePages currentPage } data { ...postFragment collections { ...collectionFragment } } } }',
    toggleFollowMutation: 'mutation toggleFollowMutation($type: FollowedEnumType!, $id: Int!) { followToggle(type: $type, id: $id) { id } }',
  },
  issue: {
    latestIssuesQuery: 'query latestIssuesQuery($page: Int, $category_id: Int, $orderBy: IssueColumn, $reward: IssueReward, $first: Int) { issues( page: $page category_id: $category_id orderBy: $orderBy reward: $reward first: $first ) { paginatorInfo { hasMorePages total currentPage } data { ...issuesFragment } } }',
    issueQuery: 'query issueQuery($id: Int!) { issue(id: $id) { ...issuesFragment } }',
    myIssuesQuery: 'query myIssuesQuery($user_id: Int!, $toUser: UserType, $page: Int) { myIssue(user_id: $user_id, toUser: $toUser, page: $page) { paginatorInfo { hasMorePages currentPage } data { ...issuesFragment } } }',
    solutionsQuery: 'query solutionsQuery($issue_id: Int!, $page: Int) { solutions(issue_id: $issue_id, page: $page) { paginatorInfo { hasMorePages currentPage } data { ...solutionFragment issue { ...issuesFragment } } } }',
    deleteIssueMutation: 'mutation deleteIssueMutation($issue_id: Int!) { deleteIssue(issue_id: $issue_id) { id } }',
  },
  lbs: {
    recordLoginLocationMutation: 'mutation recordLoginLocationMutation($location: LocationInfo!) { recordLoginLocation(location: $location) }',
    createStoreMutation: 'mutation createStoreMutation($input: CreateStore) { createStore(input: $input) { id name logo } }',
    storesQuery: 'query storesQuery($name: String, $page: Int) { stores(name: $name, page: $page) { paginatorInfo { currentPage hasMorePages } data { id name location { id address } logo } } }',
  },
  like: {
    toggleLikeMutation: 'mutation toggleLikeMutation($id: Int!, $type: LikeType!) { toggleLike(liked_id: $id, liked_type: $type) { id isLiked } }',
    userLikedArticlesQuery: 'query userLikedArticlesQuery($user_id: Int!, $page: Int) { likes(user_id: $user_id, page: $page, liked_type: ARTICLE) { paginatorInfo { currentPage hasMorePages } data { article { ...articleFragment collection { ...collectionFragment } } } } }',
    userLikedPostsQuery: 'query userLikedPostsQuery($user_id: Int!, $page: Int) { likes(user_id: $user_id, page: $page, liked_type: POST) { paginatorInfo { currentPage hasMorePages } data { id post { ...postFragment collection { ...collectionFragment } } } } }',
  },
  meetup: {
    meetupQuery: 'query meetupQuery($id: Int) { meetup(id: $id) { ...meetupFragment } }',
    meetupsQuery: 'query meetupsQuery($user_id: Int, $first: Int, $page: Int, $filter: MeetupFilter) { meetups(user_id: $user_id, first: $first, page: $page, filter: $filter) { paginatorInfo { currentPage hasMorePages } data { ...meetupFragment } } }',
    createMeetupMutation: 'mutation createMeetupMutation($title: String, $description: String, $images: [String!], $expires_at: DateTime, $address: String) { createMeetup( title: $title description: $description images: $images expires_at: $expires_at address: $address ) { ...meetupFragment } }',
    updateMeetupMutation: 'mutation updateMeetupMutation($id: Int!, $title: String, $description: String, $images: [String!], $expires_at: DateTime, $address: String) { updateMeetup( id: $id title: $title description: $description images: $images expires_at: $expires_at address: $address ) { ...meetupFragment } }',
    deleteMeetupMutation: 'mutation deleteMeetupMutation($id: Int!) { deleteMeetup(id: $id) { id } }',
    joinMeetupMutation: 'mutation joinMeetupMutation($id: Int!) { joinMeetup(id: $id) { id joined } }',
    joinedMeetupsQuery: 'query joinedMeetupsQuery($first: Int, $page: Int, $status: MeetupStatus) { joinedMeetups(first: $first, page: $page, status: $status) { paginatorInfo { currentPage hasMorePages } data { ...meetupFragment } } }',
    joinGroupChatMutation: 'mutation joinGroupChatMutation($meetup_id: Int) { joinGroupChatByMeetupId(meetup_id: $meetup_id) { ...chatFragment } }',
  },
  movie: {
    mediaTrackReportMutation: 'mutation MediaTrackReportMutation($media_type: MediaTypeEnum!, $media_id: String!, $start_time: DateTime!, $end_time: DateTime!, $track_id: ID) { mediaTrackReport( track_id: $track_id media_type: $media_type media_id: $media_id start_time: $start_time end_time: $end_time ) { id track_seconds } }',
    myReportMovieFixsQuery: 'query myReportMovieFixsQuery($page: Int) { myReportMovieFixs(page: $page) { paginatorInfo { hasMorePages currentPage } data { movie { id name cover } user { id name avatar } created_at report_status } } }',
    editorChoiceQuery: 'query editorChoiceQuery($title: String!) { editorChoice(title: $title) { id title summary editor { id age name avatar } movies { paginatorInfo { hasMorePages currentPage } data { id name introduction cover producer year type style region actors count_series country lang hits score created_at } } } }',
    todayRecommendQuery: 'query todayRecommendQuery { todayRecommend { id editorChoice { movies { id name introduction cover producer year type style region actors count_series country lang hits score created_at count_comments count_favorites } } } }',
    clipMovieMutation: 'mutation clipMovieMutation($m3u8: String!, $title: String!, $movie_id: Int!, $startSeconds: Int!, $endSeconds: Int!, $seriesIndex: Int!) { clipMovie( m3u8: $m3u8 title: $title movie_id: $movie_id startSeconds: $startSeconds endSeconds: $endSeconds seriesIndex: $seriesIndex ) { id description status review_id review_day is_ad created_at current_episode user { id name avatar } tag_names video { id url cover dynamic_cover duration width height isHd json } collection { id name } } }',
    categoryMovieQuery: 'query categoryMovieQuery($region: MovieCategory, $type: String, $style: String, $country: String, $lang: String, $first: Int, $page: Int, $year: String, $scopes: ScopesType) { categoryMovie( region: $region type: $type country: $country lang: $lang style: $style first: $first page: $page year: $year scopes: $scopes ) { paginatorInfo { hasMorePages currentPage } data { id name introduction cover producer year type style region actors count_series country lang hits score } } }',
  },
  notification: {
    commentNotificationQuery: 'query commentNotificationQuery($page: Int) { notifications(type: GROUP_COMMENT, page: $page) { paginatorInfo { currentPage hasMorePages } data { id type time_ago data_id data_type data_message data_cover data_description data_url user { id name avatar followed_status gender age introduction } } } }',
    followersNotificationsQuery: 'query followersNotificationsQuery($page: Int) { notifications(type: USER_FOLLOWED, page: $page) { paginatorInfo { currentPage hasMorePages } data { id type time_ago user { id name avatar followed_status gender age introduction } } } }',
    likeNotificationsQuery: 'query likeNotificationsQuery($page: Int) { notifications(type: GROUP_LIKES, page: $page) { paginatorInfo { currentPage hasMorePages } data { id type time_ago data_id data_type data_message data_cover data_description data_url user { id name avatar followed_status gender age introduction } } } }',
    otherNotificationsQuery: 'query otherNotificationsQuery($page: Int) { notifications(type: GROUP_OTHERS, page: $page) { paginatorInfo { currentPage hasMorePages } data { id type time_ago data_id data_type data_message data_cover data_description data_url user { id name avatar } } } }',
    unreadsQuery: 'query unreadsQuery { me { id unread_comments unread_likes unread_follows unread_others unread_tips unread_chat } }',
    publicNotificationQuery: 'query publicNotificationQuery($page: Int) { notices(page: $page) { paginatorInfo { currentPage hasMorePages } data { id content user { id name balance } title expires_at created_at updated_at type } } }',
    personalNotificationQuery: 'query personalNotificationQuery($user_id: Int!, $page: Int) { personalNotices(user_id: $user_id, page: $page) { paginatorInfo { currentPage hasMorePages } data { id content user { id name balance } title expires_at created_at updated_at type } } }',
    NoticeDetail: 'query NoticeDetail($id: Int!) { notice(id: $id) { id content user { id name balance } title expires_at created_at updated_at } }',
  },
  post: {
    hookMovieMutation: 'mutation hookMovieMutation($post_id: Int!, $movie_id: Int, $movie_key: String) { hookMovie(post_id: $post_id, movie_id: $movie_id, movie_key: $movie_key) { id description cover status liked count_likes count_comments is_ad created_at user { id name avatar } tag_names categories { id name logo } collection { id name logo } video { id url cover dynamic_cover duration width height isHd json } movie { id name cover } } }',
    fastResolverDouyinVideo: 'mutation fastResolverDouyinVideo($share_link: String!, $content: String) { fastResolverDouyinVideo(share_link: $share_link, content: $content) { id spider { id } description status liked count_visits count_likes count_comments review_id review_day is_ad created_at current_episode user { id name avatar followed_status gender age introduction } tag_names images { id url width height } video { id url cover dynamic_cover duration width height isHd } collection { id } } }',
    createPostContent: 'mutation createPostContent($body: String!, $images: [String!], $video_id: Int, $store_id: Int, $qcvod_fileid: String, $tag_names: [String], $share_link: String, $collection_ids: [Int!], $audio_id: Int, $meetup_id: Int) { createPostContent( body: $body images: $images video_id: $video_id store_id: $store_id qcvod_fileid: $qcvod_fileid tag_names: $tag_names share_link: $share_link collection_ids: $collection_ids audio_id: $audio_id meetup_id: $meetup_id ) { ...postFragment meetup { ...meetupFragment } collections { ...collectionFragment } } }',
    fastSniffMutation: 'mutation fastSniffMutation($url: String!) { fastSniff(url: $url) { id url movie { id } } }',
    resolveDouyinVideo: 'mutation resolveDouyinVideo($share_link: String!, $content: String) { resolveDouyinVideo(share_link: $share_link, content: $content) { id } }',
    deleteArticleMutation: 'mutation deleteArticleMutation($id: Int!) { deleteArticle(id: $id) { id } }',
    deletePostMutation: 'mutation deletePostMutation($id: Int!) { deletePost(id: $id) { id } }',
    publicPostsQuery: 'query publicPostsQuery($page: Int) { publicPosts(page: $page) { paginatorInfo { currentPage hasMorePages } data { ...postFragment } } }',
    userPostsQuery: 'query userPostsQuery($user_id: Int!, $filter: PostFilter, $page: Int, $count: Int) { posts(user_id: $user_id, filter: $filter, page: $page, count: $count) { paginatorInfo { currentPage hasMorePages } data { ...postFragment } } }',
  },
  report: {
    addArticleBlockMutation: 'mutation addArticleBlockMutation($id: Int!) { addArticleBlock(id: $id) { id } }',
    createReportMutation: 'mutation createReportMutation($id: Int!, $reason: String, $type: ReportType) { createReport(id: $id, reason: $reason, type: $type) { id } }',
    addPostBlockMutation: 'mutation addPostBlockMutation($id: Int!) { addPostBlock(id: $id) { id } }',
    addIssueBlockMutation: 'mutation addIssueBlockMutation($id: Int!) { addIssueBlock(id: $id) { id } }',
  },
  reward: {
    newUserRewordMutation: 'mutation newUserRewordMutation($rewardType: RewardType!) { newUserReword(type: $rewardType) }',
    taskRewardMutation: 'mutation taskRewardMutation($id: Int!, $high: Boolean) { taskReward(id: $id, high: $high) { id reward_info { gold ticket gold_high ticket_high } } }',
    UserRewardMutation: 'mutation UserRewardMutation($reason: RewardEnum) { reward(reason: $reason) { gold ticket } }',
    VideoPlayRewardMutation: 'mutation VideoPlayRewardMutation($input: videoPlayReport) { videoPlayReward(input: $input) { gold } }',
    hasReward: 'query hasReward($user_id: Int!, $remark: RewardEnum!) { hasReward(user_id: $user_id, remark: $remark) }',
  },
  search: {
    searchCollectionPostQuery: 'query searchCollectionPostQuery($query: String!, $page: Int, $collection_id: Int) { searchPosts(query: $query, page: $page, collection_id: $collection_id) { paginatorInfo { currentPage hasMorePages total } data { ...postFragment collections { ...collectionFragment } } } }',
    searchCollectionsQuery: 'query searchCollectionsQuery($query: String!, $page: Int) { searchCollections(query: $query, page: $page) { paginatorInfo { currentPage hasMorePages } data { id logo name description count_articles count_follows count_posts count_views updated_to_episode followed type status user { id name } } } }',
    searchPostQuery: 'query searchPostQuery($query: String!, $page: Int, $type: PostType, $tag_id: Int, $user_id: Int) { searchPosts( query: $query page: $page type: $type tag_id: $tag_id user_id: $user_id ) { paginatorInfo { currentPage hasMorePages } data { ...postFragment } } }',
    searchHotKeywordsQuery: 'query searchHotKeywordsQuery($type: HotKeywordType) { searchHotKeywords(type: $type) }',
  },
  share: {
    downloadVideoMutation: 'mutation downloadVideoMutation($video_id: Int!) { downloadVideo(video_id: $video_id) }',
    shareCollectionMutation: 'query shareCollectionMutation($collection_id: Int!) { shareCollection(collection_id: $collection_id) }',
    shareCollectionQuery: 'query shareCollectionQuery($id: Int!) { shareCollection(collection_id: $id) }',
    sharePostQuery: 'query sharePostQuery($id: ID!) { sharePost(id: $id) }',
    shareArticleQuery: 'query shareArticleQuery($id: Int!) { shareRecipe(id: $id) }',
  },
  stick: {
    sticksQuery: 'query sticksQuery($place: String, $page: Int) { sticks(place: $place) { data { id cover place editorChoice { id title summary activities { data { id title movie { id movie_key } activityable_type activityable_id image_url } } editor { id age name avatar } movies(page: $page) { paginatorInfo { hasMorePages currentPage } data { id name introduction cover producer year type style region actors count_series country lang hits score created_at } } } } } }',
    stickQuery: 'query stickQuery($id: Int!, $page: Int) { stick(id: $id) { id cover place editorChoice { id title summary editor { id age name avatar } activities { data { id title movie { id movie_key } activityable_id image_url } } movies(page: $page) { paginatorInfo { hasMorePages currentPage } data { id name introduction cover producer year type style region actors count_series country lang hits score created_at } } } } }',
    stickPlacesQuery: 'query stickPlacesQuery { stickPlaces { name } }',
  },
  tag: {
    HotTagQuery: 'query HotTagQuery($page: Int) { tags(filter: HOT, page: $page) { data { id name count_plays count_posts count_views } } }',
    tagPostsQuery: 'query tagPostsQuery($tag_id: Int!, $page: Int, $order: PostOrderEnum, $visibility: TagVisibilityEnum) { tag(id: $tag_id) { id name count_posts count_plays count_views posts(visibility: $visibility, page: $page, order: $order) { paginatorInfo { total currentPage lastPage hasMorePages } data { ...postFragment } } } }',
    userTags: 'query userTags($id: Int!, $page: Int) { user(id: $id) { tags(page: $page) { paginatorInfo { total count } data { id name } } } }',
    tagQuery: 'query tagQuery($id: Int!) { tag(id: $id) { id name categories { id name logo content followed count_follows } } }',
    tagsCategoryQuery: 'query tagsCategoryQuery($type: Int!, $page: Int) { tagsCategory(type: $type, page: $page) { paginatorInfo { hasMorePages currentPage } data { id name categories { id name } } } }',
  },
  task: {
    CheckInsQuery: 'query CheckInsQuery($days: Int) { checkIns(days: $days) { today_checked keep_checkin_days checks { year date created_at checked gold_reward reward_rate } } }',
    clickFeedAD: 'mutation clickFeedAD { clickFeedAD2 { amount message } }',
    clickVideoAD: 'mutation clickVideoAD { clickAD { id created_at amount message } }',
    CreateCheckInMutation: 'mutation CreateCheckInMutation { createCheckIn { id gold_reward keep_checkin_days } }',
    highPraiseTaskMutation: 'mutation highPraiseTaskMutation($user_id: Int, $account: String!, $images: [String!]!, $info: String) { highPraiseTask( user_id: $user_id account: $account images: $images info: $info ) { id name review_flow { id name } next_reward_video_time assignment_status assignment_progress progress_details type details reward_info { gold ticket contribute } } }',
    tasksQuery: 'query tasksQuery { tasks(type: All) { id name icon group review_flow { id name } assignment_status assignment_progress progress_details next_reward_video_time type details reward_info { gold ticket contribute } resolve { submit_name } collection { id logo name description count_articles count_follows count_posts count_views updated_to_episode followed type status user { id name } } } }',
    addVisitWithDurationMutation: 'mutation addVisitWithDurationMutation($visited_id: Int!, $visited_type: VisitType = COLLECTION, $duration: Int) { addVisitWithDuration( visited_id: $visited_id visited_type: $visited_type duration: $duration ) { id duration } }',
    hasNewUserReward: 'query hasNewUserReward($user_id: Int!) { hasNewUserReward(user_id: $user_id) }',
    yinliuMdr: 'mutation yinliuMdr($type: MDRType) { yinliuMdr(type: $type) { id } }',
    TaskRewardMutation: 'mutation TaskRewardMutation($id: ID!, $high: Boolean) { rewardTask(id: $id, high: $high) { id reward_info { gold ticket contribute gold_high ticket_high contribute_high } } }',
    LuckyUserQuery: 'query LuckyUserQuery($user_id: Int!) { luckyUser(user_id: $user_id) { id status } }',
  },
  user: {
    meMetaQuery: 'query meMetaQuery { me { token uuid ...userFragment wallet { ...walletFragment } gold ticket balance exchangeRate total_contributes today_contributes phone title_phone } }',
    showUserBlockQuery: 'query showUserBlockQuery($user_id: Int!) { showUserBlock(user_id: $user_id, page: 1) { paginatorInfo { currentPage hasMorePages } data { id name avatar introduction count_likes count_articles followed_status } } }',
    userQuery: 'query userQuery($id: Int!) { user(id: $id) { ...userFragment wallet { ...walletFragment } phone } }',
    addUserBlockMutation: 'mutation addUserBlockMutation($id: Int!) { addUserBlock(id: $id) { id } }',
    removeUserBlockMutation: 'mutation removeUserBlockMutation($id: Int!) { removeUserBlock(id: $id) }',
    updateUserProfileMutation: 'mutation updateUserProfileMutation($id: Int!, $data: updateUserInfo!) { updateUserInfo(id: $id, input: $data) { id name gender birthday_msg introduction phone } }',
    updateUserBirthday: 'mutation updateUserBirthday($id: Int!, $input: updateUserInfo!) { updateUserInfo(id: $id, input: $input) { birthday_msg } }',
    updateUserGender: 'mutation updateUserGender($id: Int!, $gender: String!) { updateUserInfo(id: $id, input: {gender: $gender}) { id name gender introduction } }',
  },
  visit: {
    userVisitedArticlesQuery: 'query userVisitedArticlesQuery($user_id: Int!, $page: Int) { visits(user_id: $user_id, page: $page, visit_type: articles) { paginatorInfo { currentPage hasMorePages } data { id article { id type title body description time_ago cover hits count_likes count_replies count_comments count_tips liked answered_status question_reward user { avatar name id } category { id name logo } images { id url width height } video { id url duration info { width height rotate covers } cover_url } } } } }',
    userVisitedDiagramsQuery: 'query userVisitedDiagramsQuery($user_id: Int!, $page: Int) { visits(user_id: $user_id, visitType: DIAGRAM, page: $page) { paginatorInfo { currentPage hasMorePages } data { id diagram { id description title cover content poster count_visits episodes { paginatorInfo { total } } user { id avatar name } } } } }',
    userVisitedPostsQuery: 'query userVisitedPostsQuery($user_id: Int!, $page: Int) { visits(user_id: $user_id, page: $page, visit_type: posts) { paginatorInfo { currentPage hasMorePages } data { id post { id content description status user { id name avatar } images { id url width height } video { id url duration info { width height rotate covers } cover_url } spider { id } categories { id name logo } collections { id name description logo } current_episode liked count_likes count_comments count_visits review_id review_day is_ad created_at } } } }',
    cleanMyVisitsMutation: 'mutation cleanMyVisitsMutation { cleanMyVisits }',
  },
  wallet: {
    bindOAuth: 'mutation bindOAuth($input: bindOAuthInput) { bindOAuth(input: $input) { oauth_id oauth_type user { name } } }',
    createWithdrawMutation: 'mutation createWithdrawMutation($amount: Float!, $platform: Platform, $useWithdrawBadges: Boolean) { createWithdraw( amount: $amount platform: $platform useWithdrawBadges: $useWithdrawBadges ) { id created_at } }',
    getWithdrawAmountList: 'query getWithdrawAmountList { getWithdrawAmountList { tips amount description } }',
    goldsHistoryQuery: 'query goldsHistoryQuery($user_id: Int!, $page: Int) { golds(user_id: $user_id, page: $page, orderBy: {column: "id", order: DESC}) { paginatorInfo { currentPage hasMorePages } data { balance gold remark created_at time_ago } } }',
    sendVerifyCodeMutation: 'mutation sendVerifyCodeMutation($phone: String!, $action: verifyType!) { sendVerifyCode(phone: $phone, action: $action) { id code channel } }',
    setWalletPaymentInfoMutation: 'mutation setWalletPaymentInfoMutation($input: walletInput!) { setWalletPaymentInfo(input: $input) { id type balance pay_account real_name total_withdraw_amount available_balance today_withdraw_left } }',
    userWithdraws: 'query userWithdraws($wallet_id: Int!, $page: Int) { withdraws(wallet_id: $wallet_id, page: $page) { paginatorInfo { currentPage hasMorePages } data { id status amount remark trade_no to_account to_platform created_at } } }',
    withdrawDetailQuery: 'query withdrawDetailQuery($id: Int!) { withdraw(id: $id) { id status amount remark trade_no to_account to_platform created_at biz_no } }',
    createWithdrawReward: 'mutation createWithdrawReward($amount: Float!, $platform: Platform!) { createWithdrawReward(amount: $amount, platform: $platform) { id status amount remark biz_no trade_no to_account to_platform created_at } }',
    rechargesQuery: 'query rechargesQuery($user_id: Int!, $page: Int) { recharges(user_id: $user_id, page: $page) { paginatorInfo { hasMorePages currentPage } data { id user { id name avatar } title trade_no status amount platform created_at updated_at } } }',
    getRechargeSignature: 'mutation getRechargeSignature($amount: Float!, $platform: TradingPlatform) { getRechargeSignature(amount: $amount, platform: $platform) { ALIPAY WECHAT trade_no } }',
    transactionDetailsQuery: 'query transactionDetailsQuery($user_id: Int!, $page: Int, $type: WithdrawType) { transactionDetails(user_id: $user_id, page: $page, type: $type) { paginatorInfo { hasMorePages currentPage } data { type amount balance remark wallet { id type balance pay_account real_name total_withdraw_amount available_balance today_withdraw_left } status created_at } } }',
    incomeQuery: 'query incomeQuery($page: Int) { center_wallet { id type balance total_withdraw_amount center_total_withdraw center_pending_settlement_income center_yesterday_income withdraws(page: $page) { paginatorInfo { total hasMorePages currentPage } data { id status amount remark trade_no to_account to_platform created_at biz_no } } } }',
    centerWithdraws: 'query centerWithdraws($page: Int) { center_withdraws(page: $page) { paginatorInfo { currentPage hasMorePages } data { id status amount remark trade_no to_account to_platform created_at } } }',
    createCenterWithdrawMutation: 'mutation createCenterWithdrawMutation($amount: Float!, $platform: Platform, $useWithdrawBadges: Boolean) { center_createWithdraw( amount: $amount platform: $platform useWithdrawBadges: $useWithdrawBadges ) { id created_at } }',
    transactionsQuery: 'query transactionsQuery($page: Int) { center_transactions(page: $page) { paginatorInfo { currentPage hasMorePages } data { id type remark status amount balance fromUser { id name } toUser { id name } created_at updated_at } } }',
    goldToBalanceMutation: 'mutation goldToBalanceMutation($gold: Int) { goldToMoney(amount: $gold) }',
  },
  withdraw: {
    WithdrawInfoQuery: 'query withdrawInfoQuery($refetch: Int) { me(refetch: $refetch) { id gold ticket profile { id total_contributes answers_count } today_contributes week_contributes today_new_questions_count today_left_questions_count exchange_rate wallet { id pay_account pay_info_change_count total_withdraw_amount bind_platforms { alipay wechat qq } } withdrawToOptions withdrawInfo { tips amount description fontColor bgColor disable rule leftTime needContributes platform type } inviteWithdrawInfo { tips amount description fontColor bgColor disable rule leftTime needContributes platform type } auto_uuid_user } }',
    OAuthBindMutation: 'mutation OAuthBindMutation($code: String!, $oauth_type: String!) { oAuthBind(code: $code, oauth_type: $oauth_type) { id } }',
    WithdrawsQuery: 'query WithdrawsQuery($page: Int) { withdraws(page: $page) { paginatorInfo { currentPage hasMorePages } data { id status amount created_at remark to_platform } } }',
  },
};
/**
 * The selections shared between operations, keyed by the name that the texts spread. The key and
 * the name inside the text have to agree, or a spread can't be matched with its definition. One
 * entry builds on others: `signInFragment` spreads `userFragment` and `walletFragment`, so
 * whatever collects the fragments for a document must follow spreads inside fragments as well.
 * Adding a field here widens each operation that spreads the fragment, and the types above have to
 * be generated again to show it.
 */
export const fragments = {
  userFragment: 'fragment userFragment on User { id age name avatar gender gender_msg birthday_msg introduction background count_likes count_articles count_posts count_followers count_followings count_favorites followed_status parent_id role inviter { id name } vestAccounts { id name avatar uuid token } masterAccount { id name avatar uuid token } staffAccounts { id name avatar parent_id } }',
  walletFragment: 'fragment walletFragment on Wallet { id type balance real_name pay_account total_withdraw_amount available_balance today_withdraw_left platforms { alipay wechat } }',
  signInFragment: 'fragment signInFragment on User { uuid token ...userFragment wallet { ...walletFragment } gold ticket balance exchangeRate total_contributes today_contributes phone title_phone }',
  postFragment: 'fragment postFragment on Post { id spider { id } description cover status media_type liked count_visits count_likes count_comments review_id review_day is_ad created_at current_episode user { id name avatar followed_status gender age introduction } tag_names categories { id name logo } images { id url width height } video { id url cover dynamic_cover duration width height isHd json } movie { id name introduction cover } audio { id user { id name avatar } name url duration duration_ms play_time } }',
  meetupFragment: 'fragment meetupFragment on Article { id title description expires_at address images { id url } count_comments joined registration_has_closed count_participants participants { paginatorInfo { currentPage hasMorePages } data { id name avatar } } user { id name avatar age gender_msg phone wallet { id platforms { wechat } } } }',
  collectionFragment: 'fragment collectionFragment on Collection { id logo name description count_articles count_follows count_posts count_views updated_to_episode followed user { id name avatar } movie { id name introduction cover } }',
  issuesFragment: 'fragment issuesFragment on Issue { id title background isFollowed hide bonus amount isBestReply issueCategory { id name } user { avatar name id } gold images { id url width height } count_likes count_answers closed created_at updated_at reward rewardAnswer status end_time isFirstIssue }',
  solutionFragment: 'fragment solutionFragment on Solution { id answer image_urls liked count_likes count_unlikes count_comments count_visits created_at time_ago is_best user { id name avatar } comments { id } }',
  baikesFragment: 'fragment baikesFragment on Baike { id name introduction reason information clinical_feature check diagnosis treatment logo isFollowed }',
  mdr_articleFragment: 'fragment mdr_articleFragment on Article { id type __typename textBody visited time_ago favorited body description created_at cover hits count_likes count_comments count_tips title subject liked user { id name avatar introduction count_followers count_likes followed_status } category { id name logo } images { id url width height } video { id url duration width height cover } }',
  audibleFragment: 'fragment audibleFragment on Audible { id name introduction announcer cover type_names count_chapters is_over updated_at }',
  audioFragment: 'fragment audioFragment on Audio { id user { id name avatar } name url duration duration_ms play_time }',
  chatFragment: 'fragment chatFragment on Chat { id subject icon unreads time_ago updated_at lastMessage { id message } user { id name avatar } users { id name avatar } withUser { id name avatar gender age } type }',
  movieFragment: 'fragment movieFragment on Movie { id state name introduction cover producer year type style region actors count_series country lang hits score created_at favorited last_watch_series last_watch_progress count_comments count_favorites }',
  articleFragment: 'fragment articleFragment on Article { id type body title description created_at cover hits count_likes count_comments count_tips liked user { avatar name id } category { id name logo } images { id url width height } video { id url duration width height cover } }',
};
