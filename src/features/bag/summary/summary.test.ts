/*
 * Checks the reminder, the deductions, the subscription note and the staff discount through their
 * returned values, without rendering. Translations are replaced by their keys, and inMarket sets
 * up the market before the functions are called, because their results depend on its
 * configuration.
 */
import { inMarket } from '@test/in-market';
import { I18n } from '@/config/language/i18n';
import type { CartWsDTO } from '@/records/cart';
import { deliveryReminder } from './delivery-reminder';
import { redemptionLines, staffDiscount, subscriptionNote } from './summary-lines';

// A text becomes its key in angle brackets, shortened by mybag_label_, so the expected strings
// reveal which key was used. Keys with mybag_summary_label_ do not contain that part and stay
// whole.
beforeAll(() => jest.spyOn(I18n, 'translate').mockImplementation((key) => `<${key.replace('mybag_label_', '')}>`));

const money = (value: number) => ({ value, formattedValue: `$${value}` });
/**
 * The fee and the missing amount differ, so $99 in a result proves that the fee of $30 was not
 * printed.
 */
const charged: CartWsDTO = { deliveryCost: money(30), totalConsignmentAwayFreeDeliveryAmount: money(99) };
const by = (type: string): CartWsDTO => ({ ...charged, deliveryMode: { type } });
const spendMore = '<spendMore> $99 <toEnjoyFreeDelivery>';

// The columns are the case's name, the market, the cart, whether the checkout asks, and the whole
// sentence, where an empty string means no reminder.
test.each<[string, string, CartWsDTO, boolean, string]>([
  ['the bag', 'tvysg', charged, false, spendMore],
  ["Hong Kong's bag", 'tvyhk', charged, false, ''],
  ["Hong Kong's checkout", 'tvyhk', charged, true, spendMore],
  ['no fee', 'tvysg', { ...charged, deliveryCost: money(0) }, false, '<enjoyFreeDeliveryForThisOrder>'],
  ['a fee that no amount lifts', 'tvysg', { deliveryCost: money(40) }, false, ''],
  ['a supplier', 'tvysg', { ...charged, consignmentDeliveries: [{ supplier: { name: 'X' } }] }, false, spendMore],
  ['across a border', 'tvysg', by('HOME_XBORDER'), false, ''],
  [
    'express in Thailand',
    'tvyth',
    by('HOME_EXPRESS'),
    true,
    '<mybag_summary_label_FD_spendMore> ฿100.00 <mybag_summary_label_FD_toEnjoyFreeDelivery>',
  ],
])('the free-delivery reminder: %s', (_, market, cart, ifFromCheckout, expected) => {
  inMarket(market, { config: { CARTS: {} } });
  expect(Object.values(deliveryReminder(cart, { ifFromCheckout }) ?? {}).join(' ')).toBe(expected);
});

// The text 0 is truthy, so points and vouchers keep their rows as -0 although the cart has none.
// The -$5 is the prepaid card, listed only in the market with wallet cards.
test.each([
  ['tvysg', ['-0', '-$20', '-0']],
  ['tvytw', ['-0', '-$20', '-0', '-$5']],
])('three deductions always show, and those by the wallet where it has cards: %s', (market, amounts) => {
  inMarket(market);
  const cart = { ovraCouponAmount: money(20), prepayCardPaidAmount: money(5) };
  expect(redemptionLines(cart, false).map(({ amount }) => amount)).toEqual(amounts);
});

// A line without a subscription counts as -1, so a frequency of 0 still wins and gives a note,
// while -1 alone gives an empty string.
test('the note of a subscription shows the largest frequency, also 0', () => {
  const appMsgList = [{ messageCode: 'CHECKOUT_SUBSCRIPTION_DELIVERY_FEE_DESC', message: '{R1} times' }];
  inMarket('tvyhk', { app: { appMsgList } });
  expect(subscriptionNote({ entries: [{}, { selectedSubscriptionOffer: { frequency: 0 } }] })).toBe('0 times');
  expect(subscriptionNote({ entries: [{}] })).toBe('');
});

test('a staff discount that counts is listed, whatever the member has switched off or unlinked since', () => {
  const configuration = [{ key: 'staff.discount.promotion.id', value: '90001' }];
  inMarket('tvyhk', { appData: { configurationListWsDTO: { configuration } } });
  const cart = { appliedPromotions: [{ promoNumber: '90001', message: 'Staff', amount: money(20) }] };
  expect(staffDiscount(cart, false)).toMatchObject({ amount: '-$20' });
  // The switch alone offers nothing: without a promotion in the cart, the member must also be
  // staff with a linked bank card.
  expect(staffDiscount({}, true)).toBeUndefined();
});
