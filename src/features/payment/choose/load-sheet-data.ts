import type { CartWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { PaymentActions } from '@/store/payment/actions';

/** Loads what the payment sheet reads from the store. Icons and saved cards are optional, but the modes are not. */
export async function loadPaymentSheetData({ code: memberCartId }: CartWsDTO): Promise<void> {
  await Promise.all([
    ask((onSuccess, onFailure) => PaymentActions.getPaymentModes({ memberCartId, onSuccess, onFailure })),
    ask((done, failed) => PaymentActions.getPaymentImageList({}, done, failed)).catch(() => undefined),
    ask((done, failed) => PaymentActions.getPaymentDetails({}, done, failed)).catch(() => undefined),
  ]);
}
