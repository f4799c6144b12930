/**
 * All state lives here, in plain collections. Records refer to each other directly; a field that the API
 * answers as it stands has the schema's name, everything else a name of its own.
 */
import type { Curation, NotificationType, WithdrawPlatformEnum } from './schema.gen';

export class Table<Row extends { id: number }> extends Map<number, Row> {
  private last = 0;

  /** Adds a record under the next free id, or under its own. */
  add(row: Omit<Row, 'id'> & { id?: number }): Row {
    const id = row.id ?? this.last + 1;
    this.last = Math.max(this.last, id);
    const record = { ...row, id } as Row;
    this.set(id, record);
    return record;
  }

  list(filter: (row: Row) => boolean = () => true): Row[] {
    return [...this.values()].filter(filter);
  }
}

export type Role = 'ROOT_USER' | 'EDITOR_USER' | 'STAR_USER' | 'MODERATOR_USER' | 'NORMAL_USER';
export type Platform = 'wechat' | 'alipay' | 'qq';

export type User = {
  id: number;
  name: string;
  /** An address, or a path under this server. */
  avatar: string | null;
  gender: number | null;
  introduction: string | null;
  birthday: string | null;
  age: number | null;
  role: Role;
  createdAt: number;

  phone: string | null;
  deviceId: string;
  password: string | null;
  verifiedAt: number | null;
  /** Made from the device or its phone number and without a password yet. */
  automatic: 'device' | 'phone' | null;
  disabled: boolean;
  deleted: boolean;
  /** The accounts at other platforms that this user has linked. */
  linked: { [platform in Platform]?: string };
  /** Who has signed in to the sibling app with one tap. */
  kelvoUser: { id: number; name: string; account: string } | null;
  realName: string | null;
  payoutChangesLeft: number;
  inviter: User | null;
  invitedAt: number | null;
  /** Made when it is first asked for. */
  inviteCode: string | null;
  /** The movements of his invitation wallet, in yuan. */
  inviteIncomes: InviteIncome[];
  /** Stages of invitation that he has completed. */
  invitationStage: number;

  exp: number;
  gold: number;
  energy: number;
  /** The day to which `energy` belongs: it is full again on the next one. */
  energyDay: number;
  is_auditer: boolean;

  answers: Answer[];
  golds: GoldChange[];
  contributes: ContributeChange[];
  signIns: SignIn[];
  tasks: Map<number, TaskMark>;
  /** When each reward was last claimed. */
  claims: Map<string, number>;
  /** Answers already counted towards a reward video. */
  rewardedAnswers: number;
  unrewardedVotes: number;
  /** How often he did today what a task asks for and no record shows. */
  doings: { [doing in Doing]?: { day: number; count: number } };
  ratings: Map<number, string>;
  /** Official notices up to this time are read. */
  noticesReadAt: number;
  /** Places of the medals he has been told of. */
  medals: Set<number>;
  /** The last one that was handed in. */
  exam: { key: string; passed: boolean; paid: boolean } | null;
  /** The posts he has seen, the last one at the end. */
  visits: Map<Post, Visit>;
};

export type Answer = {
  id: number;
  question: Question;
  right: boolean;
  /** Seconds */
  time: number;
  at: number;
  /** Wisdom points it paid. */
  gold: number;
};
export type InviteIncome = {
  id: number;
  amount: number;
  balance: number;
  /** Whose doing it was; null for what isn't income. */
  from: 'apprentice' | 'secondary' | null;
  remark: string;
  at: number;
};
export type GoldChange = { gold: number; balance: number; remark: string; at: number };
export type ContributeChange = { id: number; amount: number; balance: number; reason: string; at: number };
export type SignIn = {
  id: number;
  at: number;
  /** Its place in the running week, from 1. */
  place: number;
  gold_reward: number;
  contribute_reward: number;
  reward_rate: number;
};
/** What tasks count beside answers, questions and withdrawals. */
export type Doing = 'share' | 'shareIncome' | 'watchPost' | 'import';
/** What a user did about a task itself. */
export type TaskMark = {
  day: number;
  received: boolean;
  completed: boolean;
  repliedAt: number | null;
  claims: number;
  claimedAt: number;
};

