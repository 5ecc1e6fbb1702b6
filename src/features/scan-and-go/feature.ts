import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { confirmedLink } from '@/flows/confirmed-link';
import type { Feature, LinkTarget } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';

/** A visit that is open ends: the two would share a basket, and the older one would show what it held before. */
const storeLink: LinkTarget = {
  token: 'SCANSTORE',
  route: 'search_searchAndGo',
  open: (storeId) =>
    BuConfigFlags.getIsScanNGoEnabled() &&
    NavigationService.navigate('search_searchAndGo', { storeId, followedAt: Date.now() }),
};

/** Shopping in a store without the till: scan the store and the products, and pay in the app. Also for guests. */
export const scanAndGo: Feature = {
  name: 'scan-and-go',
  isUninterrupted: true,
  payments: ['CheckoutSagPaymentGateway'],
  routes: {
    search_searchAndGo: () => import('./screens/ScanAndGo'),
    CheckoutSagPaymentGateway: () => import('./screens/CheckoutSagPaymentGateway'),
  },
  links: [confirmedLink(storeLink)],
};
