import { I18n } from '@/config/language/i18n';
import type { CartWsDTO } from '@/records/cart';
import { currentCart, goesHome } from '../page/facts';

/** The contact of a pickup is left out: pressing the button stores it. */
function destinationOf(cart: CartWsDTO): unknown[] {
  if (!goesHome(cart)) return [cart.pickupStore?.name];
  const { id, floor, addressLine1, postalCode } = cart.deliveryAddress ?? {};
  return [id, floor, addressLine1, postalCode];
}

/** What the shopper accepts by pressing the button: the products, the amounts, the delivery and the payment. */
export function shownTerms(): string {
  const cart = currentCart();
  return JSON.stringify([
    cart.entries?.map(({ product, quantity }) => [product?.code, quantity]),
    [cart.amountToPay, cart.totalPrice, cart.payWithPointsMoneyValue].map((price) => price?.value ?? 0),
    [cart.deliveryMode?.code, ...destinationOf(cart)],
    [cart.paymentMode?.code, cart.paymentInfo?.id, cart.selectedSubPaymentGateway],
  ]);
}

/** The reason why an order is not placed: the cart is not what the page showed at the press. */
export const orderChanged = {
  code: 'orderChanged',
  getMessage: () => I18n.translate('checkout_main_alert_orderChanged'),
};

/** Stops an order of anything else than these terms. */
export function insistOn(terms: string): void {
  if (shownTerms() !== terms) throw orderChanged;
}
