import { recordingStore } from '@test/recording-store';
import { confirm } from '@/alerts/confirm';
import { filledGuestBag, mergeGuestBag } from './guest-bag';

jest.mock('@/alerts/confirm', () => ({ confirm: jest.fn() }));
jest.mock('@/config/language/i18n', () => ({ I18n: { translate: (key: string) => key } }));

const guest = { store: { region: 'tvyhk' }, cart: { cart: { tvyhk: { standard: { guid: 'bag' } } } } };

test('a sign-in waits only a moment for the count of a bag that seems to be empty', async () => {
  jest.useFakeTimers();
  const { requests } = recordingStore(guest);
  const bag = filledGuestBag();
  expect(requests('GET_MINI_A_CART')).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await bag).toBeUndefined();
});

test.each([
  ['a refusal', { response: { status: 400 } }, 'login_mergeCart_failed_msg', 'login_mergeCart_button_remove'],
  ['a lost answer', { code: undefined }, 'login_mergeCart_unconfirmed_msg', 'login_mergeCart_button_later'],
])('after %s the shopper may try again to move their bag', async (_, failure, message, yes) => {
  const store = recordingStore(guest);
  jest.mocked(confirm).mockResolvedValue(false);
  const merge = mergeGuestBag({ guestBag: 'bag', session: { cartId: 'own' }, isAutomatic: true });
  store.last('CREATE_CART').createCartFailure(failure);
  while (store.requests('CREATE_CART').length < 2) await Promise.resolve();
  expect(confirm).toHaveBeenLastCalledWith(
    expect.objectContaining({ message, yes, no: 'login_mergeCart_button_retry' }),
  );
  store.last('CREATE_CART').createCartSuccess({});
  expect(await merge).toBe(true);
});
