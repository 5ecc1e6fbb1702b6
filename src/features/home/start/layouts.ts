import { currentStore } from '@/config/current-store';
import type { CmsPage } from '@/records/cms';
import type { AppDecorateTab } from '@/records/home-layout';
import { MemberSession } from '@/session/member-session';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { CategoryActions } from '@/store/category/actions';
import type { AppAction } from '@/store/create-actions';
import { HomeActions } from '@/store/home/actions';

export interface HomeLayouts {
  standard?: AppDecorateTab[];
  express?: AppDecorateTab[];
}

/** A load that another one has overtaken is told nothing. Nobody waits for it longer than this. */
const PATIENCE = 20_000;

// biome-ignore lint/suspicious/noExplicitAny: each request names its own answer
type Answer = (value?: any) => void;
const nothing = () => undefined;

const dispatch = (action: AppAction) => currentStore.get()?.dispatch(action);

function ask<Result>(request: (onSuccess: Answer, onFailure: Answer) => AppAction): Promise<Result> {
  return new Promise((resolve, reject) => {
    setTimeout(reject, PATIENCE);
    dispatch(request(resolve, reject));
  });
}

/** Some layouts show the banners of the commerce backend, to members. */
const usesMainBanners = (tabs: AppDecorateTab[]) =>
  MemberSession.isLogin() && tabs.some(({ configJson }) => configJson?.includes('enableTMP":true'));

/** Puts the main banners into the store. Without them the layout shows all the same. */
async function loadMainBanners(): Promise<void> {
  try {
    const payload = { fields: 'DEFAULT', pageType: 'ContentPage', pageLabelOrId: 'homepage' };
    const page = await ask<CmsPage | undefined>((...answers) => AppDecorateActions.getCmsPages(payload, ...answers));
    const slots = page?.contentSlots?.contentSlot ?? [];
    const components = slots.flatMap((slot) =>
      slot.slotId === 'MainBannerSlot' ? (slot.components?.component ?? []) : [],
    );
    const ids = components
      .filter(({ banners }) => banners)
      .at(-1)
      ?.banners?.split(' ');
    if (ids) await ask((...answers) => AppDecorateActions.getCmsComponents('DEFAULT', ids.join(','), ...answers));
  } catch {
    // See above.
  }
}

/**
 * Loads the layouts, and fails when there is none to show. Both are replaced together, so that a failed one leaves
 * the page as it was; where there is no page yet, `show` gets the standard layout as soon as it is there.
 */
export async function loadLayouts(
  hasExpress: boolean,
  isFirst: boolean,
  show: (layouts: HomeLayouts) => void,
): Promise<void> {
  const showWithBanners = async (layouts: HomeLayouts) => {
    const lists = [layouts.standard, layouts.express].filter((tabs) => Array.isArray(tabs));
    if (lists.some(usesMainBanners)) await loadMainBanners();
    show(layouts);
  };
  // The shortcuts of the express layout.
  if (hasExpress) dispatch(CategoryActions.getProductCategoryList(nothing, nothing));
  const standard = await ask<AppDecorateTab[]>(HomeActions.getAppDecorateListHome);
  if (!hasExpress || isFirst) await showWithBanners({ standard });
  if (!hasExpress) return;
  const express = await ask<AppDecorateTab[]>(HomeActions.getAppDecorateListExpress);
  await showWithBanners({ standard, express });
}
