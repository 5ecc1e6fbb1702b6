import { NullCheck } from '@/basics/null-check';
import { marketFacts } from '@/config/market-facts';
import type { OrderEntryWsDTO } from '@/records/cart';
import type { AlgoliaProductWsDTO, FlashSalePriceRecord, PriceRecord, ProductWsDTO } from '@/records/product';
import { formatMoney } from './currency';
import { FlashSaleUtils } from './flash-sale-utils';
import { type AnyProduct, asText, commercePrice, isAlgoliaProductWsDTO } from './record-kind';

/** A formatted text, or the bare number if there is no text or none was requested. */
type Price = string | number | undefined;

const read = (price: PriceRecord, formatted: boolean): Price => (formatted && price.formattedValue) || price.value;

const isRunning = ({ startDate, endDate }: FlashSalePriceRecord) =>
  FlashSaleUtils.getLayoutType(startDate, endDate) === 'OPENING';

const hasValue = (price: PriceRecord | undefined) => !NullCheck.isNull(price?.value);

const isNumeric = (value: unknown): value is string | number =>
  typeof value === 'number' || (typeof value === 'string' && value.trim() !== '' && !Number.isNaN(Number(value)));

/** The price of a search result, formatted like its old price. */
export function getAlgoliaPDPCurrentPrice(hit: AlgoliaProductWsDTO | null | undefined): string {
  const amount = hit?.price ?? hit?.price_value;
  return isNumeric(amount) ? formatMoney(Number(amount), asText(hit?.formatted_oldPrice)) : '';
}

/** The selling price: of the flash sale while it runs, else marked down, else regular. */
export function getPDPCurrentPrice(product: AnyProduct, formatted = true): Price {
  if (!product) return '';
  if (isAlgoliaProductWsDTO(product)) return getAlgoliaPDPCurrentPrice(product);
  const { flashSalePrice, ovraMarkDownPrice, ovraPrice, priceData, payload, price } = product;
  if (flashSalePrice && isRunning(flashSalePrice)) {
    if (flashSalePrice.flashSalePriceData) return read(flashSalePrice.flashSalePriceData, formatted);
    if (flashSalePrice.formattedValue) return read(flashSalePrice, formatted);
  }
  const commerce = commercePrice(product);
  const found =
    ovraMarkDownPrice ?? ovraPrice ?? (commerce?.formattedValue || hasValue(commerce) ? commerce : priceData);
  if (found) return read(found, formatted);
  return asText(payload?.discountPrice) || asText(price);
}

/** The regular price, to be struck through; empty when the product sells for it. */
export function getPDPMarkDownPrice(product: AnyProduct, formatted = true): Price {
  if (!product) return '';
  if (isAlgoliaProductWsDTO(product)) {
    const old = asText(product.formatted_oldPrice);
    return old === getAlgoliaPDPCurrentPrice(product) ? '' : old;
  }
  // A few kinds of rows have their regular price as a bare number.
  if (isNumeric(product.price)) return product.price;
  const regular = (product.ovraPrice && read(product.ovraPrice, formatted)) ?? '';
  return regular === getPDPCurrentPrice(product, formatted) ? '' : regular;
}

/** The members' price, if it differs. */
export function getPDPMemberPrice(product: AnyProduct): string {
  if (!isAlgoliaProductWsDTO(product)) return asText(product?.ovraMarkDownMemPrice?.formattedValue);
  const { memberPrice, formatted_oldPrice } = product;
  if (!isNumeric(memberPrice)) return asText(memberPrice);
  return Number(memberPrice) > 0 ? formatMoney(Number(memberPrice), asText(formatted_oldPrice)) : '';
}

export const getPDPElitePrice = (product: AnyProduct): string =>
  asText((product as ProductWsDTO | undefined)?.ovraElitePrice?.formattedValue);

const firstValue = (...prices: (PriceRecord | undefined)[]): number => prices.find(hasValue)?.value ?? 0;

/** The selling price as a number, without flash sales. */
export function getPDPPriceValue(product: ProductWsDTO | null | undefined): number {
  if (!product) return 0;
  return firstValue(product.ovraMarkDownPrice, product.ovraPrice, commercePrice(product), product.priceData);
}

export function getPDPMarkDownPriceValue(product: ProductWsDTO | null | undefined): number {
  return product ? firstValue(product.ovraPrice, commercePrice(product), product.priceData) : 0;
}

/** A few goods are taxed by the unit. */
export function getPDPTax(entry: OrderEntryWsDTO | null | undefined): string {
  const tax = entry?.ovraTaxPricePerQty;
  const isTaxed = marketFacts().taxesUnits && tax && (tax.value ?? 0) > 0;
  return isTaxed ? ` + ${read(tax, true) ?? ''} Tax` : '';
}

export function getPromotionPrice(product: ProductWsDTO | null | undefined): { Price: string; remark: string } {
  const label = product?.ovraEndPricePromotion?.tag?.label;
  return { Price: product?.ovraPromotionEndPrice?.formattedValue ?? '', remark: label ? `(${label})` : '' };
}

/** The part before the digits of a price, including Malaysia's space between them. */
export const getPriceHeader = (formattedValue: string | undefined): string =>
  /^[^\d]*/.exec(formattedValue ?? '')?.[0].trimStart() ?? '';
