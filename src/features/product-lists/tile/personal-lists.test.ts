import { testShop } from '@test/shop';
import { AfterSignIn } from '@/navigation/sign-in';
import type { ProductWsDTO } from '@/records/product';
import { PdpActions } from '@/store/pdp/actions';
import { checkProductStatus, pressTileBell, pressTileHeart } from './personal-lists';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
beforeEach(async () => {
  await testShop.failing();
  AfterSignIn.resume = null;
});

async function enter(options: object) {
  const { store, settled } = await testShop.enter(options);
  const productData: ProductWsDTO = { code: 'BP_401720', defaultVariantCode: '401720' };
  const status = () => checkProductStatus({ personalizedData: store.getState().pdp.personalizedData, productData });
  store.dispatch(
    PdpActions.getPersonalizedDataSuccess({ wishlistProductCodeList: [], productInterestsProductCodeList: [] }),
  );
  return { store, tile: { productData }, status, settled };
}

test('the heart follows the responses', async () => {
  const { tile, status, settled } = await enter({ member: true });
  pressTileHeart(tile);
  pressTileHeart(tile);
  await settled();
  expect(status().isHeart).toBe(true);
  expect(await testShop.seen('401720')).toHaveLength(1);
  await testShop.failing({ match: 'DELETE *', status: 400 });
  pressTileHeart(tile);
  await settled();
  expect(status().isHeart).toBe(true);
});

test("a guest's heart waits for the sign-in, and then only adds the product", async () => {
  const { tile, status, settled } = await enter({});
  pressTileHeart(tile);
  expect(status().isHeart).toBe(false);
  await testShop.signIn();
  AfterSignIn.resume?.();
  await settled();
  expect(status().isHeart).toBe(true);
  AfterSignIn.resume?.();
  await settled();
  expect(status().isHeart).toBe(true);
});

test.each([
  ['tvysg', false],
  ['tvyhk', true],
])('notify me in %s: a second press leaves it %p; a rejected request does not show as made', async (market, kept) => {
  const { tile, status, settled } = await enter({ market, member: true });
  await testShop.failing(
    { match: '*interest*', status: 400, times: 1 },
    { match: '*Interest*', status: 400, times: 1 },
  );
  pressTileBell(tile);
  expect(status().isNotify).toBe(true);
  await settled();
  expect(status().isNotify).toBe(false);
  await testShop.failing();
  pressTileBell(tile);
  await settled();
  pressTileBell(tile);
  await settled();
  expect(status().isNotify).toBe(kept);
});

test("in Hong Kong a guest's notification request is not resumed after the sign-in", async () => {
  const { tile } = await enter({});
  pressTileBell(tile);
  expect(AfterSignIn.resume).toBeNull();
});
