import { NotificationActions } from '@/store/notification/actions';
import { defineCalls } from './engine/define-calls';

export const NotificationSaga = defineCalls(NotificationActions, {});
