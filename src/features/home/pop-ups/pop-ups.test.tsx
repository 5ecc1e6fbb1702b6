import { homeStore } from '@test/home-store';
import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { MemberSession } from '@/session/member-session';
import HomeAdPopupPage from '../screens/HomeAdPopupPage';
import { CouponPopup } from './CouponPopup';
import { GrabCouponPopup } from './GrabCouponPopup';

const [REDEEM, COUPONS, GRAB] = ['POST_USERS_USER_ID_DIRECT_ECOUPON', 'GET_USERS_USER_ID_COUPONS', 'POST_GRAB_COUPONS'];
const refusal = { response: { status: 400 } };
const onClose = jest.fn();
const text = (key: string) => screen.queryByText(I18n.translate(key));

function show(popUp: ReactElement, language = 'en-HK') {
  const home = homeStore({ store: { region: 'tvyhk', language } });
  render(<Provider store={home.store}>{popUp}</Provider>);
  return home;
}

beforeEach(() => {
  jest.useFakeTimers();
  onClose.mockClear();
  jest.spyOn(MemberSession, 'isLogin').mockReturnValue(true);
});

describe('a member redeems the coupon', () => {
  function redeem(onRedeemed?: () => void) {
    const home = show(
      <CouponPopup data={{ buttonText: 'Take' }} redeemCouponId="A" {...{ params: {}, onRedeemed, onClose }} />,
    );
    fireEvent.press(screen.getByText('Take'));
    fireEvent.press(screen.getByText('Take', { includeHiddenElements: true }));
    return home;
  }

  test('once, and gets the result even if the coupons cannot be reloaded', async () => {
    const onRedeemed = jest.fn();
    const { requests, answer, refuse } = redeem(onRedeemed);
    expect(requests(REDEEM)).toMatchObject([{ payload: { couponId: 'A' } }]);
    await act(() => answer(REDEEM));
    await act(() => refuse(COUPONS));
    expect(text('home_couponpopup_label_redeem_successed')).toBeTruthy();
    act(() => jest.advanceTimersByTime(3000));
    expect([onRedeemed.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 0]);
  });

  test('and sees an error before the pop-up closes', async () => {
    const { refuse } = redeem();
    await act(() => refuse(REDEEM, refusal));
    expect(text('home_couponpopup_label_redeem_successed')).toBeNull();
    expect(text('home_couponpopup_label_redeem_failed')).toBeTruthy();
    act(() => jest.advanceTimersByTime(3000));
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  test('and sees it elsewhere if the pop-up was closed meanwhile', async () => {
    const toast = jest.spyOn(Toast, 'show').mockImplementation();
    const { refuse } = redeem();
    screen.unmount();
    await refuse(REDEEM, refusal);
    expect(toast.mock.calls[0]?.[0]).toBe(I18n.translate('home_couponpopup_label_redeem_failed'));
    jest.advanceTimersByTime(3000);
    expect(onClose).not.toHaveBeenCalled();
  });
});

test.each([
  ['en-HK', /31 Dec 2025$/],
  ['zh-HK', /2025\/12\/31$/],
])('a coupon to collect shows its last day (%s), and is offered until it is collected', async (language, day) => {
  const told = jest.spyOn(Dialogs, 'showApiError').mockClear().mockImplementation();
  const voucher = { voucherCode: 'A', endDate: '2025-12-31T12:00:00' };
  const { requests, answer, refuse } = show(<GrabCouponPopup voucher={voucher} onClose={onClose} />, language);
  const grab = () => fireEvent.press(screen.getByText(I18n.translate('grabNow')));
  expect(screen.getByText(day)).toBeTruthy();
  grab();
  grab();
  expect(requests(GRAB)).toHaveLength(1);
  await act(() => refuse(GRAB, { getMessage: () => 'E120003' }));
  expect(told.mock.calls[0]?.[0]).toBe('E120003');
  expect(text('grabCoupon_label_addedToMyCoupon')).toBeNull();
  grab();
  await act(() => answer(GRAB));
  grab();
  expect(requests(GRAB)).toHaveLength(2);
});

// An iPhone cannot take a screen away from under another one.
test('a pop-up that is closed under another page goes when the shopper returns to it', () => {
  const props = screenProps('HomeAdPopupPage', { data: { title: 'Sale' } });
  const { isFocused, addListener, goBack } = jest.mocked(props.navigation);
  isFocused.mockReturnValue(false);
  show(<HomeAdPopupPage {...props} />);
  const close = () => fireEvent.press(screen.getByLabelText(I18n.translate('home_popup_button_close')));
  close();
  close();
  expect(goBack).not.toHaveBeenCalled();
  expect(addListener.mock.calls).toEqual([['focus', expect.any(Function)]]);
  addListener.mock.lastCall?.[1]({} as never);
  expect(goBack).toHaveBeenCalledTimes(1);
});
