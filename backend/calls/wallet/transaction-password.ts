import { randomUUID } from 'node:crypto';
import type { Call, Calls } from '../../call';
import { signedIn } from '../../owner';
import { notFound, Refusal } from '../../refusal';
import { type TransactionPassword, walletsOf } from '../../state/wallets';

const mostTries = 5;
const halfAnHour = 30 * 60_000;

const passwordOf = (call: Call) => walletsOf(call).passwords.get(signedIn(call).uid);

export function requirePassword(call: Call): TransactionPassword {
  const password = passwordOf(call);
  if (!password) throw new Refusal('E180005', 'The member has no transaction password');
  return password;
}

function isLinkedDevice(call: Call, { deviceId, deviceToken }: { deviceId?: string; deviceToken?: string }): boolean {
  const link = call.shop.biometricLinks.get(`${call.market.id} ${deviceId}`);
  return link?.uid === signedIn(call).uid && link.deviceToken === deviceToken;
}

/**
 * Verifies the body's `password`, or without one its `device`. All calls count the same wrong tries. It refuses with
 * 400: the app treats a 401 as a lost sign-in.
 */
export function checkProof(call: Call): void {
  const known = requirePassword(call);
  const { password, device } = call.body;
  const now = call.shop.now().getTime();
  const locked = () => new Refusal('E180002', 'The transaction password is locked');
  if (now < (known.lockedUntil ?? 0)) throw locked();
  if (password === undefined && device) {
    if (!isLinkedDevice(call, device)) throw new Refusal('E180007', 'This device is not linked');
    return;
  }
  known.wrongTries = password === known.digits ? 0 : known.wrongTries + 1;
  if (known.wrongTries >= mostTries) {
    Object.assign(known, { wrongTries: 0, lockedUntil: now + halfAnHour });
    throw locked();
  }
  if (known.wrongTries > 0) throw new Refusal('E180001', `Wrong password, ${mostTries - known.wrongTries} tries left`);
}

/** A new password also removes a lock and a pending reset. */
function setPassword(call: Call, uid: string) {
  const { newPassword, passwordConfirm } = call.body;
  if (typeof newPassword !== 'string' || !/^\d{6}$/.test(newPassword) || passwordConfirm !== newPassword) {
    throw new Refusal('E180003', 'The password is six digits, given twice');
  }
  walletsOf(call).passwords.set(uid, { digits: newPassword, wrongTries: 0 });
  return {};
}

export const transactionPasswordCalls = {
  getCheckTransactionPasswordIsSet(call) {
    if (!passwordOf(call)) throw notFound('Transaction password');
    return {};
  },
  creatingTransactionPassword(call) {
    if (passwordOf(call)) throw new Refusal('E180004', 'The member has a transaction password');
    return setPassword(call, signedIn(call).uid);
  },
  validateTransactionPassword(call) {
    checkProof(call);
    return {};
  },
  changingTransactionPasswordAPI(call) {
    checkProof(call);
    return setPassword(call, signedIn(call).uid);
  },
  postSendingResetTransactionPasswordEmail(call) {
    const token = randomUUID();
    requirePassword(call).reset = { token, expires: call.shop.now().getTime() + halfAnHour };
    const text = 'Choose a new transaction password within 30 minutes.';
    const link = `${call.origin}/${call.market.id}/RESETTRANSACTIONPASSWORD?token=${token}`;
    call.shop.outbox.send({ channel: 'EMAIL', to: signedIn(call).email, text, code: token, link });
    return {};
  },
  postResetTransactionPassword(call) {
    const now = call.shop.now().getTime();
    const [uid] =
      [...walletsOf(call).passwords].find(
        ([, { reset }]) => reset && reset.token === call.body.token && reset.expires > now,
      ) ?? [];
    if (!uid) throw new Refusal('E180006', 'The token is unknown or too old');
    return setPassword(call, uid);
  },
} satisfies Calls;
