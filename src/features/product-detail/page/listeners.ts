import { loadSocialProof } from '../blocks/social/load-social-proof';
import { reportToPartners } from './partner-reports';
import { loadSideContent } from './side-content';
import type { PageListener } from './types';

/** Who hears what happens on the page, in this order. */
export const listeners: PageListener[] = [loadSideContent, loadSocialProof, reportToPartners];
