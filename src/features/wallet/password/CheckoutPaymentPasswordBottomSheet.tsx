import { useEffect, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { type Answer, offerSheet } from './ask-on-sheet';
import { PasswordEntry } from './PasswordEntry';

/** Always rendered by a screen that starts `TransactionPasswordFlow`. It opens when the password is requested. */
export function CheckoutPaymentPasswordBottomSheet() {
  const [question, setQuestion] = useState<{ answer: Answer }>();
  const isInFront = useIsInFront();
  useEffect(() => (isInFront ? offerSheet(setQuestion) : undefined), [isInFront]);
  if (!question) return null;
  const { answer } = question;
  return (
    <ModalSheet isOpen title={I18n.translate('tolvaryPay_password_title')} onClose={() => answer()}>
      <PasswordEntry
        subtitle={I18n.translate('eWallet_bind_subtitle')}
        onAccepted={answer}
        onResetMailSent={() => {
          answer();
          NavigationService.push('ChangeTradingPasswordSuccessfully');
        }}
      />
    </ModalSheet>
  );
}
