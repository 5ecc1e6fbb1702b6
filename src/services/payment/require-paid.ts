import { ApiEndpoints } from '@/network/api-endpoints';
import { send } from '../engine/define-calls';
import type { Run } from '../engine/run';
import type { Steps } from '../engine/steps';

/**
 * Fails unless the order is paid. The bank may still be at work, so "not paid" does not mean that a payment whose answer
 * was lost has failed.
 */
export function* requirePaid(run: Run, code: string): Steps {
  const { data } = yield* send(run, { record: ApiEndpoints.getOrderPaySuccessApi, path: { code }, data: {} });
  if (data?.success !== true) throw new Error('Nobody knows yet whether the order is paid');
}
