import { useEffect, useRef, useState } from 'react';
import { DeepLink } from '@/navigation/deep-link';
import { appScheme } from '@/navigation/link-prefixes';
import type { ScreenProps } from '@/navigation/routes';
import type { WebViewHandle, WebViewProps } from '@/platform/web-view';
import { MemberSession } from '@/session/member-session';
import { underOverlay } from '@/store/under-overlay';
import { Screen } from '@/ui/layout/Screen';
import { openProviderApp } from '../gateway/app-links';
import { kBankCardPath } from '../gateway/built-pages';
import { GatewayView } from '../gateway/GatewayView';
import { logPageLoad } from '../gateway/log-page-load';
import { firstSource, nextAddress } from '../gateway/page-source';
import { WaitingForApp } from '../gateway/WaitingForApp';
import { payWithAlipay } from '../providers/alipay-flow';
import { ModeCode } from '../providers/mode-codes';
import { initMomoPay } from '../providers/momo-pay-flow';
import { modeCodeOf, orderNumberOf } from '../providers/order-fields';
import { askIfPaid } from '../results/ask-backend';
import { openPaid, openResultPage, openUnconfirmed } from '../results/open-result';
import { readResultAddress } from '../results/result-address';
import { endSignUpPayment, openFailedPurchase, showResult } from '../results/result-rules';
import { usePaymentPage } from '../results/use-payment-page';

/** Shows a provider's pages until one of their addresses contains the result. */
export default function CheckoutPaymentGateway({
  route: { params },
  navigation,
}: ScreenProps<'CheckoutPaymentGateway'>) {
  const { orderData, paymentGatewayModel: model } = params;
  const [modeCode, orderNumber] = [modeCodeOf(orderData), orderNumberOf(orderData)];
  const page = usePaymentPage(navigation, params);
  const view = useRef<WebViewHandle>(null);
  const [source, setSource] = useState(() => firstSource(params));
  const isBuilt = 'html' in source;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a payment starts once, when its page opens
  useEffect(() => {
    if (modeCode === ModeCode.momo) initMomoPay(params, page);
    if (modeCode !== ModeCode.alipay) return undefined;
    const code = /\d+/.exec(model.postData?.body ?? '')?.[0] ?? orderNumber;
    return payWithAlipay(model.postData ?? {}, code, {
      injectJs: (script) => view.current?.injectJavaScript(script),
      onEnd: (kind) =>
        page.end(() => {
          if (endSignUpPayment({ kind, orderNumber: code }, params)) return;
          if (kind === 'paid') openPaid(code, params);
          else if (kind === 'unconfirmed') openUnconfirmed(code, params);
          else openResultPage({ isAlipay: true, orderNumber: code }, params);
        }),
    });
  }, []);

  function intercept(url: string): boolean {
    const result = readResultAddress(url);
    if (result) page.end(() => showResult(result, params));
    // A wallet's page returns with a link of the app.
    else if (url.startsWith(appScheme)) DeepLink.receive(url);
    else return openProviderApp(url, modeCode);
    return true;
  }

  function onPageLoad(url: string, status: 'start' | 'end'): void {
    logPageLoad(orderData, url, status);
    if (isBuilt && status === 'end' && url.includes(kBankCardPath)) {
      view.current?.injectJavaScript('window.ReactNativeWebView.postMessage(document.body.innerText);true;');
    }
  }

  const handOver: WebViewProps['onMessage'] = ({ nativeEvent }) => {
    const uri = isBuilt && nextAddress(nativeEvent);
    if (uri && !intercept(uri)) setSource({ uri });
  };

  /** The connection may have failed after the bank approved the payment. Undefined when nobody knows. */
  async function isStillToPay(): Promise<boolean | undefined> {
    const isPaid = await askIfPaid(orderNumber);
    if (isPaid) page.end(() => showResult({ kind: 'paid', orderNumber }, params));
    return isPaid === undefined ? undefined : !isPaid;
  }

  async function leavePurchase(): Promise<void> {
    const isToPay = await underOverlay(isStillToPay);
    if (isToPay !== false) page.end(() => openFailedPurchase(params, isToPay === undefined));
  }

  return (
    <Screen
      title={model.navigationTitle}
      onBack={MemberSession.getIsPurchaseRegister() ? leavePurchase : undefined}
      scrolls={false}
    >
      {modeCode !== ModeCode.momo && (
        <GatewayView
          // A web view that has shown a built page cannot load an address afterwards.
          key={String(isBuilt)}
          ref={view}
          title={model.navigationTitle}
          source={source}
          intercept={intercept}
          onPageLoad={onPageLoad}
          onMessage={handOver}
          mayRetry={async () => (await isStillToPay()) === true}
        />
      )}
      {(modeCode === ModeCode.alipay || modeCode === ModeCode.momo) && <WaitingForApp />}
    </Screen>
  );
}
