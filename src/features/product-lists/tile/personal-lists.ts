import { Toast } from '@/alerts/toast';
import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FacebookEventLog } from '@/analytics/facebook-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { askToSignIn } from '@/navigation/sign-in';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import type { PersonalLists } from '@/rules/product/stock';
import { MemberSession } from '@/session/member-session';
import { currentStore, dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import { ProductInterestActions } from '@/store/product-interest/actions';
import { WishlistActions } from '@/store/wishlist/actions';
import type { ProductProps, TileProduct } from '../types';
import { firstError } from './bag-messages';
import { tileItem } from './tile-item';

const backInStock = 'BACK_IN_STOCK';

const isExpress = () => Boolean(currentStore.state()?.cart.isExpressMode);

/** Whether the product is on the member's wish list, and on the list of those to hear about. */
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

const statusNow = ({ productData }: ProductProps) =>
  checkProductStatus({ personalizedData: currentStore.state()?.pdp.personalizedData, productData });

function reportWish(tile: ProductProps): void {
  const item = tileItem(tile, true);
  const { productName: name, productPrice: price } = item;
  FaEventLog.sendAddToWishEventLog(isExpress(), '1', ProductUtils.getCategoryName(tile.productData), item);
  FacebookEventLog.sendAddToWishEventLog(price, item);
  AppsFlyerTracker.sendAddToWishListEventLog(item);
  UxcamEvents.addToWishListEvent({ name, price });
  InsiderTracker.setAddToWishListCustomAttribute(name);
  InsiderTracker.sendEvent(InsiderStringKey.addToWishlist, {
    item_id: ProductUtils.getProductVariantCode(tile.productData),
  });
}

function reportUnwish(tile: ProductProps): void {
  const { REMOVE_FROM_WISHLIST, REMOVE_FROM_WISHLIST_EXPRESS } = FaEventName;
  const item = tileItem(tile);
  FaEventLog.sendDeleteFormWishListEventLog(isExpress() ? REMOVE_FROM_WISHLIST_EXPRESS : REMOVE_FROM_WISHLIST, item);
  UxcamEvents.removeFromWishListEvent({ name: item.productName, price: item.productPrice });
}

/** Products whose heart waits for its answer: a second press would send the same again. */
const waiting = new Set<string>();

function changeWish(tile: ProductProps, isWished: boolean): void {
  const code = ProductUtils.getProductVariantCode(tile.productData);
  if (waiting.has(code)) return;
  waiting.add(code);
  const done = () => {
    waiting.delete(code);
    if (isWished) reportWish(tile);
    else reportUnwish(tile);
    Toast.show(I18n.translate(isWished ? 'generic_added_to_wishlist' : 'generic_removed_from_wishlist'));
  };
  const failed = () => {
    waiting.delete(code);
    Toast.show(I18n.translate('failed'));
  };
  const { addProductToDefaultWishlist, deleteProduct } = WishlistActions;
  dispatch(
    isWished ? addProductToDefaultWishlist(code, done, failed, 'checkIsNotMuti') : deleteProduct(code, done, failed),
  );
}

export function pressHeart(tile: ProductProps): void {
  // After the sign-in it only ever adds: the member may have wished for it before.
  if (!MemberSession.isLogin()) {
    askToSignIn(() => changeWish(tile, true));
    return;
  }
  const { isHeart } = statusNow(tile);
  changeWish(tile, !isHeart);
  tile.onPressHeart?.(isHeart);
}

function refusal(error: unknown): string {
  const code = firstError(error)?.msgCode;
  return (code && MessageCatalogue.getMessage(code)) || I18n.translate('pdp_wishlist_max_item');
}

// The store shows the bell's new state at once, and the old one again when the backend refuses.
function askForNews(tile: ProductProps): void {
  const code = ProductUtils.getProductVariantCode(tile.productData);
  const done = () => {
    const category = ProductUtils.getCategoryName(tile.productData);
    FaEventLog.sendAddToNotifyEventLog(isExpress(), { ...tileItem(tile), category });
    InsiderTracker.sendEvent('notify_me', { item_id: code });
  };
  const failed = (error: unknown) => {
    dispatch(PdpActions.delNotifyMePersonalized([code]));
    Toast.show(firstError(error) ? refusal(error) : I18n.translate('failed'));
  };
  dispatch(PdpActions.setNotifyMePersonalized([code]));
  dispatch(ProductInterestActions.addProductIntrests(code, backInStock, done, failed));
}

function endNews(tile: ProductProps): void {
  const code = ProductUtils.getProductVariantCode(tile.productData);
  const failed = () => dispatch(PdpActions.setNotifyMePersonalized([code]));
  dispatch(PdpActions.delNotifyMePersonalized([code]));
  dispatch(ProductInterestActions.deleteProductIntrests(code, backInStock, () => undefined, failed));
}

export function pressNotifyMe(tile: ProductProps): void {
  const isHongKong = currentStore.region() === 'tvyhk';
  if (!MemberSession.isLogin()) {
    const { code } = (tile.productData ?? {}) as ProductWsDTO;
    const params = { pdp_productCode: code, pdp_variantCode: ProductUtils.getProductVariantCode(tile.productData) };
    // In Hong Kong the sign-in leads to the product instead.
    askToSignIn(isHongKong ? null : () => askForNews(tile), params);
    return;
  }
  const { isNotify } = statusNow(tile);
  if (!isNotify) askForNews(tile);
  else if (isHongKong) Toast.show(I18n.translate('notify_me_alert_added'));
  else endNews(tile);
  tile.onPressNotifyMe?.(isNotify);
}
