import { HuaweiDevice } from '@/config/huawei-device';
import type { CartWsDTO } from '@/records/cart';
import type { OrderRecord } from '@/records/order';
import { getTaxValue, getTotalItem } from '@/rules/bag/totals';
import { getOrderCodeWithDisplayCode } from '@/rules/orders/order-number';
import { Constants } from './constants';
import { sendEventLogToHaOrFa, shoppingEvent } from './event-dispatch';
import { appAffiliation, couponText, cut, fullFields, inBag, joined, lineFields } from './event-items';
import { FaEventName } from './fa-event-name';
import { FaTracker } from './fa-tracker';
import { HmsEventLog } from './hms-event-log';

type Cart = CartWsDTO | null | undefined;

const viewCart = shoppingEvent(FaEventName.VIEW_CART, FaEventName.MY_BAG_EXPRESS);
const beginCheckout = shoppingEvent(
  FaEventName.BEGIN_CHECKOUT,
  FaEventName.BEGIN_CHECKOUT_EXPRESS,
  HmsEventLog.sendBeginCheckoutEventLog,
);
const openPayment = shoppingEvent('checkout_payment', 'checkout_payment_express');

const totals = (cart: CartWsDTO) => ({
  coupon: couponText(cart),
  currency: cart.totalPrice?.currencyIso,
  value: cart.amountToPay?.value,
});

const tabEvents: Record<string, string> = {
  Category: FaEventName.MENU_CATEGORY,
  Discover: FaEventName.MENU_DISCOVERY,
  Cart: FaEventName.MENU_MY_BAG,
  Account: FaEventName.MENU_MY_ACCOUNT,
};

function purchaseParameters(order: OrderRecord) {
  const entries = order.entries ?? [];
  const orderCode = getOrderCodeWithDisplayCode(order) ?? '';
  return {
    ...totals(order),
    ...appAffiliation(),
    value: order.amountToPay?.value ?? 0,
    tax: getTaxValue(order),
    shipping: order.deliveryCost?.value,
    shipping_tier: order.deliveryType,
    payment_type: order.paymentMode?.name ?? '',
    item_detail: cut(entries.map(({ product }) => `${product?.code ?? ''}|${product?.name ?? ''}`).join(',')),
    purchaseCount: getTotalItem(order),
    transaction_id: orderCode,
    eventCategory: 'Checkout',
    eventAction: 'OrderPlacedEvent',
    eventLabel: orderCode,
    items: entries.map((entry, index) => ({
      ...lineFields(entry, index),
      item_name: entry.product?.name ?? '',
      item_brand: entry.product?.ovraBrandName ?? '',
    })),
    item_quantity: entries.reduce((units, { quantity }) => units + (Number(quantity) || 0), 0),
  };
}

/** What a shopper does with the bag, up to the order. */
export const bagEvents = {
  /** A tab of the main screen comes to the front again. */
  async sendFocusedTabPageEventLog(tabName: string, isExpress: boolean, cart?: Cart): Promise<void> {
    if (Constants.isNative) return;
    await sendEventLogToHaOrFa(tabEvents[tabName] ?? FaEventName.MAINMENU_HOMEPAGE);
    if (tabName !== 'Cart') return;
    const items = (cart?.entries ?? []).map(({ product, quantity }) => ({ ...fullFields(inBag(product)), quantity }));
    await viewCart(isExpress, HuaweiDevice.isHuaweiDevice() ? {} : { ...totals(cart ?? {}), items });
  },

  async sendBeginCheckoutEventLog(isExpress: boolean, cart: Cart): Promise<void> {
    if (!cart) return;
    await beginCheckout(isExpress, {
      ...totals(cart),
      items: (cart.entries ?? []).map(lineFields),
      eventCategory: 'Checkout',
      eventAction: 'CheckoutStartEvent',
      eventLabel: 0,
      data_guest: 0,
    });
  },

  sendCheckoutOnePageEventLog: (): Promise<void> => sendEventLogToHaOrFa('checkout_one_page'),
  /** The sheet with the payment methods opens. */
  sendCheckoutPaymentEventLog: (isExpress: boolean): Promise<void> => openPayment(isExpress, {}),

  async sendCheckoutAddPaymentInfoEventLog(cart: Cart): Promise<void> {
    if (!cart) return;
    const mode = cart.paymentInfo?.paymentMode ?? cart.paymentMode;
    await sendEventLogToHaOrFa(FaEventName.ADD_PAYMENT_INFO, {
      ...totals(cart),
      items: (cart.entries ?? []).map(({ product, quantity, totalPrice }) => ({
        item_id: product?.code ?? '',
        quantity,
        price: totalPrice?.formattedValue,
      })),
      payment_type: mode?.name ?? mode?.code ?? '',
    });
  },

  /** Express and subscription orders also count as ordinary purchases, so they send two events. */
  async sendEcommercePurchaseEventLog(
    isExpress: boolean,
    order: OrderRecord | null | undefined,
    isSubscription = false,
  ): Promise<void> {
    Constants.isNative = false;
    if (!order) return;
    const parameters = purchaseParameters(order);
    if (HuaweiDevice.isHuaweiDevice()) return HmsEventLog.sendPurchaseEventLog(isExpress, parameters);
    if (isExpress) await FaTracker.setSelectionLog(FaEventName.PURCHASE, parameters);
    if (isSubscription) FaTracker.setSelectionLog(FaEventName.PURCHASE_SUBSCRIPTION, parameters);
    await FaTracker.setSelectionLog(isExpress ? FaEventName.PURCHASE_EXPRESS : FaEventName.PURCHASE, parameters);
  },

  // No screen uses these yet.
  async sendMyBagEventLog(isExpress: boolean, cart: Cart): Promise<void> {
    if (!cart?.entries?.length) return;
    await viewCart(isExpress, { item_name: joined(cart.entries.map(({ product }) => product?.name)) });
  },
};
