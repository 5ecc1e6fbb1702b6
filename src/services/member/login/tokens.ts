import { call } from 'redux-saga/effects';
import { protectTokens } from '@/session/oauth';
import { type CallRequest, send } from '../../engine/define-calls';
import type { Reply, Run } from '../../engine/run';
import type { Steps } from '../../engine/steps';

export const hasTokens = (answer: Reply['data']): boolean => Boolean(answer?.access_token && answer.refresh_token);

/**
 * Requests a member's tokens. The answer is returned in the form that the store holds: encrypted, and with a timestamp.
 */
export function* requestTokens(run: Run, request: CallRequest): Steps<Reply> {
  const reply = yield* send(run, { ...request, check: ({ data }) => hasTokens(data) });
  const getTokenDate = Date.now();
  return { ...reply, data: { ...(yield call(protectTokens, reply.data)), getTokenDate } };
}
