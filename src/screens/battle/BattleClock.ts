import { makeAutoObservable } from 'mobx';
import type { GameQuestionsQuery } from '#/api/types';
import { stopwatch } from '#/helpers/clock';
import { playSound } from '#/services/playSound';
import type { BattleResult, CompetitionStore } from './CompetitionStore';

export type BattleQuestion = NonNullable<GameQuestionsQuery['gameQuestions']>[number];

/** What a question counts down from. Its last second shows 0. */
const DURATION = 10;
const TICK = 1000;
/** How likely the robot answers at each tick, and how early it may. */
const ROBOT_PAUSE = 0.3;
const ROBOT_START = DURATION - 2;

/**
 * Leads through the questions, and plays the robot. It follows the time of day: what a slow phone or a hidden
 * page has missed is made up at once, without its sounds.
 */
export class BattleClock {
  index = 0;
  count = DURATION;
  private robotAnswered = false;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly store: CompetitionStore,
    private readonly questions: readonly BattleQuestion[],
    private readonly onEnd: (result: BattleResult) => void,
  ) {
    makeAutoObservable<BattleClock, 'store' | 'questions' | 'onEnd' | 'robotAnswered' | 'timer'>(
      this,
      { store: false, questions: false, onEnd: false, robotAnswered: false, timer: false },
      { autoBind: true },
    );
  }

  /** Returns what stops it. */
  start(): () => void {
    const passed = stopwatch();
    let ticks = 0;
    const wait = () => {
      this.timer = setTimeout(run, (ticks + 1) * TICK - passed());
    };
    const run = () => {
      const due = Math.floor(passed() / TICK);
      while (ticks < due) if (!this.tick(++ticks === due)) return;
      wait();
    };
    wait();
    return () => clearTimeout(this.timer);
  }

  /** One second. False after the last one. */
  private tick(audible: boolean): boolean {
    if (this.store.isRobot && this.count <= ROBOT_START && Math.random() > ROBOT_PAUSE) this.answerAsRobot();
    if (this.count > 0) {
      this.count--;
      if (this.count === 3 && audible) playSound('count_down.mp3');
      return true;
    }
    if (this.index === this.questions.length - 1) {
      this.end();
      return false;
    }
    this.index++;
    this.count = DURATION;
    this.robotAnswered = false;
    if (audible) playSound('load_question.mp3');
    return true;
  }

  private answerAsRobot(): void {
    if (this.robotAnswered) return;
    this.robotAnswered = true;
    const { robotOdds, scoreMultiple } = this.store;
    const gold = this.questions[this.index].gold ?? 0;
    if (Math.random() > robotOdds) this.store.calculateScore(gold * scoreMultiple, 'RIVAL');
  }

  private end(): void {
    // The server hears of every player's score.
    if (this.store.score[0] === 0) this.store.calculateScore(0);
    const lead = this.store.score[0] - this.store.score[1];
    this.onEnd(lead > 0 ? 'victory' : lead < 0 ? 'defeat' : 'draw');
  }
}
