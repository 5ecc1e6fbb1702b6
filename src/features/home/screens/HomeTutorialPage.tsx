import { StyleSheet } from 'react-native';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { AppImage } from '@/ui/media/AppImage';
import { Backdrop, CornerCloseButton } from '../pop-ups/Backdrop';

/** One picture that explains the home. */
export default function HomeTutorialPage({ navigation }: ScreenProps<'HomeTutorialPage'>) {
  return (
    <Backdrop label={I18n.translate('home_tutorial_label')}>
      <AppImage
        source={{ uri: `${EnvConstants.TOLVARY_IMAGE()}/medias/banners/tutorial.svg` }}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
      />
      <CornerCloseButton onPress={() => navigation.goBack()} />
    </Backdrop>
  );
}
