import type { Rows } from '../../layout/row-order';
import { PromotionModule } from './PromotionModule';

export const promotionRows: Rows = { promotions: { Block: PromotionModule } };
