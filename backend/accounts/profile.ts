/*
 * Converts between the stored member and the profile that the app receives, in both directions.
 * `profileOf` builds the answer from the signed-in member together with payment cards, staff
 * status and the first address. `changeProfile` flattens a body of similar shape, checks it and
 * writes into the same member object, so the next profile shows the change.
 */
import { paymentAccountOf } from '../bag/payment';
import { isStaff, staffSegment } from '../bag/staff-discount';
import type { Call } from '../call';
import { memberAddresses } from '../calls/addresses';
import { signedIn } from '../owner';
import { Refusal } from '../refusal';
import type { Member } from '../state/members';
import { refuseTaken, requireWellFormed } from './registration';
import { withDetails } from './social-identities';

/** Chinese names begin with the family name, and have no blank. */
const fullName = ({ firstName, lastName }: Member) =>
  (/\p{Script=Han}/u.test(lastName) ? `${lastName}${firstName}` : `${firstName} ${lastName}`).trim();

/**
 * An `eshopper` has no card type, so the field is undefined.
 */
const cardTypes = { elite: 'TolvaryElite', member: 'Tolvary', eshopper: undefined };

/** The signed-in member's profile, as the commerce backend sends it. */
export function profileOf(call: Call) {
  const member = signedIn(call);
  const { uid, firstName, lastName, email, dateOfBirth } = member;
  const mobile = { mobileNumber: member.mobile, mobileNumberCountryCode: member.countryCode ?? call.market.dialCode };
  // Payment cards are only looked up in this one market, as `&&` stops before the call elsewhere.
  const hasLinkedCard = call.market.id === 'tvyhk' && paymentAccountOf(call).cards.some((card) => card.isEnrolled);
  const inPhilippines = call.market.id === 'tvyph';
  const groups: string[] = [member.group];
  if (hasLinkedCard) groups.push('hsbvp');
  if (inPhilippines && member.isSeniorCitizen) groups.push('seniorcitizen');
  return {
    uid,
    displayUid: email,
    name: fullName(member),
    firstName,
    lastName,
    ...mobile,
    userGroups: groups.map((group) => ({ uid: group, crmSegmentCodes: isStaff(call) ? [staffSegment] : [] })),
    loyaltyInformation: {
      memberNumber: member.memberNumber,
      cardNumber: member.number,
      cardType: (inPhilippines && member.partnerCard) || cardTypes[member.group],
      cardStatus: member.trouble === 'cardLost' ? 'LOST_STOLEN' : 'ACTIVE',
    },
    personalInformation: { dateOfBirth },
    preferencesInformation: { digitalReceiptFlag: Boolean(member.wantsDigitalReceipts) },
    promotions: member.promotions ?? [],
    invitationCodes: [{ type: 'FRIEND_GET_FRIEND', code: `TV${member.memberNumber.slice(-6)}` }],
    socialMediaLogins: member.socialLogins.map(withDetails),
    defaultAddress: {
      ...memberAddresses(call)[0],
      firstName,
      lastName,
      ...mobile,
      email: member.hasNoEmail ? undefined : email,
    },
  };
}

/** Reads the fields from the same places as the profile: the top level, `defaultAddress` or `personalInformation`. */
export function changeProfile(call: Call, body: Call['body']): void {
  const member = signedIn(call);
  // Later spreads win: the top level beats `defaultAddress`, which beats `personalInformation`. A
  // top-level key counts even when its value is undefined.
  const given = { ...body?.personalInformation, ...body?.defaultAddress, ...body };
  const { firstName, lastName, email, dateOfBirth, mobileNumber: mobile } = given;
  // Without a number this stays undefined, so the stored country's code is kept.
  const countryCode = mobile && (given.mobileNumberCountryCode ?? member.countryCode ?? call.market.dialCode);
  // A name that is left out is fine, but null or blanks are refused: both end up as an empty text.
  if ([firstName, lastName].some((name) => name !== undefined && !String(name ?? '').trim())) {
    throw new Refusal('E130006', 'An account needs a first and a last name');
  }
  // Both checks come before the assignment, so a refused request writes none of these fields.
  // Passing the member lets them keep their own address and number.
  requireWellFormed({ email, mobile });
  refuseTaken(call, { email, mobile, countryCode }, member);
  const changes = Object.entries({ firstName, lastName, email, dateOfBirth, mobile, countryCode });
  // Undefined values are dropped first, since `Object.assign` would copy them over stored ones.
  Object.assign(member, Object.fromEntries(changes.filter(([, value]) => value !== undefined)));
  // From here on `profileOf` shows the address in `defaultAddress` again.
  if (email) member.hasNoEmail = false;
  if (mobile) member.mustConfirmMobile = false;
}

/** The same with the values of a form, in which the address may be left empty. */
export const changeByForm = (call: Call, values: Call['body']): void =>
  changeProfile(call, { ...values, email: values.email || undefined });
