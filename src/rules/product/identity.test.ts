import { inMarket } from '@test/in-market';
import type { AlgoliaProductWsDTO, ProductWsDTO } from '@/records/product';
import { ProductUtils } from './product-utils';

beforeEach(() => inMarket('tvyhk'));

test.each<[ProductWsDTO | AlgoliaProductWsDTO, string]>([
  [{ code: 'BP_400020' }, '400020'],
  [{ code: 'BP_400020', defaultVariantCode: '400021' }, '400021'],
  [{ defaultVariantCode: '400021', variantCode: '400022' }, '400022'],
  [{ defaultVariantCode: '400021', variantCode: '' }, ''],
  [{ productCode: 'BP_400020' }, '400020'],
  [{ objectID: 'x', id: '400023' }, '400023'],
])('%j is added to the bag as %j', (product, code) => {
  expect(ProductUtils.getProductVariantCode(product)).toBe(code);
});

test('variants differ by colour or by size', () => {
  const option = (qualifiers: Record<string, string>) => ({
    variantOptionQualifiers: Object.entries(qualifiers).map(([qualifier, value]) => ({ qualifier, value })),
  });
  const rose = option({ ovraColorHexCode: '#c66', ColorDescription: 'Rose' });
  const large = option({ variantSize: '50ml', other: '' });
  const { getProductOption, determineProductVariantType } = ProductUtils;
  expect(getProductOption(rose, 'COLORNAME')).toEqual(['COLORNAME', 'Rose']);
  expect(getProductOption(rose, 'SIZE')).toEqual(['NONE', '']);
  expect(getProductOption(option({ colorHexCode: '#c66' }), 'COLOR')).toEqual(['NONE', '']);
  const products = [[rose, rose], [large, large], [rose]].map((variantOptions) => ({ variantOptions }));
  expect(products.map(determineProductVariantType)).toEqual(['COLOR', 'SIZE', 'NONE']);
  expect(determineProductVariantType({ ovraVariantType: 'SizeVariant', variantOptions: [rose] })).toBe('SIZE');
});

test('a bought variant shows its colour or size, unless its name contains it', () => {
  const option = (code: string, ...[qualifier, value]: [string, string]) => ({
    code,
    variantOptionQualifiers: [
      { qualifier, value },
      { qualifier: 'order', value: '1' },
    ],
  });
  const variantOptions = [option('1', 'ovraColorDescription', 'Rose'), option('2', 'ovraColorDescription', 'Plum')];
  const large = option('3', 'variantSize', '50ml');
  const products: ProductWsDTO[] = [
    { code: '2', name: 'Lip tint', variantOptions },
    { code: '2', name: 'Lip tint, PLUM', variantOptions },
    { code: '3', name: 'Serum', baseOptions: [{ selected: large }] },
    { code: '4', name: 'Serum', contentSizeUnit: '30ml', baseOptions: [{ selected: large }] },
    { code: '5', name: 'Comb' },
  ];
  expect(products.map(ProductUtils.getVariantName)).toEqual(['Plum', '', '50ml', '30ml', '']);
});

test.each<[ProductWsDTO | AlgoliaProductWsDTO, string, string]>([
  [{ masterBrand: { name: 'Dewly', code: 'B1' }, brandName: 'Other' }, 'Dewly', 'B1'],
  [{ masterBrand: { category: { name: 'Dewly', code: 'C1' } } }, 'Dewly', 'C1'],
  [{ brandName: 'Dewly', brandCode: 'B1' }, 'Dewly', 'B1'],
  [{ objectID: 'x', category: 'Serums' }, 'Serums', 'Serums'],
])('the brand of %j', (product, name, code) => {
  expect([ProductUtils.getPDPBrandName(product), ProductUtils.getPDPBrandCode(product)]).toEqual([name, code]);
});

test.each([
  ['tvyhk', 'zh-HK', 'plain'],
  ['tvysg', 'en-SG', 'plain'],
  ['tvyth', 'th-TH', 'th'],
  ['tvyth', 'en_TH-TH', 'en'],
  ['tvyid', 'id-ID', 'id'],
  ['tvyvn', 'vi-VN', 'vi'],
])('a hit is read in the language of the shopper: %s, %s', (market, language, brand) => {
  inMarket(market, { language });
  const hit = { objectID: 'x', brand: 'plain', brand_en: 'en', brand_th: 'th', brand_id: 'id', brand_vi: 'vi' };
  expect(ProductUtils.getPDPBrandName(hit)).toBe(brand);
});

test('categories', () => {
  const categories = [
    { code: 'face', name: 'Face', url: '/skin/c/face' },
    { code: 'serum', name: 'Serum', url: '/lc/serum' },
    { code: 'new', url: '/clc/new' },
    { code: 'long', name: 'x'.repeat(120) },
  ];
  expect(ProductUtils.getCategoryId({ categories })).toBe('face|serum|new|long');
  expect(ProductUtils.getCategoryName({ categories })).toBe(`Face|Serum|${'x'.repeat(89)}`);
  expect(ProductUtils.getCategoryCode({ categories })).toBe('serum');

  inMarket('tvyhk', { pdp: { breadcrumbData: [{ name: 'Home', url: '/' }, ...categories] } });
  expect(ProductUtils.getTaxonomy()).toEqual(['Face', 'Serum']);
  expect(ProductUtils.getSubCategory()).toBe('Serum');
  expect([0, 1].map(ProductUtils.getTax)).toEqual(['', 'Face']);
});

describe('a product in shopping events', () => {
  const hkd = (value: number) => ({ value, currencyIso: 'HKD' });

  test('contains the known values, and "not set" for the rest', () => {
    const product: ProductWsDTO = {
      code: 'BP_400020',
      name: 'x'.repeat(120),
      brandName: 'Dewly',
      contentSizeUnit: '30ml',
      categoryNameLevels: [{ level: 2, name: 'Face' }],
      promotionFirstTag: '2 for 1',
      promotionFirstTagStartDate: '2026-03-01T12:00:00',
    };
    expect(ProductUtils.getAnalyticsParameters(product, 'cart')).toMatchObject({
      productId: 'BP_400020',
      productName: 'x'.repeat(100),
      item_brand: 'not set',
      item_variant: '30ml',
      item_category: 'not set',
      item_category2: 'Face',
      item_list_id: 'cart',
      item_list_name: 'not set',
      promotion_id: '20260301_2 for 1',
    });
    expect(Object.values(ProductUtils.getAnalyticsParameters(null)).filter(Boolean)).toEqual([]);
  });

  test.each<[ProductWsDTO, number, number, number]>([
    [{ ovraPrice: hkd(99.9), ovraOldPrice: hkd(120), ovraMarkDownPrice: hkd(79.8) }, 99.9, 79.8, 20.1],
    [{ ovraOldPrice: hkd(120), ovraMarkDownPrice: hkd(80) }, 120, 80, 40],
    [{ price: hkd(50) }, 50, 50, 0],
    [{ ovraMarkDownPrice: hkd(80) }, 0, 0, 0],
    [{ isTintly: true, price: 'HK$1,089.90' }, 1089.9, 1089.9, 0],
  ])('has the prices of %j', (product, oldPrice, productPrice, discount) => {
    expect(ProductUtils.getAnalyticsParameters(product)).toMatchObject({ oldPrice, productPrice, discount });
  });
});
