import type { PaymentImageEntry, PaymentModeEntry } from '@/records/payment';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { descriptionRuns, iconOfMode, nameOfMode } from '../row-texts';

/** Name, icon and text of a mode's row. */
export function modeLook(mode: PaymentModeEntry, images: PaymentImageEntry[]) {
  const [before, marked, after] = descriptionRuns(mode.description || mode.name);
  const uri = iconOfMode(mode, images);
  return {
    label: nameOfMode(mode),
    icon: uri ? { uri } : Images.icon_default_square(),
    children: (
      <CustomText variant="body">
        {before}
        <CustomText variant="body" color="accent">
          {marked}
        </CustomText>
        {after}
      </CustomText>
    ),
  };
}
