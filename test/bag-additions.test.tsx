import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { reportAddedToBag } from '@/analytics/bag-additions';
import { reportReturnedToBag, reportStepUp } from '@/features/bag/changes/line-events';
import { changeBag as changeInStrip } from '@/features/content/strip/bag-change';
import { QuantityField } from '@/features/foundation-finder/result/QuantityField';
import { relayAddToCart } from '@/features/live-stream/relay-add-to-cart';
import { addToBagAgain } from '@/features/orders/reorder/add-to-bag';
import { changeBag as buyAgain } from '@/features/orders/store-purchases/requests';
import { reportToPartners } from '@/features/product-detail/page/partner-reports';
import type { PageSnapshot } from '@/features/product-detail/page/types';
import { reportToTrackers } from '@/features/product-detail/tracking/reports';
import { changeQuantity } from '@/features/product-lists/tile/bag-changes';
import { ScanAndGoEvents } from '@/features/scan-and-go/events';
import { addToCart } from '@/features/web-page/page-messages';
import { vendorRecord } from '@/platform/vendor-record';
import type { ProductWsDTO } from '@/records/product';
import { SearchActions } from '@/store/search/actions';
import { testShop } from './shop';

jest.mock('@/analytics/bag-additions', () => {
  const { reportAddedToBag: report } = jest.requireActual('@/analytics/bag-additions');
  return { reportAddedToBag: jest.fn(report) };
});

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

type Product = ProductWsDTO & { defaultVariantCode: string };

const nothing = () => undefined;
const stream = { itemId: '1', videoId: 'v', userHashCode: 'u', enterTime: '1', vidStatus: 'LIVE' };

const onPage = (product: Product) =>
  ({
    quantity: 2,
    page: {
      product,
      variant: product,
      variantCode: product.defaultVariantCode,
      productCode: product.code,
      params: {},
      setting: {},
    },
  }) as PageSnapshot;

async function addShade({ defaultVariantCode: product_code }: Product, store: Store): Promise<void> {
  render(
    <Provider store={store}>
      <QuantityField product={{ product_code }} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(reportAddedToBag).toHaveBeenCalled());
  screen.unmount();
}

/** The names of the events that tell vendors of an addition. */
const sentEvents = () =>
  vendorRecord
    .of()
    .map(({ operation, values }) => String(/event/i.test(operation) ? values[0] : operation))
    .filter((name) => /add_?to_?cart|itemAdded/i.test(name));

const advertised = ['add_to_cart', 'fb_mobile_add_to_cart', 'af_add_to_cart'];

test.each<[string, (product: Product, store: Store) => unknown, string[], number?]>([
  ['a tile', (productData) => changeQuantity({ productData }, 2, nothing), [...advertised, 'ar_addtocart']],
  [
    'a tile of the try-on',
    (productData) => changeQuantity({ productData, isARViewDesign: true }, 2, nothing),
    ['ar_addtocart'],
  ],
  ['a content strip', (product) => changeInStrip(product, 2), ['add_to_cart']],
  [
    'the product page',
    (product) => reportToTrackers({ type: 'addedToBag', code: product.defaultVariantCode }, onPage(product)),
    [...advertised, 'itemAddedToCart'],
  ],
  [
    'a subscription',
    (product) => reportToPartners({ type: 'subscribed' }, onPage(product)),
    ['add_to_cart_subscription'],
  ],
  ['the stepper of the bag', (product) => reportStepUp({ product }, 2), ['add_to_cart'], 1],
  [
    'the list saved for later',
    (product) => reportReturnedToBag({ product, quantity: 2 }),
    [...advertised, 'itemAddedToCart'],
  ],
  [
    'a past order',
    ({ defaultVariantCode: code }) => addToBagAgain('1', [{ product: { code }, quantity: 2 }]),
    ['itemAddedToCart'],
  ],
  ['a purchase in a store', (product) => buyAgain(product, 2), ['add_to_cart']],
  [
    'a live stream',
    ({ defaultVariantCode: productCode }) => relayAddToCart({ ...stream, productCode, qty: 2 }, 'cart'),
    ['live_addtocart', 'live_add_to_cart'],
  ],
  ['Scan and Go', () => ScanAndGoEvents.sendAddToCartEvent('Oil', '1', 5, 2), ['SNG_add_to_cart']],
  ['the foundation finder', addShade, ['foundation_result_member_addtocart'], 1],
  ['a web page', ({ defaultVariantCode }) => addToCart(defaultVariantCode, 2), []],
])('%s reports its addition once, and to its own vendors', async (_control, add, events, quantity = 2) => {
  const { ask, settled, store } = await testShop.enter({ member: true });
  const { ok } = await ask((done, failed) => SearchActions.searchProductList(0, 40, 'lip', done, failed));
  const product = ok.products.find(({ stock }: ProductWsDTO) => stock?.stockLevelStatus === 'inStock');
  await settled();
  vendorRecord.clear();
  reportAddedToBag({ item: {}, quantity: 1 });
  const ofEveryAddition = sentEvents();
  vendorRecord.clear();
  jest.mocked(reportAddedToBag).mockClear();
  await add(product, store as unknown as Store);
  await settled();
  expect(jest.mocked(reportAddedToBag).mock.calls).toMatchObject([[{ quantity }]]);
  expect(sentEvents().filter((name) => !ofEveryAddition.includes(name))).toEqual(events);
});
