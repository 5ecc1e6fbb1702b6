import type { Feature } from '@/navigation/features';

/** Live streams with their player, lists and hosts, and the page of shared videos. */
export const liveStream: Feature = {
  name: 'live-stream',
  routes: {
    Live: () => import('./screens/Live'),
    LiveStreamList: () => import('./screens/LiveStreamList'),
    LiveStreamProfile: () => import('./screens/LiveStreamProfile'),
    LiveStreamSearchMain: () => import('./screens/LiveStreamSearchMain'),
    VideoShare: () => import('./screens/VideoShare'),
  },
  links: [{ token: 'LIVESTREAM', open: async (id) => (await import('./open-link')).openLink(id) }],
  modules: { home: { LiveStreamModule: () => import('./home/LiveStreamModule') } },
};
