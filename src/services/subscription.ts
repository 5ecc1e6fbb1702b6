import { SubscriptionActions } from '@/store/subscription/actions';
import { defineCalls } from './engine/define-calls';

export const SubscriptionSaga = defineCalls(SubscriptionActions, {});
