import { ScrollView, StyleSheet } from 'react-native';
import { I18n } from '@/config/i18n';
import { TilePlaceholder } from '@/features/product-lists';
import { NavigationService } from '@/navigation/navigation-service';
import type { CmsComponent } from '@/records/cms';
import { Theme } from '@/ui/design-tokens';
import { HeadingRow } from '../pieces/HeadingRow';
import { BrandLandingProductCarouselItem } from './BrandLandingProductCarouselItem';
import type { useListedProducts } from './use-listed-products';

/** The title of a brand's products, with the way to all of them. */
export const ProductsHeading = ({ title, component }: { title?: string; component?: CmsComponent }) => (
  <HeadingRow
    title={title}
    linkText={I18n.translate('brandLandingViewAll')}
    onPress={() => NavigationService.push('GeneralProductListPage', { fullQuery: component?.searchQuery, title })}
  />
);

export const ProductRow = ({ products, isLoading }: ReturnType<typeof useListedProducts>) => (
  <ScrollView
    horizontal
    nestedScrollEnabled
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.products}
  >
    {isLoading && [0, 1, 2].map((at) => <TilePlaceholder key={at} style={styles.placeholder} />)}
    {products.map((product, at) => (
      <BrandLandingProductCarouselItem key={product.code ?? at} productData={product} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  products: { gap: Theme.zeplinSize(13) },
  placeholder: { width: Theme.zeplinSize(150), height: Theme.zeplinSize(270) },
});
