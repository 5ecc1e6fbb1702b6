import { attachmentLimits, refusalOf } from './attachment-rules';

const photo = (size: number) => ({ path: 'file:///photo.jpg', size });

test.each([
  ['tvyhk', 1_900_000, [], undefined],
  ['tvyhk', 2_100_000, [], 'Error_2mb'],
  ['tvyhk', 1_900_000, [1_900_000, 1_900_000], 'sError_5mb'],
  ['tvyhk', Number.NaN, [], 'Error_2mb'],
  ['tvyth', 1_000_000, [], undefined],
  ['tvyth', 1_000_001, [], 'Error'],
])('%s: a photo of %d bytes after %j', (market, size, attached, refusal) => {
  expect(refusalOf(photo(size), attached.map(photo), attachmentLimits(market))).toBe(
    refusal && `leaveMessage_alertMessage_uploadAttachment${refusal}`,
  );
});
