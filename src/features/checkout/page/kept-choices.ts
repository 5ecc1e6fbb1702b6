import { currentCart } from './facts';
import type { CheckoutState } from './types';

/** What the shopper has chosen at the checkout, and the cart does not hold or loses in the bag. */
type Choices = Pick<CheckoutState, 'lastChoice' | 'deliverySlotId' | 'deliveryOption'>;

let kept: (Choices & { cartCode?: string }) | undefined;

/** The choices of the last visit to this cart's checkout: a look at the bag must not undo them. */
export function keptChoices(): Choices {
  const {
    lastChoice = {},
    deliverySlotId = '',
    deliveryOption,
  } = (kept?.cartCode === currentCart().code && kept) || {};
  return { lastChoice, deliverySlotId, deliveryOption };
}

/** A bag keeps its code when it is paid for. */
export function forgetChoices(): void {
  kept = undefined;
}

export function keepChoices({ lastChoice, deliverySlotId, deliveryOption }: Choices): void {
  const { code: cartCode, entries } = currentCart();
  if (entries?.length) kept = { lastChoice, deliverySlotId, deliveryOption, cartCode };
  else forgetChoices();
}
