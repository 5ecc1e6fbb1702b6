import type { Feature } from '@/navigation/features';

/** The ways to pay, and the roads from a placed order to its provider and back. */
export const payment: Feature = {
  name: 'payment',
  routes: {},
};
