import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ComponentType, useEffect } from 'react';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { useShopChanges } from '@/session/use-shop-changes';
import { useAppSelector } from '@/store/use-app-selector';
import { findScreen } from '../navigation/screens';
import { AppStatusTypes, setAppStatus } from '../start-up/app-status';
import { memberCard } from '../start-up/fail-page/member-card';
import { fetchMemberCard } from '../start-up/fail-page/SplashFailPage';
import { mainTabs, shownTabs } from './main-tabs';
import { SkipLink } from './SkipLink';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator();

/** The shop: its tabs, and the bar that switches between them. */
export function Main({ route }: ScreenProps<'Main'>) {
  useShopChanges();
  const hasMemberCard = useAppSelector(() => memberCard() !== undefined);
  const { signIn, homeTabName, isShowGrabCouponPopUp = false, voucher } = route.params ?? {};

  // From now on maintenance interrupts a visit instead of the start.
  useEffect(() => setAppStatus(AppStatusTypes.available), []);
  // The page of a lost connection shows the member's card, and can fetch nothing once the connection is gone.
  useEffect(() => {
    if (hasMemberCard) fetchMemberCard().catch(() => undefined);
  }, [hasMemberCard]);

  return (
    <>
      <SkipLink />
      <Tab.Navigator tabBar={(props) => <TabBar {...props} />} screenOptions={{ headerShown: false }}>
        {shownTabs().map((name) => (
          <Tab.Screen
            key={name}
            name={name}
            component={findScreen(name) as ComponentType}
            initialParams={name === 'Home' ? { signIn, homeTabName, isShowGrabCouponPopUp, voucher } : undefined}
            options={{ tabBarLabel: I18n.translate(mainTabs[name].label) }}
          />
        ))}
      </Tab.Navigator>
    </>
  );
}
