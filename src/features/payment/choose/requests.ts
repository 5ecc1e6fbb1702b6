import { isRefusedByBackend, refusalsOf } from '@/basics/outcome';
import { restoreCartPayment } from '@/flows/set-cart-payment';
import type { CartWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { PaymentActions } from '@/store/payment/actions';
import { ModeCode } from '../pay/mode-codes';
import { asPaymentFailure } from '../payment-failure';
import type { PaymentChoice } from './payment-choice';

/** The codes with which the backend rejects a payment method; undefined when it accepts. Throws without an answer. */
export async function rejectionCodes(
  choice: PaymentChoice,
  cart: CartWsDTO,
): Promise<(string | undefined)[] | undefined> {
  const payload = {
    cartId: cart.code,
    validation: 'TO_PAYMENT_METHOD',
    paymentMode: choice.selectedPaymentMode?.code,
    paymentDetailsId: choice.selectedSavedCard?.id,
    useEnrolledCard: choice.enrolledCard,
  };
  try {
    await ask((done, failed) => CartActions.validateCart(payload, done, failed));
    return undefined;
  } catch (error) {
    if (!isRefusedByBackend(error)) throw error;
    return refusalsOf(error).map(({ msgCode }) => msgCode);
  }
}

let ovoNumber: string | undefined;

/** The number to which OVO sends its request. The cart does not tell it. */
export const verifiedOvoNumber = (): string | undefined => ovoNumber;

/**
 * Has OVO verify the number, which it only does for a cart that it pays. Unless that succeeds and is still wanted, the
 * cart is paid as before. Resolves with what is wrong, if anything.
 */
export async function verifyOvoNumber(
  mobileNumber: string,
  cart: CartWsDTO,
  isWanted: () => boolean,
): Promise<string | undefined> {
  const mode = { paymentModeId: ModeCode.ovo, custCartId: cart.code };
  try {
    await ask((done, failed) => PaymentActions.setPaymentModes(mode, done, failed));
    await ask((onSuccess, onFailure) =>
      PaymentActions.getVerifiyOVOMobileNumber({ mobileNumber, onSuccess, onFailure }),
    );
    ovoNumber = mobileNumber;
  } catch (error) {
    await restoreCartPayment(cart).catch(() => {});
    return asPaymentFailure(error).getMessage();
  }
  if (!isWanted()) await restoreCartPayment(cart).catch(() => {});
  return undefined;
}
