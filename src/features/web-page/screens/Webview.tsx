import { Component, createRef } from 'react';
import { BackHandler, Platform, StyleSheet } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { LinkAttribution } from '@/analytics/link-attribution';
import { AppConfigHelper } from '@/config/app-config-helper';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { DeepLink } from '@/navigation/deep-link';
import { appScheme } from '@/navigation/link-prefixes';
import { NavigationService } from '@/navigation/navigation-service';
import { isWebAddress, withoutPromotionQuery } from '@/navigation/parse-link';
import type { ScreenProps } from '@/navigation/routes';
import { downloadDocument } from '@/platform/download';
import { openAddress } from '@/platform/open-address';
import type { WebViewHandle, WebViewProps } from '@/platform/web-view';
import { Screen } from '@/ui/layout/Screen';
import { AppWebView } from '@/ui/media/AppWebView';
import { WebviewWhiteList } from '@/ui/media/webview-white-list';
import { Images } from '@/ui/pictures/images';
import { AnimatedLoading } from '@/ui/states/AnimatedLoading';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing, TextStyles } from '@/ui/tokens/design-tokens';
import { chosenStore, deliverToStore } from '../chosen-store';
import { foreignHost } from '../leave-app';
import { addProductInterest, addToCart, addToWishList, pageScript, readMessage } from '../page-messages';
import type { WebviewParams } from '../routes';

type Props = ScreenProps<'Webview'>;

interface State {
  /** The page's own title. */
  pageTitle: string;
  /** Of a page that is not the chain's own, whatever its title says. A browser may only know that it is another site. */
  host?: string;
  canGoBack: boolean;
  /** Nothing is shown before the market's white list was checked. */
  view: 'none' | 'loading' | 'page' | 'failed' | 'refused';
}

type Report = Parameters<NonNullable<WebViewProps['onNavigationStateChange']>>[0];
type Request = Parameters<NonNullable<WebViewProps['onShouldStartLoadWithRequest']>>[0];

const receiptMark = 'DownloadAllImage?number=';
const receiptName = 'DigitalReceipt.pdf';

/** A web page inside the app. Products and promotions that are pressed in it open on the app's own screens. */
class WebPage extends Component<Props, State> {
  override state: State = { pageTitle: '', host: foreignHost(this.params.url), canGoBack: false, view: 'none' };
  page = createRef<WebViewHandle>();
  stopListening: (() => void)[] = [];
  /** A screen of the app has opened, or is just opening, an address of this page. */
  isOnDeeplinkHandler = false;
  /** What to do when the shopper returns from that screen. */
  onReturn: 'stay' | 'stepBack' | 'close' = 'stay';
  isFoundStoreData = false;

  get params(): WebviewParams {
    return this.props.route.params;
  }

  override componentDidMount(): void {
    const { url, html, fromBeautyProfileModule, pushFromCapsule } = this.params;
    this.stopListening = [this.props.navigation.addListener('focus', this._onFocus)];
    if (Platform.OS === 'android') {
      const backPress = BackHandler.addEventListener('hardwareBackPress', this.handleBackButton);
      this.stopListening.push(() => backPress.remove());
    }
    if (fromBeautyProfileModule || pushFromCapsule) {
      const eventLabel = fromBeautyProfileModule ? 'BeautyProfile_first_HomeBanner' : 'BeautyProfile_first';
      FaEventLog.sendFAEventLog(FaEventName.BP_SEASONAL, { eventLabel });
    }
    const answer = html ? true : WebviewWhiteList.checkIsIncludeWhiteList(url ?? '', this.openOutside);
    if (answer !== false) this.setState({ view: answer ? 'loading' : 'refused' });
  }

  override componentWillUnmount(): void {
    for (const stop of this.stopListening) stop();
  }

  /** A page that the market does not allow in the app opens in the browser, if there is one. */
  openOutside = async (url: string): Promise<void> => {
    if (await openAddress(url)) NavigationService.goBack();
    else this.setState({ view: 'refused' });
  };

  _onFocus = (): void => {
    const then = this.onReturn;
    this.onReturn = 'stay';
    this.isOnDeeplinkHandler = false;
    if (then === 'close') NavigationService.goBack();
    // The page that opened the other screen is not shown again.
    if (then === 'stepBack') this.page.current?.goBack();
  };

  _onPressBack = (): void => {
    const { url, forceBackToFirstPage, onBackCallback } = this.params;
    const { canGoBack } = this.state;
    if (canGoBack && !forceBackToFirstPage) {
      this.page.current?.goBack();
      return;
    }
    NavigationService.goBack();
    if (!forceBackToFirstPage) onBackCallback?.();
    else if (canGoBack && url) {
      const title = I18n.translate('myAccount_control_button_faq');
      NavigationService.push('Webview', { url, title, forceBackToFirstPage });
    }
  };

  /** Android's own button steps back in the page too, as the browser's does. Returns whether it did. */
  handleBackButton = (): boolean => {
    const isInPage = this.state.canGoBack && this.props.navigation.isFocused();
    if (isInPage) this._onPressBack();
    return isInPage;
  };

  /** Whether the page may go to an address. */
  _onShouldStartLoadWithRequest = ({ url }: Request): boolean => {
    if (url && !/^(https?:\/\/|about:(blank|srcdoc))/i.test(url)) {
      if (url.startsWith(appScheme)) this.followLink(url);
      else openAddress(url);
      return false;
    }
    if (WebviewWhiteList.checkIsIncludeSchemaWhiteList(url)) return false;
    // iPhones show it within the page.
    if (Platform.OS !== 'ios' && url.includes(receiptMark)) {
      this.downloadReceipt(url);
      return false;
    }
    return true;
  };

