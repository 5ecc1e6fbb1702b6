import { NullCheck } from '@/basics/null-check';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord } from '@/network/endpoint-record';
import { HomeActions } from '@/store/home/actions';
import type { FieldsOf } from '@/store/request-types';
import { type CallRow, defineCalls } from '../engine/define-calls';
import { callback, dispatch, stepIf } from '../engine/steps';

const layout = <Body>(
  record: EndpointRecord<Body, unknown>,
): CallRow<FieldsOf<typeof HomeActions.getAppDecorateListHome>, Body> => ({
  mode: 'latest',
  record,
  lists: ['data?'],
  // The home screen requests the express layout inside its callback, so this one comes first.
  success: [
    // Without a layout nothing is called: the page keeps the current one.
    stepIf(({ result }) => !NullCheck.isNull(result), callback('getAppDecorateListSuccess', 'result')),
    dispatch(HomeActions.getAppDecorateListSuccess, 'copy'),
  ],
  failure: [
    callback('getAppDecorateListFail', 'rawError'),
    dispatch(HomeActions.getAppDecorateListFailure, 'rawError'),
  ],
});

/** The layouts of the home tab. */
export const HomeSaga = defineCalls(HomeActions, {
  getAppDecorateListHome: layout(ApiEndpoints.appDecorateHomeApi),
  getAppDecorateListExpress: layout(ApiEndpoints.appDecorateExpressApi),
});
