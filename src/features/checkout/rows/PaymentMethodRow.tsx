import { I18n } from '@/config/language/i18n';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import type { RowProps } from '../page/types';

/** How the order will be paid, and the way to change it. */
export function PaymentMethodRow({ page: { payment, actions } }: RowProps) {
  const cardNumber = payment.selectedSavedCard?.cardNumber ?? payment.selectedOneClickPayCardMaskedCardNumber;
  return (
    <Card>
      <ListRow
        title={I18n.translate('checkout_paymentMethods_label_paymentMethods')}
        description={[payment.selectedPaymentMode?.name, cardNumber].filter(Boolean).join(' ')}
        shouldUxcamBlur
        onPress={actions.openPaymentSheet}
      />
    </Card>
  );
}
