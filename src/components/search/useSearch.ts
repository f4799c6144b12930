import { useEffect, useState } from 'react';
import { isText, listOf } from '#/helpers/record';
import { track } from '#/services/tracking';
import { Storage } from '#/stores';

const longest = 12;

/** The words last searched for, newest first. They are kept under `key`. */
function useSearchHistory(key: string) {
  const [words, setWords] = useState<string[]>([]);
  useEffect(() => {
    Storage.getItem(key).then((stored) => setWords((words) => listOf(stored, isText) ?? words));
  }, [key]);

  const add = (word: string) => {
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

/** What a search page works with. Its words are kept under `key`, and counted as those of `category`. */
export function useSearch(key: string, category: string) {
  const history = useSearchHistory(key);
  const [text, setText] = useState('');
  /** What was last searched for. Typing leaves its results alone. */
  const [keyword, setKeyword] = useState('');

  const show = (word: string) => {
    setText(word);
    setKeyword(word);
  };
  const clear = () => show('');
  const search = (word: string) => {
    if (!word.trim()) return clear();
    history.add(word);
    show(word);
    track({ category, action: '搜索', name: word });
  };
  return { history, text, setText, keyword, search, clear };
}
