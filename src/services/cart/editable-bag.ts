import { select } from 'redux-saga/effects';
import { LocalRefusal } from '@/network/network-error';
import { orderAllows } from '@/rules/kinds';
import { CartSelectors } from '@/store/cart-selectors';
import type { RootState } from '@/store/root-reducer';
import type { Run } from '../engine/run';
import type { Steps } from '../engine/steps';

/** Fails a run that would change a doctor's prescription. The request names its bag, or means the current one. */
export function* requireEditableBag({ payload }: Run<{ payload?: object }>): Steps {
  const { cartId } = (payload ?? {}) as { cartId?: string };
  const state: RootState = yield select();
  const bags = [CartSelectors.getCartResponse(state), CartSelectors.getExpressCartResponse(state)];
  const bag = cartId ? bags.find(({ code }) => code === cartId) : bags[0];
  if (!orderAllows(bag, 'edit')) throw new LocalRefusal('vaz2uz_cart_no_edit');
}
