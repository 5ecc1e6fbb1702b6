import { useMemo } from 'react';
import { backendUrl } from '@/config/build/build-config';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { AppWebView } from '@/ui/media/AppWebView';
import { FreshchatInlinePage } from '../messenger/freshchat-inline-page';

/** A room of the chat bot. The chat runs inside the page, which sends the app no events. */
export default function FreshchatPage({ route }: ScreenProps<'FreshchatPage'>) {
  const { chatRoomConfig: room } = route.params;
  const source = useMemo(() => ({ html: FreshchatInlinePage(room, backendUrl('chat')), baseUrl: 'web/' }), [room]);
  return (
    <Screen title={room.title ?? ''} scrolls={false}>
      <AppWebView aria-label={room.title} source={source} originWhitelist={['*']} androidLayerType="software" />
    </Screen>
  );
}
