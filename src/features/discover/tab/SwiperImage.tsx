import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { PageComponentEntry } from '@/records/page-component';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Pager } from '@/ui/layout/Pager';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';

export const BANNER_HEIGHT = Theme.zeplinSize(180);
/** How far the quick links overlap the banners' lower edge. */
export const BANNER_OVERLAP = Spacing.base;

interface Props {
  bannerItemList: PageComponentEntry[];
  onBannerItemSelected: (entry: PageComponentEntry) => void;
}

/** The banners at the top of the tab, one at a time. */
export const SwiperImage = ({ bannerItemList, onBannerItemSelected }: Props) => (
  <Pager dotsStyle={styles.dots}>
    {bannerItemList.map((entry, at) => (
      <CustomTouchableOpacity
        // biome-ignore lint/suspicious/noArrayIndexKey: a banner may be listed twice
        key={at}
        {...TestIds.testID(TestIds.discoverViewTopBanner)}
        role="link"
        aria-label={entry.title || I18n.translate('controls_pager_page', { R1: at + 1, R2: bannerItemList.length })}
        activeOpacity={0.9}
        onPress={() => onBannerItemSelected(entry)}
      >
        <AppImage source={{ uri: entry.image }} style={styles.banner} />
      </CustomTouchableOpacity>
    ))}
  </Pager>
);

const styles = StyleSheet.create({
  banner: { height: BANNER_HEIGHT },
  dots: { position: 'absolute', bottom: BANNER_OVERLAP, left: Spacing.base },
});
