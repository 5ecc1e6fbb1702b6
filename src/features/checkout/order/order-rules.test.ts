import { inMarket } from '@test/in-market';
import { lacksAddress } from '../page/facts';
import { failureAlert } from './failure-alert';
import { liveStreamRecords } from './live-stream-report';

const gift = { gwpMessageEntity: { haveStock: true, product: { baseProduct: 'BP_910001' } } };
const refused = (message: string, msgCode: string, ...pairs: [string, string][]) => ({
  getMessage: () => message,
  error: {
    response: { data: { errors: [{ msgCode, msgArgs: { entry: pairs.map(([key, value]) => ({ key, value })) } }] } },
  },
});
const line = { entryNumber: 3, product: { code: '400080' } };
const twoNamed = refused('Sold out', 'E110001', ['productCode', '910001'], ['productCode', '400080']);

test.each([
  [
    'a gift that has run out',
    refused('', 'E110001', ['productCode', '910001']),
    false,
    { message: '', gifts: [gift], button: 'goBack' },
  ],
  ['a gift and a product', twoNamed, false, { message: 'Sold out', shortLines: [line] }],
  ['the same in the express bag', twoNamed, true, { message: 'Sold out', shortLines: [line], button: 'goBack' }],
  ['sold out, naming nothing', refused('Sold out', 'E110001'), false, { message: 'Sold out' }],
  [
    'too little stock',
    refused('Only {availableAmount}', 'E110023', ['entryNumber', '3'], ['availableAmount', '1']),
    false,
    { message: 'Only 1', shortLines: [{ ...line, availableAmount: '1' }] },
  ],
  ['placeholders', refused('{a} {a} {b}', 'E1', ['a', 'HK$&5']), false, { message: 'HK$&5 {a} {b}' }],
  ['no express', refused('No', 'E110060'), false, { message: 'No', isExpressRefused: true }],
  ['a time-out', new Error('No answer in time'), false, { message: '' }],
])('the alert for %s', (_, failure, isExpressMode, alert) => {
  inMarket('tvyhk');
  const cart = { gwpPrintMessages: [gift], entries: [{ entryNumber: 0 }, line] };
  expect(failureAlert(failure, cart, isExpressMode)).toEqual({ shortLines: [], ...alert });
});

const voucher = { product: { ovraIsVirtualProduct: true } };
test.each([
  ['a first order', {}, true],
  ['an empty record', { deliveryAddress: {} }, true],
  ['a known address', { deliveryAddress: { id: '1' } }, false],
  ['a pickup', { deliveryMode: { type: 'PICKUP_IN_STORE' } }, false],
  ['a voucher only', { entries: [voucher] }, false],
  ['a voucher and a product', { entries: [voucher, line] }, true],
])('an order lacks its address: %s', (_, cart, expected) => {
  inMarket('tvyhk');
  expect(lacksAddress({ entries: [line], ...cart })).toBe(expected);
});

test('live-stream lines use their own numbers, with times in UTC; a running stream ends now', () => {
  const entries = [{ entryNumber: 0 }, { entryNumber: 2, videoId: 'v' }, { entryNumber: 5, videoId: 'v' }];
  const now = new Date('2026-03-01T13:00:00Z');
  const times = { videoId: 'v', startTime: '2026-02-28T23:30:00Z', endTime: '2026-03-01T13:00:00Z' };
  expect(liveStreamRecords(entries, [{ videoId: 'v', startTime: '2026-03-01 07:30:00' }], now)).toEqual([
    { entryNumber: 2, ...times },
    { entryNumber: 5, ...times },
  ]);
});
