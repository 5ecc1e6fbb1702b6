import { startStore } from '@test/server';
import { Dialogs } from '@/alerts/dialogs';
import { WaitingRoom, type WaitingRoomVisit } from '@/platform/waiting-room';
import { AppConfigActions } from '@/store/app-config/actions';
import { QueueItGate } from './queue-it-gate';

const minutes = (count: number) => count * 60_000;
const setting = (key: string, value: string) => ({ key, value });

let visit: WaitingRoomVisit | undefined;
let visits = 0;
let leave: () => void;

beforeEach(() => {
  jest.useFakeTimers();
  const { store } = startStore();
  const dispatch = store.dispatch;
  // Replaces the service that loads the settings: they stay as they were.
  store.dispatch = ((action: ReturnType<typeof AppConfigActions.getAppConfigList>) => {
    if (action.type === 'GET_APP_CONFIG_LIST') action.onSuccess({ data: [] });
    return dispatch(action);
  }) as typeof dispatch;
  visits = 0;
  leave = WaitingRoom.attachPage((shown) => {
    visit = shown;
    if (shown) visits += 1;
  });
  QueueItGate.setQueueItEnable(true);
});
afterEach(() => {
  leave();
  QueueItGate.setQueueItEnable(false);
  QueueItGate.runQueueITBeforeHand();
  jest.useRealTimers();
});

const run = (force = false) => {
  const proceed = jest.fn();
  QueueItGate.runQueueITBeforeHand(force, 'test', proceed);
  return proceed;
};

test('a pass is valid for its duration, extended from the last check', () => {
  QueueItGate.updateQueueItConfig([setting('COOKIE_VALIDITY_MINUTE', '15'), setting('EXTEND_COOKIE_VALIDITY', 'true')]);
  const first = run();
  expect(first).not.toHaveBeenCalled();
  const second = run(true);
  visit?.onPass('pass');
  expect([first, second].map(({ mock }) => mock.calls)).toEqual([[['pass']], [['pass']]]);
  expect(visits).toBe(1);
  expect(QueueItGate.getQueueItToken()).toBe('pass');

  for (const _check of [1, 2, 3]) {
    jest.advanceTimersByTime(minutes(10));
    expect(QueueItGate.checkIsTooNearCallQueueIt()).toBe(false);
    expect(run()).toHaveBeenCalledTimes(1);
  }
  expect(visits).toBe(1);
  jest.advanceTimersByTime(minutes(16));
  expect(QueueItGate.checkIsTooNearCallQueueIt()).toBe(true);
  run();
  expect(visits).toBe(2);
  visit?.onPass('next');
  run(true);
  expect(visits).toBe(3);
});

test('a closed waiting room lets the shopper continue without a pass, and the next check tries again', () => {
  const proceed = run();
  visit?.onError('closed');
  visit?.onPass('late');
  expect(proceed.mock.calls).toEqual([[]]);
  expect(QueueItGate.getQueueItToken()).toBe('');
  run();
  expect(visits).toBe(2);
  leave();
  expect(run()).toHaveBeenCalledTimes(1);
});

test('shoppers of a flash sale are warned once, five minutes before the pass expires', () => {
  const { store } = startStore();
  store.dispatch(
    AppConfigActions.getAppMsgListSuccess({ data: [{ messageCode: 'queue.flash.msg', message: 'Hurry' }] }),
  );
  const alert = jest.spyOn(Dialogs, 'showLocalWithTitle').mockReset();
  QueueItGate.updateQueueItConfig([setting('COOKIE_VALIDITY_MINUTE', '15'), setting('FLASH_SALE', 'true')]);
  run();
  visit?.onPass('pass');
  jest.advanceTimersByTime(minutes(10) - 1000);
  expect(alert).not.toHaveBeenCalled();
  jest.advanceTimersByTime(minutes(4));
  expect(alert).toHaveBeenCalledTimes(1);
  expect(alert).toHaveBeenCalledWith('Hurry', 'Hurry', expect.anything());
});
