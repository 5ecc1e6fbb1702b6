import glasses from 'lucide/dist/esm/icons/glasses.mjs';
import shieldCheck from 'lucide/dist/esm/icons/shield-check.mjs';
import { disc, line } from '@/ui/pictures/compose';
import * as icons from '@/ui/pictures/page-icons';
import { Palette } from '@/ui/tokens/design-tokens';

const onBrand = (icon: typeof icons.check) => disc(icon, Palette.brand, Palette.onBrand);

/** The icons of the pages before the result. */
export const RunImages = {
  noGlasses: onBrand(glasses),
  hairBack: onBrand(icons.userRound),
  faceCamera: onBrand(icons.scanFace),
  daylight: onBrand(icons.sun),
  passed: onBrand(icons.check),
  lab: line(icons.sparkles, Palette.brand),
  privacy: line(shieldCheck, Palette.brand),
  camera: line(icons.camera),
  gallery: line(icons.image),
  onward: line(icons.arrowRight),
  again: line(icons.refresh),
  tips: line(icons.lightbulb),
};
