export type Role = 'ROOT_USER' | 'EDITOR_USER' | 'STAR_USER' | 'MODERATOR_USER' | 'NORMAL_USER';

export type Person = {
  key: string;
  /** Phone number of the accounts that one can sign in to by password. */
  account?: string;
  name: string;
  /** 0 male, 1 female. */
  gender: 0 | 1 | null;
  /** File under the media folder, as all file names here. */
  avatar: string | null;
  introduction: string | null;
  /** As the profile editor writes it: 2001年3月4日. */
  birthday: string | null;
  level: number;
  role?: Role;
};

export type Picture = { file: string; width: number; height: number };

/** `cover`: its first picture; `duration` in seconds. */
export type Video = Picture & { cover: string; duration: number };

export type Question = {
  /** Names a question that something else refers to. */
  key?: string;
  description: string;
  options: string[];
  /** Letters of the right options, ascending: "A", "AC". */
  answer: string;
  gold: number;
  explanation?: { content?: string; image?: Picture; video?: Video };
  image?: Picture;
  video?: Video;
  /** Key of a person. Without one the question is official: it belongs to the first person. */
  author?: string;
};

/** A settled question among those under review: it shows whether a reviewer votes with care. */
export type CheckQuestion = Question & { status: 1 | -2; tip: { title: string; body: string } };

/** As an author sees it: -3 draft, -2 rejected, -1 taken down, 0 under review, 1 accepted. */
export type OwnQuestion = Question & { category: number; status: -3 | -2 | -1 | 0 | 1; remark?: string };

export type Category = {
  id: number;
  name: string;
  description: string;
  icon: string;
  /** Names of tags and sub-tags that it stands under; none for a child category. */
  tags: string[];
  /** How many people have answered in it. */
  answers: number;
  /** A hint shown under each answered question. */
  tips?: string;
  official?: boolean;
  canAudit?: boolean;
  /** Right answers that unlock reviewing and submitting; 0: open to everybody. */
  minAnswerCorrect?: number;
  /** False: takes no questions from users. */
  allowSubmit?: boolean;
  /** Ids of categories shown beside it. */
  children?: number[];
  questions: Question[];
  underReview?: Question[];
  checks?: CheckQuestion[];
};

export type Tag = { id: number; name: string; subTags: { id: number; name: string }[] };

/** `about`: name of the category or psychological test that it fits; without one it fits any question. */
export type Comment = { text: string; about?: string };

/** Each option speaks for one result, named by its `value`; the result chosen most often wins, the first in a tie. */
export type PsychologicalTest = {
  id: number;
  name: string;
  description: string;
  banner: string;
  answers: number;
  /** Its result shows only after a video. */
  needsVideo: boolean;
  questions: { text: string; options: { text: string; result: string }[] }[];
  /** `cover` shows title and text. */
  results: { value: string; title: string; text: string; cover: string }[];
};
