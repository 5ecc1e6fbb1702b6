import { StyleSheet, View } from 'react-native';
import type { CategoryRecord } from '@/records/catalogue';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { ViewAllLink } from '@/ui/text/SectionHeading';
import { Colors, Spacing, TextStyles, Theme, Typography } from '@/ui/tokens/design-tokens';
import { openCategory } from './open-category';

interface Props {
  main: CategoryRecord;
  group: CategoryRecord;
}

/** A group of a main category: its name, the way to all its products, and its parts with their pictures. */
export function SubCategoryBox({ main, group }: Props) {
  const parts = group.subCategoryList?.length ? group.subCategoryList : [group];
  return (
    <View {...TestIds.testID(TestIds.CategorySubCategory)} style={styles.box}>
      <View style={styles.heading}>
        <CustomText
          {...TestIds.testID(TestIds.CategorySubCategoryTitle)}
          role="heading"
          numberOfLines={2}
          style={styles.title}
        >
          {group.name}
        </CustomText>
        <ViewAllLink
          of={group.name}
          onPress={() => openCategory(main, group)}
          testId={TestIds.CatagorySubCategoryBtnViewAll}
        />
      </View>
      <View style={styles.tiles}>
        {parts.map((part) => (
          <CustomTouchableOpacity
            {...TestIds.testID(TestIds.CatagorySubCategoryItem)}
            key={part.categoryCode}
            role="link"
            onPress={() => openCategory(main, group, part)}
            style={styles.tile}
          >
            <AppImage
              source={part.iconUrl?.includes('http') ? { uri: part.iconUrl } : Images.icon_default_square()}
              resizeMode="contain"
              style={styles.picture}
            />
            <CustomText numberOfLines={2} style={styles.name}>
              {part.name}
            </CustomText>
          </CustomTouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const { font14 } = Typography.zeplin;
const styles = StyleSheet.create({
  box: {
    marginTop: zeplinSize(16),
    paddingVertical: zeplinSize(12),
    paddingHorizontal: zeplinSize(8),
    borderRadius: Spacing.rounded.small,
    backgroundColor: Colors.whiteTwo,
  },
  heading: {
    // Above the tiles: the link's press area overlaps them.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: zeplinSize(8),
    paddingHorizontal: zeplinSize(4),
  },
  title: { flex: 1, fontSize: font14, fontFamily: Typography.fontFamily.medium, color: Colors.black },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: '33.33%', alignItems: 'center', marginTop: zeplinSize(12), paddingHorizontal: zeplinSize(3) },
  picture: { width: zeplinSize(64), height: zeplinSize(64) },
  name: {
    marginTop: zeplinSize(6),
    fontSize: TextStyles.tag.fontSize,
    lineHeight: TextStyles.tag.lineHeight,
    textAlign: 'center',
    color: Colors.black,
  },
});
