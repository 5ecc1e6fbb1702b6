import type { Call } from '../call';
import { Refusal } from '../refusal';
import { createMember, type Member } from '../state/members';
import { ownerOfEmail, ownerOfMobile, requireStrong } from './credentials';

type Contact = Partial<Pick<Member, 'email' | 'mobile' | 'countryCode'>>;
type Person = Contact &
  Pick<Member, 'firstName' | 'lastName'> &
  Partial<Pick<Member, 'dateOfBirth' | 'group' | 'socialLogins'>>;

/** Both can be used to sign in, so each belongs to one account. */
export function refuseTaken(call: Call, { email, mobile, countryCode }: Contact, except?: Member): void {
  const isTaken = (owner?: Member) => ![undefined, except].includes(owner);
  if (isTaken(ownerOfEmail(call, email)))
    throw new Refusal('E150002', 'There is an account with this email address already');
  if (isTaken(ownerOfMobile(call, mobile, countryCode)))
    throw new Refusal('E130005', 'There is an account with this mobile number already');
}

export function requireWellFormed({ email, mobile }: Contact): void {
  const isRight = (text: unknown, form: RegExp) => text === undefined || (typeof text === 'string' && form.test(text));
  if (!isRight(email, /^[^@\s]+@[^@\s]+\.[^@\s]+$/) || !isRight(mobile, /^\d{6,15}$/)) {
    throw new Refusal('E130004', 'The email address or the mobile number is not valid');
  }
}

/** An account without a password, for somebody who was authenticated by a social network. */
export function addAccount(call: Call, person: Person): Member {
  const { email = '', mobile = '', firstName, lastName, dateOfBirth, socialLogins } = person;
  const countryCode = mobile ? (person.countryCode ?? call.market.dialCode) : undefined;
  // Many in Vietnam have no e-mail address, and sign in with their number.
  requireWellFormed({ email: mobile ? email || undefined : email, mobile: mobile || undefined });
  refuseTaken(call, { email, mobile, countryCode });
  const details = { email, mobile, countryCode, firstName, lastName, dateOfBirth, socialLogins };
  const member = createMember(
    { ...details, password: '', hasNoHistory: true, group: person.group ?? 'eshopper' },
    ++call.shop.accountsOpened,
  );
  call.shop.members.push(member);
  return member;
}

export function openAccount(call: Call, { password, ...person }: Person & { password: unknown }): Member {
  if (!person.firstName || !person.lastName) throw new Refusal('E130006', 'An account needs a first and a last name');
  requireStrong(password);
  return Object.assign(addAccount(call, person), { password });
}
