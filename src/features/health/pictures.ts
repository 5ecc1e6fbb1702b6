import pill from 'lucide/dist/esm/icons/pill.mjs';
import stethoscope from 'lucide/dist/esm/icons/stethoscope.mjs';
import store from 'lucide/dist/esm/icons/store.mjs';
import video from 'lucide/dist/esm/icons/video.mjs';
import { scene, twoTone } from '@/ui/pictures/compose';

export const HealthImages = {
  doctor: scene(stethoscope),
  pharmacy: twoTone(store),
  call: twoTone(video),
  medicine: twoTone(pill),
};
