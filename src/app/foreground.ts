import { tintlyLogger } from '@/analytics/tintly-logger';
import { FirstLaunch } from '@/config/first-launch';
import { knownServerNow } from '@/config/server-clock';
import { checkLatestForceUpdate } from '@/flows/force-update';
import { Permissions } from '@/flows/permissions';
import { NavigationService } from '@/navigation/navigation-service';
import { QueueItGate } from '@/network/queue-it-gate';
import type { TermsRecord } from '@/records/app-config';
import { ForegroundTime } from '@/session/foreground-time';
import { AppConfigActions } from '@/store/app-config/actions';
import { changeIconWhenLeaving } from './launcher-icon';
import { checkMaintenance } from './start-up/maintenance';
import { areTermsNew } from './start-up/terms';
import { store } from './store';

async function checkTermsAgreement(): Promise<void> {
  // Before the first start has ended, it asks for the terms itself.
  if (!(await FirstLaunch.isDone())) return;
  const onSuccess = ({ data }: { data?: TermsRecord } = {}) => {
    const { app } = store.getState();
    if (app.buTermsShowing || !areTermsNew(data, app)) return;
    const callback = () => NavigationService.pop(1);
    NavigationService.push('TermsAgreement', { isFirstTime: false, data, callback });
  };
  store.dispatch(AppConfigActions.getBuTermsAgreement(onSuccess, () => undefined));
}

/** The shopper comes back. `wasAway` is false when something was only laid over the app for a moment. */
export function comeToForeground(wasAway: boolean): void {
  Permissions.setRequestingPermission(false);
  const goOn = () => {
    checkMaintenance();
    ForegroundTime.setLastForegroundTime();
    if (wasAway) checkTermsAgreement();
    // The server's time counts on by the device's clock, which may have been set meanwhile.
    if (wasAway && knownServerNow() !== undefined) store.dispatch(AppConfigActions.getServerTime());
    checkLatestForceUpdate();
  };
  if (QueueItGate.checkIsTooNearCallQueueIt()) QueueItGate.runQueueITBeforeHand(false, 'return to the app', goOn);
  else goOn();
  tintlyLogger.activate();
}

export function leaveForeground(): void {
  changeIconWhenLeaving();
  ForegroundTime.reset();
  tintlyLogger.flush();
  store.flush();
}
