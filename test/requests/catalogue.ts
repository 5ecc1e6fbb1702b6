/*
 * Lists sample calls for looking at products and for finding them: details, recommendations,
 * wishlist and reviews in one list, search, tags, brands and categories in the other. A sample
 * turns two callbacks and the values given at run time into a call of an action creator, and
 * options beside it name what the state should hold afterwards or how a failure is reported. Most
 * arguments come from a few constants about one product, one member and one category, while
 * orders, brands and suppliers come from the given values. Samples that mark a product stand
 * before those that unmark it.
 */
import { BrandActions as Brand } from '@/store/brand/actions';
import { CategoryActions as Category } from '@/store/category/actions';
import { NununiActions as Tags } from '@/store/nununi/actions';
import { OrderReviewActions as OrderReview } from '@/store/order-review/actions';
import { PdpActions as Pdp } from '@/store/pdp/actions';
import { ProductInterestActions as Interest } from '@/store/product-interest/actions';
import { ProductReviewActions as Review } from '@/store/product-review/actions';
import { SearchActions as Search } from '@/store/search/actions';
import { WishlistActions as Wishlist } from '@/store/wishlist/actions';
import { picture, type Sample } from './sample';

/**
 * The variant's code; the base product's is this with `BP_` in front, so `pdpInit` gets
 * `BP_400020` and `400020`. The sample that likes a review spells out `BP_400020-0` and has to
 * follow a change here. The name matters as well, since many samples pass it by shorthand.
 */
const productCode = '400020';
/**
 * Passed whole where an action creator needs no more, and spread where a limit, a currency or
 * callbacks are added. The object is shared, so nothing that receives it may change it.
 */
const product = { productCode, fields: 'FULL' };
/**
 * Most recommendation samples want this object, but a few take the bare number by position and
 * read `member.memberNumber`.
 */
const member = { memberNumber: '993200001001' };
/**
 * Its name is the key that most category requests expect, so it is passed by shorthand.
 */
const categoryCode = 'skincare';
/**
 * The same code under the key `category`, which the three top ten samples for products expect in
 * place of `categoryCode`.
 */
const category = { category: categoryCode };
/**
 * Passed by shorthand as `lang`, except for the stock availability, which calls it `language`.
 */
const lang = 'en';
/**
 * Page and limit are strings here, unlike the numbers that the product search takes. One sample
 * passes the object by itself with the callbacks after it; `nununiPageInit` wants the callbacks
 * inside, so there it is spread.
 */
const tagPage = { tags: 'Green Tea', page: '1', limit: '20' };
/**
 * Submitting one review passes the product's code beside it. Reviewing an order passes a list
 * instead, so each review there carries its own `productCode`, that of a product bought in the
 * given order.
 */
const review = { comment: 'Lovely', rating: 5, alias: 'Mei', isShowName: true };

/**
 * Marks come in pairs, so that each removal has something to remove: the product is added to the
 * wishlist, deleted, added again and deleted the other way, and the stock alert is added, listed
 * and deleted. The `postOmni` functions become five samples through `map`, and the spread puts
 * them straight into the list. The double arrow there is needed: the outer one runs while the list
 * is built, the inner one only when the sample is used. They are called without `Pdp` in front, so
 * they can't rely on `this`.
 */
