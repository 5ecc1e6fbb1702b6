import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { ActionTypes as GiftActionTypes } from '@/store/e-gift-card/actions';
import { ActionTypes } from '@/store/e-wallet/actions';
import { TestIds } from '@/ui/test-ids';
import { ChooseGiftSheet } from '../gift/ChooseGiftSheet';
import { TransactionPasswordFlow } from '../password/transaction-password-flow';
import AddEGiftCardPage from './AddEGiftCardPage';
import EgiftRedeemTC from './EgiftRedeemTC';
import EWalletCouponQRCodePage from './EWalletCouponQRCodePage';
import EWalletEShopper from './EWalletEShopper';
import EWalletEvoucherSharePage from './EWalletEvoucherSharePage';
import EWalletNotRegistrated from './EWalletNotRegistrated';
import PrepayGiftPage from './PrepayGiftPage';
import TradingHistory from './TradingHistory';

async function show(page: ReactNode) {
  const store = recordingStore();
  render(<Provider store={store}>{page}</Provider>);
  await act(async () => {});
  return store;
}

beforeAll(() => I18n.setI18nConfig('en_HK-HK'));
afterEach(() => jest.restoreAllMocks());

describe('a coupon that is known only by its code', () => {
  async function lookUp(code: string) {
    const props = screenProps('EWalletCouponQRCodePage', { coupon: { code }, fromCouponDetailPage: true });
    const store = await show(<EWalletCouponQRCodePage {...props} />);
    const vouchers = [{ activationCode: 'held', voucherCode: 'TILL-1' }];
    await act(async () => store.last(ActionTypes.GET_EDENRED_COUPONS_OF_A_USER).onSuccess({ vouchers }));
    return props.navigation;
  }

  test("shows the code of the member's record", async () => {
    await lookUp('held');
    expect(screen.getByText('TILL-1')).toBeTruthy();
  });

  test('shows a message when it is gone, and closes its page', async () => {
    const tell = jest.spyOn(Dialogs, 'showLocal').mockImplementation();
    const navigation = await lookUp('spent');
    expect(screen.queryByTestId('voucher-code')).toBeNull();
    tell.mock.calls[0]?.[1]?.onOneBtnPress?.();
    expect(navigation.goBack).toHaveBeenCalledTimes(1);
  });
});

test('a second press does not send a transfer again, and a lost response is neither a success nor a failure', async () => {
  const props = screenProps('EWalletEvoucherSharePage', { vouchers: { voucherCode: 'V1' }, isCoupon: false });
  const store = await show(<EWalletEvoucherSharePage {...props} />);
  const send = () => act(async () => void fireEvent.press(screen.getByTestId(TestIds.viewBottomBtn)));
  const sent = () => store.last(ActionTypes.TRANSFER_COUPON_OR_VOUCHER_TO_ANOTHER_MEMBER);

  fireEvent.changeText(screen.getByLabelText('Mobile'), ' 0912345678 ');
  await send();
  const first = sent();
  expect(first.payload).toEqual({ type: 'phoneNo', value: '0912345678', ticketNo: 'V1' });
  await send();
  expect(sent()).toBe(first);

  const tell = jest.spyOn(Dialogs, 'showApiError').mockImplementation();
  await act(async () => first.onFailure(new Error('Network Error')));
  expect(tell).toHaveBeenCalledWith(I18n.translate('general_message_unconfirmed'));
  expect(props.navigation.push).not.toHaveBeenCalled();
});

test.each([
  ['the sample wallet', () => <EWalletEShopper />],
  ['the list of cards', () => <PrepayGiftPage {...screenProps('PrepayGiftPage', undefined)} />],
])('%s explains to an online account that gift cards are for card holders', async (_, draw) => {
  const tell = jest.spyOn(Dialogs, 'showLocal').mockImplementation();
  await show(draw());
  fireEvent.press(screen.getByText('Add a gift card'));
  expect(tell).toHaveBeenCalledWith('myAccount_card_onlyForMembers');
});

