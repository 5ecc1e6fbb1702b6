import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import CheckoutCitiPayPointRedemption from './CheckoutCitiPayPointRedemption';

test('a press while the amount is typed ends the typing, and the next one redeems what is then shown', async () => {
  await I18n.setI18nConfig('en_HK-HK');
  const store = recordingStore({ store: { region: 'tvyhk' } });
  render(
    <Provider store={store}>
      <CheckoutCitiPayPointRedemption
        {...screenProps('CheckoutCitiPayPointRedemption', { orderDetailsData: { code: '1' } })}
      />
    </Provider>,
  );
  const limits = { minimumMoneyToRedeem: 10, maximumMoneyToRedeem: 50 };
  await act(async () =>
    store.last('CITY_PAY_WITH_POINT_REDEMPTION_INFO').cityPayWithPointRedemptionInfoSuccess(limits),
  );
  const amount = screen.getByDisplayValue('10');
  const press = () => act(async () => void fireEvent.press(screen.getByText('Redeem points')));
  const sent = () => store.requests('CITY_PAY_WITH_POINT_REDEEM').map(({ payload }) => payload);
  for (const [typed, shown] of [
    ['80', '50'],
    ['12', '12'],
  ]) {
    fireEvent(amount, 'focus');
    fireEvent.changeText(amount, typed);
    await press();
    // The phone answers the request to leave the field.
    fireEvent(amount, 'blur');
    expect([amount.props.value, sent()]).toEqual([shown, []]);
  }
  await press();
  expect(sent()).toEqual([{ orderCode: '1', transactionAmount: 12 }]);
  await act(async () => store.last('CITY_PAY_WITH_POINT_REDEEM').cityPayWithPointRedeemSuccess({}));
});
