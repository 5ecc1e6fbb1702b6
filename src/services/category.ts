import { CategoryActions } from '@/store/category/actions';
import { defineCalls } from './engine/define-calls';

export const CategorySaga = defineCalls(CategoryActions, {});
