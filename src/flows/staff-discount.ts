import { ask } from '@/store/ask';
import { BankDayActions } from '@/store/bank-day/actions';

const DISCOUNT_ACCOUNT = '1924';

/** What is left of a staff member's discount. Undefined without such an account. */
export async function loadStaffDiscount(): Promise<number | undefined> {
  const { entries } = await ask((done, failed) =>
    BankDayActions.getCRMAccountBalance({ crmAccountInfoType: 'STAFF_DISCOUNT_BALANCE' }, done, failed),
  );
  const account = entries?.find(({ accountId }) => accountId === DISCOUNT_ACCOUNT);
  return account && (Number(account.calculatedBalance) || 0);
}
