import { select } from 'redux-saga/effects';
import { NetworkError } from '@/network/network-error';
import { requestMarket } from '@/network/request-market';
import { CartSelectors } from '@/store/cart-selectors';
import { UserSelectors } from '@/store/user-selectors';
import type { Run } from '../engine/run';
import type { Steps } from '../engine/steps';

export const bagWasLeft = () => new NetworkError({ code: 'BAG_WAS_LEFT' });

/** Fails a run whose shopper has signed in, signed out or moved to another market: its carts are no longer theirs. */
export function* requireSameShopper({ market, state }: Run): Steps {
  if (market !== requestMarket() || UserSelectors.isGuest(state) !== (yield select(UserSelectors.isGuest)))
    throw bagWasLeft();
}

/** Whether the express bag was shown when the run began. */
export const wasExpressMode = ({ state }: Run) => CartSelectors.expressMode(state);
