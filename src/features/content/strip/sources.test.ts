/*
 * Tests how the two recommendation sources build their searches, and when products count as
 * viewed. The store is a recording one: a test picks a recorded action by its type and calls its
 * callbacks to play the server.
 */
import { recordingStore } from '@test/recording-store';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { Impressions } from '@/flows/recommended-products';
import { RNInsider } from '@/platform/insider';
import { Theme } from '@/ui/tokens/design-tokens';
import { fetchInsiderProducts } from './insider-source';
import { fetchPersonalProducts } from './personal-source';

/**
 * Lets waiting promise callbacks run, so that the next request is recorded before the test answers
 * it.
 */
const tick = () => new Promise((resolve) => setImmediate(resolve));

test('the CRM service is called only with consent and an id for the placement', async () => {
  recordingStore({ app: { categoryPage_insiderTopSellersKey: '7' } });
  const service = jest.fn(async () => ['BP_1', '2']);
  RNInsider.recommendThrough(service);
  const ofCategory = {
    insiderKeyType: 'InsiderCategoryPageInsiderTopSellers',
    isWithProduct: true,
    isFromCategory: true,
    category: { name: 'Skin', code: 'skin' },
  };
  // The second code arrives without a prefix and is searched for with one.
  expect(await fetchInsiderProducts(ofCategory)).toMatchObject({ query: 'BP_1 BP_2', pageSize: 2, limit: 2 });
  expect(service).toHaveBeenCalledWith(expect.objectContaining({ id: '7', productId: 'skin' }));

  // Neither call reaches the service: the first placement has no id in the store, the second key
  // type has no placement.
  expect(await fetchInsiderProducts({ insiderKeyType: 'insiderTopSeller' })).toBeUndefined();
  expect(await fetchInsiderProducts({ insiderKeyType: 'unknown' })).toBeUndefined();
  InsiderTracker.setGDPRConsent(false);
  expect(await fetchInsiderProducts(ofCategory)).toBeUndefined();
  expect(service).toHaveBeenCalledTimes(1);
});

test.each([
  ['an empty answer', 'onSuccess', {}],
  ['a failure', 'onFailure', undefined],
])("after %s of the recommendation service the editors' last selection is used", async (_case, outcome, answer) => {
  const store = recordingStore();
  const question = fetchPersonalProducts();
  // The requests depend on each other, so they must be answered in this order, with a tick after
  // each.
  store.last('GET_PERSONALIZED_PRODUCT_RECOMMENDATION')[outcome](answer);
  await tick();
  const component = [{ typeCode: 'Web3PersonalizationTabComponent', nestedComponents: 'a b' }];
  const contentSlot = [{ slotId: 'PersonalizationTabSlot', components: { component } }];
  store.last('GET_CMS_CONTENT_PAGES').onSuccess({ contentSlots: { contentSlot } });
  await tick();
  store.last('GET_CMS_COMPONENTS').onSuccess({
    component: [
      { label: 'EXCLUSIVE_FOR_YOU', productCodes: '1' },
      { label: 'EXCLUSIVE_FOR_YOU_DEFAULT', productCodes: '2 3' },
      { label: 'OTHER', productCodes: '4' },
    ],
  });
  // Codes 2 and 3 win over 1 because their component is the later one with an accepted label; 4
  // has another label.
  expect(await question).toMatchObject({ query: '::code:2:code:3', limit: 2, recommendation: undefined });
});

test('a product is reported as viewed once, when scrolling the row makes it visible', () => {
  const report = jest.spyOn(O2aiTracker, 'postO2aiProductImpression').mockImplementation(() => undefined);
  const products = [...'abcdef'].map((code) => ({ code }));
  // Half the screen per tile, so two tiles fit side by side.
  const step = Theme.deviceWidth / 2;
  const impressions = new Impressions();
  // Six steps lie beyond the last of the six products. Returning to the start and moving by a
  // point or two must not report a and b again.
  for (const offset of [0, 6 * step, 1, 2, step + 1]) impressions.report(offset, step, products);
  // Each string is one call: a and b together, then c alone.
  expect(report.mock.calls.map(([seen]) => seen?.map(({ code }) => code).join(''))).toEqual(['ab', 'c']);
});
