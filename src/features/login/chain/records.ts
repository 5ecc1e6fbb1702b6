import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { UxcamEvents } from '@/analytics/uxcam-events';

export type LoginType = 'USERANDPASSWORD' | 'TOUCHID' | 'FACEBOOK' | 'APPLE';

const labels: Partial<Record<LoginType, string>> = { APPLE: 'apple', FACEBOOK: 'fb' };

/** The tokens are there. */
export function recordTokenArrival(loginType: LoginType): void {
  InsiderTracker.sendEvent(InsiderStringKey.login);
  FaEventLog.sendFAEventLog(FaEventName.BIG_DATA_CUSTOMER_LOGIN, {
    eventCategory: 'Interaction',
    eventAction: 'CustomerLoginEvent',
    eventLabel: labels[loginType] ?? 'normal',
  });
}

/** The member is loaded. */
export function recordSignIn(loginType: LoginType): void {
  try {
    FaEventLog.sendLoginSuccessEventLog(loginType);
    UxcamEvents.loginSuccessfulEvent(loginType);
    AppsFlyerTracker.sendLoginEventLog();
    InsiderTracker.setMemberProfileCustomAttribute();
  } catch {
    // No vendor may delay a sign-in.
  }
}

export function recordAppleRegistration(): void {
  FaEventLog.sendFAEventLog(FaEventName.BIG_DATA_CUSTOMER_REGISTRATION, {
    eventCategory: 'Interaction',
    eventAction: 'CustomerRegistrationEvent',
    eventLabel: 'apple',
  });
}
