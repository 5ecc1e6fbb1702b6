import { Component } from 'react';
import { type ConnectedProps, connect } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import { registerPushToken } from '@/config/push-registration';
import { defaultLanguageCode } from '@/config/region-service';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { LoginActions } from '@/store/login/actions';
import type { RootState } from '@/store/root-reducer';
import { StoreActions } from '@/store/store/actions';
import { PageLoad } from '@/ui/states/page-load';
import { ChoicePage } from '../ChoicePage';
import { speak } from '../languages';
import { initialiseApp, loadAppConfig, loadMarkets } from '../requests';
import { whileLoading } from '../while-loading';

const connector = connect(
  ({ app, store }: RootState) => ({ region: store.region, baseSites: store.baseSites, buConfigList: app.buConfigList }),
  { clearUserAllInfo: LoginActions.clearUserAllInfo, setRegion: StoreActions.setRegion },
);

type Props = ScreenProps<'SettingStore'> & ConnectedProps<typeof connector>;

/** Moves the app to another market, in that market's default language, until the next start. */
class Store extends Component<Props, { chosenId: string }> {
  override state = { chosenId: this.props.region };
  isSwitching = false;
  /** Without an answer the markets that are known are offered. */
  load = new PageLoad(this, () =>
    loadMarkets().catch((failure) => (this.props.baseSites?.length ? undefined : Promise.reject(failure))),
  );

  override componentDidMount(): void {
    this.load.reload();
  }

  override componentWillUnmount(): void {
    this.load.cancel();
  }

  switchMarket = async (): Promise<void> => {
    if (this.isSwitching) return;
    this.isSwitching = true;
    const { chosenId } = this.state;
    const { region, buConfigList, navigation } = this.props;
    const isSwitched = await whileLoading(async () => {
      this.props.clearUserAllInfo({ isSwitchingStore: true, baseSiteId: region });
      this.props.setRegion(chosenId);
      await Promise.all([speak(defaultLanguageCode(buConfigList, chosenId)), loadAppConfig()]);
      this.forceUpdate();
      await initialiseApp({ isChangingStore: true });
    });
    this.isSwitching = false;
    if (!isSwitched || !navigation.isFocused()) return;
    registerPushToken();
    NavigationService.reset({ index: 0, routes: [{ name: 'Main' }] });
  };

  override render() {
    const { baseSites = [] } = this.props;
    return (
      <ChoicePage
        title={I18n.translate('myAccount_setting_store')}
        load={this.load}
        rows={baseSites.map(({ uid, name, promotionalMessage }) => ({
          id: uid,
          display: name,
          message: promotionalMessage,
        }))}
        chosenId={baseSites.find(({ uid }) => uid === this.state.chosenId)?.uid}
        onChoose={(chosenId) => this.setState({ chosenId })}
        button={{ label: I18n.translate('general_done'), onPress: this.switchMarket }}
      />
    );
  }
}

export default connector(Store);
