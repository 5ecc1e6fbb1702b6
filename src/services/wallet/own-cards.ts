import { ApiEndpoints } from '@/network/api-endpoints';
import type { WalletCards } from '@/records/wallet';
import { type AfterLoss, emptyReply } from '../engine/after-loss';
import { send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import type { Steps } from '../engine/steps';

type IdOf<Request> = (run: Run<Request>) => string | undefined;

const giftCard =
  <Request>(idOf: IdOf<Request>) =>
  (run: Run<Request>) =>
    `gift card ${idOf(run)}`;

function* ownCards(run: Run): Steps<WalletCards> {
  const { data } = yield* send(run, { record: ApiEndpoints.getEWalletCardListAPI, lists: ['EGiftCards'] });
  return data;
}

/** For requests that bring a gift card into the wallet: it shows whether it came. */
export const findCardAdded = <Request>(idOf: IdOf<Request>): AfterLoss<Request> => ({
  *findResult(run): Steps<Reply | false> {
    const { EGiftCards = [] } = yield* ownCards(run);
    const card = EGiftCards.find(({ cardId }) => cardId === idOf(run));
    return card !== undefined && { status: 200, data: card };
  },
  alsoAfterRefusal: true,
  thing: giftCard(idOf),
});

/** For requests that take a gift card out of the wallet. */
export const findCardRemoved = <Request>(idOf: IdOf<Request>): AfterLoss<Request> => ({
  *findResult(run): Steps<Reply | false> {
    const { EGiftCards = [] } = yield* ownCards(run);
    return EGiftCards.every(({ cardId }) => cardId !== idOf(run)) && emptyReply;
  },
  alsoAfterRefusal: true,
  thing: giftCard(idOf),
});

/** The prepaid card is activated once. */
export const findCardActivated: AfterLoss = {
  *findResult(run): Steps<Reply | false> {
    const { EPrepayCard } = yield* ownCards(run);
    return EPrepayCard?.cardId !== undefined && { status: 200, data: EPrepayCard };
  },
  alsoAfterRefusal: true,
};
