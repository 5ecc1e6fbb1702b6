import { InvoiceOptionActions } from '@/store/invoice-option/actions';
import { defineCalls } from './engine/define-calls';

export const InvoiceSaga = defineCalls(InvoiceOptionActions, {});
