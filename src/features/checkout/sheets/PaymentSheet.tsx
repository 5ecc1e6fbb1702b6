import { CheckoutPaymentBottomSheet } from '@/features/payment';
import type { RowProps } from '../page/types';

export function PaymentSheet({ page: { openSheet, cart, payment, actions } }: RowProps) {
  if (openSheet !== 'payment') return null;
  return (
    <CheckoutPaymentBottomSheet
      cart={cart}
      choice={payment}
      onCloseEnd={actions.choosePayment}
      onCancel={actions.closeSheet}
    />
  );
}
