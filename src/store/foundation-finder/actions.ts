import { createActions, triplet } from '../create-actions';
import type { FoundationFinderRequests } from './requests';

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
