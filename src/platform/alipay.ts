import { paymentDoubles } from './payment-doubles';
import { vendorRecord } from './vendor-record';

export interface AlipayResult {
  /** "9000": the shopper has paid. */
  resultStatus: string;
}

const statuses = { paid: '9000', processing: '8000', unknown: '6004', declined: '4000', cancelled: '6001' };

/** Alipay's app payment. Its kit is not part of this build: test builds have a double; for shoppers it is not available. */
export const Alipay = {
  isAvailable: (): boolean => paymentDoubles() !== undefined,

  setReturnScheme: (scheme: string): void => vendorRecord.add('alipay', 'setReturnScheme', scheme),

  async pay(orderText: string): Promise<AlipayResult> {
    vendorRecord.add('alipay', 'pay', orderText);
    const doubles = paymentDoubles();
    const outcome = doubles?.alipay ?? 'paid';
    if (!doubles || outcome === 'broken') throw new Error('Alipay is not available');
    // Like Alipay's server, the double notifies the shop at the address in the order.
    const notifyUrl = /notify_url="([^"]+)"/.exec(orderText)?.[1];
    const notice = { outcome: ['processing', 'unknown'].includes(outcome) ? 'paid' : outcome };
    if (notifyUrl) await fetch(notifyUrl, { method: 'POST', body: JSON.stringify(notice) });
    return { resultStatus: statuses[outcome] };
  },
};
