import { confirm } from '@/alerts/confirm';
import { I18n } from '@/config/language/i18n';
import { listed } from '@/config/language/punctuation';
import type { BankDayPromotion } from '@/records/cart';
import { htmlToText } from '@/ui/html/html-blocks';

const t = I18n.translate;

function lossOf(offers: BankDayPromotion[], losesStaffDiscount: boolean): string {
  const R1 = listed(offers.map(({ description = '' }) => htmlToText(description)));
  if (!R1) return losesStaffDiscount ? t('checkout_paymentMethod_change_payment_missing_staff') : '';
  return losesStaffDiscount
    ? t('checkout_paymentMethod_change_payment_missing_staff_and_bank_offer', { R1 })
    : t('checkout_paymentMethod_change_payment_missing_bank_offer', { R1 });
}

/** Asks whether to pay in a way that loses the staff discount or bank offers, which the question names. */
export const confirmPaymentChange = (offers: BankDayPromotion[], losesStaffDiscount = false): Promise<boolean> =>
  confirm({
    title: t('checkout_paymentMethod_change_payment_method'),
    message: lossOf(offers, losesStaffDiscount),
    yes: t('checkout_paymentMethod_change_payment_yes'),
    no: t('checkout_paymentMethod_change_payment_no'),
    isYesFirst: true,
  });
