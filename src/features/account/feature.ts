import { confirmedLink } from '@/flows/confirmed-link';
import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

/** The member's own tab, their card and the settings. */
export const account: Feature = {
  name: 'account',
  routes: {
    Account: () => import('./screens/Account'),
    'My-account|Setting': () => import('./screens/Setting'),
    OrvelleCardQRCodePage: () => import('./screens/OrvelleCardQRCodePage'),
    orvelleCardQRCodePage: () => import('./screens/OrvelleCardQRCodePage'),
    FriendGetFriendPage: () => import('./screens/FriendGetFriendPage'),
    NotifyMe: () => import('./screens/NotifyMe'),
    my_account_setting_myaccountdetail: () => import('./screens/MyAccountDetail'),
    ChangeMobile: () => import('./screens/ChangeMobile'),
    my_account_setting_profilepicture: () => import('./screens/TakeProfileImage'),
    ChangePassword: () => import('./screens/ChangePassword'),
    FacebookSetting: () => import('./screens/FacebookSetting'),
    PaymentDetails: () => import('./screens/PaymentDetails'),
    DeleteAccountPage: () => import('./screens/DeleteAccountPage'),
    DeleteAccountStepTwoPage: () => import('./screens/DeleteAccountStepTwoPage'),
  },
  opensOnTop: ['my_account_setting_profilepicture'],
  links: [confirmedLink(linkTo('ACCOUNT', 'Account')), linkTo('SETTING', 'My-account|Setting')],
};
