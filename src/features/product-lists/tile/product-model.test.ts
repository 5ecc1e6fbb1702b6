import { inMarket } from '@test/in-market';
import { ProductModel } from './product-model';

const price = (value: number) => ({ value, formattedValue: `HK$${value}` });

beforeEach(() => inMarket('tvyhk'));

test('a model has its defaults until it is filled with a product', () => {
  const model = new ProductModel();
  model.initWithProductData(undefined, 7);
  expect(model).toMatchObject({ index: 0, isTolvarOnly: true, isMemberOnly: true, productCode: '' });
  expect([model.isHaveDiscountPrice(), model.getAverageRatingString()]).toEqual([false, '(0)']);

  const product = { code: 'BP_7', name: 'Hand cream', ovraPrice: price(64), ovraOldPrice: price(70), averageRating: 4 };
  model.initWithProductData(product, 7);
  expect(model).toMatchObject({ index: 7, isTolvarOnly: false, isMemberOnly: false, productName: 'Hand cream' });
  expect(model).toMatchObject({ productDiscountPrice: 'HK$64', isHeart: false });
  expect([model.isHaveDiscountPrice(), model.getAverageRatingString()]).toEqual([true, '(4.00)']);
});

test('a rating is shown with two decimals', () => {
  const model = Object.assign(new ProductModel(), { averageRating: '3.456' });
  expect(model.getAverageRatingString()).toBe('(3.46)');
});
