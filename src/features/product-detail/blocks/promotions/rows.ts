import { offersTargetPromotions } from '@/rules/product/target-promotions';
import type { Rows } from '../../layout/row-order';
import { PromotionModule } from './PromotionModule';

export const promotionRows: Rows = {
  promotions: {
    Block: PromotionModule,
    isLoading: ({ data }) => !data.pdpInitDone && !data.targetPromotions && offersTargetPromotions(),
  },
};
