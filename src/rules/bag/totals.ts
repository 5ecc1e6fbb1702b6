import { marketFacts } from '@/config/market-facts';
import type { PriceRecord } from '@/records/product';
import { unitsIn } from '@/store/cart/carts';
import { type AnyCart, shownAmount } from './amounts';

export const getSubtotalPrice = (cart: AnyCart): string =>
  shownAmount(marketFacts().hasOwnSubtotal ? cart?.amountToPaySubTotal : cart?.amountToPayWithoutDelivery) ?? '0';

export const getRoundingPrice = (cart: AnyCart): string => shownAmount(cart?.amountToPayRemainder) ?? '0';

/** @public */
export const getTotalReferencePrice = (cart: AnyCart): string | undefined =>
  shownAmount(cart?.ovraTotalReferencePriceData);

/** @public */
export const getUnitPriceTotalPrice = (
  totals: { totalPriceWithoutPromotions?: PriceRecord; baseTotalPrice?: PriceRecord } | null | undefined,
): string => shownAmount(totals?.totalPriceWithoutPromotions) ?? shownAmount(totals?.baseTotalPrice) ?? '0';

export const getAmountToPay = (cart: AnyCart): string => shownAmount(cart?.amountToPay) ?? '';

/** The same as a number, for wallets. */
export const getTotalPriceValue = (cart: AnyCart): number => cart?.amountToPay?.value ?? cart?.totalPrice?.value ?? 0;

export const getCurrencyIso = (cart: AnyCart): string =>
  cart?.totalPrice?.currencyIso ?? cart?.amountToPay?.currencyIso ?? '';

export const getPaymentMode = (cart: AnyCart): string => cart?.paymentMode?.code ?? '';

/** In units, not lines. */
export const getTotalItem: (cart: AnyCart) => number = unitsIn;

/** The order's id in a wallet's payment. */
export const getPaymentOutTradeOrderId = (
  placedOrder: { authInfoFieldsNameValue?: { entry?: { key?: string; value?: string }[] } } | null | undefined,
): string => placedOrder?.authInfoFieldsNameValue?.entry?.find(({ key }) => key === 'orderId')?.value ?? '';

// Tax

export function getTaxPrice(cart: AnyCart): string | undefined {
  const { value = 0, formattedValue } = cart?.totalTax ?? {};
  return value > 0 && formattedValue ? `: ${formattedValue}` : undefined;
}

/** The rate in per cent, the full or the standard one; empty if there is none. */
export function getTaxValue(cart: AnyCart, isStandard = false): number | '' {
  const tax = cart?.taxes?.find(({ code }) => (isStandard ? code === 'Standard' : code?.includes('-full')));
  return (tax?.percentValue ?? 0) > 0 ? (tax?.percentValue as number) : '';
}

/** The tax's name, in markets that show it. */
export const getTaxType = (): string => marketFacts().taxName ?? '';
