import { call } from 'redux-saga/effects';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import { advertising } from '@/network/endpoints/calls';
import { deviceId } from '@/platform/device-id';
import type { AdBeacons, SponsoredAd } from '@/records/advertisement';
import type { ProductBeacons, ProductWsDTO } from '@/records/product';
import { MemberSession } from '@/session/member-session';
import { SearchActions } from '@/store/search/actions';
import { type CallRow, defineCall, send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';

/** The fields that lists need of each product. */
export const listFields = 'FULL,products(ovraMarkDownPrice(FULL))';

const adBeacons = [
  'OnLoadBeacon',
  'OnViewBeacon',
  'OnClickBeacon',
  'OnFileClickBeacon',
  'OnBundleBasketChangeBeacon',
] as const satisfies (keyof AdBeacons)[];
const productBeacons = [
  'OnBasketChangeBeacon',
  'OnClickBeacon',
  'OnLoadBeacon',
  'OnViewBeacon',
  'OnWishlistBeacon',
] as const satisfies (keyof ProductBeacons)[];

/** The advertised products of a list. */
export interface Sponsored {
  sponsoredProducts: ProductWsDTO[];
  /** Those for a banner. */
  fsProducts: ProductWsDTO[];
  otherData: {
    fsProduct: { rendering: unknown; beacons: AdBeacons } | null;
    spProduct: { beacons: AdBeacons } | null;
  };
}

const pick = <Name extends string>(from: Partial<Record<Name, string>>, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, from[name]])) as Partial<Record<Name, string>>;

interface AdRequest {
  eventType?: string;
  pageId?: string;
  keyword?: string;
  /** What the list shows, in the partner's words; else the keyword counts. */
  sponsoredQuery?: string;
  searchSponsoredProductListFailure?: (error: unknown) => void;
}

/** Requests the advertising partner's products for a search or a category. */
export const sponsoredSearch: CallRow<AdRequest> = {
  isRead: true,
  *steps(run): Steps<Reply> {
    const { eventType, pageId, sponsoredQuery, keyword } = run.request;
    const data = {
      'criteo-partner-id': BuConfigFlags.getCriteoPartnerId(eventType),
      'retailer-visitor-id': yield call(deviceId),
      'customer-id': MemberSession.getMemberNumber(),
      'page-id': pageId,
      'event-type': eventType,
      [eventType === 'viewCategory' ? 'category' : 'keywords']: sponsoredQuery ?? keyword,
    };
    return yield* send(run, { record: ApiEndpoints.CriteoContentApi, data });
  },
  failure: [
    callback('searchSponsoredProductListFailure', 'rawError'),
    dispatch(SearchActions.searchSponsoredProductListFailure, 'rawError'),
  ],
};

const askPartner = defineCall(sponsoredSearch);
const findCategoryPath = defineCall({
  record: { ...ApiEndpoints.categoryBreadcrumbListApi, ...advertising },
  path: ({ request }: Run<{ categoryCode?: string }>) => ({ categoryCode: request.categoryCode }),
  lists: ['breadcrumbs?'],
});
const resolveAds = defineCall({ steps: readAds });

/** What a list says of itself. */
type Listed = Pick<AdRequest, 'eventType' | 'pageId'> & { query?: string; currentPage?: number };

/** What the pages of the last list ask the partner for. Nothing once it has not answered: each of them would wait anew. */
let last: { list?: string; sponsoredQuery?: string } = {};

/** The sponsored products of a list. A failure here never affects the list itself. */
export function* findSponsored({ eventType, pageId, query, currentPage }: Listed): Steps<Sponsored | undefined> {
  if (!query || !BuConfigFlags.isShowAds() || !BuConfigFlags.isFireEvents()) return undefined;
  const isCategory = eventType === 'viewCategory';
  if (!isCategory && eventType !== 'viewSearchResult') return undefined;
  const list = isCategory ? query.split(':').at(-1) : query;
  if (!currentPage || last.list !== list)
    last = { list, sponsoredQuery: isCategory ? yield* categoryPath(list) : query };
  const asked = last;
  // Ads are booked for search terms and categories, not for filtered or sorted lists.
  if (asked.sponsoredQuery === undefined || asked.sponsoredQuery.includes(':')) return undefined;
  const answer = yield* askPartner({ eventType, pageId, sponsoredQuery: asked.sponsoredQuery });
  if (!answer) asked.sponsoredQuery = undefined;
  const placements = answer?.data?.placements;
  if (!placements?.length) return undefined;
  return (yield* resolveAds({ placements }))?.data;
}

function* categoryPath(categoryCode?: string): Steps<string | undefined> {
  const path = yield* findCategoryPath({ categoryCode });
  const levels = path?.data?.breadcrumbs;
  return levels && ['1', ...levels.flatMap((level) => level.categoryCode ?? [])].join('>');
}

function* readAds(run: Run<{ placements: Record<string, SponsoredAd[]>[] }>): Steps<{ data: Sponsored }> {
  const found: Sponsored = { sponsoredProducts: [], fsProducts: [], otherData: { fsProduct: null, spProduct: null } };
  const ads = run.request.placements.flatMap((placement) => Object.values(placement)[0] ?? []);
  for (const ad of ads) {
    const beacons = pick(ad, adBeacons);
    if (ad.format === 'custom_tolvarycustomfs') {
      found.otherData.fsProduct = { rendering: ad.rendering, beacons };
      found.fsProducts.push(...(yield* findAdProducts(run, ad, { isFsProduct: true })));
    } else if (ad.format === 'sponsored_products') {
      found.otherData.spProduct = { beacons };
      found.sponsoredProducts.push(...(yield* findAdProducts(run, ad, { isSponsoredProduct: true })));
    }
  }
  return { data: found };
}

/** The products of an ad, in its order, without those that are not available. */
function* findAdProducts(run: Run, { products = [] }: SponsoredAd, mark: Partial<ProductWsDTO>): Steps<ProductWsDTO[]> {
  if (products.length === 0) return [];
  const codeOf = ({ ProductId }: { ProductId: string }) => `BP_${ProductId}`;
  const data = { currentPage: 0, pageSize: 0, fields: listFields, query: products.map(codeOf).join(',') };
  const record = { ...ApiEndpoints.productListSearchApi, ...advertising };
  const { products: found } = (yield* send(run, { record, data, lists: ['products'] })).data;
  return products.flatMap((ad) =>
    found
      .filter(({ code, stock }) => code === codeOf(ad) && stock?.stockLevelStatus !== 'outOfStock')
      .map((product) => ({ ...product, productBeacons: pick(ad, productBeacons), ...mark })),
  );
}
