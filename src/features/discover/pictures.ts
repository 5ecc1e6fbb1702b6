import bookOpen from 'lucide/dist/esm/icons/book-open.mjs';
import compass from 'lucide/dist/esm/icons/compass.mjs';
import partyPopper from 'lucide/dist/esm/icons/party-popper.mjs';
import sprout from 'lucide/dist/esm/icons/sprout.mjs';
import thumbsUp from 'lucide/dist/esm/icons/thumbs-up.mjs';
import { line, scene, twoTone } from '@/ui/pictures/compose';

export const DiscoverImages = {
  nothingToDiscover: scene(compass),
  noCatalogue: scene(bookOpen, 'sky'),
  goGreen: scene(sprout),
  celebration: twoTone(partyPopper),
  like: line(thumbsUp),
};
