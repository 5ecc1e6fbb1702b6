import { paymentDoubles } from '../payment-doubles';
import { randomUuid } from '../random-uuid';
import { vendorRecord } from '../vendor-record';
import { type CardKit, type KitRequest, TolvaryPayProcessType as Type } from './types';

export type DoubleScreen =
  | { name: 'addCard'; title: string }
  | { name: 'bindingCode'; cardId: string }
  | { name: 'purchase'; cardId: string; maskedPAN?: string; amount: string }
  | { name: 'paymentCode' };

/** The stand-in backend's payloads are JSON. */
interface FromBackend {
  cardId?: string;
  next?: string;
  cards?: { cardId: string; cardNumber: string }[];
}

let state: { screen?: DoubleScreen; isWaiting: boolean } = { isWaiting: false };
let answer: ((request?: KitRequest) => void) | undefined;
const listeners = new Set<() => void>();

function show(screen: DoubleScreen | undefined): void {
  state = { screen, isWaiting: answer !== undefined };
  for (const listener of listeners) listener();
}

function hand(request: KitRequest | undefined, screen: DoubleScreen | undefined): void {
  const waiting = answer;
  answer = undefined;
  show(screen);
  waiting?.(request);
}

/** Replaces the card kit in test builds. It draws nothing: a page of the app shows its screens. */
export const cardKitDouble: CardKit = {
  async initPayload(setUp) {
    vendorRecord.add('cardKit', 'initPayload', setUp);
    if (paymentDoubles()?.cardKit === 'broken') throw new Error('The card kit did not start');
    return JSON.stringify(setUp);
  },
  async processPayload(payload, type) {
    vendorRecord.add('cardKit', 'processPayload', type);
    const { cardId, next, cards = [] }: FromBackend = JSON.parse(payload);
    if (type === Type.inAppPurchase) {
      if (paymentDoubles()?.cardKit === 'refusesCharges') throw new Error('The card kit refuses the answer');
      if (next === 'otp' && state.screen) show({ name: 'paymentCode' });
    }
    if (type === Type.bindCard && cardId && state.screen) show({ name: 'bindingCode', cardId });
    if (type === Type.otp && cardId) return [{ cardId }];
    return cards.map((card) => ({ cardId: card.cardId, maskedPAN: card.cardNumber }));
  },
  removeCard: async (cardId) => JSON.stringify({ cardId }),
  syncData: async () => '{}',

  openAddCard: (title) => show({ name: 'addCard', title }),
  openPurchase: (purchase) => show({ name: 'purchase', ...purchase }),
  nextRequest: () =>
    new Promise((resolve) => {
      if (!state.screen) return resolve(undefined);
      answer = resolve;
      show(state.screen);
    }),
  close: () => hand(undefined, undefined),
};

const send = (kind: KitRequest['kind'], fields: object) =>
  hand({ kind, payload: JSON.stringify(fields) }, state.screen);

/** The shopper's side of the double. */
export const doubleScreens = {
  state: () => state,
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  /** Presses the main button of the current screen, with the card number or the code that was typed. */
  submit(typed = ''): void {
    const { screen } = state;
    if (screen?.name === 'addCard') send('submitBindCard', { cardId: randomUuid(), cardNumber: typed });
    if (screen?.name === 'bindingCode') send('submitOTP', { cardId: screen.cardId, otp: typed });
    if (screen?.name === 'purchase') send('inAppPurchase', { cardId: screen.cardId });
    if (screen?.name === 'paymentCode') send('submitPaymentOTP', { otp: typed });
  },
  resend(): void {
    if (state.screen?.name === 'bindingCode') send('resendOTP', { cardId: state.screen.cardId });
  },
};
