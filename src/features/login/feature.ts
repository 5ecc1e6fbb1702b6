import type { Feature } from '@/navigation/features';

/** Every way to sign in. */
export const login: Feature = {
  name: 'login',
  routes: {
  },
  links: [],
};
