import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { NavigationService } from '@/navigation/navigation-service';
import type { ParamsOf } from '@/navigation/routes';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { Theme } from '@/ui/tokens/design-tokens';

/** Identifies a recommendation in the reports about its products. */
export interface Recommendation {
  _id?: string;
}

/** Opens a product of a strip, and reports who recommended it. `params` name the list that contained it. */
export function openRecommended(
  product: ProductWsDTO,
  recommendation?: Recommendation,
  params: Partial<ParamsOf<'ProductDetailPage'>> = {},
): void {
  O2aiTracker.postO2aiProductClick(product, recommendation);
  NavigationService.push('ProductDetailPage', {
    productCode: product.baseProduct ?? product.code,
    variantCode: ProductUtils.getProductVariantCode(product),
    ...params,
    recommendData: recommendation,
  });
}

/** Reports products when they come into view, each once in the lifetime of this object. */
export class Impressions {
  private readonly seen = new Set<string | undefined>();

  /** A drag has ended at `offset`; `step` is the distance from one product to the next. */
  report(offset: number, step: number, products: ProductWsDTO[], recommendation?: Recommendation): void {
    if (offset <= 0 || offset >= step * products.length) return;
    this.reportSeen(products.slice(0, Math.floor((Theme.deviceWidth + offset) / step)), recommendation);
  }

  reportSeen(products: ProductWsDTO[], recommendation?: Recommendation): void {
    const fresh = products.filter(({ code }) => !this.seen.has(code) && this.seen.add(code));
    if (fresh.length > 0) O2aiTracker.postO2aiProductImpression(fresh, recommendation);
  }
}
