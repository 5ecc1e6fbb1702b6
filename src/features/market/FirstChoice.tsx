import { useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { countryOf, defaultLanguageCode } from '@/config/region-service';
import { fetchScreens } from '@/navigation/features';
import type { ParamsOf, ScreenNavigation } from '@/navigation/routes';
import { useAppSelector } from '@/store/use-app-selector';
import { BottomButton } from '@/ui/buttons/BottomButton';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { Images } from '@/ui/pictures/images';
import { PagePicture } from '@/ui/states/PagePicture';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { enterMarket } from './first-market';
import { firstStart } from './first-start';
import { chooseLanguage, languageChoice } from './languages';
import { ShopInPanel } from './ShopInPanel';

const { Select_Regions, Select_Regions_language } = FAScreenNameNPageTypes;

/** Sets the app up, and then opens the welcome. An update page may cover this screen: the welcome waits below it. */
function useFirstStart(navigation: ScreenNavigation): (languageCode: string) => Promise<void> {
  const [welcome, setWelcome] = useState<ParamsOf<'Welcome'>>();
  const isInFront = useIsInFront();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  useEffect(() => {
    if (welcome && isInFront) navigation.replace('Welcome', welcome);
  }, [welcome, isInFront, navigation]);

  return useOneAtATime(async (languageCode: string) => {
    await chooseLanguage(languageCode);
    setWelcome(await firstStart(() => isOpen.current));
  });
}

/** The suggested market and language, each with its list, and the button that starts the app. */
export function FirstChoice({ navigation }: { navigation: ScreenNavigation }) {
  const region = useAppSelector(({ store }) => store.region);
  const markets = useAppSelector(({ store }) => store.baseSites);
  const configs = useAppSelector(({ app }) => app.buConfigList);
  // For a stored language that the market does not have.
  const [pressedIndex, setPressedIndex] = useState(0);
  const { languages, selectedIndex } = languageChoice();
  const languageIndex = selectedIndex < 0 ? pressedIndex : selectedIndex;
  const language = languages[languageIndex];
  const start = useFirstStart(navigation);

  useEffect(() => {
    fetchScreens(Select_Regions, Select_Regions_language, 'Welcome');
  }, []);

  const showMarkets = () =>
    navigation.navigate(Select_Regions, {
      regions: markets,
      selectedIndex: markets.findIndex(({ uid }) => uid === region),
      onSelected: ({ uid }) => enterMarket(uid),
    });
  const showLanguages = () =>
    navigation.navigate(Select_Regions_language, {
      languages,
      selectedIndex: languageIndex,
      onSelectedLang: setPressedIndex,
    });

  const greeting = marketFacts(region).hasOwnGreeting ? configs[region]?.config?.splash : undefined;
  const name = markets.find(({ uid }) => uid === region)?.name;
  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <PagePicture uri={greeting?.bu_menu_image} own={Images.region_confirm_bg()} />
      <ShopInPanel
        market={{ name, count: markets.length, onPress: showMarkets }}
        language={{ name: language?.name, count: languages.length, onPress: showLanguages }}
      />
      {!!greeting?.text && (
        <CustomText role="heading" style={styles.greeting}>
          {greeting.text}
        </CustomText>
      )}
      <BottomButton
        label={I18n.translate('welcome_button_startNow')}
        onPress={() =>
          start(language ? `${language.isocode}-${countryOf(region)}` : defaultLanguageCode(configs, region))
        }
      />
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.aqua },
  greeting: {
    marginTop: zeplinSize(40),
    marginHorizontal: zeplinSize(32),
    fontFamily: Typography.fontFamily.bold,
    fontSize: Typography.zeplin.font26,
    lineHeight: zeplinSize(36),
    color: Colors.deepBlue,
    textAlign: 'center',
  },
});
