import type { CardName } from '../cards/rows';
import type { ProfileFilters } from '../service/profile-filters';

export type SectionName = CardName | 'capsules' | 'filterRow' | 'guestBlock' | 'myConcerns' | 'hueroom' | 'steps';

interface Viewer {
  isMember: boolean;
  filters: ProfileFilters;
  hasHueroom: boolean;
  hasHotPicks: boolean;
}

/** The sections under the summary, from the top. */
export function sectionsFor({ isMember, filters, hasHueroom, hasHotPicks }: Viewer): SectionName[] {
  const skincare = isMember && filters.skincare === 'show';
  const makeup = isMember && filters.makeup === 'show';
  const other = filters.other === 'show';
  const rows: [SectionName, boolean][] = [
    ['capsules', other],
    ['filterRow', isMember],
    ['guestBlock', !isMember],
    ['purchased', true],
    ['beautyTips', other],
    ['recentlyFavourited', isMember],
    ['myConcerns', skincare],
    ['glowscanLab', skincare],
    ['foundationFinder', makeup && !other],
    ['tintly', isMember],
    ['hueroom', makeup && hasHueroom],
    ['colourOfTheYear', isMember],
    ['steps', skincare],
    ['foundationFinder', isMember && other],
    ['makeupHotPicks', makeup && hasHotPicks],
  ];
  return rows.flatMap(([name, isShown]) => (isShown ? name : []));
}
