import { Toast } from '@/alerts/toast';
import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FacebookEventLog } from '@/analytics/facebook-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { firstReason } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import { changeInterest, changeWish } from '@/flows/member-lists';
import { askToSignIn } from '@/navigation/sign-in';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import type { PersonalLists } from '@/rules/product/stock';
import { MemberSession } from '@/session/member-session';
import { currentStore, dispatch } from '@/store/current-store';
import { PdpActions } from '@/store/pdp/actions';
import type { ProductProps, TileProduct } from '../types';
import { tileItem } from './tile-item';

const isExpress = () => Boolean(currentStore.state()?.cart.isExpressMode);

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

/** The catalogue's text, if the backend gave a reason and it exists. */
function showFailure(error: unknown, otherwise = 'general_default_error_message'): void {
  const code = firstReason(error)?.msgCode;
  Toast.show((code && MessageCatalogue.getMessage(code)) || I18n.translate(otherwise));
}

async function setWish(tile: ProductProps, isWished: boolean): Promise<void> {
  const answer = changeWish(ProductUtils.getProductVariantCode(tile.productData), isWished);
  if (!answer) return;
  try {
    await answer;
  } catch (error) {
    showFailure(error);
    return;
  }
  if (isWished) reportWish(tile);
  else reportUnwish(tile);
  Toast.show(I18n.translate(isWished ? 'generic_added_to_wishlist' : 'generic_removed_from_wishlist'));
}

export function pressHeart(tile: ProductProps): void {
  // After the sign-in it is only ever added: the member may have wished for it before.
  if (!MemberSession.isLogin()) {
    askToSignIn(() => setWish(tile, true));
    return;
  }
  const { isHeart } = statusNow(tile);
  setWish(tile, !isHeart);
  tile.onPressHeart?.(isHeart);
}

// The store updates the bell's state at once, and reverts it when the backend refuses.
async function askForNews(tile: ProductProps): Promise<void> {
  const code = ProductUtils.getProductVariantCode(tile.productData);
  const answer = changeInterest(code, true);
  if (!answer) return;
  dispatch(PdpActions.setNotifyMePersonalized([code]));
  try {
    await answer;
  } catch (error) {
    dispatch(PdpActions.delNotifyMePersonalized([code]));
    showFailure(error, firstReason(error) && 'pdp_wishlist_max_item');
    return;
  }
  const category = ProductUtils.getCategoryName(tile.productData);
  FaEventLog.sendAddToNotifyEventLog(isExpress(), { ...tileItem(tile), category });
  InsiderTracker.sendEvent('notify_me', { item_id: code });
}

async function endNews(tile: ProductProps): Promise<void> {
  const code = ProductUtils.getProductVariantCode(tile.productData);
  const answer = changeInterest(code, false);
  if (!answer) return;
  dispatch(PdpActions.delNotifyMePersonalized([code]));
  try {
    await answer;
  } catch (error) {
    dispatch(PdpActions.setNotifyMePersonalized([code]));
    showFailure(error);
  }
}

export function pressNotifyMe(tile: ProductProps): void {
  const { keepsStockNotices } = marketFacts();
  if (!MemberSession.isLogin()) {
    const { code } = (tile.productData ?? {}) as ProductWsDTO;
    const params = { pdp_productCode: code, pdp_variantCode: ProductUtils.getProductVariantCode(tile.productData) };
    // In Hong Kong the sign-in opens the product instead.
    askToSignIn(keepsStockNotices ? null : () => askForNews(tile), params);
    return;
  }
  const { isNotify } = statusNow(tile);
  if (!isNotify) askForNews(tile);
  else if (keepsStockNotices) Toast.show(I18n.translate('notify_me_alert_added'));
  else endNews(tile);
  tile.onPressNotifyMe?.(isNotify);
}
