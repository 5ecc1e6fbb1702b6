import { StaticContentActions } from '@/store/static-content/actions';
import { defineCalls } from './engine/define-calls';

export const StaticContentSaga = defineCalls(StaticContentActions, {});
