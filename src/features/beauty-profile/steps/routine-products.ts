import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import { withoutBasePrefix } from '@/rules/product/codes';
import { ProductUtils } from '@/rules/product/product-utils';
import type { RoutineStep } from '../routes';

const { SELECT_ITEM, BP_ITEM_LIST_ID, BEAUTY_PROFILE_GLOWSCAN } = FaEventName;

/** The product's code without its prefix; empty for a step that has no product. */
export const skuOf = ({ product }: RoutineStep) => withoutBasePrefix(product.sku ?? product.productCode);

function select(sku: string, item: { item_name?: string; item_brand?: string; price?: number | string }) {
  const selected = { ...item, item_id: sku, quantity: 1 };
  FaEventLog.sendGlowscanRoutineItemEventLog(SELECT_ITEM, selected, BP_ITEM_LIST_ID, BEAUTY_PROFILE_GLOWSCAN);
  if (!sku) return;
  NavigationService.push('ProductDetailPage', {
    productCode: `BP_${sku}`,
    variantCode: sku,
    listName: BP_ITEM_LIST_ID,
    listId: BEAUTY_PROFILE_GLOWSCAN,
  });
}

export const openStep = (step: RoutineStep) => select(skuOf(step), { item_name: step.product.name });

export function openCard(sku: string, product: ProductWsDTO): void {
  const price = ProductUtils.getAnalyticsParameters(product).productPrice;
  const item = { item_name: product.name, item_brand: product.masterBrand?.code, price };
  FaEventLog.sendFAEventLog(FaEventName.SL_LINK_PDP, {
    currency: FaEventLog.currencyConverter(),
    item_id: sku,
    ...item,
  });
  select(sku, item);
}
