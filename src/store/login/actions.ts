import type { NetworkError } from '@/network/network-error';
import type { EStampCampaign, EStampCampaignList, EStampHistory } from '@/records/estamp-campaign';
import type { TokenRecord, userWsDTO } from '@/records/member';
import type { EncodedCredentials, LoadedSession, LoginErrorCode, SocialLoginAnswer } from '@/records/sign-in';
import { createActions, triplet } from '../create-actions';
import type { Answered, Done, Failed, FailedRaw, Replied } from '../request-types';

type Requests = {
  postDeviceRegister: [
    /** Of the platform's name the service has no need. */
    data?: 'android' | 'ios' | { updatedUUID?: string; onSuccess?: Answered<unknown>; onFail?: FailedRaw },
    onSuccess?: Answered<unknown>,
    onFail?: FailedRaw,
  ];
  /** The refusal's parameters fill the catalogue's text: minutes of a lock, tries that are left. */
  postGetTokenByUsernameAndPassword: [
    params: EncodedCredentials,
    onLoginSuccess?: Answered<TokenRecord>,
    onLoginError?: (code: LoginErrorCode, parameters: string[]) => void,
  ];
  postSocialMedia: [
    loginType: 'FACEBOOK' | 'APPLE' | 'Link-FACEBOOK',
    data: object,
    onSuccess?: (result: { loginType: string; response: { status: number; data: SocialLoginAnswer } }) => void,
    onFailure?: Failed,
  ];
  delinkSocialMedia: [loginType: string, onSuccess?: Replied, onFailure?: Failed];
  postRegistration: [
    requestMethod: string | undefined,
    serverLink: string,
    data: object,
    onSuccess?: Replied<TokenRecord>,
    onFailure?: Failed,
  ];
  postUsers: [fields: string | undefined, member: object];
  postForgottenpasswordtokens: [
    submitLink: 'email' | 'memberInfo' | 'mobile',
    data: string | { memberNumber: string; mobile: string; dateOfBirth: string },
    onSuccess?: Done,
    onFailure?: Failed,
  ];
  postResetpassword: [resetPasswordWsDTO: { token: string; newPassword: string }];
  putLogin: [userId: string, newLogin: string, password: string];
  putPassword: [userId: string, newPassword: string, oldPassword: string];
  /** The app's own token, which signs nobody in. */
  postGetToken: [
    client_id: string | undefined,
    client_secret: string | undefined,
    grant_type: string,
    base_site?: string,
  ];
  postRefreshToken: [
    payload: { client_secret?: string; grant_type: string },
    postRefreshTokenSuccess?: Answered<TokenRecord>,
    postRefreshTokenFailure?: FailedRaw,
  ];
  /** With the token of the app's previous generation. */
  getAuthTokenByApp2Token: [data: { xToken: string }, onSuccess?: Replied<TokenRecord>, onFailure?: FailedRaw];
  getUserAllInfo: [
    data: { updatedUUID?: string; skipGetUsersUserId?: boolean },
    onGetUserSuccess?: Answered<LoadedSession>,
    onGetUserError?: (error: 'login.200.card.lost' | NetworkError) => void,
  ];
  getTempCustomerProfile: [onSuccess?: Answered<userWsDTO>, onFailure?: FailedRaw];
  getIsShowUpdateMobile: [payload?: object, onSuccess?: Replied<{ showUpdateMobile?: boolean }>, onFailure?: FailedRaw];
  updateMobileLastActive: [payload?: { onSucess?: Replied; onFailure?: FailedRaw }];
  customerLogoutApi: [payload?: object, onSuccess?: Replied, onFailure?: FailedRaw];
  deleteLogout: [
    params?: { baseSiteId?: string; fields?: string; skipCreateCart?: boolean },
    onSuccess?: Done,
    onError?: FailedRaw,
  ];
  /** Without `guid` and `skipCreateCart` a new bag replaces the shown one. */
  clearUserAllInfo: [
    payload: { baseSiteId: string; isSwitchingStore?: boolean; skipCreateCart?: boolean; guid?: string },
  ];
  /** `isUnfinished`: the shopper was never signed in, and stays the guest that they were. */
  clearUserTokenAndProfile: [data: { baseSiteId: string; isUnfinished?: boolean }];
  getUserHashedId: [payload?: { onSuccess?: Answered<{ hashedId?: string } | undefined> }];
  /** The callback gets null after a failure. */
  getEstampCampaigns: [payload?: { onSuccessCallback?: Answered<EStampCampaignList | null> }];
  getUserEstampCampaigns: [payload?: { onSuccessCallback?: Answered<EStampCampaignList | null> }];
  getEstampCampaignsDetail: [
    payload: { estampCampaignCode: string; isSuccessCallBack?: Answered<EStampCampaign>; isFailCallBack?: Failed },
  ];
  /** `campaignId` is the whole campaign; pages count from 1. */
  getUserEstampCampaignsHistory: [
    payload: {
      campaignId: EStampCampaign;
      isIn: boolean;
      page: number;
      pageSize: number;
      isSuccessCallBack?: Answered<EStampHistory>;
      isFailCallBack?: Failed;
    },
  ];
};

