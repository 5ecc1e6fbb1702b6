import type { Feature } from '@/navigation/features';

/** How an order reaches the shopper: the ways of delivery, addresses, stores and time slots. */
export const delivery: Feature = {
  name: 'delivery',
  routes: {},
};
