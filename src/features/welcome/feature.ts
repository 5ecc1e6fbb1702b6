import type { Feature } from '@/navigation/features';

/** The pages for a new shopper, and the terms that everyone accepts. */
export const welcome: Feature = {
  name: 'welcome',
  routes: {
    Welcome: () => import('./screens/Welcome'),
    TermsAgreement: () => import('./screens/TermsAgreement'),
  },
};
