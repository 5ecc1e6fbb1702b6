import { useEffect, useState } from 'react';
import type { Autocomplete } from '@/records/search';
import { dispatch } from '@/store/current-store';
import { SearchActions } from '@/store/search/actions';

interface Answer {
  /** What was typed when the backend was asked. */
  text: string;
  reply?: Autocomplete;
}

/**
 * The backend's suggestions, debounced by `pause` milliseconds. Those for the previous text stay until the next ones
 * arrive, and after a failure, so that the list doesn't disappear at every key.
 */
export function useAutocomplete(text: string, pause = 0): Answer | undefined {
  const [answer, setAnswer] = useState<Answer>();
  useEffect(() => {
    let isCurrent = true;
    const keep = (reply?: Autocomplete) => isCurrent && setAnswer({ text, reply });
    const keepEarlier = () => isCurrent && setAnswer((earlier) => ({ text, reply: earlier?.reply }));
    const timer = setTimeout(() => dispatch(SearchActions.searchProductHotSuggestion(text, keep, keepEarlier)), pause);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [text, pause]);
  return answer;
}
