/*
 * Keeps a list of search words in state and writes each change through to `Storage`, from which it
 * is read again when the key changes.
 */
import { useEffect, useState } from 'react';
import { isText, listOf } from '#/helpers/record';
import { Storage } from '#/stores';

const longest = 12;

/** The words last searched for, newest first. They are kept under `key`. */
export function useSearchHistory(key: string) {
  const [words, setWords] = useState<string[]>([]);
  useEffect(() => {
    Storage.getItem(key).then((stored) => setWords((words) => listOf(stored, isText) ?? words));
  }, [key]);

  const add = (word: string) => {
    // With a, b, c stored, adding b gives b, a, c.
    const next = [word, ...words.filter((other) => other !== word)].slice(0, longest);
    setWords(next);
    Storage.setItem(key, next);
  };
  const clear = () => {
    setWords([]);
    Storage.removeItem(key);
  };
  return { words, add, clear };
}
