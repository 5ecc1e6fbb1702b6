import { testShop } from '@test/shop';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { NavigationService } from '@/navigation/navigation-service';
import type { CartWsDTO } from '@/records/cart';
import { CartActions } from '@/store/cart/actions';
import { storeState } from '@/store/current-store';
import type { Fault } from '../../../../backend/bench';
import { attempt } from '../loading/attempt';
import { FOOTER_TYPE_CHECKOUT_MAIN, FOOTER_TYPE_MY_BAG, type FooterPress, pressFooter } from './footer-press';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
afterEach(() => jest.restoreAllMocks());

const express: CartWsDTO = { deliveryMode: { type: 'HOME_EXPRESS' } };
const medicine: CartWsDTO = { entries: [{ product: { ovraPrescription: true } }] };
const vouchers: CartWsDTO = { entries: [{ product: { ovraIsVirtualProduct: true } }] };
const refusal = (msgCode: string): Fault => ({
  match: 'POST */validate',
  status: 400,
  body: { errors: [{ msgCode }] },
});

interface Given extends Partial<FooterPress> {
  isExpress?: boolean;
  switches?: object;
  errorCode?: string;
  fault?: Fault;
  /** The request during which the shopper opens another tab. */
  leavesAfter?: string;
}

test.each<[string, Given, string[]]>([
  ['an ordinary bag', {}, ['CheckoutMain']],
  ['a disabled button', { disableButton: true }, []],
  ['medicine without a prescription', { data: medicine, disableButton: true }, ['reminder', 'prescription']],
  ['a refused cart', { errorCode: 'E117001', disableButton: true }, ['dialog']],
  ['no address in the new layout', { switches: { ENABLE_NEW_LAYOUT_DISPLAY_DELIVERY: true } }, ['reminder']],
  [
    'vouchers, which are e-mailed',
    { data: vouchers, switches: { ENABLE_NEW_LAYOUT_DISPLAY_DELIVERY: true } },
    ['CheckoutMain'],
  ],
  [
    'a failed reservation',
    { data: express, switches: { ENABLE_STOCK_RESERVED: true }, fault: { match: 'POST *stock*', status: 400 } },
    ['CheckoutMain', 'reservation'],
  ],
  [
    'a reservation during which the shopper leaves the bag',
    { data: express, switches: { ENABLE_STOCK_RESERVED: true }, leavesAfter: 'POST_UPDATE_STOCK_IN_CART' },
    ['reservation'],
  ],
  ['an express bag without a destination', { isExpress: true, data: { code: '1' } }, ['SelectAddress']],
  ['a standard delivery, which reserves nothing', { switches: { ENABLE_STOCK_RESERVED: true } }, ['CheckoutMain']],
  ["a doctor's order that is known to be sold out", { eprescriptionCode: 'rx', errorCode: 'E110001' }, []],
  ["a doctor's order that has just sold out", { eprescriptionCode: 'rx', fault: refusal('E110001') }, ['reload']],
  [
    "a doctor's order whose stock is checked while the shopper leaves the bag",
    { eprescriptionCode: 'rx', leavesAfter: 'MYBAG_INIT' },
    [],
  ],
  ["a doctor's order with another refusal", { eprescriptionCode: 'rx', fault: refusal('E110009') }, ['CheckoutMain']],
  ['the checkout page', { footerType: FOOTER_TYPE_CHECKOUT_MAIN }, ['order']],
])('%s', async (_, { switches = {}, isExpress = false, errorCode, fault, leavesAfter, ...press }, expected) => {
  const { store, actions } = await testShop.enter({ member: true, buConfig: { CARTS: switches } });
  await attempt((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  store.dispatch(CartActions.setIsExpressMode(isExpress));
  if (errorCode)
    store.dispatch(CartActions.updateRedux({ cartVaildateResponse: { errors: [{ msgCode: errorCode }] } }));
  if (fault) await testShop.failing(fault);
  const hasLeft = () => actions.some(({ type }) => type === leavesAfter);
  jest.spyOn(NavigationService, 'currentRouteName').mockImplementation(() => (hasLeft() ? 'Home' : 'Cart'));
  const happened: string[] = [];
  const note = (what: string) => () => void happened.push(what);
  jest.spyOn(NavigationService, 'navigate').mockImplementation((name) => void happened.push(name));
  jest.spyOn(Dialogs, 'showApiError').mockImplementation(note('dialog'));
  jest.spyOn(Dialogs, 'showLocal').mockImplementation(note('reminder'));
  jest.spyOn(Toast, 'show').mockImplementation(note('reminder'));

  await pressFooter({ footerType: FOOTER_TYPE_MY_BAG, data: {}, onClickButton: note('order'), ...press });
  if (storeState().cart.onNextPrescriptionNotSubmitError) happened.push('prescription');
  if (storeState().cart.needReloadMyBag) happened.push('reload');
  if (actions.some(({ type }) => type === 'POST_UPDATE_STOCK_IN_CART')) happened.push('reservation');
  expect(happened).toEqual(expected);
});
