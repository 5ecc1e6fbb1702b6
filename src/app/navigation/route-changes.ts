import type { NavigationState } from '@react-navigation/native';
import { AppEvents } from '@/alerts/app-events';
import { Constants } from '@/analytics/constants';
import { CrashReporting } from '@/analytics/crash-reporting';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FaTracker } from '@/analytics/fa-tracker';
import { UxcamControl } from '@/analytics/uxcam-control';
import { HuaweiDevice } from '@/config/huawei-device';
import { InAppReview } from '@/flows/in-app-review';
import { goBackUnlessBlocked } from '@/navigation/block-back';
import { isSignInStep } from '@/navigation/features';
import { Interruptions } from '@/navigation/interruptions';
import { countStepsBack, getActiveRouteName, openPages, RouteHistory } from '@/navigation/route-history';
import { specialHandleCheckLoginFlow } from '@/navigation/sign-in';
import { followPage } from '@/platform/incoming-urls';
import { SystemBack } from '@/platform/system-back';
import { storeState } from '@/store/current-store';
import { lowerOverlayOfClosedPages, pageInFront } from '@/store/under-overlay';
import { ToolTipsDismissEvent } from '@/ui/overlays/tool-tips-events';

/** These send a screen view of their own, with what they show. */
const ownScreenView = ['ProductDetailPage', 'GeneralProductListPage', 'LandingPage'];
/** The time spent here counts towards the request for a review. */
const countsForReview = ['Home', 'ProductDetailPage', 'GeneralProductListPage'];

/** Runs after every change of the navigation, also one that only changes parameters. */
export function onStateChange(state: NavigationState | undefined): void {
  const previousRouteName = RouteHistory.prevRouteName;
  const page = getActiveRouteName(state);
  if (state !== RouteHistory.currentState) {
    RouteHistory.previousState = RouteHistory.currentState;
    RouteHistory.currentState = state;
    specialHandleCheckLoginFlow(RouteHistory.previousState, state);
  }
  SystemBack.followScreens(countStepsBack(state), goBackUnlessBlocked);
  // The pages of the start, and a sign-in or registration with the terms over it, may still lead to the page of a link.
  const isOnTheWay = storeState().user.deeplink || state?.routes.slice(-2).some(({ name }) => isSignInStep(name));
  followPage(pageInFront.key(), Boolean(isOnTheWay));
  lowerOverlayOfClosedPages(openPages(state));
  Interruptions.proceed();
  // "My-account|Setting" is recorded as "Setting".
  const [pageType = '', currentRouteName = page] = page.split('|');
  if (currentRouteName !== previousRouteName) FaTracker.setCurrentScreen(pageType, currentRouteName);
  if (!ownScreenView.includes(page)) FaEventLog.sendFAEventLog(FaEventName.SCREEN_VIEW, { page });
  UxcamControl.uxcamRecordingControl(page, previousRouteName);

  if (currentRouteName === previousRouteName) return;
  RouteHistory.prevRouteName = currentRouteName;
  AppEvents.emit(ToolTipsDismissEvent);
  CrashReporting.setContext('View Page', { currentRouteName, previousRouteName });
  if (!HuaweiDevice.isHuaweiDevice()) Constants.isNative = false;
  if (countsForReview.includes(currentRouteName)) InAppReview.startInAppTimeIncrementer();
  else InAppReview.stopInAppTimeIncrementer();
}
