import { FaEventLog } from '@/analytics/fa-event-log';
import type { SkinAnalyzerParams } from '../routes';

/** The first that is set counts. */
const labels: [keyof SkinAnalyzerParams, string][] = [
  ['pushFromCapsule', 'BeautyProfile_first'],
  ['revisit', 'BeautyProfile_revisit'],
  ['firstTime', 'BeautyProfile_first'],
  ['fromBeautyProfileModule', 'BeautyProfile_first_HomeBanner'],
  ['isBpFloatingButton', 'Floating Button'],
];

/** Reports to analytics how the shopper opened the analysis. */
export function sendOpeningEvent(params: SkinAnalyzerParams | undefined): void {
  const label = labels.find(([name]) => params?.[name])?.[1];
  if (label) FaEventLog.sendModifaceTotalCountFAEvent(label);
}
