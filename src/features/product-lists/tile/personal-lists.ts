import { reportInterest, reportUnwished, reportWished } from '@/analytics/personal-list-events';
import { marketFacts } from '@/config/market-facts';
import { pressBell, pressHeart } from '@/flows/heart-and-bell';
import { askToSignIn } from '@/navigation/sign-in';
import { ProductUtils } from '@/rules/product/product-utils';
import type { PersonalLists } from '@/rules/product/stock';
import { MemberSession } from '@/session/member-session';
import { isExpressMode } from '@/store/current-cart';
import type { ProductProps, TileProduct } from '../types';
import { tileItem } from './tile-item';

/** Whether the product is on the member's wish list, and on the list for back-in-stock notifications. */
export function checkProductStatus({
  personalizedData,
  productData,
}: {
  personalizedData?: PersonalLists | null;
  productData?: TileProduct | null;
}): { isHeart: boolean; isNotify: boolean } {
  const code = ProductUtils.getProductVariantCode(productData);
  const { wishlistProductCodeList: wishes, productInterestsProductCodeList: interests } = personalizedData ?? {};
  if (!code || !wishes || !interests) return { isHeart: false, isNotify: false };
  return ProductUtils.updateProductPersonalizedStatus(personalizedData, code);
}

export function pressTileHeart(tile: ProductProps): void {
  const code = ProductUtils.getProductVariantCode(tile.productData);
  pressHeart({
    code,
    onPress: tile.onPressHeart,
    report: (isWished) =>
      isWished
        ? reportWished({ item: tileItem(tile, true), isExpress: isExpressMode(), details: { item_id: code } })
        : reportUnwished({ item: tileItem(tile), isExpress: isExpressMode() }),
  });
}

export function pressTileBell(tile: ProductProps): void {
  const variantCode = ProductUtils.getProductVariantCode(tile.productData);
  const { code } = tile.productData ?? {};
  const signIn = { pdp_productCode: code, pdp_variantCode: variantCode };
  // Where a notice is kept, the sign-in opens the product instead.
  if (!MemberSession.isLogin() && marketFacts().keepsStockNotices) {
    askToSignIn(null, signIn);
    return;
  }
  const category = ProductUtils.getCategoryName(tile.productData);
  pressBell({
    code: variantCode,
    onPress: tile.onPressNotifyMe,
    signIn,
    isQuiet: true,
    report: (isWanted) =>
      isWanted && reportInterest({ item: { ...tileItem(tile), category }, isExpress: isExpressMode(), variantCode }),
  });
}
