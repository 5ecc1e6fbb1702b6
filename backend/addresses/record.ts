import type { MemberAddress } from '@/records/address';
import type { Call } from '../call';
import { nameOfLevel, placeLabel } from '../forms/place-lists';
import { storeOfAddress } from '../shop/express-areas';
import { isPlace } from '../shop/places';
import { houseName, placesOf } from '../shop/street-places';
import type { Member } from '../state/members';

/** An address as a form or a service sends it. */
export type Sent = Record<string, string | undefined>;

const degrees = (sent: unknown) => (sent === undefined || sent === null || sent === '' ? undefined : Number(sent));

/** The street, then the places from the smallest up; the largest is in the fourth line. Taiwan goes the other way. */
export function displayLines(call: Call, address: MemberAddress): MemberAddress {
  if (!address.addressLine1) return {};
  const [largest, ...smaller] = call.market.placeLevels.map((level) =>
    placeLabel(call, (address as Sent)[nameOfLevel(level)]),
  );
  const [displayAddress2, displayAddress3] = smaller.reverse();
  // A suggested street ends in its district, which has a line of its own.
  const parts = address.addressLine1.split(', ');
  const street = parts.filter((part, at) => at === 0 || ![displayAddress2, displayAddress3, largest].includes(part));
  const displayAddress1 = [address.floor, ...street].filter(Boolean).join(', ');
  if (call.market.id === 'tvytw')
    return { displayAddress1: largest, displayAddress2, displayAddress4: displayAddress1 };
  return { displayAddress1, displayAddress2, displayAddress3, displayAddress4: largest };
}

/** An address with the submitted fields merged into it, and the lines that the app shows. */
export function complete(call: Call, address: MemberAddress, sent: Sent): MemberAddress {
  const { id: _id, visibleInAddressBook: _visible, isDefaultShippingAddress: _default, ...fields } = sent;
  const { shippingAddress: _shipping, defaultAddress: _wanted, otpVerify: _code, ...changes } = fields;
  // When the street is edited, the place that was chosen for it no longer applies.
  const hasMoved = sent.addressLine1 !== undefined && sent.addressLine1 !== address.addressLine1;
  const { placeId, latitude, longitude } = sent.placeId || hasMoved ? sent : address;
  const place = { placeId: placeId || undefined, latitude: degrees(latitude), longitude: degrees(longitude) };
  const changed: MemberAddress = { ...address, ...changes, ...place };
  // The contact of a pickup has no region.
  const region = placeLabel(call, (changed as Sent).province);
  const isInMacau = call.market.id === 'tvyhk' && Boolean(region) && isPlace('Macau', region);
  return {
    ...changed,
    ...displayLines(call, changed),
    displayPostalCode: changed.postalCode,
    showUpdateReminder: undefined,
    // The address book is separated by market; Hong Kong's contains the addresses in Macau too.
    country: { isocode: isInMacau ? 'MO' : call.market.country },
    isHomeExpressDeliverySupported: storeOfAddress(call, changed) !== undefined,
  };
}

/** The form fields of a member's initial address. An online account's is from before the suggestions. */
export function firstAddress(call: Call, member: Member): MemberAddress {
  const [{ place, levels }] = placesOf(call) as [ReturnType<typeof placesOf>[number]];
  const { placeId, latitude, longitude, postalCode, block } = place;
  const found = member.group === 'eshopper' ? { showUpdateReminder: true } : { placeId, latitude, longitude };
  return { ...levels, ...found, addressLine1: houseName(call, 0), block, postalCode };
}
