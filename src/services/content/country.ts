import { ApiEndpoints } from '@/network/api-endpoints';
import { CountryActions } from '@/store/country/actions';
import { defineCalls } from '../engine/define-calls';
import { dispatch } from '../engine/steps';

export const CountrySaga = defineCalls(CountryActions, {
  getCountryList: {
    mode: 'latest',
    record: ApiEndpoints.getContryListApi,
    success: [dispatch(CountryActions.getCountryListSuccess, 'body')],
    failure: [dispatch(CountryActions.getCountryListFailure, 'rawError')],
  },
  getCountryRegionList: {
    mode: 'latest',
    record: ApiEndpoints.getContryRegionListApi,
    path: ({ request }) => ({ countyIsoCode: request.countyIso }),
    success: [dispatch(CountryActions.getCountryRegionListSuccess, 'body')],
    failure: [dispatch(CountryActions.getCountryRegionListFailure, 'rawError')],
  },
});
