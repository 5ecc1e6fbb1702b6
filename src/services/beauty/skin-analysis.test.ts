import { testShop } from '@test/shop';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const summary = (done: () => void, failed: () => void) =>
  SkinAnalysisActions.getGlowscanBeautyProfilepage({ key: 'tagging' }, done, failed);

test('a member’s summary contains the products of their shades; a guest’s is only shown', async () => {
  const guest = await testShop.enter();
  expect((await guest.ask(summary)).ok.data.isFoundation).toBe(false);
  expect(await testShop.seen('/baseProduct')).toEqual([]);
  expect(guest.store.getState().glowscan.seasonalColor).toBeUndefined();

  const member = await testShop.enter({ member: true });
  const { best, baseProductCode } = (await member.ask(summary)).ok.data.product.foundationProduct;
  expect(baseProductCode[best.productCode]).toMatch(/^BP_/);
  await Promise.resolve();
  expect(member.store.getState().glowscan.seasonalColor?.seasonalResult).toBe('BLISSFUL_SPRING');
});

test('concerns change only after the middleware has accepted them', async () => {
  const { ask, store } = await testShop.enter({ member: true });
  const chosen = [{ id: '2', text: 'Wrinkles' }];
  const update = (done: () => void, failed: () => void) =>
    SkinAnalysisActions.postGlowscanBeautyProfileMyConcernUpdate({ key: 'update', data: chosen }, done, failed);
  await testShop.failing({ match: 'POST */concerns', body: { status: { code: 4001 } }, times: 1 });
  expect(await ask(update)).toHaveProperty('failed');
  expect(store.getState().glowscan.myConcern).toBeUndefined();
  await ask(update);
  expect(store.getState().glowscan.myConcern).toEqual({ 0: chosen[0] });
  expect((await testShop.seen('/concerns')).at(-1)?.body).toEqual({ selected: ['2'] });

  await testShop.failing({ match: '*/page/myConcern', body: { status: { code: 2025 }, data: null } });
  await ask((done, failed) =>
    SkinAnalysisActions.getGlowscanBeautyProfileMyConcern({ key: 'myConcern' }, done, failed),
  );
  expect(store.getState().glowscan.myConcern).toEqual({ 0: chosen[0] });
});

test('a favourite brand without products leaves the other brands unaffected', async () => {
  const { ask } = await testShop.enter({ member: true });
  const brands = [{ brand_rank: 1, products: [] }, { brand_rank: 2, products: [{ base_product: 'BP_400020' }] }, null];
  await testShop.failing({ match: '*/beautyProfile/tvyhk/products*', body: { status: { code: 1000 }, brands } });
  const { ok } = await ask((done, failed) =>
    SkinAnalysisActions.getGlowscanBeautyProfileProduct({ memberNumber: '1' }, done, failed),
  );
  expect(ok.data.products.map(({ code }: { code: string }) => code)).toEqual(['BP_400020']);
});

test('products that a member bought but did not review are returned as products', async () => {
  const { ask } = await testShop.enter({ member: true });
  const { ok } = await ask((done, failed) =>
    SkinAnalysisActions.getGlowscanBeautyProfilePurchaseHistoryProduct({}, done, failed),
  );
  expect(ok['0'].code).toMatch(/^BP_/);
  await testShop.failing({ match: 'POST */purchaseHistory', body: { status: { code: 1000 } } });
  expect(
    await ask((done, failed) => SkinAnalysisActions.getGlowscanBeautyProfilePurchaseHistoryProduct({}, done, failed)),
  ).toEqual({ ok: null });
});
