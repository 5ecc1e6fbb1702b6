import { Platform } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { ApiEndpoints } from '@/network/api-endpoints';
import { MemberSession } from '@/session/member-session';
import { InboxActions } from '@/store/inbox/actions';
import { defineCalls } from '../engine/define-calls';
import { isRealList } from '../engine/real-answer';
import type { Run } from '../engine/run';
import { callback, dispatch, type Step } from '../engine/steps';
import { requireStillSignedIn } from '../engine/still-signed-in';
import { repairProfile } from '../member/profile';

/** Error codes of the middleware: unknown device, unknown member. */
const reported = { unknownDevice: 2025, unknownMember: 9000 };

/** Reports to analytics when a count ended with this code. */
const reportCode = (code: number, statusOf: (run: Run) => { code?: unknown; message?: string }): Step => {
  return (run) => {
    const status = statusOf(run);
    if (Number(status.code) !== code) return;
    FaEventLog.sendFAEventLog(FaEventName.INBOX_API_FAILURE, {
      status: status.code,
      platform: Platform.OS,
      message: status.message ?? '',
    });
  };
};

const repair = repairProfile('saga inboxcount');

export const InboxSaga = defineCalls(InboxActions, {
  postInboxList: {
    mode: 'latest',
    before: [repair],
    record: ApiEndpoints.inboxListAPI,
    check: isRealList,
    data: ({ request: { page, size } }) => ({ page, size }),
    success: [dispatch(InboxActions.postInboxListSuccess, 'copy'), callback('callback', 'result')],
    failure: [dispatch(InboxActions.postInboxListFailure, 'wrappedError'), callback('onFailure', 'networkError')],
    isRead: true,
  },
  postInboxCount: {
    mode: 'latest',
    before: [repair],
    record: ApiEndpoints.inboxCountAPI,
    data: ({ request }) => ({ installDate: request.installDate ?? undefined }),
    success: [
      requireStillSignedIn,
      // No messages are counted for members without an email address, but they have some: the number stays unknown.
      dispatch(InboxActions.postInboxCountSuccess, 'copy'),
      reportCode(reported.unknownDevice, ({ body }) => ({
        code: body?.status?.code,
        message: body?.status?.sysMessage,
      })),
    ],
    failure: [
      dispatch(InboxActions.postInboxCountFailure, 'rawError'),
      reportCode(reported.unknownMember, ({ rawError }) => rawError as { code?: unknown; message?: string }),
    ],
    isRead: true,
  },
  postInboxUpdate: {
    // An impression is reported in the background.
    underOverlay: ({ request }) => request.status !== 'IMPRESSION',
    record: ApiEndpoints.inboxUpdateAPI,
    data: ({ request: { msgIds, status } }) => ({
      inboxType: MemberSession.isLogin() ? 'PERSONAL' : 'BROADCAST',
      msgIds,
      status,
    }),
    success: [dispatch(InboxActions.postInboxUpdateSuccess, 'copy'), callback('onSuccess')],
    failure: [dispatch(InboxActions.postInboxUpdateFailure, 'wrappedError')],
    afterLoss: { ignore: 'The next opening of the message marks it.' },
  },
});
