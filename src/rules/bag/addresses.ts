import type { MemberAddress } from '@/records/address';

type Address = MemberAddress | null | undefined;

function phoneLine({ mobileNumberCountryCode, mobileNumber }: MemberAddress, withCountryCode: boolean) {
  if (!mobileNumber || !mobileNumberCountryCode || !withCountryCode) return mobileNumber;
  return `+${mobileNumberCountryCode.replace('+', '')} ${mobileNumber}`;
}

/** The street's line contains the floor, as a rule. In Taiwan that is the last line. */
const namesFloor = ({ displayAddress1, displayAddress4 }: MemberAddress, floor: string): boolean =>
  Boolean(displayAddress1?.includes(floor) || displayAddress4?.split(', ').includes(floor));

/** An address on several lines, optionally with the phone number above it. */
export function getAddressDisplay(address: Address, withMobile = false, withCountryCode = false): string {
  if (!address) return '';
  const { floor, displayAddress1, displayAddress2, displayAddress3, displayAddress4 } = address;
  return [
    withMobile && phoneLine(address, withCountryCode),
    floor && !namesFloor(address, floor) && floor,
    displayAddress1,
    displayAddress2,
    displayAddress3,
    displayAddress4,
    address.displayPostalCode,
    address.displayIncompleteAddress,
  ]
    .filter(Boolean)
    .join('\n');
}

/** An address on one line, from the street to the area. */
export const getHoriziontalAddressDisplay = (address: Address): string =>
  [
    address?.displayAddress4,
    address?.displayAddress3,
    address?.displayAddress2,
    address?.displayAddress1,
    address?.displayPostalCode,
  ]
    .filter(Boolean)
    .join(', ');
