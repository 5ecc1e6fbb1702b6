import { recordingStore } from '@test/recording-store';
import { screenProps } from '@test/screen-props';
import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import CheckoutFormPost from './CheckoutFormPost';

const form = { title: 'Payment', url: 'https://bank.example/pay', body: 'a=1', method: 'POST', userAgent: '' };

test.each([
  ['creditcard', 'https://shop.example/orderConfirmation/7'],
  ['GoPay', 'gojek://pay?id=7'],
  ['OnePayQRCode', 'somebank://pay'],
])('the form of %s is posted, and its page closes once at %s', async (modeCode, url) => {
  const onClosed = jest.fn();
  const props = screenProps('CheckoutFormPost', { ...form, modeCode, onClosed });
  let beforeRemove = () => {};
  const addListener = (event: string, listener: () => void) => {
    if (event === 'beforeRemove') beforeRemove = listener;
    return () => {};
  };
  Object.assign(props.navigation, { addListener, goBack: () => beforeRemove() });
  render(
    <Provider store={recordingStore()}>
      <CheckoutFormPost {...props} />
    </Provider>,
  );

  const page = screen.getByTestId('payment-gateway').props;
  expect(page.source).toMatchObject({ uri: form.url, method: 'POST', body: 'a=1' });
  expect(page.onShouldStartLoadWithRequest({ url: 'https://bank.example/check' })).toBe(true);
  expect(page.onShouldStartLoadWithRequest({ url })).toBe(false);
  page.onNavigationStateChange({ url });
  await waitFor(() => expect(onClosed.mock.calls).toEqual([[url]]));
});
