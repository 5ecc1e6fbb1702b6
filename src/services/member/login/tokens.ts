import { call } from 'redux-saga/effects';
import { protectTokens } from '@/session/oauth';
import { type CallRequest, send } from '../../engine/define-calls';
import type { Reply, Run } from '../../engine/run';
import type { Steps } from '../../engine/steps';

export const hasTokens = (answer: Reply['data']): boolean => Boolean(answer?.access_token && answer.refresh_token);

/** Asks for a member's tokens. The answer comes back as the store may hold it: encrypted, and with its time. */
export function* requestTokens(run: Run, request: CallRequest): Steps<Reply> {
  const reply = yield* send(run, { ...request, check: ({ data }) => hasTokens(data) });
  const getTokenDate = Date.now();
  return { ...reply, data: { ...(yield call(protectTokens, reply.data)), getTokenDate } };
}
