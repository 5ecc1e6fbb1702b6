import { testShop } from '@test/shop';
import { AlertEvents } from '@/alerts/alert-events';
import { switches, switchReading } from '@/config/business-unit/bu-switches';
import { markets } from '@/config/markets';
import { NavigationService } from '@/navigation/navigation-service';
import type { BuConfig } from '@/records/app-config';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { dispatch, storeState } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { paymentListsOf } from '../choices/payment-on-cart';
import { actionsOf } from '../page/actions';
import { clearSavedChoices } from '../page/saved-choices';
import { CheckoutSession } from '../page/session';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1, 1] }));
jest.mock('@/platform/app-info', () => ({ appVersion: () => '1.0.0', appName: () => 'Tolvary', buildNumber: () => 1 }));

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
afterEach(() => clearSavedChoices());

/** The market's configuration with all its switches off, or without any. */
function bare(own: BuConfig, isOff: boolean): BuConfig {
  const config: BuConfig = Object.fromEntries(
    Object.entries(own).map(([section, values]) => [
      section,
      Object.fromEntries(Object.entries(values as object).filter(([, value]) => typeof value !== 'boolean')),
    ]),
  );
  for (const row of isOff ? Object.values(switches) : []) {
    const [section = '', name = ''] = switchReading(row).key.split('.');
    config[section] = { ...config[section], [name]: false };
  }
  return config;
}

test.each(Object.keys(markets).flatMap((code) => ['missing', 'off'].map((state) => [`tvy${code}`, state])))(
  'in %s something can be ordered with every switch %s',
  async (market, state) => {
    const app = await testShop.enter({ market, member: true });
    const own = storeState().app.buConfigList[market] ?? {};
    dispatch(AppConfigActions.getBuConfigSuccess({ [market]: bare(own, state === 'off'), baseSiteId: market }));
    const told = jest.spyOn(AlertEvents, 'showAlert').mockReset();
    const opened = jest.spyOn(NavigationService, 'push').mockReset();

    await ask((onSuccess, onFail) => CartActions.getAllCarts({ isFull: true, onSuccess, onFail }));
    await ask((onSuccess, onFail) => CartActions.getCartsEntries({ code: '400080', qty: 2, onSuccess, onFail }));
    await ask((onSuccess, onFailure) => DeliveryActions.getAllDeliveryModesForCart({ onSuccess, onFailure }));
    const { addresses } = await ask((onSuccess, onFailure) =>
      DeliveryActions.getDeliveryAddress({ onSuccess, onFailure }),
    );
    await ask((done, failed) =>
      DeliveryActions.setDeliveryAddress({ addressId: addresses?.[0]?.id ?? '' }, done, failed),
    );
    await app.settled();
    const session = new CheckoutSession({
      isFocused: () => true,
      isSelectEgift: () => false,
      scrollToContact: jest.fn(),
    });
    const { refreshCart, choosePayment, placeOrder } = actionsOf(session);
    await refreshCart();
    await choosePayment({
      selectedPaymentMode: paymentListsOf(storeState()).modes.find(({ code }) => code === 'creditcard'),
    });
    await placeOrder();
    expect(told.mock.calls).toEqual([]);
    expect(opened.mock.calls.map(([route]) => route)).toEqual(['CheckoutPaymentGateway']);
    session.close();
  },
);
