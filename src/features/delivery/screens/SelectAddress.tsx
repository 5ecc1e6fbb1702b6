import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { KeyboardAvoider } from '@/ui/layout/KeyboardAvoider';
import { ScreenBar } from '@/ui/layout/ScreenBar';
import { TabPages } from '@/ui/layout/TabPages';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { useSystemBack } from '@/ui/overlays/use-system-back';
import { Images } from '@/ui/pictures/images';
import { Palette } from '@/ui/tokens/design-tokens';
import { keepPharmacy, loadModes } from '../express/express-bag';
import { firstTab, HOME_TAB, PICKUP_TAB } from '../express/first-tab';
import { HomeDeliveryPage } from '../express/home/HomeDeliveryPage';
import StorePickUpPage from '../express/pickup/StorePickUpPage';

const routes = [{ key: 'home' }, { key: 'pickup' }];
const isBrowser = Platform.OS === 'web';

/** The destination of express orders: home delivery or store pickup. Each tab docks its own button. */
export default function SelectAddress({ route: { params = {} } }: ScreenProps<'SelectAddress'>) {
  const showCCE = useAppSelector(CartSelectors.showCCE);
  const showFD = useAppSelector(CartSelectors.showFD);
  const isHomeExpressDelivery = useAppSelector(CartSelectors.isHomeExpressDelivery);
  const [index, setIndex] = useState(() => firstTab({ ...params, isHomeExpressDelivery, showCCE, showFD }));
  const [isSearching, setSearching] = useState(false);
  const hasTabs = showCCE && showFD;
  const isHome = index === HOME_TAB;
  const endSearch = () => setSearching(false);
  useSystemBack(endSearch, isSearching);

  useEffect(() => {
    FaEventLog.sendFAEventLog(FaEventName.HOMEPAGE_EXPRESS_FILLADDRESS, {});
    // If they are missing, submitting requests them again.
    loadModes().catch(() => undefined);
    if (MemberSession.isLogin()) keepPharmacy().catch(() => undefined);
  }, []);

  function show(tab: number): void {
    if (tab === index) return;
    setIndex(tab);
    endSearch();
    const event = tab === PICKUP_TAB ? FaEventName.HOMEPAGE_EXPRESS_TAGLIST : FaEventName.HOMEPAGE_EXPRESS_FILLADDRESS;
    FaEventLog.sendFAEventLog(event, {});
  }

  const renderScene = ({ route }: { route: { key: string } }) => (
    // In a browser the Tab key would reach the hidden page.
    <View style={[styles.fills, isBrowser && route.key !== routes[index]?.key && styles.hidden]}>
      {route.key === 'home' ? (
        <HomeDeliveryPage />
      ) : (
        <StorePickUpPage
          isCheckout={params.isCheckout}
          isHomePageCall={params.isHomePageCall}
          isSearching={isSearching}
          handleSeaching={setSearching}
        />
      )}
    </View>
  );

  return (
    <KeyboardAvoider testID="select-address" style={[styles.fills, styles.page]}>
      <ScreenBar
        title={I18n.translate(isHome ? 'express_mode_delivery_address_title' : 'express_mode_delivery_store_title')}
        onBack={isSearching ? endSearch : undefined}
      />
      {hasTabs && (
        <TabsStrip
          titles={[I18n.translate('express_delivery_home_delivery'), I18n.translate('express_delivery_click_collect')]}
          icons={
            isHome
              ? [Images.icon_homeDelivery_address_selected(), Images.icon_clickCollect()]
              : [Images.icon_homeDelivery_address(), Images.icon_clickCollect_selected()]
          }
          selected={index}
          onSelect={show}
        />
      )}
      <View ref={UXCam.occludeSensitiveView} style={styles.fills}>
        <TabPages
          lazy
          navigationState={{ index, routes }}
          swipeEnabled={hasTabs && !isBrowser}
          animationEnabled={!isBrowser}
          renderTabBar={() => null}
          renderScene={renderScene}
          onIndexChange={show}
        />
      </View>
    </KeyboardAvoider>
  );
}

const styles = StyleSheet.create({
  fills: { flex: 1 },
  page: { backgroundColor: Palette.surface },
  hidden: { display: 'none' },
});
