import { MyAccountActions } from '@/store/my-account/actions';
import { defineCalls } from './engine/define-calls';

export const OtherSaga = defineCalls(MyAccountActions, {});
