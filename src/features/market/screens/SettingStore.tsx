import { Component } from 'react';
import { type ConnectedProps, connect } from 'react-redux';
import { confirm } from '@/alerts/confirm';
import { I18n } from '@/config/language/i18n';
import { registerPushToken } from '@/config/push-registration';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { withShopChanges } from '@/session/use-shop-changes';
import { LoginActions } from '@/store/login/actions';
import type { RootState } from '@/store/root-reducer';
import { StoreActions } from '@/store/store/actions';
import { PageLoad } from '@/ui/states/page-load';
import { ChoicePage } from '../ChoicePage';
import { languageIn, speak } from '../languages';
import { initialiseApp, loadAppConfig, loadMarkets } from '../requests';
import { withLoadingOverlay } from '../with-loading-overlay';

const connector = connect(
  ({ store, user }: RootState) => ({ region: store.region, baseSites: store.baseSites, sessions: user.user }),
  { clearUserAllInfo: LoginActions.clearUserAllInfo, setRegion: StoreActions.setRegion },
);

type Props = ScreenProps<'SettingStore'> & ConnectedProps<typeof connector>;

/** A market that is stored already but could not be set up. Another language opens this page anew, so it cannot know. */
let unfinished: string | undefined;

/** Moves the app to another market until the next start. */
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

  /** Says what else changes with the market. If nothing does, there is nothing to ask. */
  async agrees(language?: string): Promise<boolean> {
    const { region, sessions, baseSites = [] } = this.props;
    const { chosenId } = this.state;
    const consequences = [
      sessions[region] && !sessions[chosenId] && I18n.translate('market_change_signsOut'),
      language && I18n.translate('market_change_speaks', { R1: language }),
    ].filter(Boolean);
    if (consequences.length === 0) return true;
    return confirm({
      title: I18n.translate('market_change_title', { R1: baseSites.find(({ uid }) => uid === chosenId)?.name ?? '' }),
      message: consequences.join('\n'),
      no: I18n.translate('general_cancel'),
      yes: I18n.translate('market_change_yes'),
    });
  }

  finish = async (): Promise<void> => {
    if (this.isSwitching) return;
    this.isSwitching = true;
    const { chosenId } = this.state;
    const language = languageIn(chosenId);
    if (chosenId === this.props.region && chosenId !== unfinished) this.props.navigation.goBack();
    else if (await this.agrees(language.name)) await this.switchMarket(chosenId, language.code);
    this.isSwitching = false;
  };

  async switchMarket(chosenId: string, language: string): Promise<void> {
    const { region, navigation } = this.props;
    const isSwitched = await withLoadingOverlay(async () => {
      this.props.clearUserAllInfo({ isSwitchingStore: true, baseSiteId: region });
      this.props.setRegion(chosenId);
      await Promise.all([speak(language), loadAppConfig()]);
      await initialiseApp({ isChangingStore: true });
    });
    unfinished = isSwitched ? undefined : chosenId;
    if (!isSwitched || !navigation.isFocused()) return;
    registerPushToken();
    NavigationService.reset({ index: 0, routes: [{ name: 'Main' }] });
  }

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
        button={{ label: I18n.translate('general_done'), onPress: this.finish }}
      />
    );
  }
}

export default connector(withShopChanges(Store));
