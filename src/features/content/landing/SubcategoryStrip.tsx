import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/i18n';
import type { CmsComponent, CmsContentSlot } from '@/records/cms';
import { splitIds } from '@/rules/content/landing-component-ids';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { AppImage } from '@/ui/AppImage';
import { CustomText } from '@/ui/CustomText';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Colors, Spacing, Theme, Typography } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import { useMouseDrag } from '@/ui/mouse-drag';
import { TestIds } from '@/ui/test-ids';
import { Divider } from '../pieces/Lines';

type OpenCategory = (categoryCode: string, viewAll?: boolean) => void;

/** The fetched sub-categories that the slot names by a part of their uids, in any letter case. */
export function subcategoriesOf(slot: CmsContentSlot, fetched: CmsComponent[]): CmsComponent[] {
  const ids = splitIds(slot.components?.component?.[0]?.subcategories?.toLowerCase()).filter(Boolean);
  return ids.flatMap((id) => fetched.filter(({ uid }) => uid?.toLowerCase().includes(id)));
}

function Tile({ entry, onPress }: { entry: CmsComponent; onPress?: OpenCategory }) {
  const uri = cmsImageAddress(entry.image?.url);
  return (
    <CustomTouchableOpacity
      role="link"
      onPress={() => entry.categoryCode && onPress?.(entry.categoryCode)}
      style={styles.tile}
    >
      <CustomText numberOfLines={1} style={styles.name}>
        {entry.categoryName}
      </CustomText>
      <AppImage source={uri ? { uri } : Images.icon_default_square()} resizeMode="cover" style={styles.picture} />
    </CustomTouchableOpacity>
  );
}

interface Props {
  slot: CmsContentSlot;
  fetched: CmsComponent[];
  onPress?: OpenCategory;
}

/** The groups of a category as large tiles. */
export function SubcategoryStrip({ slot, fetched, onPress }: Props) {
  const row = useRef<ScrollView>(null);
  useMouseDrag(row, { axis: 'x' });
  const entries = subcategoriesOf(slot, fetched);
  if (entries.length === 0) return null;
  const openAll = () => {
    const last = entries.findLast(({ categoryCode }) => categoryCode)?.categoryCode;
    if (last) onPress?.(last, true);
  };
  return (
    <View>
      <View style={styles.heading}>
        <CustomText role="heading" style={styles.title}>
          {slot.components?.component?.[0]?.title ?? I18n.translate('categoryLanding_label_subCategory')}
        </CustomText>
        <CustomTouchableOpacity
          {...TestIds.testID(TestIds.brandLandingTextViewAll)}
          role="link"
          hitSlop={10}
          onPress={openAll}
          style={styles.all}
        >
          <CustomText style={styles.allText}>{I18n.translate('category_view_all')}</CustomText>
          <AppImage source={Images.mini_arrow()} style={styles.arrow} />
        </CustomTouchableOpacity>
      </View>
      <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {entries.map((entry, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an entry may be listed twice
          <Tile key={at} entry={entry} onPress={onPress} />
        ))}
      </ScrollView>
      <Divider />
    </View>
  );
}

const { zeplinSize } = Theme;
const { font12, font14 } = Typography.zeplin;
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: zeplinSize(16) },
  title: { flex: 1, fontSize: font14, color: Colors.black },
  all: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(2) },
  allText: { fontSize: font12, color: Colors.purpleBlue },
  arrow: { width: zeplinSize(12), height: zeplinSize(12) },
  tiles: {
    gap: zeplinSize(13),
    paddingHorizontal: zeplinSize(16),
    paddingTop: zeplinSize(13),
    paddingBottom: zeplinSize(18),
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: zeplinSize(155),
    height: zeplinSize(187),
    borderRadius: Spacing.rounded.small,
    backgroundColor: Colors.whiteSeven,
    boxShadow: '0 2px 6px rgba(22, 20, 42, 0.14)',
  },
  name: { paddingHorizontal: zeplinSize(16), fontSize: font14, color: Colors.black },
  picture: { width: zeplinSize(125), height: zeplinSize(125), marginTop: zeplinSize(10) },
});
