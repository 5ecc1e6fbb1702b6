import { useEffect, useMemo } from 'react';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { openAddress } from '@/platform/open-address';
import { Screen } from '@/ui/layout/Screen';
import { AppWebView } from '@/ui/media/AppWebView';
import { WebviewWhiteList } from '@/ui/media/webview-white-list';
import { Images } from '@/ui/pictures/images';

interface Props {
  title: string;
  url?: string;
  onBack?(): void;
  /** Called for every address whose scheme the market allows. */
  mayLoad?(url: string): boolean;
}

/** A page of the consultation partner. One that the app may not show opens in the phone's browser. */
export function PartnerPage({ title, url: uri = '', onBack, mayLoad = () => true }: Props) {
  const source = useMemo(() => ({ uri }), [uri]);
  const isAllowed = WebviewWhiteList.checkIsIncludeWhiteList(uri);

  useEffect(() => {
    if (isAllowed !== false) return;
    let isShown = true;
    openAddress(uri).then((isOpen) => isOpen && isShown && NavigationService.goBack());
    return () => {
      isShown = false;
    };
  }, [uri, isAllowed]);

  return (
    <Screen
      title={title}
      onBack={onBack}
      scrolls={false}
      isEmpty={!isAllowed}
      empty={{ picture: Images.vaz2uz_unavailable_icon(), text: I18n.translate('vaz2uz_unavailable_msg_1') }}
    >
      <AppWebView
        aria-label={title}
        source={source}
        originWhitelist={['*']}
        allowsInlineMediaPlayback
        onShouldStartLoadWithRequest={({ url }) => !WebviewWhiteList.checkIsIncludeSchemaWhiteList(url) && mayLoad(url)}
      />
    </Screen>
  );
}
