import { Bare, type Call, type Calls } from '../call';
import { signedIn } from '../owner';
import { productRecord } from '../shop/product-record';
import { findVariant } from '../shop/products';
import { variantOf } from './product';

const code = 'wishes';

const listName = ({ market }: Call) =>
  ({ tvyhk: 'DEFAULT_WISHLIST', tvyvn: 'defaultWishList' })[market.id as string] ?? 'WishListMobileApp';

function marksOf(call: Call) {
  const key = `${signedIn(call).uid} ${call.market.id}`;
  const marks = call.shop.marks.get(key) ?? { wishes: [], interests: [] };
  call.shop.marks.set(key, marks);
  return marks;
}

function wishList(call: Call) {
  const products = marksOf(call).wishes.map((wish) => productRecord(call, variantOf(wish)));
  return { code, name: listName(call), entries: products.map((product) => ({ product })) };
}

/** Lists contain the codes of variants, whichever form a request uses. */
const codesIn = (codes: (string | undefined)[]) => codes.map((one) => variantOf(one).code);

const add = (list: string[], codes: string[]) => [...new Set([...codes, ...list])];
const without = (list: string[], codes: string[]) => list.filter((one) => !codes.includes(one));

/** The member's lists: wished products, and those for back-in-stock notifications. */
export const personalListCalls = {
  personalizedDataAPI(call) {
    const { wishes = [], interests = [] } = call.member ? marksOf(call) : {};
    return new Bare({ wishlistProductCodeList: wishes, productInterestsProductCodeList: interests });
  },
  getDefaultWishlistApi: (call) => ({ wishlists: [wishList(call)] }),
  getWishlistApi: wishList,
  createNewWishlistApi: wishList,
  addProductToDefaultWishlistApi(call) {
    const marks = marksOf(call);
    marks.wishes = add(marks.wishes, codesIn([call.path.productCode]));
    return { product: productRecord(call, variantOf(call.path.productCode)) };
  },
  multiAddProductToDefaultWishlistApi(call) {
    const marks = marksOf(call);
    marks.wishes = add(marks.wishes, codesIn(call.body.productCodes ?? []));
    return wishList(call);
  },
  deleteProductApi(call) {
    const marks = marksOf(call);
    marks.wishes = without(marks.wishes, codesIn([call.path.productCode]));
    return {};
  },
  deleteWishlistProductApi(call) {
    const marks = marksOf(call);
    marks.wishes = without(marks.wishes, codesIn(call.body.productCodes ?? []));
    return {};
  },

  getProductInterestsApi: (call) => ({
    results: marksOf(call).interests.flatMap((interest) => {
      const variant = findVariant(interest);
      return variant ? [{ product: productRecord(call, variant) }] : [];
    }),
  }),
  addProductInterestApi(call) {
    const marks = marksOf(call);
    marks.interests = add(marks.interests, codesIn([call.path.productCode]));
    return {};
  },
  deleteProductInterestApi(call) {
    const marks = marksOf(call);
    marks.interests = without(marks.interests, codesIn([call.path.productCode]));
    return {};
  },
} satisfies Calls;
