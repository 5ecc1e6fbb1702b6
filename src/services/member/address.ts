import { AddressActions } from '@/store/address/actions';
import { defineCalls } from '../engine/define-calls';

export const AddressSaga = defineCalls(AddressActions, {});
