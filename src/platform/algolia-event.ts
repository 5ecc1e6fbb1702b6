import { vendorRecord } from './vendor-record';

const add = (operation: string, ...values: unknown[]) => vendorRecord.add('searchInsights', operation, ...values);

/**
 * Reports to the hosted search index. The native module is not part of this build; the record does not contain the key.
 */
export const AlgoliaEvent = {
  sendClickEventAfterSearch: (
    _applicationId: string,
    _searchKey: string,
    userToken: string,
    index: string,
    event: string,
    objectId: string,
    queryId: string,
    position: number,
  ) => add('clickAfterSearch', userToken, index, event, objectId, queryId, position),
  sendViewEvent: (
    _applicationId: string,
    _searchKey: string,
    userToken: string,
    index: string,
    event: string,
    value: string,
  ) => add('view', userToken, index, event, value),
  sendClickEvent: (index: string, event: string, objectId: string) => add('click', index, event, objectId),
  sendFilterEvent: (
    _applicationId: string,
    _searchKey: string,
    userToken: string,
    index: string,
    event: string,
    filter: string,
  ) => add('filter', userToken, index, event, filter),
};
