import type { Call } from '../call';
import { ordersOf } from '../calls/orders';
import { signedIn } from '../owner';
import type { Cart } from '../state/carts';
import type { Order } from '../state/orders';

/** The member card is bought in a separate cart, or together with the products of a bag. */
export const buysCard = ({ notes, lines }: Cart): boolean =>
  notes.purchase?.kind === 'memberCard' || lines.some(({ variant }) => variant.product.traits.isMemberCard);

/** The order that has paid for the member's card. */
export const paidCardOrder = (call: Call): Order | undefined =>
  ordersOf(call).find(({ cart, payment }) => payment?.state === 'paid' && buysCard(cart));

/** A paid card counts before it is assigned: nobody pays for a second one. */
export const hasCard = (call: Call): boolean => Boolean(signedIn(call).number || paidCardOrder(call));