export const productSamples: Sample[] = [
  [
    (onSuccess, onFailure) =>
      Pdp.pdpInit({ productCode: `BP_${productCode}`, variantCodeCode: productCode, onSuccess, onFailure }),
    // Once for the product and once for its variant; the page opens all the same.
    { kept: (s) => s.pdp.pdpDataWithVariantData, afterFailure: ['failed', 'failed', 'done'] },
  ],
  (onSuccess, onFailure) => Pdp.getProductDetail({ ...product, onSuccess, onFailure }),
  (onSuccess, onFailure) => Pdp.getProductDetail({ ...product, isRecommendation: true, onSuccess, onFailure }),
  [(d, f) => Pdp.getProductStocklevelstatus(productCode, 'FULL', d, f), { kept: (s) => s.pdp.stockData?.stockLevel }],
  [() => Pdp.getEstampProductDetail(productCode), { kept: (s) => s.pdp.pdpEstampData }],
  [() => Pdp.getProductDetailPromotionTags(productCode, 'FULL'), { kept: (s) => s.pdp.pdpPromotionTags }],
  [() => Pdp.getProductRedemptionList(product), { kept: (s) => s.pdp.productRedemptionList }],
  [() => Pdp.getProductPaymentDeliveryList(), { kept: (s) => s.pdp.paymentDeliveryList?.[0] }],
  [
    () => Pdp.getProductCrossselling({ ...product, maxProductNumber: 4 }),
    { kept: (s) => s.pdp.productCrossselling?.products?.[0] },
  ],
  [() => Pdp.getProductMultiBuy(product), { kept: (s) => s.pdp.pdpMutilBuy }],
  [() => Pdp.getProductCodeBreadcrumb(productCode, 'FULL'), { kept: (s) => s.pdp.breadcrumbData?.[0] }],
  [() => Pdp.getVirtualProductTnc(product), { kept: (s) => s.pdp.virtualProductTnc }],
  (onSuccess, onFailure) => Pdp.getTargetPromotions({ ...product, curr: 'HKD', onSuccess, onFailure }),
  [(d) => Pdp.getPersonalizedData(d), { kept: (s) => s.pdp.personalizedData?.wishlistProductCodeList }],
  (d, f) => Pdp.getProductStockAvailability({ productCode, language: lang, currency: 'HKD' }, d, f),
  (d, f, { supplierCode }) => Pdp.getSupplierDetail({ supplierCode }, d, f),
  [(onSuccess) => Pdp.getPhyStoreProductDetail({ productCode: [productCode], onSuccess }), { neverFails: true }],

  // Recommendations
  [(d) => Pdp.pdpAiInit({ ...member, productCode, categoryCode, lang }, d), { neverFails: true }],
  [() => Pdp.getProductRecommendation(), { kept: (s) => s.pdp.recommendatedProduct }],
  (d) => Pdp.getFrequentlyBuyTogether(productCode, d),
  (d, f) => Pdp.getPersonalizedProductRecommendation(member, d, f),
  (d) => Pdp.getTopTenBrowsed(category, d),
  (d) => Pdp.getTopTenPurchased(category, d),
  (d) => Pdp.getTopTenPurchasedCategory(category, d),
  (d) => Pdp.postInspiredByBrowsing(member, d),
  (d) => Pdp.postPriceDropProduct(d),
  (d, f) => Pdp.getRelatedTagsProductList({ productCode, categoryCode, tag: 'Green Tea', lang }, d, f),
  () => Pdp.getRealTimeBrowsingRecommendation(member.memberNumber),
  () => Pdp.getWhyNotTryRecommendation(productCode),
  (d, f) => Pdp.getSocialProofMessaging({ pageType: 'MyBag', productCode, lang, isCart: true }, d, f),
  (d, f) => Pdp.getSponsoredProductDetail('viewItem', productCode, 10, member.memberNumber, 1, d, f),
  ...[
    Pdp.postOmniViewProduct,
    Pdp.postOmniAddToCart,
    Pdp.postOmniRemoveFromCart,
    Pdp.postOmniTrafficSource,
    Pdp.postOmniMemberMapping,
  ].map((post) => () => post(product)),

  // What the member marks
  (d, f) => Wishlist.getDefaultWishlist({}, d, f),
  (d, f) => Wishlist.addProductToDefaultWishlist(productCode, d, f, 'checkIsNotMuti'),
  (d, f) => Wishlist.deleteProduct(productCode, d, f),
  (d, f) => Wishlist.addProductToDefaultWishlist(productCode, d, f),
  (d, f) => Wishlist.deleteWishlistProduct([productCode], d, f),
  (d, f) => Interest.addProductIntrests(productCode, 'BACK_IN_STOCK', d, f),
  [(d, f) => Interest.getIntrestsList({}, d, f), { kept: (s) => s.notifyMe.intrestsList?.results?.[0] }],
  (d, f) => Interest.deleteProductIntrests(productCode, 'BACK_IN_STOCK', d, f),
  [() => Interest.addBeacons({ url: '' }), { isLocal: true }],

  // Reviews
  [(d, f) => Review.getProductReviewsList(productCode, d, f), { kept: (s) => s.review.productReviewsList[0] }],
  (d, f) => Review.getProductPaginatedReviews({ productCode, currentPage: 0 }, d, f),
  (d, f) => Review.submitProductReview(productCode, review, d, f),
  (d, f, { finishedOrder, boughtCode }) =>
    Review.createReviewsWithOrderCode(finishedOrder, [{ ...review, productCode: boughtCode }], false, d, f),
  [
    (d, f) => OrderReview.getProductReviewByUsername({}, d, f),
    { kept: (s) => s.orderReview.reviewListResponse?.reviews?.[0] },
  ],
  [
    (d, f) => OrderReview.getCustomerUnreviewedOrder({}, d, f),
    { kept: (s) => s.orderReview.unreviewedOrderListResponse },
  ],
  (onSuccess, onFailure) => OrderReview.getCustomerReviewed({ onSuccess, onFailure }),
  (onSuccess, onFailure, { finishedOrder }) =>
    OrderReview.getProductReviewOrderIdByToken({ token: finishedOrder, onSuccess, onFailure }),
  [
    (d, f, { finishedOrder }) => OrderReview.getReviewsByOrder({ orderId: finishedOrder, isReviewed: true }, d, f),
    { kept: (s) => s.orderReview.ReviewsByOrder?.reviews?.[0] },
  ],
  (d) => OrderReview.getCustomerAchievement({}, d),
  (d) => OrderReview.postCustomerAchievement({ type: 'REVIEW_CREATION' }, d),
  (d, f) => OrderReview.postUserLikeUpdate({ refId: 'BP_400020-0', type: 'CUSTOMER_REVIEW', action: 'like' }, d, f),
];

