import type { EndpointRecord } from '../endpoint-record';
import { commerce, encrypted, json, middleware } from './calls';

const plain = { headerContentIV: false };
const partner = (method: EndpointRecord['method'], api: string): EndpointRecord => ({
  api,
  method,
  instance: 'vaz2uzApi',
  ...plain,
});
const prescriptions = (method: EndpointRecord['method'], api: string): EndpointRecord => ({
  api: `/{baseSiteId}/users/current/carts/{cartId}${api}`,
  method,
  instance: 'vaz2uzHybrisApi',
  ...plain,
});
const sample = (api: string): EndpointRecord => ({ api, method: 'get', instance: 'sampleApi', ...plain });

/** Flash sales, and product data without a market. */
export const FlashSaleApis = {
  getFlashsalesApi: commerce.get('/{baseSiteId}/promotions/flashsale'),
  getFlashSaleByProduct: commerce.get('/{baseSiteId}/products/{productCode}/flashSale'),

  // No screen uses these yet.
  getProductBrandsApi: sample('/brands'),
  getProductBrandDetailApi: sample('/brands/{brandCode}'),
  getProductStocklevelstatusApi: sample('/products/{productCode}/stocklevelstatus'),
  getProductCrosssellingApi: sample('/products/{productCode}/crossselling'),
};

/** Signing in with face or fingerprint. */
export const BiometricApis = {
  postLinkBiometric: commerce.post('/{baseSiteId}/users/{userId}/linkBiometrics/{deviceId}'),
  postUnlinkBiometric: commerce.delete('/{baseSiteId}/users/{userId}/unlinkBiometrics/{deviceId}'),
  postSignInWithBiometric: commerce.post('/{baseSiteId}/signinBiometrics', json),
};

/** Tele-consultation: the partner's own calls, and the prescription part of the express cart. */
export const Vaz2uzApis = {
  postVendorCancelOrder: partner('post', '/Api/ECommerce/VendorCancelOrder'),
  postStartMedicationApproval: partner('post', '/Api/ECommerce/StartMedicationApproval'),
  getPrescriptionDetails: partner('get', '/Api/ECommerce/GetPrescriptionDetails'),
  getViewPrescription: partner('get', '/Api/ECommerce/ViewPrescription'),
  postEPrescriptionBatch: prescriptions('post', '/entries/eprescription/batch?ePrescriptionCode={ePrescriptionCode}'),
  deleteEPrescription: prescriptions('delete', '/eprescription'),
  postRestoreSaveForLater: prescriptions('post', '/entries/restore?name={name}'),
  getOrders: commerce.get('/{baseSiteId}/users/current/orders?fields=FULL&sort=byDate&currentPage={currentPage}'),
  getRefreshPickUpStore: commerce.get(
    '/{baseSiteId}/users/current/carts/{cartId}/refreshPickUpStore?lang={lang}&curr={curr}',
  ),
  getStoreDetail: commerce.get('/{baseSiteId}/stores/details/name/{name}?fields=FULL&type=POS&lang={lang}&curr={curr}'),
  postCreateSchedulePush: middleware.post('/notify/schedulePush/create', {
    ...encrypted,
    contentTypeJson: false,
    isQuiet: true,
  }),
  postDeleteSchedulePush: middleware.post('/notify/schedulePush/delete', {
    ...encrypted,
    contentTypeJson: false,
    isQuiet: true,
  }),
};

/** The configuration of the try-on pages, on a client of its own. */
export const ModifaceApis = {
  appConfig: { api: '/appConfig/list', instance: 'modifaceKoltApi', method: 'get' },
} as const satisfies Record<string, EndpointRecord>;
