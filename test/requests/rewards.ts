/*
 * Supplies requests for coupons, vouchers, reward points, missions, flash sales and interests, as
 * one list made by one member. Many come in runs on the same coupon or voucher, where an earlier
 * request gives a later one something to work on. Codes are fixed here, except for the cart and
 * the open order, which come from the member's data.
 */
import { CouponDetailActions } from '@/store/coupon-detail/actions';
import { ECouponVoucherActions as Coupons } from '@/store/e-coupon-voucher/actions';
import { FlashSaleActions } from '@/store/flash-sale/actions';
import { InterestSelectionActions as Interests } from '@/store/interest-selection/actions';
import { LoginActions } from '@/store/login/actions';
import { McouponActions } from '@/store/mcoupon/actions';
import { MemberPointsActions as Points } from '@/store/member-points/actions';
import { MissionActions } from '@/store/mission/actions';
import type { Sample } from './sample';

/**
 * The timestamp is a constant, so both preference requests send the same body on every run.
 * Registering adds a member number to it.
 */
const choice = { categoryCode: 'skincare', taggings: ['hydration'], timestamp: 1_800_000_000 };
/**
 * The mission call takes the user, 'current', as a separate argument, so this body names only the
 * site, campaign and mission.
 */
const claim = { baseSiteId: 'tvyhk', campaignId: 'GET-STARTED', missionId: 'sign-in' };
/**
 * Applying and removing must name the same voucher. Applying sends `{ voucherId: 'EV-1001-4',
 * type: 'E_WALLET', value: 25 }` with the callbacks; removing leaves out the value.
 */
const walletVoucher = { voucherId: 'EV-1001-4', type: 'E_WALLET' };

/**
 * WELCOME10 is collected first, then put on the cart, read there and taken off. Coupon 7001 is
 * viewed before it is redeemed and then marked as expired, while the separate detail call uses
 * 7002 and so does not depend on what became of 7001. New samples for a coupon belong before the
 * step that uses it up.
 */
export const rewardSamples: Sample[] = [
  [(d, f) => Coupons.getUsersUserIdCoupons(d, f), { kept: (s) => s.ecouponvouchers.couponListWsDTO?.vouchers?.[0] }],
  (d, f) => Coupons.postUsersUserIdDirectEcoupon({ couponId: 'WELCOME10' }, d, f),
  (d, f) => Coupons.getGrabCoupons({ sortBy: 'latest' }, d, f),
  (d, f) => Coupons.postGrabCoupons({ couponId: 'GLOW50' }, d, f),
  (_d, _f, { cartId }) => Coupons.postCartsCartIdCoupons('current', cartId, 'WELCOME10'),
  (_d, _f, { cartId }) => Coupons.getCartsCartIdCoupons('current', cartId, 'FULL'),
  (_d, _f, { cartId }) => Coupons.deleteCartsCartIdCouponsCouponId('current', cartId, 'WELCOME10'),
  [
    (d, f) => Coupons.getUsersUserIdOvravouchers(d, f, { voucherStatus: 'READY' }),
    { kept: (s) => s.ecouponvouchers.checkoutVoucherListWsDTO?.vouchers?.[0] },
  ],
  (onSuccess, onFail) => Coupons.postOvravouchersVoucherId({ ...walletVoucher, value: 25, onSuccess, onFail }),
  () => Coupons.getOvravouchers(),
  (onSuccess, onFail) => Coupons.deleteOvravouchersVoucherId({ ...walletVoucher, onSuccess, onFail }),
  [() => Coupons.getAllEstampForCurrentCustomer(), { kept: (s) => s.ecouponvouchers.estamps?.[0] }],
  [
    (d, f) => Coupons.postUsersRewardsCoupon({}, d, f),
    { kept: (s) => s.ecouponvouchers.usersRewardsCouponData?.vouchers?.[0]?.memberRewardProduct },
  ],
  () => Points.getUsersUserIdMemberPointBalance(),
  (d, f) => Points.redeemReward({ productCode: '403100' }, d, f),
  (d, f) => Coupons.postRedeemMemberRewardsCoupon({ couponId: 'RW-1001-1' }, d, f),

  [(d, f) => McouponActions.postCouponList(false, d, f), { kept: (s) => s.mcoupon.data?.mcouponList?.[0] }],
  [(d, f) => McouponActions.postCouponReferStore('Central', d, f), { kept: (s) => s.mcoupon.redeemCouponData }],
  (d, f) => McouponActions.postCouponReferStoreIsUsed('Central', d, f),
  [(d, f) => McouponActions.postCouponDetail(7001, d, f), { kept: (s) => s.mcoupon.couponDetailData }],
  (d, f) => McouponActions.postRedeemCoupon(7001, d, f),
  () => McouponActions.postUpdateCouponExpired(7001),
  () => CouponDetailActions.getCouponDetail(7002),

  [(d, f) => FlashSaleActions.getFlashsales(5, d, f), { kept: (s) => s.flashsale.flashsalesList?.[0]?.products?.[0] }],
  (d, f) => MissionActions.getMissionDetails('tvyhk', 'current', d, f),
  (d, f) => MissionActions.getClaimMissionReward(claim, 'current', d, f),
  (d, f, { openOrder }) => MissionActions.getMissionResult('tvyhk', 'current', openOrder, d, f),
  (d, f) => Interests.getInterestSelection(d, f),
  // A preference names its member by the hashed id.
  () => LoginActions.getUserHashedId(),
  (d, f) => Interests.postInterestPreference(choice, d, f),
  (d, f) => Interests.postRegisterInterestPreference({ ...choice, memberNumber: '993200001001' }, d, f),
];
