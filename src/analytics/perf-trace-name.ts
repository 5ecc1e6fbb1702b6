export { traceEventStart, traceEventStop } from '@/platform/performance-trace';

export const PerfTraceName = {
  SPLASH_PAGE_START: 'splash_page_start',
  APP_START_TO_HOME: 'app_start_to_home',
  PLP_START: 'plp_page_start',
  PDP_START: 'pdp_page_start',
  PDP_ADD_TO_CART_CLICK: 'pdp_add_to_cart',
  CART_START: 'cart_page_start',
} as const;
