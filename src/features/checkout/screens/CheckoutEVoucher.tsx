import { confirm } from '@/alerts/confirm';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { formatMoney } from '@/rules/product/currency';
import { ask } from '@/store/ask';
import { currentCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { useLoad } from '@/ui/states/page-load';
import { voucherFilter } from '../page/facts';
import { CouponChoice } from '../vouchers/CouponChoice';
import { addVoucher, removeVoucher } from '../vouchers/voucher-requests';
import { appliedVouchers, codesOf, remainingForVouchers, usableVouchers, usedAmount } from '../vouchers/voucher-rules';

/** The checkout has already loaded the list, unless that has failed. */
const readyVouchers = async () =>
  usableVouchers(
    storeState().ecouponvouchers.checkoutVoucherListWsDTO ??
      (await ask((done, failed) => ECouponVoucherActions.getUsersUserIdOvravouchers(done, failed, voucherFilter()))),
  );

/** Which of the member's e-vouchers are spent on the cart. */
export default function CheckoutEVoucher({ navigation }: ScreenProps<'CheckoutEVoucher'>) {
  const t = I18n.translate;
  const load = useLoad(readyVouchers);
  const vouchers = load.data ?? [];
  const named = (code: string) =>
    [...vouchers, ...appliedVouchers(currentCart())].find(({ voucherCode }) => voucherCode === code);
  const money = (amount: number) => formatMoney(amount, vouchers[0]?.valueFormatted);

  async function mayTick(code: string, ticked: string[]): Promise<boolean> {
    const left = remainingForVouchers(currentCart(), usedAmount(vouchers, ticked));
    const lost = usedAmount(vouchers, [code]) - left;
    if (lost <= 0) return true;
    if (left === 0) {
      Dialogs.showLocal('checkout_eVoucher_alert_nothingLeft');
      return false;
    }
    return confirm({
      message: t('checkout_eVoucher_alert_rest', { R1: money(left), R2: money(lost) }),
      no: t('general_cancel'),
      yes: t('checkout_eVoucher_button_useAnyway'),
    });
  }

  return (
    <CouponChoice
      kind="voucher"
      title={t('checkout_eVoucher_title')}
      emptyTitle={t('checkout_eVoucher_empty')}
      load={load}
      codesOnCart={() => codesOf(appliedVouchers(currentCart()))}
      summary={(ticked) =>
        t('checkout_eVoucher_label_youHaveUsed') +
        money(usedAmount(vouchers, ticked)) +
        t('checkout_eVoucher_label_evoucher')
      }
      mayTick={mayTick}
      add={(code) => addVoucher(code, named(code))}
      remove={(code) => removeVoucher(code, named(code))}
      leave={() => navigation.isFocused() && NavigationService.goBack()}
    />
  );
}
