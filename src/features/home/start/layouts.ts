import { loadHomeLayout } from '@/flows/home-layout';
import type { AppDecorateTab } from '@/records/home-layout';
import { ask } from '@/store/ask';
import { CategoryActions } from '@/store/category/actions';
import { dispatch } from '@/store/current-store';
import { HomeActions } from '@/store/home/actions';
import { MainBanners } from './main-banners';

export interface HomeLayouts {
  standard?: AppDecorateTab[];
  express?: AppDecorateTab[];
}

async function listOfTabs(layout: Promise<AppDecorateTab[]>): Promise<AppDecorateTab[]> {
  const tabs = await layout;
  if (!Array.isArray(tabs)) throw new Error('The layout is no list of tabs');
  return tabs;
}

/**
 * Loads the layouts, and rejects when one fails. Both are replaced together, so that a failure leaves the page
 * unchanged; if there is no page yet, `show` gets the standard layout as soon as it is loaded.
 */
export async function loadLayouts(
  hasExpress: boolean,
  isFirst: boolean,
  show: (layouts: HomeLayouts) => void,
): Promise<void> {
  let banners: Promise<void> | undefined;
  const showWithBanners = async (layouts: HomeLayouts) => {
    if (Object.values(layouts).some(MainBanners.areUsedBy)) {
      banners ??= MainBanners.load();
      await banners;
    }
    show(layouts);
  };
  const loading = listOfTabs(loadHomeLayout());
  // The shortcuts of the express layout.
  if (hasExpress)
    dispatch(
      CategoryActions.getProductCategoryList(
        () => undefined,
        () => undefined,
      ),
    );
  const standard = await loading;
  if (!hasExpress || isFirst) await showWithBanners({ standard });
  if (!hasExpress) return;
  const express = await listOfTabs(ask(HomeActions.getAppDecorateListExpress));
  await showWithBanners({ standard, express });
}
