import type { Feature } from '@/navigation/features';

/** Finding products by text, voice, photo and barcode, at the commerce backend or in the hosted index. */
export const search: Feature = {
  name: 'search',
  routes: {
    search: () => import('./screens/SearchMain'),
    SearchAlgolia: () => import('./screens/SearchAlgolia'),
    AlgoSearchResult: () => import('./screens/AlgoSearchResult'),
    search_camera: () => import('./screens/SearchCamera'),
    SearchCameraResult: () => import('./screens/SearchCameraResult'),
    BarCodeScanner: () => import('./screens/BarCodeScanner'),
  },
  opensOnTop: ['search', 'AlgoSearchResult', 'search_camera', 'SearchCameraResult', 'BarCodeScanner'],
};
