import type { TolvaryPayCard } from '@/records/payment';
import { showPaymentFailure } from '../../payment-failure';
import { bindCard } from './binding';
import { GetCardType } from './card-type';
import { loadCards, makeDefault, removeCards, syncCards, updateCard } from './cards';
import { initEnableTolvaryPayFlag } from './kit-session';
import { payInKit, TolvaryPayInAppPurchaseType, type TolvaryPayPurchaseRequest } from './purchase';

export const TolvaryPayType = {
  BINDCARD: 'BINDCARD',
  SYNC_DATA: 'SYNC_DATA',
  IN_APP_PURCHASE: 'IN_APP_PURCHASE',
  REMOVE_CARD: 'REMOVE_CARD',
} as const;

type Callbacks<Result = unknown> = [onSuccess?: (result: Result) => void, onFailure?: () => void];
type CardList = { cards: TolvaryPayCard[] };
type Operation =
  | [data: undefined, type: 'BINDCARD' | 'SYNC_DATA', ...Callbacks]
  | [data: Pick<TolvaryPayCard, 'token'>[], type: 'REMOVE_CARD', ...Callbacks]
  | [data: TolvaryPayPurchaseRequest, type: 'IN_APP_PURCHASE', ...Callbacks];

/** Exactly one of the callbacks is called. In a market without one-click pay that is `onFailure`, silently. */
function run<Result>(
  work: () => Promise<Result>,
  [onSuccess, onFailure]: Callbacks<Result>,
  tell = showPaymentFailure,
): void {
  if (!initEnableTolvaryPayFlag()) {
    onFailure?.();
    return;
  }
  work().then(onSuccess, (error) => {
    tell(error);
    onFailure?.();
  });
}

const silently = () => {};

/** The brand's one-click pay, for the screens that list and manage its cards. */
export const TolvaryPayManager = {
  TolvaryPayType,
  TolvaryPayInAppPurchaseType,
  GetCardType,

  initType(...[data, type, onSuccess, onFailure]: Operation): void {
    if (type === 'IN_APP_PURCHASE') {
      run(() => payInKit(data), [(isPaid) => (isPaid ? onSuccess?.(isPaid) : onFailure?.()), onFailure]);
    } else if (type === 'REMOVE_CARD') run(() => removeCards(data), [onSuccess, onFailure]);
    else run(type === 'BINDCARD' ? bindCard : syncCards, [onSuccess, onFailure]);
  },

  /** Calls back with the backend's list, and then also loads the cards that only the kit knows. */
  getTolvaryPayCards(...callbacks: Callbacks<CardList>): void {
    run(async () => {
      const list = await loadCards();
      // The shopper has not used the kit yet, so no message is needed when it is missing.
      syncCards().catch(silently);
      return list;
    }, callbacks);
  },

  tolvaryPayUpdateCard: (
    cardNumber: string,
    token: string,
    cardName: string | undefined,
    ...callbacks: Callbacks
  ): void => run(() => updateCard(cardNumber, token, cardName), callbacks, silently),

  setDefaultCard: (token: string, ...callbacks: Callbacks<CardList>): void => run(() => makeDefault(token), callbacks),
};
