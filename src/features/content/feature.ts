import type { Feature } from '@/navigation/features';
import { type ForLink, linkTo } from '@/navigation/link-to';
import { LandingPageType } from '@/rules/content/landing-page-type';

const landing =
  (landingPageType: LandingPageType): ForLink<'LandingPage'> =>
  (code) => ({ ...(code && { code }), landingPageType });
/** A brand may be named by its path, "/b/B102/Mirelune". Links come here without the slash at its head. */
const brand: ForLink<'LandingPage'> = (id, query) =>
  landing(LandingPageType.Brand)(/^([\w-]+\/)?b\//.test(id) ? `/${id}` : id, query);
/** The stores' services are announced with the promotions, but their page has a type of its own. */
const promotion: ForLink<'LandingPage'> = (code, query) =>
  landing(code === 'service-and-event' ? LandingPageType.StoreServices : LandingPageType.Promotion)(code, query);

/** The pages that the commerce backend's content system lays out, and the blocks that they are made of. */
export const content: Feature = {
  name: 'content',
  routes: {
    LandingPage: () => import('./screens/LandingPage'),
    LandingSamplePage: () => import('./screens/LandingSamplePage'),
  },
  opensOnTop: ['LandingPage'],
  links: [
    linkTo('BRD', 'LandingPage', brand),
    linkTo('PMC', 'LandingPage', landing(LandingPageType.Promotion)),
    linkTo('PMLAND', 'LandingPage', promotion),
  ],
  modules: {
    home: {
      HorizontalProductModule: () =>
        import('./strip/HorizontalProductList').then((file) => ({ default: file.HorizontalProductList })),
    },
  },
};
