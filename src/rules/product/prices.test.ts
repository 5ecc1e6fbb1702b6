import { inMarket } from '@test/in-market';
import { I18n } from '@/config/language/i18n';
import type { AlgoliaProductWsDTO, ProductWsDTO } from '@/records/product';
import { ProductUtils } from './product-utils';

const { getPDPCurrentPrice, getPDPMarkDownPrice } = ProductUtils;
const shown = (product: ProductWsDTO | AlgoliaProductWsDTO) => [
  getPDPCurrentPrice(product),
  getPDPMarkDownPrice(product),
];

/** A formatted price of the backend, with its number. */
const price = (formattedValue: string) => ({
  formattedValue,
  value: Number(formattedValue.replace(/[,.](?=\d{3})|[^\d.]/g, '')),
});
const sale = { startDate: '2026-03-01T12:00:00+0800', endDate: '2026-03-01T14:00:00+0800' };
const serverSays = (market: string, date: string) =>
  inMarket(market, { app: { serverTime: { date, receivedAt: Date.now() } } });

beforeEach(() => {
  // The device's clock is wrong by years: only the server's counts.
  jest.useFakeTimers({ now: Date.parse('2020-01-01T00:00:00Z') });
  serverSays('tvyhk', '2026-03-01T05:00:00Z');
});

describe.each([
  ['tvyhk', 'HK$1,299.90', 'HK$1,039.90', 'HK$844.90', 'HK$260.00', 'HK$'],
  ['tvytw', '$5,199', '$4,159', '$3,379', '$1,040', '$'],
  ['tvysg', 'S$220.90', 'S$176.90', 'S$143.90', 'S$44.00', 'S$'],
  ['tvymy', 'RM 727.90', 'RM 581.50', 'RM 472.90', 'RM 146.40', 'RM '],
  ['tvyth', '฿5,719', '฿4,579', '฿3,719', '฿1140.00', '฿'],
  ['tvyph', '₱9,489.00', '₱7,589.00', '₱6,169.00', '₱1900.00', '₱'],
  ['tvyid', 'Rp2.664.900', 'Rp2.131.900', 'Rp1.731.900', 'Rp533.000', 'Rp'],
  ['tvyvn', '4.159.000₫', '3.329.000₫', '2.699.000₫', '830,000₫', '₫'],
])('in %s', (market, regular, markedDown, flash, saving, currency) => {
  const dryer: ProductWsDTO = {
    code: 'BP_403400',
    price: price(regular),
    ovraPrice: price(regular),
    ovraMarkDownPrice: price(markedDown),
    flashSalePrice: { ...sale, flashSalePriceData: price(flash) },
  };

  test('the flash price applies from the first moment of the sale until just before its end', () => {
    serverSays(market, '2026-03-01T03:59:59Z');
    const shownAfter = (ms: number) => {
      jest.advanceTimersByTime(ms);
      return shown(dryer);
    };
    expect(shownAfter(999)).toEqual([markedDown, regular]);
    expect(shownAfter(1)).toEqual([flash, regular]);
    expect(shownAfter(2 * 3_600_000 - 1)).toEqual([flash, regular]);
    expect(shownAfter(1)).toEqual([markedDown, regular]);
  });

  test('the saving and the two parts of a price', () => {
    serverSays(market, '2026-02-01T00:00:00Z');
    expect(ProductUtils.getDiscountedValue('Save {R1}', { normalPrice: { data: dryer } })).toBe(`Save ${saving}`);
    expect(ProductUtils.getNewPriceTag(regular)).toEqual({
      currency,
      amount: regular.replace(currency, ''),
      currencyFirst: market !== 'tvyvn',
    });
  });

  test('a search hit shows the same prices, and strikes through none that equals its selling price', () => {
    inMarket(market);
    const hit = (text: string) => ({ objectID: '1', price: price(text).value, formatted_oldPrice: regular });
    expect(shown(hit(markedDown))).toEqual([markedDown, regular]);
    expect(shown(hit(regular))).toEqual([regular, '']);
    expect(ProductUtils.getPDPMemberPrice({ ...hit(regular), memberPrice: price(flash).value })).toBe(flash);
  });
});

