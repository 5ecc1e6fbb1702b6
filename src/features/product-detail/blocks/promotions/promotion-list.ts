import { DateUtils } from '@/basics/date-utils';
import { I18n } from '@/config/language/i18n';
import type { GiftOfferRecord, ProductPromotion, ProductWsDTO } from '@/records/product';

function flashSaleEntry({ flashSalePrice }: ProductWsDTO): ProductPromotion {
  const start = new Date(DateUtils.convertISO8601ToTimestamp(flashSalePrice?.startDate)).toJSON() ?? '';
  return { longDescription: I18n.translate('flashsale_promotionTag'), promotionUrl: `tolvary://FLASHSALE/${start}` };
}

export const isFlashSaleEntry = ({ longDescription }: ProductPromotion): boolean =>
  longDescription === I18n.translate('flashsale_promotionTag');

/** A gift carries promotions of its own; the one that gives it away is among them. */
const givenBy = ({ promotionCode, ovraGiftProduct }: GiftOfferRecord) =>
  (ovraGiftProduct?.ovraPromotions ?? []).filter(({ code }) => String(code) === promotionCode);

/** What the page of promotions lists for a product. In a flash sale the sale takes the place of the gifts. */
export function promotionList(
  promotions: ProductPromotion[],
  product: ProductWsDTO,
  isFlashSale: boolean,
): ProductPromotion[] {
  if (isFlashSale) return [flashSaleEntry(product), ...promotions];
  return [...promotions, ...(product.ovraGiftOffers ?? []).flatMap(givenBy)];
}
