import { loadRecommendations } from '../blocks/recommendations/load-recommendations';
import { reportToTrackers } from '../tracking/reports';
import { reportToPartners } from './partner-reports';
import { loadSideContent } from './side-content';
import type { PageListener } from './types';

/** The listeners of the page's events, in this order. */
export const listeners: PageListener[] = [loadSideContent, loadRecommendations, reportToTrackers, reportToPartners];
