import { testServer } from '@test/server';
import { startServices } from '@test/services';
import { buildSettings } from '@/config/build/build-settings';
import { httpClients } from '@/network/http-clients';
import { pageAddress } from './page/addresses';
import { ScanAndGoRequests } from './requests';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1] }));

let stop: () => void;
beforeAll(async () => {
  stop = await testServer.start();
  buildSettings.backends = { scanAndGo: new URL(httpClients.oAuthApi.defaults.baseURL ?? '').origin };
});
afterAll(() => stop());

test.each([
  ['loads', () => [200, {}] as [number, object], true],
  ['is lost', () => 'drop' as const, false],
])('a page that %s is requested once, as the shopper waits for it', async (_case, answer, expected) => {
  startServices({ '/SAG/sng/basket.html': answer });
  const address = pageAddress('basket', { storeId: '1001', token: 'visit', languageId: 'en_HK' });
  expect(await ScanAndGoRequests.canLoad(address)).toBe(expected);
  expect(testServer.requests).toMatchObject([{ method: 'GET', query: { token: 'visit', langId: 'en_HK' } }]);
});
