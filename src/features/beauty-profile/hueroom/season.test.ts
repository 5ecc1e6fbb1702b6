import { testShop } from '@test/shop';
import { LocalStorage } from '@/store/local-storage';
import { loadSeasonalColor } from './season';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test.each([
  ['the passed result without any id', undefined, '', 'AMBER_FALL'],
  ['the loaded result for the route’s id', 'analysis-1', '', 'BLISSFUL_SPRING'],
  ['the loaded result for a stored id', undefined, 'analysis-1', 'BLISSFUL_SPRING'],
])(
  'the page shows %s',
  async (_, analysisId, stored, expected) => {
    const { settled } = await testShop.enter({ member: true });
    await LocalStorage.saveItem('analysisId', stored);
    const shown = await loadSeasonalColor({ analysisId, seasonalColor: { seasonalResult: 'AMBER_FALL' } });
    await settled();
    expect(shown?.seasonalResult).toBe(expected);
  },
  30_000,
);
