import { useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { languageChoice } from '@/features/market';
import { NavigationService } from '@/navigation/navigation-service';
import { appVersion } from '@/platform/app-info';
import { remoteConfig } from '@/platform/remote-config';
import { useAppSelector } from '@/store/use-app-selector';
import { type VersionLook, VersionRow } from '@/ui/inputs/RadioRows';
import { Switch } from '@/ui/inputs/Switch';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Spacing } from '@/ui/tokens/design-tokens';
import { choosePush, receivesPush } from './push-choice';

/** The shop sends no push messages to browsers. */
const hasPush = Platform.OS !== 'web';
const VERSION_COLOR = '#9b9b9b';

async function fetchVersionLook(): Promise<VersionLook> {
  remoteConfig.setDefaults({
    setting_version_fontbold: false,
    setting_version_fontcolor: VERSION_COLOR,
    setting_version_hide: false,
  });
  await remoteConfig.fetchAndActivate().catch(() => undefined);
  return {
    isVersionFontBold: remoteConfig.getBoolean('setting_version_fontbold'),
    isVersionFontColor: remoteConfig.getString('setting_version_fontcolor') || VERSION_COLOR,
    isVersionFontHide: remoteConfig.getBoolean('setting_version_hide'),
  };
}

function PushSwitch() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => void receivesPush().then(setIsOn), []);

  async function choose(isWanted: boolean): Promise<void> {
    const receives = await choosePush(isWanted);
    setIsOn(receives);
    if (isWanted && !receives) Dialogs.showLocal('myAccount_setting_notification_refused');
  }
  return (
    <Switch
      label={I18n.translate('myAccount_setting_notification')}
      description={hasPush ? undefined : I18n.translate('myAccount_setting_notification_phoneOnly')}
      disabled={!hasPush}
      isOn={isOn}
      onChange={choose}
      style={styles.switch}
    />
  );
}

/** The settings of the app, for guests too. */
export function OtherSettings() {
  const site = useAppSelector(({ store }) => store.baseSites?.find(({ uid }) => uid === store.region));
  const [versionLook, setVersionLook] = useState<VersionLook>({ isVersionFontColor: VERSION_COLOR });
  useEffect(() => void fetchVersionLook().then(setVersionLook), []);

  const choice = languageChoice();
  const openLanguages = () => NavigationService.navigate('Select_Regions_language', { ...choice, isFromSetting: true });
  return (
    <Card isList title={I18n.translate('myAccount_setting_other')}>
      <PushSwitch />
      <ListRow
        title={I18n.translate('splash_selectLanguage_title')}
        value={choice.languages[choice.selectedIndex]?.name ?? site?.defaultLanguage?.name}
        testId="setting-language"
        onPress={choice.languages.length > 0 ? openLanguages : undefined}
      />
      <ListRow
        title={I18n.translate('myAccount_setting_store')}
        value={site?.name}
        testId="setting-market"
        onPress={() => NavigationService.navigate('SettingStore')}
      />
      {!versionLook.isVersionFontHide && (
        <VersionRow
          row={{ display: I18n.translate('myAccount_setting_version'), selectedDisplay: appVersion() }}
          {...versionLook}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ switch: { minHeight: 52, paddingHorizontal: Spacing.base } });
