import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { CmsComponent } from '@/records/cms';
import { splitIds } from '@/rules/content/landing-component-ids';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Divider } from '@/ui/layout/Divider';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { BannerStyles } from '../banner-styles';

type OpenCategory = (categoryCode: string, viewAll?: boolean) => void;

/** The loaded sub-categories that match the list's partial uids, case-insensitively. */
function subcategoriesOf(list: CmsComponent | undefined, fetched: CmsComponent[]): CmsComponent[] {
  const ids = splitIds(list?.subcategories).filter(Boolean);
  return ids.flatMap((id) => fetched.filter(({ uid }) => uid?.toLowerCase().includes(id.toLowerCase())));
}

function Tile({ entry, onPress }: { entry: CmsComponent; onPress?: OpenCategory }) {
  const uri = cmsImageAddress(entry.image?.url);
  return (
    <CustomTouchableOpacity
      role="link"
      onPress={() => entry.categoryCode && onPress?.(entry.categoryCode)}
      style={[BannerStyles.styles.baseShadow, styles.tile]}
    >
      <CustomText numberOfLines={1} style={styles.name}>
        {entry.categoryName}
      </CustomText>
      <AppImage source={uri ? { uri } : Images.icon_default_square()} resizeMode="cover" style={styles.picture} />
    </CustomTouchableOpacity>
  );
}

interface Props {
  /** The heading of the groups. */
  list?: CmsComponent;
  fetched: CmsComponent[];
  onPress?: OpenCategory;
}

/** The groups of a category as large tiles. */
export function SubcategoryStrip({ list, fetched, onPress }: Props) {
  const entries = subcategoriesOf(list, fetched);
  if (entries.length === 0) return null;
  const title = list?.title ?? I18n.translate('categoryLanding_label_subCategory');
  const openAll = () => {
    const last = entries.findLast(({ categoryCode }) => categoryCode)?.categoryCode;
    if (last) onPress?.(last, true);
  };
  return (
    <View>
      <SectionHeading title={title} style={BannerStyles.styles.baseMargin}>
        <ViewAllLink of={title} onPress={openAll} testId={TestIds.brandLandingTextViewAll} />
      </SectionHeading>
      <SideScroll contentContainerStyle={styles.tiles}>
        {entries.map((entry, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an entry may be listed twice
          <Tile key={at} entry={entry} onPress={onPress} />
        ))}
      </SideScroll>
      <Divider />
    </View>
  );
}

const { zeplinSize } = Theme;
const { font14 } = Typography.zeplin;
const styles = StyleSheet.create({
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
  },
  name: { paddingHorizontal: zeplinSize(16), fontSize: font14, color: Colors.black },
  picture: { width: zeplinSize(125), height: zeplinSize(125), marginTop: zeplinSize(10) },
});
