import { makeAutoObservable, observableRef } from 'mobx';
import { type AnswerResult, isMultiple, judge, ownQuestion, type Question, type Score } from './question';

/** The answering of one shown question. What the user does to it is kept on the question, which outlasts its page. */
export class QuestionStore {
  /** What it was made with, or a copy that may be written on. */
  question: Question;
  /** The question's place in an exam. */
  order: number;
  /** It is under review. */
  isAudit: boolean;
  isMultiple: boolean;
  isExam: boolean;
  answerResult: 'miss' | AnswerResult = 'miss';
  score: Score | '' = '';
  startTime = Date.now();

  constructor(question: Question, order?: number) {
    this.question = ownQuestion(question);
    this.order = order ?? -1;
    this.isAudit = question.status === 0;
    this.isMultiple = isMultiple(question);
    this.isExam = order !== undefined;
    makeAutoObservable(this, { question: observableRef }, { autoBind: true });
  }

  get answered(): boolean {
    return this.question.answerResult !== undefined;
  }

  /** The user has voted on it. */
  get isAudited(): boolean {
    return Boolean(this.question.isAudited);
  }

  /** The chosen letters in ascending order. */
  get selectedAnswers(): string {
    return this.question.submittedAnswer ?? '';
  }

  /** Turns one letter; a single choice gives way to another. */
  selectAnswer(letter: string): string {
    const chosen = this.selectedAnswers;
    const others = this.isMultiple ? chosen : '';
    const letters = chosen.includes(letter) ? chosen.replace(letter, '') : others + letter;
    const sorted = [...letters].sort().join('');
    this.question.submittedAnswer = sorted;
    return sorted;
  }

  answerQuestion(): AnswerResult {
    const result = judge(this.question);
    this.answerResult = result;
    return result;
  }

  setScore(score: Score) {
    this.score = score;
  }

  auditQuestion() {
    this.question.isAudited = true;
  }
}

/** The questions of an exam, and which of them is in view. */
export class QuestionsStore {
  questions: Question[] = [];
  viewableItemIndex = 0;

  constructor(questions: Question[] = []) {
    makeAutoObservable(this, { questions: observableRef }, { autoBind: true });
    this.addQuestions(questions);
  }

  /** Takes the place of what was there. */
  addQuestions(questions: Question[]) {
    this.questions = questions.map(ownQuestion);
  }

  reset() {
    this.viewableItemIndex = 0;
  }
}
