import { I18n } from '@/config/language/i18n';
import { Screen } from '@/ui/layout/Screen';
import { useOnReturnToApp } from '@/ui/layout/use-on-return-to-app';
import { OrderHistoryImages } from '@/ui/pictures/orders';
import { PagedList } from '@/ui/states/PagedList';
import { usePages } from '@/ui/states/use-pages';
import { MasterOrderCard } from '../subscriptions/MasterOrderCard';
import { loadMasterOrders } from '../subscriptions/requests';

export default function SubscriptionHistoryPage() {
  const { load, renew, ...paging } = usePages(loadMasterOrders, { orders: [] });
  useOnReturnToApp(renew);
  return (
    <Screen
      title={I18n.translate('subscription_title')}
      ground="page"
      scrolls={false}
      reachesEnd
      load={load}
      isEmpty={load.data?.orders.length === 0}
      empty={{ picture: OrderHistoryImages.ic_no_orders(), text: I18n.translate('subscription_empty') }}
    >
      {({ orders }) => <PagedList {...paging} items={orders} renderItem={(one) => <MasterOrderCard order={one} />} />}
    </Screen>
  );
}
