import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { hasMemberPromotions } from './promotion-pages';

export type PromotionTabKey = 'promotionOffer' | 'hotPromotion' | 'memberPromotion' | 'storeCoupon' | 'onlineCoupon';

interface PromotionTab {
  key: PromotionTabKey;
  title: string;
}

const tab = (key: PromotionTabKey, title = I18n.translate(`promotion_main_tabButton_${key}`)) => ({ key, title });

/** The tabs of this market, in their order. */
export const promotionTabs = (): PromotionTab[] => [
  tab('promotionOffer'),
  ...(BuConfigFlags.isShowHotPromotion() === true ? [tab('hotPromotion')] : []),
  ...(hasMemberPromotions() ? [tab('memberPromotion', '歐維卡友専屬活動')] : []),
  tab('storeCoupon'),
  tab('onlineCoupon'),
];
