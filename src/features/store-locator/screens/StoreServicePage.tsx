import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { Images } from '@/ui/pictures/images';
import { useLoad } from '@/ui/states/page-load';
import { useIsLate, useLayoutShiftDelay } from '@/ui/states/use-layout-shift-delay';
import { useServices } from '../search/use-filter-lists';
import { loadServiceBanners, ServiceBanners } from '../services/ServiceBanners';
import { mediaAddress } from '../stores/store-facts';

/** What the stores offer beside their goods. */
export default function StoreServicePage() {
  const load = useServices();
  const services = load.data ?? [];
  const banners = useLoad(loadServiceBanners);
  const isHeldBack = useLayoutShiftDelay(banners.status === 'loading', load.status === 'ready');
  const isLate = useIsLate(banners.status === 'loading', load.status === 'ready' && !isHeldBack);
  const findStore = {
    label: I18n.translate('storeServiceLanding_label_findStore'),
    onPress: () => NavigationService.push('store_locator'),
  };
  return (
    <Screen
      title={I18n.translate('storeLocator_title_services')}
      load={isHeldBack ? { ...load, status: 'loading' } : load}
      isEmpty={services.length === 0}
      empty={{
        picture: Images.icon_store_pic(),
        title: I18n.translate('storeLocator_label_noServices'),
        button: findStore,
      }}
      ground="page"
      isPadded
      button={findStore}
    >
      {!isLate && <ServiceBanners {...banners.data} />}
      <Card isList>
        {services.map(({ code = '', name = '', description, icon }) => (
          <ListRow
            key={code}
            title={name}
            description={description}
            icon={icon?.url ? { uri: mediaAddress(icon.url) } : undefined}
            onPress={() => NavigationService.push('StoreServiceDetailPage', { code })}
          />
        ))}
      </Card>
      {isLate && <ServiceBanners {...banners.data} />}
    </Screen>
  );
}
