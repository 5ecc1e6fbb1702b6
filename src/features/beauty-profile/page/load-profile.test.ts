import { testShop } from '@test/shop';
import { saveMyConcerns } from '../concerns/concern-requests';
import { DefaultProductsProvider } from '../products/default-products-provider';
import { BeautyProfileService } from '../service/beauty-profile-service';
import { loadProfile } from './load-profile';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const provider = new DefaultProductsProvider();

test('a failed request affects no other, and earlier data stays', async () => {
  await testShop.enter({ member: true });
  const whole = await loadProfile(true, provider);
  expect(whole.isIncomplete).toBe(false);
  expect(whole.previewProducts).toHaveLength(3);

  await testShop.failing({ match: '*/page/myConcernAll', drop: true });
  const { allConcern, ...others } = whole;
  expect(allConcern?.length).toBeGreaterThan(0);
  expect(await loadProfile(true, provider)).toEqual({ ...others, isIncomplete: true, isFault: false });
  expect(await loadProfile(true, provider, whole)).toEqual({ ...whole, isIncomplete: true, isFault: false });
});

test.each(['tagging', 'myConcern'])('a notice in place of "%s" is no failure', async (key) => {
  await testShop.enter({ member: true });
  await testShop.failing({ match: `*/page/${key}`, body: { status: { code: 2025 } } });
  const { tagging, isIncomplete, history } = await loadProfile(true, provider);
  expect([!!tagging, isIncomplete]).toEqual([key !== 'tagging', false]);
  expect(history).toHaveLength(3);
});

test('a notice in response to a save changes no concerns', async () => {
  const { store } = await testShop.enter({ member: true });
  await testShop.failing({ match: 'POST */concerns', body: { status: { code: 2025 } } });
  await expect(saveMyConcerns([{ id: '2', type: 'SKIN_CONCERN', text: 'Wrinkles' }])).rejects.toBeDefined();
  expect(store.getState().glowscan.myConcern).toBeUndefined();
});

const slides = (count: number) => Array.from({ length: count }, () => ({}));

test.each([
  [slides(8), 8],
  [slides(7), undefined],
  [slides(9), undefined],
  [[...slides(7), null], undefined],
])('the tour needs exactly eight slides (%#)', async (data, length) => {
  await testShop.enter();
  await testShop.failing({ match: '*/tutorialPage', body: { status: { code: 1000 }, data } });
  expect((await BeautyProfileService.getBeautyProfileTutorialData())?.length).toBe(length);
});

test('the colour of the year is validated', async () => {
  await testShop.enter();
  expect((await BeautyProfileService.getColorOfTheYearProducts('A47864'))?.products.length).toBeGreaterThan(0);
  const body = { _id: 'a', hexcode: 'A47864', color_group: 'brown', recommendation_id: 1 };
  await testShop.failing({ match: '*/coty/*', body });
  expect(await BeautyProfileService.getColorOfTheYearProducts('A47864')).toBeNull();
});
