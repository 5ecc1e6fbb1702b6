import { Dimensions, Platform } from 'react-native';
import { APP_ENVIRONMENT } from '@/config/build/build-config';
import { appName, appVersion } from '@/platform/app-info';
import { randomUuid } from '@/platform/random-uuid';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession } from '@/session/member-session';
import { currentStore } from '@/store/current-store';
import type { TrackingRecord } from './tracking-batch';

/** The recommendation through which a product was shown. */
export interface Recommendation {
  _id?: unknown;
  product_code?: string;
  /** A list when a member has chosen several interests. */
  display?: string | string[];
  original?: string | string[];
  referrerCategoryCode?: string;
  referrerDisplay?: string;
  referrerOriginal?: string;
}

export interface SearchDetail {
  searchType?: 'textSearch' | 'categorySearch';
  currentSearchKeyword?: string;
  positionIndex?: number;
}

export interface CategoryDetail {
  positionIndex?: number;
  categoryCode?: string;
  brandCode?: string;
}

/** The id ends at its first "_"; without one there is nothing to report. */
export const recommendationId = (recommendation: Recommendation | null | undefined): string =>
  typeof recommendation?._id === 'string' ? (recommendation._id.split('_')[0] ?? '') : '';

export const productItem = (product: ProductWsDTO | null | undefined) => ({
  brandCode: ProductUtils.getPDPBrandCode(product),
  brandName: ProductUtils.getPDPBrandName(product),
  id: ProductUtils.getPDPCode(product),
  name: ProductUtils.getPDPProductName(product),
  price: ProductUtils.getPDPPriceValue(product),
  variant: ProductUtils.getProductVariantCode(product),
});

/** The origin fields of each record, created again for each. */
function commonMessage() {
  const { language = '', region = '' } = currentStore.state()?.store ?? {};
  const { width, height } = Dimensions.get('window');
  const now = Date.now();
  return {
    eventId: `${APP_ENVIRONMENT}_${Platform.OS}_${randomUuid()}`,
    isRegistered: MemberSession.isLogin() ? 'Y' : 'N',
    memberId: MemberSession.getMemberId(),
    sessionId: `${Math.floor(now / 1000)}${MemberSession.getMemberNumber()}`,
    language: language.replace('-', '_'),
    siteCode: region,
    channel: 'mobile',
    timeStamp: now,
    deviceInfo: {
      appName: appName(),
      appVersion: appVersion(),
      deviceCategory: 'mobile',
      screenResolution: `${Math.round(width)}x${Math.round(height)}`,
    },
  };
}

export const trackingRecord = (name: string, parts: TrackingRecord): TrackingRecord => ({
  event: name,
  eventType: name,
  ...commonMessage(),
  ...parts,
});

/** The recommendation fields of every record. */
export const recommended = (recommendation: Recommendation) => ({
  recommendType: 'O2AI',
  recommendationId: recommendationId(recommendation),
  referrerProduct: recommendation.product_code ?? '',
  recommendUUID: randomUuid(),
});

/** Products found by a search are reported together with it. */
export const action = (detail: SearchDetail | undefined, product: unknown, plain: TrackingRecord): TrackingRecord =>
  detail?.searchType
    ? {
        searchResultAction: {
          searchType: detail.searchType,
          currentSearchKeyword: detail.currentSearchKeyword,
          positionIndex: detail.positionIndex,
          product,
        },
      }
    : { clickAction: plain };
