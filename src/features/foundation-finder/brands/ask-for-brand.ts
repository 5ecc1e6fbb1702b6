import type { FoundationFinderBrand } from '@/records/foundation-finder';
import { currentStore, dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { reportBrand } from '../analytics';
import type { FoundationResultParams } from '../routes';
import { askForSuggestion, firstRequest, userResultOf, wholeNumber } from '../suggestion';

/** Sends the run's request again, for one brand or for any, and ends with what the next result page needs. */
export async function askForBrand(
  params: FoundationResultParams,
  brand?: FoundationFinderBrand,
): Promise<FoundationResultParams> {
  const { payload = firstRequest([]) } = params;
  const count = currentStore.state()?.pdp.foundationCount ?? 0;
  // Every brand is matched against the run's first shades. They are noted in place, for the result pages below too.
  if (count < 2) payload.userResult = userResultOf(params.finderResults);
  payload.brand_id = wholeNumber(brand?.id);
  if (brand) reportBrand(brand);
  dispatch(PdpActions.setFoundationCount(count + 1));
  const finderResults = await askForSuggestion(payload).catch(() => null);
  return { ...params, finderResults, hasFailed: !finderResults, originalBands: params.brands, selectedBrand: brand };
}
