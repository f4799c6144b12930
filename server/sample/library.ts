/*
 * Turns the static content into stored users, categories, questions, votes and tags. People come
 * first because questions name their authors by key; categories must be stored before own
 * questions, reviews and tags, which find them by id. Questions pass through one builder that
 * stores pictures, videos and explanations along the way. The random source is shared, so one more
 * or one fewer draw changes the numbers after it.
 */
import { categories } from '../content/categories';
import { ownQuestions } from '../content/ownQuestions';
import { people } from '../content/people';
import { psychologicalTests } from '../content/psychologicalTests';
import { tags } from '../content/tags';
import type * as content from '../content/types';
import { newUser } from '../rules/accounts';
import { hashPassword } from '../rules/passwords';
import { levels } from '../rules/points';
import { DAY } from '../rules/time';
import { type Category, db, type Picture, type Question, type Tag, type User, type Video } from '../state';

/** Sample users by the keys of their content. */
export type People = Map<string, User>;

const media = (file: string) => `/media/${file}`;

const addPicture = ({ file, width, height }: content.Picture): Picture =>
  db.pictures.add({ path: media(file), width, height });
/** The same file is the same video wherever it shows. */
export const addVideo = ({ file, cover, width, height, duration }: content.Video): Video =>
  db.videos.list(({ path }) => path === media(file))[0] ??
  db.videos.add({ path: media(file), cover: media(cover), width, height, duration });

export function addPeople(): People {
  // Hashed once and shared by the people who have an account; the others get null.
  const password = hashPassword('123456');
  const joined = Date.now() - 200 * DAY;
  // The map keeps the order of the content. Callers pick the first entry as the official user, the
  // second as xiaoming and the seventh onwards as ordinary people, so reordering the content
  // changes their roles. Level 3 reads levels[2] for both experience and energy.
  return new Map(
    people.map(({ key, account, avatar, level, role = 'NORMAL_USER', ...person }, index) => [
      key,
      newUser({
        ...person,
        role,
        avatar: avatar && media(avatar),
        exp: levels[level - 1].exp,
        energy: levels[level - 1].ticket_max,
        phone: account ?? null,
        password: account ? password : null,
        verifiedAt: account ? joined : null,
        createdAt: joined + index * DAY,
      }),
    ]),
  );
}

function addQuestion(
  { description, options, answer, gold, image, video, explanation }: content.Question,
  place: Pick<Question, 'category' | 'user' | 'status' | 'remark'>,
  random: () => number,
) {
  // Published questions get 0 to 899 answers, others none. The right share runs from 0.35 to just
  // under 0.95: 401 answers and a draw of 0.25 give 401 × 0.5, so 200 right and 201 wrong.
  const count = place.status === 1 ? Math.floor(random() * 900) : 0;
  const correct_count = Math.floor(count * (0.35 + random() * 0.6));
  // The age is one day plus up to 150 more. Callers that need a certain time overwrite createdAt
  // afterwards.
  return db.questions.add({
    ...place,
    description,
    options,
    answer,
    gold,
    ticket: 1,
    image: image ? addPicture(image) : null,
    video: video ? addVideo(video) : null,
    explanation: explanation
      ? db.explanations.add({
          content: explanation.content ?? null,
          images: explanation.image ? [addPicture(explanation.image)] : [],
          video: explanation.video ? addVideo(explanation.video) : null,
        })
      : null,
    correct_count,
    wrong_count: count - correct_count,
    accepted_count: 0,
    declined_count: 0,
    wasAccepted: place.status === 1,
    tip: null,
    createdAt: Date.now() - Math.floor(random() * 150 * DAY) - DAY,
  });
}

function addCategory(
  given: Pick<Category, 'id' | 'name' | 'description' | 'icon' | 'answers_count'> & Partial<Category>,
) {
  // The given fields are spread last so that they win over these defaults.
  return db.categories.add({
    tips: null,
    is_official: 0,
    can_audit: false,
    min_answer_correct: 0,
    takesQuestions: true,
    psychological: false,
    children: [],
    createdAt: Date.now() - 300 * DAY,
    ...given,
  });
}

