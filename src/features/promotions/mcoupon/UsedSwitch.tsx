import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Chip, ChipGroup } from '@/ui/inputs/Chip';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';

const choices = [
  { value: false, title: 'promotion_mcoupon_tabButton_unused' },
  { value: true, title: 'promotion_mcoupon_tabButton_used' },
];

/** Switches between usable and used coupons. */
export const UsedSwitch = ({ isUsed, onChange }: { isUsed: boolean; onChange: (isUsed: boolean) => void }) => (
  <ChipGroup role="radiogroup" style={styles.row}>
    {choices.map(({ value, title }) => (
      <Chip
        key={title}
        role="radio"
        label={I18n.translate(title)}
        isSelected={value === isUsed}
        onPress={() => onChange(value)}
        style={styles.choice}
      />
    ))}
  </ChipGroup>
);

const styles = StyleSheet.create({
  row: { width: Theme.zeplinSize(280), alignSelf: 'center', paddingVertical: Spacing.small },
  choice: { flex: 1 },
});
