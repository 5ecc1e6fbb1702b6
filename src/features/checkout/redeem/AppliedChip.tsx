import { I18n } from '@/config/language/i18n';
import { Chip } from '@/ui/inputs/Chip';

/** Something that pays a part of the order. A press removes it. */
export const AppliedChip = ({ label, onRemove }: { label: string; onRemove(): void }) => (
  <Chip
    isRemovable
    isSelected
    label={label}
    aria-label={I18n.translate('checkout_main_button_removeRedemption', { R1: label })}
    onPress={onRemove}
  />
);
