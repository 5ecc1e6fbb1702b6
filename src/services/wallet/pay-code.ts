import type { PayCodeRequest } from '@/records/wallet';
import type { CallRow } from '../engine/define-calls';
import type { Run } from '../engine/run';

/** What the requests for a pay code have in common. */
export const payCode = {
  // The member authenticates with the linked device or with the six digits, never with both.
  data({ payload: { loginType, deviceId, deviceToken, password } }: Run<{ payload: PayCodeRequest }>) {
    return loginType === 'biometricLogin' ? { device: { deviceId, deviceToken } } : { password };
  },
  check: ({ data }) => Boolean(data?.barCode),
  // It is not sent again: a wrong password would count as several wrong tries, and lock the wallet.
  afterLoss: { ignore: 'Nobody has seen the code, so it pays nothing, and the shopper asks for another' },
} satisfies Partial<CallRow<{ payload: PayCodeRequest }>>;
