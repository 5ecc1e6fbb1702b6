import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { BiometricLink } from '@/session/biometric-link';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Switch } from '@/ui/inputs/Switch';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Spacing } from '@/ui/tokens/design-tokens';
import { chooseBiometric } from './biometric-choice';

const pages = [
  { label: 'myAccount_setting_profile', route: 'my_account_setting_myaccountdetail' },
  { label: 'myAccount_setting_change_password', route: 'ChangePassword' },
  { label: 'myAccount_setting_change_mobile', route: 'ChangeMobile' },
  { label: 'address_title', route: 'AddressPage' },
  { label: 'myAccount_setting_payment', route: 'PaymentDetails' },
] as const;

/** The settings of a member. */
export function PersonalSettings() {
  const logins = useAppSelector(MemberSession.getUserProfile)?.socialMediaLogins;
  const hasSensor = useAppSelector(({ biometric }) => biometric.supportBiometric);
  const usesBiometric = useAppSelector(BiometricLink.isInUse);
  const isLinked = (network: string) => logins?.some(({ type }) => type === network) ?? false;
  const connected = I18n.translate('myAccount_setting_apple_connected');
  return (
    <Card isList title={I18n.translate('myAccount_setting_personal_info')}>
      {pages.map(({ label, route }) => (
        <ListRow
          key={route}
          title={I18n.translate(label)}
          testId={`setting-${route}`}
          onPress={() => NavigationService.navigate(route)}
        />
      ))}
      {(BuConfigFlags.isFacebookSignInEnable() || isLinked('FACEBOOK')) && (
        <ListRow
          title="Facebook"
          value={isLinked('FACEBOOK') ? connected : undefined}
          onPress={() => NavigationService.navigate('FacebookSetting')}
        />
      )}
      {isLinked('APPLE') && <ListRow title="Apple" value={connected} />}
      {(hasSensor || usesBiometric) && (
        <Switch
          label={I18n.translate('myAccount_setting_biometric')}
          isOn={usesBiometric}
          onChange={chooseBiometric}
          style={styles.switch}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ switch: { minHeight: 52, paddingHorizontal: Spacing.base } });
