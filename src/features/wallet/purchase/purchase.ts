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
import { notePageInFront, pageInFront, underOverlay } from '@/store/under-overlay';

type Purchase = Pick<PaymentFuncParameters, 'orderPayload' | 'thankYouPageNavigate' | 'thankYouPageNavigatePayload'>;

/**
 * An earlier attempt may have been paid after the member had left it, and this one would be charged on top. Its result
 * page opens then. If the backend does not answer, the member decides.
 */
async function mayPay({ thankYouPageNavigate }: Purchase, hasLeft: () => boolean): Promise<boolean> {
  const earlier = await underOverlay(() => showLeftOrder(thankYouPageNavigate));
  if (earlier !== 'unconfirmed' || hasLeft()) return earlier === 'unpaid';
  return confirm({
    title: I18n.translate('checkout_thankyou_label_unconfirmedHeader'),
    message: I18n.translate('checkout_thankyou_label_unconfirmedDesc'),
    no: I18n.translate('general_cancel'),
    yes: I18n.translate('general_continue'),
  });
}

/** The pages with a purchase under way, by their keys. One that was left does not hold up the next. */
const payingPages = new Set<string | undefined>();

/**
 * Resolves once the provider or the result page is open, or the member was told of a failure. In a browser the member can
 * go back before the order is placed: nothing is ordered then.
 */
export async function payPurchase(cart: CartWsDTO, choice: PaymentChoice, purchase: Purchase): Promise<void> {
  const page = pageInFront.key();
  if (payingPages.has(page)) return;
  payingPages.add(page);
  const hasLeft = notePageInFront();
  const { selectedPaymentMode: mode, selectedSavedCard: card } = choice;
  try {
    if (!(await mayPay(purchase, hasLeft))) return;
    await underOverlay(() =>
      setPurchasePayment(cart, {
        paymentModeId: mode?.code,
        cardId: card?.id,
        subPaymentGateway: choice.selectedSubPaymentGateway,
      }),
    );
    if (hasLeft()) return;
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
    if (!hasLeft()) showFailure(error);
  } finally {
    payingPages.delete(page);
  }
}
