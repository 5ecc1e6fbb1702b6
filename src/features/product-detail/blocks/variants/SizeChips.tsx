import { I18n } from '@/config/language/i18n';
import { Chip, ChipGroup } from '@/ui/inputs/Chip';
import type { BlockProps } from '../../page/types';
import { choicesOf } from '../../page/variants';
import { labelOf } from './Swatch';

/** A sold-out size can be selected too, to be notified about it. */
export const SizeChips = ({ page }: BlockProps) => (
  <ChipGroup role="radiogroup" aria-label={I18n.translate('pdp_label_size')}>
    {choicesOf(page).map((choice) => (
      <Chip
        key={choice.code}
        role="radio"
        label={labelOf(choice)}
        isSelected={choice.code === page.variantCode}
        onPress={() => page.actions.chooseVariant(choice.code)}
        style={choice.isSoldOut && { borderStyle: 'dashed' }}
      />
    ))}
  </ChipGroup>
);
