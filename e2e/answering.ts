import type { Page } from '@playwright/test';
import type { QuestionListQuery } from '../src/api/types';
import { test as base, openRoute } from './harness';

export { expect } from './harness';

type Question = NonNullable<QuestionListQuery['questions']>[number];
type Start = Parameters<Parameters<Parameters<typeof base>[2]>[0]['open']>[0];

type Fixtures = {
  /**
   * Opens category 1 with these questions, batch by batch; after the last one there are none.
   * Answers the page, on which one answers with `answer`.
   */
  asked: (batches: number[][], start?: Start) => Promise<Page>;
};

export const test = base.extend<Fixtures>({
  asked: async ({ open, server, intercept }, use) =>
    use(async (batches, start = { as: '小明' }) => {
      // A list holds a hundred at most, others each time.
      const known = new Map<number, Question>();
      while (!batches.flat().every((id) => known.has(id))) {
        const { questions } = await server.send('QuestionListQuery', { category_id: 1, limit: 100 });
        for (const question of questions ?? []) known.set(question.id, question);
      }
      const find = (id: number) => ({ ...(known.get(id) as Question), liked: false, count_likes: 1 });
      const waiting = [...batches];
      await intercept('QuestionListQuery', {
        answer: () => ({ questions: (waiting.shift() ?? []).map(find) }),
      });
      const page = await open(start);
      await openCategory(page, { id: 1, name: '知识答题' });
      return page;
    }),
});

export async function openCategory(page: Page, category: { id: number; name: string; can_audit?: boolean }) {
  await openRoute(page, 'Answer', { category });
}

/** Taps the options. Answers what the result says, once it has been and gone: it stays for less than a second. */
export async function answer(page: Page, letters: string) {
  const tap = async () => {
    for (const letter of letters) await page.getByTestId(`option-${letter}-open`).tap();
  };
  const text = () => document.querySelector('[data-testid=answer-result]')?.textContent;
  const [result] = await Promise.all([page.waitForFunction(text, undefined, { polling: 'raf' }), tap()]);
  await page.getByTestId('answer-result').waitFor({ state: 'detached' });
  return result.jsonValue();
}

export const next = (page: Page) => page.getByTestId('next-question').tap();
