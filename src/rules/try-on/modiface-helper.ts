import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';

/** Trying on make-up and hair colours through the camera. */
export const ModifaceHelper = {
  isEnableModiface: (): boolean => Boolean(BuConfigFlags.isKeyEnabled('IS_MODIFACE_ENABLED')),
};
