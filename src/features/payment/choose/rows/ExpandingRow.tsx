import { type ReactNode, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { Images } from '@/ui/pictures/images';
import { isBlocked } from '../selection';
import type { ModeProps } from '../types';
import { modeLook } from './mode-look';
import { PaymentRow, RowMark } from './PaymentRow';

/** A mode whose options are below it. It is initially expanded when one of them is chosen. */
export function ExpandingRow({ mode, sheet, children }: ModeProps & { children: ReactNode }) {
  const [isExpanded, setExpanded] = useState(sheet.selection.selectedPaymentMode?.code === mode.code);
  const isOff = isBlocked(mode, sheet);
  return (
    <>
      <PaymentRow
        {...modeLook(mode, sheet.images)}
        aria-expanded={isExpanded}
        isFaded={isOff}
        disabled={isOff && !sheet.isPayAndPick}
        onPress={() =>
          isOff ? Dialogs.showLocal('checkout_paymentMethod_payAndPickAtStore_errorMsg') : setExpanded(!isExpanded)
        }
        trailing={<RowMark source={isExpanded ? Images.icon_arrow_up() : Images.icon_arrow_down()} />}
      />
      {isExpanded && children}
    </>
  );
}
