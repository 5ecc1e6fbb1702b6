import { asList } from '@/basics/as-list';
import type { CmsComponent, CmsPage } from '@/records/cms';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ask } from '@/store/ask';

const searchPage = { fields: 'DEFAULT', pageType: 'ContentPage', pageLabelOrId: '/search' };

/** The components of each slot of this name on the content page of the search. */
async function slotsNamed(name: string): Promise<CmsComponent[][]> {
  const page = await ask<CmsPage | undefined>((...answers) => AppDecorateActions.getCmsPages(searchPage, ...answers));
  return asList(page?.contentSlots?.contentSlot)
    .filter(({ slotId }) => slotId === name)
    .map(({ components }) => asList(components?.component));
}

/** The keywords that the shop's editors recommend. */
export async function loadHotKeywords(): Promise<string[]> {
  const slots = await slotsNamed('HotSuggestItemSlot');
  return [...new Set(slots.flat().flatMap(({ linkName }) => linkName || []))];
}

/** The codes of the products that they offer when nothing is found. */
export async function loadCarouselCodes(): Promise<string | undefined> {
  const slots = await slotsNamed('SearchProductCarouselSlot');
  return slots.map(([first]) => first?.productCodes).findLast(Boolean);
}
