import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { ask } from '@/store/ask';
import { StoreServiceActions } from '@/store/store-service/actions';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { mediaAddress } from '../stores/store-facts';

const LIST_TAB = 1;

/** One service, and a link to the stores that have it. */
export default function StoreServiceDetailPage({ route: { params } }: ScreenProps<'StoreServiceDetailPage'>) {
  const { code } = params;
  const load = useLoad(() => ask((done, failed) => StoreServiceActions.getServiceDetail(code, done, failed)), code);
  const { name = '', description = '', icon } = load.data ?? {};
  const search = { services: { names: name, codes: code }, isNearby: true };
  return (
    <Screen
      title={I18n.translate('storeLocator_title_services')}
      load={load}
      isPadded
      button={{
        label: I18n.translate('storeLocator_button_storesWithService'),
        onPress: () => NavigationService.push('store_locator', { tabIdx: LIST_TAB, search }),
      }}
    >
      {!!icon?.url && <AppImage source={{ uri: mediaAddress(icon.url) }} style={styles.icon} />}
      <CustomText variant="headline" role="heading">
        {name}
      </CustomText>
      <HtmlContentView source={description} />
    </Screen>
  );
}

const styles = StyleSheet.create({ icon: { width: 88, height: 88 } });
