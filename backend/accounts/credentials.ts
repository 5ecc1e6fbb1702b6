import type { Call } from '../call';
import { Refusal } from '../refusal';
import type { Member } from '../state/members';

const allowedTries = 5;
/** From this number of wrong tries on, a refusal says how many are left. */
const warningFrom = 3;
const lockMinutes = 30;

/** By e-mail address, card number or mobile number. Hong Kong's loyalty login writes the last as "+852-61234500". */
export function findAccount({ shop, market }: Call, name: unknown): Member | undefined {
  if (typeof name !== 'string' || !name.trim()) return undefined;
  const wanted = name.trim().toLowerCase();
  const [, code, mobile] = /^\+(\d+)-(\d+)$/.exec(wanted) ?? [];
  return shop.members.find((member) =>
    code
      ? member.mobile === mobile && (member.countryCode ?? market.dialCode).replace('+', '') === code
      : [member.email.toLowerCase(), member.mobile, member.number].includes(wanted),
  );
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
