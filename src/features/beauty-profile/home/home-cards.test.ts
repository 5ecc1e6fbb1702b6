import type { BeautyHomepageData } from '@/records/beauty-profile';
import { getHomepageBeautyProfileData } from './home-cards';

const itemList = ['foundationFinder', 'glowscanLab', 'tintly'].map((id) => ({ id, briefTitle: { en: id } }));
const cardsOf = (data: object) => getHomepageBeautyProfileData(data as BeautyHomepageData, itemList, 'en');
const lastUpdated = '12/25/2024';

test('each known and configured service gets its own texts, in the order of the response', () => {
  const cards = cardsOf({ tintly: null, seasonal: {}, hair: {}, constructor: {}, glowscan: {}, foundation: {} });
  expect(cards.map(({ key, briefTitle }) => [key, briefTitle])).toEqual([
    ['tintly', 'tintly'],
    ['glowscan', 'glowscanLab'],
    ['foundation', 'foundationFinder'],
  ]);
});

test.each([
  [{ tintly: { lastUpdated } }, '0'],
  [{ tintly: { lastUpdated, recentViewProductsCount: 4 } }, '4'],
  [{ tintly: { recentViewProductsCount: 4 } }, ''],
  [{ foundation: { lastUpdated } }, '- -'],
])('the second line of %j is "%s"', (data, line) => {
  expect(cardsOf(data)[0]?.summaryDescription2.trim()).toBe(line);
});
