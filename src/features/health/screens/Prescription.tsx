import { StyleSheet, View } from 'react-native';
import { asList } from '@/basics/as-list';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import { UXCam } from '@/platform/uxcam';
import { useAppSelector } from '@/store/use-app-selector';
import { PhotoTiles } from '@/ui/inputs/PhotoTiles';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Theme } from '@/ui/tokens/design-tokens';
import { deletePhoto, loadPhotos } from '../consultation/photo-requests';

const openCamera = () => NavigationService.navigate('PrescriptionCameraPage');

/** The photos of a paper prescription, without which a bag with such medicine cannot be ordered. */
export default function Prescription() {
  const load = useLoad(loadPhotos);
  const photos = asList(useAppSelector((state) => state.cart.prescription?.prescription));
  const once = useOneRequest();

  const remove = (index: number) =>
    once(async () => {
      await deletePhoto({ code: photos[index]?.code });
      // Not `refresh`: if that failed, the deleted photo would stay visible.
      await load.reload();
    }, showFailure);

  return (
    <Screen
      title={I18n.translate('prescription_title')}
      load={load}
      button={
        photos.length > 0
          ? { label: I18n.translate('general_done'), onPress: NavigationService.goBack }
          : { label: I18n.translate('prescription_button_photograph'), onPress: openCamera }
      }
      ground="page"
      isPadded
    >
      <Card>
        <AppImage
          source={photos.length > 0 ? PageImages.prescription_submit_ok() : PageImages.prescription_submit()}
          style={styles.picture}
        />
        <CustomText variant="body">{I18n.translate('prescription_text_why')}</CustomText>
        <CustomText variant="body" color="textSecondary">
          {I18n.translate('prescription_text_how')}
        </CustomText>
        <View ref={UXCam.occludeSensitiveView} collapsable={false}>
          <PhotoTiles
            photos={photos.map(({ type, data }) => ({ path: `data:${type};base64,${data}` }))}
            limit={Number.POSITIVE_INFINITY}
            onAdd={openCamera}
            onRemove={remove}
          />
        </View>
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: Theme.zeplinSize(150), height: Theme.zeplinSize(120) },
});