export function addCategories(users: People, random: () => number) {
  const [official] = users.values();
  for (const { id, name, description, icon, answers, questions, ...more } of categories) {
    const category = addCategory({
      id,
      name,
      description,
      icon: media(icon),
      answers_count: answers,
      tips: more.tips ?? null,
      is_official: more.official ? 1 : 0,
      can_audit: more.canAudit ?? false,
      min_answer_correct: more.minAnswerCorrect ?? 0,
      takesQuestions: more.allowSubmit ?? true,
    });
    for (const question of questions) {
      // A missing or unknown author falls back to the official user here, whereas addReviews
      // stores null.
      const user = (question.author && users.get(question.author)) || official;
      addQuestion(question, { category, user, status: 1, remark: null }, random);
    }
  }
  // Children are linked in a second pass because a category may list one that comes later in the
  // content. Unknown ids drop out as empty arrays.
  for (const { id, children = [] } of categories) {
    const category = db.categories.get(id);
    if (category) category.children = children.flatMap((child) => db.categories.get(child) ?? []);
  }
  for (const { id, name, description, banner, answers } of psychologicalTests)
    addCategory({
      id,
      name,
      description,
      icon: media(banner),
      answers_count: answers,
      takesQuestions: false,
      psychological: true,
    });
}

/** What users have sent in: open questions, and settled ones that check the reviewers. */
export function addReviews(users: People, random: () => number) {
  for (const { id, underReview = [], checks = [] } of categories) {
    const category = db.categories.get(id);
    if (!category) continue;
    const add = (question: content.Question, status: number) => {
      const user = (question.author && users.get(question.author)) || null;
      return addQuestion(question, { category, user, status, remark: null }, random);
    };
    for (const question of underReview) add(question, 0);
    // The tip is taken off before the question is built and set on the stored record.
    for (const { tip, ...question } of checks) add(question, question.status).tip = tip;
  }
  // Votes come after the loop so that the open questions of every category are there to be found.
  addVotes([...users.values()].slice(6), random);
}

/** Some votes for each open question. The first of the review category needs one more. */
function addVotes(voters: User[], random: () => number) {
  const open = db.questions.list(({ status }) => status === 0);
  const decided = open.find(({ category }) => category.min_answer_correct > 0);
  for (const question of open) {
    // Nine votes for the first open question whose category asks for correct answers, 0 to 5 for
    // the rest. The author is filtered out before the cut, so the count holds as long as there are
    // enough voters.
    const count = question === decided ? 9 : Math.floor(random() * 6);
    for (const user of voters.filter((voter) => voter !== question.user).slice(0, count)) {
      const accepts = random() < 0.7;
      // Falls between the question's creation and now, so no vote is older than its question.
      const at = question.createdAt + random() * (Date.now() - question.createdAt);
      db.votes.add({ user, question, accepts, reason: null, at });
      // The counters must match the stored votes, so both change together.
      if (accepts) question.accepted_count++;
      else question.declined_count++;
    }
  }
}

/** The author's newest question comes first in the content. */
export function addOwnQuestions(user: User, random: () => number) {
  // Stored from oldest to newest. With five questions the first gets 5 × 2 = 10 days back and the
  // last 2, replacing the random date from addQuestion.
  ownQuestions.toReversed().forEach(({ category: id, status, remark = null, ...question }, index, all) => {
    const category = db.categories.get(id);
    if (!category) return;
    const added = addQuestion(question, { category, user, status, remark }, random);
    added.createdAt = Date.now() - (all.length - index) * 2 * DAY;
  });
}

export function addTags() {
  const add = (id: number, name: string, isTab: boolean, subTags: Tag[]) =>
    db.tags.add({
      id,
      name,
      isTab,
      subTags,
      categories: categories.flatMap((one) => (one.tags.includes(name) && db.categories.get(one.id)) || []),
    });
  for (const { id, name, subTags } of tags) {
    // Sub-tags are stored before their parent, which holds the records themselves.
    const added = subTags.map((sub) => add(sub.id, sub.name, false, []));
    add(id, name, true, added);
  }
}
