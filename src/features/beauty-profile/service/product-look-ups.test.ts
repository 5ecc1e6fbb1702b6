import type { ProductWsDTO } from '@/records/product';
import { loadProduct } from '../products/load-product';
import { BeautyProfileService as Service } from './beauty-profile-service';
import { DefaultDebouncedGate } from './default-debounced-gate';

jest.mock('../products/load-product');

const asked = jest.mocked(loadProduct);
const codesAsked = () => asked.mock.calls.map(([code]) => code).join(' ');
const startedAt: number[] = [];

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  startedAt.length = 0;
  asked.mockReset().mockImplementation(async (code) => {
    startedAt.push(Date.now());
    if (code === 'gone') throw new Error('404');
    return code === 'empty' ? undefined : { code };
  });
});
afterEach(() => jest.useRealTimers());

async function finished<Answer>(answer: Promise<Answer>): Promise<Answer> {
  await jest.advanceTimersByTimeAsync(10_000);
  return answer;
}
const products = (...codes: string[]) => codes.map((code) => ({ code }));

test.each([
  [
    'the first of three fails',
    () => Service.getProductDetails({ productCodes: ['gone', 'b', 'c'] }),
    [0, 1000, 1000],
    { productDetails: products('b', 'c') },
  ],
  [
    'each list has a gate of its own',
    () => Service.getBothHueroomProducts({ eyeProductCodes: ['a', 'b'], lipProductCodes: ['c', 'd'] }),
    [0, 1000, 1000, 2000],
    { eyeProducts: products('a', 'b'), lipProducts: products('c', 'd') },
  ],
  [
    'four of six',
    () => Service.getTintlyProductDetails({ productCodes: [...'abcdef'] }),
    [0, 0, 0, 0],
    { tintlyProductDetails: products(...'abcd') },
  ],
  [
    'all at once',
    () => Service.getColorOfYearProductDetails({ productCodes: [...'abcde', 'empty'] }),
    [0, 0, 0, 0, 0, 0],
    { colorOfYearProductDetails: products(...'abcde') },
  ],
  ['no list', () => Service.getProductDetails({ productCodes: null as never }), [], null],
])('look-up: %s', async (_, lookUp, times, expected) => {
  expect(await finished<unknown>(lookUp())).toEqual(expected);
  expect(startedAt).toEqual(times);
});

test('the summaries of a colour result leave out what is no product', async () => {
  const priced = { name: 'Coral', price: { value: 9 }, images: [] };
  const records: Record<string, object> = {
    a: priced,
    b: { ...priced, price: '9' },
    c: { price: null },
    d: { ...priced, price: null, code: 'd' },
  };
  asked.mockImplementation(async (code) => records[code] as ProductWsDTO);
  const found = await Service.getHueroomProducts({ eyeProductCodes: ['a', 'b', 'c'], lipProductCodes: ['d'] });
  expect(found?.eyeProducts).toEqual([{ name: 'Coral', price: { value: 9 }, imageObjArray: [], code: '' }]);
  expect(found?.lipProducts).toMatchObject([{ code: 'd', price: null }]);
});

const listed = [{ code: 'a', defaultVariantCode: '1' }];
test.each([
  ['nothing was searched', undefined, ['a'], undefined, [], ''],
  ['all were found', listed, ['a'], undefined, listed, ''],
  ['one is missing', listed, ['a', 'b'], undefined, [...listed, { code: 'b' }], 'b'],
  ['a missing one is a variant of a known product', listed, ['1'], undefined, listed, '1'],
  ['there is room for one more', listed, ['b', 'c'], 2, [...listed, { code: 'b' }], 'b c'],
  ['there is no room', [...listed, { code: 'b' }], ['c'], 1, listed, ''],
])('a list is completed when %s', async (_, found, wanted, maxLength, expected, requests) => {
  const result = await finished(Service.getProductListAfterPLP(found, wanted, maxLength));
  expect([result.isOk(), result.get()]).toEqual([true, expected]);
  expect(codesAsked()).toBe(requests);
});

test('a list that cannot be completed is an error', async () => {
  const result = await finished(Service.getProductListAfterPLP([null as never], ['b']));
  expect(result.get()).toBe('Failed getProductListAfterPLP!');
});

test('a gate lets three pass at once, and the others after a second', async () => {
  const gate = new DefaultDebouncedGate();
  const passed: number[] = [];
  const arrive = (caller: number) => gate.guard().then(() => passed.push(caller));
  for (const caller of [1, 2, 3, 4, 5]) void arrive(caller);
  await jest.advanceTimersByTimeAsync(999);
  expect(passed).toEqual([1, 2, 3]);
  await jest.advanceTimersByTimeAsync(1);
  for (const caller of [6, 7, 8, 9]) void arrive(caller);
  await jest.advanceTimersByTimeAsync(0);
  expect(passed).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
});
