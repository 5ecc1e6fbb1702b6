import { CheckoutPaymentBottomSheet, type PaymentChoice } from '@/features/payment';
import type { RowProps } from '../page/types';

export function PaymentSheet({ page: { openSheet, cart, payment, actions } }: RowProps) {
  if (openSheet !== 'payment') return null;

  async function close(choice: PaymentChoice, hasChangedCart: boolean): Promise<void> {
    if (hasChangedCart) {
      // The choice is compared with the cart, so the page must first get the cart as the sheet has left it.
      actions.closeSheet();
      await actions.refreshCart();
    }
    await actions.choosePayment(choice);
  }
  return <CheckoutPaymentBottomSheet cart={cart} choice={payment} onCloseEnd={close} />;
}
