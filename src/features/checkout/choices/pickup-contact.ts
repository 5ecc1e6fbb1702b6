import { marketFacts } from '@/config/market-facts';
import { FormViewHelpers } from '@/features/dynamic-form';
import type { MemberAddress } from '@/records/address';
import type { CartWsDTO } from '@/records/cart';
import { getCurrentDeliveryMode, isMacauCCE } from '@/rules/bag/delivery-class';
import { checkCCFormSubmit } from '@/rules/bag/pickup-form';
import { AddressActions } from '@/store/address/actions';
import { ask } from '@/store/ask';
import { currentCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { showCheckoutFailure } from '../order/show-checkout-failure';
import { CONTACT_FORM_ID } from '../page/background-loads';
import { type ContactError, emitCheckoutEvent } from '../page/events';
import type { CheckoutSession } from '../page/session';
import type { CheckoutState } from '../page/types';
import { shownContact } from './shown-contact';

type Contact = ReturnType<typeof contactOf>;

/** The contact in the backend's format. */
function contactOf(typed: CheckoutState, cart: CartWsDTO, last: MemberAddress | undefined) {
  const shown = shownContact(typed, cart, last);
  const storeCountry = cart.pickupStore?.address?.country?.isocode;
  const country = cart.orderCountry ?? cart.deliveryAddress?.country ?? last?.country;
  const toLocker = getCurrentDeliveryMode(cart) === 'SF_LOCKER';
  return {
    ...shown,
    firstName: marketFacts().pickupContactFields.includes('firstName') ? shown.firstName.trim() : undefined,
    lastName: shown.lastName.trim(),
    country: { isocode: toLocker ? (storeCountry ?? 'HK') : (country?.isocode ?? storeCountry ?? 'MY') },
  };
}

function errorsOf(contact: Contact, cart: CartWsDTO, form: CheckoutState['CCFormInfoResponse']): ContactError[] {
  const { firstName, lastName, mobileNumber, mobileNumberCountryCode } = contact;
  const checksNumber = !isMacauCCE(cart);
  const { pickupMobileDigits } = marketFacts();
  const nameError = (name: string, empty: string, invalid: string) =>
    name ? !FormViewHelpers.isValidName(name) && invalid : empty;
  const found: [ContactError['key'], string | false | undefined][] = [
    [
      'mobile',
      checksNumber && pickupMobileDigits !== undefined && mobileNumber.length !== pickupMobileDigits && 'R7M0033',
    ],
    ['mobile', checksNumber && checkCCFormSubmit(mobileNumber, mobileNumberCountryCode, form, 'mobileNumber')],
    ['firstname', firstName !== undefined && nameError(firstName, 'R7S0016', 'R7P1006')],
    ['lastname', nameError(lastName, 'R7S0018', 'R7P1012')],
    ['mobile', !mobileNumber && 'R7M0033'],
  ];
  return found.flatMap(([key, error]) => (error ? [{ key, error }] : []));
}

/** An address over the border names the same person, but no pickup here reaches it. */
const isOnCart = ({ country, ...contact }: Contact, { deliveryAddress }: CartWsDTO) =>
  country.isocode === (deliveryAddress?.country?.isocode ?? country.isocode) &&
  Object.entries(contact).every(
    ([name, value]) => value === undefined || value === (deliveryAddress?.[name as keyof typeof contact] ?? ''),
  );

/** Puts the contact on the cart. False when it is not complete: the delivery row then shows what is wrong. */
export async function storePickupContact(session: CheckoutSession): Promise<boolean> {
  const cart = currentCart();
  const contact = contactOf(session.state, cart, storeState().delivery.getLastusedAddressReponse || undefined);
  const errors = errorsOf(contact, cart, session.state.CCFormInfoResponse);
  if (errors.length > 0) {
    session.host.scrollToContact();
    emitCheckoutEvent('errorFormListener', errors);
    return false;
  }
  if (!session.hasStoredContact && isOnCart(contact, cart)) return true;
  const { id = '' } = await ask((done, failed) =>
    AddressActions.postAddresses('', contact, CONTACT_FORM_ID, done, failed),
  );
  session.hasStoredContact = true;
  await ask((done, failed) => DeliveryActions.setDeliveryAddress({ addressId: id }, done, failed));
  return true;
}

export async function chooseConvenienceStore(session: CheckoutSession): Promise<void> {
  try {
    if (await session.inTurn(() => storePickupContact(session))) session.set({ openSheet: 'cvs' });
  } catch (error) {
    showCheckoutFailure(session, error);
  }
}
