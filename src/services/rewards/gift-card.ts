import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord } from '@/network/endpoint-record';
import { fillPath } from '@/network/fill-path';
import type { GiftCardsInCart } from '@/records/wallet';
import { GiftCardActions } from '@/store/gift-card/actions';
import type { AfterLoss } from '../engine/after-loss';
import { defineCalls } from '../engine/define-calls';
import { outcome } from '../engine/outcome';
import type { Run } from '../engine/run';
import { findCardRemoved } from '../wallet/own-cards';

/** These requests name the user, the cart and the card themselves. */
const ownIds = {
  mode: 'latest' as const,
  path: ({ request: { userId, cartId, cardNumber } }: Run<OwnIds>) => ({ userId, cartId, cardNumber }),
};
interface OwnIds {
  userId?: string;
  cartId?: string;
  cardNumber?: string;
}

const payment: AfterLoss = { sendAgain: 'The amount that a card pays is set, not added' };
const fields = ({ request }: Run<{ fields?: string }>) => ({ fields: request.fields });

/** The card's number is in the path and again in the query; the row fills the second. */
function redemption({ request: { cardNumber } }: Run<{ cardNumber: string }>): EndpointRecord<GiftCardsInCart> {
  const record = ApiEndpoints.cardNumberRedeemAPI;
  return { ...record, api: fillPath(record.api, { cardNumber }) };
}

/** Gift cards by their number. The wallet's screens use `EGiftCardSaga` instead. */
export const GiftCardSaga = defineCalls(GiftCardActions, {
  getGiftcardsCardNumber: {
    ...ownIds,
    record: ApiEndpoints.giftcardsCardNumberAPI,
    data: fields,
    ...outcome(GiftCardActions, 'getGiftcardsCardNumber'),
  },
  getGiftcardtransactions: {
    ...ownIds,
    record: ApiEndpoints.giftcardtransactionsAPI,
    data: fields,
    ...outcome(GiftCardActions, 'getGiftcardtransactions'),
  },
  getCartsCartIdGiftcards: {
    ...ownIds,
    record: ApiEndpoints.getCartsCartIdGiftcardsAPI,
    data: fields,
    ...outcome(GiftCardActions, 'getCartsCartIdGiftcards'),
  },
  postCartsCartIdGiftcards: {
    ...ownIds,
    record: ApiEndpoints.postCartsCartIdGiftcardsAPI,
    data: fields,
    ...outcome(GiftCardActions, 'postCartsCartIdGiftcards'),
    afterLoss: payment,
  },
  deleteCartsCartIdGiftcards: {
    ...ownIds,
    record: ApiEndpoints.deleteCartsCartIdGiftcardsAPI,
    data: fields,
    ...outcome(GiftCardActions, 'deleteCartsCartIdGiftcards'),
    afterLoss: payment,
  },
  postGiftcardsCardNumber: {
    ...ownIds,
    record: ApiEndpoints.postGiftcardsCardNumberAPI,
    data: fields,
    ...outcome(GiftCardActions, 'postGiftcardsCardNumber'),
    afterLoss: payment,
  },
  deleteGiftcardsCardNumber: {
    ...ownIds,
    record: ApiEndpoints.deleteGiftcardsCardNumberAPI,
    data: fields,
    ...outcome(GiftCardActions, 'deleteGiftcardsCardNumber'),
    afterLoss: payment,
  },
  postCardNumberSendToOthers: {
    ...ownIds,
    record: ApiEndpoints.cardNumberSendToOthersAPI,
    data: {},
    ...outcome(GiftCardActions, 'postCardNumberSendToOthers'),
    afterLoss: findCardRemoved(({ request }) => request.cardNumber),
  },
  postCardNumberRedeem: {
    ...ownIds,
    record: redemption,
    data: ({ request }) => ({ fields: request.fields, amount: request.amount }),
    ...outcome(GiftCardActions, 'postCardNumberRedeem'),
    afterLoss: payment,
  },
});