export type Picture = { id: number; path: string; width: number; height: number };
export type Video = {
  id: number;
  path: string;
  cover: string | null;
  width: number;
  height: number;
  duration: number;
  /** MD5 of an uploaded file. */
  hash?: string;
};
export type Explanation = { id: number; content: string | null; images: Picture[]; video: Video | null };

export type Category = {
  id: number;
  name: string;
  icon: string;
  description: string;
  tips: string | null;
  is_official: number;
  can_audit: boolean;
  min_answer_correct: number;
  takesQuestions: boolean;
  psychological: boolean;
  children: Category[];
  /** Users who have answered in it. */
  answers_count: number;
  createdAt: number;
};
export type Tag = {
  id: number;
  name: string;
  /** A tab of the home page, not a sub-tag. */
  isTab: boolean;
  subTags: Tag[];
  categories: Category[];
};

export type Question = {
  id: number;
  description: string;
  /** A, B, C … in this order. */
  options: string[];
  answer: string;
  status: number;
  remark: string | null;
  gold: number;
  ticket: number;
  image: Picture | null;
  video: Video | null;
  explanation: Explanation | null;
  category: Category;
  user: User | null;
  correct_count: number;
  wrong_count: number;
  accepted_count: number;
  declined_count: number;
  /** Its author has been paid for it. */
  wasAccepted: boolean;
  /** Explains the status of a question that checks reviewers. */
  tip: { title: string; body: string } | null;
  createdAt: number;
};
export type Vote = {
  id: number;
  user: User;
  question: Question;
  accepts: boolean;
  reason: string | null;
  at: number;
};

/** A video that somebody shows to all. */
export type Post = {
  id: number;
  description: string;
  user: User;
  /** Null while an import runs, or if it failed. */
  video: Video | null;
  /** How it came here from another app. */
  spider: Import | null;
  /** The longer one from which it is taken. */
  movie: Movie | null;
  /** It fills the feed's ad slots and stands in no list. */
  is_ad: boolean;
  ad_type: string | null;
  createdAt: number;
};
/** A longer video of one or more episodes. */
export type Movie = {
  id: number;
  name: string;
  description: string;
  cover: string;
  episodes: { name: string; video: Video }[];
  actors: string;
  type: string;
  year: string | null;
  country: string | null;
  score: number | null;
  hits: number;
  user: User;
  createdAt: number;
};
/** Where a user has stopped. */
export type MovieWatch = {
  id: number;
  user: User;
  movie: Movie;
  series_index: number;
  /** Seconds, as the app sent them. */
  progress: string;
  at: number;
};
export type Import = {
  id: number;
  status: 'PROCESSING_STATUS' | 'SUCCESS_STATUS' | 'FAILED_STATUS';
  source_url: string;
  title: string;
  reward: number;
  remark: string;
};
export type Visit = {
  id: number;
  post: Post;
  /** Seconds */
  duration: number;
};

/** What can be liked, commented, followed, reported … */
export type TargetType =
  'users' | 'questions' | 'categories' | 'comments' | 'feedbacks' | 'videos' | 'posts' | 'movies';

/** One user's standing tie to something: it stays when he ends it, so that its id does too. */
export type Tie = {
  id: number;
  kind: 'like' | 'dislike' | 'favorite' | 'follow' | 'block';
  user: User;
  type: TargetType;
  target: number;
  /** Null while ended. */
  since: number | null;
};
export type Report = { id: number; user: User; type: TargetType; target: number; reason: string; at: number };

export type Comment = {
  id: number;
  type: TargetType;
  target: number;
  user: User;
  content: string;
  images: Picture[];
  /** The comment in whose list of replies this one stands. */
  parent: Comment | null;
  /** The reply that it answers. */
  reply: Comment | null;
  /** The comment that it quotes, in a feedback thread. */
  parent_comment: Comment | null;
  rank: number;
  at: number;
  deleted: boolean;
  rewarded: boolean;
};
export type Feedback = {
  id: number;
  title: string | null;
  content: string;
  images: Picture[];
  typeId: number;
  contact: string | null;
  user: User;
  hot: number;
  at: number;
};

