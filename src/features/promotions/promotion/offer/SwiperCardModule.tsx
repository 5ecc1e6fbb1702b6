import { StyleSheet, View } from 'react-native';
import { DeepLink } from '@/navigation/deep-link';
import type { PageComponentEntry, PageComponentVO } from '@/records/page-component';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';

const COLUMN = 3;

const Deal = ({ deal: { image, title, subTitle, landingTarget } }: { deal: PageComponentEntry }) => (
  <CustomTouchableOpacity
    testID={TestIds.viewPromotionCard}
    role="link"
    aria-label={[title, subTitle].filter(Boolean).join(', ')}
    onPress={() => DeepLink.follow(landingTarget)}
    style={styles.card}
  >
    <AppImage source={{ uri: image }} style={styles.picture} />
    <View style={styles.texts}>
      <CustomText variant="bodyStrong" numberOfLines={1}>
        {title}
      </CustomText>
      <CustomText variant="caption" color="textSecondary" numberOfLines={1}>
        {subTitle}
      </CustomText>
    </View>
    <AppImage source={Images.icon_arrow_gray()} style={styles.arrow} />
  </CustomTouchableOpacity>
);

/** Deals in columns of three that scroll horizontally. */
export function SwiperCardModule({ itemList: { title, background, subComponent } }: { itemList: PageComponentVO }) {
  const deals = subComponent ?? [];
  const starts = Array.from({ length: Math.ceil(deals.length / COLUMN) }, (_, column) => column * COLUMN);
  return (
    <View style={styles.block}>
      {!!background && <AppImage source={{ uri: background }} style={StyleSheet.absoluteFill} />}
      {!!title && <SectionHeading title={title} style={styles.title} />}
      <SideScroll contentContainerStyle={styles.row}>
        {starts.map((start) => (
          <View key={start} style={styles.column}>
            {deals.slice(start, start + COLUMN).map((deal, index) => (
              <Deal key={deal.id ?? index} deal={deal} />
            ))}
          </View>
        ))}
      </SideScroll>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  block: { paddingVertical: Spacing.base, gap: Spacing.small },
  title: { paddingHorizontal: Spacing.base },
  row: { paddingHorizontal: Spacing.base, gap: Spacing.smaller },
  column: { gap: Spacing.smaller },
  card: {
    width: zeplinSize(300),
    minHeight: zeplinSize(62),
    paddingHorizontal: Spacing.small,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  picture: { width: zeplinSize(40), height: zeplinSize(40), borderRadius: Spacing.rounded.tiny },
  texts: { flex: 1 },
  arrow: { width: 16, height: 16 },
});
