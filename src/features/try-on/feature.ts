import type { Feature } from '@/navigation/features';
import { linkTo } from '@/navigation/link-to';

const makeUp = () => import('./screens/ModifaceArPage');

/** Trying on make-up and hair colours, and the looks that are saved from it. */
export const tryOn: Feature = {
  name: 'try-on',
  routes: {
    ModifaceLandingPage: () => import('./screens/ModifaceLandingPage'),
    modiface_ar_main_page: makeUp,
    modiface_ar_main_page_v3: makeUp,
    ModifaceHairArPage: () => import('./screens/ModifaceHairArPage'),
    modiface_ar_color_page: () => import('./screens/ModifaceMatchColorPage'),
    modiface_ar_snap_page: () => import('./screens/ModifaceSnapPage'),
    ModifaceSnapCameraPage: () => import('./screens/ModifaceSnapCameraPage'),
    ModifaceMyLookPage: () => import('./screens/ModifaceMyLookPage'),
    ModifaceRetakePage: () => import('./screens/ModifaceRetakePage'),
  },
  opensOnTop: ['modiface_ar_main_page', 'modiface_ar_main_page_v3', 'ModifaceHairArPage', 'ModifaceRetakePage'],
  links: [linkTo('TINTLY', 'ModifaceLandingPage')],
};
