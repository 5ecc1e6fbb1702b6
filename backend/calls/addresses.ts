import { randomUUID } from 'node:crypto';
import type { MemberAddress } from '@/records/address';
import { cartsOf } from '../bag/find-cart';
import { paymentAccountOf } from '../bag/payment';
import type { Call, Calls } from '../call';
import { placeLabel } from '../forms/place-lists';
import { signedIn } from '../owner';
import { notFound, Refusal } from '../refusal';
import { storesOf } from '../shop/stores';
import { findPlace, placeOfPostalCode, searchPlaces } from '../shop/street-places';
import type { Cart } from '../state/carts';
import { addressesIn } from '../state/members';

export function memberAddresses(call: Call) {
  const [store] = storesOf(call.market.id);
  return addressesIn(signedIn(call), call.market, store?.district ?? '');
}

/** Any address that the member has in this market, also one that the book does not show. */
export function knownAddress(call: Call, id: string | undefined): MemberAddress | undefined {
  const listed = memberAddresses(call).find((address) => address.id === id);
  return (
    listed ?? signedIn(call).addresses.find((address) => address.id === id && address.visibleInAddressBook === false)
  );
}

/** A cart without an address of its own goes to the default one. */
export const deliveryAddressOf = (call: Call, cart: Cart) =>
  knownAddress(call, cart.deliveryAddress) ?? memberAddresses(call)[0];

/** Gives an order a copy of its address, which later changes to the book don't reach. */
export function keepAddressOfOrder(call: Call, cart: Cart): void {
  const address = deliveryAddressOf(call, cart);
  paymentAccountOf(call).lastAddress = address?.id;
  cart.deliveryAddress = addHidden(call, address).id;
}

function addHidden(call: Call, fields: MemberAddress | undefined): MemberAddress {
  const address = { ...fields, id: randomUUID(), visibleInAddressBook: false, isDefaultShippingAddress: false };
  signedIn(call).addresses.push(address);
  return address;
}

const postalDigits: Record<string, number> = { TW: 3, SG: 6, MY: 5, TH: 5, PH: 4, ID: 5, VN: 6 };

function check(call: Call, address: MemberAddress, needsStreet: boolean): void {
  const { country } = call.market;
  const { firstName, lastName, mobileNumber = '', postalCode } = address;
  const digits = postalDigits[country];
  const isRight = {
    // In Vietnam the whole name stands in one field.
    firstName: country === 'VN' || firstName?.trim(),
    lastName: lastName?.trim(),
    mobileNumber: /^\d{7,12}$/.test(mobileNumber),
    addressLine1: !needsStreet || address.displayAddress1?.trim(),
    postalCode: !postalCode || !digits || new RegExp(`^\\d{${digits}}$`).test(postalCode),
  };
  const subject = Object.entries(isRight).find(([, right]) => !right)?.[0];
  if (subject) throw new Refusal('E170020', `The address has no valid ${subject}`, 400, { subject });
}

/** The fields that a form sent laid over an address, with the lines that the app shows. */
function complete(call: Call, address: MemberAddress, sent: Record<string, string | undefined>): MemberAddress {
  const { id: _id, visibleInAddressBook: _visible, isDefaultShippingAddress: _default, ...fields } = sent;
  const { shippingAddress: _shipping, defaultAddress: _wanted, ...changes } = fields;
  const district = placeLabel(call, sent.district) ?? sent.displayAddress2 ?? address.displayAddress2;
  return {
    ...address,
    ...changes,
    displayAddress1: sent.addressLine1 ?? sent.displayAddress1 ?? address.displayAddress1,
    displayAddress2: district,
    displayAddress3:
      placeLabel(call, sent.city ?? sent.province) ?? sent.state ?? sent.displayAddress3 ?? address.displayAddress3,
    displayAddress4: district,
    displayPostalCode: sent.postalCode ?? address.postalCode,
    // The book is filed by market.
    country: { isocode: call.market.country },
    isHomeExpressDeliverySupported: call.market.express,
  };
}

function makeDefault(call: Call, address: MemberAddress | undefined): void {
  for (const one of memberAddresses(call)) one.isDefaultShippingAddress = one === address;
}

function createAddress(call: Call) {
  const sent = call.body.address ?? call.body;
  const address = complete(call, { id: randomUUID() }, sent);
  // Who collects an order; for a locker in Hong Kong it comes without the form's id.
  const isLockerContact =
    call.market.id === 'tvyhk' && !call.query.formId && !call.body.address && !address.displayAddress1;
  const isContact = call.query.formId === 'createClickAndCollectInfo' || isLockerContact;
  check(call, address, !isContact);
  if (isContact) return addHidden(call, address);
  const isFirst = memberAddresses(call).length === 0;
  signedIn(call).addresses.push(address);
  if (isFirst || sent.defaultAddress === true) makeDefault(call, address);
  return address;
}

function namedAddress(call: Call): MemberAddress {
  const address = memberAddresses(call).find(({ id }) => id === call.path.addressId);
  if (!address) throw notFound('Address');
  return address;
}

function changeAddress(call: Call) {
  const [address, sent] = [namedAddress(call), call.body.address ?? call.body];
  const changed = complete(call, address, sent);
  check(call, changed, true);
  Object.assign(address, changed);
  if (sent.defaultAddress === true) makeDefault(call, address);
  return address;
}

/** It only leaves the book: earlier orders still name it. */
function deleteAddress(call: Call) {
  const address = namedAddress(call);
  address.visibleInAddressBook = false;
  for (const cart of cartsOf(call)) {
    if (cart.deliveryAddress === address.id) cart.deliveryAddress = undefined;
    if (cart.billingAddress === address.id) cart.billingAddress = undefined;
  }
  if (address.isDefaultShippingAddress) makeDefault(call, memberAddresses(call)[0]);
  return {};
}

function lastUsed(call: Call) {
  const book = memberAddresses(call);
  return book.find(({ id }) => id === paymentAccountOf(call).lastAddress) ?? book[0];
}

/** A search goes on under the token that it was given; one without a token gets a new one. */
function searchSession({ shop, query }: Call): string {
  if (query.sessionToken && !shop.addressSearches.has(query.sessionToken))
    throw new Refusal('E170021', 'Unknown session');
  const token = query.sessionToken || randomUUID();
  shop.addressSearches.add(token);
  return token;
}

const book = (call: Call) => ({ addresses: memberAddresses(call) });

export const addressCalls: Calls = {
  getAddressesAPI: book,
  addressesBillingAPI: book,
  getAddressesAddressIdAPI: namedAddress,
  postAddressesAPI: createAddress,
  createInvisibleAddress(call) {
    const address = complete(call, {}, call.body);
    check(call, address, true);
    return addHidden(call, address);
  },
  patchAddressesAddressIdAPI: changeAddress,
  deleteAddressesAddressIdAPI: deleteAddress,
  getLastusedAddress: lastUsed,
  getLastusedBillingAddress: lastUsed,

  getPrefilledAddressAPI(call) {
    const place = placeOfPostalCode(call, call.path.postalCode);
    if (!place) throw new Refusal('E170020', 'Unknown postal code', 400, { subject: 'postalCode' });
    const { placeId: _id, latitude: _latitude, longitude: _longitude, ...fields } = place;
    return fields;
  },
  getAddressSuggestionsAPI: (call) => ({
    sessionToken: searchSession(call),
    addresses: searchPlaces(call, call.query.term ?? ''),
  }),
  getAddressPlaceDetailsAPI(call) {
    searchSession(call);
    const place = findPlace(call, call.path.placeId);
    if (!place) throw notFound('Place');
    return place;
  },
};
