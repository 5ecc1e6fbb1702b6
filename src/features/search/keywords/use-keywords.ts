import { useCallback, useEffect, useState } from 'react';
import { asList } from '@/basics/as-list';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { languages } from '@/config/language/languages';
import { shownLanguage } from '@/config/language/shown-language';
import type { TopKeyword } from '@/records/search';
import { currentStore, dispatch } from '@/store/current-store';
import { SearchActions } from '@/store/search/actions';
import { keywordsOfLanguage } from './reference-keywords';
import { searchHistory } from './search-history';

/** The market's search history, newest first, as `SearchHistoryKeyword` takes it; `remember` adds to it. */
export function useSearchHistory() {
  const [historyHotKeyword, setHistory] = useState<string[]>([]);
  useEffect(() => {
    searchHistory.load().then(setHistory);
  }, []);
  const remember = useCallback((text: string) => {
    searchHistory.add(text).then(setHistory);
  }, []);
  return { remember, panel: { historyHotKeyword, clearHistory: () => setHistory([]) } };
}

/** The ranking has one English for all markets. */
function rankingLanguage(): string {
  const code = languages[currentStore.region()]?.hybris[shownLanguage()?.codes[0] ?? ''] ?? 'en';
  return code.includes('en') ? 'en' : code;
}

/** The market's most frequent searches; none where that is switched off or fails to load. */
export function useTopTen(): TopKeyword[] {
  const [keywords, setKeywords] = useState<TopKeyword[]>([]);
  useEffect(() => {
    dispatch(SearchActions.getTopTenSearch({ lang: rankingLanguage() }, (top) => setKeywords(asList(top?.keywords))));
  }, []);
  return BuConfigFlags.isTop10SearchEnabled() ? keywords : [];
}

/** Suggested keywords in the shopper's language; undefined until they have loaded. */
export function useGuesses(): string[] | undefined {
  const [keywords, setKeywords] = useState<string[]>();
  useEffect(() => {
    dispatch(SearchActions.getGuessYouWantToSearch({}, (reply) => setKeywords(keywordsOfLanguage(reply))));
  }, []);
  return BuConfigFlags.isGuessYouWantToSearchEnabled() ? keywords : [];
}
