import type {
  FinderResults,
  FoundationFinderCampaign,
  FoundationFinderQuestion,
  FoundationFinderSuggestionRequest,
  ResultToSave,
} from '@/records/foundation-finder';
import { createActions, triplet } from '../create-actions';
import type { Callbacks, NoPayload } from '../request-types';

type Request<Params, Body = unknown> = [params: Params, ...Callbacks<Body, unknown>];

export type FoundationFinderRequests = {
  getFoundationFinderCampaign: Request<NoPayload, { data?: FoundationFinderCampaign[] }>;
  getFoundationQuestionList: Request<{ campaignId: number }, { data?: FoundationFinderQuestion[] }>;
  postFoundationFinderMobileSuggestion: Request<FoundationFinderSuggestionRequest, FinderResults>;
  postFoundationFinderAnswer: Request<{ questionAnswerPair: { questionKey: string; answerKey: string }[] }>;
  postFoudationResultSave: Request<ResultToSave, { data?: { resultId?: string } }>;
  postFoundationFinderResultEmail: Request<{ resultId: string; recipientEmail: string }>;
  postFoundationProductLike: Request<{ isLike: 0 | 1; resultId: string | number; productCode: string }>;
  postFoundationFinderFeedback: Request<{ dislike: boolean; rating: number; comment: string }>;
  postFoundationFinderUserUpdate: Request<{ resultId: string }, { status?: { code?: number } }>;
};

export const { ActionTypes, Actions: FoundationFinderActions } = createActions({
  ...triplet('getFoundationQuestionList', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('postFoundationFinderAnswer', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('postFoundationFinderFeedback', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('getFoundationFinderCampaign', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('postFoundationFinderMobileSuggestion', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('postFoundationFinderResultEmail', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('postFoudationResultSave', ['params', 'onSuccess', 'onError'], ['payload']),
  ...triplet('postFoundationProductLike', ['params', 'onSuccess', 'onError'], ['payload']),
  postFoundationFinderUserUpdate: ['data', 'onSuccess', 'onFailure'],
}).typed<FoundationFinderRequests>();
