import { makeAutoObservable, observableRef, runInAction, when } from 'mobx';
import { io, type Socket } from 'socket.io-client';
import { GQL } from '#/api/gql';
import type { EndGameMutation, MatchRobotMutation } from '#/api/types';
import { inTime } from '#/helpers/clock';
import { type ErrorRecord, exceptionCapture, refusalText } from '#/helpers/errors';
import { appStore, userStore } from '#/stores';

export type Player = { id?: number | string; name?: string | null; avatar_url?: string | null };
export type BattleResult = 'victory' | 'defeat' | 'draw';
type Announcement = { id: number; reward?: number | null; user: Player; rival: Player };
export type EndedGame = Omit<NonNullable<EndGameMutation['endGame']>, 'status'> & {
  /** "END", or -1 in the event. */
  status?: string | number | null;
};
type Score = { user_id: number; score: number };

/** How long a rival that the server speaks of may take to be announced. */
const ANNOUNCEMENT_TIME = 3000;
/** How long an answer of the server may take. */
const ANSWER_TIME = 10_000;
/** How long the end waits for a total that is still on its way: less than the server waits for the end. */
const TOTAL_TIME = 8000;

const sleep = (ms: number) => new Promise<void>((done) => setTimeout(done, ms));

/** One battle, from the search for a rival to the reward, with a connection of its own. */
export class CompetitionStore {
  scoreMultiple = 1;
  /** The higher, the weaker the robot. */
  robotOdds = 0.3;
  isRobot = false;
  /** The rival has gone away in the middle. */
  isLeaving = false;
  answerPassCount = 0;
  game: { id?: number; reward?: number | null } = {};
  /** A search is under way. */
  matching = false;
  /** The robot is on its way: too late to cancel. */
  robotRequested = false;
  /** Own and rival's. */
  score: [own: number, rivals: number] = [0, 0];
  /** The own one as the server knows it. */
  private toldScore = 0;
  rival: Player = {};
  me: Player = { ...userStore.me, avatar_url: userStore.me.avatar };
  socket: Socket | null = null;
  private timer?: ReturnType<typeof setTimeout>;
  /** Counts up whenever a search begins or ends, so that its late answers find out. */
  private search = 0;

  constructor() {
    makeAutoObservable<CompetitionStore, 'timer' | 'search'>(
      this,
      { socket: observableRef, timer: false, search: false },
      { autoBind: true },
    );
  }

  get matched(): boolean {
    return this.rival.id !== undefined;
  }

  makeSocket(): void {
    const token = encodeURIComponent(userStore.me.token ?? '');
    const socket = io(`${Config.GameServer}?api_token=${token}`, {
      path: '/ws',
      transports: ['websocket'],
      autoConnect: false,
      timeout: 3000,
      reconnectionDelay: 5000,
      reconnectionAttempts: 5,
    });
    // The total sent just before the connection broke may not have arrived.
    socket.io.on('reconnect', () => this.matched && this.submitScore());
    // After the last attempt `tell` begins anew.
    socket.io.on('reconnect_failed', () => socket.disconnect());
    for (const event of ['game.auth.failed', 'connect', 'disconnect']) socket.on(event, () => Log(event));
    this.socket = socket;
    socket.connect();
  }

  matchGame(): void {
    this.endSearch();
    const search = this.search;
    this.matching = true;
    this.timer = setTimeout(() => this.turnToRobot(search), appStore.gameConfig.match_time_ms);
    this.socket?.off('game.new.game', this.meetRival).on('game.new.game', this.meetRival);
    this.tell('game.match.player', 1);
  }

  /** Sends something, if need be by another connection. */
  private tell(event: string, payload: unknown): void {
    this.socket?.emit(event, payload);
    if (!this.socket?.active) this.socket?.connect();
  }

  private meetRival(game: Announcement): void {
    if (this.matched) return;
    this.endSearch();
    this.game = game;
    this.rival = this.isMe(game.user.id) ? game.rival : game.user;
    this.socket?.on(`game.${game.id}.scores`, this.takeScores);
    this.socket?.on(`game.${game.id}.leave`, () => runInAction(() => (this.isLeaving = true)));
  }

