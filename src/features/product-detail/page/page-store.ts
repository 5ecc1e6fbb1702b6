import type { ReactNode } from 'react';
import { CrashReporting } from '@/analytics/crash-reporting';
import type { SubscriptionOffer } from '@/records/product';
import type { ProductPageData } from '@/store/pdp/slice';
import { withinLimit } from './quantity';
import { settingOf } from './setting';
import type { PageEvent, PageExtras, PageListener, PageMoment, ProductPage } from './types';
import { withoutBasePrefix } from './variants';

/** What the blocks are drawn from. */
interface Content {
  data: ProductPageData;
  extras: PageExtras;
  isExpressMode: boolean;
  wantedCode?: string;
  chosenOffer?: SubscriptionOffer;
}

/** What only the screen around the blocks shows: a change of it draws no block anew. */
interface Controls {
  hasFailed: boolean;
  quantity: number;
  sheet?: { kind: 'variants' } | { kind: 'info'; heading: string; content: ReactNode };
}

export interface PageState extends Controls {
  /** Absent until the variant has arrived. */
  page?: ProductPage;
}

type Fixed = Pick<ProductPage, 'params' | 'prevRouteName' | 'actions'>;

/** The state of one open product page. Each page on the stack has its own. */
export class PageStore {
  content: Content = { data: {}, extras: {}, isExpressMode: false };
  state: PageState = { hasFailed: false, quantity: 1 };
  private readonly watchers = new Set<() => void>();
  private visit = 0;
  private readonly fixed: Fixed;
  private readonly listeners: PageListener[];

  constructor(fixed: Fixed, listeners: PageListener[]) {
    this.fixed = fixed;
    this.listeners = listeners;
  }

  subscribe = (watcher: () => void): (() => void) => {
    this.watchers.add(watcher);
    return () => this.watchers.delete(watcher);
  };

  setContent(change: Partial<Content>): void {
    this.content = { ...this.content, ...change };
    this.publish({ ...this.state, page: pageOf(this.content, this.fixed) });
  }

  setControls(change: Partial<Controls>): void {
    this.publish({ ...this.state, ...change });
  }

  /** Side content that was asked for until now is no longer wanted. */
  endVisit(): void {
    this.visit += 1;
  }

  /** How things stand now; nothing while the page has no product. */
  moment(): PageMoment | undefined {
    const { page, quantity } = this.state;
    const { visit } = this;
    const keep = (extras: Partial<PageExtras>) => {
      if (visit === this.visit) this.setContent({ extras: { ...this.content.extras, ...extras } });
    };
    return page && { page, quantity, isExpressMode: this.content.isExpressMode, keep };
  }

  emit(event: PageEvent, moment = this.moment()): void {
    if (!moment) return;
    for (const listener of this.listeners) {
      try {
        listener(event, moment);
      } catch (error) {
        CrashReporting.captureException(error);
      }
    }
  }

  private publish(state: PageState): void {
    // Another variant, or a flash sale that runs low, may allow fewer units.
    this.state = state.page ? { ...state, quantity: withinLimit(state.quantity, state.page.variant) } : state;
    for (const watcher of this.watchers) watcher();
  }
}

function pageOf(content: Content, fixed: Fixed): ProductPage | undefined {
  const { data, extras, isExpressMode, wantedCode, chosenOffer } = content;
  const variant = data.pdpDataWithVariantData;
  if (!variant?.code) return undefined;
  const variantCode = withoutBasePrefix(variant.code);
  // Until the stock's own answer comes, or when it fails, the detail's word counts.
  const stock = data.stockData?.stockLevelStatus ? data.stockData : variant.stock;
  const setting = settingOf({ variant, stock, multiBuy: data.pdpMutilBuy, isExpressMode });
  const offers = setting.isSubscribe ? variant.subscriptionOfferList : [];
  // Some products are sold by subscription only.
  const firstChoice = variant.ovraSubscriptionMode === 'ONE_OFF' ? offers?.[0] : undefined;
  return {
    ...fixed,
    productCode: data.pdpData?.code ?? variant.baseProduct ?? `BP_${variantCode}`,
    variantCode,
    variant,
    product: data.pdpData ?? variant,
    stock,
    setting,
    data,
    extras,
    pendingVariantCode: wantedCode === variantCode ? undefined : wantedCode,
    // The choice outlives a reload, but not a variant that lacks the offer.
    subscribeOption: offers?.find((offer) => JSON.stringify(offer) === JSON.stringify(chosenOffer)) ?? firstChoice,
  };
}
