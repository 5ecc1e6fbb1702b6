import { crashService } from '@/platform/crash-service';
import type { CartWsDTO } from '@/records/cart';
import { ActionTypes } from '@/store/vaz2uz/actions';
import { finishConsultation } from './finish-consultation';
import { readPrescription } from './signals';

let mockCart: CartWsDTO;
/** By action type. An error is a failure; requests that are not named succeed. */
let mockAnswers: Record<string, unknown>;
let mockSent: { type: string; payload: Record<string, unknown> }[];

jest.mock('@/store/cart-selectors', () => ({ CartSelectors: { getExpressCartResponse: () => mockCart } }));
jest.mock('@/store/current-store', () => ({
  currentStore: { region: () => 'tvysg', state: () => undefined, get: () => undefined },
  storeState: () => ({ vaz2uz: { sessionId: 'session' } }),
  dispatch({ type, payload, onSuccess, onFailure }: ReturnType<typeof JSON.parse>) {
    mockSent.push({ type, payload });
    const answer = mockAnswers[type];
    (answer instanceof Error ? onFailure : onSuccess)?.(answer);
  },
}));

const {
  GET_DOCTOR_PRESCRIPTION_DETAIL: CHECK,
  GET_HYBRIS_ALL_ORDERS: ORDERS,
  CANCEL_DOCTOR_ORDER: CANCEL,
} = ActionTypes;
const { SET_HYBRIS_PRESCRIPTION_CART: FILL, REMOVE_HYBRIS_PRESCRIPTION_CART: REMOVE } = ActionTypes;

const message = { result: 1, pno: 'EP-1', items: [{ id: '403600', qty: 2 }, { id: '400080', qty: 0 }, null] };
const address = (changes = {}) =>
  `https://doctor.example/prescription?json=%27${JSON.stringify({ ...message, ...changes })}%27`;
const holding = (more: object) =>
  ({ code: 'cart', entries: [{ product: { code: '1' }, quantity: 1 }], ...more }) as CartWsDTO;
const changesMade = () =>
  mockSent.map(({ type }) => type).filter((type) => [CANCEL, REMOVE, FILL].some((one) => one === type));

const refusal = Object.assign(new Error(), { response: { status: 400 } });

beforeEach(() => {
  mockCart = { code: 'cart' };
  mockAnswers = { [CHECK]: { PrescriptionStatus: 2 } };
  mockSent = [];
});

test.each([
  address(),
  `/prescription?json='${JSON.stringify(message)}'`,
  `/prescription?json=%27${encodeURIComponent(JSON.stringify(message))}%27`,
])('the prescription is read from %s', (url) => {
  expect(readPrescription(url)).toEqual({ code: 'EP-1', orderEntries: [{ product: { code: '403600' }, quantity: 2 }] });
});

test('a valid prescription fills the bag for an hour, even if the orders cannot be checked', async () => {
  mockAnswers[ORDERS] = new Error();
  expect(await finishConsultation(address())).toEqual({ to: 'bag' });
  const deadline = Number(mockSent.at(-1)?.payload.timeSpan);
  expect(Math.round((deadline - Date.now() / 1000) / 60)).toBe(60);
});

test.each([
  ['/prescription?json={', {}, 'out', 'Invalid url', []],
  [address({ result: -1 }), {}, 'out', 'no_prescription', []],
  [address({ pno: '' }), {}, 'landing', 'unavailable', []],
  [address(), { [CHECK]: new Error() }, 'landing', 'unavailable', []],
  [address(), { [CHECK]: { PrescriptionStatus: '3' } }, 'out', 'invalid_prescription', []],
  [address(), { [ORDERS]: [{ eprescriptionCode: 'EP-1' }] }, 'out', 'paid_order', []],
  [
    address(),
    { [FILL]: { data: { cartModifications: [{ statusCode: 'noStock' }] } } },
    'landing',
    'stock',
    [FILL, REMOVE],
  ],
  [address(), { [FILL]: refusal }, 'landing', 'default_error', [FILL]],
])('ending %# leaves no medicine in the bag, and explains why', async (url, answers, to, text, changes) => {
  Object.assign(mockAnswers, answers);
  expect(await finishConsultation(url)).toEqual({ to, text: expect.stringContaining(text) });
  expect(changesMade()).toEqual(changes);
});

test.each([
  [{}, 'bag', 'save_for_later', [FILL], undefined],
  [{ eprescriptionCode: 'EP-1' }, 'bag', 'pending_checkout', [FILL], undefined],
  [{ eprescriptionCode: 'EP-1', expirationTime: '2020-01-01T00:00:00Z' }, 'out', 'timeout', [CANCEL, REMOVE], 'EP-1'],
  [{ eprescriptionCode: 'EP-0' }, 'bag', 'save_for_later', [CANCEL, REMOVE, FILL], 'EP-0'],
])(
  'a bag that contains products and %j, with a partner that rejects the cancellation',
  async (cart, to, text, changes, cancelled) => {
    mockCart = holding(cart);
    mockAnswers[CANCEL] = new Error();
    expect(await finishConsultation(address())).toEqual({ to, text: expect.stringContaining(text) });
    expect(changesMade()).toEqual(changes);
    expect(mockSent.find(({ type }) => type === CANCEL)?.payload.PrescriptionCode).toBe(cancelled);
  },
);

test('after a lost answer the bag shows whether the medicine is in it', async () => {
  mockAnswers[FILL] = new Error();
  expect(await finishConsultation(address())).toEqual({ to: 'bag', text: 'vaz2uz_cart_unconfirmed' });
});

test("an error is reported without the member's token", async () => {
  const report = jest.spyOn(crashService, 'captureWarning');
  const response = {
    status: 400,
    config: { headers: { authorization: 'secret' } },
    data: { errors: [{ message: 'No' }] },
  };
  mockAnswers[FILL] = Object.assign(new Error(), { response });
  expect(await finishConsultation(address())).toEqual({ to: 'landing', text: 'No' });
  expect(report.mock.lastCall?.[0]).toContain('"status":400');
  expect(report.mock.lastCall?.[0]).not.toContain('secret');
});
