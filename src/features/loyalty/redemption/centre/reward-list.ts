import type { RewardVoucher } from '@/records/coupon';
import type { ProductSearchResult } from '@/records/product';
import { currentStore } from '@/store/current-store';
import { loadBalance, pointsIn } from '../../points/requests';
import { loadRewards, searchRewards } from '../requests';
import { hasMorePages, POINTS_FACET, processRemoveRedeemOnceOnlyProduct, queryOf } from '../reward-rules';

interface State {
  /** Of the first page. */
  status: 'loading' | 'ready' | 'failed';
  /** Of the next page. */
  more?: 'loading' | 'failed';
  /** The reply without any filter: the filter panel's reset returns to it. */
  original?: ProductSearchResult;
  shown?: ProductSearchResult;
}

/** The range of points for the search. Only a member whose balance is not known yet waits for it. */
async function availablePoints(): Promise<number> {
  const held = currentStore.state()?.points.userWsDTO;
  const fresh = loadBalance();
  if (!held?.pointBalanceInformation) return pointsIn(await fresh);
  fresh.catch(() => undefined);
  return pointsIn(held);
}

/**
 * The products of the redemption centre, page by page. An answer to an outdated query is dropped. Unlike `usePages` it
 * keeps the reply during a new search, because the panel above the products is drawn from it.
 */
export class RewardList {
  state: State = { status: 'loading' };
  private vouchers: RewardVoucher[] = [];
  private turn = 0;
  private lastRequest = () => this.firstPage();
  private readonly onChange: () => void;

  constructor(onChange: () => void) {
    this.onChange = onChange;
  }

  /** The affordable products, without those that the member may not redeem again. */
  load = () => this.replace(() => this.firstPage());

  search = (query: string) => this.replace(async () => ({ shown: await searchRewards(query) }));

  retry = () => this.replace(this.lastRequest);

  /** Shows a reply that the filter panel has loaded. */
  show(shown: ProductSearchResult): void {
    this.turn += 1;
    this.set({ status: 'ready', more: undefined, shown });
  }

  loadMore = async (): Promise<void> => {
    const { turn } = this;
    const { status, more, shown } = this.state;
    const query = queryOf(shown);
    if (status !== 'ready' || more === 'loading' || !shown || !query || !hasMorePages(shown)) return;
    this.set({ more: 'loading' });
    const { currentPage = 0, pageSize, totalResults } = shown.pagination ?? {};
    const next = await searchRewards(query, currentPage + 1, pageSize).catch(() => undefined);
    if (turn !== this.turn) return;
    if (!next) return this.set({ more: 'failed' });
    const products = [...(shown.products ?? []), ...processRemoveRedeemOnceOnlyProduct(next.products, this.vouchers)];
    // A page without its number would be requested again and again.
    const pagination = { ...next.pagination, currentPage: currentPage + 1, totalResults };
    this.set({ more: undefined, shown: { ...shown, pagination, products } });
  };

  private async firstPage(): Promise<Partial<State>> {
    const reply = await searchRewards(`:new:${POINTS_FACET}:[0 TO ${await availablePoints()}]`);
    this.vouchers = await loadRewards().catch(() => this.vouchers);
    const shown = { ...reply, products: processRemoveRedeemOnceOnlyProduct(reply.products, this.vouchers) };
    return { shown, original: shown };
  }

  private async replace(request: () => Promise<Partial<State>>): Promise<void> {
    const turn = ++this.turn;
    this.lastRequest = request;
    this.set({ status: 'loading', more: undefined });
    const replies = await request().catch(() => undefined);
    if (turn === this.turn) this.set({ ...replies, status: replies ? 'ready' : 'failed' });
  }

  private set(change: Partial<State>): void {
    this.state = { ...this.state, ...change };
    this.onChange();
  }
}
