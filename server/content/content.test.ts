/*
 * Checks the written content of the server for mistakes that types cannot catch. The questions of
 * all categories are gathered once at the top, and the tests then read these shared lists without
 * changing them. Some tests look at the questions themselves, others at names, ids and media files
 * that one part of the content uses to point at another. Most collect the offenders and compare
 * them with an empty list, so that a failure shows what is wrong.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import test from 'node:test';
import { measure } from '../rules/pictures';
import { categories } from './categories';
import { comments } from './comments';
import { filmSize, films } from './films';
import { ownQuestions } from './ownQuestions';
import { people } from './people';
import { psychologicalTests } from './psychologicalTests';
import { tags } from './tags';
import type { Question } from './types';

const asked = categories.flatMap((category) => category.questions);
const reviewed = categories.flatMap(({ underReview = [], checks = [] }) => [...underReview, ...checks]);
const letters = (question: Question) => [...'ABCDEF'].slice(0, question.options.length);
/**
 * Keeps each text that already stood earlier: a, b, a gives the second a.
 */
const repeated = (texts: string[]) => texts.filter((text, at) => texts.indexOf(text) < at);

test('every answer names options of its question, in order', () => {
  const wrong = [...asked, ...reviewed, ...ownQuestions].filter((question) => {
    const right = letters(question).filter((letter) => question.answer.includes(letter));
    // Letters come back in option order, so `CA` turns into `AC` and fails, as do a doubled letter
    // and one beyond the options. An empty answer fails too, and so does one that names every
    // option, as it asks nothing.
    return !question.answer || right.join('') !== question.answer || right.length === question.options.length;
  });
  assert.deepEqual(wrong, []);
});

test('no question is asked twice, no option stands twice in a question', () => {
  const accepted = [...asked, ...ownQuestions.filter((question) => question.status === 1)];
  // Entries without a status count as open; those with one count only while it is 1. The others
  // may repeat a question.
  const open = reviewed.filter((question) => !('status' in question) || question.status === 1);
  // The picture belongs to the question, so the same words may stand below two different pictures.
  const stem = ({ description, image }: Question) => `${description}${image?.file ?? ''}`;
  assert.deepEqual(repeated([...accepted, ...open].map(stem)), []);
  assert.deepEqual(
    [...asked, ...reviewed].filter((question) => repeated(question.options).length),
    [],
  );
});

test('categories hold enough questions', () => {
  // Categories without questions of their own are left out, or they would fail the minimum.
  const filled = categories.filter((category) => category.questions.length);
  const few = filled.filter(({ official, questions }) => questions.length < (official ? 25 : 12));
  assert.deepEqual(
    few.map((category) => category.name),
    [],
  );
  assert.ok(filled.filter((category) => category.questions.length >= 20).length >= 12);
  // Short questions with one right letter, a reward of at least 10 and nothing to look at. A
  // longer text or a smaller reward takes a question out of this supply.
  const forBattles = asked.filter(
    ({ answer, gold, image, video, description }) =>
      answer.length === 1 && gold >= 10 && !image && !video && description.length <= 25,
  );
  assert.ok(forBattles.length >= 60);
});

test('a guesser who always taps the same letter, or the longest option, gains nothing', () => {
  const single = asked.filter((question) => question.answer.length === 1 && question.options.length === 4);
  for (const letter of 'ABCD') {
    const share = single.filter((question) => question.answer === letter).length / single.length;
    // Both bounds are exclusive: of 100 such questions, each letter must be right 21 to 29 times.
    // Adding many with the same letter can break this for all categories together.
    assert.ok(share > 0.2 && share < 0.3, `${letter}: ${share}`);
  }
  const longest = single.filter(({ answer, options }) => {
    const right = options['ABCD'.indexOf(answer)];
    // Only a right option longer than all others counts; a tie gives the guesser no hint.
    return options.every((option) => option === right || option.length < right.length);
  });
  assert.ok(longest.length / single.length < 0.3, `${longest.length} of ${single.length}`);
});

test('every name leads somewhere', () => {
  const names = new Set(tags.flatMap((tag) => [tag.name, ...tag.subTags.map((sub) => sub.name)]));
  const keys = new Set(people.map((person) => person.key));
  const ids = new Set([...categories, ...psychologicalTests].map((category) => category.id));
  // Categories and psychological tests share one range of ids. The set drops duplicates, so a
  // doubled id makes it smaller than the sum.
  assert.equal(ids.size, categories.length + psychologicalTests.length);
  for (const { id, name, tags: under, children = [] } of categories) {
    assert.ok(under.every((tag) => names.has(tag)) && children.every((id) => ids.has(id)), name);
    // A category without tags is still found if another lists it as a child.
    const reachable = under.length || categories.some((parent) => parent.children?.includes(id));
    assert.ok(reachable, name);
  }
  for (const { author } of [...asked, ...reviewed]) assert.ok(!author || keys.has(author), author);
  const subjects = new Set([...categories, ...psychologicalTests].map((one) => one.name));
  for (const { about } of comments) assert.ok(!about || subjects.has(about), about);
  for (const { category } of ownQuestions) assert.ok(ids.has(category), String(category));
});

test('every file stands, and pictures have the size that they are told to have', () => {
  const read = (file: string) => readFileSync(`${__dirname}/../assets/media/${file}`);
  const questions = [...asked, ...reviewed, ...ownQuestions];
  // An explanation can carry a picture or video of its own, so it is checked like a question.
  const holders = questions.flatMap((question) => [question, question.explanation ?? {}]);
  const videos = holders.flatMap(({ video }) => video ?? []);
  // A cover must be as large as its video is said to be, so it joins the pictures under the
  // video's size.
  const covers = videos.map((video) => ({ ...video, file: video.cover }));
  for (const { file, width, height } of [...holders.flatMap(({ image }) => image ?? []), ...covers]) {
    // A file that cannot be measured gives two undefined sizes, so the comparison fails and names
    // the file.
    const { width: w, height: h } = measure(read(file)) ?? {};
    assert.deepEqual([w, h], [width, height], file);
  }
  const results = psychologicalTests.flatMap((one) => one.results.map((result) => result.cover));
  const banners = psychologicalTests.map((one) => one.banner);
  const icons = categories.map((category) => category.icon);
  const avatars = people.flatMap((person) => person.avatar ?? []);
  for (const file of [...results, ...banners, ...icons, ...avatars]) assert.ok(measure(read(file)), file);
  for (const { file } of videos) assert.ok(read(file).length, file);
  for (const { file } of films) {
    const { width, height } = measure(read(`${file}.jpg`)) ?? {};
    assert.deepEqual([width, height], [filmSize.width, filmSize.height], file);
    assert.ok(read(`${file}.mp4`).length, file);
  }
});

test('every test can lead to each of its results', () => {
  for (const { name, questions, results } of psychologicalTests) {
    // Each question needs exactly one option for each result, and the results must be listed in
    // sorted order, as only the options are sorted here. With results A, B, C, options leading to
    // C, A, B pass, while A, A, B fail.
    const values = results.map((result) => result.value);
    for (const { options } of questions)
      assert.deepEqual(options.map((option) => option.result).sort(), values, name);
  }
});
