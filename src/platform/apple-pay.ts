import { paymentDoubles, tokenOf } from './payment-doubles';
import { vendorRecord } from './vendor-record';

export interface ApplePayRequest {
  supportedNetworks: string[];
  merchantIdentifier: string;
  countryCode: string;
  currencyCode: string;
  paymentSummaryItems: { label: string; amount: string }[];
}

export interface WalletToken {
  /** The name of the card's network, in upper or lower case. */
  network: string;
  /** Encrypted for the shop's gateway. */
  paymentData: string;
}

const answer = (isYes: boolean) => (isYes ? '200' : '400');

/** Apple Pay. Its kit is not part of this build: test builds have a double; for shoppers it is not available. */
export const ApplePay = {
  /** "200" when the device can. */
  async canUseApplePay(): Promise<string> {
    const doubles = paymentDoubles();
    return answer(doubles !== undefined && doubles.wallet !== 'unsupported');
  },

  /** "200" when a card is set up. */
  getResource: async (): Promise<string> => answer(paymentDoubles()?.wallet !== 'noCard'),

  /** Rejects when the sheet is closed. Otherwise the sheet stays open until `complete`. */
  async requestPayment(request: ApplePayRequest): Promise<WalletToken> {
    vendorRecord.add('applePay', 'requestPayment', request);
    const doubles = paymentDoubles();
    if (!doubles || doubles.wallet === 'cancelled') throw new Error('The sheet was closed');
    return { network: 'Visa', paymentData: tokenOf(doubles.wallet) };
  },

  complete: (status: 'success' | 'fail'): void => vendorRecord.add('applePay', 'complete', status),
};
