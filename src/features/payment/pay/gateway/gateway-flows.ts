import { Platform } from 'react-native';
import { Constants } from '@/analytics/constants';
import { EnvConstants } from '@/config/build/build-config';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { PlaceOrderResponse } from '@/records/order-payment';
import { getPaymentMode, getTotalPriceValue } from '@/rules/bag/totals';
import { fieldsOf, formOf, modeCodeOf, orderNumberOf } from '@/rules/orders/order-response';
import { laterGroups } from '@/rules/orders/payment-fields';
import { pendingPayment } from '../../order/pending-payment';
import { checkOnReturn, showIfPaid } from '../../return/check-on-return';
import { routeResult } from '../../return/payment-return';
import type { GatewayParams } from '../../routes';
import { showResult } from '../../show-result/show-result';
import type { PaymentFlow, PaymentFuncParameters } from '../../types';
import { openProviderApp } from '../apps/app-links';
import { logPageLoad } from './log-page-load';
import { NativeBridge } from './native-bridge';

const title = () => I18n.translate('checkout_paymentGateway_title_paymentGateway');

/** The page gets the result route as a parameter, so the payment is no longer pending. */
function openPage(
  route: 'CheckoutPaymentGateway' | 'CheckoutOVOPaymentGateway',
  { thankYouPageNavigate, thankYouPageNavigatePayload, email, screenName }: PaymentFuncParameters,
  orderData: PlaceOrderResponse,
  model: Partial<GatewayParams['paymentGatewayModel']>,
  more?: Partial<GatewayParams>,
): void {
  NavigationService.push(route, {
    paymentGatewayModel: { paymentType: 0, urlStr: orderData.paymentUrl ?? '', navigationTitle: title(), ...model },
    orderData,
    thankYouPageNavigate,
    thankYouPageNavigatePayload,
    email,
    screenName,
    ...more,
  });
  pendingPayment.forget();
}

/** The gateway page, which posts the provider's fields, or passes them to Alipay. */
export const postedPage: PaymentFlow = (parameters, order) =>
  openPage('CheckoutPaymentGateway', parameters, order, { postData: fieldsOf(order) });

/** The gateway page for providers that need no fields. */
export const plainPage: PaymentFlow = (parameters, order) =>
  openPage('CheckoutPaymentGateway', parameters, order, { postData: {} });

export const OVOPaymentHandler: PaymentFlow = (parameters, order) =>
  openPage('CheckoutOVOPaymentGateway', parameters, order, { postData: fieldsOf(order) });

/** The gateway page with a page that the app builds. */
export const whiteLabelPage: PaymentFlow = (parameters, order) => {
  const totalPrice = String(getTotalPriceValue(parameters.cartData));
  const paymentMode = getPaymentMode(parameters.cartData) || modeCodeOf(order);
  const model = { isWhiteLabel: true, paymentType: '' } as const;
  openPage('CheckoutPaymentGateway', parameters, order, model, { totalPrice, paymentMode });
};

/**
 * Android's web view does not submit a form into a frame, and browsers don't tell how a payment in a frame of the page
 * has ended. So the card form is changed to open in the page itself.
 */
function withOwnTarget(order: PlaceOrderResponse): PlaceOrderResponse {
  const entry = order.authInfoFieldsNameValue?.entry?.map(({ key, value }) => ({
    key,
    value: key === 'html' ? value?.replace(/target\s*=\s*(["'])\w+\1/, 'target="_self"') : value,
  }));
  return { ...order, authInfoFieldsNameValue: { entry } };
}

export const embeddedPayment: PaymentFlow = (parameters, order) => {
  const needsFix = Platform.OS !== 'ios' && BuConfigFlags.isMpgsAndroidHotfix();
  return whiteLabelPage(parameters, needsFix ? withOwnTarget(order) : order);
};

function postFormOnAndroid(parameters: PaymentFuncParameters, order: PlaceOrderResponse): void {
  const { body, method } = formOf(fieldsOf(order));
  const [modeCode, orderNumber] = [modeCodeOf(order), orderNumberOf(order)];
  Constants.isNative = true;
  const stopLogging = NativeBridge.onWebviewNavigate(({ url, status }) => url && logPageLoad(order, url, status));
  const onClosed = (finalUrl: string) => {
    stopLogging();
    if (routeResult(finalUrl)) return;
    if (openProviderApp(finalUrl, modeCode)) checkOnReturn(parameters, orderNumber);
    // Closed with Back, perhaps after the bank had approved the payment.
    else showIfPaid(parameters, orderNumber);
  };
  const [imageHost, userAgent] = [EnvConstants.TOLVARY_IMAGE(), BuConfigFlags.getUserAgent()];
  const url = order.paymentUrl ?? '';
  NativeBridge.paymentGateway(imageHost, title(), url, body, method, userAgent, modeCode, onClosed, orderNumber);
}

export const httpPayment: PaymentFlow = (parameters, order) =>
  Platform.OS === 'android' ? postFormOnAndroid(parameters, order) : postedPage(parameters, order);

/** Nothing is to be paid now: the order needs no provider. */
export const noPayment: PaymentFlow = (parameters, order) => {
  if (routeResult(order.paymentUrl)) return;
  showResult({ kind: 'paid', orderNumber: orderNumberOf(order) }, parameters);
  pendingPayment.forget();
};

/** Whether the chosen way to pay is one after the order: in cash at the door, or by a transfer. */
function paysLater({ cartData, paymentModelList }: PaymentFuncParameters, order: PlaceOrderResponse): boolean {
  const code = modeCodeOf(order) || getPaymentMode(cartData);
  const groups = [paymentModelList.find((mode) => mode.code === code)?.paymentModeGroup ?? []].flat();
  return code.includes('COD') || groups.some((group) => laterGroups.includes(group));
}

/** For an answer that names no gateway. Unless the order is paid later, its page asks what became of it. */
export const withoutGateway: PaymentFlow = (parameters, order) => {
  if (paysLater(parameters, order)) return noPayment(parameters, order);
  showResult({ kind: 'unconfirmed', orderNumber: orderNumberOf(order) }, parameters);
  pendingPayment.forget();
};
