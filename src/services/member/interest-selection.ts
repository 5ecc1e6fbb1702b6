import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { InterestChoice } from '@/records/interest';
import { InterestSelectionActions } from '@/store/interest-selection/actions';
import { defineCalls, withMarketPath } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback } from '../engine/steps';

/** No slice keeps interests. */
const answers = {
  success: [callback('onSuccess', ({ body }) => ({ data: body }))],
  failure: [callback('onFailure', 'rawError')],
};

const choice = ({ request: { data } }: Run<{ data: InterestChoice }>) => ({
  categoryCode: data.categoryCode,
  taggings: data.taggings,
  timestamp: data.timestamp,
});

export const InterestSelectionSaga = defineCalls(InterestSelectionActions, {
  getInterestSelection: {
    mode: 'latest',
    record: withMarketPath(ApiEndpoints.getInterestSelection, BuConfigFlags.getInterestSelectionApi),
    lists: ['category'],
    ...answers,
    isRead: true,
  },
  postRegisterInterestPreference: {
    mode: 'latest',
    record: withMarketPath(
      ApiEndpoints.postRegisterInterestPreference,
      BuConfigFlags.postRegisterInterestPreferenceApi,
    ),
    data: (run) => ({ memberNumber: run.request.data.memberNumber, ...choice(run) }),
    ...answers,
    afterLoss: { sendAgain: 'The choice is sent whole.' },
  },
  postInterestPreference: {
    mode: 'latest',
    record: withMarketPath(ApiEndpoints.postInterestPreference, BuConfigFlags.postInterestPreferenceApi),
    // Despite its name this is a field of the body.
    data: (run) => ({ 'X-JWT-HASH': run.hashedId, ...choice(run) }),
    ...answers,
    afterLoss: { sendAgain: 'The choice is sent whole.' },
  },
});
