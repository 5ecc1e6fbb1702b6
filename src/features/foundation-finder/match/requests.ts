import type { MatchBrand, MatchProduct } from '@/records/foundation-finder';
import { ask } from '@/store/ask';
import { BrandActions } from '@/store/brand/actions';
import { dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { isShade } from '../result/result-helper';
import type { FoundationResultParams } from '../routes';
import { askForSuggestion, firstRequest, isSuggestion, knownShade } from '../suggestion';

export type MatchColor = NonNullable<MatchProduct['colors']>[number];

const listOf = <Item>({ data }: { data?: Item[] }): Item[] => (Array.isArray(data) ? data : []);

export const getBrandList = (brandNameKeyword: string) =>
  ask<{ data?: MatchBrand[] }>((done, failed) =>
    BrandActions.getKoltBrandList({ brandNameKeyword }, done, failed),
  ).then(listOf);

export const getProductAndColorListByBrandCode = (brandCode: string) =>
  ask<{ data?: MatchProduct[] }>((done, failed) =>
    BrandActions.getProductAndColorListByBrandCode({ brandCode }, done, failed),
  ).then(listOf);

/**
 * Requests the shades that match one in use, for the `wanted` product if any. Resolves with undefined without a match.
 */
export async function matchColor(
  { productCode, hexcolor }: MatchColor,
  wanted?: string,
): Promise<FoundationResultParams | undefined> {
  const payload = { ...firstRequest([]), productCode: wanted };
  payload.userResult.best = knownShade({ product_code: productCode, hexcolor: hexcolor?.replace('#', '') });
  dispatch(PdpActions.setFoundationCount(1));
  const finderResults = await askForSuggestion(payload);
  const isFound = isSuggestion(finderResults) && isShade(finderResults.best);
  return isFound ? { payload, finderResults, isFromMatch: true } : undefined;
}
