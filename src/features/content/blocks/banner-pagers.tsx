import { StyleSheet, View } from 'react-native';
import { splitIds } from '@/rules/content/landing-component-ids';
import { Pager } from '@/ui/layout/Pager';
import { TestIds } from '@/ui/test-ids';
import { Colors } from '@/ui/tokens/design-tokens';
import { type BlockProps, findComponents, isTemplate } from '../page-context';
import { hasPicture, nameOf, Picture } from '../pieces/Banner';
import { BannerPager } from '../pieces/BannerPager';
import { LinkArea } from '../pieces/LinkArea';
import { BrandLandingProductBannerComponent } from './BrandLandingProductBannerComponent';

// Banners shown one at a time.

export const BannerSection_Components = ({ components }: BlockProps) => (
  <BannerPager banners={components.filter(hasPicture)} height={207} testId={TestIds.brandLandingShopByRangeTopBanner} />
);

export const BrandBanner_Components = ({ components }: BlockProps) => (
  <BannerPager banners={components.filter(hasPicture)} height={207} testId={TestIds.brandLandingViewBrandStoryBanner} />
);

export const CategoryBanner_Components = ({ components }: BlockProps) => (
  <BannerPager banners={components.filter(hasPicture)} height={143} />
);

export const BannerCarousel_Components = ({ components: [rotating], page }: BlockProps) => (
  <BannerPager
    banners={findComponents(page, splitIds(rotating?.banners))}
    height={isTemplate(page, 'serviceandevent') ? 150 : 143}
    testId={TestIds.brandLandingTopBanner}
  />
);

/** The tall banners that open a brand's page, and the product that goes with them. */
export function BrandHeroBanner_Components({ components, page }: BlockProps) {
  const rotating = components.find(({ typeCode }) => typeCode === 'R7RotatingImagesComponent');
  const product = components.find(({ typeCode }) => typeCode === 'R7ProductBannerComponent');
  const banners = findComponents(page, splitIds(rotating?.banners));
  return (
    <View>
      <View style={styles.hero}>
        <Pager interval={4000} dotColor={Colors.white} dotsStyle={styles.heroDots}>
          {banners.map((banner, at) => (
            <LinkArea
              // biome-ignore lint/suspicious/noArrayIndexKey: a banner may be listed twice
              key={at}
              link={banner.urlLink}
              label={nameOf(banner)}
              style={styles.hero}
            >
              <Picture component={banner} resizeMode="stretch" />
            </LinkArea>
          ))}
        </Pager>
      </View>
      {product && <BrandLandingProductBannerComponent data={product} />}
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { width: '100%', aspectRatio: 195 / 293 },
  heroDots: { position: 'absolute', left: 0, bottom: 0, margin: 20 },
});
