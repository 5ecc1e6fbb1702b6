import type { ConcernProducts, SkinConcern } from '@/records/skin-analysis';
import { ask } from '@/store/ask';
import { productSearch } from '@/store/search/product-search';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { getProductPromotionType } from '../helper/concern-kinds';
import { productCodesOf } from '../helper/products';
import type { GlowscanResultParams } from '../routes';

/** Undefined when the lookup fails. */
const promotedFor = (concern: SkinConcern) =>
  ask((done, failed) =>
    SkinAnalysisActions.getGlowscanProductPromotion(getProductPromotionType(concern), done, failed),
  ).then(
    (body) => productCodesOf(Array.isArray(body?.data) ? body.data : []),
    () => undefined,
  );

/**
 * The products that are promoted for each concern, in the result page's format. It never rejects: the result is useful
 * without products. `isWanted` lets a page that was left stop the lookups.
 */
export async function loadConcernProducts(
  concerns: SkinConcern[] | undefined,
  isWanted: () => boolean = () => true,
): Promise<Pick<GlowscanResultParams, 'promotionProducts' | 'productMap'>> {
  const productMap: ConcernProducts[] = [];
  const allCodes = new Set<string>();
  for (const concern of concerns ?? []) {
    const codes = await promotedFor(concern);
    if (!isWanted()) return {};
    if (!codes) continue;
    productMap.push({ key: concern.concernCode ?? '', code: codes.join('') });
    for (const code of codes) allCodes.add(code);
  }
  // An empty query could find the whole shop.
  if (allCodes.size === 0) return { promotionProducts: [], productMap };
  const query = `::code:${[...allCodes].join(':code:')}`;
  try {
    const found = await ask((onSuccess, onFailure) =>
      productSearch({ query, page: 0, pageSize: 999, onSuccess, onFailure }),
    );
    return { promotionProducts: found.products ?? [], productMap };
  } catch {
    return {};
  }
}
