import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { NavigationService } from '@/navigation/navigation-service';
import type { GlowscanRoutineEntry, SkinConcern } from '@/records/skin-analysis';
import { getConcernSummary } from '../helper/catalogue';
import { getInsider1stProductParameters, routineSteps } from '../helper/products';
import { type ResultProducts, reportedProductsFor } from './result-products';

const MISSING = 'N.A.';

/** The CRM service keeps the last reported product as attributes of the member. */
function reportProduct(event: string, product: Record<string, string | number>): void {
  InsiderTracker.sendEvent(event, product);
  InsiderTracker.setCustomAttribute('glowscan_product_id', String(product.product_id ?? MISSING));
  InsiderTracker.setCustomAttribute('glowscan_product_name', String(product.product_name ?? MISSING));
  InsiderTracker.setCustomAttribute('glowscan_brand_name', String(product.brand_name ?? MISSING));
}

export function reportResult(concerns: SkinConcern[]): void {
  const summary = concerns.map(getConcernSummary);
  InsiderTracker.sendEvent(InsiderStringKey.glowscan_overall_result, { skin_concern: summary });
  InsiderTracker.setCustomAttributeInArray('skin_concern', summary);
}

export function reportConcern(concern: SkinConcern, found: ResultProducts): void {
  if (!found.productMap || !found.promotionProducts) return;
  const product = getInsider1stProductParameters(reportedProductsFor(concern, found), concern);
  reportProduct(InsiderStringKey.glowscan_overall_result_product, product);
}

export function reportRoutines(routines: GlowscanRoutineEntry[]): void {
  for (const routine of routines) {
    for (const step of routineSteps) {
      const detail = routine[step]?.detail;
      if (!detail?.sku) continue;
      reportProduct(InsiderStringKey.glowscan_discover_product, {
        product_id: `BP_${detail.sku}`,
        product_name: detail.name || MISSING,
        brand_name: detail.brandCode || MISSING,
        taxonomy: `${routine.type || MISSING}/${step}`,
        image_url: detail.packshotImageUrl || MISSING,
        price: detail.ecommerce?.price ?? MISSING,
        currency: detail.ecommerce?.currency || MISSING,
      });
    }
  }
}

/** `eventLabel` is the position of the button. */
export function openRoutine(eventLabel: string): void {
  FaEventLog.sendFAEventLog(FaEventName.SL_DISCOVER_ROUTINE, { eventLabel });
  NavigationService.push('GlowscanRoutinePage');
}

interface ProductFacts {
  eventLabel?: string;
  item_name?: string;
  item_brand?: string;
  price?: string | number;
}

export function openProduct(code: string, facts: ProductFacts): void {
  FaEventLog.sendFAEventLog(FaEventName.SL_LINK_PDP, {
    ...facts,
    item_id: code,
    currency: FaEventLog.currencyConverter(),
  });
  NavigationService.push('ProductDetailPage', { productCode: code, variantCode: code, productFeature: 'glowscan' });
}
