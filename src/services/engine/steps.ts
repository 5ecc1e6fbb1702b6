import { put } from 'redux-saga/effects';
import { requestMarket } from '@/network/request-market';
import type { AppAction } from '@/store/create-actions';
import { LoadingActions } from '@/store/loading/actions';
import type { RequestFields, Run } from './run';

/** One step of a run: a plain function, or a generator that yields effects. */
export type Step = (run: Run) => unknown;

/** The return type of generators in rows. It must be written out, so that a table can refer to its own calls. */
// biome-ignore lint/suspicious/noExplicitAny: what an effect gives back has no type of its own
export type Steps<Result = any> = Generator<any, Result, any>;

/** An action creator: a member of an action table. */
// biome-ignore lint/suspicious/noExplicitAny: each takes values of its own
export type Creator = (...values: any[]) => AppAction;

/** A member of the run, or a function of it. */
type Value = keyof Run | ((run: Run) => unknown);

const valuesOf = (values: Value[], run: Run) =>
  values.map((value) => (typeof value === 'function' ? value(run) : run[value]));

/** Dispatches the outcome of a run. After a change of market or a sign-out it is marked, and most slices ignore it. */
export const putOutcome = ({ market, isOfFormerMember }: Run, action: AppAction) =>
  put({
    ...action,
    ...(market !== requestMarket() && { isForOldMarket: true }),
    ...(isOfFormerMember && { isForFormerMember: true }),
  });

/** Dispatches an action made of these values. */
export function dispatch(creator: Creator, ...values: Value[]): Step {
  return function* (run): Steps {
    yield putOutcome(run, creator(...valuesOf(values, run)));
  };
}

/** Calls the request's callback, if it has one: 'onSuccess', 'payload.onSuccess'. */
export function callback(place: string, ...values: Value[]): Step {
  return (run) => {
    const found = place
      .split('.')
      .reduce<unknown>((part, name) => (part as RequestFields | undefined)?.[name], run.request);
    if (typeof found === 'function') found(...valuesOf(values, run));
  };
}

/** A step that only some runs take. */
export const stepIf =
  (condition: (run: Run) => boolean, step: Step): Step =>
  (run) =>
    condition(run) ? step(run) : undefined;

/** Raises or lowers the flag that blocks the screen. */
export const loading = (on: boolean): Step => dispatch(LoadingActions.isLoading, () => on);
