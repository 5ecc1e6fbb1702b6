import { Toast } from '@/alerts/toast';
import { FaEventLog } from '@/analytics/fa-event-log';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { currentStore } from '@/config/current-store';
import { I18n } from '@/config/i18n';
import { lineInBag, tellOutOfStock, tellRefused } from '@/features/product-lists';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import type { AppAction } from '@/store/create-actions';
import type { Question } from './tab-loader';

/** Asks the bag for a change, and for its new content once it has agreed. */
const ask = (request: (callbacks: object) => AppAction): Promise<boolean> =>
  new Promise((resolve) => {
    const dispatch = (action: AppAction) => currentStore.get()?.dispatch(action);
    const onSuccess = (answer?: { statusCode?: string }) => {
      const isOut = answer?.statusCode === 'noStock';
      const isLimited = answer?.statusCode === 'maxOrderQuantityExceeded';
      if (isOut) tellOutOfStock();
      if (isLimited) Toast.show(I18n.translate('orderHistory_detail_label_max_quantity_reached'));
      const end = () => resolve(!isOut && !isLimited);
      dispatch(CartActions.getMiniACart({ isENTRYQTY: true, getMiniACartSuccess: end, getMiniACartFailure: end }));
    };
    const onFail = (error?: unknown) => {
      tellRefused(error);
      resolve(false);
    };
    dispatch(request({ onSuccess, onFail }));
  });

const itemOf = (product: ProductWsDTO) => ProductUtils.getAnalyticsParameters(product, 'plp', 'plp');
const isExpress = () => Boolean(currentStore.state()?.cart.isExpressMode);

function add(product: ProductWsDTO, quantity: number, source: Question['recommendation']): Promise<boolean> {
  const code = ProductUtils.getProductVariantCode(product);
  const outcome = ask((callbacks) => CartActions.getCartsEntries({ code, qty: quantity, ...callbacks }));
  const item = itemOf(product);
  FaEventLog.sendAddToCartEventLog(
    isExpress(),
    Number(item.productPrice) * quantity,
    String(quantity),
    '',
    item,
    'Checkout',
    'AddToBasketEvent',
    item.productId,
    quantity,
    false,
  );
  O2aiTracker.postO2aiAddToBasket(product, source);
  return outcome;
}

async function lower(product: ProductWsDTO, quantity: number): Promise<boolean> {
  const state = currentStore.state();
  const line = lineInBag(state, product);
  if (!state || line?.entryNumber === undefined) return false;
  const entry = { userId: 'current', cartId: CartSelectors.cartId(state), entryNumber: line.entryNumber };
  if (quantity === 0) return ask((callbacks) => CartActions.deleteCartEntry({ ...entry, ...callbacks }));
  const outcome = ask((callbacks) => CartActions.updateEntryDetail({ ...entry, qty: quantity, ...callbacks }));
  FaEventLog.sendRemoveFromCartEventLog(isExpress(), itemOf(product), line);
  return outcome;
}

let lastLowering: Promise<unknown> = Promise.resolve();

/** Asks the bag to hold this many of a product. Ends with false when it did not agree; the shopper was told then. */
export function changeBag(
  product: ProductWsDTO,
  quantity: number,
  source: Question['recommendation'],
): Promise<boolean> {
  const held = lineInBag(currentStore.state(), product)?.quantity ?? 0;
  if (quantity > held) return add(product, quantity - held, source);
  // One after another: a line that goes moves up the numbers of those below it.
  const lowering = lastLowering.then(() => lower(product, quantity));
  lastLowering = lowering.catch(() => undefined);
  return lowering;
}
