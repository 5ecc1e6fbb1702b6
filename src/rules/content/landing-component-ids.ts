import type { CmsComponent, CmsContentSlot, CmsPage } from '@/records/cms';

/** Lists in components are texts, separated by single spaces. */
export const splitIds = (list: string | undefined): string[] =>
  list && typeof list === 'string' ? list.split(' ') : [];

/** The slots of a page and the components of a slot, without missing entries. */
export const slotsOf = (page: CmsPage | undefined): CmsContentSlot[] => present(page?.contentSlots?.contentSlot);
export const componentsOf = (slot: CmsContentSlot | undefined): CmsComponent[] => present(slot?.components?.component);

const present = <Item>(list: Item[] | undefined): Item[] => (Array.isArray(list) ? list.filter(Boolean) : []);

type ListField = 'banners' | 'events' | 'blogPosts' | 'subcategories';

/** The first part that the slot's position contains determines the field with the components' list. */
const lists: [part: string, field: ListField][] = [
  ['BannerCarousel', 'banners'],
  ['BrandHeroBanner', 'banners'],
  ['BrandBannerCarousel', 'banners'],
  ['Events', 'events'],
  ['BlogPost', 'blogPosts'],
  ['Subcategories', 'subcategories'],
];

type IdsOf = (position: string | undefined, component: CmsComponent | undefined) => string[];

const getLandingComponentsId: IdsOf = (position, component) => {
  const [, field] = lists.find(([part]) => position?.includes(part)) ?? [];
  return field ? splitIds(component?.[field]) : [];
};
const getServiceComponentsId: IdsOf = (position, component) =>
  position?.includes('Services') ? splitIds(component?.serviceRows) : [];

const ofPage = (idsOf: IdsOf) => (page: CmsPage | undefined) =>
  slotsOf(page).flatMap((slot) => componentsOf(slot).flatMap((component) => idsOf(slot.position, component)));

/** The components that a page refers to in its slots and that must be requested, in page order. */
export const LandingComponentIds = {
  getLandingComponentsIds: ofPage(getLandingComponentsId),
  getServiceComponentsIds: ofPage(getServiceComponentsId),

  // No screen uses these yet.
  getLandingComponentsId,
  getServiceComponentsId,
};
