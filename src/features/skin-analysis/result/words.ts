import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { SkinConcern } from '@/records/skin-analysis';
import { Images } from '@/ui/pictures/images';
import { getCmsContent, getContentByConcernCode, getOverallIcon } from '../helper/catalogue';

export const messageOr = (code: string, fallback = '') => MessageCatalogue.getMessage(code) || fallback;
export const overallText = (code: string) => getCmsContent('GLOWSCAN_OVERALL', code);
export const prescriptionText = (code: string) => getCmsContent('GLOWSCAN_PRESCRIPTION', code);

export const concernText = (prefix: string, { concernCode }: SkinConcern) =>
  getContentByConcernCode('GLOWSCAN_CONCERN', prefix, concernCode);

/** A tick replaces an icon that the catalogue lacks. */
export function iconOf({ concernCode = '' }: SkinConcern) {
  const uri = getOverallIcon(concernCode);
  return uri === concernCode ? Images.tolvary_tick_unselected() : { uri };
}
