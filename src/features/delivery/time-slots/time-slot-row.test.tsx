import { recordingStore } from '@test/recording-store';
import { act, render, screen } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { Provider } from 'react-redux';
import type { CheckoutPage } from '@/features/checkout';
import { NetworkError } from '@/network/network-error';
import { CheckoutTimeslotmodule } from './CheckoutTimeslotmodule';

test.each([
  ['was refused', true, { response: { status: 400 } }],
  ['could not be sent without a valid token', false, new AxiosError('', 'ERR_TOKEN')],
])('after a request for slots that %s, all are called full: %s', async (_, areAllFull, failure) => {
  const store = recordingStore({ store: { region: 'tvyhk' } });
  const page = { cart: { deliveryAddress: {} }, actions: { setDeliverySlotId: jest.fn() } } as unknown as CheckoutPage;
  render(
    <Provider store={store}>
      <CheckoutTimeslotmodule page={page} />
    </Provider>,
  );
  await act(async () => store.last('GET_ALL_TIMESLOT').onFailure(new NetworkError(failure)));
  expect(screen.queryByText(/timeslot_full_line1/) !== null).toBe(areAllFull);
});
