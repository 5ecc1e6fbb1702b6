import type { ReactNode } from 'react';
import { CrashReporting } from '@/analytics/crash-reporting';
import type { ProductPromotion, SubscriptionOffer } from '@/records/product';
import { withoutBasePrefix } from '@/rules/product/codes';
import type { ProductPageData } from '@/store/pdp/slice';
import { withinLimit } from './quantity';
import { settingOf } from './setting';
import type { PageEvent, PageExtras, PageListener, PageSnapshot, ProductPage } from './types';

/** The state from which the blocks render. */
interface Content {
  data: ProductPageData;
  extras: PageExtras;
  isExpressMode: boolean;
  wantedCode?: string;
  chosenOffer?: SubscriptionOffer;
}

/** State that only the screen around the blocks shows: a change does not re-render the blocks. */
interface Controls {
  /** Why there is no product: no answer came, the backend failed, or the shop has none with this code. */
  failure?: 'notLoaded' | 'fault' | 'unknown';
  quantity: number;
  sheet?: { kind: 'variants' } | { kind: 'info'; heading: string; content: ReactNode };
}

export interface PageState extends Controls {
  /** Undefined until the variant has arrived. */
  page?: ProductPage;
}

type Fixed = Pick<ProductPage, 'params' | 'prevRouteName' | 'actions'>;

/** The state of one open product page. Each page on the stack has its own. */
export class PageStore {
  content: Content = { data: {}, extras: {}, isExpressMode: false };
  state: PageState = { quantity: 1 };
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

  /** Pending side content is no longer wanted. */
  endVisit(): void {
    this.visit += 1;
  }

  /** The current state; undefined while the page has no product. */
  moment(): PageSnapshot | undefined {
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
    // Another variant, or a flash sale with little stock left, may allow fewer units.
    this.state = state.page ? { ...state, quantity: withinLimit(state.quantity, state.page.variant) } : state;
    for (const watcher of this.watchers) watcher();
  }
}

function promotionsOf({ pdpPromotionTags, targetPromotions }: ProductPageData): ProductPromotion[] {
  const promotions = pdpPromotionTags?.ovraPromotions ?? [];
  const best = targetPromotions?.ovraPromotions?.[0];
  const isListed = promotions.some(({ code }) => code !== undefined && code === best?.code);
  return best && !isListed ? [...promotions, best] : promotions;
}

function pageOf(content: Content, fixed: Fixed): ProductPage | undefined {
  const { data, extras, isExpressMode, wantedCode, chosenOffer } = content;
  const variant = data.pdpDataWithVariantData;
  if (!variant?.code) return undefined;
  const variantCode = withoutBasePrefix(variant.code);
  // Until the stock's own answer arrives, or when it fails, the detail's value is used.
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
    promotions: promotionsOf(data),
    data,
    extras,
    pendingVariantCode: wantedCode === variantCode ? undefined : wantedCode,
    // The choice survives a reload, but not a variant without the offer.
    subscribeOption: offers?.find((offer) => JSON.stringify(offer) === JSON.stringify(chosenOffer)) ?? firstChoice,
  };
}
