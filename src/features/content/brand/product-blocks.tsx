import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { CmsComponent } from '@/records/cms';
import { SkeletonTiles } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import { BannerStyles } from '../banner-styles';
import { NewVideoModule } from '../video/NewVideoModule';
import { BrandLandingProductCarouselItem } from './BrandLandingProductCarouselItem';
import { ProductRow, ProductsHeading } from './ProductRow';
import { useListedProducts } from './use-listed-products';

interface Props {
  productCodes?: string;
  component?: CmsComponent;
}

/** A titled row of the products that a component lists. */
export const BrandLandingProductCarousel = ({ productCodes, title, component }: Props & { title?: string }) => (
  <View>
    <ProductsHeading title={title} component={component} />
    <ProductRow {...useListedProducts(productCodes)} />
  </View>
);

/** The same with a video over the products. */
export const BrandVideoProduct = ({ video, productCodes, component }: Props & { video?: CmsComponent }) => (
  <View>
    <ProductsHeading title={component?.title} component={component} />
    <View style={[BannerStyles.styles.baseMargin, styles.video]}>
      <NewVideoModule video={video} playerHeight={(ScreenDimensions.screenWidth * 29) / 45} />
    </View>
    <ProductRow {...useListedProducts(productCodes)} />
  </View>
);

/** All products that a component lists, in two columns. */
export function BrandAllProductCarousel({ productCodes }: Pick<Props, 'productCodes'>) {
  const { products, isLoading } = useListedProducts(productCodes);
  if (!isLoading && products.length === 0) return null;
  return (
    <View>
      <View style={styles.heading}>
        <CustomText role="heading" style={styles.headingText}>
          {I18n.translate('brandLanding_allProducts')}
        </CustomText>
        <View style={styles.tab} />
      </View>
      <View style={[BannerStyles.styles.baseShadowUp, styles.card]}>
        {isLoading && <SkeletonTiles style={styles.placeholder} />}
        {products.map((product, at) => (
          <BrandLandingProductCarouselItem
            key={product.code ?? at}
            productData={product}
            style={[styles.cell, at % 2 === 0 ? styles.left : styles.right]}
          />
        ))}
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  video: { marginBottom: 15, borderRadius: Spacing.rounded.small, overflow: 'hidden' },
  placeholder: { flex: 1, padding: zeplinSize(16) },
  heading: { alignSelf: 'flex-start', marginTop: zeplinSize(8), marginLeft: zeplinSize(20) },
  headingText: {
    fontSize: Typography.zeplin.font12,
    fontFamily: Typography.fontFamily.bold,
    color: Colors.purpleBlue,
  },
  tab: {
    height: zeplinSize(3),
    marginTop: zeplinSize(5),
    borderTopLeftRadius: 3,
    borderTopRightRadius: 3,
    backgroundColor: Colors.purpleBlue,
  },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: '100%',
    paddingVertical: zeplinSize(7.5),
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
  },
  cell: { width: '50%', paddingVertical: zeplinSize(7.5) },
  left: { paddingLeft: zeplinSize(16), paddingRight: zeplinSize(7.5) },
  right: { paddingLeft: zeplinSize(7.5), paddingRight: zeplinSize(16) },
});
