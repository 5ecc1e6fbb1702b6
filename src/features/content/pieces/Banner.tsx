import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { CmsComponent } from '@/records/cms';
import { cmsImageAddress, getLandingImageUrl } from '@/rules/content/landing-image';
import { AppImage, type AppImageProps } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';
import { BannerStyles, bannerShape } from '../banner-styles';
import { LinkArea } from './LinkArea';

export const hasPicture = (component: CmsComponent | undefined): component is CmsComponent =>
  Boolean(getLandingImageUrl(component));

export const nameOf = ({ name, title, headline }: CmsComponent): string | undefined => name || title || headline;

/** The component's picture, filling the box around it. */
export function Picture({ component, ...others }: { component: CmsComponent } & Omit<AppImageProps, 'source'>) {
  const uri = cmsImageAddress(getLandingImageUrl(component));
  return <AppImage source={uri ? { uri } : Images.icon_default_square()} style={StyleSheet.absoluteFill} {...others} />;
}

interface Props {
  banner: CmsComponent;
  /** Height of the banner in a design where it is 343 wide. */
  height: number;
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

/** A banner across the page. Without a picture its background is visible. */
export function Banner({ banner, height, testId, style }: Props) {
  const { baseMargin, baseShadow } = BannerStyles.styles;
  return (
    <LinkArea
      link={banner.urlLink}
      label={nameOf(banner)}
      testId={testId}
      style={[baseMargin, baseShadow, bannerShape(height), styles.box, style]}
    >
      {hasPicture(banner) && <Picture component={banner} resizeMode="cover" />}
    </LinkArea>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: Spacing.rounded.small, backgroundColor: Colors.whiteSeven, overflow: 'hidden' },
});
