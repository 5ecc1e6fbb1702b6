import type { VoucherRecord } from '@/records/coupon';
import { CouponEnums } from './coupon-enums';

const { REDEEMED, RESERVED, EXPIRED } = CouponEnums.VoucherStatus;

/** An order that reserves a coupon has used it: nothing else accepts it any more. */
const standings = { READY: 'ready', [REDEEMED]: 'used', [RESERVED]: 'used', [EXPIRED]: 'expired' } as const;

type Holding = Pick<VoucherRecord, 'status'>;

/** Whether a coupon, voucher or reward can still be used. Undefined without a status, or with one we don't know. */
export const standingOf = ({ status }: Holding): 'ready' | 'used' | 'expired' | undefined =>
  standings[status?.toUpperCase() as keyof typeof standings];

export const isReady = (holding: Holding): boolean => standingOf(holding) === 'ready';

/** Used or expired. A coupon on offer, or one with an unknown status, is neither ready nor over. */
export const isOver = (holding: Holding): boolean => ['used', 'expired'].includes(standingOf(holding) ?? '');
