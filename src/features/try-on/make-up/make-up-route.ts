import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';

/** One screen serves both; the name tells analytics which layout the market has. */
export const makeUpRoute = () =>
  BuConfigFlags.isEnableModifaceModifaceNewLayout() ? 'modiface_ar_main_page_v3' : 'modiface_ar_main_page';
