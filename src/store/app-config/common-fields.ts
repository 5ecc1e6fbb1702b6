import { type Attribution, noAttribution } from './attribution';
import type { AppState } from './slice';

type CommonFields = Attribution & Pick<AppState, 'buTermsAgreement'>;

const nothing: CommonFields = { ...noAttribution, buTermsAgreement: {} };

/**
 * What all tabs of a browser have in common of this slice, taken from a state or from what is stored of it: the link of
 * a partner counts for an order in any tab, and terms are accepted once.
 */
export const commonFields = (app: Partial<AppState> | undefined): CommonFields =>
  Object.fromEntries(
    Object.entries(nothing).map(([field, none]) => [field, app?.[field as keyof CommonFields] ?? none]),
  ) as unknown as CommonFields;

export const haveSameCommonFields = (one?: Partial<AppState>, other?: Partial<AppState>): boolean =>
  JSON.stringify(commonFields(one)) === JSON.stringify(commonFields(other));
