import { isProductionBuild } from '@/basics/is-production-build';
import { I18n } from '@/config/language/i18n';
import { appScheme } from '@/navigation/link-prefixes';
import { Alipay } from '@/platform/alipay';
import { GooglePay } from '@/platform/google-pay';
import { PaymentRequest } from '@/platform/payment-request';
import type { SagPaymentConfig } from '@/records/scan-and-go';
import { toBase64 } from '../page/protocol';

// Each of these rejects when the shopper closes the wallet. The two phone wallets resolve with false on a device
// without them.

const MERCHANT = 'tolvar';

const folded = ({ params = [] }: SagPaymentConfig): Partial<Record<string, string>> =>
  Object.fromEntries(params.map(({ key, value }) => [key, value]));

export async function payByApplePay(config: SagPaymentConfig, send: (result: unknown) => void): Promise<boolean> {
  const {
    merchantIdentifier = '',
    countryCode = '',
    currencyCode = '',
    PkPaymentNetwork = '',
    amount: value = '',
  } = folded(config);
  const supportedNetworks = PkPaymentNetwork.split(',').map((name) => (name === 'master' ? 'mastercard' : name));
  const amount = { currency: currencyCode, value };
  const request = new PaymentRequest(
    [{ supportedMethods: ['apple-pay'], data: { merchantIdentifier, supportedNetworks, countryCode, currencyCode } }],
    {
      id: 'basic-example',
      displayItems: [{ label: I18n.translate('mybag_summary_label_items'), amount }],
      total: { label: MERCHANT, amount },
    },
  );
  if (!(await request.canMakePayments())) return false;
  const response = await request.show();
  send(response.details.paymentData);
  response.complete('success');
  return true;
}

const googleNetwork = (option: string) =>
  option
    .replace('AndroidPay', '')
    .toUpperCase()
    .replace(/^MASTER$/, 'MASTERCARD');

export async function payByGooglePay(config: SagPaymentConfig, send: (result: unknown) => void): Promise<boolean> {
  const {
    paymentOptionList = '',
    totalPrice = '',
    currencyCode = '',
    gateway = '',
    gatewayMerchantId = '',
  } = folded(config);
  const options = paymentOptionList.split(',');
  const allowedCardNetworks = options.map(googleNetwork);
  const allowedCardAuthMethods = ['PAN_ONLY', 'CRYPTOGRAM_3DS'];
  GooglePay.setEnvironment(isProductionBuild() ? GooglePay.ENVIRONMENT_PRODUCTION : GooglePay.ENVIRONMENT_TEST);
  if (!(await GooglePay.isReadyToPay(allowedCardNetworks, allowedCardAuthMethods))) return false;
  const answer = await GooglePay.requestPaymentSAG({
    cardPaymentMethod: {
      tokenizationSpecification: { type: 'PAYMENT_GATEWAY', gateway, gatewayMerchantId },
      allowedCardNetworks,
      allowedCardAuthMethods,
    },
    transaction: { totalPrice, totalPriceStatus: 'FINAL', currencyCode },
    merchantName: MERCHANT,
  });
  const { token, cardNetwork } = JSON.parse(answer);
  send({
    // The backend's own name for the network of the card that was chosen.
    paymentType: options[allowedCardNetworks.indexOf(cardNetwork)] ?? '',
    paymentGateway: gateway,
    paymentInfoData: { encryptedPaymentData: toBase64(token) },
  });
  return true;
}

export function payByAlipay({ params = [] }: SagPaymentConfig) {
  Alipay.setReturnScheme(appScheme.replace('://', ''));
  return Alipay.pay(params.map(({ key, value }) => `${key}="${value}"`).join('&'));
}
