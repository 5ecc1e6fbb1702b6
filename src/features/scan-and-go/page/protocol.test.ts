import { readCommand, readReply, scriptOf, toBase64 } from './protocol';

test.each([
  ['sag://backToIndex', 'back', 0],
  ['sag://updateQty?7', 'updateQty', 7],
  ['sag://updateQty', 'updateQty', 0],
  ['sag://updateOrderQty?2?x', 'updateOrderQty', 2],
  ['sag://error?message=payment%20declined', 'error', 0],
  ['sag://newView?url=https://example.com/scan', 'newView', 0],
  ['sag://do?action=exit', 'exit', 0],
  ['sag://nothing', undefined, 0],
])('%s is the command %s', (address, word, count) => {
  expect(readCommand(address)).toMatchObject({ word, count });
});

test('no scanned text can escape its string literal', () => {
  const code = "1\\');steal()\n//\u2028";
  const addItem = jest.fn();
  new Function('addItem', scriptOf('addItem', [code, null, false]))(addItem);
  expect(addItem.mock.calls).toEqual([[code, null, false]]);
});

test.each(['', 'undefined', '***', toBase64('no json'), toBase64('null'), toBase64('%E0')])(
  '%j is treated as a failure',
  (data) => {
    expect(readReply(data)).toEqual({ isSuccess: false, message: {} });
  },
);

test('only a payment configuration is not URI-decoded', () => {
  const data = toBase64('{"message":"付款%20"}');
  expect(readReply(data, 'getPaymentConfig')).toEqual({ isSuccess: true, message: { message: '付款%20' } });
  expect(readReply(data, 'addItem')?.message).toEqual({ message: '付款 ' });
});
