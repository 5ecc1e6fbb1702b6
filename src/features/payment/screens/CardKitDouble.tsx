import { useEffect, useState, useSyncExternalStore } from 'react';
import { I18n } from '@/config/language/i18n';
import { cardKitDouble, type DoubleScreen, doubleScreens } from '@/platform/card-kit/double';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/inputs/Input';
import { Screen } from '@/ui/layout/Screen';
import { CODE_LENGTH, VerificationCodeInput } from '@/ui/one-time-code/VerificationCodeInput';
import { CustomText } from '@/ui/text/CustomText';
import { groupedNumber } from '../choose/row-texts';

const lengths = { addCard: 16, bindingCode: CODE_LENGTH, paymentCode: CODE_LENGTH, purchase: 0 };

function Step({ screen, isBusy }: { screen: DoubleScreen; isBusy: boolean }) {
  const [typed, setTyped] = useState('');
  const isCode = screen.name === 'bindingCode' || screen.name === 'paymentCode';
  function submit(): void {
    doubleScreens.submit(typed);
    if (isCode) setTyped('');
  }
  return (
    <Screen
      title={screen.name === 'addCard' ? screen.title : I18n.translate('tolvaryPay_title')}
      testID="card-kit"
      isPadded
      button={{
        label: I18n.translate(screen.name === 'purchase' ? 'tolvaryPay_kit_pay' : 'tolvaryPay_button_next'),
        disabled: !isBusy && typed.length < lengths[screen.name],
        isBusy,
        onPress: submit,
      }}
    >
      {screen.name === 'addCard' && (
        <Input
          label={I18n.translate('tolvaryPay_kit_cardNumber')}
          inputMode="numeric"
          digitOnly
          value={typed}
          onChange={(digits) => setTyped(digits.slice(0, lengths.addCard))}
        />
      )}
      {screen.name === 'purchase' && (
        <>
          <CustomText variant="body">{I18n.translate('tolvaryPay_kit_charge')}</CustomText>
          <CustomText variant="display">{screen.amount}</CustomText>
          <CustomText variant="bodyLarge" shouldUxcamBlur>
            {groupedNumber(screen.maskedPAN)}
          </CustomText>
        </>
      )}
      {isCode && (
        <>
          <CustomText variant="body">{I18n.translate('tolvaryPay_kit_enterCode')}</CustomText>
          <VerificationCodeInput value={typed} onCodeChange={setTyped} shouldAutoFocus />
        </>
      )}
      {screen.name === 'bindingCode' && (
        <Button kind="plain" label={I18n.translate('sign_up_button_resen_otpcode')} onPress={doubleScreens.resend} />
      )}
      <CustomText variant="caption" color="textMuted">
        {I18n.translate('tolvaryPay_kit_isTest')}
      </CustomText>
    </Screen>
  );
}

/** The screens of the card kit's double. Leaving the page cancels. */
export default function CardKitDouble() {
  const { screen, isWaiting } = useSyncExternalStore(doubleScreens.subscribe, doubleScreens.state);
  // The last screen stays while the page slides out.
  const [shown, setShown] = useState(screen);
  if (screen && screen !== shown) setShown(screen);

  useEffect(() => cardKitDouble.close, []);
  return shown ? <Step key={shown.name} screen={shown} isBusy={!isWaiting} /> : null;
}
