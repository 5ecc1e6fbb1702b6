import type { BrandDetail, Breadcrumb } from '@/records/catalogue';
import type { CmsComponent, CmsPage } from '@/records/cms';
import type { PageComponentVO } from '@/records/page-component';
import { LandingComponentIds } from '@/rules/content/landing-component-ids';
import type { LandingPageType } from '@/rules/content/landing-page-type';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ask } from '@/store/ask';
import { BrandActions } from '@/store/brand/actions';
import { CategoryActions } from '@/store/category/actions';
import { PageComponentActions } from '@/store/page-component/actions';
import { brandIdOf } from './page-view-events';

/** What a landing page shows. */
export interface LandingContent {
  landing: CmsPage;
  /** The components that the page's slots refer to by uid. */
  components: CmsComponent[];
  /** The middleware's banners. */
  pageComponents: PageComponentVO[];
}

/** Pages without their own code. */
const defaultCodes: Partial<Record<LandingPageType, string>> = {
  Brand: 'BrandLandingPage',
  ProductBrandCode: 'BrandLandingPage',
  Category: 'CategoryLandingPage',
  Promotion: 'PromotionLandingPage',
  StoreServices: 'service-and-event',
};

async function loadComponents(page: CmsPage): Promise<CmsComponent[]> {
  const { getLandingComponentsIds, getServiceComponentsIds } = LandingComponentIds;
  const ids = [...new Set([...getLandingComponentsIds(page), ...getServiceComponentsIds(page)])].filter(Boolean);
  if (ids.length === 0) return [];
  const { component = [] } = await ask<{ component?: CmsComponent[] }>((done, failed) =>
    AppDecorateActions.getCmsComponents('DEFAULT', ids.join(','), done, failed, Math.max(ids.length, 200)),
  );
  return component.filter(Boolean);
}

const loadBanners = (type: string, code: string) =>
  ask<{ data?: { pageComponentVOList?: PageComponentVO[] }[] }>((done, failed) =>
    PageComponentActions.getPageComponentList(type, code, done, failed),
  ).then(({ data }) => data?.[0]?.pageComponentVOList ?? []);

const orNothing = <Item>(list: Promise<Item[]>): Promise<Item[]> => list.catch(() => []);

/** Rejects when the page itself cannot be loaded. Missing additional data is left out. */
export async function loadLandingContent(type: LandingPageType | undefined, code?: string): Promise<LandingContent> {
  const pageLabelOrId = code || (type && defaultCodes[type]);
  const banners = orNothing(loadBanners(type ?? '', code ?? ''));
  const landing = await ask<CmsPage>((done, failed) =>
    AppDecorateActions.getCmsPages({ fields: 'FULL', pageType: 'ContentPage', pageLabelOrId }, done, failed),
  );
  const [components, pageComponents] = await Promise.all([orNothing(loadComponents(landing)), banners]);
  return { landing, components, pageComponents };
}

/** The record of the page's brand, which gives the page its name, logo and story. */
export const loadBrand = (nameOrCode: string): Promise<BrandDetail | undefined> =>
  ask<{ data?: BrandDetail }>((done, failed) =>
    BrandActions.getBrandDetail(brandIdOf(nameOrCode) ?? '', done, failed),
  ).then(({ data }) => data);

/** The path from the top category to the page's. */
export const loadBreadcrumbs = (code: string): Promise<Breadcrumb[]> =>
  ask<{ breadcrumbs?: Breadcrumb[] }>((done, failed) => CategoryActions.getCategoryBreadCrumb(code, done, failed)).then(
    ({ breadcrumbs = [] }) => breadcrumbs,
  );
