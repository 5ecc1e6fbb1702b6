import { Platform } from 'react-native';
import { AlertEvents } from '@/alerts/alert-events';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { openSettings } from '@/platform/open-address';

/**
 * Since iOS 15 nothing is recognised without dictation. An app may open its own settings only, and the shopper goes on
 * from there.
 */
export function askForDictation(): void {
  if (Platform.OS !== 'ios' || Number.parseInt(Platform.Version, 10) < 15) return;
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    message: MessageCatalogue.getMessage('voiceRecord.dictation.prompt') || I18n.translate('search_voice_dictation'),
    leftBtnTxt: I18n.translate('permission_confirm'),
    rightBtnTxt: I18n.translate('permission_setting'),
    onRightBtnPress: openSettings,
  });
}
