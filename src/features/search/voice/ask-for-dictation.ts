import { Platform } from 'react-native';
import { AlertEvents } from '@/alerts/alert-events';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { openAddress } from '@/platform/open-address';

/** Since iOS 15 nothing is recognised without dictation, which is switched on in the keyboard's settings. */
export function askForDictation(): void {
  if (Platform.OS !== 'ios' || Number.parseInt(Platform.Version, 10) < 15) return;
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    message: MessageCatalogue.getMessage('voiceRecord.dictation.prompt'),
    leftBtnTxt: I18n.translate('permission_confirm'),
    rightBtnTxt: I18n.translate('permission_setting'),
    onRightBtnPress: () => openAddress('App-Prefs:General&path=Keyboard'),
  });
}
