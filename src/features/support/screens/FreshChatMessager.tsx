import { useEffect, useMemo } from 'react';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { openAddress } from '@/platform/open-address';
import { Screen } from '@/ui/layout/Screen';
import { AppWebView } from '@/ui/media/AppWebView';
import { WebviewWhiteList } from '@/ui/media/webview-white-list';
import { SupportImages } from '../pictures';

const mayLoad = ({ url }: { url: string }) => !WebviewWhiteList.checkIsIncludeSchemaWhiteList(url);

/** The market's hosted messenger. One that the app may not show opens in the phone's browser. */
export default function FreshChatMessager({ route, navigation }: ScreenProps<'FreshChatMessager'>) {
  const { chatRoomConfig: room, fcWebMessager: uri = '' } = route.params;
  const source = useMemo(() => ({ uri }), [uri]);
  const isAllowed = WebviewWhiteList.checkIsIncludeWhiteList(uri);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each address
  useEffect(() => {
    if (isAllowed !== false) return;
    openAddress(uri).then((isOpen) => isOpen && navigation.isFocused() && NavigationService.goBack());
  }, [uri]);

  return (
    <Screen
      title={room.title ?? ''}
      scrolls={false}
      isEmpty={!isAllowed}
      empty={{ picture: SupportImages.chat, text: I18n.translate('liveChatRoom_unreachable') }}
    >
      <AppWebView
        aria-label={room.title}
        source={source}
        originWhitelist={['*']}
        androidLayerType="software"
        scrollEnabled={false}
        onShouldStartLoadWithRequest={mayLoad}
      />
    </Screen>
  );
}
