import { asList } from '@/basics/as-list';
import { reloadProfile } from '@/flows/member-profile';
import type { Receipt } from '@/records/purchases';
import { ask } from '@/store/ask';
import { DigitalReceiptActions } from '@/store/digital-receipt/actions';
import type { Paged } from '@/ui/states/use-pages';

export interface ReceiptPages extends Paged {
  receipts: Receipt[];
}

/** Pages count from 1. The backend does not say how many there are: an empty one ends the list. */
export async function loadReceiptPage({ receipts, nextPage: currentPage = 1 }: ReceiptPages): Promise<ReceiptPages> {
  const page = await ask((done, failed) => DigitalReceiptActions.getDigitalReceiptList({ currentPage }, done, failed));
  const added = asList(page?.DRInfos);
  return { receipts: [...receipts, ...added], nextPage: added.length > 0 ? currentPage + 1 : undefined };
}

/** The choice is saved even if the profile cannot be reloaded afterwards. */
export async function optIn(): Promise<void> {
  const body = { preferencesInformation: { digitalReceiptFlag: true } };
  await ask((done, failed) => DigitalReceiptActions.patchDigitalReceiptFlag(body, done, failed));
  await reloadProfile().catch(() => undefined);
}
