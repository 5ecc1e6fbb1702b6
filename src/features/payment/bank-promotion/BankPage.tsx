import { useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import { AppWebView } from '@/ui/media/AppWebView';
import { WebviewWhiteList } from '@/ui/media/webview-white-list';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { type LinkedCard, linkTitleCode, readLinkedCard } from './link-address';

/** Links are passed to the app, which opens them over the page: the form keeps what was entered. */
const reportLinks = `document.addEventListener('click', function (event) {
  var link = event.target.closest('a[href]');
  if (!link || !/^https?:/.test(link.href) || link.getAttribute('href')[0] === '#' || /success/.test(link.href)) return;
  event.preventDefault();
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(link.href);
  else parent.postMessage(link.href, '*');
}, true); true;`;

function onLinkPress(url: string): void {
  const code = linkTitleCode(url);
  if (code) NavigationService.push('Webview', { url, useJsCode: false, title: MessageCatalogue.getMessage(code) });
}

interface Props {
  url: string;
  /** Called at most once. */
  onCardTaken(card: LinkedCard): void;
  onRetry(): void;
}

/** The bank's own form for the card. The app never gets the card's number. */
export function BankPage({ url, onCardTaken, onRetry }: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  const isTaken = useRef(false);
  const source = useMemo(() => ({ uri: url }), [url]);

  function mayLoad({ url: address }: { url: string }): boolean {
    if (WebviewWhiteList.checkIsIncludeSchemaWhiteList(address)) return false;
    const card = readLinkedCard(address);
    if (card && !isTaken.current) {
      isTaken.current = true;
      onCardTaken(card);
    }
    return true;
  }

  if (hasFailed) return <LoadFailed hasPicture onRetry={onRetry} />;
  return (
    <AppWebView
      testID="link-card-page"
      aria-label={I18n.translate('bank_promotion_link_card')}
      source={source}
      injectedJavaScript={reportLinks}
      onMessage={({ nativeEvent }) => onLinkPress(nativeEvent.data)}
      onShouldStartLoadWithRequest={mayLoad}
      // Android does not ask before it submits a form.
      onNavigationStateChange={mayLoad}
      onError={() => setHasFailed(!isTaken.current)}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
