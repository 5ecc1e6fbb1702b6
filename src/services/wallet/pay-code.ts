import type { PayCodeRequest } from '@/records/wallet';
import type { CallRequest } from '../engine/define-calls';
import type { Run } from '../engine/run';

/** What the requests for a pay code have in common. */
export const payCode = {
  // The member authenticates with the linked device or with the six digits, never with both.
  data(run: Run) {
    const { loginType, deviceId, deviceToken, password }: PayCodeRequest = run.payload;
    return loginType === 'biometricLogin' ? { device: { deviceId, deviceToken } } : { password };
  },
  check: ({ data }) => Boolean(data?.barCode),
} satisfies Partial<CallRequest>;
