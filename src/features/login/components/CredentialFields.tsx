import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import { accountNameOf } from '@/config/mobile-number';
import { UXCam } from '@/platform/uxcam';
import { Input, type InputHandle } from '@/ui/inputs/Input';
import { Spacing } from '@/ui/tokens/design-tokens';

export interface Credentials {
  username: string;
  password: string;
}

/** The name to send. While it is typed, a number may still become an e-mail address. */
export const nameOf = ({ username }: Credentials): string => accountNameOf(username, marketFacts().callingCode);

/** The message key for credentials that are obviously invalid. */
export function faultOf({ username, password }: Credentials): string | undefined {
  if (!username) return 'register_form_empty_username';
  if (!password) return 'register_form_empty_password';
  return username.length < 2 ? 'register_form_empty_error' : undefined;
}

interface Props {
  value: Credentials;
  passwordError?: string;
  onChange(change: Partial<Credentials>): void;
  /** The keyboard's last key was pressed. */
  onSubmit(): void;
}

/** An account's name and password, masked in session recordings. */
export function CredentialFields({ value, passwordError, onChange, onSubmit }: Props) {
  const passwordField = useRef<InputHandle>(null);
  return (
    <View ref={UXCam.occludeSensitiveView} style={styles.fields}>
      <Input
        label={MessageCatalogue.getMessage('SIGN_UP_ACC_FIELD_LABEL') || I18n.translate('login_label_account')}
        value={value.username}
        onChange={(username) => onChange({ username })}
        isRequired
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        keyboardType="email-address"
        returnKeyType="next"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <Input
        ref={passwordField}
        label={I18n.translate('sign_up_password')}
        value={value.password}
        error={passwordError}
        onChange={(password) => onChange({ password })}
        isRequired
        password
        autoComplete="current-password"
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacing.smaller } });
