import { render, screen } from '@testing-library/react-native';
import type { GrabCouponVoucher } from '@/records/coupon';
import { StoreUse } from './StoreUse';

test.each<[Partial<GrabCouponVoucher>, boolean]>([
  [{ discountType: 'ORDER_DISCOUNT' }, true],
  [{ discountType: 'ORDER_DISCOUNT', usageType: 'E_STORE' }, false],
  [{ discountType: 'FREE_DELIVERY' }, false],
])('a coupon with %j has a code for the cashier: %s', (fields, hasCode) => {
  render(<StoreUse voucher={{ code: 'A1', grabbed: true, ...fields }} />);
  expect(screen.queryAllByRole('button')).toHaveLength(hasCode ? 1 : 0);
});
