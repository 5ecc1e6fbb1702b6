import type { Call } from '../call';
import { Refusal } from '../refusal';
import type { Member } from '../state/members';
import { mobileId } from './mobile-numbers';

const allowedTries = 5;
/** From this number of wrong tries on, a refusal says how many are left. */
const warningFrom = 3;
const lockMinutes = 30;

export const isSameEmail = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

export const ownerOfEmail = ({ shop }: Call, email = ''): Member | undefined =>
  email.trim() ? shop.members.find((member) => isSameEmail(member.email, email)) : undefined;

/** The same digits with another country's code are another number. */
export function ownerOfMobile({ shop, market }: Call, mobile = '', countryCode = market.dialCode): Member | undefined {
  const wanted = mobileId(mobile, countryCode);
  return shop.members.find((one) => one.mobile && mobileId(one.mobile, one.countryCode ?? market.dialCode) === wanted);
}

/** The holder of a card from a store has two numbers: that of the card, and the one that every account has. */
export const hasNumber = ({ number, memberNumber }: Member, wanted = ''): boolean =>
  wanted !== '' && [number, memberNumber].includes(wanted);

/** A number without a country's code is one of the market; else the only one with these digits, from abroad. */
function ownerOfNumber(call: Call, name: string): Member | undefined {
  const withoutZero = (mobile: string) => mobile.replace(/^0/, '');
  const abroad = call.shop.members.filter(({ mobile }) => mobile && withoutZero(mobile) === withoutZero(name));
  return ownerOfMobile(call, name) ?? (abroad.length === 1 ? abroad[0] : undefined);
}

/** By e-mail address, card number, member number or mobile number. */
export function findAccount(call: Call, name: unknown): Member | undefined {
  if (typeof name !== 'string') return undefined;
  const wanted = name.trim();
  const byNumber = () => call.shop.members.find((member) => hasNumber(member, wanted));
  return ownerOfEmail(call, wanted) ?? byNumber() ?? ownerOfNumber(call, wanted);
}

// The app parses the descriptions: certain words, and a value after "|".
const badCredentials = () => new Refusal('login.400.bad.credentials', 'Bad credentials');
const disabled = (minutes?: number) =>
  new Refusal('login.400.user.is.disabled', minutes ? `User is disabled|${minutes}` : 'User is disabled');

function refuseLocked({ shop }: Call, { lockedUntil = 0 }: Member): void {
  const minutes = Math.ceil((lockedUntil - shop.now().getTime()) / 60_000);
  if (minutes > 0) throw disabled(minutes);
}

/** Reasons that block an account, however its owner has authenticated. */
export function requireUsable(call: Call, member: Member): void {
  refuseLocked(call, member);
  if (member.trouble === 'disabled') throw disabled();
  if (member.trouble === 'cardExpired') {
    throw new Refusal('login.400.member.card.status.invalid', 'Member card status is invalid');
  }
  // A first sign-in with a card from a store happens in every market.
  const hasLoyaltyForm = member.loginResultType && member.loginResultType !== 'FIRST_SIGNIN';
  const isOfLoyaltyProgramme = hasLoyaltyForm || member.trouble === 'nameMismatch';
  if (isOfLoyaltyProgramme && call.market.id !== 'tvyhk') throw badCredentials();
  if (member.trouble === 'nameMismatch') throw new Refusal('E130011', 'Invalid Lastname');
}

function countWrongPassword({ shop }: Call, member: Member): Refusal {
  member.wrongPasswords += 1;
  if (member.wrongPasswords < warningFrom) return badCredentials();
  const triesLeft = allowedTries - member.wrongPasswords;
  if (triesLeft > 0) return new Refusal('login.400.bad.credentials', `Incorrect Password|${triesLeft}`);
  member.wrongPasswords = 0;
  member.lockedUntil = shop.now().getTime() + lockMinutes * 60_000;
  return disabled(lockMinutes);
}

/** The account that the name and the password open. */
export function authenticate(call: Call, name: unknown, password: unknown): Member {
  const member = findAccount(call, name);
  if (!member) throw badCredentials();
  refuseLocked(call, member);
  if (!password || password !== member.password) throw countWrongPassword(call, member);
  member.wrongPasswords = 0;
  requireUsable(call, member);
  return member;
}

/** Verifies the password again for sensitive requests of a signed-in member. */
export function confirmPassword(member: Member, password: unknown): void {
  // They joined by a social network.
  if (!member.password) throw new Refusal('E130008', 'The account has no password');
  if (!password || password !== member.password) throw new Refusal('E130001', 'The password is not right');
}

/** The rules of the forms' `newPassword`. */
export function requireStrong(password: unknown): asserts password is string {
  if (typeof password !== 'string' || !/^(?=.*[A-Z])(?=.*\d)[^&]{8,64}$/.test(password)) {
    throw new Refusal('E130002', 'The password breaks a rule');
  }
}

export function setPassword(member: Member, password: unknown): void {
  requireStrong(password);
  if (password === member.password) throw new Refusal('E130003', 'The new password is the old one');
  Object.assign(member, { password, wrongPasswords: 0, lockedUntil: undefined });
}
