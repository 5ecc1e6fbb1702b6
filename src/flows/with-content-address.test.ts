import { testShop } from '@test/shop';
import { Dialogs } from '@/alerts/dialogs';
import { withContentAddress } from './with-content-address';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test('a page of content that failed to load opens once it loads; until then each press is answered', async () => {
  const tell = jest.spyOn(Dialogs, 'showLocalWithTitle').mockImplementation(() => undefined);
  const { settled } = await testShop.enter();
  const open = jest.fn();
  await testShop.failing({ match: 'GET *staticContent*', status: 500 });
  expect(withContentAddress('FAQ', open)).toBe(false);
  await settled();
  expect([tell.mock.calls.length, open.mock.calls.length]).toEqual([1, 0]);

  await testShop.failing();
  withContentAddress('FAQ', open);
  await settled();
  expect(open).toHaveBeenCalledWith(expect.stringContaining('/faq'));
  expect(tell).toHaveBeenCalledTimes(1);
  expect(withContentAddress('FAQ', open)).toBe(true);

  // A page that the market's editors have not written yet is no failure.
  const tellPlainly = jest.spyOn(Dialogs, 'showLocal').mockImplementation(() => undefined);
  withContentAddress('NOT_WRITTEN', open);
  await settled();
  expect(tellPlainly).toHaveBeenCalledWith('empty_page_title');
  expect(tell).toHaveBeenCalledTimes(1);
});
