import { testShop } from '@test/shop';
import { getSeasonalProducts } from './card-products';
import { DefaultProductsProvider } from './default-products-provider';
import { getDependenciesWithSaga, LegacyProductsProvider } from './legacy-products-provider';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const lipstick = {
  code: 'BP_1',
  defaultVariantCode: '11',
  name: 'Lipstick',
  productNumberOfReview: 9,
  ovraColorVariantProductData: [
    { productCode: '12', productName: 'Coral', productImage: '/coral.png', productNumberOfReview: 2 },
  ],
};
const soap = { code: 'BP_2', defaultVariantCode: '2', name: 'Soap' };
const searchFinds = (body: object) => testShop.failing({ match: '*/products/search*', body });

test('one search finds products in the order of the codes, colour variants with their own data', async () => {
  await testShop.enter();
  await searchFinds({ products: [soap, lipstick] });
  const provider = new DefaultProductsProvider();
  expect(await provider.getProducts({ codes: ['12', '9', '2', 'BP_1'], maxLength: 2 })).toMatchObject([
    { code: '12', defaultVariantCode: '12', name: 'Coral', images: [{ url: '/coral.png' }], productNumberOfReview: 2 },
    soap,
  ]);
  expect(await testShop.seen('/products/search')).toHaveLength(1);
  expect(await provider.getProductsWithPlaceholders({ codes: ['2', '9', '11'] })).toEqual([soap, undefined, undefined]);
  expect(await getSeasonalProducts(provider, { lips: ['9'], eyes: ['2', '1'] })).toEqual([soap]);
});

test.each([
  ['the search', () => new DefaultProductsProvider()],
  ['search and detail', () => new LegacyProductsProvider(getDependenciesWithSaga())],
])('%s: no codes send no request, a lost connection returns nothing', async (_name, create) => {
  await testShop.enter();
  expect(await create().getProducts({ codes: [] })).toEqual([]);
  expect(await testShop.seen('/products/search')).toEqual([]);
  expect(await create().getProducts({ codes: ['400440'] })).toHaveLength(1);
  await testShop.failing({ match: '*/products/*', drop: true });
  expect(await create().getProducts({ codes: ['400440'] })).toEqual([]);
});

test('details are loaded only for products that the search did not find, and only until the list is full', async () => {
  const pdpApi = jest.fn(async (code: string) => (code === 'gone' ? Promise.reject(new Error('404')) : { code }));
  const provider = new LegacyProductsProvider({ plpApi: async () => [soap], pdpApi });
  expect(await provider.getProducts({ codes: ['gone', '2', '3', '4'], maxLength: 2 })).toEqual([soap, { code: '3' }]);
  expect(pdpApi.mock.calls).toEqual([['gone'], ['3']]);
  expect(await provider.getProductsWithPlaceholders({ codes: ['gone', '2'] })).toEqual([undefined, soap]);

  pdpApi.mockClear();
  expect(await provider.getProducts({ codes: ['BP_2'] })).toEqual([soap]);
  expect(pdpApi).not.toHaveBeenCalled();
});
