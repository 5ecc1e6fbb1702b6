import type { Feature } from '@/navigation/features';

/** From the bag to the placed order. */
export const checkout: Feature = {
  name: 'checkout',
  routes: {},
};
