import { asList } from '@/basics/as-list';
import type { OrderRecord } from '@/records/order';
import { ask } from '@/store/ask';
import { OrderHistoryActions } from '@/store/order-history/actions';
import type { Paged } from '@/ui/states/use-pages';

const PAGE_SIZE = 12;

export interface OrderPages extends Paged {
  orders: OrderRecord[];
}

/** The loaded orders, followed by those of the next page that has any. */
export async function loadOrderPage({ orders, nextPage: currentPage = 0 }: OrderPages): Promise<OrderPages> {
  const page = await ask((done, failed) =>
    OrderHistoryActions.getOnlineOrderHistory({ currentPage, pageSize: PAGE_SIZE }, done, failed),
  );
  // An order that was placed in the meantime moves the last one of each page to the next.
  const known = new Set(orders.map(({ code }) => code));
  const added = asList(page.orders).filter(({ code }) => !known.has(code));
  const hasMore = (page.pagination?.totalPages ?? 0) > currentPage + 1;
  const pages = { orders: [...orders, ...added], nextPage: hasMore ? currentPage + 1 : undefined };
  // A list that has not grown would never reach its end again.
  return added.length === 0 && hasMore ? loadOrderPage(pages) : pages;
}
