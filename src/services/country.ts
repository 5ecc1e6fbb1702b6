import { CountryActions } from '@/store/country/actions';
import { defineCalls } from './engine/define-calls';

export const CountrySaga = defineCalls(CountryActions, {});
