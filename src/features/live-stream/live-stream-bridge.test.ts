import { testShop } from '@test/shop';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { CartSelectors } from '@/store/cart-selectors';
import type { Fault } from '../../../backend/bench';
import { LiveStreamBridge } from './live-stream-bridge';
import { type LiveStreamCartEvent, LiveStreaming, Player } from './player/live-streaming';
import { loadShopItems } from './requests';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1] }));

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
afterEach(() => jest.restoreAllMocks());

/** Resolves with the parameters of the player. */
function open(videoId: string): Promise<unknown[]> {
  const opening = jest.spyOn(LiveStreaming, 'open');
  return new Promise((opened) => {
    jest.spyOn(NavigationService, 'navigate').mockImplementation(() => opened(opening.mock.lastCall ?? []));
    LiveStreamBridge.open(videoId);
  });
}

test('whoever opened a stream with a callback is told when the viewer is back', () => {
  const onClose = jest.fn();
  LiveStreamBridge.open('9001', '', undefined, false, onClose);
  LiveStreamBridge.open('9002');
  Player.close();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a video is on air by the server’s time, which is a text', () => {
  const video = { vid_id: '1', vid_starttime: 100, vid_endtime: 200 };
  const times = ['1970-01-01T00:01:39Z', '1970-01-01T08:01:40+0800', '', undefined];
  expect(times.map((time) => LiveStreamBridge.isWithinInterval(video, time))).toEqual([false, true, false, false]);
});

const visit = { videoId: '9001', userHashCode: 'me', enterTime: 'then', vidStatus: '2' };
const presses = async (): Promise<LiveStreamCartEvent[]> =>
  (await loadShopItems('9001')).map((item) => ({
    ...visit,
    itemId: item.item_id ?? '',
    productCode: item.product_code,
  }));

test('a member watches under their own name, or without one if it cannot be loaded', async () => {
  await testShop.enter({ member: true });
  expect((await open('9001')).slice(0, 5)).toEqual([
    '9001',
    expect.stringMatching(/^hash-/),
    'Mei ***',
    expect.stringMatching(/type=LIVESTREAM&refVal=9001$/),
    'en',
  ]);
  await testShop.failing({ match: 'GET *subClub*', drop: true });
  expect((await open('')).slice(0, 3)).toEqual(['13105', '', '']);
});

test('the screen is blocked until the stream opens, so that it never opens above another', async () => {
  const { store } = await testShop.enter({ member: true });
  const letThrough = testShop.holdBack('/subClub');
  const opened = open('9001');
  await testShop.whenHeld();
  expect(store.getState().appUi.loading).toBe(true);
  letThrough();
  await opened;
  expect(store.getState().appUi.loading).toBe(false);
});

test('quick presses each add the product, send a report and get one response', async () => {
  const { store, settled } = await testShop.enter({ member: true });
  const events = await presses();
  const answers = jest.spyOn(LiveStreaming, 'addItemToCartResult');
  const letThrough = testShop.holdBack('/live/cart');
  const outcomes = Promise.all(events.map(Player.addItemToCart));
  await testShop.whenHeld(events.length);
  letThrough();
  expect(await outcomes).toEqual([true, true, true, true]);
  await settled();
  expect(answers).toHaveBeenCalledTimes(4);
  const { entries = [] } = CartSelectors.getCartResponse(store.getState());
  expect(entries.map(({ product }) => product?.code)).toEqual(
    expect.arrayContaining(events.map(({ itemId }) => itemId)),
  );
});

const entries = 'POST */entries*';
const answering = (body: object) => [{ match: entries, status: 200, body }];
const soldOut = answering({ statusCode: 'noStock', quantityAdded: 0 });
const atLimit = answering({ statusCode: 'maxOrderQuantityExceeded', quantityAdded: 0 });
const lost: Fault[] = [
  { match: entries, lose: 'closed' },
  { match: 'GET */carts/*', drop: true },
];
const notAdded = 'live_stream_label_notAdded';
test.each<[string, object, Fault[], boolean, string, string]>([
  ['no product is named', { productCode: undefined }, [], false, '0', notAdded],
  ['the bag refuses', {}, [{ match: entries, status: 400 }], false, '0', notAdded],
  ['it is sold out', {}, soldOut, false, '0', notAdded],
  ['the bag holds all that it may', {}, atLimit, false, '0', 'orderHistory_detail_label_max_quantity_reached'],
  ['nobody knows whether the bag has it', {}, lost, false, '0', 'general_message_unconfirmed'],
  ['only the report fails', { qty: 2 }, [{ match: 'POST */live/cart', drop: true }], true, '2', ''],
])('the answer when %s', async (_, change, faults, isAdded, amount, text) => {
  const toast = jest.spyOn(Toast, 'show').mockImplementation(() => {});
  await testShop.enter({ member: true });
  const event = { ...((await presses())[0] as LiveStreamCartEvent), ...change };
  const answers = jest.spyOn(LiveStreaming, 'addItemToCartResult');
  await testShop.failing(...faults);
  await Player.addItemToCart(event);
  expect(toast.mock.calls.map(([said]) => said)).toEqual(text ? [I18n.translate(text)] : []);
  expect(answers.mock.calls).toEqual([
    [isAdded, expect.any(String), 'me', event.itemId, event.productCode, '9001', amount, 'then', '', '2'],
  ]);
});
