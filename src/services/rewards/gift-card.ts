import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord } from '@/network/endpoint-record';
import { fillPath } from '@/network/fill-path';
import { GiftCardActions } from '@/store/gift-card/actions';
import { type CallRequest, type CallRow, defineCalls } from '../engine/define-calls';
import { outcome } from '../engine/outcome';
import type { Run } from '../engine/run';

type Name = Exclude<keyof typeof GiftCardActions, `${string}Success` | `${string}Failure`>;

/** These requests contain the user, the cart and the card themselves. */
const row = (
  name: Name,
  record: CallRequest['record'],
  data = ({ request }: Run): object => ({ fields: request.fields }),
): CallRow => ({
  mode: 'latest',
  record,
  path: ({ request: { userId, cartId, cardNumber } }) => ({ userId, cartId, cardNumber }),
  data,
  ...outcome(GiftCardActions, name),
});

/** The card's number is in the path and again in the query; the row fills the second. */
function redemption({ request: { cardNumber } }: Run): EndpointRecord {
  const record = ApiEndpoints.cardNumberRedeemAPI;
  return { ...record, api: fillPath(record.api, { cardNumber }) };
}

/** Gift cards by their number. The wallet's screens use `EGiftCardSaga` instead. */
export const GiftCardSaga = defineCalls(GiftCardActions, {
  getGiftcardsCardNumber: row('getGiftcardsCardNumber', ApiEndpoints.giftcardsCardNumberAPI),
  getGiftcardtransactions: row('getGiftcardtransactions', ApiEndpoints.giftcardtransactionsAPI),
  getCartsCartIdGiftcards: row('getCartsCartIdGiftcards', ApiEndpoints.getCartsCartIdGiftcardsAPI),
  postCartsCartIdGiftcards: row('postCartsCartIdGiftcards', ApiEndpoints.postCartsCartIdGiftcardsAPI),
  deleteCartsCartIdGiftcards: row('deleteCartsCartIdGiftcards', ApiEndpoints.deleteCartsCartIdGiftcardsAPI),
  postGiftcardsCardNumber: row('postGiftcardsCardNumber', ApiEndpoints.postGiftcardsCardNumberAPI),
  deleteGiftcardsCardNumber: row('deleteGiftcardsCardNumber', ApiEndpoints.deleteGiftcardsCardNumberAPI),
  postCardNumberSendToOthers: row('postCardNumberSendToOthers', ApiEndpoints.cardNumberSendToOthersAPI, () => ({})),
  postCardNumberRedeem: row('postCardNumberRedeem', redemption, ({ request: { fields, amount } }) => ({
    fields,
    amount,
  })),
});
