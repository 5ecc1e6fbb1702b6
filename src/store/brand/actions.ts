import type { BrandDetail, BrandListEntry, BrandRanking } from '@/records/catalogue';
import type { MatchBrand, MatchProduct } from '@/records/foundation-finder';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type Requests = {
  getBrandList: Callbacks<BrandListEntry[]>;
  getBrandDetail: [name: string, ...Callbacks<{ data?: BrandDetail }>];
  getProductAndColorListByBrandCode: [brand: { brandCode: string }, ...Callbacks<{ data?: MatchProduct[] }, unknown>];
  getKoltBrandList: [wanted: { brandNameKeyword: string }, ...Callbacks<{ data?: MatchBrand[] }, unknown>];
  getBrandRecommendation: [member: { memberNumber?: string }, success?: (ranking: BrandRanking) => void];
};

export const { ActionTypes, Actions: BrandActions } = createActions({
  ...triplet('getBrandList', ['onSuccess', 'onFailure'], ['param']),
  ...triplet('getBrandDetail', ['name', 'onSuccess', 'onFailure'], ['param']),
  ...triplet('getProductAndColorListByBrandCode', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('getKoltBrandList', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('getBrandRecommendation', ['payload', 'success', 'failure']),
  updateNormalData: ['param'],
}).typed<Requests>();
