import { fakeStore } from '@test/fake-store';
import { getMShareDomain, shareTypes } from '@/config/share-links';
import { currentStore } from '@/store/current-store';
import { storeIdOf, storeLink } from './addresses';

currentStore.keep(fakeStore({ store: { region: 'tvyhk' } }));

test.each([
  storeLink('1002'),
  `${storeLink('1002')}/?utm_source=poster#`,
  `${getMShareDomain(shareTypes.mShareTolvaryGoV1, '1002')}&utm_source=poster`,
  `${getMShareDomain(shareTypes.mShareTolvaryGoV2, '1002')}#poster`,
])("a poster's code %s leads to store 1002", (code) => expect(storeIdOf(code)).toBe('1002'));

test('any other code names no store', () => {
  expect(storeIdOf('https://other.example/appShare?type=scanstore&rid=1002')).toBeUndefined();
});
