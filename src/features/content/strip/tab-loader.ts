import { atMost } from '@/basics/at-most';
import type { Recommendation } from '@/flows/recommended-products';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { getCallApiQuery } from '@/rules/product-list/search-query';
import { dispatch } from '@/store/current-store';
import { productSearch } from '@/store/search/product-search';

/** The product search of a tab. */
export interface Question {
  query: string;
  pageSize: number;
  sort?: string;
  /** The maximum number of products in the full list. */
  limit?: number;
  recommendation?: Recommendation;
}

export const PAGE_SIZE = 10;
/** Services that recommend products may never answer. */
const MAX_WAIT = 10_000;

/** Loads the products of one tab, page by page. Every tab has its own loader, so that none waits for another. */
export class TabLoader {
  products: ProductWsDTO[] = [];
  status: 'loading' | 'ready' | 'failed' = 'loading';
  question?: Question;
  private isBusy = false;
  private nextPage = 0;
  private totalPages = 1;
  private isFetching = false;

  constructor(
    private readonly findQuestion: () => Promise<Question | undefined>,
    private readonly onChange: () => void,
  ) {}

  /** Called whenever the tab is chosen. It keeps the products that it has. */
  open(): void {
    if (this.products.length === 0 && !this.isBusy) this.load();
  }

  /** Loads from the beginning, also after a failure. */
  async load(): Promise<void> {
    this.isBusy = true;
    this.status = 'loading';
    this.onChange();
    try {
      this.question ??= await atMost(MAX_WAIT, this.findQuestion());
    } catch {
      this.settle('failed');
      return;
    }
    if (this.question) this.loadMore();
    else this.settle('ready');
  }

  /** Loads the next page, if there is one and none is loading. */
  loadMore(): void {
    const { question, nextPage } = this;
    if (!question || this.isFetching || nextPage >= this.totalPages) return;
    this.isFetching = true;
    dispatch(
      productSearch({
        query: getCallApiQuery({ fullQuery: question.query }),
        page: nextPage,
        pageSize: question.pageSize,
        parameters: question.sort ? { sort: question.sort } : {},
        onSuccess: this.add,
        onFailure: () => this.settle(this.products.length > 0 ? 'ready' : 'failed'),
      }),
    );
  }

  private add = ({ products, pagination }: ProductSearchResult): void => {
    if (products?.length) {
      this.products = [...this.products, ...products];
      this.nextPage += 1;
      this.totalPages = pagination?.totalPages ?? this.totalPages;
    }
    this.settle('ready');
  };

  private settle(status: TabLoader['status']): void {
    this.isBusy = false;
    this.isFetching = false;
    this.status = status;
    this.onChange();
  }
}
