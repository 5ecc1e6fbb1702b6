import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ProductCarouselComponent } from '@/features/product-lists';
import type { CmsComponent } from '@/records/cms';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { currentStore } from '@/store/current-store';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { BrandAllProductCarousel, BrandLandingProductCarousel, BrandVideoProduct } from '../brand/product-blocks';
import { type BlockProps, isTemplate, type PageContext } from '../page-context';
import { HorizontalProductList } from '../strip/HorizontalProductList';

/** The best sellers of the category that the page is about. */
const Horizontal_InsiderProductList = ({ page: { host } }: { page: PageContext }) => (
  <HorizontalProductList
    config={{
      lang: currentStore.state()?.store.language,
      tvyComponentId: 'InsiderProductModule',
      marginLeftRight: 16,
      marginUpDown: 6,
      insiderKeyType: 'InsiderCategoryPageInsiderTopSellers',
      isFromCategory: true,
      isWithProduct: true,
      insiderTitle: I18n.translate('categoryPage_section_title_topSeller'),
      category: { name: host?.subCategory?.name ?? '', code: host?.code ?? '' },
    }}
  />
);

export function ProductCarousel_Components({ components, page }: BlockProps) {
  const { host, isPromotion, fallbackTitle = '', template } = page;
  if (components.length === 0) return null;
  const { code = host?.code, title } = host?.route?.params ?? {};
  return (
    <View>
      {isTemplate(page, 'category') && <Horizontal_InsiderProductList page={page} />}
      <ProductCarouselComponent
        data={components}
        promotionPayload={isPromotion ? { id: code, name: title || fallbackTitle } : undefined}
        template={template}
      />
    </View>
  );
}

export const BrandLandingProductCarousel_Components = ({ components: [component] }: BlockProps) => (
  <BrandLandingProductCarousel productCodes={component?.productCodes} title={component?.title} component={component} />
);

export const BrandVideoProduct_Components = ({ components: [component] }: BlockProps) => (
  <BrandVideoProduct video={component?.video} productCodes={component?.productCodes} component={component} />
);

export const BrandAllProductCarousel_Components = ({ components: [component] }: BlockProps) =>
  component?.productCodes && <BrandAllProductCarousel productCodes={component.productCodes} />;

const TextBanner = ({ banner }: { banner: NonNullable<CmsComponent['responsiveBanner']> }) => (
  <View style={styles.card}>
    <AppImage source={{ uri: cmsImageAddress(banner.media?.mobile?.url) }} style={styles.picture} />
    <View style={styles.texts}>
      <View style={styles.titleRow}>
        <CustomText style={styles.title}>{banner.title}</CustomText>
        <AppImage source={Images.landingRightArrow()} resizeMode="contain" style={styles.arrow} />
      </View>
      <CustomText style={styles.content}>{banner.content}</CustomText>
    </View>
  </View>
);

export const BrandProductCarouselBanner_Components = (props: BlockProps) => {
  const banner = props.components[0]?.responsiveBanner;
  return (
    <View style={styles.withBanner}>
      <BrandLandingProductCarousel_Components {...props} />
      {banner && <TextBanner banner={banner} />}
    </View>
  );
};

const styles = StyleSheet.create({
  withBanner: { marginTop: 30.4 },
  card: {
    marginTop: 25,
    marginHorizontal: Theme.zeplinSize(16),
    backgroundColor: Colors.whiteTwo,
    borderRadius: Spacing.rounded.small,
    overflow: 'hidden',
  },
  picture: { width: '100%', aspectRatio: 179 / 175 },
  texts: { marginVertical: 12, marginHorizontal: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 20, fontFamily: Typography.fontFamily.medium, color: Colors.black },
  arrow: { width: 14, height: 9, marginLeft: 8 },
  content: { marginTop: 6, fontSize: 14, color: Colors.black },
});
