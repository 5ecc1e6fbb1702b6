import { hotBrandsOf } from './hot-brands';
import { tagsOf } from './interest-tags';
import { sortByRank } from './top-ten';

test('ranks are compared as numbers, also when they are strings', () => {
  const products = [
    { code: 'a', rank: '10' },
    { code: 'b', rank: '2nd' },
    { code: 'c', rank: 1 },
  ];
  expect(sortByRank(products, { products }).map(({ code }) => code)).toEqual(['c', 'b', 'a']);
});

test("a member's own topics come first, filled up to four without duplicates", () => {
  const links = ['rose_Rose', 'aloe_Aloe', 'oat_Oat', 'tea_Tea', 'plain'].map((linkName) => ({ linkName }));
  expect(tagsOf(links).map(({ display }) => display)).toEqual(['Rose', 'Aloe', 'Oat', 'Tea', '']);
  expect(tagsOf(links, [{ original: 'Aloe', display: 'aloe vera' }])).toEqual([
    { original: 'aloe vera', display: 'Aloe' },
    { original: 'rose', display: 'Rose' },
    { original: 'oat', display: 'Oat' },
    { original: 'tea', display: 'Tea' },
  ]);
});

test('the most bought brands follow the featured ones: each once, and only with a logo', () => {
  const category = { categoryCode: 'skin', hotBrands: [{ brandCode: 'A', url: '/a' }, { brandCode: 'X' }] };
  const purchased = [
    { category_code: 'hair', brands: [{ brand: 'D' }] },
    { category_code: 'skin', brands: [{ brand: 'C' }, { brand: 'A' }, { brand: 'B' }] },
  ];
  const brandList = [...'ABD'].map((code) => ({ code, smallLogo: { url: `/${code}` } }));
  expect(hotBrandsOf(category, purchased, [...brandList, { code: 'C' }]).map(({ brandCode }) => brandCode)).toEqual([
    'A',
    'B',
  ]);
});
