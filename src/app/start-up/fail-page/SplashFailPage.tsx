import { Component } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import { blockBack } from '@/navigation/block-back';
import {
  ALL_PAGE_FAIL_TYPE_NO_NETWORK,
  SPLASH_FAIL_PAGE_TYPE_API_ERROR,
  SPLASH_FAIL_PAGE_TYPE_FORCE_UPDATE,
  SPLASH_FAIL_PAGE_TYPE_MAINTENANCE,
  SPLASH_FAIL_PAGE_TYPE_NO_NETWORK,
  SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE,
} from '@/navigation/fail-page-types';
import type { ScreenProps } from '@/navigation/routes';
import type { NetworkError } from '@/network/network-error';
import { NetworkStatus } from '@/platform/connectivity';
import { openAddress } from '@/platform/open-address';
import { withShopChanges } from '@/session/use-shop-changes';
import { AppConfigActions } from '@/store/app-config/actions';
import type { RootState } from '@/store/root-reducer';
import { DockedButton } from '@/ui/buttons/DockedButton';
import { TopSafeArea } from '@/ui/layout/SafeArea';
import { AppImage } from '@/ui/media/AppImage';
import { AppLoadingB } from '@/ui/states/AnimatedLoading';
import { lazyComponent } from '@/ui/states/lazy-component';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { FailPageParams } from '../../navigation/routes';
import { AppStatusTypes, setAppStatus } from '../app-status';
import { checkMaintenance } from '../maintenance';
import { declineUpdate } from '../open-shop';
import { failPageContent } from './fail-page-content';
import { memberCard } from './member-card';
import { updateApp } from './update-app';

/** Only members need the code that draws QR codes; it is fetched while there is a connection. */
export const fetchMemberCard = () => import('./MemberCard');
const MemberCard = lazyComponent(fetchMemberCard, AppLoadingB);

/** Pages that close when the middleware answers again and says that the shop is open. */
const closedPages = [
  SPLASH_FAIL_PAGE_TYPE_NO_NETWORK,
  SPLASH_FAIL_PAGE_TYPE_API_ERROR,
  SPLASH_FAIL_PAGE_TYPE_MAINTENANCE,
];
const updatePages = [SPLASH_FAIL_PAGE_TYPE_FORCE_UPDATE, SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE];

const connector = connect(({ app }: RootState) => ({ maintenanceInfo: app.maintenanceInfo }), {
  getAppMsgList: AppConfigActions.getAppMsgList,
  getAppTranslation: AppConfigActions.getAppTranslation,
});

/** Either a screen, or an overlay that gets its parameters as props. */
type Props = Partial<ScreenProps<'SplashFailPage'> & FailPageParams> & ConnectedProps<typeof connector>;

/**
 * Shown in place of the app while it cannot go on. It is a route, and also an overlay while the connection is lost:
 * then it covers any fail page of the route, which shows again afterwards.
 */
class FailPage extends Component<Props, { isTrying: boolean }> {
  override state = { isTrying: false };
  subscriptions: (() => void)[] = [];

  get parameters(): FailPageParams & { pageType: string } {
    return { pageType: '', ...(this.props.route?.params ?? this.props) };
  }

  override componentDidMount(): void {
    InsiderTracker.sendEvent('splash_fail_page');
    const { navigation } = this.props;
    if (!navigation) return;
    const { pageType } = this.parameters;
    setAppStatus(closedPages.includes(pageType) ? AppStatusTypes.initing_maintenance : AppStatusTypes.initing);
    this.subscriptions.push(blockBack(navigation));
    if (pageType === SPLASH_FAIL_PAGE_TYPE_NO_NETWORK) {
      this.subscriptions.push(NetworkStatus.onChange((isConnected) => isConnected && this.tryAgain()));
    }
    if (updatePages.includes(pageType)) {
      this.props.getAppMsgList();
      this.props.getAppTranslation();
    }
  }

  override componentWillUnmount(): void {
    for (const end of this.subscriptions) end();
    this.subscriptions = [];
  }

  async tryAgain(): Promise<void> {
    if (this.state.isTrying) return;
    this.setState({ isTrying: true });
    // The overlay closes by itself when the device reports a connection.
    if (this.parameters.pageType !== ALL_PAGE_FAIL_TYPE_NO_NETWORK) await this.askAgain();
    else if (!(await NetworkStatus.checkAgain())) Toast.show(I18n.translate('splash_failPage_label_noConnection'));
    this.setState({ isTrying: false });
  }

  async askAgain(): Promise<void> {
    try {
      await checkMaintenance();
    } catch (error) {
      Dialogs.showApiError((error as Partial<NetworkError> | undefined)?.getMessage?.());
    }
  }

  onPress = (): void => {
    const { pageType } = this.parameters;
    const landing = pageType === SPLASH_FAIL_PAGE_TYPE_MAINTENANCE && this.props.maintenanceInfo?.landing;
    if (updatePages.includes(pageType)) updateApp(this.parameters);
    else if (landing) openAddress(landing);
    else this.tryAgain();
  };

  renderButtons(label: string) {
    const { pageType, optionalVersion } = this.parameters;
    if (pageType === SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE) {
      const decline = () => declineUpdate(optionalVersion);
      const other = { label: I18n.translate('splash_failPage_button_goToHome'), onPress: decline };
      return <DockedButton label={label} onPress={this.onPress} secondary={other} />;
    }
    if (!label) return null;
    return <DockedButton label={label} onPress={this.onPress} disabled={this.state.isTrying} />;
  }

  override render() {
    const content = failPageContent(this.parameters.pageType, this.props.maintenanceInfo);
    const card = memberCard();
    return (
      <View style={styles.page}>
        <StatusBar barStyle="dark-content" />
        <TopSafeArea />
        <ScrollView contentContainerStyle={styles.content}>
          <AppImage source={content.picture} style={card ? styles.smallPicture : styles.picture} resizeMode="contain" />
          <CustomText role="heading" style={styles.title}>
            {content.title}
          </CustomText>
          <CustomText style={styles.description}>{content.description}</CustomText>
          {card && <MemberCard {...card} />}
        </ScrollView>
        {this.renderButtons(content.button)}
      </View>
    );
  }
}

// An update page takes its texts from the backend's, which it loads.
export const SplashFailPage = connector(withShopChanges(FailPage));

const { zeplinSize } = Theme;
const line = { marginHorizontal: zeplinSize(32), textAlign: 'center' } as const;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: Spacing.base },
  picture: { width: zeplinSize(220), height: zeplinSize(176), marginBottom: Spacing.small },
  smallPicture: { width: zeplinSize(120), height: zeplinSize(96) },
  title: {
    ...line,
    marginTop: Spacing.small,
    fontSize: Typography.zeplin.font20,
    fontFamily: Typography.fontFamily.medium,
  },
  description: {
    ...line,
    marginTop: Spacing.smaller,
    marginBottom: Spacing.larger,
    fontSize: Typography.zeplin.font14,
    lineHeight: Typography.zeplin.font14 * 1.5,
    color: Colors.brownishGrey,
  },
});
