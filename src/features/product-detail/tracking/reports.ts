import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { reportAddedToBag } from '@/analytics/bag-additions';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FacebookEventLog } from '@/analytics/facebook-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { OmniChatTracker } from '@/analytics/omni-chat-tracker';
import { reportInterest, reportUnwished, reportWished } from '@/analytics/personal-list-events';
import { UxcamEvents } from '@/analytics/uxcam-events';
import type { RecommendInfo } from '@/records/product-page';
import { notSet } from '@/rules/product/identity';
import { ProductUtils } from '@/rules/product/product-utils';
import type { PageEvent, PageListener, PageSnapshot } from '../page/types';
import { getAnalyticsParam } from './analytics-param';
import { saveHistoryProduct } from './history';

/** The subject of a report: the page's own product, or the one that it offers together with it. */
function subjectOf({ page, quantity, isExpressMode }: PageSnapshot, event: PageEvent) {
  const isOwn = event.type !== 'addedToBag' || event.code === page.variantCode;
  const other = isOwn ? undefined : page.extras.boughtTogether?.product;
  if (!isOwn && !other) return undefined;
  const [product, variant] = other ? [other, other] : [page.product, page.variant];
  const taxonomy = other ? (other.categoryNameLevels ?? []).map(({ name = '' }) => name) : ProductUtils.getTaxonomy();
  const { params, prevRouteName } = page;
  const isSoldOut = isOwn && page.setting.isSoldout;
  return {
    product,
    variant,
    quantity,
    isExpressMode,
    params,
    prevRouteName,
    taxonomy,
    item: getAnalyticsParam({ product, variant, isSoldOut, quantity, taxonomy, params }),
    productCode: other?.code ?? page.productCode,
    variantCode: ProductUtils.getProductVariantCode(variant),
    brand: ProductUtils.getPDPBrandName(variant),
    category: ProductUtils.getCategoryName(variant),
    isFlashSale: isOwn && page.setting.isFlashSale,
    // The bought-together block is attributed to its own recommender.
    recommendedBy: isOwn ? (params.recommendData as RecommendInfo | undefined) : undefined,
  };
}

type Subject = NonNullable<ReturnType<typeof subjectOf>>;

function reportContentView({ product, taxonomy }: Subject): void {
  const { productPrice, productName, productId } = ProductUtils.getAnalyticsParameters(product);
  const item_category = taxonomy[0] ?? notSet;
  AppsFlyerTracker.sendContentViewEventLog({ productPrice, productName, productId, item_category });
}

function reportView(subject: Subject): void {
  const { item, variant, brand, category, productCode, params, isExpressMode, prevRouteName } = subject;
  FaEventLog.sendViewContentEventLog(isExpressMode, item, brand, prevRouteName, params.listName, params.listId);
  FacebookEventLog.sendViewContentEventLog(item);
  UxcamEvents.viewProductEvent(item.productName);
  InsiderTracker.setPDPCustomAttribute(variant);
  InsiderTracker.visitProductDetailPage(variant, params.productFeature);
  InsiderTracker.sendEvent(InsiderStringKey.productDetails, { item_id: subject.variantCode });
  reportContentView(subject);
  OmniChatTracker.postOmniViewProduct(brand, category, productCode, item);
  O2aiTracker.postO2aiPageView(variant, 'ProductPage');
  // The attribution service gets two content views for each start-up, and its reports rely on that.
  reportContentView(subject);
  saveHistoryProduct(productCode);
}

function reportAdd(subject: Subject): void {
  const { item, product, variant, quantity, brand, category, isFlashSale } = subject;
  reportAddedToBag({
    item,
    quantity,
    value: item.productValue,
    shopEvent: { isExpress: subject.isExpressMode, quantity, eventValue: String(quantity), isFlashSale },
    advertised: { item: ProductUtils.getAnalyticsParameters(product) },
  });
  InsiderTracker.pdpAddToCart(variant, quantity, subject.params.productFeature);
  OmniChatTracker.postOmniAddToCart(brand, category, subject.productCode, item.productPrice, quantity, item);
  O2aiTracker.postO2aiAddToBasket(variant, subject.recommendedBy);
}

function reportWish({ item, product, variant, category, taxonomy, ...subject }: Subject): void {
  const item_category = taxonomy[0] ?? '-';
  reportWished({
    item,
    isExpress: subject.isExpressMode,
    quantity: subject.quantity,
    value: item.productValue,
    attributed: { ...ProductUtils.getAnalyticsParameters(product), item_category },
    details: {
      item_id: subject.variantCode,
      product_name: ProductUtils.getPDPProductName(variant),
      category_name: category,
      brand_name: subject.brand,
    },
  });
}

const reports: Partial<Record<PageEvent['type'], (subject: Subject) => void>> = {
  started: reportView,
  addedToBag: reportAdd,
  wished: reportWish,
  unwished: ({ item, isExpressMode }) => reportUnwished({ item, isExpress: isExpressMode }),
  notifyMeAdded: ({ item, category, variantCode, isExpressMode }) =>
    reportInterest({ item: { ...item, category }, isExpress: isExpressMode, variantCode }),
};

/** Reports to the trackers what the shopper looks at and does. */
export const reportToTrackers: PageListener = (event, moment) => {
  const report = reports[event.type];
  const subject = report && subjectOf(moment, event);
  if (subject) report(subject);
};
