import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { MarketHelper } from '@/config/market-helper';
import type { BrandDetail } from '@/records/catalogue';
import type { CmsPage } from '@/records/cms';
import { componentsOf, slotsOf } from '@/rules/content/landing-component-ids';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { BannerStyles } from '../banner-styles';

/** The banner that the express shop shows over its pages, when the business has set one. */
export function ExpressBanner() {
  const uri = MarketHelper.isShowHKExpressLayout() ? MessageCatalogue.getMessage('EXPRESS_CATEGORY_BANNER') : '';
  if (!uri) return null;
  return (
    <AppImage source={{ uri }} style={styles.express}>
      <CustomText style={styles.expressText}>{I18n.translate('express_layout_landing_bubble_desc')}</CustomText>
    </AppImage>
  );
}

/** The banner of a brand's page: the last of its top slots counts, else the brand's logo. */
function brandBannerOf(landing: CmsPage, brand?: BrandDetail): string | undefined {
  const top = slotsOf(landing).findLast(({ position }) => position === 'TopBanner');
  return componentsOf(top)[0]?.media?.url || brand?.smallLogo?.url;
}

/** The links from the top bar to the content of brands' and promotions' pages. */
export function LandingHeader({ landing, brand }: { landing: CmsPage; brand?: BrandDetail }) {
  const template = landing.template?.toLowerCase() ?? '';
  const { baseShadow, baseShadowUp } = BannerStyles.styles;
  if (template.includes('brandlanding') && landing.template !== 'r7NewBrandLandingPageTemplate') {
    const uri = cmsImageAddress(brandBannerOf(landing, brand));
    return (
      <View style={[baseShadowUp, styles.brand]}>
        <View style={[baseShadow, styles.brandBanner]}>
          <AppImage
            source={uri ? { uri } : Images.icon_default_square()}
            resizeMode="contain"
            aria-label={brand?.name}
            style={StyleSheet.absoluteFill}
          />
        </View>
      </View>
    );
  }
  return template.includes('promotionlanding') ? <View style={[baseShadowUp, styles.promotion]} /> : null;
}

const { zeplinSize } = Theme;
const corners = { borderTopLeftRadius: zeplinSize(20), borderTopRightRadius: zeplinSize(20) };
const styles = StyleSheet.create({
  express: { width: '100%', height: zeplinSize(80), justifyContent: 'center' },
  expressText: {
    paddingHorizontal: zeplinSize(16),
    fontSize: Typography.zeplin.font16,
    fontFamily: Typography.fontFamily.medium,
    color: Colors.black,
  },
  brand: { ...corners, paddingTop: zeplinSize(16), paddingBottom: zeplinSize(6), backgroundColor: Colors.white },
  brandBanner: {
    alignSelf: 'center',
    width: zeplinSize(343),
    height: zeplinSize(143),
    borderRadius: Spacing.rounded.small,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  promotion: {
    ...corners,
    height: zeplinSize(20),
    marginTop: 4,
    marginBottom: -zeplinSize(14),
    backgroundColor: Colors.white,
  },
});
