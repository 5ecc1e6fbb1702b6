import { Dialogs } from '@/alerts/dialogs';
import { isRefusal } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { deviceId } from '@/platform/device-id';
import type { TokenRecord } from '@/records/member';
import { BiometricLink } from '@/session/biometric-link';
import { ask } from '@/store/ask';
import { BiometricActions } from '@/store/biometric/actions';
import { currentStore, dispatch, storeState } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import { BiometricHelper, type Recognition } from './biometric-helper';

/** A member of this market has linked the phone and wants to use it for the sign-in. */
export const canSignInByBiometric = ({ biometric, store: { region } }: RootState): boolean =>
  Boolean(biometric.supportBiometric && biometric.deviceToken[region] && biometric.shouldUseBiometric[region]);

/** The account of the linked phone: "Sign in as Mei Lam". */
export function linkedSignIn(state: RootState): string | undefined {
  const name = BiometricLink.owner(state)?.name;
  return name ? I18n.translate('biometric_sign_in_as', { name }) : undefined;
}

/** Has the phone recognise its owner, and shows whose account it will sign in. */
export const recogniseForSignIn = (): Promise<Recognition> =>
  BiometricHelper.authenticateApp(linkedSignIn(storeState()));

/** The member signs in with or without the link. */
async function linkDevice(market: string): Promise<boolean> {
  const id = await deviceId();
  const link = ask((done, failed) => BiometricActions.postLinkBiometric(id, market, done, failed));
  const token = await link.catch(() => '');
  BiometricLink.keep(token, market);
  return token !== '';
}

/**
 * Offers the biometric sign-in to a member who has just signed in, unless they use it or the phone cannot. If they
 * agree, resolves with whether the backend has linked the phone. If another member of the market uses the phone that
 * way, it is not offered: the settings can replace that one.
 */
export async function offerBiometric({ tellsOfFailure }: { tellsOfFailure: boolean }): Promise<boolean | undefined> {
  const market = currentStore.region();
  const biometric = currentStore.state()?.biometric;
  if (!biometric?.supportBiometric || biometric.shouldUseBiometric[market]) return undefined;
  const result = await new Promise<Recognition>((resolve) => {
    BiometricHelper.showEnableDialog({ noCallback: () => resolve(undefined), yesCallback: resolve });
  });
  if (result) return linkDevice(market);
  dispatch(BiometricActions.setShouldUseBiometric(false, market));
  if (result === false && tellsOfFailure) Dialogs.showLocal('biometric_authentication_failed');
  return undefined;
}

/** Call it only after the phone has recognised its owner. A link that the backend refuses is deleted. */
export async function requestTokenByBiometric(
  market = currentStore.region(),
  tokens = currentStore.state()?.biometric.deviceToken ?? {},
): Promise<TokenRecord> {
  const id = await deviceId();
  try {
    const token = await ask((done, failed) => BiometricActions.postSignInBiometric(id, tokens, market, done, failed));
    dispatch(BiometricActions.setShouldUseBiometric(true, market));
    return token;
  } catch (failure) {
    // A lost connection says nothing about the link.
    if (isRefusal(failure)) BiometricLink.keep('', market);
    throw failure;
  }
}
