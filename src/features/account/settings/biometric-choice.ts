import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { BiometricHelper } from '@/features/login';
import { failedChangeText } from '@/flows/failed-change-text';
import { deviceId } from '@/platform/device-id';
import { BiometricLink } from '@/session/biometric-link';
import { ask } from '@/store/ask';
import { BiometricActions } from '@/store/biometric/actions';
import { currentStore, storeState } from '@/store/current-store';
import { underOverlay } from '@/store/under-overlay';

async function updateBackend(isOn: boolean): Promise<void> {
  const market = currentStore.region();
  const device = await deviceId();
  let token = '';
  if (isOn) token = await ask((done, failed) => BiometricActions.postLinkBiometric(device, market, done, failed));
  else await ask((done, failed) => BiometricActions.postUnlinkBiometric(device, market, done, failed));
  BiometricLink.keep(token, market);
}

async function change(isOn: boolean): Promise<void> {
  try {
    await underOverlay(() => updateBackend(isOn));
    Dialogs.showLocal(isOn ? 'biometric_link_success' : 'biometric_unlink_success');
  } catch (failure) {
    Dialogs.showLocal(failedChangeText(failure, I18n.translate('biometric_network_error')));
  }
}

/** The phone signs in one member only, so a member who would replace another is asked, with that one's name. */
function replacementQuestion(): string | undefined {
  const state = storeState();
  const name = BiometricLink.isOthers(state) && BiometricLink.owner(state)?.name;
  return name ? I18n.translate('biometric_dialog_replace_message', { name }) : undefined;
}

/** Switches the biometric sign-in, once the phone has recognised its owner and the backend has accepted. */
export function chooseBiometric(isOn: boolean): Promise<void> {
  const showDialog = isOn ? BiometricHelper.showEnableDialog : BiometricHelper.showDisableDialog;
  return showDialog({
    message: isOn ? replacementQuestion() : undefined,
    yesCallback(isRecognised) {
      if (isRecognised) change(isOn);
      else if (isRecognised === false) Dialogs.showLocal('biometric_authentication_failed');
    },
  });
}
