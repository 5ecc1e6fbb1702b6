import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { itemCountText } from '@/rules/product-list/item-count';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Typography } from '@/ui/tokens/design-tokens';
import { FilterButtonStyles, FilterColors } from './filter-styles';

interface Props {
  reset: string;
  apply: string;
  /** How many products there will be. */
  count?: number;
  /** The last choice got no answer. */
  hasFailed?: boolean;
  onReset: () => void;
  onApply: () => void;
}

const { btnArea, btnText, btnRest, btnRestText, btnSure, btnSureText } = FilterButtonStyles;

/** The foot of a filter panel. */
export const FilterButtons = ({ reset, apply, count, hasFailed, onReset, onApply }: Props) => (
  <>
    {hasFailed && (
      <CustomText role="alert" style={styles.failure}>
        {I18n.translate('plp_filter_failed')}
      </CustomText>
    )}
    <View style={styles.row}>
      <CustomTouchableOpacity testID={TestIds.plpBtnFilterReset} onPress={onReset} style={[btnArea, btnRest]}>
        <CustomText style={[btnText, btnRestText]}>{reset}</CustomText>
      </CustomTouchableOpacity>
      <CustomTouchableOpacity testID={TestIds.plpBtnFilterApply} onPress={onApply} style={[btnArea, btnSure]}>
        <CustomText style={[btnText, btnSureText]}>{apply}</CustomText>
        {count !== undefined && <CustomText style={[btnSureText, styles.count]}>{itemCountText(count)}</CustomText>}
      </CustomTouchableOpacity>
    </View>
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: FilterColors.rule },
  failure: {
    padding: Spacing.smaller,
    fontSize: Typography.zeplin.font13,
    textAlign: 'center',
    color: Colors.red,
    backgroundColor: Colors.pink,
  },
  count: { fontSize: Typography.zeplin.font12 },
});
