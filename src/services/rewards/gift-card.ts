import { GiftCardActions } from '@/store/gift-card/actions';
import { defineCalls } from '../engine/define-calls';

export const GiftCardSaga = defineCalls(GiftCardActions, {});
