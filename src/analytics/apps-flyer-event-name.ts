export const AppsFlyerEventName = {
  AF_COMPLETE_REGISTRATION: 'af_complete_registration',
  AF_LOGIN: 'af_login',
  AF_SEARCH: 'af_search',
  AF_CONTENT_VIEW: 'af_content_view',
  AF_ADD_TO_WISHLIST: 'af_add_to_wishlist',
  AF_ADD_TO_CART: 'af_add_to_cart',
  AF_INITIATED_CHECKOUT: 'af_initiated_checkout',
  AF_PURCHASE: 'af_purchase',
  AF_REMOVE_FROM_CART: 'af_remove_from_cart',

  // No screen uses these yet.
  AF_FIRST_PURCHASE: 'af_first_purchase',
} as const;
