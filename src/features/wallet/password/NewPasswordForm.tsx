import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { UXCam } from '@/platform/uxcam';
import type { NewTransactionPassword } from '@/records/wallet';
import { useBusy } from '@/ui/buttons/use-busy';
import { Input, type InputHandle } from '@/ui/inputs/Input';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { CODE_LENGTH } from '@/ui/one-time-code/VerificationCodeInput';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  title: string;
  subtitle: string;
  /** Its errors are shown to the member, who can then try again. */
  onSubmit(password: NewTransactionPassword): Promise<void>;
}

const sixDigits = {
  password: true,
  digitOnly: true,
  isCheckSize: true,
  passwordSize: CODE_LENGTH,
  autoComplete: 'off',
} as const;

/** The page for a new password: six digits, twice. */
export function NewPasswordForm({ title, subtitle, onSubmit }: Props) {
  const [newPassword, setNewPassword] = useState('');
  const [passwordConfirm, setPasswordConfirm] = useState('');
  const [showsErrors, setShowsErrors] = useState(false);
  const repetition = useRef<InputHandle>(null);
  const isTooShort = newPassword.length < CODE_LENGTH;
  const differs = !isTooShort && passwordConfirm !== newPassword;
  const errorIf = (isWrong: boolean, key: string) => (showsErrors && isWrong ? I18n.translate(key) : undefined);

  const [submit, isBusy] = useBusy(async () => {
    setShowsErrors(true);
    if (!isTooShort && !differs) await onSubmit({ newPassword, passwordConfirm }).catch(showFailure);
  });

  return (
    <Screen
      title={title}
      back="close"
      isPadded
      testID="new-transaction-password"
      button={{ label: I18n.translate('eWallet_password_button_bottom'), isBusy, onPress: submit }}
    >
      <AppImage source={PageImages.illustrationPasswordSuccess()} resizeMode="contain" style={styles.picture} />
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
