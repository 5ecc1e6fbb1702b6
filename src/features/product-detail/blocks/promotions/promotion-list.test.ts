import type { ProductWsDTO } from '@/records/product';
import { isFlashSaleEntry, promotionList } from './promotion-list';

const product: ProductWsDTO = {
  flashSalePrice: { startDate: '2031-05-01T12:00:00+0800' },
  ovraGiftOffers: [
    { promotionCode: '7', ovraGiftProduct: { ovraPromotions: [{ code: 'other' }, { code: 7 }] } },
    { promotionCode: '8' },
  ],
};

test("of a gift's promotions only the one that gives it away is listed", () => {
  expect(promotionList([{ code: 'own' }], product, false)).toEqual([{ code: 'own' }, { code: 7 }]);
});

test('a flash sale is listed first, with the link to its start, and replaces the gifts', () => {
  const list = promotionList([{ code: 'own' }], product, true);
  expect(list.map(isFlashSaleEntry)).toEqual([true, false]);
  expect(list[0]?.promotionUrl).toBe('tolvary://FLASHSALE/2031-05-01T04:00:00.000Z');
});
