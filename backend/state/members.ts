import type { MemberAddress } from '@/records/address';
import type { Market } from '../shop/markets';

export interface Member {
  uid: string;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  mobile: string;
  /** "member" and "elite" hold a card, an e-shopper does not. */
  group: 'member' | 'elite' | 'eshopper';
  /** Card number; empty without a card. */
  number: string;
  points: number;
  addresses: MemberAddress[];
}

/** Who can sign in from the start, in every market. */
export const accounts = [
  { email: 'mei@example.com', password: 'Shopping1', firstName: 'Mei', lastName: 'Lam', group: 'member', points: 2480 },
  {
    email: 'arun@example.com',
    password: 'Shopping1',
    firstName: 'Arun',
    lastName: 'Chai',
    group: 'elite',
    points: 12650,
  },
  {
    email: 'dewi@example.com',
    password: 'Shopping1',
    firstName: 'Dewi',
    lastName: 'Putri',
    group: 'eshopper',
    points: 0,
  },
] as const;

export const createMembers = (): Member[] =>
  accounts.map((account, at) => ({
    ...account,
    uid: `member-${at + 1}`,
    mobile: `6123450${at}`,
    number: account.group === 'eshopper' ? '' : `99320000${1001 + at}`,
    addresses: [],
  }));

/** Members have one address book; the first look from a market puts an address of that market into it. */
export function addressesIn(member: Member, market: Market, area: string): MemberAddress[] {
  const own = () => member.addresses.filter((address) => address.country?.isocode === market.country);
  if (own().length === 0 && !member.addresses.some(({ id }) => id?.startsWith(market.country))) {
    member.addresses.push({
      id: `${market.country}-${member.uid}-1`,
      firstName: member.firstName,
      lastName: member.lastName,
      mobileNumber: member.mobile,
      mobileNumberCountryCode: market.dialCode,
      country: { isocode: market.country },
      displayAddress1: `12 Garden Road, ${area}`,
      displayAddress2: area,
      displayAddress3: area,
      displayAddress4: area,
      isDefaultShippingAddress: true,
      isHomeExpressDeliverySupported: market.express,
    });
  }
  return own();
}
