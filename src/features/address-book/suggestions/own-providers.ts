import type { Result } from '@/basics/result';
import type { AddressSuggestionsParams } from '../routes';
import { type PlaceProviders, placeProviders } from './providers';

/** Why a caller's own search failed. The shopper is told of the first only. */
export const SuggestionsProviderError = { google: 0, other: 1 } as const;

/** A caller's own provider never rejects: its answer can be a failure. */
const settle = async <Value>(answer: Promise<Result<Value>>): Promise<Value> =>
  (await answer).match({ ok: (value) => value, err: (failure) => Promise.reject(failure) });

/** The backend's search, or what the caller of the page has brought in its place. */
export function providersOf(params: AddressSuggestionsParams): Omit<PlaceProviders, 'placeId'> {
  const { sessionTokenProvider, suggestionsProvider, placeDetailsProvider } = params;
  return {
    ...placeProviders,
    ...(sessionTokenProvider && { sessionToken: () => settle(sessionTokenProvider.sessionToken()) }),
    ...(suggestionsProvider && { suggestions: (...search) => settle(suggestionsProvider.suggestions(...search)) }),
    ...(placeDetailsProvider && { placeDetails: (...place) => settle(placeDetailsProvider.placeDetails(...place)) }),
  };
}
