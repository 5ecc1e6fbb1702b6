import { StyleSheet } from 'react-native';
import { BannerCarousel } from '@/features/content';
import type { PageComponentVO } from '@/records/page-component';
import { Pager } from '@/ui/layout/Pager';
import { Spacing } from '@/ui/tokens/design-tokens';
import { WideBanner } from './WideBanner';

export interface BannerItem {
  position: string;
  bannerUrl?: string;
  onPress?: () => void;
}

type Props =
  { isPromotionOffer: true; itemList: PageComponentVO } | { isPromotionOffer?: false; itemList: BannerItem[] };

/** Banners to swipe through: the middleware's rolling ones as a stack of cards, a page's own in full width. */
export function SwiperBannerModule({ isPromotionOffer, itemList }: Props) {
  if (isPromotionOffer) {
    const data = itemList.subComponent?.map(({ image, title, landingTarget }) => ({
      image,
      title,
      urlLink: landingTarget,
    }));
    return <BannerCarousel data={data} style={styles.stack} />;
  }
  if (itemList.length === 0) return null;
  return (
    <Pager>
      {itemList.map(({ bannerUrl, onPress }) => (
        <WideBanner key={bannerUrl} image={bannerUrl} onPress={onPress} />
      ))}
    </Pager>
  );
}

const styles = StyleSheet.create({ stack: { marginHorizontal: Spacing.base } });
