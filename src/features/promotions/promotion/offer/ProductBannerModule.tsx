import { StyleSheet, View } from 'react-native';
import { useSaleClock } from '@/features/product-lists';
import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import type { PageComponentVO } from '@/records/page-component';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonBanner } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { searchCodes } from '../../search-codes';

const SHOWN = 4;

function Pick({ product }: { product: ProductWsDTO }) {
  useSaleClock(product.flashSalePrice);
  const price = ProductUtils.getPDPCurrentPrice(product);
  const params = { productCode: product.code ?? '', variantCode: ProductUtils.getProductVariantCode(product) };
  return (
    <CustomTouchableOpacity
      role="link"
      aria-label={`${ProductUtils.getPDPProductName(product)}, ${price}`}
      onPress={() => NavigationService.push('ProductDetailPage', params)}
      style={styles.pick}
    >
      <AppImage
        source={{ uri: ProductUtils.getPDPProductCoverImage(product) }}
        resizeMode="contain"
        style={styles.picture}
      />
      <CustomText
        variant="captionStrong"
        color={ProductUtils.getPDPMarkDownPrice(product) ? 'price' : 'text'}
        numberOfLines={1}
      >
        {price}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

interface Props {
  itemList: PageComponentVO;
  /** Separated by spaces. */
  productsCode: string;
}

/** The first products of a pick list. The card is left out when none can be loaded. */
export function ProductBannerModule({ itemList, productsCode }: Props) {
  const { title = '', subTitle, image, background, landingTarget } = itemList;
  const { status, data: products = [] } = useLoad(() => searchCodes(productsCode.split(' ')), productsCode);
  if (status === 'loading') return <SkeletonBanner style={styles.placeholder} />;
  if (products.length === 0) return null;
  const openAll = () =>
    landingTarget
      ? DeepLink.follow(landingTarget)
      : NavigationService.push('GeneralProductListPage', { title, queryString: productsCode });
  return (
    <View style={styles.card}>
      {!!background && <AppImage source={{ uri: background }} style={StyleSheet.absoluteFill} />}
      <View style={styles.head}>
        {!!image && <AppImage source={{ uri: image }} resizeMode="contain" style={styles.icon} />}
        <View style={styles.texts}>
          <SectionHeading title={title}>
            <ViewAllLink of={title} onPress={openAll} />
          </SectionHeading>
          {!!subTitle && (
            <CustomText variant="caption" color="textSecondary">
              {subTitle}
            </CustomText>
          )}
        </View>
      </View>
      <View style={styles.row}>
        {products.slice(0, SHOWN).map((product) => (
          <Pick key={product.code} product={product} />
        ))}
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  placeholder: { marginHorizontal: Spacing.base },
  card: {
    overflow: 'hidden',
    marginHorizontal: Spacing.base,
    padding: Spacing.base,
    gap: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  icon: { width: zeplinSize(51), height: zeplinSize(57) },
  texts: { flex: 1 },
  row: { flexDirection: 'row' },
  pick: { width: `${100 / SHOWN}%`, alignItems: 'center', gap: Spacing.smallest },
  picture: { width: zeplinSize(62.5), height: zeplinSize(67) },
});
