import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { SearchFacetValue } from '@/records/product';
import { Chip, ChipGroup } from '@/ui/inputs/Chip';
import { Colors, Theme } from '@/ui/tokens/design-tokens';
import type { ChosenValue } from './chosen-values';

/** The current choices, at the top of the panel; a tap removes one. */
export function ChosenValues({
  chosen,
  onRemove,
}: {
  chosen: ChosenValue[];
  onRemove: (value: SearchFacetValue) => void;
}) {
  if (chosen.length === 0) return null;
  return (
    <ChipGroup style={styles.row}>
      {chosen.map(({ label, value }) => (
        <Chip
          key={value.query?.query?.value}
          aria-label={I18n.translate('plp_filter_remove', { R1: label })}
          onPress={() => onRemove(value)}
          label={label}
          isSelected
          isRemovable
        />
      ))}
    </ChipGroup>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  row: {
    paddingTop: zeplinSize(16),
    paddingHorizontal: zeplinSize(20),
    backgroundColor: Colors.white,
  },
});
