import { InboxActions } from '@/store/inbox/actions';
import { defineCalls } from './engine/define-calls';

export const InboxSaga = defineCalls(InboxActions, {});
