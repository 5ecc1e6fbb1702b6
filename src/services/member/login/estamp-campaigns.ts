import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord } from '@/network/endpoint-record';
import type { EStampCampaign, EStampCampaignList } from '@/records/estamp-campaign';
import { LoginActions } from '@/store/login/actions';
import type { FieldsOf } from '@/store/request-types';
import { type CallRow, defineCalls } from '../../engine/define-calls';
import { type Creator, callback, dispatch } from '../../engine/steps';
import { requireStillSignedIn } from '../../engine/still-signed-in';

/** These requests have no failure action of their own. */
const reportFailure = dispatch(LoginActions.postForgottenpasswordtokensFailure, 'wrappedError');

/** A list has one callback, which gets null after a failure. */
const list = (
  record: EndpointRecord<EStampCampaignList>,
  loaded: Creator,
): CallRow<FieldsOf<typeof LoginActions.getEstampCampaigns>, EStampCampaignList> => ({
  mode: 'latest',
  record,
  lists: ['entries'],
  success: [
    requireStillSignedIn,
    dispatch(loaded, ({ body }) => ({ data: body })),
    callback('payload.onSuccessCallback', 'body'),
  ],
  failure: [reportFailure, callback('payload.onSuccessCallback', () => null)],
});

const toCallerAlone = {
  success: [requireStillSignedIn, callback('payload.isSuccessCallBack', 'body')],
  failure: [callback('payload.isFailCallBack', 'networkError'), reportFailure],
};

function accountOf(campaign?: EStampCampaign): string {
  const accountId = campaign?.campaignCrmNMedia?.[0]?.crmAccountInformation?.accountId;
  if (!accountId) throw new Error('The campaign names no account');
  return accountId;
}

export const estampCampaignCalls = defineCalls(LoginActions, {
  getEstampCampaigns: list(ApiEndpoints.getEstampCampaignsAPI, LoginActions.getEstampCampaignsSuccess),
  getUserEstampCampaigns: list(ApiEndpoints.getUserEstampCampaignsAPI, LoginActions.getUserEstampCampaignsSuccess),
  getEstampCampaignsDetail: {
    mode: 'latest',
    record: ApiEndpoints.getEstampCampaignsDetailAPI,
    path: ({ payload }) => ({ estampCampaignCode: payload.estampCampaignCode }),
    ...toCallerAlone,
  },
  getUserEstampCampaignsHistory: {
    mode: 'latest',
    record: ApiEndpoints.getUserEstampCampaignsHistoryAPI,
    lists: ['results'],
    data: ({ payload: { campaignId, isIn, page, pageSize } }) => ({
      campaignId: accountOf(campaignId),
      filter: isIn ? 'in' : 'out',
      currentPage: page,
      pageSize,
    }),
    ...toCallerAlone,
  },
});
