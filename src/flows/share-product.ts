import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { ShareHelper } from './share-helper';

/** The share text of a product that is bought with points: the market's own text, else the app's. */
export function redemptionText(title: string, points: string, link: string): string {
  const template = MessageCatalogue.getMessage('Redemption_Share_Msg');
  if (!template) {
    const offer = I18n.translate('redemption_member_my_reward_share_msg', { R1: points });
    return [title, offer, link].join('\n');
  }
  return template
    .replace('{name}', () => title)
    .replace('{point}', () => points)
    .replace('{url}', () => link);
}

function shareText(product: ProductWsDTO, title: string): string {
  const linkOf = (type: string) => BuConfigFlags.getMShareDomain(type, ProductUtils.getPDPCode(product));
  if (!product.ovraIsPointRedemption) return `${title}\n${linkOf(BuConfigFlags.mSharePDP)}`;
  const points = product.ovraMemberRedemptions?.[0]?.points ?? '';
  return redemptionText(title, String(points), linkOf(BuConfigFlags.mShareRedemptionPD));
}

/** Opens the share sheet with the product's name and link. */
export async function shareProduct(product: ProductWsDTO | null | undefined): Promise<void> {
  if (!product) return;
  const title = `${ProductUtils.getPDPBrandName(product)} ${ProductUtils.getPDPProductName(product)}`;
  FaEventLog.sendFAEventLog(FaEventName.SHARE_PRODUCT, {
    product_id: ProductUtils.getPDPCode(product),
    productName: title,
  });
  UxcamEvents.shareProductEvent(title);
  await ShareHelper.openShare(shareText(product, title));
}
