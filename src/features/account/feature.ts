import type { Feature } from '@/navigation/features';

/** The member's own tab. */
export const account: Feature = {
  name: 'account',
  routes: { Account: () => import('./screens/Account') },
};
