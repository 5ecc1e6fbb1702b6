import type { CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import type { Call } from '../call';
import { deliveryAddressOf, knownAddress } from '../calls/addresses';
import { storeRecord } from '../calls/stores';
import { flashSessions } from '../shop/prices';
import { productRecord } from '../shop/product-record';
import { suppliers } from '../shop/products';
import { findStore } from '../shop/stores';
import { offers } from '../shop/texts';
import type { Cart } from '../state/carts';
import { paymentFields } from './payment';
import { rewardFields } from './rewards';
import { chosenDelivery, type LineTotals, totalsOf } from './totals';

function entryRecord(call: Call, totals: LineTotals, entryNumber: number): OrderEntryWsDTO {
  const { line, discount } = totals;
  const { product } = line.variant;
  const supplierCode = product.traits.supplier;
  const supplier = suppliers[supplierCode as keyof typeof suppliers];
  const onFlashSale = product.flashSale === 'running' ? flashSessions(call.shop.now()).running : undefined;
  const offer = offers[product.offer ?? ''];
  return {
    entryNumber,
    quantity: line.quantity,
    product: productRecord(call, line.variant),
    basePrice: call.price(totals.unit),
    basePriceWithDiscount: call.price(totals.total / line.quantity),
    totalPrice: call.price(totals.total),
    totalBasePrice: call.price(totals.base),
    totalDiscount: call.price(discount),
    appliedPromotions:
      discount > 0 && offer
        ? [{ promoNumber: product.offer, message: call.text(offer), amount: call.price(discount) }]
        : [],
    isSDD: supplier !== undefined,
    supplier: supplier && { code: supplierCode, name: supplier.name, remarks: '' },
    isStockAvailable: call.shop.limitOf(line.variant) > 0,
    insufficientStock: call.shop.limitOf(line.variant) < line.quantity,
    supportExpressDelivery: call.market.express && supplier === undefined,
    preOrder: product.traits.preOrder,
    freeSample: product.traits.isSample === true,
    flashSaleStartDate: onFlashSale?.startDate,
    flashSaleEndDate: onFlashSale?.endDate,
    selectedSubscriptionOffer: line.subscriptionOffer,
  };
}

/** The quantities alone: what a mini cart is. */
export const quantityRecord = (cart: Cart): CartWsDTO => ({
  code: cart.code,
  guid: cart.guid,
  cartUsage: cart.usage,
  totalUnitCount: cart.lines.reduce((units, { quantity }) => units + quantity, 0),
  entries: cart.lines.map(({ variant, quantity }, entryNumber) => ({
    entryNumber,
    quantity,
    product: { code: variant.code, baseProduct: variant.product.code },
  })),
});

export function cartRecord(call: Call, cart: Cart): CartWsDTO {
  const { market, price } = call;
  const totals = totalsOf(cart, market);
  const option = chosenDelivery(cart, market);
  const store = findStore(market.id, cart.store);
  const zone = option && { code: option.zone, name: option.zone.toUpperCase() };
  const isMember = cart.owner !== 'anonymous';
  const isHome = option?.type.includes('HOME');
  return {
    ...quantityRecord(cart),
    entries: totals.lines.map((line, entryNumber) => entryRecord(call, line, entryNumber)),
    totalItems: cart.lines.length,

    deliveryMode: option && { code: option.code, type: option.type, name: call.text(option.name) },
    deliveryZone: zone,
    selectedZone: zone,
    zoneDeliveryModeValueName: option && call.text(option.name),
    deliveryAddress: isMember && isHome ? deliveryAddressOf(call, cart) : undefined,
    billingAddress: isMember ? knownAddress(call, cart.billingAddress) : undefined,
    pickupStore: store && storeRecord(call, store),
    orderCountry: { isocode: option?.zone.toUpperCase() ?? market.country },
    deliveryCost: price(totals.delivery),
    freeDeliveryAmount: price(totals.awayFromFree),
    totalConsignmentAwayFreeDeliveryAmount: price(totals.awayFromFree),
    consignmentDeliveries: [
      {
        deliveryCharge: price(totals.delivery),
        awayFreeDeliveryAmount: price(option?.freeAbove ? totals.awayFromFree : 0),
        freeShipping: totals.delivery === 0,
      },
    ],

    subTotal: price(totals.subTotal),
    amountToPaySubTotal: price(totals.subTotal),
    amountToPayWithoutDelivery: price(totals.subTotal - totals.coupon - totals.voucher),
    amountToPay: price(totals.toPay),
    totalPrice: price(totals.total),
    productDiscounts: price(totals.offers),
    orderDiscounts: price(totals.coupon + totals.voucher + totals.bankOffer),
    totalDiscounts: price(totals.offers + totals.coupon + totals.voucher + totals.bankOffer),
    totalTax: price(0),

    appliedPromotions: [],
    receivedPromotions: [],
    ...rewardFields(call, cart, totals),
    ...paymentFields(call, cart, totals),
  };
}
