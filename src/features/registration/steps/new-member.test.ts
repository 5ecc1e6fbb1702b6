import { testShop } from '@test/shop';
import { confirm } from '@/alerts/confirm';
import { moveGuestBag } from '@/features/login';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { storeState } from '@/store/current-store';
import { loadNewMember, signInNewMember, takeOverGuestBag } from './new-member';

jest.mock('@/alerts/confirm', () => ({ confirm: jest.fn() }));

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const codes = () => CartSelectors.getCartResponse(storeState()).entries?.map(({ product }) => product?.code) ?? [];

async function signInWithGuestBag(buConfig = {}) {
  const { settled } = await testShop.enter({ buConfig });
  await ask((onSuccess, onFail) => CartActions.getCartsEntries({ code: '400020', qty: 1, onSuccess, onFail }));
  await signInNewMember('mei@example.com', 'Shopping1');
  const session = await loadNewMember();
  await settled();
  expect(codes()).toEqual([]);
  return session;
}

test('a new member who never sees the last page finds the guest’s products in their bag', async () => {
  await signInWithGuestBag();
  await moveGuestBag();
  expect(codes()).toEqual(['400020']);
});

test('the last page moves them once, and not at all when the member declines', async () => {
  await takeOverGuestBag(await signInWithGuestBag());
  expect(codes()).toEqual(['400020']);
  expect(storeState().cart.guestBags).toEqual({});

  jest.mocked(confirm).mockResolvedValue(true);
  await takeOverGuestBag(await signInWithGuestBag({ LOGIN: { AUTO_MERGE_CART_ENABLE: false } }));
  await moveGuestBag();
  expect(codes()).toEqual([]);
});
