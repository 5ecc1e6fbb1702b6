import type { Call } from '../engine/define-calls';

/** Coupons that lie idle ask no backend. */
export const IdleMCouponSaga: Record<string, Call> = {};
