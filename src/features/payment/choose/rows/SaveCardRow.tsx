import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { isBlocked, isChosen } from '../selection';
import type { RowPress, Sheet } from '../types';
import { RowDetails } from './PaymentRow';

/** Below the row of a new card, for as long as that row is selected. */
export function SaveCardRow({ press, sheet }: { press: RowPress; sheet: Sheet }) {
  const isOffered =
    BuConfigFlags.showSavedCard() &&
    (BuConfigFlags.getSaveCardBtnPaymentCodeList() ?? sheet.cardModeCodes).includes(press.mode.code ?? '') &&
    !sheet.hasProgrammeOffer;
  if (!(isOffered || press.enrolled) || !isChosen(sheet.selection, press) || isBlocked(press.mode, sheet)) return null;
  return (
    <RowDetails>
      <Checkbox
        label={I18n.translate('checkout_paymentMethods_label_saveCreditCard')}
        isChecked={Boolean(sheet.selection.saveToken)}
        onChange={sheet.setSaveToken}
      />
    </RowDetails>
  );
}
