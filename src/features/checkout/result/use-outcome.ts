import { useEffect, useState } from 'react';
import { UxcamControl } from '@/analytics/uxcam-control';
import { UxcamEventName } from '@/analytics/uxcam-event-name';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { InAppReview } from '@/flows/in-app-review';
import { currentStore } from '@/store/current-store';
import { useRetryOnReconnect } from '@/ui/states/use-retry-on-reconnect';
import { clearAttribution } from '../order/attribution';
import type { CheckoutThankyouParams } from '../routes';
import { reloadAfterPurchase, reportPurchase } from './after-purchase';
import { findOutcome, type Outcome, outcomeFromRoute } from './find-outcome';

/** Whatever the payment's outcome. */
function endCheckout(hasFailed: boolean): void {
  UxcamControl.setScreenTag(hasFailed ? UxcamEventName.UNSUCCESSFUL_PAYMENT : UxcamEventName.ORDER_CONFIRMATION);
  // Before the next step, which clears the payment method.
  if (hasFailed) UxcamEvents.paymentFailEvent(currentStore.state()?.uxcam.paymentMethod);
  UxcamControl.paymentProcess(false, '');
  InAppReview.showInAppReview();
  // A partner's link counts for one order, paid or not.
  clearAttribution();
}

/** The payment's outcome; undefined until it is known. */
export function useOutcome(params: CheckoutThankyouParams): { outcome?: Outcome; askAgain(): void } {
  const [outcome, setOutcome] = useState(() => outcomeFromRoute(params));

  useEffect(() => {
    if (!params.isPending) endCheckout(outcomeFromRoute(params) !== undefined);
  }, [params]);

  useEffect(() => {
    if (outcome || params.isPending) return undefined;
    let isWanted = true;
    findOutcome(params, () => isWanted).then((found) => {
      if (isWanted) setOutcome(found);
      if (found.kind === 'paid') {
        // The reports name the bag that was ordered, which the reload replaces.
        reportPurchase(found.order).finally(() => reloadAfterPurchase(found.order));
      } else if (found.kind === 'paidUnseen') reloadAfterPurchase({ code: found.orderNumber });
    });
    return () => {
      isWanted = false;
    };
  }, [params, outcome]);

  const askAgain = () => setOutcome(undefined);
  const isIncomplete = outcome?.kind === 'paidUnseen' || outcome?.kind === 'unconfirmed';
  useRetryOnReconnect(isIncomplete ? askAgain : undefined);
  return { outcome, askAgain };
}
