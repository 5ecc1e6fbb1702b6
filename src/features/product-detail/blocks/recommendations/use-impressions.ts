import { useEffect, useState } from 'react';
import { Impressions } from '@/flows/recommended-products';
import type { ProductWsDTO } from '@/records/product';
import type { RecommendInfo } from '@/records/product-page';
import { useFirstInView } from '../../layout/in-view';

/** Reports each product once, as soon as the view with the returned ref is on the screen. */
export function useImpressions(products: ProductWsDTO[], recommendInfo: RecommendInfo | undefined) {
  const { ref, wasInView } = useFirstInView();
  const [impressions] = useState(() => new Impressions());
  useEffect(() => {
    if (wasInView) impressions.reportSeen(products, recommendInfo);
  }, [wasInView, impressions, products, recommendInfo]);
  return ref;
}
