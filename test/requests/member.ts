import { BiometricActions } from '@/store/biometric/actions';
import { ECouponVoucherActions as Coupons } from '@/store/e-coupon-voucher/actions';
import { LoginActions } from '@/store/login/actions';
import { McouponActions } from '@/store/mcoupon/actions';
import { MemberPointsActions } from '@/store/member-points/actions';
import { MissionActions } from '@/store/mission/actions';
import { MyAccountActions } from '@/store/my-account/actions';
import { NotificationActions } from '@/store/notification/actions';
import { ProfileActions } from '@/store/profile/actions';
import { TransactionPasswordActions } from '@/store/transaction-password/actions';
import type { Sample } from './sample';

export const sessionSamples: Sample[] = [
  (d, f) => LoginActions.postDeviceRegister({}, d, f),
  [() => LoginActions.postDeviceRegisterToken(), { isLocal: true }],
  (d) => NotificationActions.registerToken('gcm', 'push-token', true, d),
  [(d, f) => ProfileActions.getUsersUserId('current', 'FULL', d, f), { kept: (s) => s.profile.userWsDTO?.name }],
  (d, f) => ProfileActions.getProfileImage(d, f),
  (onSucess, onFailure) => LoginActions.updateMobileLastActive({ onSucess, onFailure }),
  (d, f) => BiometricActions.postLinkBiometric('phone-1', 'tvyhk', d, f),
  [(d, f) => LoginActions.getUserAllInfo({}, d, f), { neverFails: true }],
  (d, f) => LoginActions.getAuthTokenByApp2Token({ xToken: 'member-1' }, d, f),
  (d, f) => LoginActions.customerLogoutApi({}, d, f),
  (d, f) => LoginActions.deleteLogout({}, d, f),
  [
    () => LoginActions.clearUserAllInfo({ baseSiteId: 'tvyhk', isSwitchingStore: true }),
    { isLocal: true, neverFails: true },
  ],
];

export const rewardSamples: Sample[] = [
  [(d, f) => Coupons.getUsersUserIdCoupons(d, f), { kept: (s) => s.ecouponvouchers.couponListWsDTO?.vouchers?.[0] }],
  (d, f) => Coupons.postUsersUserIdDirectEcoupon({ couponId: 'WELCOME10' }, d, f),
  (d, f) => Coupons.postGrabCoupons({ couponId: 'GLOW50' }, d, f),
  [
    (d, f) => Coupons.getUsersUserIdOvravouchers(d, f, { voucherStatus: 'READY' }),
    { kept: (s) => s.ecouponvouchers.voucherListWsDTO?.vouchers?.[0] },
  ],
  [() => Coupons.getAllEstampForCurrentCustomer(), { kept: (s) => s.ecouponvouchers.estamps[0] }],
  [(d, f) => McouponActions.postCouponList(false, d, f), { kept: (s) => s.mcoupon.data?.mcouponList?.[0] }],
  [
    (d, f) => MemberPointsActions.getUsersUserIdMemberPointBalance({}, d, f),
    { kept: (s) => s.points.userWsDTO?.pointBalanceInformation?.entries?.[0] },
  ],
  (d, f) => MissionActions.getMissionDetails('tvyhk', 'current', d, f),
  [
    (d, f) => TransactionPasswordActions.getCheckTransactionPasswordIsSet(d, f),
    { kept: (s) => s.transactionPassword.isSetTransactionPassword || undefined },
  ],
  [() => MyAccountActions.myAccountInit(), { kept: (s) => s.inbox.inboxCountInfoList?.[0] }],
];
