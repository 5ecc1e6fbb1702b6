import type { Feature, LinkTarget } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

const toDoctor = linkTo('VAZ2UZ', 'Vaz2UzLanding');

/**
 * Guests may read how it works; the page asks them to sign in. In the app it makes room for a new prescription as soon
 * as it opens, but a link that anybody may have written must not take the present one out of the bag.
 */
const consultation: LinkTarget = {
  ...toDoctor,
  open: (id, query, { options, ...context }) =>
    toDoctor.open(id, query, {
      ...context,
      options: { ...options, skipRemovePrescriptionCart: context.isFromOutside },
    }),
};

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
  links: [consultation],
};
