import { randomInt, randomUUID } from 'node:crypto';
import type { OtpTokenInfo } from '@/records/form';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import type { Member } from '../state/members';
import { isSameEmail, ownerOfEmail, ownerOfMobile } from './credentials';
import { mobileId } from './mobile-numbers';
import { requireWellFormed } from './registration';

const minute = 60_000;
const lifetime = 10 * minute;
const resendAfter = minute;
/** The maximum number of codes for one target and purpose within `sendWindow`. */
const maxSendCount = 5;
const sendWindow = 60 * minute;
const maxTrialCount = 5;

interface CodeRequest {
  /** What the code is for: "REGISTRATION", "FORGOTTEN_PASSWORD_BY_SMS". */
  action: string;
  type: 'SMS' | 'EMAIL';
  target: string;
  countryCode?: string;
}

export interface OneTimeCode extends CodeRequest {
  /** Stays the same when the code is sent again. */
  token: string;
  prefix: string;
  /** Undefined once it was redeemed. */
  passphrase?: string;
  firstSent: number;
  lastSent: number;
  sendCount: number;
  trialCount: number;
}

/** What a form sends back. Some know only the token, some only the target. */
interface TypedCode {
  token?: string;
  target?: string;
  countryCode?: string;
  passphrase?: string;
}

/** Whether it was sent there, however that is written. Without a country's code the target is one of the same country. */
export function isSentTo({ type, ...code }: OneTimeCode, target = '', countryCode = code.countryCode): boolean {
  if (type === 'EMAIL') return isSameEmail(code.target, target);
  return mobileId(code.target, code.countryCode ?? '') === mobileId(target, countryCode ?? '');
}

/** Refuses a code that proves another number than the form's. */
export function requireSentTo(code: OneTimeCode, { mobileNumber, mobileNumberCountryCode }: Record<string, string>) {
  if (!isSentTo(code, mobileNumber, mobileNumberCountryCode)) {
    throw new Refusal('E130024', 'The code was sent to another number');
  }
}

/** The account whose address or number it was sent to. */
export const holderOf = (call: Call, { type, target, countryCode }: OneTimeCode): Member | undefined =>
  type === 'EMAIL' ? ownerOfEmail(call, target) : ownerOfMobile(call, target, countryCode);

function recordFor({ shop }: Call, { action, type, target, countryCode }: CodeRequest, now: number): OneTimeCode {
  const known = shop.oneTimeCodes.find((code) => code.action === action && isSentTo(code, target, countryCode));
  if (known) {
    if (now - known.firstSent >= sendWindow) Object.assign(known, { firstSent: now, sendCount: 0 });
    return known;
  }
  const counts = { firstSent: now, lastSent: 0, sendCount: 0, trialCount: 0 };
  const code = { action, type, target, countryCode, token: randomUUID(), prefix: '', ...counts };
  shop.oneTimeCodes.push(code);
  return code;
}

function renew(call: Call, code: OneTimeCode, now: number): void {
  if (code.sendCount >= maxSendCount) throw new Refusal('E130020', 'Too many codes were asked for');
  const prefix = String.fromCharCode(...[0, 1, 2].map(() => 65 + randomInt(26)));
  const passphrase = String(randomInt(1_000_000)).padStart(6, '0');
  Object.assign(code, { prefix, passphrase, lastSent: now, sendCount: code.sendCount + 1, trialCount: 0 });
  // The answer must not reveal to a stranger who has an account.
  if (code.action.startsWith('FORGOTTEN_PASSWORD') && !holderOf(call, code)) return;
  const text = `Your code is ${prefix}-${passphrase}. It is valid for ${lifetime / minute} minutes.`;
  call.shop.outbox.send({ channel: code.type, to: code.target, text, code: passphrase });
}

/**
 * Sends a code that replaces the last one. A request that comes too soon keeps that one, and is told how long to wait.
 */
export function sendCode(call: Call, request: CodeRequest): OtpTokenInfo {
  const { action, type, target = '', countryCode = call.market.dialCode } = request;
  if (!action || !['SMS', 'EMAIL'].includes(type)) throw new Refusal('E130021', 'A code needs a purpose and a type');
  requireWellFormed(type === 'SMS' ? { mobile: target } : { email: target });
  const now = call.shop.now().getTime();
  const code = recordFor(call, { action, type, target, countryCode }, now);
  if (!code.passphrase || now - code.lastSent >= resendAfter) renew(call, code, now);
  const { token, prefix, sendCount, trialCount } = code;
  const smsTimespan = code.lastSent + resendAfter - now;
  return { token, target, prefix, countryCode, smsTimespan, maxSendCount, maxTrialCount, sendCount, trialCount };
}

/** Refuses unless the typed code is correct. It stays valid: a form sends it with its step and again as a whole. */
export function checkCode({ shop }: Call, typed: TypedCode = {}, action?: string): OneTimeCode {
  const { token, target, countryCode, passphrase } = typed;
  const code = shop.oneTimeCodes
    .filter((one) => (!token || one.token === token) && (!target || isSentTo(one, target, countryCode)))
    .filter((one) => (token || target) && (!action || one.action === action))
    .sort((one, other) => other.lastSent - one.lastSent)[0];
  if (!code?.passphrase || shop.now().getTime() - code.lastSent >= lifetime) {
    throw new Refusal('E130022', 'The code has expired');
  }
  if (code.trialCount >= maxTrialCount) throw new Refusal('E130023', 'Too many wrong codes');
  if (passphrase === code.passphrase) return code;
  code.trialCount += 1;
  throw new Refusal('E130024', 'The code is not right');
}

/** Checks the code and uses it up. */
export function redeemCode(call: Call, typed?: TypedCode, action?: string): OneTimeCode {
  return Object.assign(checkCode(call, typed, action), { passphrase: undefined });
}
