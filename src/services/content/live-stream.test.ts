import { createHash } from 'node:crypto';
import { testShop } from '@test/shop';
import { buildSettings } from '@/config/build/build-settings';
import { LiveStreamActions } from '@/store/live-stream/actions';
import { formText } from '../engine/form-text';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test('forms are encoded in the format of the live-stream server', () => {
  const fields = { vid: 7, b: null, Zone: 'a b', a: "it's (50%)*!", left: undefined, on: true };
  expect(formText(fields)).toBe('Zone=a%20b&a=it%27s%20%2850%25%29%2A%21&b&on=true&vid=7');
  expect(formText({})).toBe('');
});

test('following a host sends a token that proves that the request comes from the app', async () => {
  const { ask } = await testShop.enter();
  const follow = { type: 'insert', follow_id: 'host-mirelune', token: 'me' };
  await ask((done, failed) => LiveStreamActions.getFollowUser(follow, done, failed));
  const token = createHash('sha256')
    .update(`inserthost-mireluneme${'en'}${buildSettings.liveStreamFollowKey}`)
    .digest('hex');
  expect((await testShop.seen('/follow/update'))[0]?.body).toEqual({
    type: 'insert',
    follow_id: 'host-mirelune',
    token,
    userhashcode: 'me',
    lang: 'en',
  });
  const { ok } = await ask((done, failed) =>
    LiveStreamActions.getLiveHost({ follow_id: 'host-mirelune', userhashcode: 'me' }, done, failed),
  );
  expect(ok.is_followed).toBe('YES');
});

test.each([
  [
    { type: 'insert', item_id: '1', amt: '2', order_num: 'x' },
    { type: 'insert', item_id: '1', amt: '2' },
  ],
  [
    { type: 'update', order_num: '7', item_id: '1' },
    { type: 'update', order_num: '7' },
  ],
  [{ type: 'other' }, undefined],
])('the bag of a stream reports %j', async (payload, sent) => {
  const { ask } = await testShop.enter();
  await ask((onSuccess, onFailure) =>
    LiveStreamActions.getCheckoutLiveStreamProduct({ ...payload, tolvary_cart_id: 'not mine', onSuccess, onFailure }),
  );
  const bag = sent && { ...sent, tolvary_cart_id: '' };
  expect((await testShop.seen('/live/cart'))[0]?.body).toEqual({ ...bag, lang: 'en' });
});
