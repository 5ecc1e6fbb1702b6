/*
 * Matches the member's addresses with the offered delivery options, in both directions: which
 * addresses to list, and which option serves a given address. Both compare the address's country
 * code with the first region of an option.
 */
import type { MemberAddress } from '@/records/address';
import type { ZoneDeliveryModeValue as Option } from '@/records/cart';
import { lower } from '@/rules/bag/amounts';
import { countryOf } from './method-rows';

const hasRegions = (option: Option) => Boolean(option.supportedCrossBorderRegions?.length);

/** The addresses that the options deliver to: home addresses, then cross-border ones. The last option decides. */
export function shownAddresses(addresses: MemberAddress[], options: Option[]): MemberAddress[] {
  let home: MemberAddress[] = [];
  let crossBorder: MemberAddress[] = [];
  for (const option of options) {
    const type = lower(option.deliveryMode?.type);
    const inCountry = addresses.filter(({ country }) => country?.isocode === countryOf(option));
    // An option without regions opens the home list to the whole book, whatever its type, pickup
    // included.
    if (!hasRegions(option)) home = addresses;
    else if (type.includes('home') && type.includes('xborder')) crossBorder = inCountry;
    else if (type.includes('home')) home = inCountry;
  }
  // The set drops repeats by object identity and keeps first positions.
  return [...new Set([...home, ...crossBorder])];
}

/** The home delivery option for an address. */
export function modeForAddress({ country }: MemberAddress, options: Option[]): Option | undefined {
  const candidates = options.filter(({ deliveryMode }) => lower(deliveryMode?.code).includes('homedelivery'));
  if (!candidates.some(hasRegions)) return candidates[0];
  // The country check stops an address without a country from matching an option without regions,
  // as undefined equals undefined.
  return candidates.find((option) => Boolean(country?.isocode) && countryOf(option) === country?.isocode);
}
