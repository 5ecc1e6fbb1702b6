/*
 * Tests what a group in the bag says: the error group that a server code leads to, the order of
 * the shipments, and the notes of a heading. `enter` sets up a market with its switches and
 * messages before the rules run. The heading cases go from a small cart through the real fee rules
 * to plain text, so they also cover the step from cart to group.
 */
import { inMarket } from '@test/in-market';
import { I18n } from '@/config/language/i18n';
import type { CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import { getDeliveriesGroup } from '@/rules/bag/delivery-groups';
import { type Heading, ownHeading, supplierHeading } from './section-heading';
import { errorGroup, getBatchDeliveryTypeOrderList } from './section-rules';

/**
 * Codes that are missing here, such as RC_E1, exercise the fallbacks. {R1} is where the amount
 * goes: "Fee {R1}" becomes "Fee $40".
 */
const appMsgList = [
  { messageCode: 'RC_BOTH', heading: 'Heading', message: 'Message' },
  { messageCode: 'RC_PLAIN', message: 'Message' },
  { messageCode: 'ZARNEL2_PRODUCT', message: 'In store' },
  { messageCode: 'CHECKOUT_DELIVERY_FEE_HINT_LINE_1', message: 'Fee {R1}' },
  { messageCode: 'mybag.batchDelivery.firstShipment', message: 'First' },
  { messageCode: 'mybag.batchDelivery.secondShipment', message: 'Second' },
  { messageCode: 'XBoarderDeliveryTimeHKBC', message: '5 days' },
  { messageCode: 'XBoarderDeliveryTimeNonBC', message: '10 days' },
];
/**
 * A switch that is not given stays undefined, which is not the same as false: the shipment cases
 * differ in just that.
 */
const enter = (market: string, CARTS = {}) => inMarket(market, { config: { CARTS }, app: { appMsgList } });
beforeEach(async () => {
  enter('tvyhk');
  await I18n.setI18nConfig();
});

// With a heading, the message becomes the description; without one it moves up to the title. A
// code without a message is shown itself, less its RC_, and the in-store line then brings its own
// description.
test.each<[string, OrderEntryWsDTO, object]>([
  ['RC_BOTH', {}, { title: 'Heading', description: 'Message', canDelete: true, remedy: 'saveForLater' }],
  ['RC_PLAIN', { isGwp: true }, { title: 'Message', description: '', remedy: undefined }],
  ['RC_E1', { isZarnel2: true }, { title: 'E1', description: 'In store' }],
  ['RC_E191104', {}, { canDelete: false, remedy: undefined }],
  ['RC_E191109', {}, { canDelete: false, remedy: 'removeOneKind' }],
  ['RC_E170002', {}, { canDelete: true, remedy: undefined }],
])('the error group %s of %j', (code, entry, expected) => {
  expect(errorGroup(code, [entry], false)).toMatchObject(expected);
});

test('the error section of a doctor’s order leads to a new consultation, whatever the message catalogue contains', () => {
  // RC_BOTH has its own texts and offers saving for later in the table above. The last argument
  // must override both.
  expect(errorGroup('RC_BOTH', [{}], true)).toMatchObject({
    title: 'Your medicine is out of stock',
    remedy: 'newConsultation',
  });
});

// MO_SHIPMENT is listed with the switch unset and dropped at false. The other two stay at false,
// in a fixed order and not in that of the lines.
test.each([
  [['MO_SHIPMENT'], undefined, ['MO_SHIPMENT']],
  [['MO_SHIPMENT'], false, []],
  [['NON_BC_SHIPMENT', 'BC_SHIPMENT'], false, ['BC_SHIPMENT', 'NON_BC_SHIPMENT']],
] as const)('shipments %j with the switch at %s', (types, BATCH_DELIVERY_ENABLE, expected) => {
  enter('tvyhk', { BATCH_DELIVERY_ENABLE });
  expect(getBatchDeliveryTypeOrderList(types.map((deliveryBatchType) => ({ deliveryBatchType })))).toEqual(expected);
});

const price = (value: number) => ({ value, formattedValue: `$${value}` });
/**
 * The fee is set on the cart and on its one consignment, so cases with and without a group see the
 * same amounts. charged(40, 60) costs $40 and lacks $60 for free delivery.
 */
const charged = (fee: number, away: number, type = 'HOME', code = ''): CartWsDTO => ({
  entries: [{}],
  deliveryMode: { type, code },
  deliveryCost: price(fee),
  consignmentDeliveries: [{ deliveryCharge: price(fee), awayFreeDeliveryAmount: price(away) }],
});
const read = ({ notes }: Heading) =>
  notes.map((note) => note.map((part) => (typeof part === 'string' ? part : part.strong)).join(''));
/**
 * The spaces on both sides are part of the check, since the sentence is joined from separate
 * parts.
 */
const spend = expect.stringContaining(' $60 ');
const isFree = 'Delivery is free.';
/**
 * Listed against the order of their values, so that the cross-border case also checks the sorting.
 */
const shipments = [
  { key: 'NON_BC_SHIPMENT', value: 2 },
  { key: 'BC_SHIPMENT', value: 1 },
] as const;

test.each<[string, string, boolean, CartWsDTO, unknown[]]>([
  ['below the threshold', 'tvysg', true, charged(40, 60), [spend]],
  ['with suppliers under one title', 'tvysg', false, charged(40, 60), [spend, 'Fee $40']],
  ['free', 'tvysg', true, charged(0, 0), [isFree]],
  ['never free', 'tvysg', true, charged(40, 0), []],
  ['never free, with suppliers under one title', 'tvysg', false, charged(40, 0), []],
  ['picked up', 'tvysg', true, charged(40, 60, 'PICKUP'), []],
  ['picked up in Taiwan', 'tvytw', true, charged(40, 60, 'PICKUP'), [spend]],
  ['by express in Thailand', 'tvyth', true, charged(40, 60, 'HOME', 'HomeExpressDelivery'), []],
  ['in the Philippines', 'tvyph', true, charged(40, 60), ['Fee $40']],
  [
    'across the border',
    'tvyhk',
    true,
    { ...charged(40, 60, 'XBORDER_HOME'), deliveryBatchMapping: [...shipments] },
    ['Expected delivery', 'First: 5 days', 'Second: 10 days', 'Delivery fee: $40'],
  ],
])('own delivery %s', (_, market, SEPARATE_SUPPLIER_ENABLE, cart, notes) => {
  enter(market, { SEPARATE_SUPPLIER_ENABLE });
  // With the switch off there is no group, and the heading has to rely on the amounts of the whole
  // cart.
  const group = SEPARATE_SUPPLIER_ENABLE ? getDeliveriesGroup(cart)[0] : undefined;
  // English for Hong Kong has no hint about delivery times, so the cross-border case goes straight
  // from the introduction to the first shipment.
  expect(read(ownHeading(cart, group, { market, language: 'en-HK' }))).toEqual(notes);
});

test('a supplier without a name has a general title and no link', () => {
  // The line names no supplier, so the group's name is empty.
  const heading = supplierHeading(getDeliveriesGroup({ entries: [{ isSDD: true }] })[0]);
  expect(heading).toMatchObject({ title: 'Delivered by the supplier', supplierName: '', notes: [] });
});
