import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import type { CartWsDTO } from '@/records/cart';
import { getSeparateOvraVouhcersTypes } from '@/rules/bag/deductions';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { getPaymentMode } from '@/rules/bag/totals';
import { currentStore, dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';

/** Reports to the affiliate network and to analytics that an order is placed, and with which choices. */
export function reportOrder(cart: CartWsDTO, advertisingId: string | undefined): void {
  const region = currentStore.region();
  if (advertisingId)
    dispatch(FormActions.submitTrackOmguk({ action: 'BasketView', ex2: 'www', advertisingId, region }));

  const points = Math.ceil(cart.payWithPointsMoneyValue?.value ?? 0);
  const [coupon] = getSeparateOvraVouhcersTypes(cart).isCoupon;
  const events = [
    [
      FaEventName.BIG_DATA_CHECKOUT_SELECT_DELIVERY_METHOD,
      'CheckoutSelectDeliveryMethodEvent',
      getCurrentDeliveryMode(cart),
    ],
    [FaEventName.BIG_DATA_CHECKOUT_USE_LOY_POINTS, 'CheckoutUseLoyPointsEvent', points > 0 ? String(points) : ''],
    [FaEventName.BIG_DATA_CHECKOUT_USE_COUPON, 'CheckoutUseCouponEvent', coupon?.code],
    [FaEventName.BIG_DATA_CHECKOUT_SELECT_PAYMENT, 'CheckoutSelectPaymentEvent', getPaymentMode(cart)],
  ] as const;
  for (const [name, eventAction, eventLabel] of events) {
    if (eventLabel) FaEventLog.sendFAEventLog(name, { eventCategory: 'Checkout', eventAction, eventLabel });
  }
}
