import { PageComponentActions } from '@/store/page-component/actions';
import { defineCalls } from './engine/define-calls';

export const PageComponentSaga = defineCalls(PageComponentActions, {});
