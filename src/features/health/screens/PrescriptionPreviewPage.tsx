import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Palette } from '@/ui/tokens/design-tokens';
import { loadPhotos, uploadPhoto } from '../consultation/photo-requests';

/** Shows a photo before it is added to the cart. */
export default function PrescriptionPreviewPage({ route, navigation }: ScreenProps<'PrescriptionPreviewPage'>) {
  const { uri, type } = route.params;
  const once = useOneRequest();
  /** When only the reload of the list failed, another try must not send the photo twice. */
  const uploaded = useRef<string>(undefined);

  const submit = () =>
    once(async () => {
      if (uploaded.current !== uri) await uploadPhoto({ uri, type });
      uploaded.current = uri;
      await loadPhotos();
      if (navigation.isFocused()) NavigationService.navigate('Prescription');
    }, showFailure);

  return (
    <Screen
      title={I18n.translate('prescription_title')}
      tone="petrol"
      scrolls={false}
      button={{
        label: I18n.translate('pic_preview_submit'),
        onPress: submit,
        secondary: { label: I18n.translate('pic_preview_retry'), onPress: NavigationService.goBack },
      }}
    >
      <View ref={UXCam.occludeSensitiveView} collapsable={false} style={[styles.fills, styles.dark]}>
        <AppImage source={{ uri }} webp={false} resizeMode="contain" style={styles.fills} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ fills: { flex: 1, width: '100%' }, dark: { backgroundColor: Palette.action } });
