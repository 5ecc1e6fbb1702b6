import {
  advertising,
  background,
  commerce,
  form,
  json,
  middleware,
  product,
  quiet,
  recommendations,
  recommended,
  site,
  user,
} from './calls';

/** Products, search, categories, brands and what is recommended beside them. */
export const catalogueEndpoints = {
  productListSearchApi: commerce.get(`${site}/products/search`),
  searchAutocompleteApi: commerce.get(`${site}/products/search/autocomplete/{term}/{config}`),
  getAlgoliaSearchIndex: middleware.get('/search/index'),
  hybrisImageSearchApi: commerce.post(`${site}/products/imageSearch`, json),
  imageSearchListApi: middleware.post('/imageSearch/products', quiet),
  productImageSearchApi: middleware.post('/imageSearch/keywords', quiet),

  productDetailAPI: commerce.get(product),
  productStocklevelstatusApi: commerce.get(`${product}/stock`),
  getProductStockLevelByStoreId: commerce.get(`${product}/stock/{storeId}`),
  // The service adds "?fields=…".
  productStockAvailability: commerce.get(`${product}/stockAvailability`),
  productDetailPromotionTagsAPI: commerce.get(`${product}/promotionTags`),
  productDetailRedemptionAPI: commerce.get(`${product}/redemptions`),
  productDetailPaymentDeliveryAPI: middleware.get('/product/paymentDelivery'),
  productDetailProductCrosssellingAPI: commerce.get(`${product}/crossselling`),
  productMuiltBuyAPI: commerce.get(`${product}/multiBuy`),
  productEstampDetailAPI: commerce.get(`${product}/estamp`),
  getProductCodeBreadcrumbApi: commerce.get(`${product}/breadcrumb`),
  getVirtualProductTnc: commerce.get(`${product}/virtualProductTnc`),
  targetpromotions: commerce.get(`${product}/targetPromotions`),
  personalizedDataAPI: middleware.get('/product/personalized/{wishlistName}'),
  getSupplierDetail: commerce.get(`${site}/suppliers/{supplierCode}`),
  getSupplierCategoryTree: commerce.get(`${site}/suppliers/{supplierCode}/categories`),

  productCategoryListApi: middleware.get('/category/list'),
  productHotBrandListApi: middleware.get('/category/hotBrands'),
  categoryBreadcrumbListApi: commerce.get(`${site}/categories/{categoryCode}/breadcrumb`),
  buyItAgainApi: commerce.get(`${site}/users/current/buyItAgain`),
  getBrandListApi: commerce.get(`${site}/brands`),
  getBrandDetailApi: middleware.get('/brand/detail/{name}'),
  getKoltBrandList: middleware.get('/brand/list?region={baseSiteId}&keyword={brandNameKeyword}'),
  getProductAndColorListByBrandCode: middleware.get('/brand/colors?region={baseSiteId}&brandCode={brandCode}'),

  getProductInterestsApi: commerce.get(`${user}/productInterests`),
  addProductInterestApi: commerce.post(`${user}/productInterests/{productCode}`, json),
  deleteProductInterestApi: commerce.delete(`${user}/productInterests/{productCode}`),

  getDefaultWishlistApi: commerce.get(`${user}/wishlists`),
  getWishlistApi: commerce.get(`${user}/wishlists/default`),
  createNewWishlistApi: commerce.post(`${user}/wishlists/{wishlistName}`, json),
  addProductToDefaultWishlistApi: commerce.post(`${user}/wishlists/{wishlistCode}/products/{productCode}`, json),
  multiAddProductToDefaultWishlistApi: commerce.post(`${user}/wishlists/{wishlistCode}/products?cartId={cartId}`, json),
  deleteProductApi: commerce.delete(`${user}/wishlists/{wishlistCode}/products/{productCode}`),
  deleteWishlistProductApi: commerce.delete(`${user}/wishlists/{wishlistCode}/products`, json),

  // The sponsored-products and chat services are reached through the middleware: the runner sends the member's device
  // token with every call, which must not reach an outside host.
  CriteoContentApi: middleware.get('/retailMedia/event', advertising),
  postOmniChat: middleware.post('/omniChat/event', background),

  // Tag service. Every call carries the market's account, {nununiId}.
  getProductTags: middleware.get('/tagService/{nununiId}/products/{productId}/tags'),
  postClassifyProductType: middleware.post('/tagService/{nununiId}/classify', quiet),
  postNununiPage: middleware.post('/tagService/{nununiId}/page', quiet),
  getNununiProduct: middleware.get('/tagService/{nununiId}/products'),

  getSocialProofMessage: recommendations.get(`${recommended}/socialProof/{pageType}/{productCode}/{lang}`),
  getRelatedKeywordFromYouMayInterest: middleware.get(
    '/keyword/related/{youMayInterestWord}?region={baseSiteId}&keywordLang={lang}',
  ),
  getRelatedKeywordFromYouMayInterestV2: recommendations.get(
    `${recommended}/relatedKeywords/{youMayInterestWord}/{lang}`,
  ),
  getPersonalizedProductId: middleware.get(
    '/personalizedProducts/{categoryCode}/{categoryName}?region={baseSiteId}&keywordLang={lang}',
  ),
  getPersonalizedProductIdV2: recommendations.get(
    `${recommended}/personalizedProducts/{categoryCode}/{categoryName}/{lang}`,
  ),

  // The market's configuration may name other paths for the calls below; these are the defaults.
  getProductRecommendation: recommendations.get(`${recommended}/products/{productCode}/recommendation`),
  getRealTimeBrowsingRecommendation: recommendations.get(`${recommended}/realTimeBrowsing`),
  getWhyNotTryRecommendation: recommendations.get(`${recommended}/products/{productCode}/whyNotTry`),
  getComplementaryProductRecommendation: recommendations.get(`${recommended}/products/{productCode}/complementary`),
  getComboSetIdentification: recommendations.get(`${recommended}/products/{productCode}/comboSet`),
  getSubstitutionalProduct: recommendations.get(`${recommended}/products/{productCode}/substitutes`),
  getFrequentlyBuyTogether: recommendations.get(`${recommended}/products/{productCode}/boughtTogether`),
  getRelatedTags: recommendations.get(`${recommended}/products/{productCode}/tags/{categoryCode}/{lang}`),
  getRelatedTagsProductList: recommendations.get(
    `${recommended}/products/{productCode}/tags/{categoryCode}/{lang}/{tag}`,
  ),
  getPersonalizedProductRecommendation: recommendations.get(`${recommended}/personalized`),
  postInspiredByBrowsing: recommendations.post(`${recommended}/inspiredByBrowsing`, json),
  getTopTenBrowsed: recommendations.get(`${recommended}/topTen/browsed/{category}`),
  getTopTenPurchased: recommendations.get(`${recommended}/topTen/purchased/{category}`),
  getTopTenPurchasedCategory: recommendations.get(`${recommended}/topTen/category/{category}`),
  getTopTenSearchApi: recommendations.get(`${recommended}/topTen/searches/{lang}`),
  getGuessYouWantToSearchApi: recommendations.get(`${recommended}/searchGuesses`),
  postPriceDropProduct: recommendations.post(`${recommended}/priceDrops`, json),
  getBrandRecommendationApi: recommendations.get(`${recommended}/brands`),
  getCategoryMostPurchasedBrandApi: recommendations.get(`${recommended}/categories/topBrands`),
  getYouMayInterestFromCategory: recommendations.get(`${recommended}/categories/interests`),
  getCategoryTagging: recommendations.get(`${recommended}/categories/{categoryCode}/tags/{lang}`),
  getCategoryTagProduct: recommendations.get(`${recommended}/categories/{categoryCode}/tags/{lang}/{originalKeyword}`),
  getInterestSelection: recommendations.get(`${recommended}/interests`),
  postInterestPreference: recommendations.post(`${recommended}/interests/preference`, json),
  postRegisterInterestPreference: recommendations.post(`${recommended}/interests/registration`, json),

  getProductReviewsApi: commerce.get(`${product}/reviews`),
  getProductPaginatedReviewsApi: commerce.get(`${product}/reviews/page`),
  // The body is a form text.
  submitProductReviewApi: commerce.post(`${product}/reviews`),
  createReviewsWithOrderCodeApiHK: commerce.post(
    `${user}/orders/{orderCode}/reviews?lang={lang}&region={region}`,
    json,
  ),
  createReviewIdByEmailToken: commerce.post(`${site}/reviews/byToken/{token}?lang={lang}&region={region}`, json),
  productReviewByUsername: commerce.get(`${site}/users/{username}/reviews`),
  getOrderIdByEmailToken: commerce.get(`${site}/users/{username}/reviews/orderByToken`),
  customerUnreviewedOrderHKOnly: commerce.get(`${site}/users/{username}/reviews/unreviewedOrders`),
  getCustomerReviewedHKOnly: commerce.get(`${site}/users/{username}/reviews/products`),
  getReviewsByOrderApi: commerce.get(`${user}/orders/{orderId}/reviews?isReviewed={isReviewed}`),
  getCustomerAchievement: commerce.get(`${user}/reviews/achievement`),
  postCustomerAchievement: commerce.post(`${user}/reviews/achievement`, json),
  userLikeAction: commerce.post(`${user}/likes`, json),

  postPrescription: commerce.post(`${user}/carts/{cartId}/prescriptions`, form),
  getPrescription: commerce.get(`${user}/carts/{cartId}/prescriptions`),
  deletePrescription: commerce.delete(`${user}/carts/{cartId}/prescriptions/{prescription.code}`),
  getOrderPrescription: commerce.get(`${user}/orders/{orderId}/prescriptions`),
};
