import type { MemberAddress } from '@/records/address';
import type { Call } from '../call';
import type { Text } from '../shop/languages';
import type { PointLot } from './point-lots';

export interface SocialLogin {
  type: 'FACEBOOK' | 'APPLE';
  userId: string;
  username?: string;
  email?: string;
}

export interface Member {
  uid: string;
  email: string;
  /** Empty for an account that was created by a social sign-in. */
  password: string;
  firstName: string;
  lastName: string;
  mobile: string;
  /** The country code of the mobile number. Only an account without a number has none. */
  countryCode?: string;
  dateOfBirth?: string;
  /** "member" and "elite" have a card, an e-shopper does not. */
  group: 'member' | 'elite' | 'eshopper';
  /** Card number; empty without a card. */
  number: string;
  /** Every account has one, by which the middleware identifies it. */
  memberNumber: string;
  /** Read it with `pointsOf`, which removes expired points. */
  points: number;
  pointLots?: PointLot[];
  /** Takes part in the missions before any order. */
  isOnMissions?: boolean;
  wantsDigitalReceipts?: boolean;
  /** Works for the chain, which gives a discount in Hong Kong. */
  isStaff?: boolean;
  /** These two count in the Philippines only. */
  isSeniorCitizen?: boolean;
  partnerCard?: 'SMAC' | 'SMACPrestige';
  addresses: MemberAddress[];
  socialLogins: SocialLogin[];
  /** The channels by which they want offers: "EMAIL", "SMS". */
  promotions?: string[];
  /** A data address. */
  picture?: string;
  wrongPasswords: number;
  lockedUntil?: number;
  /** Why the account cannot be used. With a lost card the sign-in still works: the app finds it in the profile. */
  trouble?: 'disabled' | 'cardLost' | 'cardExpired' | 'nameMismatch';
  /** A temporary customer of Hong Kong's loyalty programme: the form that they must complete. */
  loginResultType?: string;
  /** Is asked for the mobile number after signing in, until it is entered. */
  mustConfirmMobile?: boolean;
  /** Joined in a store: the profile has no e-mail address until one is given. */
  hasNoEmail?: boolean;
  /** Has not shopped for long, and is asked for their interests until they name some. */
  wasAway?: boolean;
  /** Has 500 orders, the rarer kinds among them. */
  hasLongHistory?: boolean;
  /** Registered while the stand-in was running, and so has no initial orders, addresses or vouchers. */
  hasNoHistory?: boolean;
  /** Got the card while the stand-in was running. */
  hasNewCard?: boolean;
}

/** Has what comes with the card and with time: purchases, points for them, vouchers, saved cards. */
export const isLongCardHolder = ({ number, hasNoHistory, hasNewCard }: Member): boolean =>
  number !== '' && !hasNoHistory && !hasNewCard;

type Account = Pick<Member, 'email' | 'password' | 'firstName' | 'lastName' | 'group'> & Partial<Member>;

function account(name: string, group: Member['group'], more: Partial<Member> = {}): Account {
  const [firstName = '', lastName = ''] = name.split(' ');
  const email = `${firstName.toLowerCase()}@example.com`;
  return { email, password: 'Shopping1', firstName, lastName, group, ...more };
}

/** The accounts that exist from the start, in every market. */
export const accounts = [
  account('Mei Lam', 'member', { points: 2480, socialLogins: [{ type: 'FACEBOOK', userId: 'facebook-mei' }] }),
  account('Arun Chai', 'elite', { points: 12650 }),
  account('Dewi Putri', 'eshopper', { socialLogins: [{ type: 'APPLE', userId: 'apple-dewi' }] }),
];

