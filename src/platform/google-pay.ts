import { paymentDoubles, tokenOf } from './payment-doubles';
import { vendorRecord } from './vendor-record';

export interface GooglePayRequest {
  cardPaymentMethod: {
    tokenizationSpecification: { type: 'PAYMENT_GATEWAY'; gateway: string; gatewayMerchantId: string };
    allowedCardNetworks: string[];
    allowedCardAuthMethods: string[];
  };
  transaction: { totalPrice: string; totalPriceStatus: 'FINAL'; currencyCode: string };
  merchantName: string;
}

function askForCard(operation: string, request: GooglePayRequest) {
  vendorRecord.add('googlePay', operation, request);
  const doubles = paymentDoubles();
  if (!doubles || doubles.wallet === 'cancelled') throw new Error('The sheet was closed');
  return { token: tokenOf(doubles.wallet), cardNetwork: 'VISA' };
}

/** Google Pay. Its kit is not part of this build: test builds have a double; for shoppers it is not available. */
export const GooglePay = {
  ENVIRONMENT_PRODUCTION: 1,
  ENVIRONMENT_TEST: 3,

  setEnvironment: (environment: number): void => vendorRecord.add('googlePay', 'setEnvironment', environment),

  async isReadyToPay(cardNetworks: string[], authMethods: string[]): Promise<boolean> {
    vendorRecord.add('googlePay', 'isReadyToPay', cardNetworks, authMethods);
    const doubles = paymentDoubles();
    return doubles !== undefined && doubles.wallet !== 'unsupported' && doubles.wallet !== 'noCard';
  },

  /** The token and the card's network, joined by "|". Rejects when the sheet is closed. */
  async requestPayment(request: GooglePayRequest): Promise<string> {
    const { token, cardNetwork } = askForCard('requestPayment', request);
    return `${token}|${cardNetwork}`;
  },

  /** For Scan and Go: the same as JSON with `token` and `cardNetwork`. */
  requestPaymentSAG: async (request: GooglePayRequest): Promise<string> =>
    JSON.stringify(askForCard('requestPaymentSAG', request)),
};
