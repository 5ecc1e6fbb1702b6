import { languages } from '@/config/language/languages';
import type {
  FinderResults,
  FoundationFinderMatch,
  FoundationFinderSuggestionRequest,
  KnownShade,
} from '@/records/foundation-finder';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { FoundationFinderActions } from '@/store/foundation-finder/actions';

export const wholeNumber = (value?: string | number): number => Number.parseInt(String(value), 10) || 0;

export const knownShade = (shade?: FoundationFinderMatch): KnownShade => ({
  brandCode: wholeNumber(shade?.brandCode),
  productCode: wholeNumber(shade?.product_code),
  hexcolor: shade?.hexcolor ?? '',
});

export const userResultOf = (results?: FinderResults | null) => ({
  lighter: knownShade(results?.light),
  darker: knownShade(results?.darker),
  best: knownShade(results?.best),
});

/** The first request of a run: for any brand, and without earlier shades. */
export function firstRequest(filters: number[], image?: string): FoundationFinderSuggestionRequest {
  const region = currentStore.region();
  const lang = languages[region]?.hybris[currentStore.state()?.store.language ?? ''];
  return { region, image, lang, looking_for: 'FOUNDATION', filters, brand_id: 0, userResult: userResultOf() };
}

export const askForSuggestion = (request: FoundationFinderSuggestionRequest): Promise<FinderResults> =>
  ask((done, failed) => FoundationFinderActions.postFoundationFinderMobileSuggestion(request, done, failed));

export const isSuggestion = (reply?: FinderResults | null): boolean => reply?.status === 1000;
