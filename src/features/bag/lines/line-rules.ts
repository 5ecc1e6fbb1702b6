import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import type { OrderEntryWsDTO } from '@/records/cart';
import type { ProductWsDTO } from '@/records/product';
import { freeLabel } from '@/rules/bag/amounts';
import { getEntryTotalPrice } from '@/rules/bag/entry-prices';
import { lineAllows } from '@/rules/kinds';
import { priceText } from '@/rules/product/currency';
import { ProductUtils } from '@/rules/product/product-utils';
import type { LineProps } from './line-props';

/** Identifies a line across reloads. Its number cannot: lines are renumbered when one is removed. */
export const lineKey = ({
  product,
  isGwp,
  freeSample,
  stampStatus,
  selectedSubscriptionOffer: plan,
}: OrderEntryWsDTO) =>
  [
    product?.code,
    isGwp && 'gift',
    freeSample && 'sample',
    stampStatus && 'stamps',
    plan && `subscribed ${plan.frequency} ${plan.subscriptionInstance?.instance}`,
  ]
    .filter(Boolean)
    .join(' ');

export const isFreeLine = (entry: OrderEntryWsDTO): boolean => getEntryTotalPrice(entry) === freeLabel();

const MOST_UNITS = 99;

/** The maximum quantity of a line, and whether it comes from the limit for one order rather than from the stock. */
export function quantityLimit(product: ProductWsDTO = {}): { max: number; isOrderLimit: boolean } {
  const perOrder = product.ovraMaxOrderQuantity || product.maxOrderQuantity;
  const stock = product.stock?.stockLevel ?? product.baseOptions?.[0]?.selected?.stock?.stockLevel;
  if (!perOrder) return { max: stock ?? MOST_UNITS, isOrderLimit: false };
  return { max: perOrder, isOrderLimit: stock == null || perOrder < stock };
}

/** The key of the text that says why a line cannot go into the express bag. */
function moveObstacle(entry: OrderEntryWsDTO): string | undefined {
  if (!entry.isSDD && !entry.isStockAvailable) return 'cart_move_to_express_product_oos';
  return entry.isSDD || !entry.supportExpressDelivery ? 'cart_move_to_express_product_not_support_lbl' : undefined;
}

export type LineState = ReturnType<typeof lineState>;

/** What a line shows, and which actions it allows. */
export function lineState(line: LineProps, canBeEdited: boolean) {
  const { item, expressToStandardCartData: leaving = {} } = line;
  const isFree = isFreeLine(item);
  const isLocked =
    !canBeEdited ||
    Object.keys(leaving).length > 0 ||
    (!item.freeSample && (isFree || getEntryTotalPrice(item) === ''));
  const hasFixedQuantity = isLocked || !lineAllows(item, 'changeQuantity');
  return {
    isOutOfStock: Boolean(line.isOutOfStockProducts || leaving.isOutOfStock),
    isShortGift: isFree && item.insufficientStock === true && Boolean(BuConfigFlags.isShowFreeGiftOOSRemind()),
    /** The units that are left, where they are too few. */
    available: item.availableAmount || leaving.isInsuffient || undefined,
    obstacle: line.isMoveCartEntry ? moveObstacle(item) : undefined,
    hasStepper: Boolean(line.onChangeQtyAction) && !hasFixedQuantity && !line.isDisableEditQuantity && !line.isEditMode,
    hasActions:
      Boolean(line.onPressDelete) &&
      !isLocked &&
      lineAllows(item, 'remove') &&
      !line.isDisableSwipe &&
      !line.isEditMode,
    /** It may be saved for later and wished for. */
    canBeKept: lineAllows(item, 'saveForLater'),
  };
}

/**
 * The price of one unit, and its old price. A bag that is picked up in Macau has separate prices. A gift has only an old
 * price: its total says that it is free.
 */
export function unitPrices(entry: OrderEntryWsDTO, market: string, isMacauPickup: boolean) {
  const { product, basePrice, basePriceWithDiscount, ovraReferencePriceData } = entry;
  const [value, written] =
    isMacauPickup && basePrice
      ? [basePrice.value, priceText(basePrice)]
      : [ProductUtils.getPDPCurrentPrice(product, false), ProductUtils.getPDPCurrentPrice(product)];
  const current = value === 0 ? '' : `${written ?? ''}${ProductUtils.getPDPTax(entry)}`;
  const markDown = ProductUtils.getPDPMarkDownPrice(product);
  const isHigher = (basePriceWithDiscount?.value ?? 0) > Number(value);
  const former = markDown && (isMacauPickup ? isHigher && priceText(basePriceWithDiscount) : markDown);
  const prefix =
    marketFacts(market).explainsPricesInBag && ovraReferencePriceData?.value
      ? `${I18n.translate('pdp_frequentlyBuyTogether_RRP')} `
      : '';
  return { current, former: former ? `${prefix}${former}` : '' };
}

/** The card holders' price that a line charges for a unit, where it is lower than the price shown for everybody. */
export function chargedCardPrice({ product, basePrice }: OrderEntryWsDTO): { key: string; price: string } | undefined {
  const charged = basePrice?.value;
  if (charged === undefined || charged >= Number(ProductUtils.getPDPCurrentPrice(product, false))) return undefined;
  const price = priceText(basePrice) ?? '';
  if (charged === product?.ovraElitePrice?.value) return { key: 'pdp_label_elitePrice', price };
  return charged === product?.ovraMarkDownMemPrice?.value ? { key: 'pdp_label_memberPrice', price } : undefined;
}

/** The two lines that describe a line's subscription; none without one. */
export function subscriptionTexts({ selectedSubscriptionOffer: offer }: OrderEntryWsDTO): string[] {
  if (!offer || !BuConfigFlags.isSubscriptionEnable()) return [];
  const { name = '', frequency = '', subscriptionInstance: instance } = offer;
  const months = I18n.translate('subsciption_month', { count: frequency }).replace('{}', String(frequency));
  const title = instance?.instanceType === 'MONTHLY' ? `${months} ${name}` : name;
  const delivery = `${instance?.name ?? ''} ${I18n.translate('subcription_delivery_tag')}`.trim();
  return [
    instance?.name ? `${title} (${I18n.translate('subsciption_one_front')})` : title,
    name ? `${delivery} (${name})` : delivery,
  ];
}
