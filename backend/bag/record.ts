import type { AppliedPromotion, CartWsDTO, ConsignmentDelivery, OrderEntryWsDTO } from '@/records/cart';
import type { Call } from '../call';
import { deliveryAddressOf, knownAddress } from '../calls/addresses';
import { storeRecord } from '../calls/stores';
import { placeLabel } from '../forms/place-lists';
import { type DeliveryOption, daysToArrive, deliveryOptions, zoneOfRegion } from '../shop/delivery';
import { placeName } from '../shop/places';
import { flashSessions } from '../shop/prices';
import { productRecord } from '../shop/product-record';
import { suppliers } from '../shop/products';
import { findStore } from '../shop/stores';
import { offerOf, rhythmOf } from '../shop/subscription-plans';
import { offers } from '../shop/texts';
import type { Cart } from '../state/carts';
import type { DeliveryCharge } from './delivery-charges';
import { giftChoices } from './gifts';
import { paymentFields } from './payment';
import { rewardFields } from './rewards';
import { staffDiscountText, staffPromotion } from './staff-discount';
import { subscriptionTimeTable } from './subscription-time-table';
import { chosenDelivery, type LineTotals, type Totals, totalsOf } from './totals';

function entryRecord(call: Call, totals: LineTotals, entryNumber: number): OrderEntryWsDTO {
  const { line, discount } = totals;
  const { product } = line.variant;
  const supplierCode = product.traits.supplier;
  const supplier = suppliers[supplierCode as keyof typeof suppliers];
  const [running] = flashSessions(call.shop);
  const onFlashSale = product.flashSale === running.sale ? running : undefined;
  const offer = offers[totals.offer ?? ''];
  const isGwp = product.traits.isGift === true;
  const limit = call.shop.limitOf(line.variant);
  return {
    entryNumber,
    quantity: line.quantity,
    videoId: line.videoId,
    product: { ...productRecord(call, line.variant), isFreeGift: isGwp },
    isGwp,
    basePrice: call.price(totals.unit),
    basePriceWithDiscount: call.price(totals.total / line.quantity),
    totalPrice: call.price(totals.total),
    totalBasePrice: call.price(totals.base),
    totalDiscount: call.price(discount),
    appliedPromotions:
      discount > 0 && offer
        ? [{ promoNumber: totals.offer, message: call.text(offer), amount: call.price(discount) }]
        : [],
    missedOfferMessages: offer && discount === 0 ? [{ title: call.text(offer) }] : [],
    isSDD: supplier !== undefined,
    supplier: supplier && { code: supplierCode, name: supplier.name, remarks: '' },
    isStockAvailable: limit > 0,
    insufficientStock: limit < line.quantity,
    isOutOfStockFreeGift: isGwp && limit <= 0,
    supportExpressDelivery:
      call.market.express && supplier === undefined && !isGwp && !line.plan && !product.traits.preOrder,
    preOrder: product.traits.preOrder,
    freeSample: product.traits.isSample === true,
    flashSaleStartDate: onFlashSale?.startDate,
    flashSaleEndDate: onFlashSale?.endDate,
    selectedSubscriptionOffer: line.plan && offerOf(call, line.plan),
    oneTimeSubscriptionQty: line.plan && line.quantity,
  };
}

function chargeRecord({ price }: Call, cart: Cart, charge: DeliveryCharge): ConsignmentDelivery {
  const { supplier: code, fee, awayFromFree } = charge;
  const supplier = suppliers[code as keyof typeof suppliers];
  return {
    supplier: supplier && { code, name: supplier.name },
    deliveryCharge: price(fee),
    awayFreeDeliveryAmount: price(awayFromFree),
    freeShipping: fee === 0,
    estimatedDeliveryTime: (supplier ? [supplier.days, supplier.days + 2] : daysToArrive(cart.deliveryMode)).join('–'),
  };
}

/** Each offer once, with its discount on all lines together; then the banks', and that of staff. */
function promotionsOf(call: Call, totals: Totals): AppliedPromotion[] {
  const ofLines = Object.entries(offers).map(([promoNumber, text]) => ({
    promoNumber,
    message: call.text(text),
    off: totals.lines.reduce((sum, one) => sum + (one.offer === promoNumber ? one.discount : 0), 0),
  }));
  const message = totals.countedOffers
    .map(({ description }) => call.text(description))
    .join(call.language.startsWith('zh') ? '、' : ', ');
  const ofBanks = { promoNumber: 'bank', message, off: totals.bankOffer };
  const ofStaff = { promoNumber: staffPromotion, message: call.text(staffDiscountText), off: totals.staffDiscount };
  return [...ofLines, ofBanks, ofStaff]
    .filter(({ off }) => off > 0)
    .map(({ off, ...promotion }) => ({ ...promotion, amount: call.price(off) }));
}

/** The quantities, and what tells a subscription from a one-time purchase: what a mini cart is. */
export const quantityRecord = (cart: Cart): CartWsDTO => ({
  code: cart.code,
  guid: cart.guid,
  cartUsage: cart.usage,
  totalUnitCount: cart.lines.reduce((units, { quantity }) => units + quantity, 0),
  entries: cart.lines.map(({ variant, quantity, plan }, entryNumber) => ({
    entryNumber,
    quantity,
    product: { code: variant.code, baseProduct: variant.product.code },
    selectedSubscriptionOffer: plan && rhythmOf(plan),
  })),
});