  private takeScores(scores: Score[]): void {
    for (const { user_id, score } of scores)
      if (this.isMe(user_id)) this.toldScore = score;
      else this.score[1] = Math.max(this.score[1], score);
  }

  /** Nobody has come in time. */
  private async turnToRobot(search: number): Promise<void> {
    this.dropUnsent();
    const [error, answer] = await exceptionCapture(() =>
      inTime(appStore.gameClient.mutate({ mutation: GQL.QuitMatchMutation }), ANSWER_TIME),
    );
    if (search !== this.search) return;
    if (answer?.data?.quitMatch) return this.matchRobot();
    // The server has a rival for us after all, whose announcement is on its way.
    if (answer) await sleep(ANNOUNCEMENT_TIME);
    if (search === this.search) this.fail(error);
  }

  async matchRobot(): Promise<void> {
    const search = this.search;
    this.matching = true;
    this.robotRequested = true;
    const [error, answer] = await exceptionCapture(() =>
      inTime(appStore.gameClient.mutate({ mutation: GQL.MatchRobotMutation }), ANSWER_TIME),
    );
    if (search !== this.search) return;
    const game = answer?.data?.matchRobot;
    if (game?.rival) this.meetRobot(game);
    else this.fail(error);
  }

  private meetRobot(game: NonNullable<MatchRobotMutation['matchRobot']>): void {
    this.endSearch();
    this.isRobot = true;
    this.game = game;
    this.rival = game.rival ?? {};
    this.robotOdds = game.robot_odds ?? this.robotOdds;
  }

  private fail(error: ErrorRecord | null): void {
    this.cancelMatch();
    Toast.show({ content: refusalText(error, '匹配失败'), duration: 3000 });
  }

  private endSearch(): void {
    clearTimeout(this.timer);
    this.search++;
    this.matching = false;
    this.robotRequested = false;
    this.dropUnsent();
  }

  /** What hasn't gone out by now would begin a search in the middle of a battle with the robot. */
  private dropUnsent(): void {
    if (this.socket) this.socket.sendBuffer = [];
  }

  cancelMatch(): void {
    this.endSearch();
    if (!this.matched) this.socket?.emit('game.match.quit', 1);
  }

  /** Closes the connection; to the server that means that the player has gone. */
  leaveGame(): void {
    this.endSearch();
    this.socket?.disconnect();
    this.socket = null;
  }

  calculateScore(points = 0, side: 'ME' | 'RIVAL' = 'ME'): void {
    if (side === 'RIVAL') {
      this.score[1] += points;
      return;
    }
    this.score[0] += points;
    if (points > 0) this.answerPassCount++;
    this.submitScore();
  }

  private submitScore(): void {
    this.tell('game.submit.score', {
      game_id: this.game.id,
      user_id: this.me.id,
      score: this.score[0],
    });
  }

  isMe = (id?: number | string): boolean => Number(id) === Number(this.me.id);

  /** Tells the server that this player is done. Answers the game, which may not have ended yet. */
  gameOver = () =>
    exceptionCapture(async () => {
      await this.totalArrives();
      const { data } = await appStore.gameClient.mutate({
        mutation: GQL.EndGameMutation,
        variables: this.gameId,
      });
      return data?.endGame;
    });

  /** While the connection is down the end would overtake the own total. */
  private async totalArrives(): Promise<void> {
    if (this.socket?.connected) return;
    this.submitScore();
    const isTold = () => !this.socket || this.toldScore === this.score[0];
    await when(isTold, { timeout: TOTAL_TIME }).catch(() => null);
  }

  gameQuery = () =>
    exceptionCapture(async () => {
      const { data } = await appStore.gameClient.query({
        query: GQL.GameQuery,
        variables: this.gameId,
        fetchPolicy: 'network-only',
      });
      return data?.game;
    });

  scoketGameOver({ callback }: { callback: (game: EndedGame) => void }): void {
    this.socket?.on(`game.${this.game.id}.over`, callback);
  }

  get gameId() {
    return { game_id: Number(this.game.id) };
  }
}
