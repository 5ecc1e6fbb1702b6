import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

/** Shopping in a store without the till: scan the store and the products, and pay in the app. Also for guests. */
export const scanAndGo: Feature = {
  name: 'scan-and-go',
  isUninterrupted: true,
  payments: ['CheckoutSagPaymentGateway'],
  routes: {
    search_searchAndGo: () => import('./screens/ScanAndGo'),
    CheckoutSagPaymentGateway: () => import('./screens/CheckoutSagPaymentGateway'),
  },
  links: [
    linkTo('SCANSTORE', 'search_searchAndGo', (storeId) => (BuConfigFlags.getIsScanNGoEnabled() ? { storeId } : false)),
  ],
};
