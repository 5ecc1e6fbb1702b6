import { useEffect, useState } from 'react';
import type { Autocomplete } from '@/records/search';
import { dispatch } from '@/store/current-store';
import { SearchActions } from '@/store/search/actions';

/**
 * What the backend suggests for a text that has stayed the same for `pause` milliseconds. Absent until the answer for
 * this very text has come; a failure suggests nothing.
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
