import type { Store } from 'redux';
import { FaEventLog } from '@/analytics/fa-event-log';
import { storeReview } from '@/platform/store-review';
import { FormActions } from '@/store/form/actions';
import type { RootState } from '@/store/root-reducer';

/** Seconds on the home page, product pages and product lists after which the shopper is asked for a review. */
const secondsBeforeReview = 300;

let store: Store<RootState> | undefined;
let timer: ReturnType<typeof setInterval> | undefined;
/** Seconds counted by the running timer; the store holds those before. */
let seconds = 0;

export const InAppReview = {
  initStore(appStore: Store<RootState>): void {
    store ??= appStore;
  },

  async showInAppReview(): Promise<void> {
    if (!(await storeReview.isAvailable())) return;
    FaEventLog.sendAppReviewEventLog();
    setTimeout(storeReview.request, 1000);
  },

  startInAppTimeIncrementer(): void {
    const inAppTime = () => store?.getState().appData.inAppTime ?? 0;
    if (timer || !store?.getState().appData.goodOpenRate || inAppTime() >= secondsBeforeReview) return;
    timer = setInterval(() => {
      seconds += 1;
      if (inAppTime() + seconds !== secondsBeforeReview) return;
      InAppReview.showInAppReview();
      InAppReview.stopInAppTimeIncrementer();
    }, 1000);
  },

  stopInAppTimeIncrementer(): void {
    if (!timer) return;
    clearInterval(timer);
    timer = undefined;
    store?.dispatch(FormActions.addInAppTime(seconds));
    seconds = 0;
  },
};
