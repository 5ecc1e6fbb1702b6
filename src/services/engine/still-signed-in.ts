import { select } from 'redux-saga/effects';
import { NetworkError } from '@/network/network-error';
import type { RootState } from '@/store/root-reducer';
import type { Run } from './run';
import type { Steps } from './steps';

/** Fails a run whose member has signed out since it began: a late answer must not bring back what was cleared. */
export function* requireStillSignedIn({ market, state }: Run): Steps {
  const now: RootState = yield select();
  if (state.user.user[market] && !now.user.user[market]) throw new NetworkError({ code: 'SIGNED_OUT' });
}
