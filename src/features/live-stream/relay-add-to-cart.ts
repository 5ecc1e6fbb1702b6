import { Toast } from '@/alerts/toast';
import { reportAddedToBag } from '@/analytics/bag-additions';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { failedChangeText } from '@/flows/failed-change-text';
import { showLocalRefusal } from '@/flows/show-failure';
import type { CartModification } from '@/records/cart';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { LiveStreamActions } from '@/store/live-stream/actions';
import { type LiveStreamCartEvent, LiveStreaming } from './player/live-streaming';

function reportToAnalytics(event: LiveStreamCartEvent): void {
  const parameters = {
    product_id: event.productCode ?? '',
    product_name: event.productName ?? '',
    brand_name: event.brandName ?? '',
    taxonomy: event.viewingUrl ?? [],
    image_url: event.productImage ?? '',
    price: event.price,
    currency: event.currency ?? '-',
  };
  InsiderTracker.sendEvent(InsiderStringKey.liveAddtocart, parameters);
  FaEventLog.sendModifaceCustomEventLog(FaEventName.LIVE_ADD_TO_CART, parameters);
}

const limitReached = 'maxOrderQuantityExceeded';

/** Resolves with the quantity that was added to the bag. */
async function add(event: LiveStreamCartEvent, cartCode: string): Promise<string> {
  const { productCode, productName, price: productPrice, currency, qty = 1, videoId } = event;
  if (!productCode) throw { code: 'NO_PRODUCT' };
  reportToAnalytics(event);
  const code = productCode.toLowerCase().replace('bp_', '');
  const answer = await ask<CartModification | undefined>((onSuccess, onFail) =>
    CartActions.getCartsEntries({ code, qty, videoId, callGetACart: true, isLiveStream: true, onSuccess, onFail }),
  );
  const added = answer?.quantityAdded ?? (qty || 1);
  // The backend answers 200 when it has added nothing.
  if (added === 0 || ['noStock', 'fail'].includes(answer?.statusCode ?? ''))
    throw { code: answer?.statusCode ?? 'fail' };
  reportAddedToBag({ item: { productId: code, productName, productPrice, currency }, quantity: added });
  const amt = String(added);
  const report = {
    type: 'insert',
    tolvary_cart_id: cartCode,
    item_id: event.itemId,
    vid_id: videoId,
    userhashcode: event.userHashCode,
    amt,
    entertime: event.enterTime,
    vid_status: event.vidStatus,
  };
  // The product is in the bag, even if the live-stream service could not be told.
  await ask((onSuccess, onFailure) =>
    LiveStreamActions.getCheckoutLiveStreamProduct({ ...report, onSuccess, onFailure }),
  ).catch(() => {});
  return amt;
}

function showWhyNotAdded(failure: unknown): void {
  if (showLocalRefusal(failure)) return;
  const isAtLimit = (failure as { code?: unknown }).code === limitReached;
  const refused = isAtLimit ? 'orderHistory_detail_label_max_quantity_reached' : 'live_stream_label_notAdded';
  Toast.show(failedChangeText(failure, I18n.translate(refused)));
}

/**
 * Handles "add to bag" presses of the player, and answers each exactly once. The answer only says whether the product
 * was added, so a failure is explained here.
 */
export async function relayAddToCart(event: LiveStreamCartEvent, cartCode: string): Promise<void> {
  const amount = await add(event, cartCode).catch((error) => {
    showWhyNotAdded(error);
    return undefined;
  });
  LiveStreaming.addItemToCartResult(
    amount !== undefined,
    cartCode,
    event.userHashCode,
    event.itemId,
    event.productCode,
    event.videoId,
    amount ?? '0',
    event.enterTime,
    event.addcartTime ?? '',
    event.vidStatus,
  );
}
