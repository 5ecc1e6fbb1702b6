import { screenProps } from '@test/screen-props';
import { testShop } from '@test/shop';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import type { CartWsDTO } from '@/records/cart';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import CheckoutEVoucher from '../screens/CheckoutEVoucher';
import { addVoucher } from './voucher-requests';
import { appliedVouchers, codesOf } from './voucher-rules';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const [small, large] = ['EV-1001-1', 'EV-1001-6'];
const refusal = { status: 400, body: { errors: [{ msgCode: 'E120003' }] }, times: 1 };
const usedUp = { match: 'POST */ovravouchers*', ...refusal };
const stays = { match: 'DELETE */ovravouchers*', ...refusal };

test.each([
  ['accepted', [], [small], [small]],
  ['refused', [usedUp], [large], [small, large]],
  ['refused, as is the removal', [stays, usedUp], [large], [small]],
])('a voucher for all goods is exchanged for another one, which is %s', async (_, faults, expected, added) => {
  const tell = jest.spyOn(Dialogs, 'showApiError').mockClear().mockImplementation();
  const { store, ask, settled, token } = await testShop.enter({ member: true });
  await I18n.setI18nConfig('en-HK');
  const reload = () => ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  await reload();
  await ask((onSuccess, onFail) => CartActions.getCartsEntries({ code: '400880', qty: 2, onSuccess, onFail }));
  await addVoucher(large, { voucherSourceType: 'E_WALLET', value: 50 });
  await reload();
  render(
    <Provider store={store}>
      <CheckoutEVoucher {...screenProps('CheckoutEVoucher')} />
    </Provider>,
  );
  await act(settled);
  const press = async (role: string, name: RegExp) => {
    fireEvent.press(screen.getByRole(role, { name }));
    await act(settled);
  };
  await press('checkbox', /HK\$50/);
  await press('checkbox', /HK\$30/);
  await testShop.failing(...faults);
  await press('button', /^Apply/);
  const cart: CartWsDTO = await testShop.look(
    `/tvyhk/users/current/carts/${CartSelectors.cartId(store.getState())}`,
    token,
  );
  expect(codesOf(appliedVouchers(cart))).toEqual(expected);
  const additions = (await testShop.seen('/ovravouchers')).filter(({ method }) => method === 'POST');
  expect(additions.map(({ query }) => query.voucherId)).toEqual([large, ...added]);
  expect(tell).toHaveBeenCalledTimes(faults.length > 0 ? 1 : 0);
});
