import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NununiHelper } from '@/features/product-lists';
import { ask } from '@/store/ask';
import { NununiActions } from '@/store/nununi/actions';
import type { PageSnapshot } from '../../page/types';

declare module '../../page/types' {
  interface PageExtras {
    relatedKeywords?: string[];
  }
}

/** Requests the product's tags from the outside tag service, and reports which were shown. */
export async function askForKeywords({ page, keep }: PageSnapshot): Promise<void> {
  if (!BuConfigFlags.isTagServiceOnProductPage()) return;
  const productId = page.variantCode;
  const reply = await ask((done, failed) => NununiActions.getProductTags({ productId }, done, failed));
  const { relatedProducts, tags } = reply?.result ?? {};
  if (Array.isArray(relatedProducts) && relatedProducts.length > 0) {
    NununiHelper.sendNununiLog(relatedProducts.map((group) => group?.tag).join(' | '));
  }
  if (Array.isArray(tags)) keep({ relatedKeywords: [...new Set(tags.flatMap((tag) => tag?.text || []))] });
}
