import type { Feature } from '@/navigation/features';

/** The pages that greet a new shopper, and the terms that everyone agrees to. */
export const welcome: Feature = {
  name: 'welcome',
  routes: {
    Welcome: () => import('./screens/Welcome'),
    TermsAgreement: () => import('./screens/TermsAgreement'),
  },
};
