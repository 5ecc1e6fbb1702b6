import { useEffect, useState } from 'react';
import type { Autocomplete } from '@/records/search';
import { dispatch } from '@/store/current-store';
import { SearchActions } from '@/store/search/actions';

/**
 * The backend's suggestions, debounced by `pause` milliseconds. Undefined until the answer for the current text has
 * arrived; a failure gives none.
 */
export function useAutocomplete(text: string, pause = 0): Autocomplete | undefined {
  const [answer, setAnswer] = useState<{ text: string; reply: Autocomplete }>();
  useEffect(() => {
    let isCurrent = true;
    const keep = (reply?: Autocomplete) => isCurrent && setAnswer({ text, reply: reply ?? {} });
    const timer = setTimeout(() => dispatch(SearchActions.searchProductHotSuggestion(text, keep, () => keep())), pause);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [text, pause]);
  return answer?.text === text ? answer.reply : undefined;
}
