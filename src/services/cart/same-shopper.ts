import { select } from 'redux-saga/effects';
import { NetworkError } from '@/network/network-error';
import { requestMarket } from '@/network/request-market';
import { CartSelectors } from '@/store/cart-selectors';
import type { RootState } from '@/store/root-reducer';
import { UserSelectors, UserType } from '@/store/user-selectors';
import type { Run } from '../engine/run';
import type { Steps } from '../engine/steps';

const isGuest = (state: RootState) => UserSelectors.userId(state) === UserType.anonymous;

export const bagWasLeft = () => new NetworkError({ code: 'BAG_WAS_LEFT' });

/** Fails a run whose shopper has signed in, signed out or moved to another market: its carts are no longer theirs. */
export function* requireSameShopper({ market, state }: Run): Steps {
  if (market !== requestMarket() || isGuest(state) !== isGuest(yield select())) throw bagWasLeft();
}

/** Whether the express bag was shown when the run began. */
export const wasExpressMode = ({ state }: Run) => CartSelectors.expressMode(state);
