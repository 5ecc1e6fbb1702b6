/*
 * Asks for the e-mail address that is missing from a Facebook sign-in, then opens an account with
 * it. The Facebook identity from the route params goes unchanged to `openAccountWithEmail`, and
 * `run` supplies the busy state that the page shows. A shopper who already has an account can go
 * to the linking page instead, which gets the same params and whatever address has been typed so
 * far.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { TermConditions } from '@/features/dynamic-form';
import { openAccountWithEmail, useSignIn } from '@/features/login';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import { Button } from '@/ui/buttons/Button';
import { Input } from '@/ui/inputs/Input';
import { Screen } from '@/ui/layout/Screen';
import { Spacing } from '@/ui/tokens/design-tokens';
import { StepIntro } from '../steps/StepIntro';

const isEmail = (text: string) => /^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(text);

/** Facebook has shared no e-mail address: the shopper enters one, or the account that they already have. */
export default function RegisterFB({ route, navigation }: ScreenProps<'RegisterFB'>) {
  // `identity` is what remains of the params: the access token and the Facebook user id. A param
  // added to this route would end up in it as well.
  const { screenName, rememberMe, ...identity } = route.params;
  const [email, setEmail] = useState('');
  // Holds the error back while the shopper is still typing for the first time. Leaving the field
  // with some text turns it on, and leaving it empty turns it off again.
  const [isChecked, setChecked] = useState(false);
  const { isBusy, run } = useSignIn();

  function next(): void {
    // Set before the check, so that pressing next on an untouched field shows the error instead of
    // doing nothing.
    setChecked(true);
    if (!isEmail(email)) return;
    Keyboard.dismiss();
    run(() => openAccountWithEmail({ rememberMe, params: { screenName } }, identity, email));
  }

  // While the sign-in runs, `onBack` does nothing, so the page stays until the request has ended.
  // The input is trimmed as it is stored, so a trailing space from the keyboard's suggestions does
  // not make the address invalid.
  return (
    <Screen
      testID="RegisterFB"
      title={I18n.translate('general_register')}
      onBack={() => isBusy || navigation.goBack()}
      button={{ label: I18n.translate('sign_up_button_next'), onPress: next, isBusy }}
    >
      <StepIntro heading={I18n.translate('sign_up_heading_email')} text={I18n.translate('register_accout_message')} />
      <View ref={UXCam.occludeSensitiveView} collapsable={false} style={styles.form}>
        <Input
          label={I18n.translate('register_label_email')}
          isRequired
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          returnKeyType="next"
          error={isChecked && !isEmail(email) ? I18n.translate('register_error_email') : undefined}
          onChange={(text) => setEmail(text.trim())}
          onEndEditing={(text) => setChecked(text !== '')}
          onSubmitEditing={next}
        />
        <TermConditions hideCheckBox />
        <Button
          kind="secondary"
          label={I18n.translate('sign_up_fbLogin_Linkup_Button')}
          onPress={() => NavigationService.push('join_now_register_link_facebook', { ...route.params, email })}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ form: { padding: Spacing.base, gap: Spacing.base } });
