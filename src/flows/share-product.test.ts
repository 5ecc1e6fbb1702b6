import { fakeStore } from '@test/fake-store';
import { I18n } from '@/config/language/i18n';
import * as platformShare from '@/platform/share';
import { currentStore } from '@/store/current-store';
import { shareProduct } from './share-product';

test('a product is shared with its link, a redemption product with the text of the market or the app', async () => {
  const store = fakeStore();
  Object.assign(store.state, { store: { region: 'tvyhk', language: 'en-HK' }, app: {} });
  currentStore.keep(store);
  jest.spyOn(I18n, 'translate').mockImplementation((_key, values) => `for ${values?.R1} points`);
  const share = jest.spyOn(platformShare, 'share').mockResolvedValue(false);
  const product = { code: 'BP_1', name: 'Soap', masterBrand: { name: 'Foam' } };
  const forPoints = { ...product, ovraIsPointRedemption: true, ovraMemberRedemptions: [{ points: 300 }] };
  await shareProduct(null);
  await shareProduct(product);
  await shareProduct(forPoints);
  const appMsgList = [{ messageCode: 'Redemption_Share_Msg', message: '{name}: {point} at {url}' }];
  Object.assign(store.state, { app: { appMsgList } });
  await shareProduct(forPoints);
  expect(share.mock.calls.map(([text]) => text)).toEqual([
    expect.stringMatching(/^Foam Soap\nhttp.*type=PDP&refVal=BP_1$/),
    expect.stringMatching(/^Foam Soap\nfor 300 points\nhttp.*type=REDEMPTIONPD&refVal=BP_1$/),
    expect.stringMatching(/^Foam Soap: 300 at http.*REDEMPTIONPD/),
  ]);
});
