import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

const SHOWN = 8;
const LAST = Number.MAX_SAFE_INTEGER;

/** The first categories of the express shop, and a link to all of them. */
export default function CategoryModule() {
  const categories = useAppSelector((state) => state.category.categoryList);
  if (!categories?.length) return null;
  const first = [...categories]
    .sort((a, b) => (a.expressDeliverySeq ?? LAST) - (b.expressDeliverySeq ?? LAST))
    .slice(0, SHOWN);
  const title = I18n.translate('category_tab_category_text');
  return (
    <View style={styles.module}>
      <SectionHeading title={title}>
        <ViewAllLink
          of={title}
          text={I18n.translate('discover_view_all')}
          onPress={() => NavigationService.push('CategoryPage')}
        />
      </SectionHeading>
      <View style={styles.grid}>
        {first.map((category) => (
          <CustomTouchableOpacity
            key={category.categoryCode}
            role="link"
            customHitSlop={{ top: -10 }}
            onPress={() => NavigationService.navigate('CategoryDetailLandingPage', { selectedCategory: category })}
            style={styles.cell}
          >
            <AppImage source={{ uri: category.selectedIconUrl }} resizeMode="contain" style={styles.icon} />
            <CustomText numberOfLines={2} style={styles.name}>
              {category.name}
            </CustomText>
          </CustomTouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const { font12 } = Typography.zeplin;
const styles = StyleSheet.create({
  module: { marginLeft: zeplinSize(32), marginRight: zeplinSize(23), paddingVertical: zeplinSize(12) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: zeplinSize(12), rowGap: zeplinSize(12) },
  cell: { width: '25%', paddingHorizontal: zeplinSize(3), alignItems: 'center' },
  icon: { width: zeplinSize(57), height: zeplinSize(57) },
  name: { marginTop: zeplinSize(4), fontSize: font12, textAlign: 'center', color: Colors.black },
});
