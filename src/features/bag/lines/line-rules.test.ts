import { inMarket } from '@test/in-market';
import { I18n } from '@/config/language/i18n';
import type { OrderEntryWsDTO } from '@/records/cart';
import type { LineProps } from './line-props';
import { chargedCardPrice, lineState, quantityLimit, subscriptionTexts, unitPrices } from './line-rules';

const price = (value: number) => ({ value, formattedValue: `$${value}` });
beforeEach(async () => {
  inMarket('tvyhk', { config: { SUBSCRIPTION: { ENABLE: true }, MYBAG: { SHOW_FREE_GIFT_OOS_REMIND: true } } });
  await I18n.setI18nConfig();
});

test.each([
  [{ maxOrderQuantity: 5, stock: { stockLevel: 10 } }, 5, true],
  [{ maxOrderQuantity: 10, stock: { stockLevel: 10 } }, 10, false],
  [{ ovraMaxOrderQuantity: 3, maxOrderQuantity: 10 }, 3, true],
  [{ maxOrderQuantity: 10, baseOptions: [{ selected: { stock: { stockLevel: 5 } } }] }, 10, false],
  [{ stock: { stockLevel: 7 } }, 7, false],
  [{}, 99, false],
])('the limit of %j is %i', (product, max, isOrderLimit) => {
  expect(quantityLimit(product)).toEqual({ max, isOrderLimit });
});

const fixed = { hasStepper: false, hasActions: false };
const free = { totalPrice: price(0) };
test.each<[string, OrderEntryWsDTO, Partial<LineProps>, object]>([
  ['an ordinary line', {}, {}, { hasStepper: true, hasActions: true, canBeKept: true }],
  ['a gift', free, {}, { ...fixed, isShortGift: false }],
  ['a gift that is short', { ...free, insufficientStock: true }, {}, { isShortGift: true }],
  [
    'a line paid with stamps',
    { ...free, stampStatus: 'VALID', insufficientStock: true },
    {},
    { hasStepper: true, isShortGift: false },
  ],
  ['a sample', { ...free, freeSample: true }, {}, { hasStepper: false, hasActions: true, canBeKept: false }],
  [
    'a member card',
    { product: { isLoyaltyCardProduct: true } },
    {},
    { hasStepper: false, hasActions: true, canBeKept: false },
  ],
  [
    'a subscription',
    { selectedSubscriptionOffer: { name: 'X' } },
    {},
    { hasStepper: false, hasActions: true, canBeKept: false },
  ],
  [
    'a line that leaves the express bag',
    {},
    { expressToStandardCartData: { isInsuffient: 2 } },
    { ...fixed, available: 2 },
  ],
  [
    'a supplier’s line for express',
    { isSDD: true },
    { isMoveCartEntry: true },
    { obstacle: 'cart_move_to_express_product_not_support_lbl' },
  ],
  [
    'a sold-out line for express',
    { supportExpressDelivery: true },
    { isMoveCartEntry: true },
    { obstacle: 'cart_move_to_express_product_oos' },
  ],
])('%s', (_, entry, props, expected) => {
  const line = {
    item: { totalPrice: price(5), ...entry },
    onPressDelete: jest.fn(),
    onChangeQtyAction: jest.fn(),
    ...props,
  };
  expect(lineState(line, true)).toMatchObject(expected);
  expect(lineState(line, false)).toMatchObject(fixed);
});

test('unit prices show tax and the recommended price in Hong Kong, and Macau has its own format', () => {
  const entry = {
    product: { ovraPrice: price(100), ovraMarkDownPrice: price(80) },
    basePrice: price(82),
    basePriceWithDiscount: price(103),
    ovraTaxPricePerQty: price(4),
    ovraReferencePriceData: price(90),
  };
  expect(unitPrices(entry, 'tvyhk', false)).toEqual({ current: '$80 + $4 Tax', former: 'RRP $100' });
  expect(unitPrices(entry, 'tvyhk', true)).toEqual({ current: '$82 + $4 Tax', former: 'RRP $103' });
  // Nothing has become cheaper.
  for (const price of [82, 75]) {
    const same = { ...entry, basePriceWithDiscount: { value: price, formattedValue: `$${price}` } };
    expect(unitPrices(same, 'tvyhk', true).former).toBe('');
  }
});

test('a gift shows at most its old price, since its total says that it is free', () => {
  const gift = { ovraPrice: price(50), ovraMarkDownPrice: price(0) };
  expect(unitPrices({ product: gift }, 'tvyth', false)).toEqual({ current: '', former: '$50' });
});

test.each([
  [90, 'pdp_label_memberPrice'],
  [85, 'pdp_label_elitePrice'],
  [100, undefined],
  [70, undefined],
])('the reason for charging $%d instead of $100 is %s', (charged, key) => {
  const product = { ovraPrice: price(100), ovraMarkDownMemPrice: price(90), ovraElitePrice: price(85) };
  expect(chargedCardPrice({ product, basePrice: price(charged) })?.key).toBe(key);
});

test('a subscription shows how many deliveries it has', () => {
  const offer = { name: 'X', frequency: 2, subscriptionInstance: { instanceType: 'MONTHLY', name: 'Monthly' } };
  expect(subscriptionTexts({ selectedSubscriptionOffer: offer })).toEqual([
    '2 deliveries · X (pay per delivery)',
    'Monthly delivery (X)',
  ]);
});
