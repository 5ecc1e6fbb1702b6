import { ApiClients } from '@/network/api-clients';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord } from '@/network/endpoint-record';
import { encryptValue } from '@/network/request-headers';

function post({ api, isPersonal }: EndpointRecord, body: object) {
  const { encrypted, iv } = encryptValue(body);
  return ApiClients.kOltApi.post(api, encrypted, { headers: { 'X-Content-IV': iv }, isPersonal });
}

/** The middleware's coupon operations as plain functions: no identity headers, no store action, unchanged errors. */
export const MCouponApis = {
  getCouponList: (type: 'USED' | 'UNUSED') => post(ApiEndpoints.mCouponListAPI, { type }),
  getCouponDetail: (mcouponId: number) => post(ApiEndpoints.mCouponDetailAPI, { mcouponId }),
  redeemCoupon: (mcouponId: number) => post(ApiEndpoints.mCouponRedeemAPI, { mcouponId }),
  updateCouponExpired: (mcouponId: number) => post(ApiEndpoints.mCouponExpiredAPI, { mcouponId }),
};
