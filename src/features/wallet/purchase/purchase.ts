// A top-up and an e-gift are each paid in a cart of their own, beside the bag.
import { confirm } from '@/alerts/confirm';
import { I18n } from '@/config/language/i18n';
import {
  checkoutPayment,
  ownFlowOf,
  type PaymentChoice,
  type PaymentFuncParameters,
  showLeftOrder,
  wayToPay,
} from '@/features/payment';
import { setPurchasePayment } from '@/flows/set-cart-payment';
import { showFailure } from '@/flows/show-failure';
import type { CartWsDTO } from '@/records/cart';
import { storeState } from '@/store/current-store';
import { underOverlay } from '@/store/under-overlay';

type Purchase = Pick<PaymentFuncParameters, 'orderPayload' | 'thankYouPageNavigate' | 'thankYouPageNavigatePayload'>;

/**
 * An earlier attempt may have been paid after the member had left it, and this one would be charged on top. Its result
 * page opens then. If the backend does not answer, the member decides.
 */
async function mayPay({ thankYouPageNavigate }: Purchase): Promise<boolean> {
  const earlier = await underOverlay(() => showLeftOrder(thankYouPageNavigate));
  if (earlier !== 'unconfirmed') return earlier === 'unpaid';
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
    await underOverlay(() =>
      setPurchasePayment(cart, {
        paymentModeId: mode?.code,
        cardId: card?.id,
        subPaymentGateway: choice.selectedSubPaymentGateway,
      }),
    );
    await checkoutPayment({
      ...purchase,
      cartData: cart,
      paymentModelList: storeState().payment.paymentModeListWsDTO?.paymentModes ?? [],
      ...ownFlowOf(mode),
      terms: wayToPay(choice),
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
