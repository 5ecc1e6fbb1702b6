import trendingDown from 'lucide/dist/esm/icons/trending-down.mjs';
import { crown, crownBox, line } from '@/ui/pictures/compose';
import { getters } from '@/ui/pictures/getters';
import * as icons from '@/ui/pictures/page-icons';
import { Colors } from '@/ui/tokens/design-tokens';

/** The pictures that only the ranking of keywords draws. */
export const RankingImages = getters({
  search_up: line(icons.trendingUp, Colors.strongPink),
  search_down: line(trendingDown, Colors.tolvarGreen),
  search_same: line(icons.minus, Colors.warmGrey),
  search_crown_gold: crown('gold'),
  search_crown_silver: crown('silver'),
  search_crown_bronze: crown('bronze'),
  search_crown_box_gold: crownBox('gold'),
  search_crown_box_silver: crownBox('silver'),
  search_crown_box_bronze: crownBox('bronze'),
});
