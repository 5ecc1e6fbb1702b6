import { HomeActions } from '@/store/home/actions';
import { defineCalls } from './engine/define-calls';

export const HomeSaga = defineCalls(HomeActions, {});
