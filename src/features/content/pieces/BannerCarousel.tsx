import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CmsMedia } from '@/records/cms';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { CardStack } from '@/ui/layout/CardStack';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { BannerStyles } from '../banner-styles';
import { BannerCarouselPlaceholder, bannerCard, cardWidth, carouselHeight } from './BannerCarouselPlaceholder';
import { LinkArea } from './LinkArea';

/** A banner of the commerce backend or of the middleware. */
interface CarouselBanner {
  media?: CmsMedia;
  image?: string;
  title?: string;
  name?: string;
  /** Takes precedence over `urlLink`. */
  ladingTarget?: string;
  urlLink?: string;
}

interface Props {
  data?: CarouselBanner[];
  /** The banners are still loading. Read once: pass a new `key` together with them. */
  loadingAPI?: boolean;
  style?: StyleProp<ViewStyle>;
}

function Card({ banner }: { banner: CarouselBanner }) {
  const uri = cmsImageAddress(banner.media?.url || banner.image);
  return (
    <LinkArea
      link={banner.ladingTarget || banner.urlLink}
      label={banner.title || banner.name}
      style={[BannerStyles.styles.sliderContentContainer, bannerCard]}
    >
      {uri && <AppImage source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
    </LinkArea>
  );
}

/** Campaign banners as a stack of cards that advances automatically, with a count. */
export function BannerCarousel({ data = [], loadingAPI = false, style }: Props) {
  const [isLoading] = useState(loadingAPI);
  const [activeIndex, setActiveIndex] = useState(0);
  if (isLoading) return <BannerCarouselPlaceholder style={style} />;
  if (data.length === 0) return null;
  return (
    <View style={style}>
      <CardStack
        items={data}
        cardWidth={cardWidth}
        height={carouselHeight}
        offset={Theme.zeplinSize(130)}
        isPlaying
        onSnap={setActiveIndex}
        renderCard={(banner) => <Card banner={banner} />}
      />
      <View style={styles.counter}>
        <CustomText style={styles.current}>{activeIndex + 1}</CustomText>
        <CustomText isTiny style={styles.total}>
          {`/${data.length}`}
        </CustomText>
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    right: zeplinSize(6),
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: zeplinSize(4),
    borderRadius: zeplinSize(7.5),
    backgroundColor: Colors.whiteSeven,
    boxShadow: `0 2px 4px ${Colors.black20}`,
  },
  current: { fontSize: Typography.zeplin.font14, color: Colors.black },
  total: { fontSize: Typography.zeplin.font10, lineHeight: zeplinSize(15), color: Colors.black },
});
