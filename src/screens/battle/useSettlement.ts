/*
 * Finds out how a battle ended and returns the result with both scores. If the server is needed,
 * polling and the socket feed the same `take`, and an ended game from either settles the matter.
 * After `PATIENCE` the phone's own result stands in.
 */
import { useEffect, useState } from 'react';
import type { BattleResult, CompetitionStore, EndedGame } from './CompetitionStore';

const POLL = 5000;
/** How long the server's word is awaited. */
const PATIENCE = 15_000;

const hasEnded = ({ status }: EndedGame) => status === 'END' || status === -1;

function resultOf(store: CompetitionStore, { winner }: EndedGame): BattleResult {
  // An ended game without a winner's id counts as a draw.
  if (!winner?.id) return 'draw';
  return store.isMe(winner.id) ? 'victory' : 'defeat';
}

/**
 * The result on which both players agree: the server's, unless only this phone knows it, which is so with the robot
 * and after a rival has gone. Until it stands nobody may tell one.
 */
export function useSettlement(store: CompetitionStore, ownResult: BattleResult) {
  // Kept from the first render, so a later change of the store's flags can't restart or drop the
  // wait.
  const [needsServer] = useState(!store.isRobot && !store.isLeaving);
  const [settled, setSettled] = useState(!needsServer);
  const [game, setGame] = useState<EndedGame>();

  useEffect(() => {
    if (!needsServer) return;
    let isOpen = true;
    let isPatient = true;
    let reported = false;
    let next: ReturnType<typeof setTimeout>;
    const take = (ended?: EndedGame | null) => {
      if (!isOpen || !ended || !hasEnded(ended)) return false;
      setGame(ended);
      setSettled(true);
      return true;
    };
    const ask = async () => {
      // `gameOver` is repeated until it gets through without an error; from then on `gameQuery`
      // only asks. If the first call fails and the second succeeds, the third is a query.
      const [error, ended] = await (reported ? store.gameQuery() : store.gameOver());
      reported ||= !error;
      if (!take(ended) && isPatient) next = setTimeout(ask, POLL);
    };
    store.scoketGameOver({ callback: take });
    ask();
    const stopAsking = () => {
      isPatient = false;
      clearTimeout(next);
    };
    // Only the asking ends here. `isOpen` stays true, so a late answer still replaces the phone's
    // own result.
    const impatience = setTimeout(() => {
      stopAsking();
      setSettled(true);
    }, PATIENCE);
    return () => {
      isOpen = false;
      stopAsking();
      clearTimeout(impatience);
    };
  }, [store, needsServer]);

  useEffect(() => {
    // The cleanup also runs when `settled` turns true, so `leaveGame` must bear being called more
    // than once.
    if (settled) store.leaveGame();
    return store.leaveGame;
  }, [store, settled]);

  const scores = game?.data?.scores;
  // `??` lets a server score of 0 stand; only a missing one falls back to the store's pair, own
  // score first.
  const scoreOf = (mine: boolean) => scores?.find(({ user_id }) => store.isMe(user_id) === mine)?.score;
  return {
    settled,
    result: game ? resultOf(store, game) : ownResult,
    score: [scoreOf(true) ?? store.score[0], scoreOf(false) ?? store.score[1]],
  };
}