/**
 * Two search texts hold characters with a meaning in a URL, so they show whether the text is
 * encoded. Put raw into a query, `100% cotton & silk=soft` would end at the `&`, and ` silk` would
 * become a parameter with the value `soft`; a raw `?` or `/` could be read as part of the address.
 * The sponsored search passes undefined in the place of its success callback, so its sample can
 * only report a failure. Brand samples use the given `brand`, by name for its details and by code
 * for its products.
 */
export const findingSamples: Sample[] = [
  [(d, f) => Search.searchProductList(0, 5, 'serum', d, f), { kept: (s) => s.search.promotionPageInfo?.products?.[0] }],
  (d, f) => Search.searchProductList(0, 5, '100% cotton & silk=soft', d, f),
  (d, f) => Search.searchProductHotSuggestion('50% off/today?', d, f),
  (d, f) => Search.searchProductImage(picture, d, f),
  [(d, f) => Search.searchProductImpression([productCode], d, f), { isLocal: true, neverFails: true }],
  (d, f) => Search.getAlgoliaSearchIndex({}, d, f),
  (_d, f) => Search.searchSponsoredProductList('page', 'viewSearchResult', 'serum', undefined, f),
  (d) => Search.getTopTenSearch({ lang }, d),
  (d) => Search.getGuessYouWantToSearch({}, d),

  // Tags
  (d, f) => Tags.getProductTags({ productId: productCode }, d, f),
  (d, f) => Tags.postClassifyProductType({ productType: 'Skincare' }, d, f),
  [(d, f) => Tags.postNununiPage(tagPage, d, f), { kept: (s) => s.nununi.NununiPageResponse?.result?.products?.[0] }],
  (d, f) => Tags.getNununiProduct({}, d, f),
  (onSuccess, onFailure) => Tags.nununiPageInit({ ...tagPage, onSuccess, onFailure }),

  // Brands
  [(d, f) => Brand.getBrandList(d, f), { kept: (s) => s.brand.brandList[0] }],
  [(d, f, { brand }) => Brand.getBrandDetail(brand.name, d, f), { kept: (s) => s.brand.selectedBrandDetail?.name }],
  (d, f, { brand }) => Brand.getProductAndColorListByBrandCode({ brandCode: brand.code }, d, f),
  (d, f) => Brand.getKoltBrandList({ brandNameKeyword: 'a' }, d, f),
  (d) => Brand.getBrandRecommendation(member, d),

  // Categories
  [(d, f) => Category.getProductCategoryList(d, f), { kept: (s) => s.category.categoryList?.[0] }],
  (d) => Category.getProductHotBrandList(categoryCode, d),
  [() => Category.getBuyItAgain(), { kept: (s) => s.category.buyItAgainList?.products?.[0] }],
  (d, f) => Category.getCategoryBreadCrumb(categoryCode, d, f),
  (d, f, { supplierCode }) => Category.getSupplierCategoryTree(supplierCode, d, f),
  [
    (callback) => Category.getYouMayInterestFromCategory({ ...member, categoryCode, callback }),
    // Its one callback gets the answer or the error.
    { kept: (s) => s.category.youMayInterestList, afterFailure: ['done'] },
  ],
  (d) => Category.getRelatedKeywordFromYouMayInterest({ youMayInterestWord: 'serum' }, d),
  [
    (d, f) => Category.getPersonalizedProductId({ categoryCode, categoryName: 'serum', currentPage: 0 }, d, f),
    { kept: (s) => s.category.personalizedProductIds?.[0] },
  ],
  [(d) => Category.getCmsContentPages({ pageType: 'ContentPage' }, d), { kept: (s) => s.category.contentSlot[0] }],
  [() => Category.getCategoryMostPurchasedBrand(member), { kept: (s) => s.category.purchasedBrandsPerCategory }],
  (d, f) => Category.getCategoryTag({ categoryCode, lang }, d, f),
  (d, f) => Category.getCategoryTagProduct({ categoryCode, originalKeyword: 'serum', lang }, d, f),
];
