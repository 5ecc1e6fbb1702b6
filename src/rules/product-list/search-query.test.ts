import { inMarket } from '@test/in-market';
import { getCallApiQuery, getSelectedSort, type QueryInput } from './search-query';

const sortData = [{ code: 'mostRelevant' }, { code: 'bestSeller', selected: true }];
const answer = (value: string, currentPage = 0) => ({
  currentQuery: { query: { value } },
  pagination: { currentPage },
});

test.each<[string, QueryInput, string | undefined]>([
  ['nothing', {}, ''],
  ['words, without their first blank', { query: '  serum' }, ' serum'],
  ['a category', { category: 'C1' }, ':mostRelevance:category:C1'],
  ['a coupon', { category: 'C1', couponCode: 'D1' }, ':bestSeller:category:C1:redeemDigitalCoupon:D1'],
  ['two brands', { brand: 'B1', productBrandCode: 'B2' }, ':mostRelevance:productBrandCode:B1:productBrandCode:B2'],
  ['a promotion alone', { promotionTagCodes: 'P1' }, ':promotionTagCodes:promotionTagCodes:P1'],
  ['a supplier alone', { supplierName: 'S' }, ':mostRelevancesupplierName:supplierName:S'],
  ['a supplier in a category', { category: 'C1', supplierName: 'S' }, ':mostRelevance:category:C1:supplierName:S'],
  [
    'a promotion in a category',
    { category: 'C1', allPromotionCodes: 'P' },
    ':mostRelevance:category:C1:allPromotionCodes:P',
  ],
  ['words in a category', { query: 'serum', category: 'C1' }, 'serum:mostRelevance:category:C1'],
  ['the same, paging on', { query: 'serum', category: 'C1', sortData, currentQuery: 'serum:x' }, 'serum:x'],
  ['codes', { productCodeArray: ['1', '2'] }, '::code:1:code:2'],
  ['codes of hidden products', { productCodeArray: ['1', '2'], skipShowInPlp: true }, '1 2'],
  ['a finished query', { fullQuery: 'BP_1', query: 'x', sortData }, 'BP_1'],
  ['its second page', { fullQuery: 'BP_1', tempApiData: answer(':bestSeller') }, 'BP_1:bestSeller'],
  ['when the answer repeats the codes', { fullQuery: 'BP_1', tempApiData: answer('BP_1:best') }, 'BP_1:best'],
  ['its third page', { fullQuery: 'BP_1', tempApiData: answer('BP_1:best', 1) }, 'BP_1:best'],
  ['after a new sort', { fullQuery: 'BP_1', currentQuery: 'BP_1:new', sortUpdateReCallAPI: true }, 'BP_1:new'],
  [
    'an express search',
    { query: 'BP_1', isExpressMode: true, isFromSearch: true, sortData },
    'BP_1:bestSeller:code:BP_1',
  ],
  ['codes as words, in their sort', { query: 'BP_1 BP_2', sortData }, 'BP_1 BP_2:bestSeller'],
  ['codes as words, with a facet', { query: 'BP_1', queryData: [{ halal: 'true' }] }, 'BP_1::halal:true'],
  ['a page after an answer without its query', { isScrollToEndNextPage: true, tempApiData: {} }, undefined],
  ['an express search without a sort', { query: 'BP_1', isExpressMode: true, isFromSearch: true }, '::code:BP_1'],
])('the query for %s', (_, input, query) => {
  expect(getCallApiQuery(input)).toBe(query);
});

test.each([
  ['tvyid', 'bestSeller'],
  ['tvyth', 'mostRelevant'],
])('where no sort is selected, %s sorts by %s', (market, code) => {
  inMarket(market);
  expect(getSelectedSort([{ code: 'mostRelevant' }, { code: 'bestSeller' }])?.code).toBe(code);
});
