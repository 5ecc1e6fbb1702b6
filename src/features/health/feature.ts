import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

/** Consulting a doctor, photos of prescriptions for the bag, and the BMI and BMR calculators. */
export const health: Feature = {
  name: 'health',
  routes: {
    Vaz2UzLanding: () => import('./screens/Vaz2UzLanding'),
    Vaz2UzPickupStore: () => import('./screens/Vaz2UzPickupStore'),
    Vaz2UzUnavailable: () => import('./screens/Vaz2UzUnavailable'),
    Vaz2UzWebView: () => import('./screens/Vaz2UzWebView'),
    Vaz2UzPrescriptionDetail: () => import('./screens/Vaz2UzPrescriptionDetail'),
    Prescription: () => import('./screens/Prescription'),
    PrescriptionCameraPage: () => import('./screens/PrescriptionCameraPage'),
    PrescriptionPreviewPage: () => import('./screens/PrescriptionPreviewPage'),
    my_account_bmibmr: () => import('./screens/BMIBMR'),
    my_account_bmibmr_bmiresult: () => import('./screens/BMIResult'),
    my_account_bmibmr_bmrresult: () => import('./screens/BMRResult'),
  },
  opensOnTop: ['Vaz2UzPrescriptionDetail'],
  // Guests may read how it works; the page asks them to sign in.
  links: [linkTo('VAZ2UZ', 'Vaz2UzLanding')],
};
