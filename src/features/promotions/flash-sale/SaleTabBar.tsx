import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { useSaleClock } from '@/features/product-lists';
import { FlashSaleUtils } from '@/rules/product/flash-sale-utils';
import type { FlashSaleSession } from '@/store/flash-sale/slice';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

function SaleTab({ sale, isSelected, onPress }: { sale: FlashSaleSession; isSelected: boolean; onPress: () => void }) {
  useSaleClock(sale);
  const time = FlashSaleUtils.getTime(sale);
  const title = FlashSaleUtils.getTitle(sale) || I18n.translate('flashsale_tab_ended');
  const color = isSelected ? 'textOnDark' : 'textSecondary';
  return (
    <CustomTouchableOpacity
      role="tab"
      aria-label={`${time}, ${title}`}
      aria-selected={isSelected}
      onPress={onPress}
      style={[styles.tab, isSelected && styles.selected]}
    >
      <CustomText variant="heading" color={color}>
        {time}
      </CustomText>
      <CustomText variant="caption" color={color} numberOfLines={1}>
        {title}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

interface Props {
  sales: FlashSaleSession[];
  selected: number;
  onSelect: (index: number) => void;
}

/** The sales by their hour and day. */
export const SaleTabBar = ({ sales, selected, onSelect }: Props) => (
  <View role="tablist" style={styles.bar}>
    {sales.map((sale, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two sales may begin together
      <SaleTab key={index} sale={sale} isSelected={index === selected} onPress={() => onSelect(index)} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: Palette.surface },
  tab: { flex: 1, alignItems: 'center', paddingVertical: Spacing.smaller, paddingHorizontal: Spacing.smallest },
  selected: { backgroundColor: Palette.price },
});
