import { currentCart } from '@/store/current-cart';
import type { CheckoutState } from './types';

const names = [
  'lastChoice',
  'deliverySlotId',
  'deliveryOption',
  'ccFirstname',
  'ccLastname',
  'ccMobileNumber',
  'ccMobileNumberCountryCode',
  'ccTaxCode',
  'email',
  'isValidEmail',
  'taxPayerInfo',
  'memberConfirmed',
] as const;

/** What the shopper has chosen or typed at the checkout, and the cart does not hold or loses in the bag. */
type Choices = Partial<Pick<CheckoutState, (typeof names)[number]>>;

let kept: { cartCode?: string; choices: Choices } | undefined;

/** The choices of the last visit to this cart's checkout: a look at the bag must not undo them. */
export const savedChoices = (): Choices => (kept && kept.cartCode === currentCart().code ? kept.choices : {});

/** A bag keeps its code when it is paid for. */
export function clearSavedChoices(): void {
  kept = undefined;
}

/** Called at every change of the page's state. */
export function saveChoices(change: Partial<CheckoutState>, state: CheckoutState): void {
  if (!names.some((name) => name in change)) return;
  const { code: cartCode, entries } = currentCart();
  const choices = Object.fromEntries(names.map((name) => [name, state[name]])) as Choices;
  if (entries?.length) kept = { cartCode, choices };
  else clearSavedChoices();
}
