import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/ui/CustomText';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Typography } from '@/ui/design-tokens';
import { TestIds } from '@/ui/test-ids';
import { FilterButtonStyles } from './filter-styles';
import { itemCountText } from './item-count';

interface Props {
  reset: string;
  apply: string;
  /** How many products there will be. */
  count?: number;
  onReset: () => void;
  onApply: () => void;
}

const { btnArea, btnText, btnRest, btnRestText, btnSure, btnSureText } = FilterButtonStyles;

/** The foot of a filter panel. */
export const FilterButtons = ({ reset, apply, count, onReset, onApply }: Props) => (
  <View style={styles.row}>
    <CustomTouchableOpacity testID={TestIds.plpBtnFilterReset} onPress={onReset} style={[btnArea, btnRest]}>
      <CustomText style={[btnText, btnRestText]}>{reset}</CustomText>
    </CustomTouchableOpacity>
    <CustomTouchableOpacity testID={TestIds.plpBtnFilterApply} onPress={onApply} style={[btnArea, btnSure]}>
      <CustomText style={[btnText, btnSureText]}>{apply}</CustomText>
      {count !== undefined && <CustomText style={[btnSureText, styles.count]}>{itemCountText(count)}</CustomText>}
    </CustomTouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: '#FFFFFF' },
  count: { fontSize: Typography.zeplin.font12 },
});
