import { useEffect, useState } from 'react';
import { Keys, Storage } from '#/stores';

const longest = 12;

/** The words last searched for, newest first. */
export function useSearchHistory() {
  const [words, setWords] = useState<string[]>([]);
  useEffect(() => {
    Storage.getItem<string[]>(Keys.searchRecord).then((stored) => stored && setWords(stored));
  }, []);

  const add = (word: string) => {
    const next = [word, ...words.filter((other) => other !== word)].slice(0, longest);
    setWords(next);
    Storage.setItem(Keys.searchRecord, next);
  };
  const clear = () => {
    setWords([]);
    Storage.removeItem(Keys.searchRecord);
  };
  return { words, add, clear };
}
