import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

/** The member's wallet, and the transaction password that guards it. */
export const wallet: Feature = {
  name: 'wallet',
  links: [
    {
      ...linkTo('RESETTRANSACTIONPASSWORD', 'EwalletResetPassword', (_, { token }) => (token ? { token } : false)),
      isForMembers: true,
    },
  ],
  routes: {
    TolvarypayPasscodeSetupPage: () => import('./screens/TolvarypayPasscodeSetupPage'),
    TolvarypayPasswordBindingPage: () => import('./screens/TolvarypayPasswordBindingPage'),
    TolvarypaySetupSuccessBackPage: () => import('./screens/TolvarypaySetupSuccessBackPage'),
    EwalletResetPassword: () => import('./screens/EwalletResetPassword'),
    ChangeTradingPasswordSuccessfully: () => import('./screens/ChangeTradingPasswordSuccessfully'),
  },
};
