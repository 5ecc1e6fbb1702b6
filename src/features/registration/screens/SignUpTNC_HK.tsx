import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { AppWebView } from '@/ui/media/AppWebView';

/** The terms of Hong Kong's loyalty programme. */
export default function SignUpTNC_HK({ route }: ScreenProps<'SignUpTNC_HK'>) {
  return (
    <Screen testID="SignUpTNC_HK" title={I18n.translate('register_label_tnc_title')} back="close" scrolls={false}>
      <AppWebView source={{ uri: route.params.url }} originWhitelist={['*']} />
    </Screen>
  );
}
