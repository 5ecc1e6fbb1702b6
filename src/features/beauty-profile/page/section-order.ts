import type { CardName } from '../cards/rows';
import type { ProfileFilters } from '../service/profile-filters';

export type SectionName = CardName | 'capsules' | 'filterRow' | 'guestBlock' | 'myConcerns' | 'hueroom' | 'steps';

interface Viewer {
  isMember: boolean;
  filters: ProfileFilters;
  hasHueroom: boolean;
  hasHotPicks: boolean;
  /** These come last: their content was missing when the page was shown. */
  late?: Partial<Record<SectionName, boolean>>;
}

/** The sections under the summary, from the top. */
export function sectionsFor({ isMember, filters, hasHueroom, hasHotPicks, late = {} }: Viewer): SectionName[] {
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
  const sections = rows.flatMap(([name, isShown]) => (isShown ? name : []));
  return sections.sort((a, b) => Number(late[a] ?? false) - Number(late[b] ?? false));
}
