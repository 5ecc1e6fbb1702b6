import type { InterestCategory, InterestChoice } from '@/records/interest';
import { createActions } from '../create-actions';
import type { Callbacks } from '../request-types';

type Answers<Reply = unknown> = Callbacks<{ data?: Reply }, unknown>;

type Requests = {
  getInterestSelection: Answers<{ category?: InterestCategory[] }>;
  postRegisterInterestPreference: [data: InterestChoice & { memberNumber: string }, ...Answers];
  postInterestPreference: [data: InterestChoice, ...Answers];
};

export const { ActionTypes, Actions: InterestSelectionActions } = createActions({
  getInterestSelection: ['onSuccess', 'onFailure'],
  postRegisterInterestPreference: ['data', 'onSuccess', 'onFailure'],
  postInterestPreference: ['data', 'onSuccess', 'onFailure'],
}).typed<Requests>();
