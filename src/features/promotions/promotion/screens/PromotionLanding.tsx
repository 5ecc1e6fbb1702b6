import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { VideoModule } from '@/features/content';
import { ScaleSwiperModule } from '@/features/home';
import { ProductList } from '@/features/product-lists';
import { NavigationService } from '@/navigation/navigation-service';
import { CouponDetailActions } from '@/store/coupon-detail/actions';
import { dispatch } from '@/store/current-store';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import { StoreCoupon } from '../../mcoupon/StoreCoupon';
import { bannersAt, demoVideo, productTabs, scaleSwiperConfig } from '../landing-sample';
import { SwiperBannerModule } from '../SwiperBannerModule';

/** A sample of a promotion's landing page, with its own content. Nothing in the shop opens it. */
export default function PromotionLanding() {
  const [index, setIndex] = useState(0);
  const isInFront = useIsInFront();
  useEffect(() => {
    dispatch(CouponDetailActions.getCouponDetail('11'));
  }, []);

  const titleBanners = <SwiperBannerModule itemList={bannersAt('TitleBanner')} />;
  const tab = productTabs[index];
  return (
    <Screen
      title={I18n.translate('promotion_main_title')}
      testID="promotion-landing"
      ground="page"
      showBag
      appBar={{ showLine: false }}
      contentStyle={styles.page}
      scrollProps={{ showsVerticalScrollIndicator: false }}
    >
      {titleBanners}
      <SwiperBannerModule itemList={bannersAt('MainBanner')} />
      <Card isList style={styles.inset}>
        <ListRow title="Shop All Promotion name" onPress={() => NavigationService.navigate('BrandProductListPage')} />
      </Card>
      <View style={styles.inset}>
        <VideoModule {...demoVideo} isFocus={isInFront} />
      </View>
      {titleBanners}
      <ScaleSwiperModule config={scaleSwiperConfig()} />
      {titleBanners}
      <SectionHeading title={I18n.translate('promotion_landing_store_coupons')} style={styles.inset} />
      <StoreCoupon />
      <View>
        <TabsStrip titles={productTabs.map(({ title }) => title)} selected={index} onSelect={setIndex} />
        <ProductList
          key={tab?.key}
          query={tab?.products.join(' ')}
          showFilterBar={false}
          scrollEnabled={false}
          isEnableLoading={false}
          addToCartAnimation={false}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: Spacing.large, gap: Spacing.base },
  inset: { marginHorizontal: Spacing.base },
});
