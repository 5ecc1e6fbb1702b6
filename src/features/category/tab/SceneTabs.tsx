import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';

interface Props {
  titles: string[];
  selected: number;
  onSelect: (index: number) => void;
  isExpress: boolean;
}

/** The tabs of the two scenes: the selected one merges with the page below it. */
export const SceneTabs = ({ titles, selected, onSelect, isExpress }: Props) => (
  <View role="tablist" style={styles.tabs}>
    {titles.map((title, index) => {
      const isSelected = index === selected;
      return (
        <CustomTouchableOpacity
          {...TestIds.testID(TestIds.btnCategoryBrandTab)}
          key={title}
          role="tab"
          aria-selected={isSelected}
          onPress={() => onSelect(index)}
          style={[
            styles.tab,
            isSelected && styles.selected,
            isSelected && (index === 0 ? styles.curvedEnd : styles.curvedStart),
          ]}
        >
          <CustomText style={[styles.title, isExpress && styles.expressTitle, isSelected && styles.selectedTitle]}>
            {title}
          </CustomText>
        </CustomTouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', height: Theme.zeplinSize(48) },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: Colors.whiteSeven },
  curvedEnd: { borderTopEndRadius: Spacing.rounded.base },
  curvedStart: { borderTopStartRadius: Spacing.rounded.base },
  title: { fontSize: Typography.zeplin.font15, color: Colors.whiteSeven50 },
  expressTitle: { color: Colors.warmGrey },
  selectedTitle: { color: Colors.black, fontFamily: Typography.fontFamily.medium },
});
