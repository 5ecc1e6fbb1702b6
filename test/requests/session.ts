/*
 * Supplies requests for signing in and out, managing an account, registering and collecting
 * stamps. They are split into lists because many of them change who is signed in or what the
 * account's credentials are, which would spoil unrelated samples after them. `socialBody` picks
 * its token field by the start of the user id: 'facebook-mei' gives an `access_token` of
 * 'token-of-facebook-mei', while an id starting with 'apple' gives an `authorizationCode`. Its
 * extra fields are spread last and so override the defaults.
 */
import { encodeCredentials, oauthClient } from '@/session/oauth';
import { BiometricActions } from '@/store/biometric/actions';
import { CartActions } from '@/store/cart/actions';
import { LoginActions } from '@/store/login/actions';
import { MyAccountActions } from '@/store/my-account/actions';
import { NotificationActions } from '@/store/notification/actions';
import { OtpTokenActions } from '@/store/otp-token/actions';
import { ProfileActions } from '@/store/profile/actions';
import type { Request, Sample, WithoutSample } from './sample';

/**
 * The same site that member.ts puts in front of its look-ups, so these requests concern the shop
 * that the member has entered.
 */
const baseSiteId = 'tvyhk';
/**
 * Read once, when the module loads. The names stay in snake case because the refresh sample sends
 * `client_secret` under that very key.
 */
const { client_id, client_secret } = oauthClient();

/** The body of a social sign-in by one of the identities that the stand-in knows. */
export const socialBody = (userId: string, more: object = {}) => ({
  ...(userId.startsWith('apple')
    ? { loginType: 'apple', authorizationCode: `token-of-${userId}` }
    : { loginType: 'FACEBOOK', access_token: `token-of-${userId}` }),
  userId,
  clientId: client_id,
  clientSecret: client_secret,
  grantType: 'password',
  ...more,
});

/**
 * Returns a request and not an action, so a list can hold `signInAs(...)` as a plain entry. The
 * accounts used with it must share this one password.
 */
const signInAs =
  (name: string): Request =>
  (d, f) =>
    LoginActions.postGetTokenByUsernameAndPassword(encodeCredentials(name, 'Shopping1'), d, f);

export const sessionSamples: Sample[] = [
  (d, f) => LoginActions.postDeviceRegister({}, d, f),
  [() => LoginActions.postDeviceRegisterToken(), { isLocal: true }],
  (d) => NotificationActions.registerToken('gcm', 'push-token', true, d),
  (onSucess, onFailure) => LoginActions.updateMobileLastActive({ onSucess, onFailure }),
  (d, f) => LoginActions.getIsShowUpdateMobile({}, d, f),
  [() => LoginActions.getUserHashedId(), { kept: (s) => s.user.userHasdedId }],
  [() => MyAccountActions.myAccountInit(), { kept: (s) => s.inbox.inboxCountInfoList?.[0] }],
  (d, f) => BiometricActions.postLinkBiometric('phone-1', baseSiteId, d, f),
  (d, f) => BiometricActions.postUnlinkBiometric('phone-1', baseSiteId, d, f),
  [(d, f) => LoginActions.getUserAllInfo({}, d, f), { neverFails: true }],
  (d, f) => LoginActions.getAuthTokenByApp2Token({ xToken: 'member-1' }, d, f),
  () => LoginActions.postGetToken(client_id, client_secret, 'client_credentials'),
  (d, f) => LoginActions.postSocialMedia('FACEBOOK', socialBody('facebook-mei'), d, f),
  (d, f) => LoginActions.delinkSocialMedia('facebook', d, f),
  (d, f) => LoginActions.postSocialMedia('Link-FACEBOOK', socialBody('facebook-mei'), d, f),
  signInAs('bind@example.com'),
  [(d, f) => LoginActions.getTempCustomerProfile(d, f), { kept: (s) => s.profile.userWsDTO?.loginResultType }],
  signInAs('mei@example.com'),
  (d, f) => LoginActions.postRefreshToken({ client_secret, grant_type: 'refresh_token' }, d, f),
];

/**
 * These requests end the session, so they have a list of their own, and a sample that needs a
 * signed-in member does not belong after them. The cart is created once the token has been
 * cleared, which makes it a guest's.
 */
export const logoutSamples: Sample[] = [
  (d, f) => LoginActions.customerLogoutApi({}, d, f),
  [() => LoginActions.clearUserTokenAndProfile({ baseSiteId }), { isLocal: true }],
  [() => CartActions.createCart({}), { leavesBehind: 'an empty bag that no guest knows of' }],
  [(d, f) => LoginActions.deleteLogout({}, d, f), { afterFailure: ['failed'] }],
  [() => LoginActions.clearUserAllInfo({ baseSiteId, isSwitchingStore: true }), { isLocal: true, neverFails: true }],
];

