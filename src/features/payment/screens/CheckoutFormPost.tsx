import { useEffect, useRef, useState } from 'react';
import { AppEvents } from '@/alerts/app-events';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { isProviderAppLink } from '../pay/apps/app-links';
import { GatewayView } from '../pay/gateway/GatewayView';
import { webviewOnNavigate } from '../pay/gateway/native-bridge';
import { formSource } from '../pay/gateway/page-source';
import { askIfPaid } from '../return/ask-if-paid';
import { readResultAddress } from '../return/result-address';

/**
 * The page behind `NativeBridge.paymentGateway`: posts a form, and closes at the first address that it does not handle.
 */
export default function CheckoutFormPost({ route: { params }, navigation }: ScreenProps<'CheckoutFormPost'>) {
  const { title, url, userAgent, modeCode, onClosed, orderNumber } = params;
  const [source] = useState(() => formSource(url, params));
  const finalUrl = useRef('');

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        AppEvents.emit(webviewOnNavigate, {});
        // This page must be closed before the caller opens another one.
        setTimeout(() => onClosed(finalUrl.current));
      }),
    [navigation, onClosed],
  );

  function intercept(address: string): boolean {
    if (!readResultAddress(address) && !isProviderAppLink(address, modeCode)) return false;
    if (!finalUrl.current) {
      finalUrl.current = address;
      navigation.goBack();
    }
    return true;
  }

  /** The connection may have failed after the bank approved the payment. When it is paid, the caller shows the result. */
  async function mayRetry(): Promise<boolean> {
    const payment = await askIfPaid(orderNumber);
    if (payment === 'paid' && navigation.isFocused()) navigation.goBack();
    return payment === 'unpaid';
  }

  return (
    <Screen title={title} scrolls={false}>
      <GatewayView
        title={title}
        source={source}
        userAgent={userAgent || undefined}
        intercept={intercept}
        onPageLoad={(address, status) => AppEvents.emit(webviewOnNavigate, { url: address, status })}
        mayRetry={mayRetry}
      />
    </Screen>
  );
}
