import { I18n } from '@/config/language/i18n';
import type { AppliedVoucherDetail } from '@/records/cart';
import { Chip, ChipGroup } from '@/ui/inputs/Chip';

interface Props {
  codes: AppliedVoucherDetail[];
  labelOf: (code: AppliedVoucherDetail) => string | undefined;
  onRemove: (code: AppliedVoucherDetail) => void;
}

/** Codes or coupons on the cart; a press removes one. */
export const AppliedCodes = ({ codes, labelOf, onRemove }: Props) => (
  <ChipGroup>
    {codes.map((code) => {
      const name = labelOf(code) || code.voucherCode || '';
      return (
        <Chip
          key={code.voucherCode}
          label={name}
          aria-label={I18n.translate('mybag_promotioncentre_button_remove', { name })}
          isSelected
          isRemovable
          onPress={() => onRemove(code)}
        />
      );
    })}
  </ChipGroup>
);
