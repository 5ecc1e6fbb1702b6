import { FaTracker } from '@/analytics/fa-tracker';
import { EVENT_TYPE, ScanAndGoEvents } from './events';

test.each([
  [
    () => ScanAndGoEvents.sendCheckoutEvent(EVENT_TYPE.BEGIN_CHECKOUT, '12.50'),
    'SNG_begin_checkout',
    { eventCategory: 'Checkout', eventAction: 'SNG_begin_checkout', currency: 'HKD', value: 12.5 },
  ],
  [
    () => ScanAndGoEvents.sendCheckoutFailEvent('8', 'GooglePay', '05'),
    'SNG_payment_failure',
    expect.objectContaining({ eventCategory: 'Checkout', eventLabel: 'GooglePay|05' }),
  ],
  [
    () => ScanAndGoEvents.sendEvent(EVENT_TYPE.LOGIN_SUCCESS, { loginType: 'email' }),
    'SNG_LoginSuccessEvent',
    { eventCategory: 'Interaction', eventAction: 'SNG_LoginSuccessEvent', loginType: 'email' },
  ],
  [
    () => ScanAndGoEvents.sendEvent(EVENT_TYPE.PAYMENT_PURCHASE, { eventAction: 'own' }),
    'SNG_purchase',
    { eventCategory: 'Checkout', eventAction: 'own' },
  ],
])('%#: events have their category and label', (send, name, params) => {
  const log = jest.spyOn(FaTracker, 'setSelectionLog').mockImplementation();
  send();
  expect(log).toHaveBeenCalledWith(name, params);
});
