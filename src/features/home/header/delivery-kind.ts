import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { CartWsDTO } from '@/records/cart';
import { CartDeliveryHelper } from '@/rules/bag/cart-delivery-helper';

/** The two ways of express: to the shopper's home, or to a shop. */
export type ExpressKind = 'HD' | 'CC';

/** How the shopper's express order is delivered. Guests have no cart that knows, but a choice beside it. */
export function currentDeliveryKind(isLogin: boolean, cart: CartWsDTO, guestsMethod: string): string {
  if (isLogin) return CartDeliveryHelper.getCurrentDeliveryMode(cart);
  return guestsMethod === 'PickupExpressDelivery' ? 'CC' : 'HD';
}

/** A text about the time of delivery; a market that sets no minutes for it has no such text. */
function withMinutes(key: string, kind: ExpressKind): string {
  const minutes =
    kind === 'CC' ? BuConfigFlags.getExpressEstimatedTimeMinCCE() : BuConfigFlags.getExpressEstimatedTimeMinHDE();
  return minutes === undefined ? '' : I18n.translate(key, { R1: minutes });
}

/** One line on what express means for the current kind. */
export const headerMessage = (currentKind: string): string =>
  currentKind === 'CC'
    ? withMinutes('express_layout_home_page_cc_header_message', 'CC')
    : withMinutes('express_layout_home_page_hd_header_message', 'HD');

/** When an order of this kind arrives. */
export function deliveryTime(kind: ExpressKind, cart: CartWsDTO): string {
  if (kind === 'CC') return withMinutes('express_layout_home_page_header_time_CCE_2', 'CC');
  const isNear = cart.pickupStore?.deliverySLA === 'zone1' && CartDeliveryHelper.isExpressHDMode(cart.deliveryMode);
  return isNear
    ? I18n.translate('express_layout_home_page_header_time_HDE_zone1')
    : withMinutes('express_layout_home_page_header_time_HDE_2', 'HD');
}
