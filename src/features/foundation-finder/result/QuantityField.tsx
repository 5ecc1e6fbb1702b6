import { useEffect, useRef, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { firstReason, isRefusal } from '@/basics/outcome';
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

/** Explains why the bag does not contain the requested quantity. A lack of stock may be an error or a status. */
function showOutcome({ isDone, answer, error }: BagOutcome): boolean {
  if (showLocalRefusal(error)) return false;
  if (answer?.statusCode === 'noStock' || firstReason(error)?.type === 'InsufficientStockError') {
    showNotAdded(MessageCatalogue.getMessage('addToBag.outOfStock.message'));
  } else if (answer?.statusCode === 'maxOrderQuantityExceeded') {
    Toast.show(I18n.translate('orderHistory_detail_label_max_quantity_reached'));
  } else if (error && !isRefusal(error)) showNotAdded(I18n.translate('general_message_unconfirmed'));
  else if (!isDone) showNotAdded();
  else return true;
  return false;
}

/** Adds a shade to the bag, and shows its quantity there. */
export function QuantityField({ product }: { product: FoundationFinderMatch }) {
  const code = variantCodeOf(product);
  const held = useAppSelector((state) => lineInBag(state, { code })?.quantity ?? 0);
  /** A quantity that the bag has accepted, while the bag could not be reloaded. */
  const [accepted, setAccepted] = useState<number>();
  const isStale = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the bag's own count has arrived
  useEffect(() => setAccepted(undefined), [held]);

  async function reload(): Promise<boolean> {
    isStale.current = !(await BagRequests.reload());
    if (!isStale.current) setAccepted(undefined);
    return !isStale.current;
  }

  async function change(quantity: number): Promise<boolean> {
    if (isStale.current && !(await reload())) return showOutcome({ isDone: false });
    // The line is looked up at each change: its number changes when another line is removed.
    const line = lineInBag(currentStore.state(), { code });
    if (quantity > (line?.quantity ?? 0)) reportMemberEvent('ADDTOCART');
    const outcome = await (line?.entryNumber === undefined
      ? BagRequests.add({ code }, quantity)
      : BagRequests.lower(line.entryNumber, quantity));
    const isLoaded = outcome.isDone && (await reload());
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
