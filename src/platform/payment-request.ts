import { ApplePay, type ApplePayRequest } from './apple-pay';

interface Method {
  supportedMethods: ['apple-pay'];
  data: Omit<ApplePayRequest, 'paymentSummaryItems'>;
}

interface Item {
  label: string;
  amount: { currency: string; value: string };
}

/** Apple Pay in the shape of the W3C Payment Request API, as Scan and Go uses it. */
export class PaymentRequest {
  private readonly request: ApplePayRequest;

  constructor([method]: Method[], { displayItems = [], total }: { id?: string; displayItems?: Item[]; total: Item }) {
    if (!method) throw new TypeError('A payment request needs a payment method');
    const paymentSummaryItems = [...displayItems, total].map(({ label, amount }) => ({ label, amount: amount.value }));
    this.request = { ...method.data, paymentSummaryItems };
  }

  async canMakePayments(): Promise<boolean> {
    return (await ApplePay.canUseApplePay()) === '200';
  }

  /** Rejects when the sheet is closed. */
  async show() {
    const { paymentData } = await ApplePay.requestPayment(this.request);
    return { details: { paymentData }, complete: ApplePay.complete };
  }
}
