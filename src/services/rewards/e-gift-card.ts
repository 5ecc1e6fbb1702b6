import { EGiftCardActions } from '@/store/e-gift-card/actions';
import { defineCalls } from '../engine/define-calls';

export const EGiftCardSaga = defineCalls(EGiftCardActions, {});
