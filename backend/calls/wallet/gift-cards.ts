import { findCart } from '../../bag/find-cart';
import type { Call, Calls } from '../../call';
import { signedIn } from '../../owner';
import { active, cardRecord, cardsOf, ownCard, transactionRecords } from './cards';
import { deduct, maxDeduction, takeBack } from './deductions';
import { give } from './e-gift-cards';

const cardInPath = (call: Call) => ownCard(call, 'gift', call.path.cardNumber);

const onCart = (call: Call) => ({
  giftCards: findCart(call)
    .cardPayments.filter(({ card }) => card.kind === 'gift')
    .map(({ card, amount }) => ({ ...cardRecord(call, card), amount: call.price(amount) })),
});

/** The commerce backend's older calls about the same gift cards. Without an amount a card pays as much as possible. */
export const giftCardCalls = {
  giftcardsCardNumberAPI: (call) => cardRecord(call, cardInPath(call)),
  giftcardtransactionsAPI: (call) => ({ transactions: transactionRecords(call, cardsOf(call, 'gift')) }),
  getCartsCartIdGiftcardsAPI: onCart,
  postGiftcardsCardNumberAPI(call) {
    deduct(call, cardInPath(call), maxDeduction(call, cardInPath(call)));
    return onCart(call);
  },
  cardNumberRedeemAPI(call) {
    deduct(call, cardInPath(call), call.body.amount);
    return onCart(call);
  },
  postCartsCartIdGiftcardsAPI(call) {
    for (const card of cardsOf(call, 'gift')) {
      const most = maxDeduction(call, card);
      if (card.status === 'ACTIVE' && most > 0) deduct(call, card, most);
    }
    return onCart(call);
  },
  deleteGiftcardsCardNumberAPI(call) {
    takeBack(call, cardInPath(call));
    return onCart(call);
  },
  deleteCartsCartIdGiftcardsAPI(call) {
    takeBack(call, ...cardsOf(call, 'gift'));
    return onCart(call);
  },
  // The request contains no recipient: the card is sent to the member's own address, to be passed on from there.
  cardNumberSendToOthersAPI(call) {
    give(call, active(cardInPath(call)), { receiverEmail: signedIn(call).email });
    return {};
  },
} satisfies Calls;
