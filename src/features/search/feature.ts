import type { Feature } from '@/navigation/features';

/** The search bar, keywords to search for, voice input and the barcode scanner. */
export const search: Feature = {
  name: 'search',
  routes: { BarCodeScanner: () => import('./screens/BarCodeScanner') },
};
