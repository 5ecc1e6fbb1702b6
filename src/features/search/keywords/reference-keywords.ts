import { languages } from '@/config/language/languages';
import { shownLanguage } from '@/config/language/shown-language';
import { currentStore } from '@/store/current-store';

const DRAWN = 3;

/** The keywords of a reply in the shopper's language. */
export function keywordsOfLanguage(reply: unknown): string[] {
  const code = languages[currentStore.region()]?.ooc[shownLanguage()?.codes[0] ?? ''];
  const name = `reference_keyword_${code ?? 'en'}`.toLowerCase();
  const found = Object.entries(reply ?? {}).find(([key, list]) => key.toLowerCase() === name && Array.isArray(list));
  return [...new Set(found?.[1] as string[] | undefined)];
}

/** Three random keywords; with three or fewer, all of them in their order. */
export function drawKeywords(keywords: string[]): string[] {
  if (keywords.length <= DRAWN) return keywords;
  const left = [...keywords];
  return Array.from({ length: DRAWN }, () => left.splice(Math.floor(Math.random() * left.length), 1)).flat();
}
