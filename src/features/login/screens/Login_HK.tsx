import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { FormView } from '@/features/dynamic-form';
import type { ScreenProps } from '@/navigation/routes';
import { AppConfigActions } from '@/store/app-config/actions';
import { dispatch } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { TestIds } from '@/ui/test-ids';
import { recogniseForSignIn } from '../biometric/biometric-sign-in';
import { showSignInFailure } from '../chain/failures';
import { onPointroveBiometricLogin } from '../chain/loyalty-sign-in';
import { BiometricButton } from '../components/BiometricButton';
import { SignInChoices } from '../components/SignInChoices';
import { SignInGreeting } from '../components/SignInGreeting';
import { useLoyaltyLogin } from '../loyalty-login/use-loyalty-login';

/** Hong Kong's sign-in, through its loyalty programme: by a server-defined form, or by face or finger. */
export default function Login_HK({ route, navigation }: ScreenProps<'Login_HK'>) {
  const [rememberMe, setRememberMe] = useState(true);
  // A linked phone is enough here, even if the member has since switched the feature off.
  const hasBiometric = useAppSelector(
    ({ biometric, store }) => biometric.supportBiometric && Boolean(biometric.deviceToken[store.region ?? '']),
  );
  const request = { ...route.params, rememberMe };
  const { form, signIn: signInByPassword, isBusy, run } = useLoyaltyLogin(request);

  const signInByBiometric = () =>
    run(async () => {
      const failure = (await recogniseForSignIn()) && (await onPointroveBiometricLogin(request));
      if (failure) showSignInFailure(failure);
    });

  const onOpen = useEffectEvent(() => {
    InsiderTracker.sendEvent(InsiderStringKey.loginPageView);
    dispatch(AppConfigActions.passWaitingRoom('loyalty sign-in', () => undefined));
    if (hasBiometric) signInByBiometric();
  });
  useEffect(() => onOpen(), []);

  return (
    <Screen
      testID="Login_HK"
      title={I18n.translate('login')}
      onBack={() => isBusy || navigation.goBack()}
      isPadded
      button={{ label: I18n.translate('login'), onPress: signInByPassword, isBusy, testId: TestIds.buttonLogin }}
    >
      <SignInGreeting hint={I18n.translate('login_label_how_loyalty')} />
      <FormView form={form} onSubmit={signInByPassword} style={styles.form} />
      <SignInChoices rememberMe={rememberMe} onChange={setRememberMe} />
      {hasBiometric && <BiometricButton onPress={signInByBiometric} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: 0, paddingVertical: 0 },
});
