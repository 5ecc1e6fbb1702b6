import type { Feature } from '@/navigation/features';

/** The bag and what stands around it. */
export const bag: Feature = {
  name: 'bag',
  routes: { MyBagFreeSample: () => import('./screens/MyBagFreeSample') },
};