/** The day from which the bag's pre-orders are sent, as shoppers read it. */
function preOrderDate(call: Call, cart: Cart): string | undefined {
  const line = cart.lines.find(({ variant }) => variant.product.traits.preOrder);
  const date = line && productRecord(call, line.variant).ovraPreOrderDeliveryDate;
  return date?.slice(0, 10).split('-').reverse().join('/');
}

const GST_PERCENT = 9;

/** Only Singapore shows the tax that is included in its prices. */
function includedTax({ market, price }: Call, { toPay }: Totals): Pick<CartWsDTO, 'totalTax' | 'taxes'> {
  if (market.id !== 'tvysg') return { totalTax: price(0) };
  const cents = Math.round((toPay * 100 * GST_PERCENT) / (100 + GST_PERCENT));
  return { totalTax: price(cents / 100), taxes: [{ code: 'sg-gst-full', percentValue: GST_PERCENT }] };
}

/** The zone of the address. The fee is that of the chosen zone until the delivery is set again. */
function zoneOfAddress(call: Call, cart: Cart): DeliveryOption | undefined {
  const option = chosenDelivery(cart, call.market);
  if (!option?.type.startsWith('HOME')) return option;
  const zone = zoneOfRegion(call.market, placeLabel(call, deliveryAddressOf(call, cart)?.province));
  return deliveryOptions(call.market).find((one) => one.type === 'HOME' && one.zone === zone) ?? option;
}

const zoneRecord = ({ language }: Call, option: DeliveryOption | undefined) =>
  option && { code: option.zone, name: placeName(option.zoneName ?? option.zone.toUpperCase(), language) };

const purchaseTypes = { recharge: 'RECHARGE', eGiftCard: 'E_GIFT_CARD', memberCard: 'MEMBER_CARD' } as const;

export function cartRecord(call: Call, cart: Cart): CartWsDTO {
  const { market, price } = call;
  const totals = totalsOf(cart, market);
  const option = chosenDelivery(cart, market);
  const store = findStore(market.id, cart.store);
  const isMember = cart.owner !== 'anonymous';
  // Below zero when points or cards pay a part of the delivery: with its fee it is the amount to pay.
  const withoutDelivery = price(totals.toPay - totals.delivery);
  const promotions = promotionsOf(call, totals);
  return {
    ...quantityRecord(cart),
    entries: totals.lines.map((line, entryNumber) => entryRecord(call, line, entryNumber)),
    purchaseType: cart.notes.purchase && purchaseTypes[cart.notes.purchase.kind],
    preOrderDeliveryDate: preOrderDate(call, cart),
    subscriptionTimeTableList: subscriptionTimeTable(call, cart),
    stockReservedTime: cart.notes.stockReservedTime as string | undefined,
    invoiceOption: cart.notes.invoice as CartWsDTO['invoiceOption'],
    externalMemberNumber: cart.notes.externalMember as string | undefined,
    eprescriptionCode: cart.notes.ePrescriptionCode as string | undefined,
    customerGroupDiscountType: cart.discountGroup,

    deliveryMode: option && { code: option.code, type: option.type, name: call.text(option.name) },
    deliveryBatchMapping: option?.type === 'HOME_XBORDER' ? [{ key: 'BC_SHIPMENT', value: 1 }] : undefined,
    deliveryZone: zoneRecord(call, isMember ? zoneOfAddress(call, cart) : option),
    selectedZone: zoneRecord(call, option),
    zoneDeliveryModeValueName: option && call.text(option.name),
    deliveryAddress: isMember ? deliveryAddressOf(call, cart) : undefined,
    paymentAddress: isMember ? knownAddress(call, cart.billingAddress) : undefined,
    deliverySlotId: cart.notes.timeslot as string | undefined,
    pickupStore: store && storeRecord(call, store),
    orderCountry: {
      isocode: option && !option.zoneName ? option.zone.toUpperCase() : (option?.country ?? market.country),
    },
    deliveryCost: price(totals.delivery),
    freeDeliveryAmount: price(market.freeDeliveryFrom),
    // Only the chain's own part: what else the bag holds does not change a supplier's fee.
    totalConsignmentAwayFreeDeliveryAmount: price(totals.charges.find(({ supplier }) => !supplier)?.awayFromFree ?? 0),
    consignmentDeliveries: totals.charges.map((charge) => chargeRecord(call, cart, charge)),

    amountToPaySubTotal: withoutDelivery,
    amountToPayWithoutDelivery: withoutDelivery,
    amountToPay: price(totals.toPay),
    totalPrice: price(totals.total),
    productDiscounts: price(totals.offers + totals.bankOffer),
    orderDiscounts: price(totals.coupon + totals.voucher + totals.staffDiscount),
    totalDiscounts: price(totals.offers + totals.coupon + totals.voucher + totals.bankOffer + totals.staffDiscount),
    ...includedTax(call, totals),

    appliedPromotions: promotions,
    receivedPromotions: promotions,
    gwpPrintMessages: giftChoices(call, cart),
    ...rewardFields(call, totals),
    ...paymentFields(call, cart, totals),
  };
}
