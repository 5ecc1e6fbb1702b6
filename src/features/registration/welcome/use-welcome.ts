import { useEffect, useState } from 'react';
import { outcomeOf } from '@/basics/outcome';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { transferCard } from '@/features/payment';
import { NavigationService } from '@/navigation/navigation-service';
import type { GrabCouponVoucher } from '@/records/coupon';
import { GrabCouponFilterBy } from '@/rules/coupons/coupon-enums';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { LoginActions } from '@/store/login/actions';
import { underOverlay } from '@/store/under-overlay';
import type { WelcomeParams } from '../routes';
import { SignType } from '../sign-type';
import { completeAccount } from './complete-account';

interface Welcome {
  /** "transfer": a paid card is not assigned to the member yet, and the page must not say that it is. */
  stage: 'transfer' | 'completing' | 'done';
  /** A coupon for members like this one. */
  voucher?: GrabCouponVoucher;
}

async function findVoucher(): Promise<GrabCouponVoucher | undefined> {
  if (!BuConfigFlags.isShowGrabCouponRegisterThankYou()) return undefined;
  const request = ask((done, failed) =>
    ECouponVoucherActions.getGrabCoupons({ filterBy: GrabCouponFilterBy.SEGMENT }, done, failed),
  );
  return (await request.catch(() => undefined))?.vouchers?.[0];
}

/** Everything that the last page of a registration does when it opens. */
export function useWelcome({ signType, orderCode, email, screenName }: WelcomeParams): Welcome {
  const paidOrder = signType === SignType.cardBought ? orderCode : undefined;
  const [welcome, setWelcome] = useState<Welcome>({ stage: paidOrder ? 'transfer' : 'completing' });

  async function arrive(): Promise<void> {
    dispatch(LoginActions.setIsPurchaseRegister(false));
    try {
      if (paidOrder) await transferCard(paidOrder);
    } catch (error) {
      const page = { signType: SignType.withoutCard, email, screenName, orderCode, transfer: outcomeOf(error) };
      NavigationService.replace('PurchasePage', page);
      return;
    }
    setWelcome({ stage: 'completing' });
    const [voucher] = await Promise.all([findVoucher(), completeAccount(signType)]);
    setWelcome({ stage: 'done', voucher });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => void underOverlay(arrive), []);
  return welcome;
}
