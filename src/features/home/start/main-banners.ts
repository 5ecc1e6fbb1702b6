import type { CmsComponent, CmsPage } from '@/records/cms';
import type { AppDecorateTab } from '@/records/home-layout';
import { MemberSession } from '@/session/member-session';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ask } from '@/store/ask';

/** Kept here: the store only holds the components of the last request, which soon is another module's. */
let loaded: CmsComponent[] = [];
/** The id of the member for whom they were chosen. */
let loadedFor: string | undefined;

async function fetchBanners(): Promise<CmsComponent[]> {
  const payload = { fields: 'DEFAULT', pageType: 'ContentPage', pageLabelOrId: 'homepage' };
  const page = await ask<CmsPage | undefined>((...answers) => AppDecorateActions.getCmsPages(payload, ...answers));
  const ids = (page?.contentSlots?.contentSlot ?? [])
    .flatMap(({ slotId, components }) => (slotId === 'MainBannerSlot' ? (components?.component ?? []) : []))
    .filter(({ banners }) => banners)
    .at(-1)
    ?.banners?.split(' ');
  if (!ids) return [];
  const reply = await ask<{ component?: CmsComponent[] } | undefined>((...answers) =>
    AppDecorateActions.getCmsComponents('DEFAULT', ids.join(','), ...answers),
  );
  return reply?.component ?? [];
}

/** The banners of the commerce backend, which some layouts show to members. */
export const MainBanners = {
  areUsedBy: (tabs: AppDecorateTab[]): boolean =>
    MemberSession.isLogin() && tabs.some(({ configJson }) => configJson?.includes('enableTMP":true')),

  /** Never rejects: without them the layout is still shown. */
  async load(): Promise<void> {
    const member = MemberSession.getUserProfile()?.uid;
    loaded = await fetchBanners().catch(() => []);
    loadedFor = member;
  },

  get: (): CmsComponent[] =>
    MemberSession.isLogin() && loadedFor === MemberSession.getUserProfile()?.uid ? loaded : [],
};
