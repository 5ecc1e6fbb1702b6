import { DigitalReceiptActions } from '@/store/digital-receipt/actions';
import { defineCalls } from './engine/define-calls';

export const DigitalReceiptListSaga = defineCalls(DigitalReceiptActions, {});