export const { ActionTypes, Actions: LoginActions } = createActions({
  ...triplet('postDeviceRegister', ['data', 'onSuccess', 'onFail']),
  postDeviceRegisterToken: ['data'],
  ...triplet('postRefreshToken', ['payload', 'postRefreshTokenSuccess', 'postRefreshTokenFailure']),
  ...triplet('postGetToken', ['client_id', 'client_secret', 'grant_type', 'base_site']),
  ...triplet('postGetTokenByUsernameAndPassword', ['params', 'onLoginSuccess', 'onLoginError']),
  ...triplet('postUsers', ['fields', 'member']),
  ...triplet('postRegistration', [
    'requestMethod',
    'serverLink',
    'data',
    'postRegistrationOnSuccess',
    'postRegistrationOnFailure',
  ]),
  ...triplet('postResetpassword', ['resetPasswordWsDTO']),
  ...triplet('postForgottenpasswordtokens', ['submitLink', 'data', 'onSuccess', 'onFailure']),
  ...triplet('putLogin', ['userId', 'newLogin', 'password']),
  ...triplet('putPassword', ['userId', 'new', 'old']),
  ...triplet('postSocialMedia', ['loginType', 'data', 'postSocialMediaOnSuccess', 'posSocialMediaOnFailure']),
  ...triplet('deleteLogout', ['params', 'onSuccess', 'onError']),
  ...triplet('delinkSocialMedia', ['loginType', 'delinkSocialMediaOnSuccess', 'delinkSocialMediaOnFailure']),
  ...triplet('getUserAllInfo', ['data', 'onGetUserSuccess', 'onGetUserError']),
  ...triplet('getIsShowUpdateMobile', ['payload', 'getIsShowUpdateMobileSuccess', 'getIsShowUpdateMobileFailure']),
  getTempCustomerProfile: ['onSuccess', 'onFailure'],
  getAuthTokenByApp2Token: ['data', 'onSuccess', 'onFailure'],
  customerLogoutApi: ['payload', 'onSuccess', 'onFailure'],
  updateMobileLastActive: ['payload'],
  clearUserAllInfo: ['payload'],
  clearUserTokenAndProfile: ['data'],
  clearUserProfile: ['payload'],
  getUserEstampCampaigns: ['payload'],
  getUserEstampCampaignsSuccess: ['payload'],
  getEstampCampaigns: ['payload'],
  getEstampCampaignsSuccess: ['payload'],
  getEstampCampaignsDetail: ['payload'],
  getUserEstampCampaignsHistory: ['payload'],
  getUserHashedId: ['payload'],
  getUserHashedIdSuccess: ['payload'],
  setAesEncryptionIV: ['payload'],
  setUserProfile: ['data'],
  setUserRememberMe: ['remember', 'baseSiteId'],
  setAnonymousUserAddressId: ['id', 'onSuccess', 'onFailure'],
  setDeepLinkPath: ['deeplink'],
  setGoBackPage: ['screenState', 'screenParams'],
  setMemberCardData: ['memberCardData'],
  setPointroveTempUserProfile: ['tempUserProfile'],
  setHideShopFromMyListButton: ['hide'],
  setHidePriceDropProductButton: ['hide'],
  setUserLikeReviewList: ['payload'],
  setBackToHomeStatus: ['backToHome'],
  setAfterLoginToPage: ['afterLoginToPage'],
  setBackScreenParam: ['backScreenParam'],
  setTempCustomerRegistrationFormData: ['tempCustomerRegistrationFormData'],
  setLoginFinishCallback: ['callback'],
  setIsPurchaseRegister: ['purchaseRegister'],
}).typed<Requests>();
