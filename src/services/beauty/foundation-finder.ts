import { ApiEndpoints } from '@/network/api-endpoints';
import { FoundationFinderActions } from '@/store/foundation-finder/actions';
import { defineCalls } from '../engine/define-calls';
import { isRealAnswer } from '../engine/real-answer';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';

type Name = Exclude<
  keyof typeof FoundationFinderActions,
  `${string}Success` | `${string}Failure` | 'postFoundationFinderUserUpdate'
>;

/** Calls back first, then stores; errors are passed on unchanged. */
const answers = (name: Name) => ({
  mode: 'latest' as const,
  success: [callback('onSuccess', 'body'), dispatch(FoundationFinderActions[`${name}Success`], 'copy')],
  failure: [callback('onError', 'rawError'), dispatch(FoundationFinderActions[`${name}Failure`], 'rawError')],
});

const params = ({ request }: Run<{ params: object }>) => request.params;

export const FoundationFinderSaga = defineCalls(FoundationFinderActions, {
  getFoundationFinderCampaign: {
    ...answers('getFoundationFinderCampaign'),
    record: ApiEndpoints.getFoundationFinderCampaign,
    data: {},
  },
  getFoundationQuestionList: {
    ...answers('getFoundationQuestionList'),
    record: ApiEndpoints.getFoundationQuestionList,
    path: ({ request }) => ({ campaignId: request.params.campaignId }),
    data: {},
  },
  postFoundationFinderMobileSuggestion: {
    isRead: true,
    ...answers('postFoundationFinderMobileSuggestion'),
    record: ApiEndpoints.postFoundationFinderMobileSuggestion,
    data: params,
  },
  postFoundationFinderAnswer: {
    ...answers('postFoundationFinderAnswer'),
    record: ApiEndpoints.postFoundationFinderAnswer,
    data: params,
    afterLoss: { ignore: 'The answers are only counted; the suggestion gets its own' },
  },
  postFoudationResultSave: {
    ...answers('postFoudationResultSave'),
    record: ApiEndpoints.postFoudationResultSave,
    data: params,
    afterLoss: { ignore: 'It is saved again as soon as it is needed, and the beauty profile shows the latest' },
  },
  postFoundationFinderResultEmail: {
    ...answers('postFoundationFinderResultEmail'),
    record: ApiEndpoints.postFoundationFinderResultEmail,
    data: params,
    check: isRealAnswer,
    afterLoss: { sendAgain: 'At worst the same mail comes twice' },
  },
  postFoundationFinderFeedback: {
    ...answers('postFoundationFinderFeedback'),
    record: ApiEndpoints.postFoundationFinderFeedback,
    data: params,
    check: isRealAnswer,
    afterLoss: { sendAgain: 'At worst the same comment is read twice' },
  },
  postFoundationProductLike: {
    ...answers('postFoundationProductLike'),
    record: ApiEndpoints.postFoundationProductLike,
    data: params,
    check: isRealAnswer,
    afterLoss: { sendAgain: 'A product is liked or not' },
  },
  postFoundationFinderUserUpdate: {
    mode: 'latest',
    record: ApiEndpoints.postFoundationFinderUserUpdate,
    data: ({ request }) => ({ resultId: request.data?.resultId }),
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'rawError')],
    afterLoss: { sendAgain: 'A result has one owner' },
  },
});
