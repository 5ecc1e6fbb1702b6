import { Images } from '@/ui/pictures/images';
import { say } from '../page/catalogue';

const prefix = 'BP_BEAUTY_PROFILE_SKIN_TYPE_';

/** A skin type as the shopper reads it. */
export const skinTypeText = (skinType: string) => say(prefix + skinType.toUpperCase(), skinType);

const icons = [
  ['DRY', Images.glowscan_skin_type_dry],
  ['NORMAL', Images.glowscan_skin_type_normal],
  ['COMBINATION', Images.glowscan_skin_type_combination],
  ['OILY', Images.glowscan_skin_type_oily],
  ['SENSITIVE', Images.glowscan_skin_type_sensitive],
] as const;

/** The icon of the first type whose name the text contains. A name that the catalogue lacks matches nothing. */
export function skinTypeIcon(text = '') {
  const match = icons.find(([type]) => say(prefix + type) && text.includes(say(prefix + type)));
  return (match?.[1] ?? Images.glowscan_skin_type_normal)();
}
