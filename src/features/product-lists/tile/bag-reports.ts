import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { reportAddedToBag } from '@/analytics/bag-additions';
import { FaEventLog } from '@/analytics/fa-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { OmniChatTracker } from '@/analytics/omni-chat-tracker';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { asList } from '@/basics/as-list';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ProductUtils } from '@/rules/product/product-utils';
import { isExpressMode } from '@/store/current-cart';
import type { ProductProps } from '../types';
import { tileItem } from './tile-item';

/** Some rows bring a price as a text: "HK$ 120.00". */
function crmPrice(price: unknown): unknown {
  if ((price && typeof price === 'object') || Number(price)) return price;
  return /\d+.\d*/.exec(String(price ?? ''))?.[0] ?? 0;
}

function reportToCrm({ productData, productFeature }: ProductProps): void {
  const product = productData ?? {};
  const { productImage = '' } = product;
  const categories = asList(product.categoryNameLevels).map(({ name }) => name ?? '');
  InsiderTracker.sendEvent(InsiderStringKey.arAddtocart, {
    product_id: ProductUtils.getProductVariantCode(product),
    product_name: product.productName ?? '',
    brand_name: product.brandName ?? '',
    image_url: productImage && `${BuConfigFlags._getBuConfigList().HYBRIS?.HYBRIS_DOMAIN ?? ''}${productImage}`,
    price: crmPrice(product.price),
    taxonomy: categories.length ? categories : [''],
    feature: productFeature,
  });
}

const chat =
  (send: typeof OmniChatTracker.postOmniAddToCart) =>
  (tile: ProductProps, units: number): void => {
    const item = tileItem(tile);
    const { productData } = tile;
    const value = units * Number(item.productPrice);
    const [brand, category] = [ProductUtils.getPDPBrandName(productData), ProductUtils.getCategoryName(productData)];
    send(brand, category, item.productId, value, units, item);
  };
const reportAddToChat = chat(OmniChatTracker.postOmniAddToCart);
const reportRemovalToChat = chat(OmniChatTracker.postOmniRemoveFromCart);

/** `units` is what the shopper has added, not what the bag holds. */
export function reportAdded(tile: ProductProps, units: number): void {
  const product = tile.productData;
  // Recommendations of a product page, and the try-on.
  const hasOwnEvents = tile.reportAdd || tile.isARViewDesign;
  tile.reportAdd?.();
  reportAddedToBag({
    item: tileItem(tile, true),
    quantity: units,
    ...(!hasOwnEvents && {
      shopEvent: { eventLabel: ProductUtils.getProductVariantCode(product), isFlashSale: tile.isFlashSales },
      advertised: {
        item: { ...ProductUtils.getAnalyticsParameters(product), item_category: ProductUtils.getTaxonomy()[0] ?? '-' },
        quantity: 1,
      },
    }),
  });
  reportToCrm(tile);
  reportAddToChat(tile, units);
  O2aiTracker.postO2aiAddToBasket(product, tile.sourceKeyword, O2aiTracker.getSearchDetail(tile));
}

export function reportRemoved(tile: ProductProps, units: number): void {
  const item = tileItem(tile, true);
  FaEventLog.sendRemoveFromCartEventLog(isExpressMode(), item, { quantity: units }, units);
  AppsFlyerTracker.sendRemoveFromCartEventLog(item);
  InsiderTracker.removeFromCart(ProductUtils.getProductVariantCode(tile.productData));
  UxcamEvents.removeFromCartEvent({ name: item.productName, price: item.productPrice, quantity: units });
  reportRemovalToChat(tile, units);
}
