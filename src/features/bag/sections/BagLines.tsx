import { Fragment, useMemo } from 'react';
import { isEPrescriptionCart } from '@/rules/bag/cart-kinds';
import { lineActionsFor } from '../changes/line-actions';
import type { BlockProps } from '../scene/types';
import { DeliveryProductsListModule } from './DeliveryProductsListModule';
import { ErrorSection } from './ErrorSection';
import { PrescriptionBand } from './PrescriptionBand';
import { PrescriptionCountdown } from './PrescriptionCountdown';

/** The lines of a section that render with the first screenful. They fill it, beside the delivery above them. */
export const FIRST_LINES = 3;

/** What is in the bag, section by section. */
export function BagLines({ bag: { cart, sections, isComplete, actions: bagActions } }: BlockProps) {
  const target = useMemo(
    () => ({ cartCode: cart.code, reload: () => bagActions.reloadMyBagMain() }),
    [cart.code, bagActions],
  );
  const actions = useMemo(() => lineActionsFor(target), [target]);
  const shared = { cart, actions, limit: isComplete ? undefined : FIRST_LINES };
  const canBeOrdered = sections.some(({ errorCode }) => !errorCode);
  return (
    // Both bags may contain the same product; the key keeps a number that was typed in one out of the other.
    <Fragment key={cart.code}>
      {canBeOrdered && isEPrescriptionCart(cart) && <PrescriptionCountdown key={cart.eprescriptionCode} cart={cart} />}
      {canBeOrdered && <PrescriptionBand cart={cart} />}
      {sections.map((section) =>
        section.errorCode ? (
          <ErrorSection key={section.key} section={section} target={target} {...shared} />
        ) : (
          <DeliveryProductsListModule key={section.key} section={section} {...shared} />
        ),
      )}
    </Fragment>
  );
}
