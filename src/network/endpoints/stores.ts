import { cart, commerce, json, middleware, site, user } from './calls';

/** Stores, their regions and services, countries. */
export const storeEndpoints = {
  getStoreListApi: commerce.get(
    `${site}/stores?accuracy={accuracy}&currentPage={currentPage}&fields={fields}&pageSize={pageSize}&radius={radius}&sort={sort}`,
  ),
  getStoreListFilterApi: commerce.get(`${site}/stores/filter`),
  // {type} is "name" or "code".
  getStoreDetailApi: commerce.get(`${site}/stores/details/{type}/{store}?fields=FULL`),
  getStoreListWithEntriesAvailabilityApi: commerce.get(`${cart}/stores`),
  // The services add a query of their own.
  getStoreByAddressLevelApi: commerce.get(`${site}/stores/byAddress`),
  getStoreRegionDistrictListApi: commerce.get(`${site}/stores/regions`),
  getStoreDistrictListApi: commerce.get(`${site}/stores/regions/{townName}/districts`),
  getServiceListApi: commerce.get(`${site}/stores/services`),
  getServiceDetailApi: commerce.get(`${site}/stores/services/{code}`),
  getFieldOptionPostalCodeApi: commerce.get(`${site}/fieldOptions/POSTALCODE/regions/{field}`),
  getPostOfficePostalCode: middleware.post('/postoffice/postalCode', json),
  getAddressDeliveryMappingSelectedStore: commerce.get(`${user}/nearStore`),

  postStoreSubscriptionRead: commerce.get(`${site}/users/current/storeSubscriptions`),
  postStoreSubscriptionAdd: commerce.post(`${site}/users/current/storeSubscriptions/{storeName}`, json),
  deleteStoreSubscription: commerce.delete(`${site}/users/current/storeSubscriptions/{storeName}`),

  getContryListApi: middleware.get('/country/list'),
  getContryRegionListApi: middleware.get('/country/{countyIsoCode}/regions'),
  xborderSupportedcountriesAPI: commerce.get(`${site}/crossBorder/countries`),
};
