import { useEffect } from 'react';
import { FlatList } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { InboxMessage } from '@/store/inbox/slice';
import { Screen } from '@/ui/layout/Screen';
import { useInfiniteScroll } from '@/ui/layout/use-infinite-scroll';
import { useBottomInset } from '@/ui/layout/use-insets';
import { useRefreshControl } from '@/ui/layout/use-refresh-control';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';
import { MessagePlaceholders, MessageRow } from '../inbox/MessageRow';
import { useInbox } from '../inbox/use-inbox';
import { SupportImages } from '../pictures';

/** The member's messages, in the middleware's order. */
export default function InboxPage() {
  const { load, messages, more, loadMore, showAsRead } = useInbox();
  const refreshControl = useRefreshControl(load.refresh);
  const listEnd = useInfiniteScroll(more === 'failed' ? undefined : loadMore, 0.3);

  useEffect(() => {
    FaEventLog.sendFAEventLog(FaEventName.INBOX);
  }, []);

  function open(inboxInfo: InboxMessage): void {
    const route = inboxInfo.landingType === 'eGiftCardReceived' ? 'ReceivedGiftCardDetail' : 'InboxDetailPage';
    NavigationService.navigate(route, { inboxInfo, readCallback: () => showAsRead(inboxInfo) });
  }

  const paddingBottom = Spacing.base + useBottomInset();
  const feet = { loading: <MessagePlaceholders count={1} />, failed: <LoadFailed onRetry={loadMore} /> };
  return (
    <Screen
      title={I18n.translate('myAccount_info_button_inbox')}
      load={load}
      placeholder={<MessagePlaceholders count={7} />}
      isEmpty={messages.length === 0}
      empty={{ picture: SupportImages.inbox, text: I18n.translate('inbox_text_empty') }}
      onRefresh={load.refresh}
      ground="page"
      scrolls={false}
      reachesEnd
    >
      <FlatList
        {...TestIds.testID(TestIds.inboxViewMessage)}
        data={messages}
        // A message that arrives between two pages makes the second one repeat one of the first.
        keyExtractor={({ id }, index) => `${id} ${index}`}
        renderItem={({ item }) => <MessageRow message={item} onPress={() => open(item)} />}
        refreshControl={refreshControl}
        {...listEnd}
        ListFooterComponent={more && feet[more]}
        contentContainerStyle={{ paddingBottom }}
      />
    </Screen>
  );
}
