import type { AppliedVoucherDetail, CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import type { Call } from '../call';
import { memberAddresses } from '../calls/member';
import { storeRecord } from '../calls/stores';
import { findCoupon } from '../shop/coupons';
import { flashSessions } from '../shop/prices';
import { productRecord } from '../shop/product-record';
import { suppliers } from '../shop/products';
import { findStore } from '../shop/stores';
import { offers } from '../shop/texts';
import type { Cart } from '../state/carts';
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

/** A code stands in other fields in each half of the markets. */
function voucherFields(call: Call, cart: Cart): Partial<CartWsDTO> {
  const vouchers = cart.coupons.flatMap((code): AppliedVoucherDetail[] => {
    const coupon = findCoupon(code);
    return coupon
      ? [{ type: 'VOUCHER', voucherType: 'PROMOTION', voucherCode: code, code, description: call.text(coupon.name) }]
      : [];
  });
  const together = call.market.id === 'tvyhk' || call.market.id === 'tvytw';
  return together ? { appliedVoucherDetails: vouchers } : { appliedVouchers: vouchers };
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
  const addresses = cart.owner === 'anonymous' ? [] : memberAddresses(call);
  const addressOf = (wanted: string | undefined) => addresses.find(({ id }) => id === wanted);
  const isHome = option?.type.includes('HOME');
  return {
    ...quantityRecord(cart),
    entries: totals.lines.map((line, entryNumber) => entryRecord(call, line, entryNumber)),
    totalItems: cart.lines.length,

    deliveryMode: option && { code: option.code, type: option.type, name: call.text(option.name) },
    deliveryZone: zone,
    selectedZone: zone,
    zoneDeliveryModeValueName: option && call.text(option.name),
    deliveryAddress: isHome ? (addressOf(cart.deliveryAddress) ?? addresses[0]) : undefined,
    billingAddress: addressOf(cart.billingAddress),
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
    amountToPayWithoutDelivery: price(totals.subTotal - totals.coupon),
    amountToPay: price(totals.toPay),
    totalPrice: price(totals.toPay),
    productDiscounts: price(totals.offers),
    orderDiscounts: price(totals.coupon),
    totalDiscounts: price(totals.offers + totals.coupon),
    ovraVoucherAmount: price(totals.coupon),
    totalTax: price(0),

    appliedPromotions: [],
    receivedPromotions: [],
    ...voucherFields(call, cart),
    appliedBankDayPromotions: [],
    paymentMode: cart.paymentMode ? { code: cart.paymentMode } : undefined,
    selectedSubPaymentGateway: cart.subPaymentGateway,
  };
}
