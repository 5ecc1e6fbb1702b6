import type { Feature } from '@/navigation/features';
import { redemptionLinks } from './links';

/** Points, what they are redeemed for, and missions. */
export const loyalty: Feature = {
  name: 'loyalty',
  routes: {
    RedemptionCentreHome: () => import('./screens/RedemptionCentreHome'),
    RedemptionCentreDetail: () => import('./screens/RedemptionCentreDetail'),
    MyRewards: () => import('./screens/MyRewards'),
    MyRewardsQRCode: () => import('./screens/MyRewardsQRCode'),
    my_account_pointbalancetransaction: () => import('./screens/PointBalanceTransaction'),
    my_account_pointbalancetransaction_hk: () => import('./screens/PointBalanceTransactionHK'),
    PointroveExpiryDatePage: () => import('./screens/PointroveExpiryDatePage'),
    EarnRewardsPage: () => import('./screens/EarnRewardsPage'),
    ClaimRewardsPage: () => import('./screens/ClaimRewardsPage'),
  },
  overlays: ['EarnRewardsPage', 'ClaimRewardsPage'],
  links: redemptionLinks,
};
