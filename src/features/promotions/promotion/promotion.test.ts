import { testShop } from '@test/shop';
import { groupLinks } from './offer/link-groups';
import { findPromotion } from './promotion-pages';
import { promotionTabs } from './promotion-tabs';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test("groups and links keep the editors' order, a shared link shows once in each, and empty groups are hidden", () => {
  const groups = [
    { uid: 'A', iconLinkComponents: 'two one gone' },
    { uid: 'B', iconLinkComponents: 'one' },
    { uid: 'C', iconLinkComponents: 'gone' },
    { uid: 'unnamed', iconLinkComponents: 'one' },
  ];
  const shown = groupLinks('B C A', groups, [{ uid: 'one' }, { uid: 'two' }, { uid: 'one' }]);
  expect(shown.map(({ uid, links }) => `${uid}: ${links.map((link) => link.uid)}`)).toEqual(['B: one', 'A: two,one']);
});

test.each([
  ['tvytw', { SHOW_HOT_PROMOTION: true }, ['hotPromotion', 'memberPromotion']],
  ['tvyhk', { SHOW_HOT_PROMOTION: true }, ['hotPromotion']],
  ['tvyhk', { SHOW_HOT_PROMOTION: 'true' }, []],
  ['tvyhk', undefined, []],
])('%s with %j adds the tabs %j', async (market, PROMOTION, added) => {
  await testShop.enter({ market, buConfig: { PROMOTION } });
  expect(promotionTabs().map(({ key }) => key)).toEqual(['promotionOffer', ...added, 'storeCoupon', 'onlineCoupon']);
});

test.each([
  ['tvyhk', '2', 2],
  ['tvytw', '31', 31],
  ['tvyhk', '31', undefined],
  ['tvytw', '99', undefined],
])('in %s the shared promotion %s is %s', async (market, id, found) => {
  await testShop.enter({ market });
  expect((await findPromotion('HotPromotion', id))?.id).toBe(found);
});
