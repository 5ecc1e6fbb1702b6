import axios, { type AxiosError } from 'axios';
import { buildSettings } from '@/config/build/build-settings';
import { internalDomain } from '@/config/scan-and-go-host';
import type { SagVisitor } from '@/records/scan-and-go';
import { setBearerToken } from './commerce-hooks';
import { isRequestStale } from './request-owner';
import { TokenRefresh } from './token-refresh';

// Separate from the other clients, whose requests are logged: the token request has the key and the member in its
// query.
const ScanAndGoHttpClient = axios.create({ timeout: 60_000 });
ScanAndGoHttpClient.interceptors.request.use(async (request) => {
  // The member's number is no secret, and the key is in every copy of the app: the access token proves who asks.
  if (request.url?.startsWith('User/CreateToken')) await setBearerToken(request);
  return Object.assign(request, { baseURL: internalDomain() });
});

// An access token may end before its time, or be of unknown age: a refused request is sent once more with a new one.
ScanAndGoHttpClient.interceptors.response.use(undefined, async (failure: AxiosError) => {
  const { config, response } = failure;
  const isSigned = config?.headers.has('Authorization');
  if (!config || !isSigned || response?.status !== 401 || config._retry || isRequestStale(config)) throw failure;
  config._retry = true;
  await TokenRefresh.refreshTokenFromInterceptor();
  return ScanAndGoHttpClient.request(config);
});

/** The calls that the app itself makes to the Scan and Go backend; its web pages do the rest. */
export const ScanAndGoApi = {
  getToken({ buCode, langId, memberNumber, memberEmail, deviceId }: SagVisitor) {
    const appKey = buildSettings.scanAndGoAppKey;
    const query = Object.entries({ buCode, langId, memberNumber, appKey, memberEmail, deviceId })
      .map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`)
      .join('&');
    return ScanAndGoHttpClient.get(`User/CreateToken?${query}`);
  },

  getStore(storeCode: string, token: string) {
    const headers = { AppAuthorization: token, 'Content-Type': 'application/json;' };
    return ScanAndGoHttpClient.post('User/UpdateStoreCode', { storeCode }, { headers });
  },

  /** Tells whether a web view could load the page. The time in its address keeps a cached copy from answering. */
  loadPage: (address: string) => ScanAndGoHttpClient.get(address, { params: { at: Date.now() }, timeout: 15_000 }),
};
