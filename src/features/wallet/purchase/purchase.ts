// A top-up and an e-gift are each paid in a cart of their own, beside the bag.
import {
  checkoutPayment,
  ownFlowOf,
  type PaymentChoice,
  type PaymentFuncParameters,
  showLeftOrder,
} from '@/features/payment';
import { showFailure } from '@/flows/show-failure';
import { underOverlay } from '@/flows/under-overlay';
import type { CartWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { dispatch, storeState } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';

/** The payment sheet's data in the store. Logos and saved cards are optional, but the modes are not. */
export async function loadWaysToPay({ code: memberCartId }: CartWsDTO): Promise<void> {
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

let isPaying = false;

/** Resolves once the provider or the result page is open, or the member was told of a failure. */
export async function payPurchase(cart: CartWsDTO, choice: PaymentChoice, purchase: Purchase): Promise<void> {
  if (isPaying) return;
  isPaying = true;
  const { selectedPaymentMode: mode, selectedSavedCard: card } = choice;
  try {
    // An earlier try may be paid by now, although its payment was left: this one would be charged on top.
    if (await underOverlay(() => showLeftOrder(purchase.thankYouPageNavigate))) return;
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
