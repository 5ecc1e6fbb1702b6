import { StyleSheet, View } from 'react-native';
import type { PageComponentEntry } from '@/records/page-component';
import { ModifaceHelper } from '@/rules/try-on/modiface-helper';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { BANNER_OVERLAP } from './SwiperImage';

interface Props {
  iconList: PageComponentEntry[];
  isOverBanners: boolean;
  onClicklinkTopList: (entry: PageComponentEntry) => void;
}

/** The row of quick links. The one to the try-on is only shown where the market has a try-on. */
export function ProductIconList({ iconList, isOverBanners, onClicklinkTopList }: Props) {
  const hasTryOn = ModifaceHelper.isEnableModiface();
  const shown = iconList.filter(({ landingTarget }) => hasTryOn || !landingTarget?.includes('TINTLY'));
  if (shown.length === 0) return null;
  return (
    <View style={[styles.card, { marginTop: isOverBanners ? -BANNER_OVERLAP : Spacing.base }]}>
      <SideScroll contentContainerStyle={styles.row}>
        {shown.map((entry, at) => (
          <CustomTouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: entries need not have an id
            key={at}
            {...TestIds.testID(TestIds.discoverViewBubble)}
            role="link"
            aria-label={entry.title}
            activeOpacity={1}
            onPress={() => onClicklinkTopList(entry)}
            style={styles.item}
          >
            <AppImage source={{ uri: entry.image }} style={styles.icon} />
            <CustomText variant="tag" numberOfLines={2} style={styles.title}>
              {entry.title}
            </CustomText>
          </CustomTouchableOpacity>
        ))}
      </SideScroll>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  card: {
    marginHorizontal: Spacing.base,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
    boxShadow: '0 2px 12px rgba(12, 51, 58, 0.1)',
  },
  row: { flexGrow: 1, justifyContent: 'space-around', paddingVertical: Spacing.small, paddingHorizontal: Spacing.tiny },
  item: { width: zeplinSize(74), alignItems: 'center', gap: Spacing.smallest, paddingHorizontal: Spacing.tiny },
  icon: { width: zeplinSize(43), height: zeplinSize(43) },
  title: { textAlign: 'center' },
});
