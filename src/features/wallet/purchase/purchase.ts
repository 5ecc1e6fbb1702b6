// A top-up and an e-gift are each paid in a cart of their own, beside the bag.
import { confirm } from '@/alerts/confirm';
import { I18n } from '@/config/language/i18n';
import {
  checkoutPayment,
  ownFlowOf,
  type PaymentChoice,
  type PaymentFuncParameters,
  showLeftOrder,
} from '@/features/payment';
import { showFailure } from '@/flows/show-failure';
import type { CartWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { dispatch, storeState } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import { underOverlay } from '@/store/under-overlay';

/** The payment sheet's data in the store. Logos and saved cards are optional, but the modes are not. */
export async function loadPaymentSheetData({ code: memberCartId }: CartWsDTO): Promise<void> {
  dispatch(PaymentActions.getPaymentImageList());
  await Promise.all([
    ask((onSuccess, onFailure) => PaymentActions.getPaymentModes({ memberCartId, onSuccess, onFailure })),
    ask((done, failed) => PaymentActions.getPaymentDetails({}, done, failed)).catch(() => undefined),
  ]);
}

/** The saved card that an earlier attempt has set on a cart. The app keeps these carts as they were created. */
const cardsOnCarts = new WeakMap<CartWsDTO, string | undefined>();

/** Any failure stops the payment: another card than the displayed one would be charged. */
async function putOnCart(cart: CartWsDTO, choice: PaymentChoice): Promise<void> {
  const memberCartId = cart.code;
  const wanted = choice.selectedSavedCard?.id;
  const earlier = cardsOnCarts.has(cart) ? cardsOnCarts.get(cart) : cart.paymentInfo?.id;
  if (wanted) {
    cardsOnCarts.set(cart, wanted);
    await ask((done, failed) => PaymentActions.setCreditCard({ memberCartId, paymentDetailsId: wanted }, done, failed));
  } else if (earlier) {
    const card = { memberCartId, paymentDetailsId: earlier };
    await ask((done, failed) => PaymentActions.deleteSelectedCreditCard(card, done, failed));
    cardsOnCarts.set(cart, undefined);
  }
  const mode = {
    memberCartId,
    paymentModeId: choice.selectedPaymentMode?.code ?? '',
    subPaymentGateway: choice.selectedSubPaymentGateway,
  };
  await ask((done, failed) => PaymentActions.setPaymentModes(mode, done, failed));
}

type Purchase = Pick<PaymentFuncParameters, 'orderPayload' | 'thankYouPageNavigate' | 'thankYouPageNavigatePayload'>;

/**
 * An earlier attempt may have been paid after the member had left it, and this one would be charged on top. Its result
 * page opens then. If the backend does not answer, the member decides.
 */
async function mayPay({ thankYouPageNavigate }: Purchase): Promise<boolean> {
  const wasPaid = await underOverlay(() => showLeftOrder(thankYouPageNavigate));
  if (wasPaid !== undefined) return !wasPaid;
  return confirm({
    title: I18n.translate('checkout_thankyou_label_unconfirmedHeader'),
    message: I18n.translate('checkout_thankyou_label_unconfirmedDesc'),
    no: I18n.translate('general_cancel'),
    yes: I18n.translate('general_continue'),
  });
}

let isPaying = false;

/** Resolves once the provider or the result page is open, or the member was told of a failure. */
export async function payPurchase(cart: CartWsDTO, choice: PaymentChoice, purchase: Purchase): Promise<void> {
  if (isPaying) return;
  isPaying = true;
  const { selectedPaymentMode: mode, selectedSavedCard: card } = choice;
  try {
    if (!(await mayPay(purchase))) return;
    await underOverlay(() => putOnCart(cart, choice));
    await checkoutPayment({
      ...purchase,
      cartData: cart,
      paymentModelList: storeState().payment.paymentModeListWsDTO?.paymentModes ?? [],
      ...ownFlowOf(mode),
      orderPayload: {
        ...purchase.orderPayload,
        custCartId: cart.code,
        maskedCardNo: card?.cardNumber,
        saveToken: !card && choice.saveToken,
        cardId: choice.selectedOneClickPayCardToken,
        bankCode: choice.selectedOneClickPayCardMaskedCardNumber ?? '',
      },
      failCallback: showFailure,
    });
  } catch (error) {
    showFailure(error);
  } finally {
    isPaying = false;
  }
}
