import { type ComponentProps, useEffect, useMemo, useRef } from 'react';
import { NavigationService } from '@/navigation/navigation-service';
import { openAddress } from '@/platform/open-address';
import { Screen } from '@/ui/layout/Screen';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppWebView } from '@/ui/media/AppWebView';
import { WebviewWhiteList } from '@/ui/media/webview-white-list';
import type { EmptyStateProps } from '@/ui/states/EmptyState';

export interface PartnerPageProps extends Omit<ComponentProps<typeof AppWebView>, 'source'> {
  title: string;
  url?: string;
  /** Shown when the page opens neither in the app nor outside. */
  empty: EmptyStateProps;
  onBack?(): void;
  /** Called for every address whose scheme the market allows. */
  mayLoad?(url: string): boolean;
}

/** A partner's web page. One that the app may not show opens in the phone's browser. */
export function PartnerPage({ title, url: uri = '', empty, onBack, mayLoad = () => true, ...view }: PartnerPageProps) {
  const source = useMemo(() => ({ uri }), [uri]);
  const isAllowed = WebviewWhiteList.checkIsIncludeWhiteList(uri);
  const isInFront = useRef(true);
  isInFront.current = useIsInFront();

  useEffect(() => {
    if (isAllowed !== false) return;
    let isShown = true;
    openAddress(uri).then((isOpen) => isOpen && isShown && isInFront.current && NavigationService.goBack());
    return () => {
      isShown = false;
    };
  }, [uri, isAllowed]);

  return (
    <Screen title={title} onBack={onBack} scrolls={false} isEmpty={!isAllowed} empty={empty}>
      <AppWebView
        {...view}
        aria-label={title}
        source={source}
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => !WebviewWhiteList.checkIsIncludeSchemaWhiteList(url) && mayLoad(url)}
      />
    </Screen>
  );
}
