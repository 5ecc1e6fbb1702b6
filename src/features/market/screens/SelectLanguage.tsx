import { useEffect, useState } from 'react';
import { FirstLaunch } from '@/config/first-launch';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import type { ScreenProps } from '@/navigation/routes';
import type { LanguageRecord } from '@/records/app-config';
import { useShopChanges } from '@/session/use-shop-changes';
import { AppConfigActions } from '@/store/app-config/actions';
import { dispatch } from '@/store/current-store';
import { StoreActions } from '@/store/store/actions';
import { underOverlay } from '@/store/under-overlay';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { ChoicePage } from '../ChoicePage';
import { changeLanguage, chooseFirstLanguage } from '../change-language';
import { languageChoice } from '../languages';
import { loadMarkets } from '../requests';

/** Only the languages that the market offers. */
function rowsOf(languages: LanguageRecord[]) {
  const offered = languageChoice().languages.map(({ isocode }) => isocode);
  return languages
    .filter(({ isocode }) => offered.includes(isocode))
    .map(({ isocode, name }) => ({ id: isocode, display: name }));
}

/** The market's languages. After a change every screen is rendered again. */
export default function SelectLanguage({ navigation, route: { params } }: ScreenProps<'Select_Regions_language'>) {
  const { languages, isFromSetting, onSelectedLang } = params;
  useShopChanges();
  const [selectedIndex, setSelectedIndex] = useState(params.selectedIndex);
  // Fixed when the page opens, so that no row moves when the configuration is reloaded.
  const [rows] = useState(() => rowsOf(languages));
  const isocode = languages[selectedIndex]?.isocode;

  useEffect(() => {
    if (!isFromSetting) return;
    // For the settings and the next choice: this page shows what it was given.
    underOverlay(loadMarkets).catch((failure) => navigation.isFocused() && showFailure(failure));
    dispatch(StoreActions.fetchLanguages());
    dispatch(AppConfigActions.getBuConfig());
  }, [isFromSetting, navigation]);

  function choose(id: string) {
    const index = languages.findIndex((language) => language.isocode === id);
    onSelectedLang?.(index);
    setSelectedIndex(index);
  }

  const confirm = useOneAtATime(async () => {
    if (!isocode) return;
    if (await FirstLaunch.isDone()) return changeLanguage(isocode, isFromSetting);
    await chooseFirstLanguage(isocode);
    if (navigation.isFocused()) navigation.goBack();
  });

  return (
    <ChoicePage
      title={I18n.translate('splash_selectLanguage_title')}
      rows={rows}
      chosenId={isocode}
      onChoose={choose}
      button={{ label: I18n.translate('common_confirm_upper'), onPress: confirm }}
    />
  );
}
