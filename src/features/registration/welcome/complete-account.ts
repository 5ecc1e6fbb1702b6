/*
 * Finishes a registration once the account exists: it records the sign-up, then loads the member
 * and sets up the phone. The kind of sign-up decides which events are sent and whether the profile
 * still has to be loaded. The steps run in a fixed order, and a failed load ends them after the
 * guest's bag has been handled.
 */
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { marketFacts } from '@/config/market-facts';
import { registerPushToken } from '@/config/push-registration';
import { offerBiometric } from '@/features/login';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { SignType } from '../sign-type';
import { showRegistrationFailure } from '../steps/failures';
import { loadNewMember, takeOverGuestBag } from '../steps/new-member';

type Kind = SignType | undefined;

export const isWithoutCard = (kind: Kind): boolean =>
  kind === SignType.withoutCard || kind === SignType.facebookWithoutCard;

/**
 * These kinds skip the load, and with it the push token and the biometric offer.
 */
const isLoadedAlready = (kind: Kind) => kind === SignType.facebookWithoutCard || kind === SignType.facebookLinked;

/**
 * All three Facebook kinds give 'fb'; an undefined kind gives 'normal'.
 */
function networkOf(kind: Kind): string {
  if (kind === SignType.apple) return 'apple';
  return kind === SignType.facebook || isLoadedAlready(kind) ? 'fb' : 'normal';
}

function successEvent(kind: Kind): string {
  if (kind === SignType.cardBought) return FaEventName.SIGN_UP_SUCCESS_PURCHASE_CARD;
  if (kind === SignType.freeUpgrade) return FaEventName.SIGN_UP_SUCCESS_FREE_MEMBER_UPGRADE;
  // Where members join by mobile, a sign-up without a card counts under the general event.
  const isEshopper = isWithoutCard(kind) && !marketFacts().joinsByMobile;
  return isEshopper ? FaEventName.SIGN_UP_SUCCESS_ESHOPPER : FaEventName.SIGN_UP_SUCCESS_ORVELLE;
}

function recordRegistration(kind: Kind): void {
  InsiderTracker.sendEvent(InsiderStringKey.registerSuccess);
  // A test for truthiness would also drop a kind whose value is 0. Without a kind only this event
  // is left out.
  if (typeof kind === 'number') {
    FaEventLog.sendFAEventLog(FaEventName.BIG_DATA_CUSTOMER_REGISTRATION, {
      eventCategory: 'Interaction',
      eventAction: 'CustomerRegistrationEvent',
      eventLabel: networkOf(kind),
    });
  }
  FaEventLog.sendFAEventLog(successEvent(kind));
}

/** Sets the phone up for the new member: profile, push messages, the guest's bag, biometrics. Never rejects. */
export async function completeAccount(kind: Kind): Promise<void> {
  recordRegistration(kind);
  if (isWithoutCard(kind)) LocalStorage.saveItem(StorageKey.HOME_SHOW_CARD_MSG, true);
  if (isLoadedAlready(kind)) return takeOverGuestBag();

  // The load creates the member's bag, so the merge waits for it: concurrently they would create two.
  const session = await loadNewMember().catch((failure: unknown) => void showRegistrationFailure(failure));
  // After a failed load `session` is undefined, and the call is still made.
  await takeOverGuestBag(session);
  if (!session) return;
  InsiderTracker.setMemberProfileCustomAttribute();
  registerPushToken();
  const isLinked = await offerBiometric({ tellsOfFailure: true });
  // Undefined means that there is no result to tell, so no dialog appears.
  if (isLinked !== undefined) Dialogs.showLocal(isLinked ? 'biometric_link_success' : 'biometric_network_error');
}
