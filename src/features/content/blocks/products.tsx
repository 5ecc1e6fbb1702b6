import { StyleSheet, View } from 'react-native';
import { currentStore } from '@/config/current-store';
import { I18n } from '@/config/i18n';
import { ProductCarouselComponent } from '@/features/product-lists';
import type { CmsComponent } from '@/records/cms';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { AppImage } from '@/ui/AppImage';
import { CustomText } from '@/ui/CustomText';
import { Typography } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import { BrandAllProductCarousel, BrandLandingProductCarousel, BrandVideoProduct } from '../brand/product-blocks';
import { type BlockProps, isTemplate, type PageContext } from '../page-context';
import { Gap } from '../pieces/Lines';
import { HorizontalProductList } from '../strip/HorizontalProductList';

/** The best sellers of the category that the page is about. */
const Horizontal_InsiderProductList = ({ page: { navigation, host } }: { page: PageContext }) => (
  <HorizontalProductList
    navigation={navigation}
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
  const { navigation, host, isPromotion, fallbackTitle = '', template } = page;
  if (!navigation || components.length === 0) return null;
  const { code = host?.code, title } = host?.route?.params ?? {};
  return (
    <View>
      {isTemplate(page, 'category') && <Horizontal_InsiderProductList page={page} />}
      <Gap of={10} />
      <ProductCarouselComponent
        navigation={navigation}
        data={components}
        showShadow={false}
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
    <View style={styles.carouselBanner}>
      <BrandLandingProductCarousel_Components {...props} />
      {banner && <TextBanner banner={banner} />}
    </View>
  );
};

const styles = StyleSheet.create({
  carouselBanner: { marginTop: 30.4 },
  card: {
    marginTop: 25,
    marginHorizontal: 15,
    backgroundColor: '#FAFAFA',
    boxShadow: '1px 1px 2px rgba(0, 0, 0, 0.1)',
  },
  picture: { width: '100%', aspectRatio: 179 / 175 },
  texts: { marginTop: 11.44, marginBottom: 13.46, marginLeft: 16.02, marginRight: 16.78 },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 20, fontFamily: Typography.fontFamily.medium, color: '#333333' },
  arrow: { width: 13.73, height: 9.15, marginLeft: 7.63 },
  content: { marginTop: 6, fontSize: 14, color: '#333333' },
});
