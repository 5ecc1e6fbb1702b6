import { AppConfigActions } from '@/store/app-config/actions';
import { currentStore, dispatch } from '@/store/current-store';
import { MemberSession } from './member-session';

const halfAnHour = 1_800_000;
let openAppTimer: ReturnType<typeof setTimeout> | undefined;

/** Reports to the middleware that the app is in use: at once, and every half hour until it leaves the foreground. */
export const ForegroundTime = {
  setLastForegroundTime(): void {
    ForegroundTime.reset();
    const data = {
      user_id: MemberSession.getMemberId(),
      customer_member_type: MemberSession.getMemberType(),
      region: currentStore.region(),
    };
    dispatch(AppConfigActions.setLastForegroundTime(data));
    openAppTimer = setTimeout(ForegroundTime.setLastForegroundTime, halfAnHour);
  },

  reset(): void {
    clearTimeout(openAppTimer);
    openAppTimer = undefined;
  },
};
