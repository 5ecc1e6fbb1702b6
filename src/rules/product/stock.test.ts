import { inMarket } from '@test/in-market';
import type { FlashSalePriceRecord, ProductWsDTO } from '@/records/product';
import { ProductUtils } from './product-utils';

jest.mock('@/config/language/i18n', () => ({ I18n: { translate: (key: string) => key } }));

const variant = (stockLevelStatus: string) => [{ selected: { stock: { stockLevelStatus } } }];

test.each<[ProductWsDTO, boolean, boolean]>([
  [{}, false, false],
  [{ stock: {} }, true, true],
  [{ stock: { stockLevelStatus: 'APPROVED' } }, true, false],
  [{ stock: { stockLevelStatus: 'backInStock' } }, false, true],
  [{ stock: { stockLevelStatus: 'lowStock' }, baseOptions: variant('outOfStock') }, false, false],
  [{ stock: {}, baseOptions: variant('inStock') }, false, false],
  [{ stock: {}, baseOptions: variant('outOfStock') }, true, false],
])('%j is out of stock: %s, back: %s', (product, out, back) => {
  expect([ProductUtils.isOutOfStock(product), ProductUtils.isBackInStock(product)]).toEqual([out, back]);
});

test('the stock of a search hit is that of the online shop, or of one store', () => {
  const hit = { availability: 'In Stock', ccWarehouse: 'store12|inStock,store7|outOfStock' };
  expect(ProductUtils.isOutOfStock(hit)).toBe(false);
  expect(ProductUtils.isOutOfStock({ availability: 'in stock' })).toBe(true);
  expect(['store12', 'store7', 'store1'].map((store) => ProductUtils.isOutOfStock(hit, true, store))).toEqual([
    false,
    true,
    true,
  ]);
});

test.each([
  ['lowStock', 'pdp_label_lowInStock', '#F9BB41', true],
  ['Approved', 'pdp_label_oos', '#D0021B', false],
  ['backInStock', 'pdp_label_inStock', '#08DB28', true],
  ['notAvailable', 'pdp_label_notAvailable', '#D0021B', false],
  [undefined, 'pdp_label_notAvailable', '#000000', false],
])('a store that says %s', (status, label, color, hasIt) => {
  expect(ProductUtils.getStockLabel(status)).toBe(label);
  expect(ProductUtils.getStockLabelColorCode(status)).toBe(color);
  expect(ProductUtils.isInStock(status)).toBe(hasIt);
});

test.each<[ProductWsDTO, FlashSalePriceRecord | undefined, number, string]>([
  [{ maxOrderQuantity: 6 }, { remainingQuota: -4 }, 4, 'flash_sales_pdp'],
  [{ maxOrderQuantity: 6 }, { remainingQuota: 6 }, 6, 'flash_sales_pdp'],
  [{ maxOrderQuantity: 6 }, { remainingQuota: 9 }, 6, 'orderHistory_detail'],
  [{ maxOrderQuantity: 6 }, {}, 6, 'orderHistory_detail'],
  [{ maxOrderQuantity: 6 }, { remainingQuota: null }, 6, 'orderHistory_detail'],
  [{ maxOrderQuantity: 6, ovraMaxOrderQuantity: 8 }, undefined, 8, 'orderHistory_detail'],
  [{}, { remainingQuota: 4 }, 4, 'orderHistory_detail'],
  [{}, {}, 0, 'flash_sales_pdp'],
  [{}, undefined, 0, 'orderHistory_detail'],
])('the most units of %j in a sale of %j', (product, flashSale, most, reason) => {
  expect(ProductUtils.getStockLevel(product, flashSale)).toBe(most);
  expect(ProductUtils.getMaximumQtyReachedToolTipsMessage(product, flashSale)).toContain(reason);
});

test('no limit is different from nothing left', () => {
  expect(ProductUtils.quantityLimit({})).toBeUndefined();
  expect(ProductUtils.quantityLimit({}, { remainingQuota: 0 })).toBe(0);
});

test('heart and bell are filled only for a member of this market', () => {
  const lists = { wishlistProductCodeList: ['1'], productInterestsProductCodeList: ['2'] };
  const user = { user: { tvyhk: {} } };
  inMarket('tvyhk', { user });
  expect(ProductUtils.updateProductPersonalizedStatus(lists, '1')).toEqual({ isHeart: true, isNotify: false });
  expect(ProductUtils.updateProductPersonalizedStatus(lists, '2')).toEqual({ isHeart: false, isNotify: true });
  inMarket('tvysg', { user });
  expect(ProductUtils.getProductWishListResult(lists, '1')).toBe(false);
});
