import type { OrderEntryWsDTO } from '@/records/cart';
import type { OrderRecord } from '@/records/order';
import { type LineAct, lineAllows, lineKind, type OrderAct, orderAllows, orderKind } from './kinds';

const lineActs: LineAct[] = ['changeQuantity', 'remove', 'saveForLater', 'orderAgain', 'return'];
const orderActs: OrderAct[] = ['edit', 'ship', 'orderAgain', 'return', 'cancel'];

const subscribed: OrderEntryWsDTO = { selectedSubscriptionOffer: { frequency: 6 } };
const doctorsBag: OrderRecord = { cartUsage: 'EXPRESS', eprescriptionCode: 'RX1' };

test.each<[kind: string, OrderEntryWsDTO, OrderRecord, allowed: string]>([
  ['ordinary', {}, {}, 'changeQuantity remove saveForLater orderAgain return'],
  ['ordinary', { selectedSubscriptionOffer: {} }, {}, 'changeQuantity remove saveForLater orderAgain return'],
  ['preOrder', { product: { preOrder: true } }, {}, 'changeQuantity remove saveForLater orderAgain return'],
  ['prescription', { product: { ovraPrescription: true } }, {}, 'changeQuantity remove saveForLater orderAgain return'],
  ['voucher', { product: { ovraIsVirtualProduct: 'true' } }, {}, 'changeQuantity remove saveForLater orderAgain'],
  ['subscription', subscribed, {}, 'remove return'],
  ['subscription', {}, { cartUsage: 'SUBSCRIPTION' }, 'return'],
  ['memberCard', { product: { isLoyaltyCardProduct: true } }, {}, 'remove'],
  ['freeSample', { freeSample: true, isGwp: true }, {}, 'remove'],
  ['gift', { isGwp: true }, {}, ''],
  ['reward', {}, { cartUsage: 'REDEMPTION' }, ''],
  // Nothing changes in a bag that a doctor has filled, whatever it holds.
  ['prescription', { product: { ovraPrescription: true } }, doctorsBag, 'orderAgain return'],
  ['ordinary', {}, doctorsBag, 'orderAgain return'],
])('a line of the kind %s: %j in %j', (kind, line, order, allowed) => {
  expect(lineKind(line, order)).toBe(kind);
  expect(lineActs.filter((act) => lineAllows(line, act, order)).join(' ')).toBe(allowed);
});

test.each<[kind: string, OrderRecord | undefined, allowed: string]>([
  ['ordinary', undefined, 'edit ship orderAgain return cancel'],
  ['ordinary', { cartUsage: 'EXPRESS' }, 'edit ship orderAgain return cancel'],
  ['prescription', doctorsBag, 'ship orderAgain return cancel'],
  ['subscription', { cartUsage: 'SUBSCRIPTION_MASTER' }, 'edit ship cancel'],
  ['subscriptionDelivery', { cartUsage: 'SUBSCRIPTION' }, 'ship return cancel'],
  ['voucher', { virtualProductCartType: 'VIRTUAL_PRODUCT_ONLY' }, 'edit orderAgain cancel'],
  ['voucher', { entries: [{ product: { ovraIsVirtualProduct: true } }] }, 'edit orderAgain cancel'],
  ['ordinary', { entries: [{ product: { ovraIsVirtualProduct: true } }, {}] }, 'edit ship orderAgain return cancel'],
  ['reward', { cartUsage: 'REDEMPTION' }, ''],
  ['topUp', { cartUsage: 'SAVED', purchaseType: 'RECHARGE' }, ''],
  ['giftCard', { purchaseType: 'E_GIFT_CARD' }, ''],
  ['memberCard', { purchaseType: 'MEMBER_CARD' }, ''],
])('an order of the kind %s: %j', (kind, order, allowed) => {
  expect(orderKind(order)).toBe(kind);
  expect(orderActs.filter((act) => orderAllows(order, act)).join(' ')).toBe(allowed);
});
