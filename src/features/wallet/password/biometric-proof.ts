import { confirm } from '@/alerts/confirm';
import { I18n } from '@/config/language/i18n';
import { BiometricHelper } from '@/features/login';
import { deviceId as readDeviceId } from '@/platform/device-id';
import type { DeviceProof } from '@/records/wallet';
import { BiometricLink } from '@/session/biometric-link';
import { oauthClient } from '@/session/oauth';
import { ask } from '@/store/ask';
import { BiometricActions } from '@/store/biometric/actions';
import { currentStore, storeState } from '@/store/current-store';
import { underOverlay } from '@/store/under-overlay';
import { validate } from './requests';
import type { Proof } from './types';

function usesBiometrics(): boolean {
  const state = storeState();
  return state.biometric.supportBiometric && BiometricLink.isInUse(state);
}

/** Each link brings a new token and invalidates the old one, so the sign-in needs the new one too. */
async function recogniseAndLink(): Promise<{ deviceId: string; deviceToken: string } | undefined> {
  if (!(await BiometricHelper.authenticateApp())) return undefined;
  const market = currentStore.region();
  const deviceId = await readDeviceId();
  const link = ask((done, failed) => BiometricActions.postLinkBiometric(deviceId, market, done, failed));
  const deviceToken = await link.catch(() => '');
  if (!deviceToken) return undefined;
  BiometricLink.keep(deviceToken, market);
  return { deviceId, deviceToken };
}

/**
 * Resolves with undefined when the password must be requested instead, and rejects when the backend refuses the phone.
 */
export async function proveByBiometrics(): Promise<Proof | undefined> {
  const link = usesBiometrics() ? await recogniseAndLink() : undefined;
  if (!link) return undefined;
  const { client_id, client_secret: clientSecret } = oauthClient();
  const clientId = client_id as DeviceProof['clientId'];
  await validate({ device: { ...link, clientId, clientSecret, grantType: 'password' } });
  return link;
}

/** After a first password. The password stays valid even if this fails. */
export async function offerBiometrics(): Promise<void> {
  if (!usesBiometrics()) return;
  const agrees = await confirm({
    message: I18n.translate('eWallet_password_message_useBiometrics'),
    no: I18n.translate('biometric_dialog_no'),
    yes: I18n.translate('biometric_dialog_yes'),
  });
  if (agrees) await underOverlay(recogniseAndLink).catch(() => undefined);
}
