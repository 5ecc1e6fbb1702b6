import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { openSettings } from '@/platform/open-address';
import { TryOnMedia } from '@/platform/try-on/media';
import type { SavedLook } from './saved-looks';

const showSaved = () =>
  Toast.show(I18n.translate('mylooks_saved'), { isDone: Boolean(BuConfigFlags.isEnableModifaceModifaceNewLayout()) });
const showNotExported = () => Toast.show(I18n.translate('modiface_api_error'));

/** Returns whether the look is in the album now. */
export async function saveToAlbum({ mediaFilePath }: SavedLook): Promise<boolean> {
  try {
    if (await TryOnMedia.saveToAlbum(mediaFilePath)) {
      showSaved();
      return true;
    }
    Dialogs.showLocalWithTitle('modiface_no_permission_album', 'modiface_no_permission_message_album', {
      leftBtnTxt: I18n.translate('general_ok'),
      rightBtnTxt: I18n.translate('myAccount_setting_page_title'),
      onRightBtnPress: openSettings,
    });
  } catch {
    showNotExported();
  }
  return false;
}

export const shareLook = ({ mediaFilePath }: SavedLook): Promise<void> =>
  TryOnMedia.share(mediaFilePath).then((wasSaved) => (wasSaved ? showSaved() : undefined), showNotExported);
