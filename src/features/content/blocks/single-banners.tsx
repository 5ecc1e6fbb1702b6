import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import { type BlockProps, isTemplate } from '../page-context';
import { Banner, hasPicture, nameOf, Picture } from '../pieces/Banner';
import { LinkArea } from '../pieces/LinkArea';

// Blocks with one picture. Each draws the first component of its slot.

/** A brand's page shows this banner in its header. */
export function TopBanner_Components({ components: [banner], page }: BlockProps) {
  if (!hasPicture(banner) || isTemplate(page, 'brandlanding')) return null;
  const height = isTemplate(page, 'category') ? 60 : isTemplate(page, 'serviceandevent') ? 77 : 55;
  return <Banner banner={banner} height={height} />;
}

export function BottomBanner_Components({ components: [banner] }: BlockProps) {
  if (!hasPicture(banner)) return null;
  return <Banner banner={banner} height={55} testId={TestIds.brandLandingViewBrandBottomBanner} />;
}

export const MainBanner_Components = ({ components: [banner] }: BlockProps) =>
  hasPicture(banner) && <Banner banner={banner} height={155} />;

export const BannerSection3_Components = ({ components: [banner] }: BlockProps) =>
  hasPicture(banner) && <Banner banner={banner} height={banner.uid?.toLowerCase().includes('category') ? 55 : 80} />;

export const BrandLogo_Components = ({ components: [logo] }: BlockProps) =>
  hasPicture(logo) && (
    <View style={styles.logo}>
      <Picture component={logo} resizeMode="contain" aria-label={nameOf(logo)} />
    </View>
  );

export const BrandingBanner_Components = ({ components: [banner] }: BlockProps) =>
  hasPicture(banner) && (
    <LinkArea link={banner.urlLink} label={nameOf(banner)} style={styles.branding}>
      <Picture component={banner} resizeMode="contain" />
    </LinkArea>
  );

/** The brand's name as a picture, with a line that leads on. */
export const BrandingNameBanner_Components = ({ components: [banner] }: BlockProps) =>
  hasPicture(banner) && (
    <LinkArea link={banner.urlLink} label={nameOf(banner)} style={styles.bar}>
      <View style={styles.barPicture}>
        <Picture component={banner} resizeMode="contain" />
      </View>
      <CustomText numberOfLines={2} style={styles.headline}>
        {banner.headline ?? ''}
      </CustomText>
      <AppImage source={Images.iconArrowRight()} tintColor={Colors.white} style={styles.arrow} />
    </LinkArea>
  );

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  logo: { alignSelf: 'center', width: ScreenDimensions.screenWidth - 35, aspectRatio: 39 / 8 },
  branding: { width: '100%', height: zeplinSize(100) },
  bar: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    width: zeplinSize(367),
    height: zeplinSize(80),
    backgroundColor: Colors.black,
  },
  barPicture: { width: 209, height: 41, marginHorizontal: 10 },
  headline: { flex: 1, textAlign: 'right', fontSize: Typography.zeplin.font12, color: Colors.white },
  arrow: { width: zeplinSize(17), height: zeplinSize(18), marginLeft: 3, marginRight: zeplinSize(8) },
});
