import { paymentDoubles, tokenOf } from './payment-doubles';
import { vendorRecord } from './vendor-record';

export interface MomoRequest {
  /** "1" for real money. The spelling is MoMo's. */
  enviroment: '0' | '1';
  action: string;
  merchantname: string;
  merchantcode: string;
  merchantnamelabel: string;
  description: string;
  appScheme: string;
  amount?: number;
  extra: string;
}

export interface MomoAnswer {
  /** 0: the shopper has agreed. */
  status?: number;
  /** The token with which the shop collects the money. */
  data?: string;
  phonenumber?: string;
}

/**
 * The MoMo wallet. Its kit is not part of this build: test builds have a double; for shoppers it is not available. On
 * iOS the kit answers by the event "RCTMoMoNoficationCenterRequestTokenReceived", which belongs behind this promise.
 */
export const MomoSdkBridge = {
  isAvailable: (): boolean => paymentDoubles() !== undefined,

  async requestPayment(request: MomoRequest): Promise<MomoAnswer | undefined> {
    vendorRecord.add('momo', 'requestPayment', request);
    const doubles = paymentDoubles();
    if (!doubles) return undefined;
    return doubles.momo === 'cancelled'
      ? { status: 6 }
      : { status: 0, data: tokenOf(doubles.momo), phonenumber: '0901234567' };
  },
};
