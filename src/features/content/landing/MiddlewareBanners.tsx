import { StyleSheet } from 'react-native';
import type { PageComponentVO } from '@/records/page-component';
import { AppImage } from '@/ui/media/AppImage';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';
import { BannerStyles, bannerShape } from '../banner-styles';
import { LinkArea } from '../pieces/LinkArea';

/** The middleware's banners are in four places of the page. */
export type CustomKoltComponentType = 'HeroBanner' | 'SlotBanner1' | 'SlotBanner2' | 'SlotBanner3AndMore';

const sections: Record<CustomKoltComponentType, { type: string; from: number; to?: number }> = {
  HeroBanner: { type: 'HERO_BANNER', from: 0 },
  SlotBanner1: { type: 'APP_BANNER', from: 0, to: 1 },
  SlotBanner2: { type: 'APP_BANNER', from: 1, to: 2 },
  SlotBanner3AndMore: { type: 'APP_BANNER', from: 2 },
};

export const customKoltComponentTypes = Object.keys(sections) as CustomKoltComponentType[];

/** The banners of one place. */
export function bannersOf(components: PageComponentVO[], kind: CustomKoltComponentType) {
  const { type, from, to } = sections[kind];
  return components
    .filter((component) => component.type === type)
    .slice(from, to)
    .flatMap(({ subComponent }) => subComponent ?? [])
    .filter(({ image }) => image);
}

interface Props {
  components: PageComponentVO[];
  kind: CustomKoltComponentType;
}

export function MiddlewareBanners({ components, kind }: Props) {
  const { baseMargin, baseShadow } = BannerStyles.styles;
  const shape = bannerShape(kind === 'HeroBanner' ? 155 : 60);
  return bannersOf(components, kind).map(({ id, image, title, landingTarget }, at) => (
    <LinkArea key={id ?? at} link={landingTarget} label={title} style={[baseMargin, baseShadow, shape, styles.banner]}>
      <AppImage source={{ uri: image }} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </LinkArea>
  ));
}

const styles = StyleSheet.create({
  banner: { borderRadius: Spacing.rounded.small, backgroundColor: Colors.whiteSeven, overflow: 'hidden' },
});
