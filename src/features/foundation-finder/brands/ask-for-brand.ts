import type { FoundationFinderBrand } from '@/records/foundation-finder';
import { currentStore, dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { reportBrand } from '../analytics';
import type { FoundationResultParams } from '../routes';
import { askForSuggestion, firstRequest, userResultOf, wholeNumber } from '../suggestion';

/** Repeats the run's request, for one brand or for any, and resolves with the parameters of the next result page. */
export async function askForBrand(
  params: FoundationResultParams,
  brand?: FoundationFinderBrand,
): Promise<FoundationResultParams> {
  const { payload = firstRequest([]) } = params;
  const count = currentStore.state()?.pdp.foundationCount ?? 0;
  // Every brand is matched against the run's first shades. The record is modified in place, for the result pages below
  // too.
  if (count < 2) payload.userResult = userResultOf(params.finderResults);
  payload.brand_id = wholeNumber(brand?.id);
  if (brand) reportBrand(brand);
  dispatch(PdpActions.setFoundationCount(count + 1));
  const finderResults = await askForSuggestion(payload).catch(() => null);
  return { ...params, finderResults, hasFailed: !finderResults, originalBands: params.brands, selectedBrand: brand };
}
