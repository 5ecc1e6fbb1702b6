import { randomUUID } from 'node:crypto';
import { requireUsable } from '../../accounts/credentials';
import { openSession, requireClient } from '../../accounts/sessions';
import type { Call, Calls } from '../../call';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';

const keyOf = ({ market, path, body }: Call) => `${market.id} ${path.deviceId ?? body.deviceId}`;

/** A device signs in one member, the last one who linked it. */
export const biometricCalls = {
  postLinkBiometric(call) {
    const deviceToken = randomUUID();
    call.shop.biometricLinks.set(keyOf(call), { uid: signedIn(call).uid, deviceToken });
    return { deviceToken };
  },
  postUnlinkBiometric(call) {
    const { uid } = signedIn(call);
    const links = call.shop.biometricLinks;
    if (links.get(keyOf(call))?.uid === uid) links.delete(keyOf(call));
    return {};
  },
  postSignInWithBiometric(call) {
    requireClient(call);
    const link = call.shop.biometricLinks.get(keyOf(call));
    const member = link?.deviceToken === call.body.deviceToken ? call.shop.memberOf(link?.uid) : undefined;
    if (!member) throw new Refusal('E130014', 'The device is not linked');
    requireUsable(call, member);
    return openSession(call, member);
  },
} satisfies Calls;
