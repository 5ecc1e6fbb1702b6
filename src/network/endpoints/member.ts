import type { MemberAddress } from '@/records/address';
import type { CartWsDTO } from '@/records/cart';
import type { userWsDTO } from '@/records/member';
import type { MemberCardPurchase, MemberTransfer } from '@/records/order-payment';
import type { PointBalance, PointPayment, PointTransaction } from '@/records/points';
import type { Empty } from '../endpoint-record';
import { cart, commerce, encrypted, json, middleware, oauth, quiet, site, user } from './calls';

const token = '/authorizationserver/oauth/token';
const grabCoupons = `${user}/grabCoupons`;

/** Tokens, registration, the member's profile, addresses, points and coupons. */
export const memberEndpoints = {
  // Token requests carry a form text.
  oauthTokenAPI: oauth.post(token),
  postGetTokenByUsernameAndPassword: oauth.post(token),
  // Sent to the token server, so that a refusal never starts a token refresh.
  postToLogout: oauth.post(token),
  customerLogoutApi: middleware.post('/customer/logout', { isQuiet: true }),
  deviceRegisterAPI: middleware.post('/device/register', { ...quiet, timeout: 10_000 }),
  notifyTokenRegisterAPI: middleware.post('/notify/token/register', quiet),
  requestOtpPassphrase: middleware.post('/otp/request', json),
  requestRegisterOtpPassphrase: commerce.post(`${site}/forms/{formId}/otp`, json),
  getHashedId: commerce.get(`${user}/hashedId`),
  getSubClub: commerce.get(`${user}/subClub`),
  postSocialMediaAPI: commerce.post(`${site}/socialMedia/login`, json),
  postLinkSocialMediaAPI: commerce.post(`${site}/users/current/socialMedia`, json),
  delinkSocialMediaAPI: commerce.delete(`${user}/socialMedia/{loginType}`),

  postUsersAPI: commerce.post<userWsDTO>(`${site}/users`, json),
  postRegistrationAPI: commerce.post(`${site}/{serverLink}`, json),
  postRegistrationpatchAPI: commerce.patch(`${site}/{serverLink}`, json),
  pointroveAccountValidateAPI: commerce.post(`${site}/loyaltyAccount/validate`, json),
  pointroveAccountValidateForceUpgradeAPI: commerce.post(
    `${site}/loyaltyAccount/validate/forceUpgrade?formId={formId}&lang={lang}&curr={curr}`,
    json,
  ),
  forgottenpasswordtokensAPI: commerce.post(`${site}/forgottenpasswordtokens/{method}`, json),
  resetpasswordAPI: commerce.post(`${site}/resetpassword`, json),
  loginAPI: commerce.put(`${user}/login`, json),
  passwordAPI: commerce.put(`${user}/password`, json),
  // The body is a form text.
  changePasswordAPI: commerce.put(`${user}/password/change`),

  getUsersUserIdAPI: commerce.get<userWsDTO>(user),
  patchUsersUserIdAPI: commerce.patch<userWsDTO>(user, json),
  deleteUsersUserIdAPI: commerce.delete(user, json),
  getTempCustomerProfile: commerce.get(`${site}/users/current/temporary`),
  getCustomergroupsAPI: commerce.get<Pick<userWsDTO, 'userGroups'>>(`${user}/customergroups`),
  userUserIdIsShowUpdateMobile: commerce.get(`${user}/showUpdateMobile`),
  updateMobileLastActiveAPI: commerce.post(`${user}/lastActive`, json),
  profileImageListAPI: middleware.get<{ image?: string }>('/profileImage/list'),
  profileImageUpdateAPI: middleware.post<{ image?: string }>('/profileImage/update', json),
  accountDeleteQuestionerAPI: middleware.get('/accountDelete/questions'),
  postAccountDeleteAPI: middleware.post('/accountDelete/answer', json),

  getAddressesAPI: commerce.get<{ addresses?: MemberAddress[] }>(`${user}/addresses`),
  postAddressesAPI: commerce.post(`${user}/addresses`, json),
  getAddressesAddressIdAPI: commerce.get<MemberAddress>(`${user}/addresses/{{addressId}}`),
  patchAddressesAddressIdAPI: commerce.patch(`${user}/addresses/{addressId}`, json),
  deleteAddressesAddressIdAPI: commerce.delete(`${user}/addresses/{addressId}`),
  addressesBillingAPI: commerce.get<{ addresses?: MemberAddress[] }>(`${user}/billingAddresses`),
  lastuseddDeliveryaddressAPI: commerce.get(`${user}/lastUsed/deliveryAddress`),
  // The address's id follows the path.
  putAddressDeliveryAPI: commerce.put(`${cart}/deliveryAddress`),
  deleteAddressDeliveryAPI: commerce.delete(`${cart}/deliveryAddress`, json),
  getPrefilledAddressAPI: commerce.get(`${site}/addresses/byPostalCode/{postalCode}`),
  getAddressSuggestionsAPI: commerce.get(`${site}/addresses/suggestions`),
  getPlaceIdAPI: commerce.get(`${site}/addresses/geocode`),
  getAddressPlaceDetailsAPI: commerce.get(`${site}/addresses/places/{placeId}?sessionToken={sessionToken}`),

  getMembercartsAPI: commerce.get<{ carts?: CartWsDTO[] }>(`${user}/membercarts`),
  loyaltyAttributesAPI: commerce.get<userWsDTO['loyaltyInformation']>(`${user}/loyalty`),
  userIdLoyaltyAPI: commerce.post<userWsDTO['loyaltyInformation']>(`${user}/loyalty`, json),
  postMemberCardForPurchaseApi: commerce.post<CartWsDTO>(`${user}/memberCard/cart`),
  getMemberCardPurchaseApi: commerce.get<MemberCardPurchase>(`${user}/memberCard`),
  postAddMemberCardPurchaseApi: commerce.post(`${cart}/memberCard`),
  postMemberTransferApi: commerce.post<MemberTransfer>(`${user}/memberCard/transfer/{orderCode}`),

  usersUserIdMemberPointBalanceAPI: commerce.get<PointBalance>(`${user}/points/balance`),
  getUsersUserIdMemberPointTransactionsApi: commerce.get<{ entries?: PointTransaction[] }>(
    `${user}/points/transactions`,
  ),
  getPayWithPointsApi: commerce.get<PointPayment>(`${cart}/paywithpoints`),
  // The body is a form text.
  redeemMemberPointsApi: commerce.post<PointPayment>(`${cart}/paywithpoints`),
  usersUserIdCartsCartIdPaywithpointsAPI: commerce.delete<Empty>(`${cart}/paywithpoints`),

  usersUserIdCouponsAPI: commerce.get(`${user}/coupons`),
  directECouponIdAPI: commerce.post(`${user}/coupons/direct/{couponId}`, json),
  getCartsCartIdCouponsAPI: commerce.get(`${site}/users/current/carts/current/coupons`),
  postCartsCartIdCouponsAPI: commerce.post(`${cart}/coupons`, json),
  cartsCartIdCouponsCouponIdAPI: commerce.delete(`${cart}/coupons/{couponId}`),
  // The service adds "&voucherStatus=" and "&validationUsage=".
  usersUserIdOvravouchersAPI: commerce.get(`${user}/ovravouchers?fields=FULL`),
  getOvravouchersAPI: commerce.get(`${cart}/ovravouchers`),
  postOvravouchersVoucherIdAPI: commerce.post(`${cart}/ovravouchers`, json),
  // For e-wallet vouchers the service removes "userId=current&cartId=current&" from the query.
  deleteOvravouchersVoucherIdAPI: commerce.delete(
    `${cart}/ovravouchers/{voucherId}?userId=current&cartId=current&fields=DEFAULT`,
    json,
  ),
  postMemberRewardApi: commerce.post(`${user}/rewards`, json),
  postRedeemMemberRewardsCouponApi: commerce.post(`${user}/rewards/{couponId}/redeem`, json),
  getGrabCoupons: commerce.get(grabCoupons),
  postGrabCoupons: commerce.post(`${grabCoupons}/{couponId}`, json),

  mCouponListAPI: middleware.post('/mCoupon/list', { ...encrypted, isQuiet: true }),
  mCouponDetailAPI: middleware.post('/mCoupon/detail', { ...encrypted, isQuiet: true }),
  mCouponRedeemAPI: middleware.post('/mCoupon/redeem', encrypted),
  mCouponExpiredAPI: middleware.post('/mCoupon/updateCouponExpired', encrypted),
  mCouponReferStoreAPI: middleware.post('/mCoupon/referStore/list', json),
  mCouponReferStoreIsUsedAPI: middleware.post('/mCoupon/referStore/isUsed', quiet),

  getAllEstampForCurrentCustomer: commerce.get(`${user}/estamps`),
  getEstampCampaignsAPI: commerce.get(`${site}/estampCampaigns`),
  getEstampCampaignsDetailAPI: commerce.get(`${site}/estampCampaigns/{estampCampaignCode}`),
  getUserEstampCampaignsAPI: commerce.get(`${user}/estampCampaigns`),
  getUserEstampCampaignsHistoryAPI: commerce.get(`${user}/estampCampaigns/history`),
  getMissionDetailsApi: commerce.get(`${user}/missions`),
  claimMissionRewardAPI: commerce.post(`${user}/missions/claim`, json),
  getMissionResultAPI: commerce.get(`${user}/missions/orders/{orderCode}`),
};
