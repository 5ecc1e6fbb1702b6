import type { CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import { lineAllows } from '@/rules/kinds';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { storeState } from '@/store/current-store';
import { LocalStorage } from '@/store/local-storage';

type Units = Partial<Record<string, number>>;

const unitsOf = ({ entries = [] }: CartWsDTO): Units => {
  const units: Units = {};
  for (const entry of entries) {
    const code = entry.product?.code;
    if (code && lineAllows(entry, 'changeQuantity')) units[code] = (units[code] ?? 0) + (entry.quantity ?? 0);
  }
  return units;
};

/**
 * What the standard bag still lacks of the express bag's products. `before` is what it held of its own before the first
 * add: whatever it holds beyond that came from the express bag. Also returns `before` for the next time.
 */
export function missingFromBag(express: Units, standard: Units, before: Units): { missing: Units; before: Units } {
  const missing: Units = {};
  const own: Units = {};
  for (const [code, wanted = 0] of Object.entries(express)) {
    const held = standard[code] ?? 0;
    const added = Math.min(wanted, Math.max(0, held - (before[code] ?? 0)));
    own[code] = held - added;
    if (wanted > added) missing[code] = wanted - added;
  }
  return { missing, before: own };
}

const BEFORE_ADD = 'STANDARD_BAG_BEFORE_ADD';

interface BeforeAdd {
  expressCode?: string;
  units: Units;
  startedAt: number;
}

async function earlierAdd(expressCode: string | undefined): Promise<BeforeAdd | null> {
  const stored: BeforeAdd | null = JSON.parse((await LocalStorage.getItem(BEFORE_ADD)) || 'null');
  return stored?.expressCode === expressCode ? stored : null;
}

/** Bags keep their codes when they are paid for: what the next ones hold has nothing to do with an earlier add. */
export const forgetEarlierAdd = (): Promise<void> => LocalStorage.saveItem(BEFORE_ADD, '');

/**
 * Adds the express bag's products to the standard bag. They stay in the express bag, so a second press adds only what
 * is new since: also when the answer to the first was lost, or the app was closed.
 */
export async function addToStandardBag(): Promise<void> {
  const { code: expressCode } = CartSelectors.getCartResponse(storeState());
  const earlier = await earlierAdd(expressCode);
  if (earlier) {
    await ask((onSuccess, onFail) => CartActions.getAllCarts({ skipSetDeliveryMode: true, onSuccess, onFail }));
  }

  const express = unitsOf(CartSelectors.getCartResponse(storeState()));
  const standardBag = CartSelectors.getStandardCartResponse(storeState());
  const standard = unitsOf(standardBag);
  const { missing, before } = missingFromBag(express, standard, earlier?.units ?? standard);
  if (earlier && Object.keys(missing).length === 0) return;
  const startedAt = earlier?.startedAt ?? Date.now();
  const add: BeforeAdd = { expressCode, units: before, startedAt };
  // Stored before the request: its answer may be lost.
  await LocalStorage.saveItem(BEFORE_ADD, JSON.stringify(add));

  const cartId = standardBag.code ?? '';
  if (!earlier || JSON.stringify(missing) === JSON.stringify(express)) {
    const payload = { fromCartId: cartId, skipCheckStock: true, startedAt };
    await ask((done, failed) => CartActions.batchAddCartEntriesFromCart(payload, done, failed));
  } else {
    const orderEntries = Object.entries(missing).map(
      ([code, quantity]): OrderEntryWsDTO => ({ product: { code }, quantity }),
    );
    await ask((done, failed) => CartActions.updateProductsQuantity({ cartId, orderEntries }, done, failed));
  }
}