/** One thing that happened to a user. */
export type Notification = {
  id: number;
  receiver: User;
  /** Who commented, liked or followed; else the receiver himself. */
  user: User;
  group: NotificationType;
  type: string;
  at: number;
  readAt: number | null;
  data_title: string;
  data_message?: string | null;
  data_description?: string | null;
  data_type?: TargetType | 'withdraws';
  data_id?: number;
  data?: { gold?: number; isWin?: boolean };
  comment?: Comment;
  /** The like or follow itself. */
  tie?: Tie;
  report?: Report;
  withdrawal?: Withdrawal;
  curation?: Curation;
  question?: Question;
  /** Its place among the medals. */
  medal?: number;
  user_reward?: { gold?: number; ticket?: number; contribute?: number };
};
/** An official announcement to everybody. */
export type Notice = { id: number; title: string; content: string; route: string | null; at: number };
/** Two people, or one and the robot, who answer the same questions at the same time. */
export type Battle = {
  id: number;
  players: User[];
  questions: Question[];
  scores: Map<User, { score: number; at: number }>;
  /** With the robot when its questions are first asked for: until then it keeps nobody waiting. */
  startedAt: number | null;
  /** Who has said that he is done. */
  finished: Set<User>;
  /** Who went away in the middle, which ended it. */
  left: User | null;
  paid: Set<User>;
};

export type Chat = {
  id: number;
  users: User[];
  /** The last message that each member has read. */
  read: Map<User, number>;
  /** The last message when a member took the chat off his list. */
  hidden?: Map<User, number>;
  /** Who made a group, and may change it. Two people's chat has nobody. */
  user?: User;
  subject?: string | null;
};
export type Message = { id: number; chat: Chat; user: User; text: string; at: number };

export type Withdrawal = {
  id: number;
  user: User;
  /** Yuan */
  amount: number;
  platform: WithdrawPlatformEnum | 'prosk';
  /** The outside account that the money goes to. */
  account: string;
  kind: 'daily' | 'activity';
  /** -1 failed, 0 pending, 1 paid */
  status: number;
  remark: string | null;
  at: number;
  /** When it is paid or failed; null for one that stays pending. */
  settlesAt: number | null;
};
export type Code = {
  id: number;
  account: string;
  action: string;
  code: string;
  at: number;
  /** None once it was used. */
  triesLeft: number;
};
/** Entries of a draw, by the day that ends with it. */
export type DrawEntry = { id: number; user: User; day: number; amount: number | null };

const empty = () => ({
  users: new Table<User>(),
  questions: new Table<Question>(),
  posts: new Table<Post>(),
  movies: new Table<Movie>(),
  movieWatches: new Table<MovieWatch>(),
  votes: new Table<Vote>(),
  categories: new Table<Category>(),
  tags: new Table<Tag>(),
  comments: new Table<Comment>(),
  feedbacks: new Table<Feedback>(),
  pictures: new Table<Picture>(),
  videos: new Table<Video>(),
  explanations: new Table<Explanation>(),
  ties: new Table<Tie>(),
  reports: new Table<Report>(),
  notifications: new Table<Notification>(),
  notices: new Table<Notice>(),
  chats: new Table<Chat>(),
  messages: new Table<Message>(),
  battles: new Table<Battle>(),
  /** Who looks for a rival, the one who has waited longest first. */
  challengers: new Set<User>(),
  /** How often each user has looked for one. */
  challenges: new Map<User, number>(),
  withdrawals: new Table<Withdrawal>(),
  drawEntries: new Table<DrawEntry>(),
  tokens: new Map<string, User>(),
  /** The newest code comes first. */
  codes: [] as Code[],
  /** Devices that have had the new-user reward. */
  rewardedDevices: new Set<string>(),
  /** Good for one upload until a time. */
  uploadSignatures: new Map<string, number>(),
  /** Uploaded files by their name under /media/. */
  files: new Map<string, { type: string; data: Buffer }>(),
  adSlots: 0,
  lastId: 0,
});

export const db = empty();
export const clearState = () => Object.assign(db, empty());

/** Ids of records that live inside others. */
export const nextId = () => ++db.lastId;
