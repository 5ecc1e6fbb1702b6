import { offerDiscount } from '../bag/totals';
import { inLanguage, type LanguageCode } from '../shop/languages';
import { type Market, price } from '../shop/markets';
import { cardPrice, runningSale } from '../shop/prices';
import { findVariant } from '../shop/products';
import { shownName } from '../shop/stores';
import { offers } from '../shop/texts';
import type { ScannedLine, ScanShopper } from '../state/scan-and-go';
import type { Shop } from '../state/shop';

/** Messages to the shopper, by the name of their text. */
export class Problem extends Error {}

const discountOf = ({ variant, unitPrice, quantity }: ScannedLine, market: Market): number =>
  offerDiscount(variant.product.offer, market, unitPrice, quantity);

/** After the products' offers, as in the online shop. */
export function totalOf(lines: ScannedLine[], market: Market): number {
  const totals = lines.map((line) => line.unitPrice * line.quantity - discountOf(line, market));
  return Math.round(totals.reduce((sum, total) => sum + total, 0) * 100) / 100;
}

const variantOf = (barcode: string) => findVariant(/^489000(\d{6})\d$/.exec(barcode)?.[1]);

export function setQuantity(shop: Shop, shopper: ScanShopper, code: string, quantity: number): void {
  if (!Number.isInteger(quantity) || quantity > shop.maxOrderQuantity) throw new Problem('tooMany');
  shopper.lines = shopper.lines
    .map((line) => (line.variant.code === code ? { ...line, quantity } : line))
    .filter((line) => line.quantity > 0);
}

/** The product is in the shopper's hand, so the online stock is ignored. The last scanned one comes first. */
export function addItem(shop: Shop, shopper: ScanShopper, barcode: string): ScannedLine {
  if (!shopper.store) throw new Problem('noStore');
  const variant = variantOf(barcode);
  if (!variant) throw new Problem('unknownCode');
  const { isSample, isGift, isVirtual, prescription, adultOnly } = variant.product.traits;
  if (isSample || isGift || isVirtual || prescription || adultOnly) throw new Problem('atTill');
  const quantity = 1 + (shopper.lines.find((line) => line.variant === variant)?.quantity ?? 0);
  if (quantity > shop.maxOrderQuantity) throw new Problem('tooMany');
  const line = {
    variant,
    quantity,
    unitPrice: cardPrice(variant, shopper.market, runningSale(shop), shopper.member?.group),
  };
  shopper.lines = [line, ...shopper.lines.filter((other) => other.variant !== variant)];
  return line;
}

export const nameOf = ({ variant }: ScannedLine, language: LanguageCode) => inLanguage(variant.product.name, language);

/** The complete data of the pages. */
export function shopperRecord({ market, store, lines, receipts }: ScanShopper, language: LanguageCode) {
  const money = (value: number) => price(market, value).formattedValue;
  const offerOn = (line: ScannedLine) => {
    const discount = discountOf(line, market);
    const text = offers[line.variant.product.offer ?? ''];
    return discount > 0 && text ? { name: inLanguage(text, language), discount: money(-discount) } : undefined;
  };
  const listed = (all: ScannedLine[]) => ({
    total: money(totalOf(all, market)),
    lines: all.map((line) => ({
      code: line.variant.code,
      name: nameOf(line, language),
      size: line.variant.size ?? '',
      quantity: line.quantity,
      offer: offerOn(line),
      total: money(totalOf([line], market)),
    })),
  });
  return {
    ...listed(lines),
    storeName: store && shownName(store, language),
    amount: totalOf(lines, market).toFixed(2),
    count: lines.reduce((sum, { quantity }) => sum + quantity, 0),
    receipts: receipts.map(({ orderId, date, points, ...receipt }) => ({
      ...listed(receipt.lines),
      orderId,
      date,
      points,
      storeName: shownName(receipt.store, language),
    })),
  };
}
