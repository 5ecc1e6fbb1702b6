import { Component } from 'react';
import { BackHandler, Linking, Platform, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { I18n } from '@/config/i18n';
import {
  ALL_PAGE_FAIL_TYPE_NO_NETWORK,
  SPLASH_FAIL_PAGE_TYPE_API_ERROR,
  SPLASH_FAIL_PAGE_TYPE_MAINTENANCE,
  SPLASH_FAIL_PAGE_TYPE_NO_NETWORK,
} from '@/navigation/fail-page-types';
import { NetworkStatus } from '@/platform/connectivity';
import type { MaintenanceInfo } from '@/records/app-config';
import type { RootState } from '@/store/root-reducer';
import { AppImage } from '@/ui/AppImage';
import { BottomButton } from '@/ui/BottomButton';
import { CustomText } from '@/ui/CustomText';
import { Colors, Theme, Typography } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import { AppStatusTypes, appStatus, setAppStatus } from './app-status';
import { checkMaintenance } from './maintenance';

interface Parameters {
  pageType?: string;
  hideBottomButton?: boolean;
}

interface Props extends Parameters {
  route?: { params?: Parameters };
  maintenanceInfo?: MaintenanceInfo;
}

/** Pages that end when the middleware is reached again and says that the shop is open. */
const endsWithMaintenance = [
  SPLASH_FAIL_PAGE_TYPE_NO_NETWORK,
  SPLASH_FAIL_PAGE_TYPE_API_ERROR,
  SPLASH_FAIL_PAGE_TYPE_MAINTENANCE,
];

/** Stands in for the app while it cannot go on. A route, and also laid over the app while the connection is lost. */
class FailPage extends Component<Props, { isTrying: boolean }> {
  override state = { isTrying: false };
  subscriptions: (() => void)[] = [];

  get parameters(): Parameters {
    return this.props.route?.params ?? this.props;
  }

  override componentDidMount(): void {
    const { pageType = '' } = this.parameters;
    if (pageType === ALL_PAGE_FAIL_TYPE_NO_NETWORK) return;
    setAppStatus(endsWithMaintenance.includes(pageType) ? AppStatusTypes.initing_maintenance : AppStatusTypes.initing);
    // The only way back is that the shop opens again.
    if (Platform.OS !== 'web') {
      const back = BackHandler.addEventListener('hardwareBackPress', () => true);
      this.subscriptions.push(() => back.remove());
    }
    if (pageType === SPLASH_FAIL_PAGE_TYPE_NO_NETWORK) {
      this.subscriptions.push(NetworkStatus.onChange((isConnected) => isConnected && this.tryAgain()));
    }
  }

  override componentWillUnmount(): void {
    for (const end of this.subscriptions) end();
    this.subscriptions = [];
  }

  tryAgain = (): void => {
    if (this.state.isTrying) return;
    this.setState({ isTrying: true });
    checkMaintenance(() => this.setState({ isTrying: false }));
  };

  get content() {
    const { maintenanceInfo } = this.props;
    const { pageType } = this.parameters;
    if (pageType === SPLASH_FAIL_PAGE_TYPE_NO_NETWORK || pageType === ALL_PAGE_FAIL_TYPE_NO_NETWORK) {
      return {
        picture: Images.icon_splash_no_network(),
        title: I18n.translate('splash_failPage_label_noConnection'),
        description: I18n.translate('splash_failPage_label_noConnectionDesc'),
      };
    }
    return {
      picture: Images.icon_splash_maintenance(),
      title: maintenanceInfo?.heading || I18n.translate('splash_failPage_label_underMaintenance'),
      description: maintenanceInfo?.message || I18n.translate('splash_failPage_label_underMaintenanceDesc'),
    };
  }

  get button(): { label: string; onPress: () => void } | undefined {
    const { maintenanceInfo } = this.props;
    const { pageType, hideBottomButton } = this.parameters;
    if (pageType === SPLASH_FAIL_PAGE_TYPE_MAINTENANCE && maintenanceInfo?.landing) {
      const { landing, buttonText } = maintenanceInfo;
      const label = buttonText || I18n.translate('splash_failPage_button_shopOnWebsite');
      return { label, onPress: () => Linking.openURL(landing).catch(() => undefined) };
    }
    // Before the shop was ever reached there is nothing to go back to, so a new try is always offered.
    if (hideBottomButton && appStatus !== AppStatusTypes.initing_maintenance) return undefined;
    return { label: I18n.translate('splash_failPage_button_connectAgain'), onPress: this.tryAgain };
  }

  override render() {
    const { picture, title, description } = this.content;
    const { button } = this;
    return (
      <View style={styles.page}>
        <View style={styles.content}>
          <AppImage source={picture} style={styles.picture} resizeMode="contain" />
          <CustomText role="heading" style={styles.title}>
            {title}
          </CustomText>
          <CustomText style={styles.description}>{description}</CustomText>
        </View>
        {button && <BottomButton label={button.label} onPress={button.onPress} disabled={this.state.isTrying} />}
      </View>
    );
  }
}

export const SplashFailPage = connect(({ app }: RootState) => ({ maintenanceInfo: app.maintenanceInfo }))(FailPage);

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background.white },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: zeplinSize(32) },
  picture: { width: zeplinSize(220), height: zeplinSize(180) },
  title: {
    marginTop: zeplinSize(24),
    fontSize: Typography.zeplin.font20,
    fontFamily: Typography.fontFamily.medium,
    textAlign: 'center',
  },
  description: {
    marginTop: zeplinSize(12),
    fontSize: Typography.zeplin.font14,
    lineHeight: Typography.zeplin.font14 * 1.5,
    color: Colors.brownishGrey,
    textAlign: 'center',
  },
});
