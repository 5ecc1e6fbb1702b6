import { type ComponentType, useState } from 'react';
import { Platform } from 'react-native';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { TabPages } from '@/ui/layout/TabPages';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { Images } from '@/ui/pictures/images';
import { Palette, Theme } from '@/ui/tokens/design-tokens';
import { MCoupon } from '../../mcoupon/MCoupon';
import { OnlineCoupon } from '../../mcoupon/OnlineCoupon';
import { useAppEvent } from '../../use-app-event';
import { PromotionOffer } from '../offer/PromotionOffer';
import { HotPromotion, MemberPromotion } from '../PromotionList';
import { type PromotionTabKey, promotionTabs } from '../promotion-tabs';

const contents: Record<PromotionTabKey, ComponentType> = {
  promotionOffer: PromotionOffer,
  hotPromotion: HotPromotion,
  memberPromotion: MemberPromotion,
  storeCoupon: MCoupon,
  onlineCoupon: OnlineCoupon,
};

function renderScene({ route }: { route: { key: PromotionTabKey } }) {
  const Content = contents[route.key];
  return <Content />;
}

/** Offers, promotions and the member's coupons behind one row of tabs. */
export default function PromotionMain({ route }: ScreenProps<'PromotionMain'>) {
  const [routes] = useState(promotionTabs);
  const indexOfTab = (wanted?: string) => routes.findIndex(({ key }) => key === wanted);
  const [index, setIndex] = useState(Math.max(0, indexOfTab(route.params?.selectedPageKey)));
  useAppEvent('goPromotionMain', (key: string) => indexOfTab(key) >= 0 && setIndex(indexOfTab(key)));

  const search = {
    icon: Images.icon_search(),
    label: I18n.translate('content_landing_search'),
    onPress: () => NavigationService.push(FAScreenNameNPageTypes.search),
  };
  return (
    <Screen
      title={I18n.translate('promotion_main_title')}
      testID="promotions"
      ground="page"
      scrolls={false}
      reachesEnd
      appBar={{ showLine: false }}
      actions={[search]}
      header={
        <TabsStrip
          titles={routes.map(({ title }) => title)}
          selected={index}
          onSelect={setIndex}
          color={Palette.price}
        />
      }
    >
      <TabPages
        lazy
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={renderScene}
        renderTabBar={() => null}
        initialLayout={{ width: Theme.deviceWidth }}
        // In a browser the pager would intercept the drags of the strips inside it.
        swipeEnabled={Platform.OS !== 'web'}
      />
    </Screen>
  );
}
