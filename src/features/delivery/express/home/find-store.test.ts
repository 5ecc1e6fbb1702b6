import { signIn } from '@test/server';
import { testShop } from '@test/shop';
import { areaFormOf } from './area-rules';
import { ChoiceError } from './choice-error';
import { findStoreOfArea } from './find-store';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test('the post office explains in its own words why it does not know a street', async () => {
  await testShop.enter({ market: 'tvytw' });
  const body = { errors: [{ message: '查無此路名' }] };
  await testShop.failing({ match: 'POST */postoffice/postalCode', status: 400, body });
  const levels = ['taipei', 'xinyi'].map((id) => ({ id, label: id }));
  const failure = await findStoreOfArea(areaFormOf('tvytw', true), { levels, postalCode: '松智路' }).catch((e) => e);
  expect(failure.getMessage()).toBe('查無此路名');
});

test('the store is looked up by the postal code that the post office finds for a street', async () => {
  await testShop.enter({ market: 'tvytw' });
  const levels = ['Taipei City', 'Xinyi'].map((id) => ({ id, label: id }));
  await findStoreOfArea(areaFormOf('tvytw', true), { levels, postalCode: '松智路' }).catch(() => undefined);
  const [lookup] = await testShop.seen('/stores/byAddress');
  expect(lookup?.query.postalCode).toBe('110');
});

test.each([
  [0, true],
  [3600, false],
])('an unknown code is only called wrong if the shop was asked: token of %d seconds', async (age, isWrong) => {
  const { token } = await testShop.enter({ market: 'tvysg', member: true });
  await signIn({ token, age });
  await testShop.failing({ match: 'POST *oauth/token', status: 503 });
  const failure = await findStoreOfArea(areaFormOf('tvysg', true), { levels: [], postalCode: '000000' }).catch(
    (e) => e,
  );
  expect(failure instanceof ChoiceError).toBe(isWrong);
});
