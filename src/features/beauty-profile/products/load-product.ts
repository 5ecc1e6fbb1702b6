import type { ProductWsDTO } from '@/records/product';
import { ask } from '@/store/ask';
import { PdpActions } from '@/store/pdp/actions';

/** A product by its code, without affecting the product page's slice. */
export const loadProduct = (productCode: string) =>
  ask<ProductWsDTO | undefined>((onSuccess, onFailure) =>
    PdpActions.getProductDetail({ productCode, fields: 'DEFAULT', isRecommendation: true, onSuccess, onFailure }),
  );
