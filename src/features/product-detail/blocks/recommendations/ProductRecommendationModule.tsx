import { useEffect, useState } from 'react';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { useFoundationPopup } from '@/features/foundation-finder';
import type { ProductProps } from '@/features/product-lists';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import type { RecommendInfo } from '@/records/product-page';
import type { BlockProps } from '../../page/types';
import { findProducts } from './find-products';
import { ProductStrip } from './ProductStrip';
import { codesOf } from './recommendation-rules';
import { useAgeQuestion } from './use-age-question';

declare module '../../page/types' {
  interface PageExtras {
    /** The products of `recommendatedProduct` were found, or there are none. */
    hasRecommendedProducts?: boolean;
  }
}

const tile: ProductProps = {
  isDisableHeartIcon: true,
  reportAdd: () => FaEventLog.sendFAEventLog(FaEventName.ADD_TO_CART, { is_from_product_recommendation: true }),
};

/** Recommended products that can be added to the bag directly. */
export function ProductRecommendationModule({ page }: BlockProps) {
  const answer = page.data.recommendatedProduct;
  // Every start-up drops the answer and requests it again. The row stays in the meantime, so that the page does not
  // jump.
  const [shown, setShown] = useState<{ products: ProductWsDTO[]; recommendInfo: RecommendInfo }>();
  const { keep } = page.actions;
  const askForAge = useAgeQuestion(page);
  const offerFoundationPopup = useFoundationPopup();
  useEffect(() => {
    if (!answer) return;
    let isWanted = true;
    const { _id, product_code } = answer;
    const onAnswer = (found: ProductSearchResult) => {
      if (!isWanted) return;
      askForAge(found);
      offerFoundationPopup(found);
    };
    findProducts(codesOf(answer), onAnswer).then((products) => {
      if (!isWanted) return;
      if (products.length > 0) setShown({ products, recommendInfo: { _id, product_code } });
      keep({ hasRecommendedProducts: true });
    });
    return () => {
      isWanted = false;
    };
  }, [answer, keep, askForAge, offerFoundationPopup]);

  if (!shown) return null;
  return (
    <ProductStrip {...shown} title={I18n.translate('pdp_recommended_products_title')} tile={tile} countsAt="dragEnd" />
  );
}
