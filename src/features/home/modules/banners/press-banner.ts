import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { appName } from '@/platform/app-info';
import { HomeComponentType } from '../../layout/home-component-type';
import type { HomeSettings } from '../../layout/module-props';
import type { BannerItem } from './banner-item';

const campaignPaths = ['PMC', 'PMLAND'];

/** Reports the press on a large banner and follows its link. */
export function pressBanner(item: BannerItem, index: number, { tvyComponentId, onPress }: HomeSettings): void {
  const { targetConfig = {}, startDate, item_list_id, item_list_name } = item;
  const { path = '', id, rowId = 0, name } = targetConfig;
  if (path === 'SKIN_ANALYZER') FaEventLog.sendModifaceTotalCountFAEvent('Banner');
  else if (path === 'GRABCOUPON') {
    FaEventLog.sendFAEventLog('grab_coupon_landing', { eventLabel: 'HomepageHeroBanner' });
  }

  const time = FaEventLog.formatTimeEventLog(startDate);
  const isPromotion = item_list_name?.includes('promo');
  const code = campaignPaths.includes(path) ? (id ?? '') : '';
  const promotion = {
    promotion_id: isPromotion ? `${time}_${item_list_id}` : 'not set',
    promotion_name: isPromotion ? `${time}_${item_list_name}` : 'not set',
    creative_name: `${time}_${name ?? ''}`,
    creative_slot: `${tvyComponentId ?? ''}_${index}`,
  };
  FaEventLog.sendFAEventLog(FaEventName.SELECT_PROMOTION, {
    eventCategory: 'Interaction',
    eventAction: 'ClickBannerEvent',
    eventLabel: FaEventLog.toWebLink(path, id),
    bannerCode: rowId,
    campaignCode: code,
    promotionCode: code,
    ...promotion,
    items: [{ ...promotion, affiliation: appName() }],
  });
  if (path.toUpperCase().includes('FLASHSALE')) FaEventLog.sendFlashSaleSelectPromotionEventLog();
  onPress?.({ componentId: HomeComponentType.ImageModule_Mode_1, ...targetConfig, index });
  FaEventLog.sendHomeMainBannerEventLog(targetConfig);
}
