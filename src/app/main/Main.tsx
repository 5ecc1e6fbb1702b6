import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Component, type ComponentType } from 'react';
import { connect } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { withShopChanges } from '@/session/use-shop-changes';
import { findScreen } from '../navigation/screens';
import { AppStatusTypes, setAppStatus } from '../start-up/app-status';
import { memberCard } from '../start-up/fail-page/member-card';
import { fetchMemberCard } from '../start-up/fail-page/SplashFailPage';
import { mainTabs, shownTabs } from './main-tabs';
import { SkipLink } from './SkipLink';
import { TabBar } from './TabBar';

interface Props extends ScreenProps<'Main'> {
  hasMemberCard: boolean;
}

const Tab = createBottomTabNavigator();

class MainTabs extends Component<Props> {
  override componentDidMount(): void {
    // From now on maintenance interrupts a visit instead of the start.
    setAppStatus(AppStatusTypes.available);
    this.keepCardAtHand();
  }

  override componentDidUpdate(previous: Props): void {
    if (!previous.hasMemberCard) this.keepCardAtHand();
  }

  /** The page of a lost connection shows the member's card, and can fetch nothing once the connection is gone. */
  keepCardAtHand(): void {
    if (this.props.hasMemberCard) fetchMemberCard().catch(() => undefined);
  }

  override render() {
    const { signIn, homeTabName, isShowGrabCouponPopUp = false, voucher } = this.props.route.params ?? {};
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
}

export const Main = connect(() => ({ hasMemberCard: memberCard() !== undefined }))(withShopChanges(MainTabs));
