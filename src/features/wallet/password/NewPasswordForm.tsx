import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { UXCam } from '@/platform/uxcam';
import type { NewTransactionPassword } from '@/records/wallet';
import { Input, type InputHandle } from '@/ui/inputs/Input';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { CODE_LENGTH } from '@/ui/one-time-code/VerificationCodeInput';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { showFailure } from './requests';

interface Props {
  title: string;
  subtitle: string;
  /** What it throws is shown to the member, who can then try again. */
  onSubmit(password: NewTransactionPassword): Promise<void>;
}

const sixDigits = {
  password: true,
  digitOnly: true,
  isCheckSize: true,
  passwordSize: CODE_LENGTH,
  autoComplete: 'off',
} as const;

/** The page on which a password is chosen: six digits, twice. */
export function NewPasswordForm({ title, subtitle, onSubmit }: Props) {
  const [newPassword, setNewPassword] = useState('');
  const [passwordConfirm, setPasswordConfirm] = useState('');
  const [showsErrors, setShowsErrors] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const isUnderWay = useRef(false);
  const repetition = useRef<InputHandle>(null);
  const isTooShort = newPassword.length < CODE_LENGTH;
  const differs = !isTooShort && passwordConfirm !== newPassword;
  const errorIf = (isWrong: boolean, key: string) => (showsErrors && isWrong ? I18n.translate(key) : undefined);

  async function submit(): Promise<void> {
    setShowsErrors(true);
    if (isTooShort || differs || isUnderWay.current) return;
    isUnderWay.current = true;
    setIsBusy(true);
    await onSubmit({ newPassword, passwordConfirm }).catch(showFailure);
    setIsBusy(false);
    isUnderWay.current = false;
  }

  return (
    <Screen
      title={title}
      back="close"
      isPadded
      testID="new-transaction-password"
      button={{ label: I18n.translate('eWallet_password_button_bottom'), isBusy, onPress: submit }}
    >
      <AppImage source={Images.illustrationPasswordSuccess()} resizeMode="contain" style={styles.picture} />
      <CustomText variant="body" color="textSecondary" style={styles.centred}>
        {subtitle}
      </CustomText>
      <View ref={UXCam.occludeSensitiveView} style={styles.fields}>
        <Input
          {...sixDigits}
          label={I18n.translate('eWallet_password_label_new')}
          value={newPassword}
          error={errorIf(isTooShort, 'eWallet_password_message_passwordTooShort')}
          onChange={setNewPassword}
          onSubmitEditing={() => repetition.current?.focus()}
        />
        <Input
          {...sixDigits}
          ref={repetition}
          label={I18n.translate('eWallet_password_label_confirm')}
          value={passwordConfirm}
          error={errorIf(differs, 'eWallet_password_message_passwordNotMatch')}
          onChange={setPasswordConfirm}
          onSubmitEditing={submit}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 120, height: 120 },
  centred: { textAlign: 'center' },
  fields: { gap: Spacing.small },
});
