import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import type { CartModification } from '@/records/cart';
import { showOutOfStock, showRefusal } from './bag-messages';
import { type BagOutcome, BagRequests } from './bag-requests';

/**
 * Tells the shopper what the bag has refused, and reloads it. Resolves with whether it has made all of the change, and
 * was reloaded: a further change counts from its number. `onChanged` runs if it has made any of it.
 */
export async function settleBagChange(
  outcome: BagOutcome,
  onChanged?: (answer: CartModification) => void,
): Promise<boolean> {
  if (outcome.kind !== 'done') {
    showRefusal(outcome.error);
    return false;
  }
  const answer = outcome.result ?? {};
  const isOut = answer.statusCode === 'noStock';
  const isLimited = answer.statusCode === 'maxOrderQuantityExceeded';
  if (isOut) showOutOfStock();
  else onChanged?.(answer);
  if (isLimited) Toast.show(I18n.translate('orderHistory_detail_label_max_quantity_reached'));
  const isLoaded = await BagRequests.reload();
  return isLoaded && !isOut && !isLimited;
}
