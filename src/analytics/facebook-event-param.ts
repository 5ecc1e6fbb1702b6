/** Events of the social network and their parameters. */
export const FacebookEventParam = {
  FB_APP_EVENT_NAME_VIEWED_CONTENT: 'fb_mobile_content_view',
  FB_APP_EVENT_NAME_SEARCHED: 'fb_mobile_search',
  FB_APP_EVENT_NAME_ADDED_TO_WISH_LIST: 'fb_mobile_add_to_wishlist',
  FB_APP_EVENT_NAME_ADDED_TO_CART: 'fb_mobile_add_to_cart',
  FB_APP_EVENT_NAME_INITIATED_CHECK_OUT: 'fb_mobile_initiated_checkout',
  FB_APP_EVENT_NAME_LOG_PURCHASE: 'Log_Purchase',
  /** One item of the content. */
  FB_EVENT_LOG_CONTENT_STRING: '{"id":"{id}", "quantity":{quantity}}',
  FB_PARAM_CONTENT_TYPE: 'fb_content_type',
  FB_PARAM_CONTENT_ID: 'fb_content_id',
  FB_PARAM_CONTENT: 'fb_content',
  FB_PARAM_CURRENCY: 'fb_currency',
  FB_PARAM_NUM_ITEMS: 'fb_num_items',
  FB_PARAM_SEARCH_STRING: 'fb_search_string',
  FB_PARAM_SUCCESS: 'fb_success',
} as const;
