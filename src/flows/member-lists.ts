import { delay } from '@/basics/delay';
import { ask } from '@/store/ask';
import { ProductInterestActions } from '@/store/product-interest/actions';
import { WishlistActions } from '@/store/wishlist/actions';
import { failureOf } from './show-failure';

/** Changes that are in flight, by list and product. */
const waiting = new Map<string, Promise<unknown>>();

/** In milliseconds: a request that hangs must not keep the member from their list. */
const LONGEST_WAIT = 3000;

/** Hearts and bells are on many screens: while a product's request is in flight, none of them sends another. */
function unlessWaiting(key: string, send: () => Promise<unknown>): Promise<unknown> | undefined {
  if (waiting.has(key)) return undefined;
  const answer = send().finally(() => waiting.delete(key));
  waiting.set(key, answer);
  return answer;
}

/** Adds the product to the member's wish list or removes it. Returns undefined while an earlier change is in flight. */
export const changeWish = (code: string, isWished: boolean) =>
  unlessWaiting(`wish ${code}`, () =>
    ask((done, failed) =>
      isWished
        ? WishlistActions.addProductToDefaultWishlist(code, done, failed, 'checkIsNotMuti')
        : WishlistActions.deleteProduct(code, done, failed),
    ),
  );

/** The same for the products of which the member wants to know when they are back in stock. */
export const changeInterest = (code: string, isWanted: boolean) =>
  unlessWaiting(`interest ${code}`, () =>
    ask((done, failed) =>
      isWanted
        ? ProductInterestActions.addProductIntrests(code, 'BACK_IN_STOCK', done, failed)
        : ProductInterestActions.deleteProductIntrests(code, 'BACK_IN_STOCK', done, failed),
    ),
  );

/** Wait for it before loading one of the lists, or the list may lack the latest change. */
export async function pendingListChangesSent(): Promise<void> {
  if (waiting.size > 0) await Promise.race([Promise.allSettled(waiting.values()), delay(LONGEST_WAIT)]);
}

/** Takes a product off the list that shows it. An earlier change of the product goes first; when it hangs, this fails. */
export async function removeFromList(change: typeof changeWish | typeof changeInterest, code: string): Promise<void> {
  await pendingListChangesSent();
  const answer = change(code, false);
  if (!answer) throw failureOf('general_message_earlierChangeOpen');
  await answer;
}
