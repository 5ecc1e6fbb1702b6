import { Toast } from '@/alerts/toast';
import { marketFacts } from '@/config/market-facts';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { ProductWsDTO } from '@/records/product';
import { WishlistHelper } from '@/rules/product-list/wishlist-helper';
import { PdpActions } from '@/store/pdp/actions';
import type { FieldsOf } from '@/store/request-types';
import { UserSelectors } from '@/store/user-selectors';
import { WishlistActions } from '@/store/wishlist/actions';
import type { WishlistRecord } from '@/store/wishlist/slice';
import { defineCalls, send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, putOutcome, type Steps, stepIf } from '../engine/steps';

const { setWishlistPersonalized, delWishlistPersonalized } = PdpActions;

/** The codes that a request is about. */
const codes = ({ request }: Run<{ productCode?: string | string[] }>): string[] => [request.productCode ?? []].flat();

type Addition = FieldsOf<typeof WishlistActions.addProductToDefaultWishlist>;

const hasOneList = ({ market }: Run) => Boolean(marketFacts(market).wishListName);

export const ProductWishlistSaga = defineCalls(WishlistActions, {
  getDefaultWishlist: {
    isRead: true,
    steps: loadWishList,
    success: [callback('getDefaultWishlistSuccess', 'body')],
    failure: [
      dispatch(WishlistActions.getDefaultWishlistFailure, 'wrappedError'),
      callback('getDefaultWishlistFailure', 'rawError'),
    ],
  },
  // The hearts of all pages change at once, and are reverted when the backend refuses.
  deleteProduct: {
    afterLoss: { sendAgain: 'What is off the list stays off.', isDone: (_, run) => isUnwished(run, codes(run)) },
    before: [dispatch(delWishlistPersonalized, codes)],
    *steps(run): Steps<Reply> {
      const path = { productCode: run.request.productCode, wishlistCode: yield* wishListCode(run) };
      return yield* send(run, { record: ApiEndpoints.deleteProductApi, path, data: {} });
    },
    // Dispatched again, for lists that were requested between the press and the answer.
    success: [dispatch(delWishlistPersonalized, codes), callback('isSuccess')],
    failure: [
      dispatch(setWishlistPersonalized, codes),
      dispatch(WishlistActions.deleteProductFailure, 'wrappedError'),
      callback('isFailure', 'networkError'),
    ],
  },
  deleteWishlistProduct: {
    afterLoss: {
      sendAgain: 'What is off the list stays off.',
      isDone: (_, run) => isUnwished(run, run.request.productCodeArr),
    },
    *steps(run): Steps<Reply> {
      const path = { wishlistCode: yield* wishListCode(run) };
      const data = { productCodes: run.request.productCodeArr };
      return yield* send(run, { record: ApiEndpoints.deleteWishlistProductApi, path, data });
    },
    success: [dispatch(delWishlistPersonalized, ({ request }) => request.productCodeArr), callback('onSuccess')],
    failure: [
      dispatch(setWishlistPersonalized, ({ request }) => request.productCodeArr),
      dispatch(WishlistActions.deleteProductFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
    ],
  },
  addProductToDefaultWishlist: {
    afterLoss: { sendAgain: 'A product is on the list once.', isDone: isWished },
    steps: addProduct,
    success: [dispatch(setWishlistPersonalized, addedCodes), callback('onSuccess')],
    // The hearts stay as they are: the bag, and a list that is still loading, may add a product that is already on the
    // wish list.
    failure: [
      dispatch(WishlistActions.addProductToDefaultWishlistFailure, 'wrappedError'),
      callback('onFailure', 'networkError'),
      stepIf(
        ({ request }) => !request.onFailure,
        ({ networkError }) => Toast.show(networkError.getMessage()),
      ),
    ],
  },
});

/** A list can be full: a refusal does not tell that the product is on it. */
function* isWished(_refusal: unknown, run: Run<Addition>): Steps<boolean> {
  const wished = yield* loadWished(run);
  return codes(run).every((code) => wished.includes(code));
}

function* isUnwished(run: Run, removed: string[]): Steps<boolean> {
  const wished = yield* loadWished(run);
  return !removed.some((code) => wished.includes(code));
}

function* loadWished(run: Run): Steps<string[]> {
  const path = { wishlistName: WishlistHelper.getWishListName(run.market) };
  const lists = ['wishlistProductCodeList'];
  return (yield* send(run, { record: ApiEndpoints.personalizedDataAPI, path, lists })).data.wishlistProductCodeList;
}

function* loadWishList(run: Run): Steps<{ data: ProductWsDTO[] }> {
  const { entries } = yield* findWishList(run);
  const products = (entries ?? []).flatMap(({ product }) => product ?? []);
  if (hasOneList(run)) return { data: products };
  const codesOf = products.map(({ code }) => code);
  return { data: products.filter(({ code }, at) => code && codesOf.indexOf(code) === at) };
}

/** Finds the wish list that the app uses, and stores its code. */
function* findWishList(run: Run): Steps<WishlistRecord> {
  const list = yield* hasOneList(run) ? findDefault(run) : findByName(run);
  if (list.code) yield putOutcome(run, WishlistActions.setMobileWishlistCode(list.code));
  return list;
}

function* findDefault(run: Run): Steps<WishlistRecord> {
  const request = { record: ApiEndpoints.getWishlistApi, check: ({ data }: Reply) => Boolean(data) };
  return (yield* send(run, request)).data;
}

/** These markets have many lists; the app's own is created when a member first needs it. */
function* findByName(run: Run): Steps<WishlistRecord> {
  const wishlistName = WishlistHelper.getWishListName(run.market);
  const { data } = yield* send(run, { record: ApiEndpoints.getDefaultWishlistApi });
  const lists: WishlistRecord[] = data?.wishlists ?? [];
  const own = lists.find(({ name, code }) => name === wishlistName && code);
  if (own) return own;
  const created = yield* send(run, { record: ApiEndpoints.createNewWishlistApi, path: { wishlistName }, data: {} });
  return { code: created.data?.code };
}

/** The code is not persisted, so the first change after a start has to look it up. */
function* wishListCode(run: Run): Steps<string> {
  return UserSelectors.wishlistCode(run.state) || ((yield* findWishList(run)).code ?? '');
}

function* addProduct(run: Run<Addition>): Steps<Reply> {
  const wishlistCode = yield* wishListCode(run);
  // Any other value, or none, adds several and leaves the bag unchanged.
  if (run.request.checkIsNotMuti === 'checkIsNotMuti') {
    const path = { productCode: String(run.request.productCode), wishlistCode };
    return yield* send(run, { record: ApiEndpoints.addProductToDefaultWishlistApi, path, data: {} });
  }
  const data = { productCodes: codes(run), isRemoveEntries: false };
  return yield* send(run, { record: ApiEndpoints.multiAddProductToDefaultWishlistApi, path: { wishlistCode }, data });
}

/** An answer names the product when the request did not. */
function addedCodes(run: Run<Addition>): string[] {
  const asked = codes(run).filter(Boolean);
  return asked.length > 0 ? asked : [run.body.product.baseOptions[0].options[0].code];
}
