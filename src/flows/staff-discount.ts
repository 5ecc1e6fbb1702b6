import { useEffect } from 'react';
import type { CartWsDTO } from '@/records/cart';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { BankDayActions } from '@/store/bank-day/actions';
import { dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { useAppSelector } from '@/store/use-app-selector';

const DISCOUNT_ACCOUNT = '1924';

/** What is left of a staff member's discount. Undefined without such an account. */
export async function loadStaffDiscount(): Promise<number | undefined> {
  const { entries } = await ask((done, failed) =>
    BankDayActions.getCRMAccountBalance({ crmAccountInfoType: 'STAFF_DISCOUNT_BALANCE' }, done, failed),
  );
  const account = entries?.find(({ accountId }) => accountId === DISCOUNT_ACCOUNT);
  return account && (Number(account.calculatedBalance) || 0);
}

/**
 * The backend's configuration says which promotion is the staff discount, and which ones multiply the points. It is
 * loaded when a record with promotions is shown to staff, and the caller renders again when it arrives.
 */
export function useStaffPromotionId(record: Pick<CartWsDTO, 'appliedPromotions' | 'pointPromotions'>): void {
  const isUnknown = useAppSelector(({ appData }) => !appData.configurationListWsDTO);
  const hasPromotions = Boolean(record.appliedPromotions?.length || record.pointPromotions?.length);
  const isNeeded = isUnknown && hasPromotions && MemberSession.isStaffDiscountUser();
  useEffect(() => {
    if (isNeeded) dispatch(FormActions.getConfigParam());
  }, [isNeeded]);
}
