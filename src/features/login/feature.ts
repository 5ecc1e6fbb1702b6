import type { Feature } from '@/navigation/features';
import { resetLink } from './recovery/reset-link';
import { signInLinks } from './sign-in-links';

/** Every way to sign in. */
export const login: Feature = {
  name: 'login',
  isUninterrupted: true,
  signsIn: true,
  routes: {
    Registers: () => import('./screens/Registers'),
    Login: () => import('./screens/Login'),
    join_now_register_link_facebook: () => import('./screens/LinkWithFacebook'),
    Login_HK: () => import('./screens/Login_HK'),
    ForgetPasswordPage: () => import('./screens/ForgetPasswordPage'),
    ResetPasswordMethod: () => import('./screens/ResetPasswordMethod'),
    ForgetPasswordStepFormPage: () => import('./screens/ForgetPasswordStepFormPage'),
    ForgetPasswordStepFormPageHK: () => import('./screens/ForgetPasswordStepFormPageHK'),
  },
  links: [resetLink, ...signInLinks],
};
