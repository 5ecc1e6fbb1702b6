import type { AppConfigEntry } from '@/records/app-config';
import type { CartModification, CartWsDTO } from '@/records/cart';
import type { BrandListEntry } from '@/records/catalogue';
import type { TokenRecord } from '@/records/member';
import type { OrderPage } from '@/records/order';
import type { FlashSalePriceRecord, ProductList, StockRecord } from '@/records/product';
import type { StoreRecord } from '@/records/store';
import type { FlashSaleSession } from '@/store/flash-sale/slice';
import type { Empty, EndpointRecord, MiddlewareRecord } from '../endpoint-record';
import { commerce, encrypted, json, memberData, type Path } from './calls';

const plain = { headerContentIV: false };
const partner = <Answer = never>(method: EndpointRecord['method'], api: Path<Answer>): EndpointRecord<Answer> => ({
  api,
  method,
  instance: 'vaz2uzApi',
  ...plain,
});
const prescriptions = <Answer = never>(
  method: EndpointRecord['method'],
  api: Path<Answer>,
): EndpointRecord<Answer> => ({
  api: `/{baseSiteId}/users/current/carts/{cartId}${api}`,
  method,
  instance: 'vaz2uzHybrisApi',
  ...plain,
});
const sample = <Answer = never>(api: Path<Answer>): EndpointRecord<Answer> => ({
  api,
  method: 'get',
  instance: 'sampleApi',
  ...plain,
});

/** Flash sales, and product data without a market. */
export const FlashSaleApis = {
  getFlashsalesApi: commerce.get<{ ovraFlashSales?: FlashSaleSession[] }>('/{baseSiteId}/promotions/flashsale'),
  getFlashSaleByProduct: commerce.get<FlashSalePriceRecord>('/{baseSiteId}/products/{productCode}/flashSale'),

  // No screen uses these yet.
  getProductBrandsApi: sample<{ brands?: BrandListEntry[] }>('/brands'),
  getProductBrandDetailApi: sample<BrandListEntry>('/brands/{brandCode}'),
  getProductStocklevelstatusApi: sample<StockRecord>('/products/{productCode}/stocklevelstatus'),
  getProductCrosssellingApi: sample<ProductList>('/products/{productCode}/crossselling'),
};

/** Signing in with face or fingerprint. */
export const BiometricApis = {
  postLinkBiometric: commerce.post<{ deviceToken?: string }>('/{baseSiteId}/users/{userId}/linkBiometrics/{deviceId}'),
  postUnlinkBiometric: commerce.delete<Empty>('/{baseSiteId}/users/{userId}/unlinkBiometrics/{deviceId}'),
  postSignInWithBiometric: commerce.post<TokenRecord>('/{baseSiteId}/signinBiometrics', json),
};

/** Tele-consultation: the partner's own calls, and the prescription part of the express cart. */
export const Vaz2uzApis = {
  postVendorCancelOrder: partner<{ StatusCode?: number | string }>('post', '/Api/ECommerce/VendorCancelOrder'),
  postStartMedicationApproval: partner<{ StatusCode?: number | string; RedirectURL?: string }>(
    'post',
    '/Api/ECommerce/StartMedicationApproval',
  ),
  getPrescriptionDetails: partner<{ PrescriptionCode?: string; PrescriptionStatus?: number | string }>(
    'get',
    '/Api/ECommerce/GetPrescriptionDetails',
  ),
  getViewPrescription: partner<{ PrescriptionURL?: string }>('get', '/Api/ECommerce/ViewPrescription'),
  postEPrescriptionBatch: prescriptions<{ cartModifications?: CartModification[] }>(
    'post',
    '/entries/eprescription/batch?ePrescriptionCode={ePrescriptionCode}',
  ),
  deleteEPrescription: prescriptions<Empty>('delete', '/eprescription'),
  postRestoreSaveForLater: prescriptions<CartWsDTO>('post', '/entries/restore?name={name}'),
  getOrders: commerce.get<OrderPage>(
    '/{baseSiteId}/users/current/orders?fields=FULL&sort=byDate&currentPage={currentPage}',
  ),
  getRefreshPickUpStore: commerce.get<CartWsDTO>(
    '/{baseSiteId}/users/current/carts/{cartId}/refreshPickUpStore?lang={lang}&curr={curr}',
  ),
  getStoreDetail: commerce.get<StoreRecord>(
    '/{baseSiteId}/stores/details/name/{name}?fields=FULL&type=POS&lang={lang}&curr={curr}',
  ),
  postCreateSchedulePush: memberData.post<Empty>('/notify/schedulePush/create', {
    ...encrypted,
    contentTypeJson: false,
    isQuiet: true,
  }),
  postDeleteSchedulePush: memberData.post<Empty>('/notify/schedulePush/delete', {
    ...encrypted,
    contentTypeJson: false,
    isQuiet: true,
  }),
};

/** The configuration of the try-on pages, on a client of its own. */
export const ModifaceApis: { appConfig: MiddlewareRecord<AppConfigEntry[]> } = {
  appConfig: { api: '/appConfig/list', instance: 'modifaceKoltApi', method: 'get' },
};
