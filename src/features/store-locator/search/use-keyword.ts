import { useEffect, useState } from 'react';

const DEBOUNCE = 400;

/** The text of the search field, and the debounced keyword. */
export function useKeyword() {
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setKeyword(text.trim()), text ? DEBOUNCE : 0);
    return () => clearTimeout(timer);
  }, [text]);
  return { text, setText, keyword };
}
