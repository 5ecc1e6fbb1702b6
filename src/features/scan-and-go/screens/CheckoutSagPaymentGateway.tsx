import { useEffect, useMemo, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { AppWebView } from '@/ui/media/AppWebView';
import { gatewayResult } from '../payment/gateway';

// Android sets the content type itself, and supports no headers with a post.
const headers = Platform.OS === 'ios' ? { 'Content-Type': 'application/x-www-form-urlencoded' } : undefined;

/** The card gateway's pages. However the screen ends, exactly one of its two callbacks is called. */
export default function CheckoutSagPaymentGateway({ route, navigation }: ScreenProps<'CheckoutSagPaymentGateway'>) {
  const [{ url, body, successHandler, backHandler }] = useState(route.params);
  const source = useMemo(() => (body ? { uri: url, method: 'POST', body, headers } : { uri: url }), [url, body]);
  const hasEnded = useRef(false);
  useEffect(
    () => () => {
      if (!hasEnded.current) backHandler();
    },
    [backHandler],
  );

  // Only once the address has loaded: the backend gets the result from it.
  const follow = ({ url: address, loading }: { url: string; loading: boolean }) => {
    const result = !loading && !hasEnded.current && gatewayResult(address);
    if (!result) return;
    hasEnded.current = true;
    navigation.goBack();
    successHandler(result);
  };

  const title = I18n.translate('scanAndGo_payment_gateway_title');
  return (
    <Screen title={title} back="close" scrolls={false}>
      <AppWebView
        testID="scan-and-go-gateway"
        aria-label={title}
        source={source}
        startInLoadingState
        onNavigationStateChange={follow}
      />
    </Screen>
  );
}
