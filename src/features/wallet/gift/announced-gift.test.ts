import { testShop } from '@test/shop';
import { EGiftCardActions } from '@/store/e-gift-card/actions';
import { InboxActions } from '@/store/inbox/actions';
import { StoreActions } from '@/store/store/actions';
import { readAnnouncedGift } from './gift-rules';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test("a gift's message in the inbox opens its card", async () => {
  const { ask, store } = await testShop.enter({ member: true, market: 'tvytw' });
  store.dispatch(StoreActions.setLanguage('zh_TW-TW'));
  const { ok: messages } = await ask((done) => InboxActions.postInboxList(0, done, 10));
  expect(messages[0].landingType).toBe('eGiftCardReceived');

  const { token = '', cardFaceUrl, message } = readAnnouncedGift(messages[0].langingRefVal);
  const proof = { email: 'mei@example.com', token };
  await ask((done, failed) => EGiftCardActions.postValidateEGiftCardByToken(proof, done, failed));
  expect(store.getState().eGiftCard.collectingEGiftcardDTO).toMatchObject({
    cardId: '6280000000000003',
    cardFace: cardFaceUrl,
    message,
  });
});
