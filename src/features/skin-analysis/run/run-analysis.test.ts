import { testShop } from '@test/shop';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { getPrioritiesData } from '../helper/scores';
import { routineTags } from './routine-tags';
import { runAnalysis } from './run-analysis';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1, 1] }));

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const answers = { gender: 'female', age: 34, skinType: 'oily', skinSensitive: 'no' };
const run = (changes = {}, isWanted = () => true) =>
  runAnalysis({ ...answers, ...changes }, 'data:image/jpeg;base64,AAAA', { onStage: () => {}, isWanted });

test.each([
  [0, '0-10'],
  [20, '11-20'],
  [35, '31-40'],
  [90, '81-90'],
  [200, '91-200'],
  [201, '201'],
])('the age %d is tagged %s', (age, band) => expect(routineTags({ ...answers, age })[3]).toBe(`age:${band}`));

test('the answers are tagged first, then the concerns below 6', () => {
  const concerns = Object.entries({ acne: '5.9', pores: '6.0', radiance: 'low', '': 1 }).map(
    ([concernCode, percentScore]) => ({ concernCode, percentScore }),
  );
  expect(routineTags(answers, concerns).join(' ')).toBe(
    'skintype:oily gender:female skinSensitivity:no age:31-40 analyst:acne',
  );
});

const worst = (finished: Awaited<ReturnType<typeof run>>) =>
  getPrioritiesData(finished?.analysis.concerns)[0]?.concernCode;

test('a run loads the result, the routine and the products of every concern, which depend on the answers', async () => {
  const { store } = await testShop.enter();
  const first = await run();
  expect(store.getState().glowscan).toMatchObject({
    skinAnalystData: first?.analysis,
    glowscanRoutine: first?.routines,
  });
  const { productMap = [], promotionProducts = [] } = first?.products ?? {};
  expect(productMap).toHaveLength(7);
  const named = new Set(productMap.flatMap(({ code }) => code.match(/BP_\d+/g)));
  expect(new Set(promotionProducts.map(({ code }) => code))).toEqual(named);
  expect(worst(first)).toBe('pores');

  const second = await run({ age: 60, skinType: 'very_dry' });
  expect(worst(second)).toBe('finelines');
  expect(second?.routines).toHaveLength(2);
  expect(second?.routines).not.toEqual(first?.routines);
});

test('an analysis that came without its id has a routine too', async () => {
  await testShop.enter();
  const data = { concerns: [{ concernCode: 'pores', percentScore: 3 }] };
  await testShop.failing({ match: 'POST */glowscan/analysis', status: 200, body: { status: { code: 1000 }, data } });
  expect((await run())?.routines).toHaveLength(2);
});

test('a failed lookup loses the products of its concern, a failed search all products, and neither loses the result', async () => {
  await testShop.enter();
  await testShop.failing({ match: 'GET */glowscan/promotions*', drop: true, times: 1 });
  expect((await run())?.products.productMap?.map(({ key }) => key).join(' ')).toBe(
    'wrinkles firmness pores pigmentation radiance acne',
  );
  await testShop.failing({ match: 'GET */search*', drop: true });
  expect((await run())?.products).toEqual({});
});

test.each([
  { match: 'POST */glowscan/analysis', drop: true },
  { match: 'POST */glowscan/analysis', body: { status: { code: 1000 } } },
  { match: 'POST */glowscan/routine', drop: true },
])('the run fails on %j', async (fault) => {
  await testShop.enter();
  await testShop.failing(fault);
  await expect(run()).rejects.toBeDefined();
});

test('a run that the shopper has left sends no more requests', async () => {
  await testShop.enter();
  await run({}, () => false);
  expect(await testShop.seen('/glowscan/')).toHaveLength(1);
});

test('the late response of a run that the shopper has left does not replace an older result that was opened', async () => {
  const { store } = await testShop.enter();
  const openOlder = () => store.dispatch(SkinAnalysisActions.postSkinAnalystSuccess({ data: { overallScore: 65 } }));
  openOlder();
  const letThrough = testShop.holdBack('/glowscan/analysis');
  const left = run({}, () => false);
  await testShop.whenHeld();
  // The return to an open result stores the same one again.
  openOlder();
  letThrough();
  expect(await left).toBeUndefined();
  expect(store.getState().glowscan.skinAnalystData).toEqual({ overallScore: 65 });
});

test('a member’s run is added to their history, and nobody else can claim it', async () => {
  const { ask } = await testShop.enter({ member: true, email: 'arun@example.com' });
  const finished = await run();
  const { ok } = await ask((done, failed) =>
    SkinAnalysisActions.getGlowscanBeautyProfilepage({ key: 'glowscan/history' }, done, failed),
  );
  expect(ok.data).toMatchObject([{ overallScore: finished?.analysis.overallScore }]);
  expect(
    await ask((done, failed) =>
      SkinAnalysisActions.postGlowscanBeautyProfileUserUpdate({ analysisId: 'analysis-1' }, done, failed),
    ),
  ).toHaveProperty('failed');
});
