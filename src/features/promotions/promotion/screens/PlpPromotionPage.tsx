import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ProductList } from '@/features/product-lists';
import { DeepLink } from '@/navigation/deep-link';
import type { Routes, ScreenProps } from '@/navigation/routes';
import { AppConfigActions } from '@/store/app-config/actions';
import { dispatch } from '@/store/current-store';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { useIsLate } from '@/ui/states/use-layout-shift-delay';
import { Spacing } from '@/ui/tokens/design-tokens';
import { shareAction } from '../../share-action';
import { fetchPage } from '../promotion-pages';
import { WideBanner, WideBannerPlace } from '../WideBanner';

function PromotionProducts({ promotionTagCodes, allPromotionCodes, title }: NonNullable<Routes['PlpPromotionPage']>) {
  const [found, setFound] = useState<string>();
  const [isListLoaded, setListLoaded] = useState(false);
  // The banner is optional: its failure is not shown.
  const { data: page, status } = useLoad(async () =>
    promotionTagCodes ? fetchPage('Promotion', promotionTagCodes) : undefined,
  );
  useEffect(() => {
    dispatch(AppConfigActions.passWaitingRoom('PlPPromotionPAge plp enter', () => undefined));
    if (!promotionTagCodes) return;
    InsiderTracker.sendEvent(InsiderStringKey.promotionTagPageView, { promotion_tag_id: promotionTagCodes });
  }, [promotionTagCodes]);

  const name = found || title || page?.name || '';
  const hero = page?.components.find(({ type }) => type === 'HERO_BANNER')?.subComponent?.[0];
  const banner = hero?.image && (
    <WideBanner
      image={hero.image}
      label={hero.title}
      onPress={hero.landingTarget ? () => DeepLink.follow(hero.landingTarget) : undefined}
    />
  );
  // Its place is kept while it loads, so that the products below it do not move. Once they are there it stays.
  const isLate = useIsLate(status === 'loading', isListLoaded);
  const keepsPlace = promotionTagCodes && (status === 'loading' || isLate);
  const header = banner || (keepsPlace && <WideBannerPlace title={status === 'loading' ? undefined : name} />);
  const link = promotionTagCodes && BuConfigFlags.getMShareDomain(BuConfigFlags.mSharePLPT, promotionTagCodes);
  return (
    <Screen
      title={name}
      testID="promotion-products"
      ground="page"
      scrolls={false}
      reachesEnd
      showBag
      actions={link ? [shareAction(link)] : undefined}
    >
      <ProductList
        promotionTagCodes={promotionTagCodes}
        allPromotionCodes={allPromotionCodes}
        customHeader={header ? <View style={styles.banner}>{header}</View> : undefined}
        handleIPhoneXPaddingBottom
        showFilterBar
        showRowColumnBtn={false}
        isEnableLoading={false}
        addToCartAnimation={false}
        onApiCallIsSuccess={() => setListLoaded(true)}
        gotBreadcrumbs={(breadcrumbs) => setFound(breadcrumbs?.[0]?.facetValueName)}
      />
    </Screen>
  );
}

/** The products of one promotion, under its banner. Opened again with other codes it counts as another page. */
export default function PlpPromotionPage({ route: { params } }: ScreenProps<'PlpPromotionPage'>) {
  return <PromotionProducts key={`${params?.promotionTagCodes} ${params?.allPromotionCodes}`} {...params} />;
}

const styles = StyleSheet.create({ banner: { paddingVertical: Spacing.small } });
