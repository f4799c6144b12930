/*
 * Runs the feed against a mocked fetch that hands out prepared batches or errors in order. The
 * tests call the feed's methods, wait for pending promises and then compare the shown question,
 * the error and the number of fetches.
 */
import { QuestionFeed } from './QuestionFeed';
import type { Question } from './question';

/**
 * Questions with nothing but an id, wrapped as `data.questions`, where the feed looks by default.
 */
const batch = (...ids: number[]) => ({
  data: { questions: ids.map((id) => ({ id }) as Question) },
});
/**
 * `process.nextTick` receives the promise's resolve as its callback. The mock uses no timers, so
 * this wait is enough for a load to finish.
 */
const settled = () => new Promise(process.nextTick);

/** A feed that gets these answers, one after another, and has loaded the first. */
async function feedOf(...answers: (object | Error)[]) {
  const fetchQuestions = jest.fn(async () => {
    // Each call uses up one answer, so the order of the arguments is the order of the fetches.
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const feed = new QuestionFeed(() => ({ fetchQuestions }));
  feed.load();
  await settled();
  return { feed, fetchQuestions };
}

test('goes through one batch after another', async () => {
  const { feed } = await feedOf(batch(1, 2), batch(2));
  const shown = [feed.question?.id];
  feed.next();
  shown.push(feed.question?.id);
  // Nothing waits any more, so this turn shows no question and starts a load, whose arrival is the
  // next turn. With the first load and the step to question 2 that makes four.
  feed.next();
  expect(feed.question).toBeNull();
  await settled();
  shown.push(feed.question?.id);
  expect(shown).toEqual([1, 2, 2]);
  // The same question again is another turn.
  expect(feed.turn).toBe(4);
});

test('a batch fetched ahead is there at once, and fetched once', async () => {
  const { feed, fetchQuestions } = await feedOf(batch(1), batch(2, 3));
  feed.loadAhead();
  // Refused because the first call is still loading. The later one, after the wait, is refused
  // because 2 and 3 are already waiting.
  feed.loadAhead();
  await settled();
  feed.loadAhead();
  feed.next();
  expect(feed.question?.id).toBe(2);
  expect(fetchQuestions).toHaveBeenCalledTimes(2);
});

test('a failure ahead disturbs nobody; one that leaves nothing to show does', async () => {
  const { feed } = await feedOf(batch(1), new Error('ahead'), new Error('now'), batch(2));
  // This load fails while question 1 is still shown, so the error is not kept.
  feed.loadAhead();
  await settled();
  expect([feed.question?.id, feed.error]).toEqual([1, null]);
  // Nothing was fetched ahead, so this asks again, and now the failure has no question to hide
  // behind.
  feed.next();
  await settled();
  expect([feed.question, feed.error]).toEqual([null, 'now']);
  feed.load();
  await settled();
  expect([feed.question?.id, feed.error]).toEqual([2, null]);
});

test('without questions it is empty', async () => {
  const { feed } = await feedOf({ data: { questions: [] } });
  expect([feed.question, feed.empty, feed.error]).toEqual([null, true, null]);
});

test('a round counts answers, errors and the points of the right ones', async () => {
  const { feed } = await feedOf(batch(1));
  feed.countAnswer('correct', 10);
  feed.countAnswer('error', 20);
  // The gold is 10 + 30; the 20 of the wrong answer is left out.
  feed.countAnswer('correct', 30);
  expect(feed.round).toEqual({ answerCount: 3, errorCount: 1, achievementGold: 40 });
  feed.startRound();
  expect(feed.round.answerCount).toBe(0);
});
