import { messageOf } from '@/basics/outcome';
import { productFields } from '@/features/product-detail';
import type { ProductPromotion, ProductWsDTO } from '@/records/product';
import { withoutBasePrefix } from '@/rules/product/codes';
import { ask } from '@/store/ask';
import { currentStore, dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import type { ProductPageData } from '@/store/pdp/slice';
import { refusalOf } from '../requests';

export interface RewardProduct {
  product: ProductWsDTO;
  promotions: ProductPromotion[];
  terms: NonNullable<ProductPageData['virtualProductTnc']>;
}

/** The backend has no such product. `message` is its reason, if any. */
interface NoProduct {
  product?: undefined;
  message?: string;
}

/**
 * Loads a product through the slice that all product pages share. The page clears it first, and reads it only while it
 * is the `owner`: another page's product is never shown with this one's button. Rejects when another try may help.
 */
export async function loadProduct(
  owner: string,
  { productCode, variantCode }: { productCode: string; variantCode?: string },
): Promise<RewardProduct | NoProduct> {
  if (!productCode) return {};
  let failure: unknown;
  dispatch(PdpActions.pdpTakeOver(owner, {}));
  await ask((onSuccess) =>
    PdpActions.pdpInit({
      owner,
      productCode,
      variantCodeCode: withoutBasePrefix(variantCode || productCode),
      isPointRedemption: true,
      fields: productFields,
      maxProductNumber: 4,
      youMayAlsoLikeMethod: currentStore.state()?.app.pdpYouMayAlsoLike,
      virtualProductTnc: true,
      onSuccess,
      onFailure(error) {
        failure = error;
      },
    }),
  );
  const slice = currentStore.state()?.pdp;
  if (slice?.owner !== owner) throw new Error('Another page has taken the product slice');
  const product = slice.pdpDataWithVariantData;
  if (product) {
    return { product, promotions: slice.pdpPromotionTags?.ovraPromotions ?? [], terms: slice.virtualProductTnc ?? {} };
  }
  if (failure && !refusalOf(failure)) throw failure;
  return { message: messageOf(failure) };
}

export function releaseProduct(owner: string): void {
  if (currentStore.state()?.pdp.owner === owner) dispatch(PdpActions.pdpUnmount());
}
