import { recordingStore } from '@test/recording-store';
import { filledGuestBag } from './guest-bag';

test('a sign-in waits only a moment for the count of a bag that seems to be empty', async () => {
  jest.useFakeTimers();
  const { requests } = recordingStore({
    store: { region: 'tvyhk' },
    cart: { cart: { tvyhk: { standard: { guid: 'bag' } } } },
  });
  const bag = filledGuestBag();
  expect(requests('GET_MINI_A_CART')).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await bag).toBeUndefined();
});
