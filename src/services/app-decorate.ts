import { AppDecorateActions } from '@/store/app-decorate/actions';
import { defineCalls } from './engine/define-calls';

export const AppDecorateSaga = defineCalls(AppDecorateActions, {});
