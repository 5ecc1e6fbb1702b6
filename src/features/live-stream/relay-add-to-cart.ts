import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { LiveStreamActions } from '@/store/live-stream/actions';
import { type LiveStreamCartEvent, LiveStreaming } from './player/live-streaming';

function tellAnalytics(event: LiveStreamCartEvent): void {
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

/** Ends with the amount that went into the bag. */
async function add(event: LiveStreamCartEvent, cartCode: string): Promise<string> {
  const { productCode, qty = 1, videoId } = event;
  if (!productCode) throw new Error('The event names no product');
  tellAnalytics(event);
  const code = productCode.toLowerCase().replace('bp_', '');
  await ask((onSuccess, onFail) =>
    CartActions.getCartsEntries({ code, qty, videoId, callGetACart: true, isLiveStream: true, onSuccess, onFail }),
  );
  const amt = String(qty || 1);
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
  // The product is in the bag, whether or not the live-stream service hears of it.
  await ask((onSuccess, onFailure) =>
    LiveStreamActions.getCheckoutLiveStreamProduct({ ...report, onSuccess, onFailure }),
  ).catch(() => {});
  return amt;
}

/** Turns a press in the player into an add to the bag, and answers it exactly once. */
export async function relayAddToCart(event: LiveStreamCartEvent, cartCode: string): Promise<void> {
  const amount = await add(event, cartCode).catch(() => undefined);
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
