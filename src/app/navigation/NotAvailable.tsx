import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { AppBar } from '@/ui/layout/AppBar';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { MessagePage } from '@/ui/states/MessagePage';
import { Theme } from '@/ui/tokens/design-tokens';

/** Stands in for a screen that no feature offers. Its test id tells developers which one was asked for. */
export const NotAvailable = ({ route }: ScreenProps<'NotAvailable'>) => (
  <View testID={route.params.name} style={styles.page}>
    <AppBar showBack />
    <MessagePage
      picture={<AppImage source={Images.icon_splash_maintenance()} resizeMode="contain" style={styles.picture} />}
      title={I18n.translate('shell_notAvailable_title')}
      text={I18n.translate('main_coming_label_description')}
      button={{ label: I18n.translate('shell_notAvailable_button_back'), onPress: NavigationService.goBack }}
    />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { width: Theme.zeplinSize(200), height: Theme.zeplinSize(200) },
});
