import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/i18n';
import type { CmsComponent } from '@/records/cms';
import { CustomText } from '@/ui/CustomText';
import { Colors, Theme, Typography } from '@/ui/design-tokens';
import { ScreenDimensions } from '@/ui/screen-dimensions';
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
  <View style={styles.block}>
    <ProductsHeading title={title} component={component} />
    <ProductRow {...useListedProducts(productCodes)} />
  </View>
);

/** The same with a video over the products. */
export const BrandVideoProduct = ({ video, productCodes, component }: Props & { video?: CmsComponent }) => (
  <View style={styles.block}>
    <ProductsHeading title={component?.title} component={component} />
    <NewVideoModule video={video} playerHeight={(ScreenDimensions.screenWidth * 29) / 45} />
    <View style={styles.belowVideo}>
      <ProductRow {...useListedProducts(productCodes)} />
    </View>
  </View>
);

/** All products that a component lists, in two columns. */
export function BrandAllProductCarousel({ productCodes }: Pick<Props, 'productCodes'>) {
  const { products } = useListedProducts(productCodes);
  return (
    <View>
      <View style={styles.heading}>
        <CustomText role="heading" style={styles.headingText}>
          {I18n.translate('brandLanding_allProducts')}
        </CustomText>
        <View style={styles.tab} />
      </View>
      <View style={styles.card}>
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
  block: { marginHorizontal: 15 },
  belowVideo: { marginTop: 15 },
  heading: { alignSelf: 'flex-start', marginLeft: zeplinSize(16) },
  headingText: {
    fontSize: Typography.zeplin.font12,
    fontFamily: Typography.fontFamily.bold,
    color: Colors.purpleBlue,
  },
  tab: {
    width: zeplinSize(64),
    height: zeplinSize(3),
    marginTop: zeplinSize(5),
    marginLeft: zeplinSize(5),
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
    boxShadow: '0 -2px 6px rgba(22, 20, 42, 0.12)',
  },
  cell: { width: '50%', paddingVertical: zeplinSize(7.5) },
  left: { paddingLeft: zeplinSize(16), paddingRight: zeplinSize(7.5) },
  right: { paddingLeft: zeplinSize(7.5), paddingRight: zeplinSize(16) },
});
