/*
 * Empties the store and fills it with sample people, categories, questions and tags. `fillState`
 * runs the steps in the order they depend on each other: questions need their authors, and tags
 * look up stored categories. One seeded generator supplies the made-up numbers, so they repeat at
 * each run, while times are counted back from now.
 */
import { newUser } from './accounts';
import { categories } from './content/categories';
import { people } from './content/people';
import { tags } from './content/tags';
import type * as content from './content/types';
import { hashPassword } from './passwords';
import { levels } from './points';
import { seeded } from './random';
import { clearState, db, type Picture, type Tag, type User, type Video } from './state';
import { DAY, HOUR } from './time';

const media = (file: string) => `/media/${file}`;

const addPicture = ({ file, width, height }: content.Picture): Picture =>
  db.pictures.add({ path: media(file), width, height });
const addVideo = ({ file, cover, width, height, duration }: content.Video): Video =>
  db.videos.add({ path: media(file), cover: media(cover), width, height, duration });

function addPeople() {
  // Hashed once and shared by all sample accounts, which spares a hash for each person.
  const password = hashPassword('123456');
  const users = new Map<string, User>();
  // People without an `account` get neither phone nor password; they are there as authors and
  // company.
  for (const { key, account, avatar, level, role, gender, ...person } of people) {
    const user = newUser({
      ...person,
      gender: gender ?? 0,
      avatar: avatar && media(avatar),
      role: role ?? 'NORMAL_USER',
      exp: levels[level - 1].exp,
      energy: levels[level - 1].ticket_max,
      phone: account ?? null,
      password: account ? password : null,
    });
    // A Map keeps insertion order, and `addQuestions` takes the first person as the official
    // author.
    users.set(key, user);
  }
  return users;
}

function addQuestions(users: Map<string, User>, random: () => number) {
  const [official] = users.values();
  for (const { id, name, description, icon, answers, ...category } of categories) {
    const stored = db.categories.add({
      id,
      name,
      description,
      icon: media(icon),
      tips: category.tips ?? null,
      is_official: category.official ? 1 : 0,
      can_audit: category.canAudit ?? false,
      min_answer_correct: category.minAnswerCorrect ?? 0,
      takesQuestions: category.allowSubmit ?? true,
      psychological: false,
      children: [],
      answers_count: answers,
      createdAt: Date.now() - 400 * DAY,
    });
    for (const {
      description,
      options,
      answer,
      gold,
      image,
      video,
      explanation,
      author,
    } of category.questions) {
      // Up to 899 answers, of which 35 to 95 percent are right. Two draws of 0.5 give 450 answers,
      // 292 right and 158 wrong. An added or removed draw would shift all numbers that follow.
      const count = Math.floor(random() * 900);
      const correct = Math.floor(count * (0.35 + random() * 0.6));
      db.questions.add({
        description,
        options,
        answer,
        gold,
        ticket: 1,
        status: 1,
        remark: null,
        image: image ? addPicture(image) : null,
        video: video ? addVideo(video) : null,
        explanation: explanation
          ? db.explanations.add({
              content: explanation.content ?? null,
              images: explanation.image ? [addPicture(explanation.image)] : [],
              video: explanation.video ? addVideo(explanation.video) : null,
            })
          : null,
        category: stored,
        user: (author && users.get(author)) || official,
        correct_count: correct,
        wrong_count: count - correct,
        accepted_count: 0,
        declined_count: 0,
        createdAt: Date.now() - Math.floor(random() * 300 * DAY) - HOUR,
      });
    }
  }
  // A second pass, because a category can name children that come later in the list. Ids that
  // aren't stored are dropped.
  for (const { id, children } of categories) {
    const category = db.categories.get(id);
    if (category) category.children = (children ?? []).flatMap((child) => db.categories.get(child) ?? []);
  }
}

function addTags() {
  // The sub-tags are stored before their parent, since the arguments are evaluated first. A tag's
  // categories are those that list its name.
  const add = (id: number, name: string, isTab: boolean, subTags: Tag[]) =>
    db.tags.add({
      id,
      name,
      isTab,
      subTags,
      categories: categories.flatMap((one) => (one.tags.includes(name) && db.categories.get(one.id)) || []),
    });
  for (const { id, name, subTags } of tags)
    add(
      id,
      name,
      true,
      subTags.map((sub) => add(sub.id, sub.name, false, [])),
    );
}

/** Sample content anew. */
export function fillState() {
  // Has to come first: ids are given by the content, and old records would otherwise mix with the
  // new ones.
  clearState();
  const random = seeded(20240304);
  const users = addPeople();
  addQuestions(users, random);
  addTags();
}
