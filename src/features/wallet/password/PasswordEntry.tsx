import { useRef, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { Button } from '@/ui/buttons/Button';
import { CODE_LENGTH, VerificationCodeInput } from '@/ui/one-time-code/VerificationCodeInput';
import { CustomText } from '@/ui/text/CustomText';
import { sendResetMail, validate } from './requests';

interface Props {
  subtitle: string;
  onAccepted(password: string): void;
  onResetMailSent(): void;
}

/** Six hidden digits, checked as soon as the last is typed, and a link for a member who has forgotten them. */
export function PasswordEntry({ subtitle, onAccepted, onResetMailSent }: Props) {
  const [typed, setTyped] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const [isMailing, setIsMailing] = useState(false);
  // Wrong tries lock the password, so none may be sent twice.
  const isUnderWay = useRef(false);

  async function change(password: string): Promise<void> {
    if (isUnderWay.current) return;
    setTyped(password);
    setIsWrong(false);
    if (password.length < CODE_LENGTH) return;
    isUnderWay.current = true;
    await validate({ password }).then(
      () => onAccepted(password),
      (error) => {
        setIsWrong(true);
        showFailure(error);
      },
    );
    setTyped('');
    isUnderWay.current = false;
  }

  async function forget(): Promise<void> {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsMailing(true);
    await sendResetMail().then(onResetMailSent, showFailure);
    setIsMailing(false);
    isUnderWay.current = false;
  }

  return (
    <>
      <CustomText variant="body" color="textSecondary" style={{ textAlign: 'center' }}>
        {subtitle}
      </CustomText>
      <VerificationCodeInput
        secretLabel={I18n.translate('tolvaryPay_password_title')}
        value={typed}
        isError={isWrong}
        shouldAutoFocus
        onCodeChange={change}
      />
      <Button kind="plain" label={I18n.translate('eWallet_bind_botton_forget')} isBusy={isMailing} onPress={forget} />
    </>
  );
}
