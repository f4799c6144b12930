import { makeAutoObservable, observableRef } from 'mobx';
import { ownQuestion, type Question } from 'tandor/tandor_components/answer/question';

type Set = { questions: Question[]; officialQuestionsCount: number; categoryQuestionsCount: number };

/** The exam of those who want to review: first they answer, then they vote on settled questions. */
export class ReviewerExam {
  questions: Question[] = [];
  /** Of the question in view. */
  position = 0;
  answerCount = 0;
  errorCount = 0;
  /** How many are to be answered; the others are voted on. */
  official = 0;
  total = 0;

  constructor() {
    makeAutoObservable(this, { questions: observableRef }, { autoBind: true });
  }

  /** Adds a set, if one is needed. When the first has run out before its end, others follow. */
  add({ questions, officialQuestionsCount, categoryQuestionsCount }: Set) {
    if (this.question || this.done) return;
    if (!this.questions.length) {
      this.official = officialQuestionsCount;
      this.total = officialQuestionsCount + categoryQuestionsCount;
    }
    this.questions = [...this.questions, ...questions.map(ownQuestion)];
  }

  get question(): Question | undefined {
    return this.questions[this.position];
  }
  get votes(): boolean {
    return this.position >= this.official;
  }
  get right(): number {
    return this.answerCount - this.errorCount;
  }
  /** The share of right ones so far. */
  get rate(): number {
    return this.answerCount ? this.right / this.answerCount : 0;
  }
  get done(): boolean {
    return this.answerCount > 0 && this.answerCount >= this.total;
  }
  get passed(): boolean {
    return this.rate >= 0.7;
  }

  count(right: boolean) {
    this.answerCount += 1;
    if (!right) this.errorCount += 1;
  }
  next() {
    this.position += 1;
  }
  reset() {
    this.questions = [];
    this.position = 0;
    this.answerCount = 0;
    this.errorCount = 0;
  }
}
