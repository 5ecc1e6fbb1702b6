/*
 * Drives the review timer with fake time against a hand-made store whose dispatch adds each
 * payload to the time in use. Time counts only with a good open rate, a stop carries it over to
 * the next run, and the review is requested a single time.
 */
import { storeReview } from '@/platform/store-review';
import { type AppStore, currentStore } from '@/store/current-store';
import { InAppReview } from './in-app-review';

jest.mock('@/analytics/fa-event-log', () => ({ FaEventLog: { sendAppReviewEventLog: jest.fn() } }));
jest.mock('@/platform/store-review', () => ({ storeReview: { isAvailable: async () => true, request: jest.fn() } }));

test('the review is requested once, after 300 seconds in total', async () => {
  jest.useFakeTimers();
  const appData = { goodOpenRate: false, inAppTime: 0 };
  const store = {
    getState: () => ({ appData }),
    dispatch: ({ payload }: { payload: number }) => {
      appData.inAppTime += payload;
    },
  };
  currentStore.keep(store as unknown as AppStore);

  InAppReview.startInAppTimeIncrementer();
  await jest.advanceTimersByTimeAsync(400_000);
  expect(appData.inAppTime).toBe(0);

  appData.goodOpenRate = true;
  InAppReview.startInAppTimeIncrementer();
  await jest.advanceTimersByTimeAsync(250_000);
  InAppReview.startInAppTimeIncrementer();
  InAppReview.stopInAppTimeIncrementer();
  // The second start found a running timer and changed nothing, so the stop stores 250 seconds.
  expect(appData.inAppTime).toBe(250);

  InAppReview.startInAppTimeIncrementer();
  await jest.advanceTimersByTimeAsync(49_000);
  expect(storeReview.request).not.toHaveBeenCalled();
  // 250 + 50 reaches 300, and the request follows one second later, 51 seconds into this run.
  await jest.advanceTimersByTimeAsync(2_000);
  expect(storeReview.request).toHaveBeenCalledTimes(1);
  InAppReview.startInAppTimeIncrementer();
  await jest.advanceTimersByTimeAsync(400_000);
  expect(appData.inAppTime).toBe(300);
  expect(storeReview.request).toHaveBeenCalledTimes(1);
});
