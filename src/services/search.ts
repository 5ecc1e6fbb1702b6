import { SearchActions } from '@/store/search/actions';
import { defineCalls } from './engine/define-calls';

export const SearchSaga = defineCalls(SearchActions, {});
