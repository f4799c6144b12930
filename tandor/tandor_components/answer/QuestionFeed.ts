import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { exceptionCapture } from '#/helpers/errors';
import { syncGetter } from '#/helpers/record';
import { type AnswerResult, ownQuestion, type Question } from './question';

type Source = {
  fetchQuestions: () => Promise<unknown>;
  /** Where the list lies in the result. */
  optionChain?: string;
};

const newRound = { answerCount: 0, errorCount: 0, achievementGold: 0 };
export type Round = typeof newRound;

/** An endless row of questions: one is shown, the others of its batch wait. */
export class QuestionFeed {
  question: Question | null = null;
  /** Counts the shown questions: one that comes again is a new one. */
  turn = 0;
  empty = false;
  error: string | null = null;
  /** The answers since the last summary. */
  round: Round = newRound;

  /** The others of the batch, in order. */
  waiting: Question[] = [];
  private loading = false;

  constructor(private readonly source: () => Source) {
    makeAutoObservable<this, 'source' | 'loading'>(
      this,
      { question: observableRef, waiting: observableRef, source: false, loading: false },
      { autoBind: true },
    );
  }

  next() {
    const [question, ...others] = this.waiting;
    this.question = question ? ownQuestion(question) : null;
    this.waiting = others;
    this.turn += 1;
    if (!question) this.load();
  }

  /** Fetches a batch before it is needed. What fails now is asked again when it is. */
  loadAhead() {
    if (this.waiting.length === 0) this.load();
  }

  async load() {
    if (this.loading) return;
    this.loading = true;
    this.error = null;
    const { fetchQuestions, optionChain = 'data.questions' } = this.source();
    const [error, result] = await exceptionCapture(fetchQuestions);
    this.loading = false;
    runInAction(() => {
      this.waiting = syncGetter<Question[]>(optionChain, result) ?? [];
      if (this.question) return;
      if (error) this.error = error.message ?? '';
      else if (this.waiting.length === 0) this.empty = true;
      else this.next();
    });
  }

  /** `gold` is what the answer brought. */
  countAnswer(result: AnswerResult, gold: number) {
    const { answerCount, errorCount, achievementGold } = this.round;
    const right = result === 'correct';
    this.round = {
      answerCount: answerCount + 1,
      errorCount: errorCount + (right ? 0 : 1),
      achievementGold: achievementGold + (right ? gold : 0),
    };
  }

  startRound() {
    this.round = newRound;
  }
}
