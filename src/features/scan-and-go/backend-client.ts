import axios from 'axios';
import { backendUrl, buildSettings } from '@/config/build/build-settings';
import type { SagPaymentMethod, SagStoreReply, SagTokenReply } from '@/records/scan-and-go';
import { currentStore } from '@/store/current-store';

/** "hk" for the market `tvyhk`, and while there is none. */
export const sagMarketCode = (): string => currentStore.region().replace('tvy', '') || 'hk';

/** Base of the API. Each market has a host of its own: `{bu}` in the build's address stands for its code. */
export const internalDomain = (): string => `${backendUrl('scanAndGo').replace('{bu}', sagMarketCode)}/SAG/`;

/** Base of the pages. */
export const h5Domain = (): string => `${internalDomain()}sng/`;

// Apart from the other clients, whose requests are logged: the token request has the key and the member in its query.
const ScanAndGoHttpClient = axios.create({ timeout: 60_000 });
ScanAndGoHttpClient.interceptors.request.use((request) => Object.assign(request, { baseURL: internalDomain() }));

const bodyOf = <Body>(request: Promise<{ data?: Body }>): Promise<Body | undefined> =>
  request.then(
    ({ data }) => data || undefined,
    () => undefined,
  );

/** What the app itself asks of the Scan and Go backend; the rest is done by its pages. A failure yields nothing. */
export const ScanAndGoApi = {
  getToken(buCode: string, langId: string, memberNumber: string, memberEmail: string, deviceId: string) {
    const query = Object.entries({
      buCode,
      langId,
      memberNumber,
      appKey: buildSettings.scanAndGoAppKey,
      memberEmail,
      deviceId,
    })
      .map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`)
      .join('&');
    return bodyOf<SagTokenReply>(ScanAndGoHttpClient.get(`User/CreateToken?${query}`));
  },

  getStore(storeCode: string, token: string) {
    const headers = { AppAuthorization: token, 'Content-Type': 'application/json;' };
    return bodyOf<SagStoreReply>(ScanAndGoHttpClient.post('User/UpdateStoreCode', { storeCode }, { headers }));
  },

  getPaymentMethods: (token: string) =>
    bodyOf<{ methods?: SagPaymentMethod[] }>(
      ScanAndGoHttpClient.get('Payment/Methods', { headers: { AppAuthorization: token } }),
    ),
};
