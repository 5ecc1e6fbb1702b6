import { serverNow } from '@/config/server-clock';
import type { CmsComponent, CmsPage } from '@/records/cms';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ask } from '@/store/ask';
import { catalogueIdsOf, cataloguesOf, type LatestCatalogEntry, sortByPage } from './catalogue-rules';

async function loadComponents(ids: string[]): Promise<CmsComponent[]> {
  if (ids.length === 0) return [];
  const { component } = await ask<{ component?: CmsComponent[] }>((done, failed) =>
    AppDecorateActions.getCmsComponents('DEFAULT', ids.join(','), done, failed, ids.length),
  );
  return (component ?? []).filter(Boolean);
}

export async function loadCatalogues(): Promise<LatestCatalogEntry[]> {
  const request = { fields: 'DEFAULT', pageType: 'ContentPage', pageLabelOrId: '/dmIndex' };
  const page = await ask<CmsPage>((done, failed) => AppDecorateActions.getCmsPages(request, done, failed));
  return cataloguesOf(await loadComponents(catalogueIdsOf(page)), serverNow());
}

/** The catalogue with its pages. */
export const withPages = async (entry: LatestCatalogEntry): Promise<LatestCatalogEntry> => ({
  ...entry,
  subpage: sortByPage(await loadComponents(entry.subPageIds)),
});
