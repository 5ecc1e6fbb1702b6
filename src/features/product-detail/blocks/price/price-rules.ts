import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { serverNow } from '@/config/server-clock';
import type { MultiBuyRecord, ProductWsDTO } from '@/records/product';
import { FlashSaleUtils } from '@/rules/product/flash-sale-utils';
import { ProductUtils } from '@/rules/product/product-utils';

/**
 * An ended sale counts as open too: the page is reloaded at its end. Until the server's time is known the device's
 * decides, for the page's layout only, never for a price.
 */
export function isOpeningFlashSale(
  isFlashSale: boolean,
  { flashSalePrice: sale }: ProductWsDTO,
  now = new Date(serverNow()).toISOString(),
): boolean {
  return isFlashSale && FlashSaleUtils.getLayoutType(sale?.startDate, sale?.endDate, now) !== 'COMING';
}

/** Whether the stores can be asked for the product: they have neither what a supplier sends nor what is e-mailed. */
export const hasStoreStock = (product: ProductWsDTO): boolean =>
  Boolean(BuConfigFlags.isStoreStockAvailabilityEnabled()) &&
  !ProductUtils.getIsSDD(product) &&
  !ProductUtils.getIsVirtualProduct(product);

/** Only low stock is worth mentioning. */
export function stockWarning(status: string | undefined): { label: string; isOut: boolean } | undefined {
  const label = ProductUtils.getStockLabel(status);
  const isOut = label === I18n.translate('pdp_label_oos');
  return isOut || label === I18n.translate('pdp_label_lowInStock') ? { label, isOut } : undefined;
}

/** The button of a multi-buy tier. */
export interface TierTexts {
  title: string;
  total: string;
  notes: string[];
}

function tierNotes(offer: MultiBuyRecord, tier: number, isNewLayout: boolean): string[] {
  const average = ProductUtils.getAvgDiscountedPrice(offer, tier);
  if (ProductUtils.getTotalDiscountedPrice(offer, tier) === average) return [];
  const reward = ProductUtils.getTotalRewardAmount(offer, tier);
  const each = `${average ?? ''} ${I18n.translate('pdp_discount_each')}`;
  if (isNewLayout) return [I18n.translate('pdp_volume_offer_label_extraSavings'), reward ?? each].filter(Boolean);
  return [reward ? `${I18n.translate('pdp_discount_save')} ${reward}` : each];
}

export function tierTexts(offer: MultiBuyRecord, tier: number, isNewLayout: boolean): TierTexts {
  const quantity = ProductUtils.getPromotionQuantity(offer, tier) ?? '';
  return {
    title: isNewLayout
      ? I18n.translate('pdp_discount_buy_qty', { R1: quantity })
      : `${I18n.translate('pdp_discount_buy')} ${quantity}`,
    total: ProductUtils.getTotalDiscountedPrice(offer, tier) ?? '',
    notes: tierNotes(offer, tier, isNewLayout),
  };
}

/** The unit price within a tier. One that saves nothing shows neither "0% off" nor the same price struck through. */
export function tierPrice(offer: MultiBuyRecord, tier: number) {
  const average = ProductUtils.getAvgDiscountedPrice(offer, tier) ?? '';
  const saving = ProductUtils.getDiscountedValue(I18n.translate('pdp_discount_markdown'), {
    discountPrice: { data: offer, indexOfDiscount: tier },
  });
  if (!saving) return { average };
  const percentage = ProductUtils.getMultiBuyDiscountPercentage(offer, tier);
  return {
    average,
    discount: I18n.translate('pdp_discount_percentage_off', { R1: percentage }),
    base: ProductUtils.getBasePrice(offer, tier),
    saving,
  };
}
