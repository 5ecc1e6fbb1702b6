import { Dialogs } from '@/alerts/dialogs';
import { isProductionBuild } from '@/basics/is-production-build';
import { BuildConfig } from '@/config/build/build-config';
import { NavigationService } from '@/navigation/navigation-service';
import { MomoSdkBridge } from '@/platform/momo-sdk-bridge';
import { paymentDoubles } from '@/platform/payment-doubles';
import type { PlaceOrderResponse } from '@/records/order-payment';
import { fieldsOf, orderNumberOf } from '@/rules/orders/order-response';
import { paymentReturn } from '../../return/payment-return';
import type { GatewayParams } from '../../routes';
import type { PaymentPage } from '../use-payment-page';

async function askWallet(order: PlaceOrderResponse) {
  const settings = BuildConfig.getMarketConfig().momoPay.checkout;
  // The double of test builds needs no merchant.
  if (!settings.merchantcode && !paymentDoubles()) return undefined;
  return MomoSdkBridge.requestPayment({
    ...settings,
    enviroment: isProductionBuild() ? '1' : '0',
    amount: order.amountToPay?.value,
    extra: JSON.stringify({ skus: fieldsOf(order).skus ?? '' }),
  });
}

/** Gets the shopper's consent from the MoMo app, and has the backend collect the money with it. */
export async function initMomoPay(params: GatewayParams, page: PaymentPage): Promise<void> {
  const { orderData } = params;
  const answer = await askWallet(orderData).catch(() => undefined);
  page.end(() => {
    if (answer?.status !== 0) {
      Dialogs.showApiError();
      NavigationService.goBack();
      return;
    }
    const { payId: momoPayId = '', skus: momoSkus = '' } = fieldsOf(orderData);
    const linkData = { momoToken: answer.data ?? '', phonenumber: answer.phonenumber ?? '', momoPayId, momoSkus };
    paymentReturn({ pspCode: 'MoMoPay', linkData }, orderNumberOf(orderData), params);
  });
}
