import { FaEventLog } from '@/analytics/fa-event-log';
import { storeReview } from '@/platform/store-review';
import { currentStore, dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';

/** Seconds on the home page, product pages and product lists after which the shopper is asked for a review. */
const secondsBeforeReview = 300;

let timer: ReturnType<typeof setInterval> | undefined;
/** Seconds counted by the running timer; the store holds the earlier ones. */
let seconds = 0;

/** Asks shoppers who use the app a lot for a review in the phone's app store. */
export const InAppReview = {
  async showInAppReview(): Promise<void> {
    if (!(await storeReview.isAvailable())) return;
    FaEventLog.sendAppReviewEventLog();
    setTimeout(storeReview.request, 1000);
  },

  startInAppTimeIncrementer(): void {
    const inAppTime = () => currentStore.state()?.appData.inAppTime ?? 0;
    if (timer || !currentStore.state()?.appData.goodOpenRate || inAppTime() >= secondsBeforeReview) return;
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
    dispatch(FormActions.addInAppTime(seconds));
    seconds = 0;
  },
};
