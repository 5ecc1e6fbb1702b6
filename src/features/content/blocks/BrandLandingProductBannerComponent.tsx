import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { CmsComponent } from '@/records/cms';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { productSearch } from '@/store/search/product-search';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { LinkArea } from '../pieces/LinkArea';

/** A dark band with the first of the products that a banner is about. Without one there is no band. */
export function BrandLandingProductBannerComponent({ data }: { data: CmsComponent }) {
  const { products: query } = data;
  const { status, data: product } = useLoad(async () => {
    if (!query) return undefined;
    const search = { query, pageSize: 1, isRecommendation: true };
    const answer = await ask((onSuccess, onFailure) => productSearch({ ...search, onSuccess, onFailure }));
    return answer.products?.[0];
  });

  // The band keeps its place, so that the page below it does not move.
  if (status === 'loading' && query) return <View style={styles.band} />;
  if (!product) return null;
  return (
    <LinkArea link={data.urlLink} style={styles.band}>
      <AppImage source={{ uri: ProductUtils.getPDPProductCoverImage(product) }} style={styles.picture} />
      <View style={styles.texts}>
        <CustomText numberOfLines={2} style={styles.name}>
          {product.name ?? ''}
        </CustomText>
        <View style={styles.more}>
          <CustomText style={styles.moreText}>{I18n.translate('brandLanding_ProductBannerViewMore')}</CustomText>
          <AppImage
            source={Images.iconArrowRight()}
            tintColor={Colors.white}
            resizeMode="contain"
            style={styles.arrow}
          />
        </View>
      </View>
    </LinkArea>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: zeplinSize(100),
    paddingHorizontal: zeplinSize(20),
    backgroundColor: Colors.black70,
  },
  picture: {
    width: zeplinSize(80),
    height: zeplinSize(80),
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Colors.white,
  },
  texts: { flex: 1, marginLeft: zeplinSize(10) },
  name: { fontSize: Typography.zeplin.font18, color: Colors.white },
  more: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(3), marginTop: zeplinSize(10) },
  moreText: { fontSize: Typography.zeplin.font12, color: Colors.white },
  arrow: { width: zeplinSize(16), height: zeplinSize(16) },
});
