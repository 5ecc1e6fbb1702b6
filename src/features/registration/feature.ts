import type { Feature } from '@/navigation/features';

/** Becoming a member, with or without a card. */
export const registration: Feature = {
  name: 'registration',
  routes: {
    JoinNow: () => import('./screens/JoinNow'),
    JoinNowPresent: () => import('./screens/JoinNow'),
    VerifyMobile: () => import('./screens/VerifyMobile'),
    join_now_register_with_card_sms_verification: () => import('./screens/VerifyOtp'),
    SignUp: () => import('./screens/SignUp'),
    join_now_register_with_card_register_member_card: () => import('./screens/SignUpWithMemberCard'),
    join_now_register_with_card_register_success: () => import('./screens/ThankYou'),
    InterestSelection: () => import('./screens/InterestSelection'),
    PurchasePage: () => import('./screens/PurchasePage'),
    RegisterFB: () => import('./screens/RegisterFB'),
  },
  overlays: ['InterestSelection'],
};
