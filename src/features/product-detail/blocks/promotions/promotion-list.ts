import { DateUtils } from '@/basics/date-utils';
import { I18n } from '@/config/language/i18n';
import type { GiftOfferRecord, ProductPromotion, ProductWsDTO } from '@/records/product';

function flashSaleEntry({ flashSalePrice }: ProductWsDTO): ProductPromotion {
  const start = new Date(DateUtils.convertISO8601ToTimestamp(flashSalePrice?.startDate)).toJSON() ?? '';
  return { longDescription: I18n.translate('flashsale_promotionTag'), promotionUrl: `tolvary://FLASHSALE/${start}` };
}

export const isFlashSaleEntry = ({ longDescription }: ProductPromotion): boolean =>
  longDescription === I18n.translate('flashsale_promotionTag');

/** A gift has promotions of its own, including the one that gives it away. */
const givenBy = ({ promotionCode, ovraGiftProduct }: GiftOfferRecord) =>
  (ovraGiftProduct?.ovraPromotions ?? []).filter(({ code }) => String(code) === promotionCode);

/** The product's entries on the page of promotions. In a flash sale the sale replaces the gifts. */
export function promotionList(
  promotions: ProductPromotion[],
  product: ProductWsDTO,
  isFlashSale: boolean,
): ProductPromotion[] {
  if (isFlashSale) return [flashSaleEntry(product), ...promotions];
  return [...promotions, ...(product.ovraGiftOffers ?? []).flatMap(givenBy)];
}