test('a transaction of an unknown amount has no sum', async () => {
  const store = await show(<TradingHistory {...screenProps('TradingHistory', { cardId: '1' })} />);
  const results = [{ storeName: 'Garden Road' }, { amount: { value: -40 } }];
  await act(async () => store.last(ActionTypes.GET_E_WALLET_TRANSACTION_HISTORY).onSuccess({ results }));
  expect(screen.getByText('Garden Road')).toBeTruthy();
  expect(screen.getAllByText(/\$/).map(({ props }) => props.children)).toEqual(['−HK$40.00']);
});

test('a gift card is looked up by exactly what was typed, and by nothing while the form is untouched', async () => {
  const store = await show(<AddEGiftCardPage {...screenProps('AddEgiftCardPage', undefined)} />);
  const send = async () => {
    await act(async () => void fireEvent.press(screen.getByTestId(TestIds.viewBottomBtn)));
    const { requestWsDTO, onFailure } = store.last(GiftActionTypes.POST_VALIDATE_E_GIFT_CARD_BY_CHECK_CODE);
    await act(async () => onFailure(new Error('Unknown card')));
    return requestWsDTO;
  };
  jest.spyOn(Dialogs, 'showApiError').mockImplementation();
  expect(await send()).toEqual({});
  for (const [label, text] of Object.entries({ 'Card number': ' 6280 1 ', 'Card password': ' 48 ' })) {
    fireEvent.changeText(screen.getByLabelText(label), text);
    fireEvent(screen.getByLabelText(label), 'blur');
  }
  expect(await send()).toEqual({ cardId: ' 6280 1 ', checkCode: ' 48 ' });
});

test.each([
  ['opens the list of cards', true],
  ['leaves another page alone', false],
])('a gift card that was claimed %s', async (_, isFocused) => {
  const props = screenProps('EgiftRedeemTC', { isFromEGift: true, giftCardId: '6280' });
  jest.mocked(props.navigation.isFocused).mockReturnValue(isFocused);
  jest.spyOn(TransactionPasswordFlow, 'transactionPassword').mockImplementation(async (flow) => flow.onSuccess?.({}));
  const close = jest.spyOn(NavigationService, 'popToTop').mockImplementation();
  const open = jest.spyOn(NavigationService, 'push').mockImplementation();
  const store = await show(<EgiftRedeemTC {...props} />);
  await act(async () => void fireEvent.press(screen.getByTestId(TestIds.viewBottomBtn)));
  await act(async () => store.last(GiftActionTypes.POST_COLLECT_E_GIFT_CARD).onSuccess());
  expect([close, open].map(({ mock }) => mock.calls.length)).toEqual(isFocused ? [1, 1] : [0, 0]);
});

test('the sheet for a gift can be closed while its cart is prepared, and its form does not open then', async () => {
  const close = jest.fn();
  const open = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const gifts = [{ couponId: 'GIFT50', amount: 200 }];
  const store = await show(<ChooseGiftSheet gifts={gifts} onClose={close} />);
  const press = () => act(async () => void fireEvent.press(screen.getByText('Continue')));
  const answer = () => act(async () => store.last(GiftActionTypes.POST_ADD_E_GIFT_CARD_TO_CART).onSuccess());
  await press();
  await answer();
  expect(open).toHaveBeenCalledTimes(1);
  await press();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(close).toHaveBeenCalledTimes(1);
  screen.unmount();
  await answer();
  expect(open).toHaveBeenCalledTimes(1);
});

test('the two sides of the unregistered wallet can be switched', async () => {
  await show(<EWalletNotRegistrated />);
  fireEvent.press(screen.getByText(/二維碼/));
  expect(screen.queryByText('55,440')).toBeNull();
  fireEvent.press(screen.getByText(/完成/));
  expect(screen.getByText('55,440')).toBeTruthy();
});
