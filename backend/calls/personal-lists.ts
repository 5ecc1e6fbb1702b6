import { Bare, type Call, type Calls } from '../call';
import { signedIn } from '../owner';
import { productRecord } from '../shop/product-record';
import { findVariant } from '../shop/products';
import { variantOf } from './product';

const code = 'wishes';

const listName = ({ market }: Call) =>
  ({ tvyhk: 'DEFAULT_WISHLIST', tvyvn: 'defaultWishList' })[market.id as string] ?? 'WishListMobileApp';

function wishList(call: Call) {
  const products = signedIn(call).wishes.map((wish) => productRecord(call, variantOf(wish)));
  return { code, name: listName(call), entries: products.map((product, entryNumber) => ({ entryNumber, product })) };
}

/** Lists hold the codes of variants, whichever form a call names them in. */
const codesIn = (codes: (string | undefined)[]) => codes.map((one) => variantOf(one).code);

const add = (list: string[], codes: string[]) => [...new Set([...codes, ...list])];
const without = (list: string[], codes: string[]) => list.filter((one) => !codes.includes(one));

/** What members marked: wished products, and those about whose return they want to hear. */
export const personalListCalls: Calls = {
  personalizedDataAPI: ({ member }) =>
    new Bare({
      wishlistProductCodeList: member?.wishes ?? [],
      productInterestsProductCodeList: member?.interests ?? [],
    }),
  getDefaultWishlistApi: (call) => ({ wishlists: [wishList(call)] }),
  getWishlistApi: wishList,
  createNewWishlistApi: wishList,
  addProductToDefaultWishlistApi(call) {
    const member = signedIn(call);
    member.wishes = add(member.wishes, codesIn([call.path.productCode]));
    return { product: productRecord(call, variantOf(call.path.productCode)) };
  },
  multiAddProductToDefaultWishlistApi(call) {
    const member = signedIn(call);
    member.wishes = add(member.wishes, codesIn(call.body.productCodes ?? []));
    return wishList(call);
  },
  deleteProductApi(call) {
    const member = signedIn(call);
    member.wishes = without(member.wishes, codesIn([call.path.productCode]));
    return {};
  },
  deleteWishlistProductApi(call) {
    const member = signedIn(call);
    member.wishes = without(member.wishes, codesIn(call.body.productCodes ?? []));
    return {};
  },

  getProductInterestsApi: (call) => ({
    results: signedIn(call).interests.flatMap((interest) => {
      const variant = findVariant(interest);
      return variant ? [{ product: productRecord(call, variant) }] : [];
    }),
  }),
  addProductInterestApi(call) {
    const member = signedIn(call);
    member.interests = add(member.interests, codesIn([call.path.productCode]));
    return {};
  },
  deleteProductInterestApi(call) {
    const member = signedIn(call);
    member.interests = without(member.interests, codesIn([call.path.productCode]));
    return {};
  },
};
