import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import type { AppliedVoucherDetail, CartWsDTO } from '@/records/cart';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { CouponCodeActions } from '@/store/coupon-code/actions';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { EWalletActions } from '@/store/e-wallet/actions';

/** The cart is not reloaded, so the result is a record made of the typed text. */
export async function applyCode(code: string): Promise<AppliedVoucherDetail> {
  await ask((done, failed) => CouponCodeActions.applyCouponCode(code, done, failed));
  return { voucherCode: code, description: code };
}

export function removeCode({ type, voucherCode = '', voucherSourceType }: AppliedVoucherDetail): Promise<unknown> {
  if (type === 'VOUCHER') {
    const voucher = { voucherId: voucherCode, type: voucherSourceType };
    return ask((onSuccess, onFail) =>
      ECouponVoucherActions.deleteOvravouchersVoucherId({ ...voucher, onSuccess, onFail }),
    );
  }
  const coupon = { couponId: voucherCode, sourceType: voucherSourceType };
  return ask((done, failed) => EWalletActions.removeAppliedEdenredCouponFromCart(coupon, done, failed));
}

export const removeReferralCode = ({ voucherCode = '' }: AppliedVoucherDetail): Promise<unknown> =>
  ask((done, failed) => CouponCodeActions.removeCouponCode(voucherCode, done, failed));

export function reportPromotionCode({ entries = [], appliedPromotions }: CartWsDTO): void {
  const { couponCode = '', message = '' } = appliedPromotions?.[0] ?? {};
  for (const { product, quantity } of entries) {
    const { productId, productName, productPrice } = ProductUtils.getAnalyticsParameters(product);
    const item = {
      item_category: ProductUtils.getCategoryName(product),
      item_id: productId,
      item_name: productName,
      price: productPrice,
      quantity,
    };
    FaEventLog.sendEventLogToHaOrFa(FaEventName.SELECT_PROMOTION, {
      items: [item],
      promotion_id: couponCode,
      promotion_name: message,
    });
  }
}
