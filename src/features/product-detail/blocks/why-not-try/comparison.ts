import type { ProductWsDTO } from '@/records/product';
import { withoutBasePrefix } from '@/rules/product/codes';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { PdpActions } from '@/store/pdp/actions';
import { productFields } from '../../page/fields';

/** One side of a comparison. */
export interface Compared {
  product: ProductWsDTO;
  reviews: number;
}

export const asFound = (product: ProductWsDTO): Compared => ({
  product,
  reviews: Number(ProductUtils.getPDPProductNumnberOfReview(product)) || 0,
});

/** The search's record lacks some prices and the ingredients. It is used when the detail fails to load. */
export async function withDetail(found: ProductWsDTO): Promise<Compared> {
  const productCode = withoutBasePrefix(found.code ?? '');
  const detail = await ask((onSuccess, onFailure) =>
    PdpActions.getProductDetail({ productCode, fields: productFields, isRecommendation: true, onSuccess, onFailure }),
  ).catch(() => undefined);
  return { ...asFound(found), product: detail?.code ? detail : found };
}

/** Only the first classification is used. */
export const ingredientsOf = ({ classifications }: ProductWsDTO): string | undefined =>
  classifications?.[0]?.features?.find(({ name, featureValues }) => name === 'ovraIngredients' && featureValues?.length)
    ?.featureValues?.[0]?.value;

export const anyHasMemberPrice = (sides: Compared[]): boolean =>
  sides.some(({ product }) => ProductUtils.getPDPMemberPrice(product) !== '');
