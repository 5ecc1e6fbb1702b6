import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ScreenNavigation } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { makeUpRoute } from '../make-up/make-up-route';
import { report } from '../make-up/reports';
import type { LandingParams } from '../routes';

export type Entry = keyof ReturnType<typeof entriesOf>;

const member = () => ({ custom_member_type: MemberSession.getMemberType() });

/** The links from the landing page to the try-on, and their reports. */
export function entriesOf(
  navigation: ScreenNavigation,
  { fromBeautyProfile = false, isDoAgain = false }: LandingParams,
) {
  const params = { pushFromBP: fromBeautyProfile, isDoAgain };
  return {
    makeUp() {
      navigation.navigate(makeUpRoute(), params);
      if (BuConfigFlags.isHairTryOnOn()) {
        const parameters = { action: 'TRY it ON', ...member() };
        InsiderTracker.sendEvent(InsiderStringKey.arProductTryOnLanding, parameters);
        report(FaEventName.MODIFACE_AR_PRODUCT_TRY_ON_LANDING, parameters);
        report(FaEventName.MODIFACE_AR_PRODUCT_TRY_ON);
      } else {
        InsiderTracker.sendEvent(InsiderStringKey.arProductTryOnLanding, { action: 'TRY on MAKEUP' });
        FaEventLog.sendARProductTryOnEventLog();
        report(FaEventName.MODIFACE_AR_PRODUCT_TRY_ON_LANDING, member());
      }
    },
    hair() {
      navigation.navigate('ModifaceHairArPage');
      const parameters = { action: 'STYLE YOUR HAIR', ...member() };
      InsiderTracker.sendEvent(InsiderStringKey.arHairLanding, parameters);
      report(FaEventName.MODIFACE_AR_HAIR_LANDING, parameters);
      FaEventLog.sendARProductTryOnEventLog();
    },
    snap() {
      report(FaEventName.MODIFACE_AR_SNAPTOTRY);
      navigation.navigate('modiface_ar_snap_page');
    },
    picker() {
      report(FaEventName.MODIFACE_AR_COLOR_PICKER);
      navigation.navigate('modiface_ar_color_page');
    },
    camera() {
      navigation.navigate(makeUpRoute(), params);
      report(FaEventName.MODIFACE_AR_PRODUCT_TRY_ON_LANDING, member());
    },
    hotLooks() {
      report(FaEventName.MODIFACE_AR_LANDING_HOTLOOKS);
      report(FaEventName.MODIFACE_AR_PRODUCT_TRY_ON_LANDING, member());
      navigation.push(makeUpRoute(), { ...params, currentMakeupType: 'hotLooks' });
    },
  };
}
