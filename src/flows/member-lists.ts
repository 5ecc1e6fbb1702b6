import { delay } from '@/basics/delay';
import { ask } from '@/store/ask';
import { ProductInterestActions } from '@/store/product-interest/actions';
import { WishlistActions } from '@/store/wishlist/actions';

/** The changes that wait for their answer, by list and product. */
const waiting = new Map<string, Promise<unknown>>();

/** In milliseconds: a change that hangs must not keep the member from their list. */
const LONGEST_WAIT = 3000;

/** Hearts and bells stand on many screens: while a product's answer is awaited, none of them sends another request. */
function unlessWaiting(key: string, send: () => Promise<unknown>): Promise<unknown> | undefined {
  if (waiting.has(key)) return undefined;
  const answer = send().finally(() => waiting.delete(key));
  waiting.set(key, answer);
  return answer;
}

/** Puts the product on the member's wish list or takes it off. Gives nothing while an earlier change is on its way. */
export const changeWish = (code: string, isWished: boolean) =>
  unlessWaiting(`wish ${code}`, () =>
    ask((done, failed) =>
      isWished
        ? WishlistActions.addProductToDefaultWishlist(code, done, failed, 'checkIsNotMuti')
        : WishlistActions.deleteProduct(code, done, failed),
    ),
  );

/** The same for the products that the member wants to hear of when they are back in stock. */
export const changeInterest = (code: string, isWanted: boolean) =>
  unlessWaiting(`interest ${code}`, () =>
    ask((done, failed) =>
      isWanted
        ? ProductInterestActions.addProductIntrests(code, 'BACK_IN_STOCK', done, failed)
        : ProductInterestActions.deleteProductIntrests(code, 'BACK_IN_STOCK', done, failed),
    ),
  );

/** Wait for it before you load one of the lists, or it may lack what was pressed just before. */
export async function changesSent(): Promise<void> {
  if (waiting.size > 0) await Promise.race([Promise.allSettled(waiting.values()), delay(LONGEST_WAIT)]);
}
