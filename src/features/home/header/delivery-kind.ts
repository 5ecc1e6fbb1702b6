import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { CartWsDTO } from '@/records/cart';
import { getCurrentDeliveryMode, isExpressHDMode } from '@/rules/bag/delivery-class';

/** The two kinds of express: home delivery and store pickup. */
export type ExpressKind = 'HD' | 'CC';

/** The shopper's kind of express delivery. Guests have no cart for it, but a choice beside it. */
export function currentDeliveryKind(isLogin: boolean, cart: CartWsDTO, guestsMethod: string): string {
  if (isLogin) return getCurrentDeliveryMode(cart);
  return guestsMethod === 'PickupExpressDelivery' ? 'CC' : 'HD';
}

/** A text about the time of delivery; a market without configured minutes has none. */
function withMinutes(key: string, kind: ExpressKind): string {
  const minutes =
    kind === 'CC' ? BuConfigFlags.getExpressEstimatedTimeMinCCE() : BuConfigFlags.getExpressEstimatedTimeMinHDE();
  return minutes === undefined ? '' : I18n.translate(key, { R1: minutes });
}

/** An explanation of express for the current kind. */
export const headerMessage = (currentKind: string): string =>
  currentKind === 'CC'
    ? withMinutes('express_layout_home_page_cc_header_message', 'CC')
    : withMinutes('express_layout_home_page_hd_header_message', 'HD');

/** When an order of this kind arrives. */
export function deliveryTime(kind: ExpressKind, cart: CartWsDTO): string {
  if (kind === 'CC') return withMinutes('express_layout_home_page_header_time_CCE_2', 'CC');
  const isNear = cart.pickupStore?.deliverySLA === 'zone1' && isExpressHDMode(cart.deliveryMode);
  return isNear
    ? I18n.translate('express_layout_home_page_header_time_HDE_zone1')
    : withMinutes('express_layout_home_page_header_time_HDE_2', 'HD');
}
