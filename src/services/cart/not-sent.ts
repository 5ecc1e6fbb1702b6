import { isRefusal, markAsRefused, wasAnswered } from '@/basics/outcome';
import { LocalRefusal } from '@/network/network-error';

/** Ends the run of a change that was never sent, because what it needs could not be loaded. */
export function notSent(failure: unknown): never {
  if (!isRefusal(failure) && !wasAnswered(failure)) throw new LocalRefusal('mybag_label_notConnected');
  markAsRefused(failure);
  throw failure;
}
