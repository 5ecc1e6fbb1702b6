import { StyleSheet, View } from 'react-native';
import { DeepLink } from '@/navigation/deep-link';
import type { CmsComponent } from '@/records/cms';
import { splitIds } from '@/rules/content/landing-component-ids';
import { CardStack } from '@/ui/layout/CardStack';
import { Divider } from '@/ui/layout/Divider';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { BannerStyles } from '../banner-styles';
import { type BlockProps, findComponents } from '../page-context';
import { nameOf, Picture } from '../pieces/Banner';
import { HeadingRow } from '../pieces/HeadingRow';
import { LinkArea } from '../pieces/LinkArea';

const { zeplinSize } = Theme;

/** At most four stacked cards, and their count. */
export function BannerSection1_Components({ components, page }: BlockProps) {
  const cards = components.slice(0, 4);
  if (cards.length === 0) return null;
  const { activeIndex = 1, setActiveIndex } = page;
  const { sliderContentContainer, pagination, paginationText } = BannerStyles.styles;
  return (
    <View style={styles.stack}>
      <CardStack
        items={cards}
        cardWidth={zeplinSize(215)}
        height={zeplinSize(130)}
        offset={zeplinSize(215 * 0.6)}
        idleOpacity={0.1}
        onSnap={(at) => setActiveIndex?.(at + 1)}
        renderCard={(card) => (
          <LinkArea
            link={card.urlLink}
            label={nameOf(card)}
            activeOpacity={1}
            style={[sliderContentContainer, styles.stackCard]}
          >
            <Picture component={card} resizeMode="contain" />
          </LinkArea>
        )}
      />
      <View style={pagination}>
        <CustomText style={paginationText}>{`${activeIndex}/${cards.length}`}</CustomText>
      </View>
    </View>
  );
}

/** Small banners in a row. */
export function BannerSection2_BannerComponent({ components }: BlockProps) {
  if (components.length === 0) return null;
  return (
    <View>
      <SideScroll contentContainerStyle={styles.row}>
        {components.map((banner, at) => (
          <LinkArea
            key={banner.uid ?? at}
            link={banner.urlLink}
            label={nameOf(banner)}
            style={[BannerStyles.styles.baseShadow, styles.tile]}
          >
            <Picture component={banner} resizeMode="cover" />
          </LinkArea>
        ))}
      </SideScroll>
      <Divider />
    </View>
  );
}

/** Brands in a row. Their own pictures are not shown here. */
export function BrandCarousel_Components({ components }: BlockProps) {
  if (components.length === 0) return null;
  return (
    <SideScroll contentContainerStyle={styles.row}>
      {components.map((brand, at) => (
        <LinkArea
          key={brand.uid ?? at}
          link={brand.urlLink}
          label={nameOf(brand)}
          style={[BannerStyles.styles.baseShadow, styles.tile, styles.brand]}
        >
          <AppImage source={Images.icon_default_square()} style={StyleSheet.absoluteFill} />
        </LinkArea>
      ))}
    </SideScroll>
  );
}

const ofType = (components: CmsComponent[], wanted: string) => components.find(({ typeCode }) => typeCode === wanted);

/** Tall banners in a row, under a heading with a link. */
export function BrandBannerCarouselSlot_Components({ components, page }: BlockProps) {
  const rotating = ofType(components, 'R7RotatingImagesComponent');
  const { linkName, url } = ofType(components, 'R7CMSLinkComponent') ?? {};
  return (
    <View>
      <HeadingRow
        title={rotating?.displayTitle}
        linkText={linkName}
        onPress={url ? () => DeepLink.follow(url) : undefined}
      />
      <SideScroll contentContainerStyle={styles.tallBanners}>
        {findComponents(page, splitIds(rotating?.banners)).map((banner, at) => (
          <LinkArea
            // biome-ignore lint/suspicious/noArrayIndexKey: a banner may be listed twice
            key={at}
            link={banner.urlLink}
            label={nameOf(banner)}
            style={styles.tallBanner}
          >
            <Picture component={banner} resizeMode="contain" />
          </LinkArea>
        ))}
      </SideScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { height: zeplinSize(155), paddingLeft: zeplinSize(20) },
  stackCard: { flex: 1, borderRadius: 10, overflow: 'hidden' },
  row: { gap: zeplinSize(25), paddingHorizontal: zeplinSize(16), paddingTop: 4, paddingBottom: zeplinSize(14) },
  tile: {
    width: zeplinSize(75),
    height: zeplinSize(50),
    borderRadius: Spacing.rounded.small,
    backgroundColor: Colors.whiteSeven,
    overflow: 'hidden',
  },
  brand: { width: zeplinSize(74), height: zeplinSize(43) },
  tallBanners: { gap: 10, paddingHorizontal: zeplinSize(16) },
  tallBanner: {
    width: zeplinSize(275),
    height: zeplinSize(412),
    borderRadius: Spacing.rounded.small,
    overflow: 'hidden',
  },
});