  async downloadReceipt(url: string): Promise<void> {
    const headers = { 'User-Agent': BuConfigFlags.getUserAgent() };
    if (!(await downloadDocument(url, receiptName, 'application/pdf', headers))) Dialogs.showApiError();
  }

  _onNavigationStateChange = ({ url, title, canGoBack, loading }: Report): void => {
    const address = url === 'about:blank' ? (this.params.url ?? '') : url;
    const isUnknown = !url && !loading;
    const host = isUnknown ? I18n.translate('webPage_label_otherSite') : foreignHost(address);
    this.setState({ canGoBack, host });
    // Another site's page must not stand under the title of ours.
    if (host && !title) this.setState({ pageTitle: '' });
    if (address.includes('file://')) return;
    if (title && !/^(https?|about):/.test(title)) this.setState({ pageTitle: title });
    if (this.isOnDeeplinkHandler) return;
    if (DeepLink.webHandler.some((mark) => address.includes(mark))) this.handOver(address);
    this.takeStore(address);
  };

  async handOver(address: string): Promise<void> {
    if (AppConfigHelper.isAvailableDomain(address)) LinkAttribution.collectUTM_ecid(address);
    const isTaken = await this.followLink(withoutPromotionQuery(address));
    if (isTaken && !this.props.navigation.isFocused()) {
      this.onReturn = address === this.params.url ? 'close' : 'stepBack';
    }
  }

  /** Events keep arriving while the router works: the flag is set before it starts, so that nothing opens twice. */
  async followLink(link: string): Promise<boolean> {
    if (this.isOnDeeplinkHandler) return false;
    this.isOnDeeplinkHandler = true;
    // Another site's page may follow links without a press.
    const isFromOutside = Boolean(this.state.host);
    const { isDeeplink } = await DeepLink.follow(link, {
      title: this.params.title,
      isFromWebView: true,
      isFromOutside,
    });
    // Some links open the browser: then this page stays in front and continues.
    this.isOnDeeplinkHandler = isDeeplink && !this.props.navigation.isFocused();
    return isDeeplink;
  }

  takeStore(address: string): void {
    const storeId = chosenStore(address);
    if (!storeId || !this.params.cartId || this.isFoundStoreData) return;
    this.isFoundStoreData = true;
    deliverToStore(storeId, this.params, () => {
      this.isFoundStoreData = false;
    });
  }

  _onMessage: WebViewProps['onMessage'] = ({ nativeEvent }) => {
    const message = readMessage(nativeEvent.data);
    // Only pages of the chain may add to the shopper's bag. A blank page belongs to nobody: any site can write into
    // one.
    if (!message || !isWebAddress(nativeEvent.url) || !AppConfigHelper.isAvailableDomain(nativeEvent.url)) return;
    const { kind, code, qty = 1, address } = message;
    if (kind === 'request' && address) this.followLink(address);
    if (!code) return;
    if (kind === 'addToCart') addToCart(code, qty);
    if (kind === 'addToWishList') addToWishList(code);
    if (kind === 'addProductInterest') addProductInterest(code);
  };

  renderPage() {
    const { url = '', html, title, useJsCode, webViewStyle } = this.params;
    const { pageTitle, host, view } = this.state;
    if (view === 'none') return null;
    if (view === 'refused') {
      const text = I18n.translate('webPage_label_notAvailable');
      return <EmptyState text={text} picture={Images.icon_splash_maintenance()} />;
    }
    if (view === 'failed') return <LoadFailed hasPicture onRetry={() => this.setState({ view: 'loading' })} />;
    return (
      <AppWebView
        ref={this.page}
        aria-label={title || pageTitle || host}
        source={html ? { html } : { uri: url }}
        originWhitelist={['*']}
        injectedJavaScript={useJsCode === false ? undefined : pageScript}
        onShouldStartLoadWithRequest={this._onShouldStartLoadWithRequest}
        onNavigationStateChange={this._onNavigationStateChange}
        onMessage={this._onMessage}
        onLoad={() => this.setState({ view: 'page' })}
        onError={() => this.setState({ view: 'failed', canGoBack: false })}
        style={[styles.web, webViewStyle]}
      />
    );
  }

  override render() {
    const { title, appBarbgColor } = this.params;
    const { pageTitle, host, view } = this.state;
    const heading = title || pageTitle || host || '';
    const hasHostLine = host && host !== heading;
    return (
      <Screen
        title={heading}
        onBack={this._onPressBack}
        appBar={{ ...(appBarbgColor && { bgColor: appBarbgColor }), ...(hasHostLine && { showLine: false }) }}
        header={
          hasHostLine && <CustomText style={[styles.host, { backgroundColor: appBarbgColor }]}>{host}</CustomText>
        }
        scrolls={false}
      >
        {this.renderPage()}
        {view === 'loading' && <AnimatedLoading style={styles.loading} />}
      </Screen>
    );
  }
}

/** Another address on the same screen counts as another page. */
export default function Webview(props: Props) {
  return <WebPage key={props.route.params.url} {...props} />;
}

const styles = StyleSheet.create({
  web: { flex: 1, backgroundColor: Colors.background.white },
  host: {
    ...TextStyles.caption,
    // Never cut off: what matters of a host is its end.
    padding: Spacing.smaller,
    paddingTop: 0,
    textAlign: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Palette.divider,
  },
  loading: { position: 'absolute', inset: 0, width: 'auto', height: 'auto' },
});
