import { recordingStore } from '@test/recording-store';
import { NavigationService } from '@/navigation/navigation-service';
import type { PaymentResultPage } from '@/records/order-payment';
import { rememberOrder, settleShownOrder, showLeftOrder } from './left-order';

const order = (thankYouPageNavigate?: PaymentResultPage) => ({
  cartData: {},
  paymentModelList: [],
  orderPayload: {},
  thankYouPageNavigate,
});

test('a paid top-up that the checkout has shown does not appear in place of the next one', async () => {
  const store = recordingStore();
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReset();
  rememberOrder('7', order('OffineRecharge'));
  rememberOrder('8', order('EgiftSendThankyou'));
  rememberOrder('9', order());
  settleShownOrder({ code: 'TW7', trimmedCode: '7' });
  expect(await showLeftOrder('OffineRecharge')).toBe(false);
  expect(await showLeftOrder()).toBe(false);

  const gift = showLeftOrder('EgiftSendThankyou');
  store.last('GET_ORDER_PAY_SUCCESS').payload.onSuccess();
  expect(await gift).toBe(true);
  expect(navigate.mock.calls).toEqual([['EgiftSendThankyou', expect.objectContaining({ checkoutOrderNumber: '8' })]]);
  expect(await showLeftOrder('EgiftSendThankyou')).toBe(false);
});
