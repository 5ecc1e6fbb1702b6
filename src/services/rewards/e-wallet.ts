import { EWalletActions } from '@/store/e-wallet/actions';
import { defineCalls } from '../engine/define-calls';

export const EWalletSaga = defineCalls(EWalletActions, {});
