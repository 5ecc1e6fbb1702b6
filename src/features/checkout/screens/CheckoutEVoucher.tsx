import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { formatMoney } from '@/rules/product/currency';
import { ask } from '@/store/ask';
import { storeState } from '@/store/current-store';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { useLoad } from '@/ui/states/page-load';
import { currentCart, voucherFilter } from '../page/facts';
import { CouponChoice } from '../vouchers/CouponChoice';
import { addVoucher, removeVoucher } from '../vouchers/voucher-requests';
import { appliedVouchers, codesOf, readyOf, usedAmount } from '../vouchers/voucher-rules';

/** The checkout has already loaded the list, unless that has failed. */
const readyVouchers = async () =>
  readyOf(
    storeState().ecouponvouchers.voucherListWsDTO ??
      (await ask((done, failed) => ECouponVoucherActions.getUsersUserIdOvravouchers(done, failed, voucherFilter()))),
  );

/** Which of the member's e-vouchers are spent on the cart. */
export default function CheckoutEVoucher({ navigation }: ScreenProps<'CheckoutEVoucher'>) {
  const t = I18n.translate;
  const load = useLoad(readyVouchers);
  const vouchers = load.data ?? [];
  const named = (code: string) =>
    [...vouchers, ...appliedVouchers(currentCart())].find(({ voucherCode }) => voucherCode === code);
  return (
    <CouponChoice
      kind="voucher"
      title={t('checkout_eVoucher_title')}
      emptyTitle={t('checkout_eVoucher_empty')}
      load={load}
      codesOnCart={() => codesOf(appliedVouchers(currentCart()))}
      summary={(ticked) =>
        t('checkout_eVoucher_label_youHaveUsed') +
        formatMoney(usedAmount(vouchers, ticked), vouchers[0]?.valueFormatted) +
        t('checkout_eVoucher_label_evoucher')
      }
      add={(code) => addVoucher(code, named(code))}
      remove={(code) => removeVoucher(code, named(code))}
      leave={() => navigation.isFocused() && NavigationService.goBack()}
    />
  );
}