const [hundred, eighty, sixty] = [price('HK$100.00'), price('HK$80.00'), price('HK$60.00')];

test.each<[string, ProductWsDTO | AlgoliaProductWsDTO, unknown[]]>([
  ['regular', { ovraPrice: hundred }, ['HK$100.00', '']],
  ['marked down by nothing', { ovraPrice: hundred, ovraMarkDownPrice: hundred }, ['HK$100.00', '']],
  [
    'a sale that is its price',
    { ovraPrice: hundred, flashSalePrice: { ...sale, ...sixty } },
    ['HK$60.00', 'HK$100.00'],
  ],
  ['a sale without a price', { ovraPrice: hundred, flashSalePrice: sale }, ['HK$100.00', '']],
  ['a sale without dates', { ovraPrice: hundred, flashSalePrice: { flashSalePriceData: sixty } }, ['HK$100.00', '']],
  ['prices without texts', { ovraPrice: { value: 9 }, ovraMarkDownPrice: { value: 7, formattedValue: '' } }, [7, 9]],
  ['a plain commerce record', { price: eighty, priceData: sixty }, ['HK$80.00', '']],
  ['a variant', { price: {}, priceData: sixty }, ['HK$60.00', '']],
  ['a row with a ready text', { price: 'HK$12', payload: { discountPrice: 'HK$9' } }, ['HK$9', '']],
  ['a row with a price as text', { price: 'HK$12' }, ['HK$12', '']],
  ['a row with a bare number', { price: '12.5', payload: { discountPrice: 'HK$9' } }, ['HK$9', '12.5']],
  ['a hit without an old price', { objectID: '1', price: 1200 }, ['HK$1,200.00', '']],
  ['no price at all', {}, ['', '']],
])('selling and struck-through price: %s', (_, product, expected) => {
  expect(shown(product)).toEqual(expected);
});

test.each<[ProductWsDTO, number, number]>([
  [{ ovraPrice: hundred, ovraMarkDownPrice: eighty, flashSalePrice: { ...sale, flashSalePriceData: sixty } }, 80, 100],
  [{ ovraPrice: hundred, ovraMarkDownPrice: { value: 0 } }, 0, 100],
  [{ ovraPrice: { formattedValue: 'HK$1' }, price: eighty }, 80, 80],
  [{ price: 'HK$12', priceData: sixty }, 60, 60],
])('numeric prices ignore flash sales: %#', (product, selling, regular) => {
  expect(ProductUtils.getPDPPriceValue(product)).toBe(selling);
  expect(ProductUtils.getPDPMarkDownPriceValue(product)).toBe(regular);
});

test('only Hong Kong shows a tax next to the price', async () => {
  await I18n.setI18nConfig();
  const entry = { ovraTaxPricePerQty: price('HK$4.50') };
  expect(ProductUtils.getPDPTax(entry)).toBe(' + HK$4.50 Tax');
  expect(ProductUtils.getPDPTax({ ovraTaxPricePerQty: price('HK$0.00') })).toBe('');
  inMarket('tvysg');
  expect(ProductUtils.getPDPTax(entry)).toBe('');
});

test('the price at the end of a promotion shows the name of the promotion', () => {
  const product = { ovraPromotionEndPrice: sixty, ovraEndPricePromotion: { tag: { label: '2 for 1' } } };
  expect(ProductUtils.getPromotionPrice(product)).toEqual({ Price: 'HK$60.00', remark: '(2 for 1)' });
  expect(ProductUtils.getPromotionPrice({})).toEqual({ Price: '', remark: '' });
});

test.each([
  ['tvyvn', '1,200₫'],
  ['tvymy', 'RM 1,200'],
  ['', ''],
])('an amount in the market "%s" is written as "%s"', (market, written) => {
  inMarket(market);
  expect(ProductUtils.toFormattedValue('1,200')).toBe(written);
});
