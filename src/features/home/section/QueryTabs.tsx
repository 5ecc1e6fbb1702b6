import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomText } from '@/ui/CustomText';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Colors, Theme, Typography } from '@/ui/design-tokens';

const shorten = (title: string) => (title.length > 35 ? `${title.slice(0, 32)}...` : title);

/** The searches that the product list at the end of the home offers. */
export function QueryTabs({
  titles,
  selected,
  onSelect,
}: {
  titles: string[];
  selected: number;
  onSelect: (index: number) => void;
}) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      role="tablist"
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {titles.map((title, index) => {
        const isSelected = index === selected;
        return (
          <CustomTouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: the tabs keep their places
            key={index}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(index)}
            style={styles.tab}
          >
            <CustomText numberOfLines={1} ellipsizeMode="head" style={[styles.title, isSelected && styles.selected]}>
              {shorten(title)}
            </CustomText>
            <View style={[styles.bar, isSelected && styles.selectedBar]} />
          </CustomTouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: Colors.white },
  row: { paddingHorizontal: zeplinSize(10) },
  tab: { height: zeplinSize(44), paddingHorizontal: zeplinSize(10), justifyContent: 'center', alignItems: 'center' },
  title: { fontSize: Typography.zeplin.font16, color: Colors.textGrey },
  selected: { fontFamily: Typography.fontFamily.bold, color: Colors.tab.selected },
  bar: { position: 'absolute', bottom: 0, width: zeplinSize(24), height: 3, borderRadius: 2 },
  selectedBar: { backgroundColor: Colors.secondary_100 },
});
