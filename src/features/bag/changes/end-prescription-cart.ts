import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { firstReason } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { CartWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { currentStore, dispatch } from '@/store/current-store';
import { underOverlay } from '@/store/under-overlay';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';

const endings = {
  expired: { CancelReason: 'Customer does not checkout', eventAction: 'cart_expired' },
  cleared: { CancelReason: 'Customer does not checkout', eventAction: 'cart_clear' },
  outOfStock: { CancelReason: 'Out of stock on basket page', eventAction: 'cart_outofstock' },
};

/** Prescriptions that are being ended. Two bag screens may be mounted, and each has a countdown. */
const underWay = new Set<string>();

function showRefusal(error: unknown): void {
  const code = firstReason(error)?.msgCode;
  const general = `${I18n.translate('general_default_error_message')} (${code})`;
  Dialogs.showApiError(code && (MessageCatalogue.getMessage(code) || general));
}

/** Cancels the doctor's order and removes its medicine from the bag. Returns whether the bag no longer contains it. */
export function endPrescriptionCart(cart: CartWsDTO, why: keyof typeof endings): Promise<boolean> {
  const end = () => cancelAndRemove(cart, why);
  // Time runs out wherever the shopper is.
  return why === 'expired' ? end() : underOverlay(end);
}

async function cancelAndRemove(cart: CartWsDTO, why: keyof typeof endings): Promise<boolean> {
  const { eprescriptionCode: PrescriptionCode, code: cartId } = cart;
  if (!PrescriptionCode || underWay.has(PrescriptionCode)) return false;
  underWay.add(PrescriptionCode);
  const { CancelReason, eventAction } = endings[why];
  const baseSiteId = currentStore.region();
  const order = { SessionId: currentStore.state()?.vaz2uz.sessionId, PrescriptionCode, CancelReason };

  const cancelling = ask((done, failed) => Vaz2uzActions.cancelDoctorOrder(order, done, failed));
  dispatch(Vaz2uzActions.deleteCmsSchedulePush({ baseSiteId }));
  FaEventLog.sendFAEventLog(`vaz2uz_${eventAction}`, { eventCategory: 'Checkout', eventAction });
  try {
    // The medicine is removed even when the partner cannot be reached.
    await cancelling.catch(() => undefined);
    await ask((done, failed) => Vaz2uzActions.removeHybrisPrescriptionCart({ baseSiteId, cartId }, done, failed));
    dispatch(Vaz2uzActions.setAppCartCountDown({ timeSpan: 0 }));
    if (why !== 'outOfStock') Dialogs.showLocal('vaz2uz_cart_invalid');
    return true;
  } catch (error) {
    showRefusal(error);
    return false;
  } finally {
    underWay.delete(PrescriptionCode);
    dispatch(CartActions.setNeedReloadMyBag(true));
  }
}
