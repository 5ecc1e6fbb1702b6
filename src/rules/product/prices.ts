import { currentStore } from '@/config/current-store';
import type { OrderEntryWsDTO } from '@/records/cart';
import type { AlgoliaProductWsDTO, FlashSalePriceRecord, PriceRecord, ProductWsDTO } from '@/records/product';
import { priceText } from './currency';
import { FlashSaleUtils } from './flash-sale-utils';
import { type AnyProduct, isAlgoliaProductWsDTO } from './record-kind';

/** A text for display, or the bare number where there is none or none was asked for. */
type Price = string | number | undefined;

const read = (price: PriceRecord, formatted: boolean): Price => (formatted && price.formattedValue) || price.value;

const isRunning = ({ startDate, endDate }: FlashSalePriceRecord) =>
  FlashSaleUtils.getLayoutType(startDate, endDate) === 'OPENING';

/** `price` is a record on most rows, and a display text or a number on a few. */
export const commercePrice = ({ price }: ProductWsDTO): PriceRecord | undefined =>
  price && typeof price === 'object' ? price : undefined;

/** What a hit costs, written like its old price. */
export function getAlgoliaPDPCurrentPrice(hit: AlgoliaProductWsDTO | null | undefined): string {
  const amount = hit?.price ?? hit?.price_value;
  return amount === undefined || amount === null ? '' : priceText(Number(amount));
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
    ovraMarkDownPrice ??
    ovraPrice ??
    (commerce?.formattedValue || commerce?.value !== undefined ? commerce : priceData);
  if (found) return read(found, formatted);
  return payload?.discountPrice || (typeof price === 'string' ? price : '');
}

const isNumeric = (value: unknown): value is string | number =>
  typeof value === 'number' || (typeof value === 'string' && value.trim() !== '' && !Number.isNaN(Number(value)));

/** The regular price, to be struck through; empty when the product sells for it. */
export function getPDPMarkDownPrice(product: AnyProduct, formatted = true): Price {
  if (!product) return '';
  if ('formatted_oldPrice' in product && product.formatted_oldPrice) {
    const old = String(product.formatted_oldPrice);
    return old === getAlgoliaPDPCurrentPrice(product as AlgoliaProductWsDTO) ? '' : old;
  }
  if (isNumeric(product.price)) return isAlgoliaProductWsDTO(product) ? '' : product.price;
  const { ovraPrice } = product as ProductWsDTO;
  const regular = ovraPrice ? read(ovraPrice, formatted) : '';
  return regular === undefined || regular === getPDPCurrentPrice(product, formatted) ? '' : regular;
}

const firstValue = (...prices: (PriceRecord | undefined)[]): number =>
  prices.find((price) => price?.value !== undefined && price.value !== null)?.value ?? 0;

/** The selling price as a number, flash sales left aside. */
export function getPDPPriceValue(product: ProductWsDTO | null | undefined): number {
  if (!product) return 0;
  return firstValue(product.ovraMarkDownPrice, product.ovraPrice, commercePrice(product), product.priceData);
}

export function getPDPMarkDownPriceValue(product: ProductWsDTO | null | undefined): number {
  return product ? firstValue(product.ovraPrice, commercePrice(product), product.priceData) : 0;
}

/** Hong Kong taxes a few goods by the unit. */
export function getPDPTax(entry: OrderEntryWsDTO | null | undefined): string {
  const tax = entry?.ovraTaxPricePerQty;
  return currentStore.region() === 'tvyhk' && (tax?.value ?? 0) > 0 ? ` + ${tax?.formattedValue} Tax` : '';
}

export function getPromotionPrice(product: ProductWsDTO | null | undefined): { Price: string; remark: string } {
  const label = product?.ovraEndPricePromotion?.tag?.label;
  return { Price: product?.ovraPromotionEndPrice?.formattedValue ?? '', remark: label ? `(${label})` : '' };
}

/** What stands before the digits of a price. */
export const getPriceHeader = (formattedValue: string | undefined): string =>
  /^[^\d]*/.exec(formattedValue ?? '')?.[0].trim() ?? '';
