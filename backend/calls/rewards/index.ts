import type { Calls } from '../../call';
import { couponCalls } from './coupons';
import { flashSaleCalls } from './flash-sales';
import { interestCalls } from './interests';
import { missionCalls } from './missions';
import { pointRewardCalls } from './point-rewards';
import { stampCalls } from './stamps';
import { storeCouponCalls } from './store-coupons';
import { voucherCalls } from './vouchers';

/** The member's coupons, vouchers, stamps and missions. */
export const rewardCalls = {
  ...couponCalls,
  ...voucherCalls,
  ...storeCouponCalls,
  ...stampCalls,
  ...pointRewardCalls,
  ...missionCalls,
  ...flashSaleCalls,
  ...interestCalls,
} satisfies Calls;
