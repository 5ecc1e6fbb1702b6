import { tintlyLogger } from '@/analytics/tintly-logger';
import { FirstLaunch } from '@/config/first-launch';
import { knownServerNow } from '@/config/server-clock';
import { checkLatestForceUpdate } from '@/flows/force-update';
import { Permissions } from '@/flows/permissions';
import { Interruptions } from '@/navigation/interruptions';
import { NavigationService } from '@/navigation/navigation-service';
import { QueueItGate } from '@/network/queue-it-gate';
import { hasBiometry } from '@/platform/biometry';
import type { TermsRecord } from '@/records/app-config';
import { ForegroundTime } from '@/session/foreground-time';
import { AppConfigActions } from '@/store/app-config/actions';
import { BiometricActions } from '@/store/biometric/actions';
import { changeIconWhenLeaving } from './launcher-icon';
import { checkMaintenanceOnReturn } from './start-up/maintenance';
import { areTermsNew } from './start-up/terms';
import { store } from './store';

/** The terms that the middleware has told last. */
let terms: TermsRecord | undefined;

function askForAgreement(): void {
  const { app } = store.getState();
  if (app.buTermsShowing || !areTermsNew(terms, app)) return;
  const callback = () => NavigationService.pop(1);
  NavigationService.push('TermsAgreement', { isFirstTime: false, data: terms, callback });
}

async function checkTermsAgreement(): Promise<void> {
  // A start asks for them itself. Another page over its own would interrupt it.
  if (NavigationService.currentRouteName() === 'SplashPage' || !(await FirstLaunch.isDone())) return;
  const onSuccess = ({ data }: { data?: TermsRecord } = {}) => {
    terms = data;
    Interruptions.whenWelcome(askForAgreement);
  };
  store.dispatch(AppConfigActions.getBuTermsAgreement(onSuccess, () => undefined));
}

/**
 * The app returns to the foreground. `wasAway` is false when something only covered it for a moment, such as a system
 * dialog.
 */
export function enterForeground(wasAway: boolean): void {
  Permissions.setRequestingPermission(false);
  const proceed = () => {
    checkMaintenanceOnReturn();
    ForegroundTime.setLastForegroundTime();
    if (wasAway) checkTermsAgreement();
    // The server's time is extrapolated with the device's clock, which may have been changed in the meantime.
    if (wasAway && knownServerNow() !== undefined) store.dispatch(AppConfigActions.getServerTime());
    checkLatestForceUpdate();
  };
  // The waiting room would cover a payment to which the shopper returns from the bank's app.
  const isRoomNext = QueueItGate.checkIsTooNearCallQueueIt() && Interruptions.areWelcome();
  if (isRoomNext) QueueItGate.runQueueITBeforeHand(false, 'return to the app', proceed);
  else proceed();
  // The shopper may have set up the phone's lock meanwhile.
  if (wasAway) hasBiometry().then((isSupported) => store.dispatch(BiometricActions.setSupportBiometric(isSupported)));
  tintlyLogger.activate();
}

export async function enterBackground(): Promise<void> {
  ForegroundTime.reset();
  tintlyLogger.flush();
  await store.flush();
  // May end the app, which has stored everything by now.
  changeIconWhenLeaving();
}
