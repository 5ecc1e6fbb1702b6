import { asList } from '@/basics/as-list';
import { NullCheck } from '@/basics/null-check';
import { I18n } from '@/config/language/i18n';
import { speaksChinese } from '@/config/language/shown-language';
import type { GiftOfferRecord, MultiBuyRecord, MultiBuyTier, ProductWsDTO } from '@/records/product';
import { savingText, toFormattedValue } from './currency';
import { getPDPCurrentPrice, getPDPMarkDownPrice, getPDPMarkDownPriceValue } from './prices';

export const GiftOfferThresholdType = { ITEM_SPEND: 'ITEM_SPEND', QUANTITY: 'QUANTITY' } as const;

/** Chinese shops state the share that is still to be paid, in tenths if it is even: 20 % off is "8". */
const paidShare = (percent: number) => (percent % 10 === 0 ? percent / 10 : percent);

/** Without the error of floating point, which would make 71 of 100 "28% off". */
const percentOff = (before: number, now: number) => Number((((before - now) / before) * 100).toFixed(6));

function discountFigure(before: number, now: number): number {
  if (speaksChinese()) return paidShare(Math.ceil(100 - percentOff(before, now)));
  return Math.floor(percentOff(before, now));
}

const reference = (product: ProductWsDTO) => product.ovraOldPrice?.value ?? getPDPMarkDownPriceValue(product);

/** The discount of the flash sale; undefined if there is none. Does not check whether the sale is on. */
export function getPDPDiscountPercentage(product: ProductWsDTO | null | undefined): number | undefined {
  if (!product) return undefined;
  const before = reference(product);
  const now = product.flashSalePrice?.flashSalePriceData?.value ?? before;
  return before > now ? discountFigure(before, now) : undefined;
}

export function getMarkDownPricePercentage(product: ProductWsDTO | null | undefined): number | undefined {
  if (!product) return undefined;
  const before = reference(product);
  const now = product.ovraMarkDownPrice?.value ?? before;
  if (!(before > now)) return undefined;
  const off = Math.floor(percentOff(before, now));
  return speaksChinese() ? paidShare(100 - off) : off;
}

type Reply = MultiBuyRecord | null | undefined;
type TierPrice = 'basePrice' | 'avgDiscountedPrice' | 'totalDiscountedPrice' | 'totalRewardAmount';

function tierWith(reply: Reply, position: unknown, price: TierPrice): MultiBuyTier | undefined {
  const tier = typeof position === 'number' ? reply?.ovraMultiBuyPromotionList?.[position] : undefined;
  return tier?.[price] ? tier : undefined;
}

/** A price without its text gives undefined, a missing price the empty text: the product page distinguishes them. */
const tierText = (price: TierPrice) => (reply: Reply, position: number) => {
  const tier = tierWith(reply, position, price);
  return tier ? tier[price]?.formattedValue : '';
};

export const getTotalDiscountedPrice = tierText('totalDiscountedPrice');
export const getTotalRewardAmount = tierText('totalRewardAmount');
export const getAvgDiscountedPrice = (reply: Reply, position: number | string) =>
  tierText('avgDiscountedPrice')(reply, Number(position));

export function getBasePrice(reply: Reply, position: number): string {
  const { formattedValue, value } = tierWith(reply, position, 'basePrice')?.basePrice ?? {};
  if (NullCheck.isNull(value)) return formattedValue ?? '0';
  return formattedValue ?? toFormattedValue(String(value));
}

/** The price of a unit without the offer and with it. A tier without one of them saves nothing. */
function tierValues(reply: Reply, position: number) {
  const tier = tierWith(reply, position, 'basePrice');
  const [before, now] = [tier?.basePrice?.value, tier?.avgDiscountedPrice?.value];
  return before && !NullCheck.isNull(now) ? { before, now } : undefined;
}

export function getMultiBuyDiscountPercentage(reply: Reply, position: number): number {
  const prices = tierValues(reply, position);
  return prices ? discountFigure(prices.before, prices.now) : 0;
}

export function getDiscountPercentage(reply: Reply, position: number): number {
  const prices = tierValues(reply, position);
  return prices ? Math.round(percentOff(prices.before, prices.now) * 10) / 10 : 0;
}

export const getPromotionQuantity = (reply: Reply, position: number): number | undefined =>
  reply?.ovraMultiBuyPromotionList?.[position]?.quantity;

interface DiscountSource {
  normalPrice?: { data?: ProductWsDTO };
  discountPrice?: { data?: MultiBuyRecord; indexOfDiscount?: number };
}

function multiBuySaving(template: string, { data, indexOfDiscount }: NonNullable<DiscountSource['discountPrice']>) {
  if (indexOfDiscount === undefined) return '';
  const prices = tierValues(data, indexOfDiscount);
  if (!prices || prices.before <= prices.now) return '';
  const percent = Math.floor(percentOff(prices.before, prices.now));
  return (
    template.replace('{R1}', () => getTotalRewardAmount(data, indexOfDiscount) ?? '') +
    I18n.translate('pdp_discount_markdown_percentage').replace('{R1}', String(percent))
  );
}

/** "Save …" for a product or a tier of a multi-buy offer; the template has the placeholder `{R1}` for the amount. */
export function getDiscountedValue(template: string, source: DiscountSource | null | undefined): string {
  const product = source?.normalPrice?.data;
  if (!product) return source?.discountPrice ? multiBuySaving(template, source.discountPrice) : '';
  const [regular, current] = [getPDPMarkDownPrice(product, false), getPDPCurrentPrice(product, false)];
  const saving = Number(regular) - Number(current);
  if (current === '' || !(saving > 0)) return '';
  return template.replace('{R1}', () => savingText(saving));
}

export function getTranslationFreeGiftTag(type?: string, value?: number | string | null): string {
  if (type === GiftOfferThresholdType.ITEM_SPEND) return I18n.translate('pdp_free_gift_tag_label_amount');
  if (type !== GiftOfferThresholdType.QUANTITY || NullCheck.isEmpty(value)) return '';
  return I18n.translate(value === 1 ? 'pdp_free_gift_tag_label_purchase' : 'pdp_free_gift_tag_label_quantity');
}

/**
 * Groups the offers by promotion. A plain object sorts codes that are whole numbers to the front, as callers expect.
 */
export function groupByFreeGiftOffersPromotionCode(offers?: GiftOfferRecord[] | null): GiftOfferRecord[][] {
  const groups: Record<string, GiftOfferRecord[]> = Object.create(null);
  for (const offer of asList(offers)) {
    if (!offer.promotionCode) continue;
    const group = groups[offer.promotionCode] ?? [];
    groups[offer.promotionCode] = [...group, offer];
  }
  return Object.values(groups);
}