/** Accounts with a special sign-in. */
export const specialAccounts = [
  account('Lina Tan', 'member', { email: 'lost@example.com', trouble: 'cardLost' }),
  account('Omar Aziz', 'member', { email: 'disabled@example.com', trouble: 'disabled' }),
  account('Bao Tran', 'member', { email: 'expired@example.com', trouble: 'cardExpired' }),
  account('Rosa Cruz', 'member', {
    email: 'mobile@example.com',
    mustConfirmMobile: true,
    socialLogins: [{ type: 'FACEBOOK', userId: 'facebook-rosa' }],
  }),
  account('Kit Wong', 'member', { email: 'lastname@example.com', trouble: 'nameMismatch' }),
  account('Ka Ho', 'eshopper', { email: 'bind@example.com', loginResultType: 'QX1_BIND_CARD' }),
  account('Yan Ng', 'eshopper', { email: 'verify@example.com', loginResultType: 'QX1_BIND_CARD_PWD_VERIFY' }),
  account('Sum Lee', 'eshopper', { email: 'upgrade@example.com', loginResultType: 'QX1_FORCE_UPGRADE' }),
  account('Wing Yip', 'eshopper', { email: 'online@example.com', loginResultType: 'QX2_ESHOPPER_FLAG_N' }),
  account('Fai Lau', 'member', { email: 'paper@example.com', hasNoEmail: true }),
  account('Siti Noor', 'member', { email: 'first@example.com', loginResultType: 'FIRST_SIGNIN' }),
  account('Ayu Sari', 'member', { email: 'away@example.com', wasAway: true }),
  account('Jia Wen', 'member', { email: 'critic@example.com', mobile: '922345678', countryCode: '886' }),
  account('Nur Aina', 'member', { email: 'missions@example.com', isOnMissions: true }),
  account('Nora Sim', 'member', { email: 'orders@example.com', hasLongHistory: true }),
  account('Luz Reyes', 'member', { email: 'senior@example.com', isSeniorCitizen: true, partnerCard: 'SMAC' }),
  // From before passwords had their rules.
  account('Ines Low', 'member', { email: 'symbols@example.com', password: ' Zebra9 & a+b=%41 ' }),
  account('Tsz Ching', 'member', { email: 'staff@example.com', isStaff: true }),
];

/** The shop's n-th account. */
export function createMember(details: Account, serial: number): Member {
  const memberNumber = `99320000${1000 + serial}`;
  return {
    uid: `member-${serial}`,
    mobile: '',
    number: details.group === 'eshopper' ? '' : memberNumber,
    memberNumber,
    points: 0,
    addresses: [],
    wrongPasswords: 0,
    ...details,
    socialLogins: [...(details.socialLogins ?? [])],
  };
}

export const createMembers = (): Member[] =>
  [...accounts, ...specialAccounts].map((details, at) =>
    // Numbers of Hong Kong, in every market.
    createMember({ mobile: String(61234500 + at), countryCode: '852', dateOfBirth: '1990-05-17', ...details }, at + 1),
  );

const senateSquare: Text = [
  '8 Senate Square',
  '議事亭廣場8號',
  '8 Senate Square',
  '8 Senate Square',
  '8 Senate Square',
];

/**
 * The member's addresses in a market, also those that only orders refer to. The first access adds one there, unless the
 * member has just registered.
 */
export function addressesIn(
  member: Member,
  { market, text }: Pick<Call, 'market' | 'text'>,
  formFields: () => MemberAddress,
): MemberAddress[] {
  // Hong Kong delivers to Macau too.
  const countries = market.id === 'tvyhk' ? [market.country, 'MO'] : [market.country];
  const own = () => member.addresses.filter((address) => countries.includes(address.country?.isocode ?? ''));
  if (
    own().length === 0 &&
    !member.hasNoHistory &&
    !member.addresses.some(({ id }) => id?.startsWith(market.country))
  ) {
    const fields = formFields();
    member.addresses.push({
      ...fields,
      id: `${market.country}-${member.uid}-1`,
      firstName: member.firstName,
      lastName: member.lastName,
      mobileNumber: market.localMobile || member.mobile,
      mobileNumberCountryCode: (market.localMobile ? undefined : member.countryCode) ?? market.dialCode,
      country: { isocode: market.country },
      isDefaultShippingAddress: true,
      isHomeExpressDeliverySupported: market.express,
      displayPostalCode: fields.postalCode,
    });
    if (market.id === 'tvyhk' && member.email === 'arun@example.com') {
      member.addresses.push({
        ...member.addresses.at(-1),
        id: `MO-${member.uid}-1`,
        country: { isocode: 'MO' },
        province: 'HK-MACAU',
        district: 'HK-MACAU-MACAUPENINSULA',
        addressLine1: text(senateSquare),
        isDefaultShippingAddress: false,
        isHomeExpressDeliverySupported: false,
      });
    }
  }
  return own();
}
