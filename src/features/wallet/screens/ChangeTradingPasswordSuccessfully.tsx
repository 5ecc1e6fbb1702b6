import { View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { UXCam } from '@/platform/uxcam';
import { MemberSession } from '@/session/member-session';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';
import { useLoad } from '@/ui/states/page-load';

/** Shows the recipient of the mail for resetting a forgotten transaction password. */
export default function ChangeTradingPasswordSuccessfully() {
  const { data: email } = useLoad(MemberSession.getUserEmail);
  return (
    <Screen
      title={I18n.translate('tolvaryPay_password_title')}
      button={{
        label: I18n.translate('eWallet_changePWsuccess_button_home'),
        onPress: () => NavigationService.navigate('Main', { screen: 'Home' }),
      }}
    >
      <View ref={UXCam.occludeSensitiveView} style={{ flexGrow: 1 }}>
        <EmptyState
          picture={PageImages.illustrationPasswordSuccess()}
          title={I18n.translate('eWallet_changePWsuccess_label_resetPW')}
          text={[I18n.translate('eWallet_changePWsuccess_label_sendEmail'), email].filter(Boolean).join('\n')}
        />
      </View>
    </Screen>
  );
}
