import type { Feature } from '@/navigation/features';

/** The pages that the commerce backend's content system lays out, and the blocks that they are made of. */
export const content: Feature = {
  name: 'content',
  routes: {
    LandingPage: () => import('./screens/LandingPage'),
    LandingSamplePage: () => import('./screens/LandingSamplePage'),
  },
  opensOnTop: ['LandingPage'],
  modules: {
    home: {
      HorizontalProductModule: () =>
        import('./strip/HorizontalProductList').then((file) => ({ default: file.HorizontalProductList })),
    },
  },
};
