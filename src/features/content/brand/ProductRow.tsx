import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { CmsComponent } from '@/records/cms';
import { SideScroll } from '@/ui/layout/SideScroll';
import { SkeletonTiles } from '@/ui/states/Skeleton';
import { Theme } from '@/ui/tokens/design-tokens';
import { HeadingRow } from '../pieces/HeadingRow';
import { BrandLandingProductCarouselItem, ITEM_WIDTH } from './BrandLandingProductCarouselItem';
import type { useListedProducts } from './use-listed-products';

/** The title of a brand's products, with a link to all of them. */
export const ProductsHeading = ({ title, component }: { title?: string; component?: CmsComponent }) => (
  <HeadingRow
    title={title}
    linkText={I18n.translate('brandLandingViewAll')}
    onPress={() => NavigationService.push('GeneralProductListPage', { fullQuery: component?.searchQuery, title })}
  />
);

export const ProductRow = ({ products, isLoading }: ReturnType<typeof useListedProducts>) => (
  <SideScroll contentContainerStyle={styles.products}>
    {isLoading && <SkeletonTiles isStrip count={3} width={ITEM_WIDTH} style={styles.placeholder} />}
    {products.map((product, at) => (
      <BrandLandingProductCarouselItem key={product.code ?? at} productData={product} />
    ))}
  </SideScroll>
);

const styles = StyleSheet.create({
  // As high as the products, so that the page below them does not move.
  placeholder: { height: Theme.zeplinSize(280) },
  products: { gap: Theme.zeplinSize(13), paddingHorizontal: Theme.zeplinSize(16) },
});
