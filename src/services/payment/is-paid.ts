import { ApiEndpoints } from '@/network/api-endpoints';
import { send } from '../engine/define-calls';
import type { Run } from '../engine/run';
import type { Steps } from '../engine/steps';

/** Whether the order is paid by now: the bank may still be at work. */
export function* isPaid(run: Run, code: string): Steps<boolean> {
  const { data } = yield* send(run, { record: ApiEndpoints.getOrderPaySuccessApi, path: { code }, data: {} });
  return data?.success === true;
}

/** Fails unless the order is paid: "not yet" does not make a failure of a payment whose answer was lost. */
export function* requirePaid(run: Run, code: string): Steps {
  if (!(yield* isPaid(run, code))) throw new Error('Nobody knows yet whether the order is paid');
}
