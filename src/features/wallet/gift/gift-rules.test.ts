import { giftError, readAnnouncedGift } from './gift-rules';

const parties = { receiverName: 'Nina', receiverEmail: 'nina+gifts@example.com ', senderName: 'Mei' };

test.each([
  [{}, undefined],
  [{ receiverName: ' ' }, 'eWallet_GiftFormFill_alertMessage_mandatoryField'],
  [{ senderName: '' }, 'eWallet_GiftFormFill_alertMessage_mandatoryField'],
  [{ receiverEmail: '' }, 'eWallet_GiftFormFill_alertMessage_email'],
  [{ receiverEmail: 'nina@example' }, 'eWallet_GiftFormFill_alertMessage_email'],
])('a gift with %j', (change, objection) => {
  expect(giftError({ ...parties, ...change })).toBe(objection);
});

test.each([
  ['{"token":"t1","message":{"en":"Hi"}}', { token: 't1' }],
  ['null', {}],
  ['BP_400080', {}],
  [undefined, {}],
])('the gift that %s announces', (json, gift) => {
  expect(readAnnouncedGift(json)).toEqual(gift);
});
