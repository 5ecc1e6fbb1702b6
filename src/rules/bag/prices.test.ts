/*
 * Checks the bag's price rules by feeding small cart records to the functions and comparing the
 * texts they return. Before each test the market is set to tvyhk with a staff promotion
 * configured; tests about another market or other app data call inMarket again before they read
 * anything. Translation is replaced by a function that returns the key, so label keys appear in
 * the expected texts. Many rows fill several competing fields with different amounts, so that the
 * result shows which field was read.
 */
import { inMarket } from '@test/in-market';
import type { CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import { bankPromotionMapping, getPartnershipProgramName } from './bank-promotions';
import {
  getGiftCardPaidAmount,
  getRecivedeCouponPrice,
  getRecivedPointRedemptionCouponVoucherTotalPrice,
  getRecivedPointRedemptionPrice,
  getRecivedPromotionPrice,
  getSeparateOvraVouhcersTypes,
} from './deductions';
import { getDeliveryFeeHint, getTolvaryDeliveryWeight, getTolvaryDeliveryWeightWithPackage } from './delivery-fees';
import { getEntryMissedPromotion, getEntryTotalPrice, getEntrytotalBasePrice } from './entry-prices';
import { getMaximumQtyReachedToolTipsMessage } from './quantity-limit';
import { getSubtotalPrice, getTaxPrice, getTaxValue, getTotalReferencePrice, getUnitPriceTotalPrice } from './totals';

jest.mock('@/config/language/i18n', () => ({
  I18n: { translate: (key: string) => key, getStoreISOLang: () => 'en-HK' },
}));

/**
 * Grouped in the English way but not padded to two decimals: 1250 becomes "HK$1,250" and 1000.5
 * becomes "HK$1,000.5".
 */
const hkd = (value: number) => ({ value, formattedValue: `HK$${value.toLocaleString('en')}`, currencyIso: 'HKD' });
/**
 * The id is a number here, while promotions carry promoNumber as a text, so the two must match
 * across types: 77 and '77'.
 */
const staffPromotion = {
  configurationListWsDTO: { configuration: [{ key: 'staff.discount.promotion.id', value: 77 }] },
};

beforeEach(() => inMarket('tvyhk', { appData: staffPromotion }));

// An amount below 1e-8 counts as free even if it has a formatted text, as 1e-9 does here. A record
// without a value gives an empty text, not the free label.
test.each<[OrderEntryWsDTO, string]>([
  [{ totalPrice: hkd(12) }, 'HK$12'],
  [{ totalPrice: { value: 12.5 } }, '12.5'],
  [{ totalPrice: { value: 1e-9, formattedValue: 'HK$0' } }, 'mybag_label_free'],
  [{ totalPrice: hkd(0), stampStatus: 'VALID' }, ' mybag_label_free'],
  [{ totalPrice: {} }, ''],
])('a line of %j costs %j', (entry, expected) => {
  expect(getEntryTotalPrice(entry)).toBe(expected);
});

const offer = { promoNumber: '12', amount: hkd(3) };
const staff = { promoNumber: '77', amount: hkd(100) };

// Each row shows what wins: product discounts, then order discounts, then the total, and last the
// amounts of the promotions themselves. With 50 off the order and 60 in total, 50 is shown.
test.each<[string, CartWsDTO, string | undefined]>([
  ['nothing applied', { productDiscounts: hkd(0) }, undefined],
  ['off products before off the order', { productDiscounts: hkd(20), orderDiscounts: hkd(50) }, 'HK$20'],
  ['off the order', { orderDiscounts: hkd(50), totalDiscounts: hkd(60) }, 'HK$50'],
  ['only a total', { totalDiscounts: hkd(60) }, 'HK$60'],
  ['only the promotion itself', {}, 'HK$3'],
])('promotions: %s', (name, cart, expected) => {
  // The row's title also selects its input: only 'nothing applied' gets an empty list, so renaming
  // that row changes what it tests.
  const appliedPromotions = name === 'nothing applied' ? [] : [offer];
  expect(getRecivedPromotionPrice({ ...cart, appliedPromotions })).toBe(expected);
});

// The staff promotion's 100 is taken off: 1250 becomes 1150. The currency prefix is kept, but the
// grouping, the padding and the space after "HKD" are not. In floating point 140.2 - 100 is
// 40.19999999999999, so the expected 40.2 also needs rounding.
test.each([
  [{ value: 1250, formattedValue: 'HK$1,250.00' }, 'HK$1150'],
  [{ value: 140.2, formattedValue: 'HKD 140.20' }, 'HKD40.2'],
])('the staff discount is not included in the promotions: %j', (orderDiscounts, expected) => {
  expect(getRecivedPromotionPrice({ orderDiscounts, appliedPromotions: [staff, offer] })).toBe(expected);
  // With the staff promotion alone there is nothing to show, although 1150 or 40.2 would remain
  // after the subtraction.
  expect(getRecivedPromotionPrice({ orderDiscounts, appliedPromotions: [staff] })).toBeUndefined();
});

// The combined total is 5 + 1000.5, so it takes redeemLoyaltyMoney and leaves out the 8 of the
// other field. The voucher amount does not count as a coupon, hence '0' at the end.
test('points are read from another field after the cart has become an order', () => {
  const record = { redeemLoyaltyMoney: hkd(5), payWithPointsMoneyValue: hkd(8), ovraVoucherAmount: hkd(1000.5) };
  expect(getRecivedPointRedemptionPrice(record)).toBe('HK$5');
  expect(getRecivedPointRedemptionPrice(record, true)).toBe('HK$8');
  expect(getRecivedPointRedemptionCouponVoucherTotalPrice(record)).toBe('HK$1,005.50');
  expect(getRecivedeCouponPrice(record)).toBe('0');
});

// Coupon and voucher add up to 50,000.1 + 30,499.9 = 80,500. Only the tvytw row expects the
// prepaid card's 1,000 on top. The symbol, its side, the separator and the decimals follow the
// total, but "฿990" has no separator to copy and still leads to "฿80,500".
test.each([
  ['tvyhk', 'MOP$1,200.00', 'MOP$80,500.00'],
  ['tvytw', '$1,200', '$81,500'],
  ['tvyth', '฿990', '฿80,500'],
  ['tvyvn', '990.000₫', '80.500₫'],
])('deductions are summed in %s in the format of the cart’s total, %s', (market, formattedValue, expected) => {
  inMarket(market);
  const cart: CartWsDTO = {
    totalPrice: { formattedValue },
    ovraCouponAmount: { value: 50_000.1 },
    ovraVoucherAmount: { value: 30_499.9 },
    prepayCardPaidAmount: { value: 1000 },
  };
  expect(getRecivedPointRedemptionCouponVoucherTotalPrice(cart)).toBe(expected);
});

test('amounts are read from their fields, formatted if possible', () => {
  expect(getEntrytotalBasePrice({ totalBasePrice: hkd(9) })).toBe('HK$9');
  expect(getTotalReferencePrice({ ovraTotalReferencePriceData: { value: 9 } })).toBe('9');
  // The price without promotions wins over the base total, even though only the latter has a
  // formatted text.
  expect(getUnitPriceTotalPrice({ totalPriceWithoutPromotions: { value: 8 }, baseTotalPrice: hkd(9) })).toBe('8');
  expect(getUnitPriceTotalPrice({ baseTotalPrice: hkd(9) })).toBe('HK$9');
  expect(getUnitPriceTotalPrice({})).toBe('0');
  // A payment without an amount is dropped instead of leaving a gap in the list.
  expect(getGiftCardPaidAmount({ giftCardPaidAmount: { payments: [{ amount: hkd(5) }, {}] } })).toEqual(['HK$5']);
  expect(getGiftCardPaidAmount({})).toBeUndefined();
});

// Title A is left out because its messages replace it. An empty list of messages, as for B, counts
// like a missing one and brings in the title.
test('a line lists the offers that it just misses by their messages, otherwise by their titles', () => {
  const missedOfferMessages = [
    { title: 'A', messages: ['one more', 'two more'] },
    { title: 'B', messages: [] },
  ];
  expect(getEntryMissedPromotion({ missedOfferMessages })).toEqual(['one more', 'two more', 'B']);
});

// Both sources are filled in the same cart, 90 against 80 and DETAILS against OTHER, so reading
// the other market's field fails the test.
test.each([
  ['tvyhk', 'HK$90', 'DETAILS'],
  ['tvysg', 'HK$80', 'OTHER'],
])('%s has its own fields for subtotal and vouchers', (market, subtotal, code) => {
  inMarket(market);
  const cart: CartWsDTO = {
    amountToPaySubTotal: hkd(90),
    amountToPayWithoutDelivery: hkd(80),
    appliedVoucherDetails: [{ voucherType: 'PROMOTION', code: 'DETAILS' }, { type: 'COUPON' }],
    appliedOvraVouhcers: [],
    appliedVouchers: [{ voucherType: 'PROMOTION', code: 'OTHER' }],
  };
  expect(getSubtotalPrice(cart)).toBe(subtotal);
  expect(getSeparateOvraVouhcersTypes(cart).isPromotionCode[0]?.code).toBe(code);
});

// The full rate is found by the "-full" ending of its code, and the standard one by its exact
// code. A rate of 0 gives an empty text, and a tax of 0 gives no price at all.
test('tax', () => {
  const taxes = [
    { code: 'Standard', percentValue: 0 },
    { code: 'sg-vat-full', percentValue: 9 },
  ];
  expect(getTaxValue({ taxes })).toBe(9);
  expect(getTaxValue({ taxes }, true)).toBe('');
  expect(getTaxPrice({ totalTax: hkd(7) })).toBe(': HK$7');
  expect(getTaxPrice({ totalTax: hkd(0) })).toBeUndefined();
});

test('the delivery fee is explained, and all prices are shown with "$"', () => {
  const message = '{deliveryTypeName}: {R1}. Spend {R2} more, or {R3} in all.';
  inMarket('tvyph', {
    app: {
      appMsgList: [
        { messageCode: 'CHECKOUT_DELIVERY_FEE_HINT_LINE_1', message },
        { messageCode: 'CHECKOUT_DELIVERY_FEE_HINT_LINE_2', message: 'Suppliers deliver too.' },
      ],
    },
  });
  // The cost contains "$'", which String.replace would expand to the text after the match if it
  // stood in a replacement string. The expected line keeps it as it is, so amounts have to be
  // inserted literally.
  const cart: CartWsDTO = {
    deliveryMode: { name: 'Home Delivery' },
    deliveryCost: { value: 5, formattedValue: "$5$'" },
    consignmentDeliveries: [{ supplier: { name: 'Spa One' }, awayFreeDeliveryAmount: hkd(9) }, {}],
  };
  expect(getDeliveryFeeHint(cart, undefined, undefined, true, true)).toBe(
    "mybag_home_delivery_label: $5$'. Spend $0 more, or  in all.\nSuppliers deliver too.",
  );
  // With a cost of 0 the first line disappears and only the one about suppliers is left.
  expect(getDeliveryFeeHint({ deliveryCost: hkd(0) }, undefined, undefined, false, true)).toBe(
    'Suppliers deliver too.',
  );
});

test.each([
  ['in a sale', '2026-03-01T03:00:00Z', '2026-03-01T05:00:00Z', 'flash_sales_pdp_label_max_quantity_reached'],
  ['before it', '2026-03-01T04:30:00Z', '2026-03-01T05:00:00Z', 'orderHistory_detail_label_max_available_reached'],
  ['without one', undefined, undefined, 'orderHistory_detail_label_max_available_reached'],
])('why no more units are available %s', (_, startDate, endDate, expected) => {
  // Pairing the server's time with the moment of its receipt puts the server clock at about 04:00,
  // whatever the machine's own date. The sale from 03:00 to 05:00 is thus running, and the one
  // from 04:30 has yet to start.
  const app = { serverTime: { date: '2026-03-01T04:00:00Z', receivedAt: Date.now() } };
  inMarket('tvyhk', { app, config: { FLASH_SALE: { REMINDER_ENABLE: true } } });
  expect(getMaximumQtyReachedToolTipsMessage({ startDate, endDate })).toBe(expected);
  expect(getMaximumQtyReachedToolTipsMessage({ startDate, endDate }, true)).toContain('max_quantity_reached');
});

// Without packaging it is 2 × 250 g + 1 kg = 1.5 kg, the second line falling back to its gross
// weight. With packaging it is 2 × 0.3 kg + 1 kg = 1.6 kg. The isSDD line would add 8.1 kg and is
// left out of both.
test('the weight of a cross-border parcel, with and without packaging', () => {
  const entries = [
    { quantity: 2, product: { ovraWeight: '250', ovraDisplayGrossWeight: '0.3' } },
    { quantity: 1, product: { ovraDisplayGrossWeight: 1 } },
    { quantity: 9, isSDD: true, product: { ovraWeight: '900' } },
  ];
  expect(getTolvaryDeliveryWeight({ entries })).toBe('1.5 kg');
  expect(getTolvaryDeliveryWeightWithPackage({ entries })).toBe('1.6 kg');
});

// Entries A and B both match and the later one wins; C comes last but has another uid, so it is
// passed over.
test('the partner programme is that of the last promotion of the partner bank', () => {
  const appliedBankDayPromotions = [
    { uid: 'hsbc', subClubProgramName: 'A' },
    { uid: 'hsbcBirthday', subClubProgramName: 'B' },
    { uid: 'other', subClubProgramName: 'C' },
  ];
  expect(getPartnershipProgramName({ appliedBankDayPromotions })).toBe('B');
  expect(bankPromotionMapping('2428')).toEqual({ accountId: '2428', uid: 'hsbcBirthday' });
  // A missing account id gives empty texts, so the result can be read without a check for
  // undefined.
  expect(bankPromotionMapping(undefined)).toEqual({ accountId: '', uid: '' });
});
