import type { Calls } from '../../call';
import { bankOfferCalls } from './bank-offers';
import { cardPointCalls } from './card-points';
import { memberCardCalls } from './member-card';
import { paymentModeCalls } from './modes';
import { oneClickCalls } from './one-click';
import { placeOrderCalls } from './place-order';
import { pointCalls } from './points';
import { providerReturnCalls } from './provider-returns';
import { savedCardCalls } from './saved-cards';

export const paymentCalls = {
  ...paymentModeCalls,
  ...savedCardCalls,
  ...pointCalls,
  ...bankOfferCalls,
  ...placeOrderCalls,
  ...providerReturnCalls,
  ...oneClickCalls,
  ...cardPointCalls,
  ...memberCardCalls,
} satisfies Calls;
