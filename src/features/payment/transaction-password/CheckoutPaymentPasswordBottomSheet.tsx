import { useEffect, useState, useSyncExternalStore } from 'react';
import { I18n } from '@/config/language/i18n';
import { Input } from '@/ui/inputs/Input';
import { CODE_LENGTH } from '@/ui/one-time-code/VerificationCodeInput';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { type PasswordPrompt, passwordPrompt } from './password-prompt';

function Entry({ prompt }: { prompt: PasswordPrompt }) {
  const [typed, setTyped] = useState('');
  const title = I18n.translate('tolvaryPay_password_title');
  async function change(password: string): Promise<void> {
    setTyped(password);
    if (password.length === CODE_LENGTH && !(await prompt.submit(password))) setTyped('');
  }
  return (
    <ModalSheet isOpen title={title} onClose={prompt.cancel}>
      <Input
        label={title}
        password
        digitOnly
        inputMode="numeric"
        maxLength={CODE_LENGTH}
        value={typed}
        onChange={change}
      />
    </ModalSheet>
  );
}

/** Always drawn by a screen from which one pays with one-click pay. It opens when the password is asked for. */
export function CheckoutPaymentPasswordBottomSheet() {
  const prompt = useSyncExternalStore(passwordPrompt.subscribe, passwordPrompt.get);
  useEffect(() => () => passwordPrompt.get()?.cancel(), []);
  return prompt ? <Entry prompt={prompt} /> : null;
}
