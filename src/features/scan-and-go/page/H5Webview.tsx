import { Platform, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { AppWebView } from '@/ui/media/AppWebView';
import { Palette } from '@/ui/tokens/design-tokens';
import type { PageBridge } from './page-bridge';
import { WEBVIEW_INJECTED } from './protocol';

/** Otherwise the phone would pass "sag://" to the system. */
const everyOrigin = ['*'];

interface Props {
  webviewUri: string;
  bridge: PageBridge;
  onError: () => void;
}

/** Shows the Scan and Go pages and passes all their events to the bridge. */
export const H5Webview = ({ webviewUri, bridge, onError }: Props) => (
  <AppWebView
    // Changing a frame's address leaves an entry in the browser's history.
    key={Platform.OS === 'web' ? webviewUri : undefined}
    ref={(view) => {
      bridge.view = view;
    }}
    testID="scan-and-go-page"
    aria-label={I18n.translate('scanAndGo_label_title')}
    source={{ uri: webviewUri }}
    originWhitelist={everyOrigin}
    injectedJavaScript={WEBVIEW_INJECTED}
    scalesPageToFit={false}
    cacheEnabled={false}
    androidLayerType="software"
    startInLoadingState
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => bridge.onShouldStartLoadWithRequest(url, isTopFrame)}
    onNavigationStateChange={bridge.onNavigationStateChange}
    onLoadEnd={({ nativeEvent }) => bridge.onLoadEnd(nativeEvent.url)}
    onMessage={({ nativeEvent }) => bridge.onMessage(nativeEvent.data, nativeEvent.url)}
    onError={onError}
    onLoss={bridge.onLoss}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { backgroundColor: Palette.surface } });
