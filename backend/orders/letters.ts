import { markets } from '../shop/markets';
import type { Cart } from '../state/carts';
import type { Shop } from '../state/shop';
import { voucherAddress } from './shipments';

/** Writes to the address that the app names for the order. Some members have none. */
function write(shop: Shop, { owner, deliveryAddress, market, code }: Cart, about: string, link?: string): void {
  const member = shop.memberOf(owner);
  const ofAddress = member?.addresses.find(({ id }) => id === deliveryAddress)?.email;
  const to = ofAddress || (member?.hasNoEmail ? '' : member?.email);
  if (to)
    shop.outbox.send({ channel: 'EMAIL', to, text: `Your order ${markets[market].country}${code}: ${about}`, link });
}

/** Confirms an accepted order, and sends the vouchers in it. */
export function confirmOrder(shop: Shop, cart: Cart, origin: string): void {
  write(shop, cart, 'thank you, we have received it.');
  const hasVouchers = cart.lines.some(({ variant }) => variant.product.traits.isVirtual);
  if (hasVouchers) write(shop, cart, 'here are your vouchers.', origin + voucherAddress(cart));
}

export const announceShipment = (shop: Shop, cart: Cart): void => write(shop, cart, 'it is on its way.');
