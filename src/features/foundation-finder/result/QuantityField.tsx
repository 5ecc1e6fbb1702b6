/*
 * Turns a number stepper into bag requests for one shade. Changes are handed to inTurn; each sends
 * a request, reloads the bag after a done outcome, and lets showOutcome decide whether it stands.
 * The stepper shows the store's quantity, except after an accepted change whose reload failed:
 * then the accepted quantity stands in until the store's count changes or a reload succeeds.
 */
import { useEffect, useRef, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { reportAddedToBag } from '@/analytics/bag-additions';
import { firstReason } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { type BagOutcome, BagRequests, lineInBag } from '@/features/product-lists';
import { showLocalRefusal } from '@/flows/show-failure';
import type { FoundationFinderMatch } from '@/records/foundation-finder';
import { currentStore } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { NumberStep } from '@/ui/inputs/NumberStep';
import { reportMemberEvent } from '../analytics';
import { variantCodeOf } from './result-helper';

const showNotAdded = (message?: string) =>
  Dialogs.showLocalWithTitle('modiface_error', 'general_default_error_message', message ? { message } : {});

/**
 * Explains why the bag does not contain the requested quantity, and returns whether it does. A lack of stock may be an
 * error or a status.
 */
function showOutcome(outcome: BagOutcome): boolean {
  // A done outcome can still carry a status that refuses the quantity, so status and error are
  // both examined.
  const { statusCode } = (outcome.kind === 'done' && outcome.result) || {};
  const error = outcome.kind === 'done' ? undefined : outcome.error;
  // Comes first, so that a refusal already shown there does not get a second message.
  if (showLocalRefusal(error)) return false;
  if (statusCode === 'noStock' || firstReason(error)?.type === 'InsufficientStockError') {
    showNotAdded(MessageCatalogue.getMessage('addToBag.outOfStock.message'));
  } else if (statusCode === 'maxOrderQuantityExceeded') {
    Toast.show(I18n.translate('orderHistory_detail_label_max_quantity_reached'));
  } else if (outcome.kind === 'unconfirmed') showNotAdded(I18n.translate('general_message_unconfirmed'));
  else if (outcome.kind === 'refused') showNotAdded();
  else return true;
  return false;
}

/** Adds a shade to the bag, and shows its quantity there. */
export function QuantityField({ product }: { product: FoundationFinderMatch }) {
  const code = variantCodeOf(product);
  const held = useAppSelector((state) => lineInBag(state, { code })?.quantity ?? 0);
  /** A quantity that the bag has accepted, while the bag could not be reloaded. */
  const [accepted, setAccepted] = useState<number>();
  // A ref, because change must read the latest value at once and nothing drawn depends on it.
  const isStale = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the bag's own count has arrived
  useEffect(() => setAccepted(undefined), [held]);

  async function reload(): Promise<boolean> {
    isStale.current = !(await BagRequests.reload());
    if (!isStale.current) setAccepted(undefined);
    return !isStale.current;
  }

  async function change(quantity: number): Promise<boolean> {
    // The stored bag decides which request is sent, so a bag that could not be reloaded is fetched
    // again first. If that fails too, the change is given up before any request.
    if (isStale.current && !(await reload())) return showOutcome({ kind: 'refused', error: undefined });
    // Read from the store now and not from held, since the reload above may have altered the bag
    // after the last render.
    const line = lineInBag(currentStore.state(), { code });
    const before = line?.quantity ?? 0;
    if (quantity > before) reportMemberEvent('ADDTOCART');
    const outcome = await (line ? BagRequests.set(line, quantity) : BagRequests.raise({ code }, quantity));
    if (outcome.kind === 'done') {
      // The quantity in the result wins over the requested one. With 2 in the bag, 5 requested and
      // 4 returned, 4 - 2 = 2 is reported; with none returned, 5 - 2 = 3.
      const { quantity: now = quantity } = outcome.result ?? {};
      reportAddedToBag({ item: { productId: code, productName: product.title }, quantity: now - before });
    }
    // Runs before the outcome is judged, so even a done request with a refusing status brings back
    // the bag's real count.
    const isLoaded = outcome.kind === 'done' && (await reload());
    if (!showOutcome(outcome)) return false;
    if (!isLoaded) setAccepted(quantity);
    return true;
  }

  return (
    <NumberStep
      code={code}
      defaultValue={accepted ?? held}
      productData={{ name: product.color_code ?? product.title }}
      onChange={(quantity) => BagRequests.inTurn(() => change(quantity))}
    />
  );
}
