import { inMarket } from '@test/in-market';
import { CartDeliveryHelper as Helper } from './cart-delivery-helper';

jest.mock('@/config/language/i18n', () => ({
  I18n: { translate: (key: string) => key, getStoreISOLang: () => 'en-HK' },
}));

const express = { type: 'HOME', code: 'HomeExpressDelivery', name: 'Home Express Delivery' };
const pickup = { type: 'PICKUP_EXPRESS', code: 'MacauPickupExpressDelivery-tvyhk' };
const modes = {
  zoneDeliveryModeValues: [
    { deliveryMode: { type: 'CVS_PICKUP', code: 'cvs-7' }, zone: { code: 'tw' } },
    { deliveryMode: pickup, zone: { code: 'mo' } },
  ],
};
const toLocker = { deliveryMode: { type: 'HOME' }, deliveryZone: { code: 'SF' } };
const lines = [{ entryNumber: 1, quantity: 2 }, { entryNumber: 3 }];
const invalid = (msgCode: string) => ({
  errors: [{ msgCode, msgArgs: { entry: [{ key: 'entryNumber', value: '3' }] } }],
});

test.each<[string, unknown, unknown]>([
  ['an express mode, by its code alone', Helper.isExpressHDMode(express), true],
  ['an express pickup', [Helper.isExpressCCMode(pickup), Helper.isExpressHDMode(pickup)], [true, false]],
  ['a pickup in Macau', Helper.isMacauCCE({ deliveryMode: pickup }), true],
  ['the code to send for a type', Helper.getSetDeliveryModeCode('CVS_PICKUP', modes), 'cvs-7'],
  ['its zone', Helper.getSetDeliveryModeZone('CVS_PICKUP', modes), 'tw'],
  ['the zone of a code', Helper.getCountryCodeWith(pickup.code, modes), 'mo'],
  ['no zone for part of a code', Helper.getCountryCodeWith('Macau', modes), undefined],
  ['a line outside of the region', Helper.getInvalidDeliveryRegion(lines, invalid('E110026')), [lines[1]]],
  ['a supplier’s line', Helper.getSDDProduct(lines, invalid('E110028')), [lines[1]]],
  ['a subscription', Helper.isSubscriptionMode({ cartUsage: 'SUBSCRIPTION_MASTER' }), true],
  ['an unknown name', Helper.getTranslationDeliveryMethod('Pickup'), ''],
  ['the heading of a locker', Helper.getEstimatedDeliverySubTitle('SF_LOCKER')?.slice(-2), 'sf'],
  [
    'a donated invoice',
    Helper.getInvoiceDisplay({ invoiceOption: { carrierType: 'CHARITY' } }),
    'checkout_receipt_donate',
  ],
  ['an unknown picture', Helper.expressModeIcon('other'), undefined],
  ['a moving picture', Helper.getDeliveryMethodAnimatedIcon('SFLOCKER'), 'locker'],
  [
    'the offers of a line',
    Helper.getEntryPromotion({ appliedPromotions: [{ message: 'A' }, {}, { message: 'B' }] }),
    ['A', 'B'],
  ],
  ['nothing for a missing cart', [Helper.getTotalItem(null), Helper.getPaymentMode(null)], [0, '']],
])('%s', (_, answer, expected) => expect(answer).toEqual(expected));

test('what the market decides', () => {
  const answers = () => [Helper.isSetSFLocker(toLocker), Helper.expressModeIcon('express_logo'), Helper.getTaxType()];
  inMarket('tvyhk', { config: { CARTS: { SF_LOCKER_DELIVERY_ENABLE: true } } });
  expect(answers()).toEqual([true, 'icon_express_mode_hk', '']);
  inMarket('tvytw');
  expect(answers()).toEqual([false, 'logo_standard_to_express_tw', '']);
});

test('the shipments of an order over the border', () => {
  const message = (messageCode: string) => ({ messageCode, message: `text of ${messageCode}` });
  const appMsgList = ['mybag.batchDelivery.secondShipment', 'XBoarderDeliveryTimeMacauBC'].map(message);
  inMarket('tvyhk', { app: { appMsgList } });
  expect([1, 2, 4].map((value) => Helper.getShipmentLabelByDeliveryBatch({ value }))).toEqual([
    '',
    'text of mybag.batchDelivery.secondShipment',
    '',
  ]);
  const time = Helper.getShipmentDeliveryTimeByDeliveryBatch({ key: 'MO_SHIPMENT' });
  expect(time).toBe('text of XBoarderDeliveryTimeMacauBC');
});
