import { ApiEndpoints } from '@/network/api-endpoints';
import { TimeslotActions } from '@/store/timeslot/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';

export const TimeslotSaga = defineCalls(TimeslotActions, {
  getAllTimeslot: {
    mode: 'latest',
    record: ApiEndpoints.getAllTimeslotApi,
    lists: ['dateSlots'],
    success: [dispatch(TimeslotActions.getAllTimeslotSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [dispatch(TimeslotActions.getAllTimeslotFailure, 'wrappedError'), callback('onFailure', 'networkError')],
  },
  setTimeslot: {
    mode: 'latest',
    record: ApiEndpoints.setTimeslotApi,
    data: ({ payload }) => ({ id: payload.id }),
    afterLoss: { sendAgain: 'It sets the choice.' },
    success: [dispatch(TimeslotActions.setTimeslotSuccess), callback('onSuccess', 'body')],
    failure: [dispatch(TimeslotActions.setTimeslotFailure, 'wrappedError'), callback('onFailure', 'networkError')],
  },
  removeTimeslot: {
    mode: 'latest',
    record: ApiEndpoints.removeTimeslotApi,
    data: {},
    afterLoss: { sendAgain: 'It sets the choice.' },
    success: [dispatch(TimeslotActions.removeTimeslotSuccess)],
    failure: [dispatch(TimeslotActions.removeTimeslotFailure, 'wrappedError')],
  },
});