/**
 * getUserProfile takes this as it is; updateUserProfile gets a copy with a form id added.
 */
const profile = { userId: 'current', fields: 'FULL' };
/**
 * Has no `uid`, so each use adds one: postUsers takes the fields flat, postRegistration wraps them
 * in `user`.
 */
const newcomer = { password: 'Shopping2', firstName: 'Nina', lastName: 'Reyes' };

export const accountSamples: Sample[] = [
  (d, f) => OtpTokenActions.requestOtpToken('REGISTRATION', 'EMAIL', 'nina@example.com', d, f),
  [
    (d, f) => OtpTokenActions.requestOtpToken('REGISTRATION', 'SMS', '61110000', d, f, '852', 'registrationForm'),
    { kept: (s) => s.otpToken.otpToken?.token },
  ],
  [(d, f) => ProfileActions.getUsersUserId('current', 'FULL', d, f), { kept: (s) => s.profile.userWsDTO?.name }],
  [(d) => ProfileActions.getUserProfile(profile, d), { afterFailure: ['done'] }],
  (d, f) => ProfileActions.patchUsersUserId('current', { firstName: 'May' }, d, f),
  (d, f) => ProfileActions.updateUserProfile({ ...profile, formId: 'mobileEshopperRegistrationForm' }, d, f),
  () => ProfileActions.getUserCustomerGroups(),
  (d, f) => ProfileActions.postProfileImageUpdate('iVBORw0KGgo=', 'png', d, f),
  [(d, f) => ProfileActions.getProfileImage(d, f), { kept: (s) => s.profile.profileImage?.image }],
  [() => MyAccountActions.getMembercarts('current', 'FULL'), { kept: (s) => s.other.cartListWsDTO?.carts?.[0] }],
  [() => MyAccountActions.getLoyaltyAttributes(), { kept: (s) => s.other.loyalty }],
  () => MyAccountActions.postUserIdLoyalty('current', { dateOfBirth: '1991-01-02' }),
  (d, f) => MyAccountActions.putChangePassword('Shopping1', 'Shopping2', d, f),
  () => LoginActions.putPassword('current', 'Shopping3', 'Shopping2'),
  () => LoginActions.putLogin('current', 'may@example.com', 'Shopping3'),
  () => LoginActions.postForgottenpasswordtokens('email', 'may@example.com'),
  () => LoginActions.postUsers('FULL', { ...newcomer, uid: 'nina@example.com' }),
  [
    (onSuccess, onFail) => ProfileActions.getAccountDeleteQuestioner({ onSuccess, onFail }),
    { kept: (s) => s.profile.deleteAccountQuestion?.answerList },
  ],
  (onSuccess, onFail) =>
    ProfileActions.postAccountDelete({ questionId: 'why-leave', answerId: 'unused', onSuccess, onFail }),
  (d, f) => ProfileActions.deleteUsersUserId(d, f),
];

/**
 * Kept apart from `accountSamples`, whose postUsers sample registers the same `uid`.
 */
export const registrationSamples: Sample[] = [
  (d, f) => LoginActions.postRegistration('POST', 'users', { user: { ...newcomer, uid: 'nina@example.com' } }, d, f),
];

/**
 * The account id matches the `estampCampaignCode` of the detail sample, so both ask about one
 * campaign.
 */
const campaignId = { campaignCrmNMedia: [{ crmAccountInformation: { accountId: 'TRAVEL' } }] };

/**
 * getEstampCampaigns gets only a success callback and calls it after a failure too. The other
 * calls spell theirs `isSuccessCallBack`, and shorthand properties make that spelling count.
 */
export const estampCampaignSamples: Sample[] = [
  [
    (onSuccessCallback) => LoginActions.getEstampCampaigns({ onSuccessCallback }),
    { afterFailure: ['done'], kept: (s) => s.ecouponvouchers.estampCampainList?.entries?.[0] },
  ],
  () => LoginActions.getUserEstampCampaigns(),
  (isSuccessCallBack, isFailCallBack) =>
    LoginActions.getEstampCampaignsDetail({ estampCampaignCode: 'TRAVEL', isSuccessCallBack, isFailCallBack }),
  (isSuccessCallBack, isFailCallBack) =>
    LoginActions.getUserEstampCampaignsHistory({
      campaignId,
      isIn: true,
      page: 1,
      pageSize: 10,
      isSuccessCallBack,
      isFailCallBack,
    }),
];

/**
 * A sample is built from its callbacks and `Given`, which has no field for either token.
 */
export const withoutSample: WithoutSample = {
  postSignInBiometric: 'It needs the token that a link has answered with: see sign-in.test.ts.',
  postResetpassword: 'It needs the token of a link that was mailed: see secrets.test.ts.',
};
