import { useMemo } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { languages } from '@/config/language/languages';
import { useAppSelector } from '@/store/use-app-selector';
import { useIsInFront } from '../layout/use-is-in-front';
import { useLoad } from '../states/page-load';
import { AppWebView } from './AppWebView';
import { readScanMessage, type ScanMessage } from './scan-message';

interface Props<Message> {
  url: string;
  /** Its name, for screen readers. */
  label: string;
  /** The page has a photo. */
  onScanned: (message: Message & { imageurl: string }) => void;
  /** The page asks to be closed. */
  onClose: () => void;
}

/**
 * A web page that photographs the shopper's face. It goes while another screen covers it, which switches the camera
 * off. Give it a new `key` to start it again.
 */
export function ScanFrame<Message extends ScanMessage>({ url, label, onScanned, onClose }: Props<Message>) {
  const region = useAppSelector(({ store }) => store.region ?? '');
  const language = useLoad(() => I18n.getDeviceLangOrCachedLang());
  const lang = languages[region]?.foundation[language.data ?? ''] ?? 'en';
  const source = useMemo(() => {
    if (Platform.OS !== 'web') return { uri: url, headers: { lang, region } };
    // A frame cannot send headers.
    return { uri: `${url}${url.includes('?') ? '&' : '?'}${new URLSearchParams({ lang, region })}` };
  }, [url, lang, region]);
  if (!useIsInFront() || language.status === 'loading') return null;
  return (
    <AppWebView
      aria-label={label}
      source={source}
      style={styles.frame}
      onMessage={({ nativeEvent }) => {
        const message = readScanMessage<Message>(nativeEvent.data);
        if (message === 'close') onClose();
        else if (message) onScanned(message);
      }}
      originWhitelist={['*']}
      mediaCapturePermissionGrantType="grantIfSameHostElsePrompt"
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      androidLayerType="hardware"
      cacheEnabled={Platform.OS === 'android'}
      incognito
    />
  );
}

// Positioned, or in a browser a page's backdrop would be painted over it.
const styles = StyleSheet.create({ frame: { flex: 1, position: 'relative', backgroundColor: 'transparent' } });
