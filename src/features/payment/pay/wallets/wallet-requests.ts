import { BuildConfig } from '@/config/build/build-config';
import type { ApplePayRequest } from '@/platform/apple-pay';
import type { GooglePayRequest } from '@/platform/google-pay';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { getCurrencyIso, getTotalPriceValue } from '@/rules/bag/totals';
import type { PaymentFuncParameters } from '../../types';

/**
 * A payment mode, the wallet's name for its card network, and the word that identifies it in a token. The last is the
 * default.
 */
type Networks = [modeCode: string, name: string, word: string][];

const appleNetworks: Networks = [
  ['CyberSourceUnionPay', 'chinaunionpay', 'unionpay'],
  ['CyberSourceAmex', 'amex', 'amex'],
  ['CyberSourceMaster', 'mastercard', 'master'],
  ['CyberSourceVisa', 'visa', ''],
];

const googleNetworks: Networks = [
  ['AndroidPayAmex', 'AMEX', 'amex'],
  ['AndroidPayMaster', 'MASTERCARD', 'master'],
  ['AndroidPayVisa', 'VISA', ''],
];

const offered = (networks: Networks, { paymentModelList }: PaymentFuncParameters) =>
  paymentModelList.flatMap(({ code }) => networks.filter(([modeCode]) => modeCode === code).map(([, name]) => name));

/** The payment mode for the card that the shopper chose in the wallet. */
export const modeOfNetwork = (isApplePay: boolean, network: string): string =>
  (isApplePay ? appleNetworks : googleNetworks).find(([, , word]) => network.toLowerCase().includes(word))?.[0] ?? '';

/** Google Pay refuses an amount with a single decimal. */
function amountOf({ orderPayload, cartData }: PaymentFuncParameters): string {
  const amount = Number(orderPayload.rechargeAmount ?? getTotalPriceValue(cartData));
  return amount.toFixed(Number.isInteger(amount) ? 0 : 2);
}

export function initApplepayData(parameters: PaymentFuncParameters): ApplePayRequest {
  const { merchantId, countryCode, currencyCode, buLabel } = BuildConfig.getMarketConfig().applePay.checkout;
  return {
    supportedNetworks: offered(appleNetworks, parameters),
    merchantIdentifier: merchantId,
    countryCode,
    // An order that is picked up in Macau is not paid in its market's currency.
    currencyCode: getCurrencyIso(parameters.cartData) || currencyCode,
    paymentSummaryItems: [{ label: buLabel, amount: amountOf(parameters) }],
  };
}

export function initAndroidpayData(parameters: PaymentFuncParameters): GooglePayRequest {
  const settings = BuildConfig.getMarketConfig().androidPay.checkout;
  const merchants: Record<string, string> = { cvs: settings.cvsMerchantId, CC: settings.clickAndCollectMerchantId };
  const delivery = getCurrentDeliveryMode(parameters.cartData);
  const merchant = Object.entries(merchants).find(([kind]) => delivery.includes(kind))?.[1];
  return {
    cardPaymentMethod: {
      tokenizationSpecification: {
        type: 'PAYMENT_GATEWAY',
        gateway: settings.gatewayName,
        gatewayMerchantId: merchant ?? settings.homeDeliveryMerchantId,
      },
      allowedCardNetworks: offered(googleNetworks, parameters),
      allowedCardAuthMethods: ['PAN_ONLY'],
    },
    transaction: {
      totalPrice: amountOf(parameters),
      totalPriceStatus: 'FINAL',
      currencyCode: getCurrencyIso(parameters.cartData),
    },
    merchantName: settings.gatewayName,
  };
}
