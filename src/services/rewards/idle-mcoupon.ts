import type { Call } from '../engine/define-calls';

/** Coupon calls that are switched off and reach no backend. */
export const IdleMCouponSaga: Record<string, Call> = {};
