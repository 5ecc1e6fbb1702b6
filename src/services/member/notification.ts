import { ApiEndpoints } from '@/network/api-endpoints';
import { MemberSession } from '@/session/member-session';
import { NotificationActions } from '@/store/notification/actions';
import { defineCalls } from '../engine/define-calls';
import { isRealAnswer } from '../engine/real-answer';
import { callback, dispatch, stepIf } from '../engine/steps';
import { repairProfile } from './profile';

const repair = repairProfile('saga registerToken', () => true);

export const NotificationSaga = defineCalls(NotificationActions, {
  // The member's last choice counts, so the requests must not overtake each other.
  registerToken: {
    mode: 'inOrder',
    before: [stepIf(MemberSession.isLogin, repair)],
    record: ApiEndpoints.notifyTokenRegisterAPI,
    check: isRealAnswer,
    data: ({ request: { tokenType, pushToken, receive } }) => ({ tokenType, pushToken, receive }),
    success: [dispatch(NotificationActions.registerTokenSuccess, 'copy'), callback('onSuccess')],
    failure: [dispatch(NotificationActions.registerTokenFailure, ({ rawError }) => ({ error: rawError }))],
    afterLoss: { sendAgain: 'A device has one push token.' },
  },
});
