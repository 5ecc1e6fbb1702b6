import { ApiEndpoints } from '@/network/api-endpoints';
import { FoundationFinderActions } from '@/store/foundation-finder/actions';
import { type CallRequest, type CallRow, defineCalls } from '../engine/define-calls';
import { type Creator, callback, dispatch } from '../engine/steps';

/** Calls back first, then stores; errors are passed on unchanged. The request's `params` are sent. */
const finderCall = (request: CallRequest, success: Creator, failure: Creator): CallRow => ({
  data: ({ request: { params } }) => params,
  ...request,
  mode: 'latest',
  success: [callback('onSuccess', 'body'), dispatch(success, 'copy')],
  failure: [callback('onError', 'rawError'), dispatch(failure, 'rawError')],
});

export const FoundationFinderSaga = defineCalls(FoundationFinderActions, {
  getFoundationFinderCampaign: finderCall(
    { record: ApiEndpoints.getFoundationFinderCampaign, data: {} },
    FoundationFinderActions.getFoundationFinderCampaignSuccess,
    FoundationFinderActions.getFoundationFinderCampaignFailure,
  ),
  getFoundationQuestionList: finderCall(
    {
      record: ApiEndpoints.getFoundationQuestionList,
      path: ({ request }) => ({ campaignId: request.params.campaignId }),
      data: {},
    },
    FoundationFinderActions.getFoundationQuestionListSuccess,
    FoundationFinderActions.getFoundationQuestionListFailure,
  ),
  postFoundationFinderMobileSuggestion: finderCall(
    {
      record: ApiEndpoints.postFoundationFinderMobileSuggestion,
      data: ({ market, request }) => ({ region: market, ...request.params }),
    },
    FoundationFinderActions.postFoundationFinderMobileSuggestionSuccess,
    FoundationFinderActions.postFoundationFinderMobileSuggestionFailure,
  ),
  postFoundationFinderAnswer: finderCall(
    { record: ApiEndpoints.postFoundationFinderAnswer },
    FoundationFinderActions.postFoundationFinderAnswerSuccess,
    FoundationFinderActions.postFoundationFinderAnswerFailure,
  ),
  postFoudationResultSave: finderCall(
    { record: ApiEndpoints.postFoudationResultSave },
    FoundationFinderActions.postFoudationResultSaveSuccess,
    FoundationFinderActions.postFoudationResultSaveFailure,
  ),
  postFoundationFinderResultEmail: finderCall(
    { record: ApiEndpoints.postFoundationFinderResultEmail },
    FoundationFinderActions.postFoundationFinderResultEmailSuccess,
    FoundationFinderActions.postFoundationFinderResultEmailFailure,
  ),
  postFoundationFinderFeedback: finderCall(
    { record: ApiEndpoints.postFoundationFinderFeedback },
    FoundationFinderActions.postFoundationFinderFeedbackSuccess,
    FoundationFinderActions.postFoundationFinderFeedbackFailure,
  ),
  postFoundationProductLike: finderCall(
    { record: ApiEndpoints.postFoundationProductLike },
    FoundationFinderActions.postFoundationProductLikeSuccess,
    FoundationFinderActions.postFoundationProductLikeFailure,
  ),
  postFoundationFinderUserUpdate: {
    mode: 'latest',
    record: ApiEndpoints.postFoundationFinderUserUpdate,
    data: ({ request }) => ({ resultId: request.data?.resultId }),
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'rawError')],
  },
});
