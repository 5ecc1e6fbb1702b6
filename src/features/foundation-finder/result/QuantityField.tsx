import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { BagRequests, firstError, lineInBag } from '@/features/product-lists';
import type { FoundationFinderMatch } from '@/records/foundation-finder';
import { currentStore } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { NumberStep } from '@/ui/inputs/NumberStep';
import { reportDeed } from '../analytics';
import { variantCodeOf } from './result-helper';

function tellFailure(error: unknown): void {
  const isSoldOut = firstError(error)?.type === 'InsufficientStockError';
  const reason = isSoldOut && MessageCatalogue.getMessage('addToBag.outOfStock.message');
  Dialogs.showLocalWithTitle('modiface_error', 'general_default_error_message', reason ? { message: reason } : {});
}

/** The line is looked up at each change: its number shifts when another line goes. */
async function changeQuantity(code: string, quantity: number): Promise<boolean> {
  const line = lineInBag(currentStore.state(), { code });
  if (quantity > (line?.quantity ?? 0)) reportDeed('ADDTOCART');
  const { isDone, error } = await (line?.entryNumber === undefined
    ? BagRequests.add({ code }, quantity)
    : BagRequests.lower(line.entryNumber, quantity));
  if (!isDone) {
    tellFailure(error);
    return false;
  }
  await BagRequests.reload();
  if (!line) Toast.show(I18n.translate('pdp_alertMessage_ItemAdded'));
  return true;
}

/** Puts a shade into the bag, and shows how many of it the bag holds. */
export function QuantityField({ product }: { product: FoundationFinderMatch }) {
  const code = variantCodeOf(product);
  const held = useAppSelector((state) => lineInBag(state, { code })?.quantity ?? 0);
  return (
    <NumberStep
      code={code}
      defaultValue={held}
      productData={{ name: product.color_code ?? product.title }}
      onChange={(quantity) => BagRequests.inTurn(() => changeQuantity(code, quantity))}
    />
  );
}
