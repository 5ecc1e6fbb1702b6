import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SocialProofReply } from '@/analytics/social-proof';
import { PromotionIcon } from '@/features/product-lists';
import type { ProductPromotion, ProductWsDTO } from '@/records/product';
import { SocialProofMessageModule } from '@/ui/social-proof/SocialProofMessageModule';
import { bannerIcon } from '@/ui/social-proof/social-proof-rules';
import { SkeletonBanner } from '@/ui/states/Skeleton';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { ProductGallery } from './ProductGallery';

/** The banner is delayed, so that the shopper sees the product first. */
const BANNER_DELAY = 2000;

interface Props {
  /** Absent while it loads. */
  pdpData?: ProductWsDTO;
  promotionData?: ProductPromotion[];
  socialProofMessages?: SocialProofReply;
  /** Keeps the icons clear of a bar that covers the picture. */
  PromotionIconPaddingTop?: number;
  isShowLiveStream?: boolean;
  /** Off: only the first picture. The viewer still has all of them. */
  scrollEnabled?: boolean;
}

/** The gallery as a square across the page, with the social-proof banner. */
export const MainBigImageModule = memo(function MainBigImageModule(props: Props) {
  const { pdpData, promotionData, PromotionIconPaddingTop: top = 0, isShowLiveStream = true } = props;
  if (!pdpData) return <SkeletonBanner height={Theme.deviceWidth} />;
  const message = props.socialProofMessages?.socialMessages?.find((one) => bannerIcon(one, { isPDP: true }));
  return (
    <View style={styles.block}>
      <ProductGallery product={pdpData} pictureHeight={Theme.deviceWidth} isLarge scrollEnabled={props.scrollEnabled} />
      <View style={[styles.layer, { top }]}>
        <PromotionIcon pdpData={pdpData} promotionData={promotionData} isShowLiveStream={isShowLiveStream} />
      </View>
      {message && (
        <View style={[styles.layer, styles.banner]}>
          <SocialProofMessageModule socialProofMessage={message} latencyTime={BANNER_DELAY} isPDP />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  block: { backgroundColor: Palette.surface },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  banner: { pointerEvents: 'none', alignItems: 'center', justifyContent: 'center', paddingHorizontal: Spacing.large },
});
