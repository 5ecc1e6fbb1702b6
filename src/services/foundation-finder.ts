import { FoundationFinderActions } from '@/store/foundation-finder/actions';
import { defineCalls } from './engine/define-calls';

export const FoundationFinderSaga = defineCalls(FoundationFinderActions, {});
