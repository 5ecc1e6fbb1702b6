import { I18n } from '@/config/language/i18n';
import type { CartWsDTO } from '@/records/cart';
import { getCurrentDeliveryMode, isExpressHDMode, isOutOfExpressReach } from '@/rules/bag/delivery-class';
import { arrivalAfterOpening, expressMinutes } from '@/rules/bag/delivery-times';

/** The two kinds of express: home delivery and store pickup. */
export type ExpressKind = 'HD' | 'CC';

/** The shopper's kind of express delivery. Guests have no cart for it, but a choice beside it. */
export function currentDeliveryKind(isLogin: boolean, cart: CartWsDTO, guestsMethod: string): string {
  if (isLogin) return getCurrentDeliveryMode(cart);
  return guestsMethod === 'PickupExpressDelivery' ? 'CC' : 'HD';
}

/** The minutes count while the stores are open. A market without configured minutes has no such text. */
function withMinutes(key: string, isHome: boolean, now: number): string {
  const minutes = expressMinutes(isHome);
  return minutes && !arrivalAfterOpening(isHome, now) ? I18n.translate(key, { R1: minutes }) : '';
}

/** An explanation of express for the current kind, and for an order that is placed now. */
export function headerMessage(currentKind: string, cart: CartWsDTO, now: number): string {
  if (isOutOfExpressReach(cart)) return I18n.translate('checkout_option_expressOutOfReach');
  const isHome = currentKind !== 'CC';
  const key = isHome ? 'express_layout_home_page_hd_header_message' : 'express_layout_home_page_cc_header_message';
  return arrivalAfterOpening(isHome, now) || withMinutes(key, isHome, now);
}

/** How soon an order of this kind arrives. */
export function deliveryTime(kind: ExpressKind, cart: CartWsDTO, now: number): string {
  if (kind === 'CC') return withMinutes('express_layout_home_page_header_time_CCE_2', false, now);
  if (isOutOfExpressReach(cart)) return '';
  const isNear = cart.pickupStore?.deliverySLA === 'zone1' && isExpressHDMode(cart.deliveryMode);
  return isNear
    ? I18n.translate('express_layout_home_page_header_time_HDE_zone1')
    : withMinutes('express_layout_home_page_header_time_HDE_2', true, now);
}
