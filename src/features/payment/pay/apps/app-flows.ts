import { Platform } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { AtomeBridge } from '@/platform/atome-bridge';
import { openAddress } from '@/platform/open-address';
import { canOpenPaymentApp, storeListing } from '@/platform/payment-apps';
import { orderNumberOf } from '@/rules/orders/order-response';
import { checkOnReturn } from '../../return/check-on-return';
import type { PaymentFlow } from '../../types';
import { plainPage } from '../gateway/gateway-flows';

interface ProviderApp {
  /** What only the app opens. Without one, the payment's own link is used to check whether it is installed. */
  scheme?: string;
  notInstalled: string;
  appStoreId: number;
  androidPackage: string;
}

function offerToInstall(app: ProviderApp): void {
  Dialogs.showLocal(app.notInstalled, {
    leftBtnTxt: I18n.translate('general_cancel'),
    rightBtnTxt: I18n.translate('reg_confirm'),
    onRightBtnPress: () => openAddress(storeListing(app)),
  });
}

/** Nothing changes for the shopper when the provider's app is missing. */
const needing =
  (app: ProviderApp, flow: PaymentFlow): PaymentFlow =>
  async (parameters, order) => {
    if (await canOpenPaymentApp(app.scheme ?? order.paymentUrl ?? '')) await flow(parameters, order);
    else offerToInstall(app);
  };

/** The result arrives as a link. A browser cannot open another app, and shows the provider's page itself. */
const leavingBy =
  (open: (url: string) => Promise<boolean>): PaymentFlow =>
  async (parameters, order) => {
    if (Platform.OS === 'web') await plainPage(parameters, order);
    else if (await open(order.paymentUrl ?? '')) checkOnReturn(parameters, orderNumberOf(order));
    else Dialogs.showLocal('checkout_payment_app_not_installed');
  };

export const paymePayment = needing(
  {
    scheme: 'hsbcpaymepay://',
    notInstalled: 'checkout_paymentGateway_alertMessage_notInstallPayme',
    appStoreId: 1184264977,
    androidPackage: 'hk.com.hsbc.paymefromhsbc',
  },
  plainPage,
);

export const wechatPayPayment = needing(
  {
    scheme: 'weixin://',
    notInstalled: 'checkout_paymentGateway_alertMessage_notInstallWechatpay',
    appStoreId: 414478124,
    androidPackage: 'com.tencent.mm',
  },
  plainPage,
);

export const OctopusPayment = needing(
  {
    // Android would also count a browser that takes the payment's link.
    scheme: Platform.OS === 'android' ? 'octopus://payment' : undefined,
    notInstalled: 'checkout_paymentGateway_alertMessage_notInstallOctopus',
    appStoreId: 1114430602,
    androidPackage: 'com.octopuscards.nfc_reader',
  },
  leavingBy(openAddress),
);

export const linepayPayment = needing(
  {
    notInstalled: 'checkout_paymentGateway_alertMessage_notInstallLinePay',
    appStoreId: 443904275,
    androidPackage: 'jp.naver.line.android',
  },
  leavingBy(openAddress),
);

export const atomePayment = leavingBy(AtomeBridge.setPaymentUrl);
