import { ScrollView, StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { PageComponentVO } from '@/records/page-component';
import { useBottomInset } from '@/ui/layout/use-insets';
import { useLoad } from '@/ui/states/page-load';
import { Spacing } from '@/ui/tokens/design-tokens';
import { LoadedList } from '../../LoadedList';
import { fetchPage } from '../promotion-pages';
import { SwiperBannerModule } from '../SwiperBannerModule';
import { OfferLinks } from './OfferLinks';
import { ProductBannerModule } from './ProductBannerModule';
import { SwiperCardModule } from './SwiperCardModule';

function Block({ component }: { component: PageComponentVO }) {
  switch (component.type) {
    case 'SHOCKING_DEAL':
      return <SwiperCardModule itemList={component} />;
    case 'ROLLING_BANNER':
      return <SwiperBannerModule itemList={component} isPromotionOffer />;
    case 'PRODUCT_PICK_LIST': {
      const productsCode = component.subComponent?.flatMap(({ value }) => value || []).join(' ');
      return productsCode ? <ProductBannerModule itemList={component} productsCode={productsCode} /> : null;
    }
    default:
      return null;
  }
}

/** The offers in the middleware's layout. */
function OfferBlocks() {
  const load = useLoad(async () => (await fetchPage('PromotionLanding', '')).components);
  return (
    <LoadedList load={load} empty={{ text: I18n.translate('promotion_main_empty') }}>
      {(components) => components.map((one, index) => <Block key={one.id ?? index} component={one} />)}
    </LoadedList>
  );
}

/** The market's current offers, in one of two layouts. */
export function PromotionOffer() {
  const paddingBottom = Spacing.base + useBottomInset();
  return (
    <ScrollView
      testID="promotion-offers"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingBottom }]}
    >
      {BuConfigFlags.isPromotionMethodOne() ? <OfferBlocks /> : <OfferLinks />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    paddingVertical: Spacing.base,
    gap: Spacing.base,
  },
});
