/** What `SplashFailPage` tells the shopper; passed as its parameter `pageType`. */
export const SPLASH_FAIL_PAGE_TYPE_NO_NETWORK = 'SPLASH_FAIL_PAGE_TYPE_NO_NETWORK';
export const SPLASH_FAIL_PAGE_TYPE_API_ERROR = 'SPLASH_FAIL_PAGE_TYPE_API_ERROR';
export const SPLASH_FAIL_PAGE_TYPE_MAINTENANCE = 'SPLASH_FAIL_PAGE_TYPE_MAINTENANCE';
export const SPLASH_FAIL_PAGE_TYPE_FORCE_UPDATE = 'SPLASH_FAIL_PAGE_TYPE_FORCE_UPDATE';
export const SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE = 'SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE';
/** Shown over the app while the connection is lost; the app's status stays as it is. */
export const ALL_PAGE_FAIL_TYPE_NO_NETWORK = 'ALL_PAGE_FAIL_TYPE_NO_NETWORK';
