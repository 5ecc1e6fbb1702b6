import { select } from 'redux-saga/effects';
import type { RootState } from '@/store/root-reducer';
import { type CallRequest, send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import type { Steps } from '../engine/steps';
import { requireSameShopper } from './same-shopper';

const changeCount = ({ cart }: RootState) => cart.changeCount;

/** Loads carts, and loads them again when the shopper has changed a bag in the meantime: the answer may be outdated. */
export function* readCarts(run: Run, request: CallRequest): Steps<Reply> {
  while (true) {
    const before: number = yield select(changeCount);
    const reply = yield* send(run, request);
    if (before === (yield select(changeCount))) return reply;
    yield* requireSameShopper(run);
  }
}
