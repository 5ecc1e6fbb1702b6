import { HuaweiDevice } from '@/config/huawei-device';
import { shownLanguage } from '@/config/language/shown-language';
import { type EventParameters, firebaseAnalytics } from '@/platform/analytics-service';
import { sessionId } from '@/platform/session-id';
import { MemberSession } from '@/session/member-session';
import { type AppStore, currentStore } from '@/store/current-store';
import { apiFailureParameters, apiTimeoutParameters, type FailedReply } from './api-failure';
import { Constants } from './constants';
import { FaEventName } from './fa-event-name';
import { HmsEventLog } from './hms-event-log';
import { followInitialLink } from './initial-link';
import {
  arScreenClass,
  type HotLook,
  hotLookParameters,
  makeupTypeEvent,
  type Shade,
  shadeParameters,
} from './try-on-events';

const longestEventName = 36;
const days = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** The centre of the app's own analytics: who the shopper is, where they are, and all events. */
export const FaTracker = {
  init(store: AppStore): void {
    currentStore.keep(store);
    firebaseAnalytics.setCollectionEnabled(true);
    MemberSession.reportFaultsTo(FaTracker.logInvalidUUID);
    followInitialLink();
  },

  setUserProperties(): void {
    const cardNumber = MemberSession.getCardNumber() || '';
    firebaseAnalytics.setUserId(cardNumber);
    firebaseAnalytics.setUserProperties({
      customer_id: cardNumber,
      customer_member_type: MemberSession.getMemberType(),
      character: FaTracker.getISOCode(),
      region: currentStore.region(),
      gaLoginStatus: FaTracker.getLoginStatus(),
    });
  },

  setCurrentScreen(pageType: string, screenName: string): void {
    FaTracker.setUserProperties();
    Constants.previousRouteName = Constants.currentRouteName || pageType;
    Constants.currentRouteName = Constants.currentEventName.includes('AR_')
      ? arScreenClass(Constants.currentEventName)
      : screenName;
    Constants.pageType = pageType;
  },

  /** Parameters that every event has besides its own. */
  setupCommonParameter(base: EventParameters, isPurchase = false): EventParameters {
    const cardNumber = MemberSession.getCardNumber() || '';
    const language = FaTracker.getISOCode();
    return {
      ...base,
      ...(isPurchase
        ? {}
        : {
            day_of_week: days[new Date().getDay()],
            character: language,
            destination: Constants.currentRouteName,
            origin: Constants.previousRouteName,
          }),
      sessionId,
      page_type: Constants.pageType,
      gaLoginStatus: FaTracker.getLoginStatus(),
      customer_id: cardNumber,
      customer_member_type: MemberSession.getMemberType(),
      region: currentStore.region(),
      page_language: language,
      user_id: cardNumber,
    };
  },

  /** Sends one event to the analytics service that this phone has. */
  async setSelectionLog(eventName: string | undefined, parameters: EventParameters = {}): Promise<void> {
    if (!eventName) return;
    if (HuaweiDevice.isHuaweiDevice()) await HmsEventLog.sendHAEventLog(eventName, parameters);
    else await FaTracker.logToFirebase(eventName, parameters);
  },

  async logToFirebase(eventName: string, parameters: EventParameters): Promise<void> {
    const name = eventName.slice(0, longestEventName);
    Constants.currentEventName = name;
    FaTracker.setUserProperties();
    const isPurchase = eventName === FaEventName.PURCHASE || eventName === FaEventName.PURCHASE_EXPRESS;
    await firebaseAnalytics.logEvent(name, { ...parameters, ...FaTracker.setupCommonParameter({}, isPurchase) });
  },

  /** Reports that the shopper now sees a screen, a pop-up or a state of a screen. */
  sendFaSeen(screenName: string): void {
    FaTracker.setSelectionLog(FaEventName.SCREEN_VIEW, { page: screenName });
  },

  /** A failed answer. These two events carry no common parameters. */
  apiErrorLog(reply: FailedReply | undefined): void {
    const parameters = apiFailureParameters(reply);
    if (!parameters) return;
    firebaseAnalytics.logEvent(FaEventName.API_FAILURE, parameters);
    firebaseAnalytics.logEvent(FaEventName.APP_OPEN, parameters);
  },

  /** A request that ended without an answer. */
  apiTimeoutLog(error: FailedReply): void {
    firebaseAnalytics.logEvent(FaEventName.API_FAILURE, apiTimeoutParameters(error));
  },

  /** An inconsistent member profile. Further details of the caller are not sent: they may name the member. */
  logInvalidUUID({ message, api }: { message?: string; api?: string }): void {
    FaTracker.setSelectionLog('invalid_uuid', api ? { message, api } : { message });
  },

  /** One step of the sign-in that migrates a member from the previous app; never with tokens. */
  logEventAutoLogFromApp2ToApp3({
    action,
    enableTouchId,
    error,
  }: {
    action: string;
    enableTouchId?: boolean;
    error?: { code?: string | number; message?: string };
  }): void {
    const reason = error && (error.code ?? error.message);
    FaTracker.setSelectionLog('auto_login_app2_to_app3', {
      action,
      enableTouchId,
      ...(reason === undefined ? {} : { error: String(reason) }),
    });
  },

  getISOCode(): string {
    return shownLanguage()?.codes[0] ?? '';
  },

  getLoginStatus(): string {
    return MemberSession.isLogin() ? 'login' : 'guest';
  },

  checkModifaceType: makeupTypeEvent,
  getSelectedProductParam: (product?: Shade) => shadeParameters(product),
  getSelectedHotlookParam: (look?: HotLook) => hotLookParameters(look),

  // No screen uses these yet.
  getARScreenClass: arScreenClass,
};
