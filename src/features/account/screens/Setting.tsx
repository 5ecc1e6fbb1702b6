import { useEffect } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { StoreActions } from '@/store/store/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/layout/Screen';
import { TestIds } from '@/ui/test-ids';
import { Palette } from '@/ui/tokens/design-tokens';
import { OtherSettings } from '../settings/OtherSettings';
import { PersonalSettings } from '../settings/PersonalSettings';
import { renewPushRegistration } from '../settings/push-choice';
import { signOut } from '../sign-out';

const offersDeletion = Platform.OS === 'ios' || Platform.OS === 'web';

const openDeletion = () =>
  NavigationService.navigate(
    BuConfigFlags.isAccountDeletionQuestion() ? 'DeleteAccountPage' : 'DeleteAccountStepTwoPage',
  );

/** The settings of the member and of the app, and the sign-out. */
export default function Setting({ route }: ScreenProps<'My-account|Setting'>) {
  const { isChangeLanguage, popBack = 0 } = route.params ?? {};
  const isLogin = useAppSelector(MemberSession.isLogin);
  const deletionLabel = MessageCatalogue.getMessage('ACCOUNT_DELETE_SETTING_TITLE');
  const request = useOneRequest();

  useEffect(() => {
    FaEventLog.sendFAEventLog(FaEventName.SETTINGS);
    // Loads the market's name in the current language. The page does not wait for it.
    ask((onSuccess, onFailure) => StoreActions.fetchBaseSites({ onSuccess, onFailure })).catch(() => undefined);
  }, []);
  useEffect(() => {
    if (isChangeLanguage) renewPushRegistration();
  }, [isChangeLanguage]);

  const goBack = () =>
    popBack > 0 ? NavigationService.pop(popBack) : NavigationService.navigate('Main', { screen: 'Account' });

  return (
    <Screen
      testID="Setting"
      title={I18n.translate('myAccount_setting_page_title')}
      onBack={goBack}
      ground="page"
      isPadded
    >
      {isLogin && <PersonalSettings />}
      <OtherSettings />
      {isLogin && (
        <Button
          kind="secondary"
          label={I18n.translate('myAccount_setting_btn_logout')}
          testId={TestIds.btnLogout}
          onPress={() => request(signOut, () => Dialogs.showLocal('myAccount_setting_logout_failed'))}
        />
      )}
      {isLogin && offersDeletion && BuConfigFlags.isAccountDeletion() && deletionLabel !== '' && (
        <Button
          kind="plain"
          label={deletionLabel}
          inkColor={Palette.textSecondary}
          labelStyle={styles.underlined}
          onPress={openDeletion}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ underlined: { textDecorationLine: 'underline' } });
