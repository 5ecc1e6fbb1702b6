import type { Feature } from '@/navigation/features';

/** The member's own tab, their card and the settings. */
export const account: Feature = {
  name: 'account',
  routes: {
    Account: () => import('./screens/Account'),
    'My-account|Setting': () => import('./screens/Setting'),
    OrvelleCardQRCodePage: () => import('./screens/OrvelleCardQRCodePage'),
    orvelleCardQRCodePage: () => import('./screens/OrvelleCardQRCodePage'),
    FriendGetFriendPage: () => import('./screens/FriendGetFriendPage'),
  },
};
