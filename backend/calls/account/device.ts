import { randomUUID } from 'node:crypto';
import type { Calls } from '../../call';
import { Refusal } from '../../refusal';

export const deviceCalls = {
  deviceRegisterAPI({ body }) {
    if (!['IOS', 'ANDROID'].includes(body.platform)) throw new Refusal('2001', 'Unknown platform');
    return { token: `device-${randomUUID()}` };
  },
  notifyTokenRegisterAPI({ body: { tokenType, pushToken, receive } }) {
    const isWhole = ['apns', 'gcm'].includes(tokenType) && pushToken && typeof receive === 'boolean';
    if (!isWhole) throw new Refusal('2001', 'The registration is not complete');
    return {};
  },
  customerLogoutApi: () => ({}),
} satisfies Calls;
