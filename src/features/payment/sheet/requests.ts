import { AlertEvents } from '@/alerts/alert-events';
import { I18n } from '@/config/language/i18n';
import type { CartValidationError, CartWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { BankDayActions } from '@/store/bank-day/actions';
import { CartActions } from '@/store/cart/actions';
import { PaymentActions } from '@/store/payment/actions';
import { asPaymentFailure } from '../dispatch/payment-failure';
import type { PaymentChoice } from '../payment-choice';
import { ModeCode } from '../providers/mode-codes';
import { lossOfChange } from './row-texts';

/**
 * The codes with which the backend rejects a payment method; undefined when it accepts. No answer counts as a
 * rejection.
 */
export async function objectionsTo(
  choice: PaymentChoice,
  cart: CartWsDTO,
): Promise<(string | undefined)[] | undefined> {
  const payload = {
    cartId: cart.code,
    validation: 'TO_PAYMENT_METHOD',
    paymentMode: choice.selectedPaymentMode?.code,
    paymentDetailsId: choice.selectedSavedCard?.id,
    useEnrolledCard: choice.enrolledCard,
    fullError: true,
  };
  try {
    await ask((done, failed) => CartActions.validateCart(payload, done, failed));
    return undefined;
  } catch (body) {
    const errors = (body as { errors?: CartValidationError[] } | undefined)?.errors;
    return Array.isArray(errors) ? errors.map(({ msgCode }) => msgCode) : [];
  }
}

export function askToChangeAnyway(objections: (string | undefined)[], change: () => void): void {
  const loss = lossOfChange(objections);
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    title: I18n.translate('checkout_paymentMethod_change_payment_method'),
    message: loss ? I18n.translate(loss) : '',
    leftBtnTxt: I18n.translate('checkout_paymentMethod_change_payment_yes'),
    rightBtnTxt: I18n.translate('checkout_paymentMethod_change_payment_no'),
    isBold: true,
    onLeftBtnPress: change,
  });
}

/** One after another, whatever the results. An offer that stays on the cart is checked again with the order. */
export async function removeBankOffers({ appliedBankDayPromotions }: CartWsDTO): Promise<void> {
  for (const { uid = '' } of appliedBankDayPromotions ?? []) {
    await ask((onSuccess, onFail) =>
      BankDayActions.removeBankDayPromotion({ bankDayUid: uid, onSuccess, onFail }),
    ).catch(() => {});
  }
}

/** Sets OVO on the cart and has it verify the number. Resolves with what is wrong, if anything. */
export async function verifyOvoNumber(mobileNumber: string, cart: CartWsDTO): Promise<string | undefined> {
  const mode = { paymentModeId: ModeCode.ovo, custCartId: cart.code };
  try {
    await ask((done, failed) => PaymentActions.setPaymentModes(mode, done, failed));
    await ask((onSuccess, onFailure) =>
      PaymentActions.getVerifiyOVOMobileNumber({ mobileNumber, onSuccess, onFailure }),
    );
    return undefined;
  } catch (error) {
    return asPaymentFailure(error).getMessage();
  }
}
