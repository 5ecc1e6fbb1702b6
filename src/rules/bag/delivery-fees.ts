import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { OrderEntryWsDTO } from '@/records/cart';
import type { PriceRecord } from '@/records/product';
import { type AnyCart, freeLabel, shownAmount } from './amounts';
import { getTranslationDeliveryMethod } from './delivery-names';

const priceOrFree = (price: PriceRecord | undefined) =>
  (price?.value ?? 0) > 0 ? (shownAmount(price) ?? '') : freeLabel();

/** The delivery fee, or the text for free delivery. */
export const getDeliveryFreePrice = (cart: AnyCart): string => priceOrFree(cart?.deliveryCost);

// The chain's own part of a cart that suppliers deliver too

const ownCharge = (cart: AnyCart) => cart?.consignmentDeliveries?.find(({ supplier }) => !supplier?.name);

/** The amount missing for free delivery by the chain. */
export const getTolvaryDeliveryFree = (cart: AnyCart): PriceRecord | undefined =>
  ownCharge(cart)?.awayFreeDeliveryAmount;
export const getTolvaryDeliveryFee = (cart: AnyCart): string =>
  priceOrFree(ownCharge(cart)?.deliveryCharge ?? cart?.deliveryCost);
export const getTolvaryExpectedDeliveryTime = (cart: AnyCart): string => ownCharge(cart)?.estimatedDeliveryTime ?? '';

/** In grams, for one unit: without and with its package. A product may have only one of them. */
function weightsOf({ product }: OrderEntryWsDTO): [net: number, gross: number] {
  const net = Number.parseFloat(product?.ovraWeight ?? '') || 0;
  const gross = 1000 * Number.parseFloat(String(product?.ovraDisplayGrossWeight ?? '')) || 0;
  return [net || gross, gross || net];
}

function weight(cart: AnyCart, kind: 0 | 1): string {
  const grams = (cart?.entries ?? [])
    .filter(({ isSDD }) => !isSDD)
    .reduce((sum, entry) => sum + weightsOf(entry)[kind] * (entry.quantity ?? 1), 0);
  return grams > 0 ? `${Number((grams / 1000).toFixed(2))} kg` : '';
}

export const getTolvaryDeliveryWeight = (cart: AnyCart): string => weight(cart, 0);
export const getTolvaryDeliveryWeightWithPackage = (cart: AnyCart): string => weight(cart, 1);

/** Explains the delivery fee, on up to two lines; the second one is for carts that suppliers deliver too. */
export function getDeliveryFeeHint(
  cart: AnyCart,
  line1Code = 'CHECKOUT_DELIVERY_FEE_HINT_LINE_1',
  line2Code = 'CHECKOUT_DELIVERY_FEE_HINT_LINE_2',
  showsZero = false,
  withLine2 = false,
): string {
  const line2 = withLine2 ? MessageCatalogue.getMessage(line2Code) : '';
  if (getDeliveryFreePrice(cart) === freeLabel()) return line2;
  if (cart?.deliveryMode?.code === 'MacauPickupExpressDelivery-tvyhk') {
    return MessageCatalogue.getMessage('CHECKOUT_DELIVERY_REMARK_MACAU_CCE');
  }
  const values = {
    '{deliveryTypeName}': getTranslationDeliveryMethod(cart?.deliveryMode?.name),
    '{R1}': cart?.deliveryCost?.formattedValue,
    '{R2}': getTolvaryDeliveryFree(cart)?.formattedValue ?? (showsZero ? '$0' : ''),
    '{R3}': cart?.freeDeliveryAmount?.formattedValue,
  };
  // Each replacement is a function, because a price begins with "$", which has a special meaning in replacement texts.
  const line1 = Object.entries(values).reduce(
    (text, [placeholder, value]) => text.replace(placeholder, () => value ?? ''),
    MessageCatalogue.getMessage(line1Code),
  );
  return [line1, line2].filter(Boolean).join('\n');
}
