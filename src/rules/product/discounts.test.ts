import { inMarket } from '@test/in-market';
import type { MultiBuyTier, ProductWsDTO } from '@/records/product';
import { ProductUtils } from './product-utils';

jest.mock('@/config/language/i18n', () => ({
  I18n: { translate: (key: string) => (key === 'pdp_discount_markdown_percentage' ? ' ({R1}% off)' : key) },
}));

const hkd = (value: number) => ({ value, formattedValue: `HK$${value.toFixed(2)}` });
const offer = (...ovraMultiBuyPromotionList: MultiBuyTier[]) => ({ ovraMultiBuyPromotionList });

beforeEach(() => inMarket('tvyhk'));

test.each([
  [100, 80, 20, 8],
  [100, 85, 15, 85],
  [100, 65, 35, 65],
  [100, 71, 29, 71],
  [100, 55, 45, 55],
  [19.9, 15.9, 20, 8],
  [299, 199, 33, 67],
])('from %d to %d is %d per cent off, in Chinese %d', (before, now, off, paid) => {
  const product = {
    ovraOldPrice: hkd(before),
    ovraPrice: hkd(before + 50),
    ovraMarkDownPrice: hkd(now),
    flashSalePrice: { flashSalePriceData: hkd(now) },
  };
  const figures = () => [
    ProductUtils.getMarkDownPricePercentage(product),
    ProductUtils.getPDPDiscountPercentage(product),
    ProductUtils.getMultiBuyDiscountPercentage(offer({ basePrice: hkd(before), avgDiscountedPrice: hkd(now) }), 0),
  ];
  expect(figures()).toEqual([off, off, off]);
  for (const [market, language] of [
    ['tvyhk', 'zh-HK'],
    ['tvyhk', 'cn-HK'],
    ['tvytw', 'zh-TW'],
  ] as const) {
    inMarket(market, { language });
    expect(figures()).toEqual([paid, paid, paid]);
  }
});

test.each<[string, ProductWsDTO]>([
  ['the regular price', { ovraPrice: hkd(100) }],
  ['the same price', { ovraPrice: hkd(9), ovraMarkDownPrice: hkd(9), flashSalePrice: { flashSalePriceData: hkd(9) } }],
  ['a higher one', { ovraPrice: hkd(8), ovraMarkDownPrice: hkd(9), flashSalePrice: { flashSalePriceData: hkd(9) } }],
  ['nothing to compare with', { ovraMarkDownPrice: hkd(9) }],
  ['a regular price alone', { price: 12.5 }],
])('%s is not a discount', (_, data) => {
  expect(ProductUtils.getMarkDownPricePercentage(data)).toBeUndefined();
  expect(ProductUtils.getPDPDiscountPercentage(data)).toBeUndefined();
  expect(ProductUtils.getDiscountedValue('Save {R1}', { normalPrice: { data } })).toBe('');
});

describe('buying more', () => {
  const reply = offer(
    {
      quantity: 3,
      basePrice: hkd(30),
      avgDiscountedPrice: hkd(20),
      totalDiscountedPrice: hkd(60),
      totalRewardAmount: hkd(30),
    },
    { quantity: 5, basePrice: { value: 25 }, totalRewardAmount: { value: 9 } },
  );
  const step = (at: number) => ({
    base: ProductUtils.getBasePrice(reply, at),
    each: ProductUtils.getAvgDiscountedPrice(reply, at),
    total: ProductUtils.getTotalDiscountedPrice(reply, at),
    reward: ProductUtils.getTotalRewardAmount(reply, at),
    off: [ProductUtils.getMultiBuyDiscountPercentage(reply, at), ProductUtils.getDiscountPercentage(reply, at)],
    label: ProductUtils.getDiscountedValue('Save {R1}', { discountPrice: { data: reply, indexOfDiscount: at } }),
  });

  test('a whole step', () => {
    const label = 'Save HK$30.00 (33% off)';
    expect(step(0)).toEqual({
      base: 'HK$30.00',
      each: 'HK$20.00',
      total: 'HK$60.00',
      reward: 'HK$30.00',
      off: [33, 33.3],
      label,
    });
    expect(ProductUtils.getAvgDiscountedPrice(reply, '0')).toBe('HK$20.00');
  });

  test('a step without its price is not shown as "100% off", and a plain amount gets the currency of the market', () => {
    expect(step(1)).toEqual({ base: 'HK$25', each: '', total: '', reward: undefined, off: [0, 0], label: '' });
  });

  test('beyond the last step', () => {
    expect(step(2)).toEqual({ base: '0', each: '', total: '', reward: '', off: [0, 0], label: '' });
  });
});

test.each([
  ['ITEM_SPEND', undefined, 'pdp_free_gift_tag_label_amount'],
  ['QUANTITY', 1, 'pdp_free_gift_tag_label_purchase'],
  ['QUANTITY', 2, 'pdp_free_gift_tag_label_quantity'],
  ['QUANTITY', '', ''],
  ['OTHER', 1, ''],
])('the tag of a gift for %s %p', (type, value, expected) => {
  expect(ProductUtils.getTranslationFreeGiftTag(type, value)).toBe(expected);
});

test('gifts are grouped by promotion, numbered promotions first', () => {
  const offers = ['B', '20', 'A', undefined, 'B', '3', '007'].map((promotionCode) => ({ promotionCode }));
  const groups = ProductUtils.groupByFreeGiftOffersPromotionCode(offers);
  expect(groups.map((group) => group.map(({ promotionCode }) => promotionCode).join())).toEqual([
    '3',
    '20',
    'B,B',
    'A',
    '007',
  ]);
});
