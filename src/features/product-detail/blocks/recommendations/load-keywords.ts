import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NununiHelper } from '@/features/product-lists';
import type { PageListener } from '../../page/types';

declare module '../../page/types' {
  interface PageExtras {
    relatedKeywords?: string[];
  }
}

/** Requests the product's tags from the outside tag service, and reports which were shown. */
export const loadKeywords: PageListener = ({ type }, { page, keep }) => {
  if (type !== 'started' || !BuConfigFlags.isTagServiceOnProductPage()) return;
  NununiHelper.callGetProductTagsAPI({ productId: page.variantCode }, (reply) => {
    const { relatedProducts, tags } = reply?.result ?? {};
    if (Array.isArray(relatedProducts) && relatedProducts.length > 0) {
      NununiHelper.sendNununiLog(relatedProducts.map((group) => group?.tag).join(' | '));
    }
    if (Array.isArray(tags)) keep({ relatedKeywords: [...new Set(tags.flatMap((tag) => tag?.text || []))] });
  });
};
