import { StyleSheet, View } from 'react-native';
import { Pager } from '@/ui/layout/Pager';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';
import { BannerStyles, bannerShape } from '../banner-styles';
import type { BlockProps } from '../page-context';
import { pagerStyles } from '../pieces/BannerPager';

// Slots whose content the app does not support yet: a placeholder is shown.

const { styles: banner } = BannerStyles;

const EmptyBanner = ({ height }: { height: number }) => (
  <View style={[banner.baseMargin, banner.baseShadow, bannerShape(height), styles.box]} />
);

const colours = ['#eeeeee', '#ff2433', '#55ff22'];

const EmptyPages = ({ height, count }: { height: number; count: number }) => (
  <Pager dotsStyle={pagerStyles.dots}>
    {colours.slice(0, count).map((backgroundColor) => (
      <View key={backgroundColor} style={[banner.baseMargin, bannerShape(height), styles.box, { backgroundColor }]} />
    ))}
  </Pager>
);

export const PromotionTitleBanner_BannerComponent = () => <EmptyBanner height={55} />;
export const sectionNameImage_BannerComponent = () => <EmptyBanner height={77} />;

export const ShoppingSpreeBanner_BannerComponent = ({ components }: BlockProps) =>
  components.length > 0 && <EmptyPages height={155} count={1} />;
export const BannerCarousel_NestedTabComponent = ({ components }: BlockProps) =>
  components.length > 0 && <EmptyPages height={143} count={3} />;
export const servicesAndEventMainBanner_RotatingImagesComponent = () => <EmptyPages height={150} count={3} />;

const styles = StyleSheet.create({
  box: { borderRadius: Spacing.rounded.small, backgroundColor: Colors.whiteSeven },
});
