import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { GalleryHelper } from '@/flows/gallery-helper';

/** In bytes: every photo of the album is larger, and is therefore converted to a small JPEG. */
const ALWAYS_SHRUNK = 1;

/** Lets the shopper choose a photo of the album. `gotPicture` is given a JPEG in base64, without a "data:" prefix. */
export function choosePhoto(gotPicture: (base64String: string) => void): void {
  // Closing the album without a choice counts as a failure too, and needs no message.
  let isChosen = false;
  GalleryHelper.openGallery(
    1,
    ALWAYS_SHRUNK,
    () => {
      isChosen = true;
    },
    ([photo]) => photo && gotPicture(photo.data.replace(/^data:[^,]*,/, '')),
    () => isChosen && Toast.show(I18n.translate('search_camera_label_image_search_fail'), { duration: 2000 }),
  );
}
