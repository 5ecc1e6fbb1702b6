import { Component } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { wasAnswered } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { countryOf, defaultLanguageCode } from '@/config/region-service';
import { fetchScreens } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import type { ParamsOf, ScreenProps } from '@/navigation/routes';
import { hasBiometry } from '@/platform/biometry';
import { deviceCountry } from '@/platform/device-languages';
import type { BaseSite } from '@/records/store';
import { withShopChanges } from '@/session/use-shop-changes';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { BiometricActions } from '@/store/biometric/actions';
import { currentStore, dispatch } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import { StoreActions } from '@/store/store/actions';
import { StoreSelectors } from '@/store/store-selectors';
import { underOverlay } from '@/store/under-overlay';
import { BottomButton } from '@/ui/buttons/BottomButton';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { PagePicture } from '@/ui/states/PagePicture';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { firstStart } from '../first-start';
import { indexOfLanguage, speak } from '../languages';
import { loadMarkets } from '../requests';
import { ShopInPanel } from '../ShopInPanel';

const { Select_Regions, Select_Regions_language } = FAScreenNameNPageTypes;

const connector = connect(
  ({ app, store }: RootState) => ({
    baseSites: store.baseSites,
    region: store.region,
    language: store.language,
    buConfigList: app.buConfigList,
  }),
  { setSupportBiometric: BiometricActions.setSupportBiometric, fetchBaseSites: StoreActions.fetchBaseSites },
);

type Props = ScreenProps<'RegionConfirm'> & ConnectedProps<typeof connector>;

interface State {
  status: 'loading' | 'ready' | 'failed';
  /** The backend failed, and not the connection. */
  isFault?: boolean;
  /** Used when the stored language does not belong to the market. */
  selectedLangIndex: number;
}

/** Stores a market together with its default language. */
function enter(marketId: string): Promise<void> {
  dispatch(StoreActions.setRegion(marketId));
  return speak(defaultLanguageCode(currentStore.state()?.app.buConfigList, marketId));
}

/** The first screen of a new shopper: where they buy, and in which language. */
class RegionConfirm extends Component<Props, State> {
  override state: State = { status: 'loading', selectedLangIndex: 0 };
  isShown = false;
  isStarting = false;
  /** Set once the app is ready for the market. */
  welcome?: ParamsOf<'Welcome'>;
  stopListening?: () => void;

  override componentDidMount(): void {
    this.isShown = true;
    this.stopListening = this.props.navigation.addListener('focus', () => this.goOn());
    this.load();
    hasBiometry().then((isSupported) => isSupported && this.props.setSupportBiometric(true));
  }

  override componentDidUpdate(previous: Props): void {
    const { language, fetchBaseSites } = this.props;
    // The markets are named in the language of their request.
    if (!this.isStarting && language !== previous.language) fetchBaseSites();
  }

  override componentWillUnmount(): void {
    this.isShown = false;
    this.stopListening?.();
  }

  load = async (): Promise<void> => {
    this.setState({ status: 'loading' });
    const requests = () =>
      Promise.allSettled([
        this.props.route.params?.skipBuConfig ||
          ask((onSuccess, onFailure) => AppConfigActions.getBuConfig({ onSuccess, onFailure })),
        loadMarkets(),
      ]);
    const answers = await underOverlay(requests);
    if (!this.isShown) return;
    // Data that an earlier attempt has stored is as good as an answer.
    const { app, store } = currentStore.state() as RootState;
    if (!store.baseSites?.length || !app.languages) {
      const isFault = answers.some((answer) => answer.status === 'rejected' && wasAnswered(answer.reason));
      return this.setState({ status: 'failed', isFault });
    }

    const wanted = store.region || `tvy${deviceCountry().toLowerCase()}`;
    if (!store.baseSites.some(({ uid }) => uid === wanted)) return this.askForMarket(store.baseSites);
    if (!store.region || !store.language) await enter(wanted);
    this.setState({ status: 'ready' });
    fetchScreens(Select_Regions, Select_Regions_language, 'Welcome');
  };

  /** The chain has no shop in the shopper's country: there is nothing to suggest. */
  askForMarket(regions: BaseSite[]): void {
    const onSelected = async ({ uid }: BaseSite) => {
      await enter(uid);
      NavigationService.replace('RegionConfirm', { skipBuConfig: true });
    };
    this.props.navigation.replace(Select_Regions, { regions, onSelected, hideBackButton: true });
  }

  get languages() {
    return StoreSelectors.getFilteredLanguageList(this.props.buConfigList, this.props.region);
  }

  get languageIndex(): number {
    const stored = indexOfLanguage(this.languages, this.props.language);
    return stored < 0 ? this.state.selectedLangIndex : stored;
  }

  showMarkets = (): void => {
    const { baseSites, region, navigation } = this.props;
    navigation.navigate(Select_Regions, {
      regions: baseSites,
      selectedIndex: baseSites.findIndex(({ uid }) => uid === region),
      onSelected: ({ uid }: BaseSite) => (uid === region ? undefined : enter(uid)),
    });
  };

  showLanguages = (): void => {
    this.props.navigation.navigate(Select_Regions_language, {
      languages: this.languages,
      selectedIndex: this.languageIndex,
      onSelectedLang: (selectedLangIndex: number) => this.setState({ selectedLangIndex }),
    });
  };

  start = async (): Promise<void> => {
    if (this.isStarting) return;
    this.isStarting = true;
    const { region, buConfigList } = this.props;
    const isocode = this.languages[this.languageIndex]?.isocode;
    await speak(isocode ? `${isocode}-${countryOf(region)}` : defaultLanguageCode(buConfigList, region));
    this.welcome = await firstStart(() => this.isShown);
    this.isStarting = this.welcome !== undefined;
    this.goOn();
  };

  /** An update page may cover this screen: the welcome waits until the shopper is back. */
  goOn(): void {
    const { navigation } = this.props;
    if (!this.isShown || !navigation.isFocused()) return;
    if (this.welcome) navigation.replace('Welcome', this.welcome);
  }

  override render() {
    const { status, isFault } = this.state;
    const { baseSites, region, buConfigList } = this.props;
    if (status === 'failed') return <LoadFailed hasPicture isFault={isFault} onRetry={this.load} />;
    if (status === 'loading') {
      const splash = marketFacts(region).hasOwnSplash ? Images.splash_tw_202311() : Images.splash_202311();
      return <AppImage source={splash} resizeMode="cover" style={styles.page} />;
    }
    const { languages } = this;
    const greeting = marketFacts(region).hasOwnGreeting ? buConfigList[region]?.config?.splash : undefined;
    const name = baseSites.find(({ uid }) => uid === region)?.name;
    return (
      <View style={styles.page}>
        <StatusBar barStyle="dark-content" />
        <PagePicture uri={greeting?.bu_menu_image} own={Images.region_confirm_bg()} />
        <ShopInPanel
          market={{ name, count: baseSites.length, onPress: this.showMarkets }}
          language={{ name: languages[this.languageIndex]?.name, count: languages.length, onPress: this.showLanguages }}
        />
        {!!greeting?.text && (
          <CustomText role="heading" style={styles.greeting}>
            {greeting.text}
          </CustomText>
        )}
        <BottomButton label={I18n.translate('welcome_button_startNow')} onPress={this.start} />
      </View>
    );
  }
}

export default connector(withShopChanges(RegionConfirm));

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
