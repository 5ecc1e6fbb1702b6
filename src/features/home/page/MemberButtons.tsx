import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import type { ScreenNavigation } from '@/navigation/routes';
import { useShopChanges } from '@/session/use-shop-changes';
import { useAppSelector } from '@/store/use-app-selector';
import { HomeModule } from '../layout/HomeModule';

/** The floating buttons of the standard home, for members who have not hidden them. */
export function MemberButtons({ navigation }: { navigation: ScreenNavigation }) {
  useShopChanges();
  const isListHidden = useAppSelector(({ user }) => user.hideShopFromMyListButton);
  const isPriceDropHidden = useAppSelector(({ user }) => user.hidePriceDropProductButton);
  const hasList = marketFacts().hasShopMyList || BuConfigFlags.isENABLE_SHOP_MY_LIST_BUTTON();
  const isShowShopMyListBtn = Boolean(hasList) && !isListHidden;
  const hasPriceDrop = BuConfigFlags.isENABLE_PRICE_DROP_PRODUCT_BUTTON() && !isPriceDropHidden;
  return (
    <>
      {isShowShopMyListBtn && <HomeModule name="ShopMyListBtn" config={{}} navigation={navigation} />}
      {hasPriceDrop && (
        <HomeModule name="PriceDropProducttBtn" config={{ isShowShopMyListBtn }} navigation={navigation} />
      )}
    </>
  );
}
