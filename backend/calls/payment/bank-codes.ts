import { randomUUID } from 'node:crypto';
import { paymentAccountOf } from '../../bag/payment';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import { bankCode } from '../../shop/cards';

/** A bank sends its one-time code, which is valid for five minutes and three tries. Returns the token for it. */
export function sendBankCode(call: Call, purpose: string): string {
  const sent = { token: randomUUID(), expires: call.shop.now().getTime() + 5 * 60_000, triesLeft: 3 };
  paymentAccountOf(call).sentCodes.set(purpose, sent);
  return sent.token;
}

/** Uses the code up, or refuses. */
export function checkBankCode(call: Call, purpose: string, code: unknown, token?: string): void {
  const { sentCodes } = paymentAccountOf(call);
  const sent = sentCodes.get(purpose);
  if (!sent || sent.expires < call.shop.now().getTime() || (token ?? sent.token) !== sent.token) {
    throw new Refusal('E170013', 'The code has run out');
  }
  if (sent.triesLeft === 0) throw new Refusal('E115019', 'Too many wrong codes');
  sent.triesLeft -= 1;
  if (code !== bankCode) throw new Refusal('E170012', 'The code is not right');
  sentCodes.delete(purpose);
}
