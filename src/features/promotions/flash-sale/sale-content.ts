import type { CmsComponent, CmsPage } from '@/records/cms';
import { componentsOf, slotsOf, splitIds } from '@/rules/content/landing-component-ids';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ask } from '@/store/ask';

/** The editors' content around the sales. */
export interface SaleContent {
  /** By the index of their tab; a deleted banner leaves a gap. */
  bannerArray: (CmsComponent | undefined)[];
  /** HTML, as the terms. */
  description: string;
  terms?: string;
}

const PAGE_SIZE = 7;

async function fetchBanners(ids: string[]): Promise<SaleContent['bannerArray']> {
  if (ids.length === 0) return [];
  const answer = await ask<{ component?: CmsComponent[] }>((done, failed) =>
    AppDecorateActions.getCmsComponents('DEFAULT', ids.join(','), done, failed, PAGE_SIZE),
  ).catch(() => undefined);
  return ids.map((id) => answer?.component?.find(({ uid }) => uid === id));
}

export async function fetchSaleContent(): Promise<SaleContent> {
  const payload = { fields: 'FULL', pageType: 'ContentPage', pageLabelOrId: 'flash-sales' };
  const page = await ask<CmsPage>((done, failed) => AppDecorateActions.getCmsPages(payload, done, failed));
  const at = (wanted: string) => componentsOf(slotsOf(page).find(({ position }) => position === wanted));
  const terms = at('PLPTermsConditions')[0]?.content;
  return {
    bannerArray: await fetchBanners(splitIds(at('FlashSaleMainBanner')[0]?.banners)),
    description: at('FlashSaleDisclaimerText')
      .flatMap(({ content }) => content || [])
      .join('<br>')
      // The editor's own wrapper element and its empty lines.
      .replace(/<\/?cx-paragraph>|<p><\/p>/g, ''),
    terms: typeof terms === 'string' ? terms : undefined,
  };
}
