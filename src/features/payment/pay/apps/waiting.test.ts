import { recordingStore } from '@test/recording-store';
import { AxiosError } from 'axios';
import { AppState } from 'react-native';
import { NetworkError } from '@/network/network-error';
import { Alipay } from '@/platform/alipay';
import { orderTextOf, payWithAlipay } from './alipay-flow';
import { waitForOvo } from './wait-for-ovo';

let store: ReturnType<typeof recordingStore>;
let returnToApp: () => void;
const poll = () => store.last('GET_ORDER_PAY_SUCCESS')?.payload;

beforeEach(() => {
  jest.useFakeTimers();
  store = recordingStore();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    returnToApp = () => listener('active');
    return { remove: jest.fn() };
  });
});
afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

describe('Alipay', () => {
  function pay(result: Promise<{ resultStatus: string }>) {
    jest.spyOn(Alipay, 'pay').mockReturnValue(result);
    const onEnd = jest.fn();
    payWithAlipay({}, '7', { injectJs: jest.fn(), onEnd });
    return onEnd;
  }

  test('sorts the parameters of its order text as whole pairs', () => {
    expect(orderTextOf({ z: '1', back: 'x?b=1&a=2' })).toBe('back="x?b=1&a=2"&z="1"');
  });

  // 8000: still processed. 6004: Alipay does not know.
  test.each(['9000', '8000', '6004'])(
    'after result %s the order is asked, and fifteen "not paid" leave it open',
    async (resultStatus) => {
      const onEnd = pay(Promise.resolve({ resultStatus }));
      await jest.advanceTimersByTimeAsync(60_000);
      for (let answers = 0; answers < 14; answers += 1) poll().onFailure();
      expect(onEnd).not.toHaveBeenCalled();
      poll().onFailure();
      poll().onSuccess();
      expect(onEnd.mock.calls).toEqual([['unconfirmed']]);
    },
  );

  test('a payment that the shopper cancels has failed', async () => {
    const onEnd = pay(Promise.resolve({ resultStatus: '6001' }));
    await jest.advanceTimersByTimeAsync(0);
    expect(onEnd.mock.calls).toEqual([['failed']]);
  });

  test('an SDK that fails, or does not respond after the shopper returns, ends the payment', async () => {
    const [broken, silent] = [pay(Promise.reject(new Error())), pay(new Promise(() => undefined))];
    returnToApp();
    await jest.advanceTimersByTimeAsync(30_000);
    expect([broken.mock.calls, silent.mock.calls]).toEqual([[['failed']], []]);
    returnToApp();
    await jest.advanceTimersByTimeAsync(1000);
    expect(silent.mock.calls).toEqual([['unconfirmed']]);
  });
});

test('OVO is polled after 5 s and from 60 s on, and its result opens once', async () => {
  const onPaid = jest.fn();
  const notification = () => store.last('POST_NOTIFY_FROM_PAYMENT');
  waitForOvo('P7', '7', { onPaid, onProblem: jest.fn() });
  store.last('GET_OVO_PAYMENT_PUSH').payload.onSuccess();
  returnToApp();
  expect(jest.getTimerCount()).toBe(1);

  const askedAt: number[] = [];
  for (let seconds = 5; seconds <= 70; seconds += 5) {
    const before = notification();
    await jest.advanceTimersByTimeAsync(5000);
    poll().onFailure();
    if (notification() !== before) askedAt.push(seconds);
  }
  expect(askedAt).toEqual([5, 60, 65, 70]);

  notification().payload.onSuccess({}, { responseURL: 'https://shop.example/orderConfirmation/7' });
  poll().onSuccess();
  await jest.advanceTimersByTimeAsync(0);
  expect(onPaid.mock.calls).toEqual([['7']]);
});

test('a request whose answer is lost may have reached the OVO app: no failure shows, and the order is polled', async () => {
  const [onPaid, onProblem] = [jest.fn(), jest.fn()];
  waitForOvo('P7', '7', { onPaid, onProblem });
  const lost = new AxiosError('Network Error', 'ERR_NETWORK');
  store.last('GET_OVO_PAYMENT_PUSH').payload.onFailure(new NetworkError(lost));
  await jest.advanceTimersByTimeAsync(5000);
  poll().onSuccess();
  expect([onPaid.mock.calls, onProblem.mock.calls]).toEqual([[['7']], []]);
});
