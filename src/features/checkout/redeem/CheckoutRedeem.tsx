import { I18n } from '@/config/language/i18n';
import { ChipGroup } from '@/ui/inputs/Chip';
import { Card } from '@/ui/layout/Card';
import type { ImageSource } from '@/ui/media/image-source';
import { CustomText } from '@/ui/text/CustomText';
import { ModuleHeading } from '../modules/ModuleHeading';
import { AppliedChip } from './AppliedChip';

interface Props {
  icon: ImageSource;
  title: string;
  /** How many the member has beside the applied ones; undefined while that is unknown. */
  available?: number;
  applied: { id: string; label: string; onRemove(): void }[];
  /** What the shopper should know about the applied ones. */
  warning?: string | false;
  onChoose(): void;
}

function hintOf(available: number | undefined): string | undefined {
  if (available === undefined) return undefined;
  return I18n.translate(available ? 'checkout_main_label_available' : 'checkout_main_label_noneAvailable', {
    R1: available,
  });
}

/** Opens a page to choose the member's vouchers or the like, and shows those on the cart. */
export const CheckoutRedeem = ({ icon, title, available, applied, warning, onChoose }: Props) => (
  <Card>
    <ModuleHeading
      icon={icon}
      title={title}
      text={available || applied.length === 0 ? hintOf(available) : undefined}
      onPress={onChoose}
      trailing={
        available !== 0 && (
          <CustomText variant="captionStrong" color="accent">
            {I18n.translate('checkout_main_button_redeem')}
          </CustomText>
        )
      }
    />
    {applied.length > 0 && (
      <ChipGroup>
        {applied.map(({ id, ...chip }) => (
          <AppliedChip key={id} {...chip} />
        ))}
      </ChipGroup>
    )}
    {!!warning && (
      <CustomText variant="caption" color="error">
        {warning}
      </CustomText>
    )}
  </Card>
);
