import { ApiEndpoints } from '@/network/api-endpoints';
import { NetworkError } from '@/network/network-error';
import type { SavedPaymentCard } from '@/records/payment';
import { BankPromotionActions } from '@/store/bank-promotion/actions';
import { emptyReply } from '../engine/after-loss';
import { defineCalls, send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { callback, type Steps } from '../engine/steps';

const failure = [callback('onFailure', 'networkError')];

const linkedCard = (cards: SavedPaymentCard[] = []) =>
  cards.find(({ availableProgramsList }) => availableProgramsList?.some(({ isEnrolled }) => isEnrolled))?.id;

/** Another card is linked than at the press. */
function* findLinked(run: Run): Steps<Reply | false> {
  const { data } = yield* send(run, { record: ApiEndpoints.getPaymentDetailsApi, lists: ['payments'] });
  const linked = linkedCard(data.payments);
  return (
    linked !== undefined && linked !== linkedCard(run.state.payment.paymentDetailsListWsDTO?.payments) && emptyReply
  );
}

const isUsedUp = (failure: unknown) => new NetworkError(failure).getErrorCode() === 'E170013';

/** Linking a bank card to the partner programme of Hong Kong. Results go to the caller only. */
export const BankPromotionSaga = defineCalls(BankPromotionActions, {
  getBankPromotionLinkCard: {
    mode: 'latest',
    record: ApiEndpoints.getBankPromotionLinkCard,
    path: ({ request }) => ({ program: request.program }),
    data: {},
    success: [callback('onSuccess', 'response')],
    failure,
  },
  postUpdatePointroveBindCardInfo: {
    mode: 'latest',
    record: ApiEndpoints.postUpdatePointroveBindCardInfo,
    path: { program: 'QX_HSBVP' },
    data: ({ request }) => request.data,
    afterLoss: { findResult: findLinked },
    success: [callback('onSuccess', 'response')],
    failure,
  },
  requestPointroveCardPromotionOtp: {
    mode: 'latest',
    record: ApiEndpoints.requestPointroveCardPromotionOtp,
    path: ({ request }) => ({ program: request.program }),
    data: {},
    afterLoss: { sendAgain: 'A new code replaces the last one.' },
    success: [callback('onSuccess', 'body')],
    failure,
  },
  verifyPointroveCardPromotionOtp: {
    mode: 'latest',
    record: ApiEndpoints.validatePointroveCardPromotion,
    path: ({ request }) => ({ program: request.data.program }),
    data: ({ request }) => ({ passphrase: request.data.passphrase, token: request.data.token }),
    afterLoss: { sendAgain: 'A code that was accepted is used up.', isDone: isUsedUp },
    success: [callback('onSuccess', 'response')],
    failure,
  },
});
