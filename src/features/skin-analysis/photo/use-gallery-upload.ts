/*
 * Lets the shopper pick a photo, sends it to the image service and stores the accepted version as
 * the selfie. The store changes after the service has accepted the photo, so a failure leaves the
 * earlier selfie and its points together.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { AlertEvents } from '@/alerts/alert-events';
import { I18n } from '@/config/language/i18n';
import { readLocalFile } from '@/platform/local-file';
import { type Photo, pickPhoto } from '@/platform/photos';
import { ask } from '@/store/ask';
import { currentStore, dispatch } from '@/store/current-store';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { hasPhoto } from '@/ui/media/scan-message';
import { catalogueText } from '../content';

/** The photo that the image service has accepted, and the service's findings. */
async function upload(photo: Photo) {
  // Types other than PNG are labelled as JPEG. The same prefix goes before the picture in the
  // reply.
  const prefix = `data:image/${photo.mimeType?.includes('png') ? 'png' : 'jpeg'};base64,`;
  const { base64 } = await readLocalFile(photo.uri);
  const lang = await I18n.getDeviceLangOrCachedLang();
  const region = currentStore.region();
  const reply = await ask((done, failed) =>
    SkinAnalysisActions.postGlowscanImage({ lang, region, image: prefix + base64 }, done, failed),
  );
  // Throwing leads a refusal into the same alert as a failed request.
  if (!hasPhoto(reply)) throw new Error('The photo was refused');
  return { image: prefix + reply.imageurl, annotation: reply };
}

const explainFailure = () =>
  AlertEvents.showAlert({
    alertType: AlertEvents.AlertType.POPUP,
    message: catalogueText('glowscan_open_gallery_error_msg'),
    oneBtnTxt: catalogueText('glowscan_open_gallery_error_button'),
  });

/** `pickAndUpload` makes a photo of the gallery the selfie, and resolves with whether it did. */
export function useGalleryUpload() {
  // Read from the context because useNavigation throws outside a navigator. Without navigation,
  // the page counts as not left.
  const navigation = useContext(NavigationContext);
  const [isUploading, setUploading] = useState(false);
  const wasLeft = () => navigation?.isFocused() === false;

  async function pickAndUpload(): Promise<boolean> {
    try {
      const photo = await pickPhoto(() => setUploading(true));
      // No photo was picked, which isn't an error, so no alert appears.
      if (!photo) return false;
      const { image, annotation } = await upload(photo);
      // A late reply is dropped here, before it can replace the selfie in the store.
      if (wasLeft()) return false;
      dispatch(SkinAnalysisActions.setGlowscanImage(image));
      dispatch(SkinAnalysisActions.setGlowscanPhotoType('GALLERY'));
      // Otherwise the points of an earlier selfie would be drawn on this one.
      dispatch(SkinAnalysisActions.setSkinAnnotation(annotation));
      return true;
    } catch {
      if (!wasLeft()) explainFailure();
      return false;
    } finally {
      // Runs after each outcome, including the early returns.
      setUploading(false);
    }
  }

  return { isUploading, pickAndUpload };
}
