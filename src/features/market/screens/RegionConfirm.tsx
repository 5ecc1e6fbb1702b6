import { useEffect } from 'react';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { hasBiometry } from '@/platform/biometry';
import type { BaseSite } from '@/records/store';
import { useShopChanges } from '@/session/use-shop-changes';
import { BiometricActions } from '@/store/biometric/actions';
import { dispatch, storeState } from '@/store/current-store';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { Colors } from '@/ui/tokens/design-tokens';
import { FirstChoice } from '../FirstChoice';
import { enterMarket, findFirstMarket } from '../first-market';

/** The chain has no shop in the shopper's country: there is nothing to suggest. */
function askForMarket(navigation: ScreenProps<'RegionConfirm'>['navigation']): void {
  const onSelected = async ({ uid }: BaseSite) => {
    await enterMarket(uid);
    NavigationService.replace('RegionConfirm', { skipBuConfig: true });
  };
  const regions = storeState().store.baseSites;
  navigation.replace(FAScreenNameNPageTypes.Select_Regions, { regions, onSelected, hideBackButton: true });
}

/** The first screen of a new shopper: where they buy, and in which language. */
export default function RegionConfirm({ navigation, route }: ScreenProps<'RegionConfirm'>) {
  useShopChanges();
  const load = useLoad(() => findFirstMarket(route.params?.skipBuConfig));
  const isNowhere = load.data === false;

  useEffect(() => {
    hasBiometry().then((isSupported) => isSupported && dispatch(BiometricActions.setSupportBiometric(true)));
  }, []);
  useEffect(() => {
    if (isNowhere) askForMarket(navigation);
  }, [isNowhere, navigation]);

  if (load.status === 'failed') return <LoadFailed hasPicture isFault={load.isFault} onRetry={load.reload} />;
  if (load.data) return <FirstChoice navigation={navigation} />;
  const splash = marketFacts().hasOwnSplash ? Images.splash_tw_202311() : Images.splash_202311();
  return <AppImage source={splash} resizeMode="cover" style={{ flex: 1, backgroundColor: Colors.aqua }} />;
}
