import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { Language } from '@/config/language/languages';
import { shownLanguage } from '@/config/language/shown-language';
import { marketFacts } from '@/config/market-facts';
import { languageChoice } from '@/features/market';
import { NavigationService } from '@/navigation/navigation-service';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { IconButton } from '@/ui/buttons/IconButton';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const shortNames: Record<Language['plain'], string> = {
  en: 'EN',
  zh_HK: '繁',
  zh_TW: '繁',
  zh_CN: '簡',
  th: 'TH',
  id: 'ID',
  vi: 'VN',
};

function LanguageSwitch() {
  const shortName = shortNames[shownLanguage()?.plain ?? 'en'];
  function open(): void {
    const choice = languageChoice();
    if (choice.languages.length === 0) return;
    NavigationService.navigate('Select_Regions_language', { ...choice, isFromSetting: false });
  }
  return (
    <Button
      kind="plain"
      icon={Images.icon_setting_lang()}
      label={shortName}
      aria-label={`${I18n.translate('splash_selectLanguage_title')}, ${shortName}`}
      inkColor={Palette.text}
      onPress={open}
      style={styles.language}
    />
  );
}

/** The buttons at the right end of the tab's top bar. */
export function BarButtons() {
  const market = useAppSelector(({ store }) => store.region);
  return (
    <>
      {marketFacts(market).hasLanguageSwitch && <LanguageSwitch />}
      <IconButton
        icon={Images.icon_setting_black()}
        label={I18n.translate('myAccount_setting_page_title')}
        testId={TestIds.setting}
        onPress={() => NavigationService.navigate('My-account|Setting')}
      />
    </>
  );
}

const styles = StyleSheet.create({ language: { paddingHorizontal: Spacing.smallest } });
