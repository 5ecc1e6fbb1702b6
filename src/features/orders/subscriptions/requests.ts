import { asList } from '@/basics/as-list';
import type { MasterOrder, SubscriptionRecord } from '@/records/purchases';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { OrderHistoryActions } from '@/store/order-history/actions';
import { SubscriptionActions } from '@/store/subscription/actions';
import type { Paged } from '@/ui/states/use-pages';

// The services never answer a guest, so they are not called.

export interface MasterOrderPages extends Paged {
  orders: MasterOrder[];
}

export async function loadMasterOrders({ orders, nextPage = 0 }: MasterOrderPages): Promise<MasterOrderPages> {
  if (!MemberSession.isLogin()) return { orders };
  const page = await ask((done, failed) =>
    OrderHistoryActions.getSubscriptionHistory({ currentPage: nextPage }, done, failed),
  );
  const hasMore = (page?.pagination?.totalPages ?? 0) > nextPage + 1;
  return { orders: [...orders, ...asList(page?.orders)], nextPage: hasMore ? nextPage + 1 : undefined };
}

export async function loadHongKongSubscriptions(): Promise<SubscriptionRecord[]> {
  if (!MemberSession.isLogin()) return [];
  const answer = await ask((done, failed) => SubscriptionActions.getSubscriptionHistoryHk({}, done, failed));
  return asList(answer?.subscriptionHistories);
}
