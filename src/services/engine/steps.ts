import { put } from 'redux-saga/effects';
import type { MiddlewareAnswer, Untyped } from '@/network/endpoint-record';
import { requestMarket } from '@/network/request-market';
import type { AppAction } from '@/store/create-actions';
import type { Reply, Run } from './run';

/** One step of a run: a plain function, or a generator that yields effects. */
export type Step<Request = unknown, Body = Untyped> = (run: Run<Request, Body>) => unknown;

/** The return type of generators in rows. It must be written out, so that a table can refer to its own calls. */
// biome-ignore lint/suspicious/noExplicitAny: what an effect gives back has no type of its own
export type Steps<Result = any> = Generator<any, Result, any>;

/** An action creator: a member of an action table. */
export type Creator = (...values: never[]) => AppAction;

/** A member of the run, or a function of it. */
type Value<Request> = keyof Run | ((run: Run<Request>) => unknown);

const valuesOf = <Request>(values: Value<Request>[], run: Run<Request>) =>
  values.map((value) => (typeof value === 'function' ? value(run) : run[value])) as never[];

/**
 * Dispatches the outcome of a run. After a change of market or a sign-out it is marked, and most slices ignore it; all
 * ignore that of an outdated run.
 */
export const putOutcome = ({ market, isOfFormerMember, isOutdated }: Run, action: AppAction) =>
  put({
    ...action,
    ...(isOutdated && { isOutdated }),
    ...(market !== requestMarket() && { isForOldMarket: true }),
    ...(isOfFormerMember && { isForFormerMember: true }),
  });

/** Dispatches an action made of these values. */
export function dispatch<Request>(creator: Creator, ...values: Value<Request>[]): Step<Request> {
  return function* (run): Steps {
    yield putOutcome(run, creator(...valuesOf(values, run)));
  };
}

/** A request that has a callback at this place: 'onSuccess', 'payload.onSuccess'. */
export type WithCallback<
  Path extends string,
  Given extends unknown[] = never[],
> = Path extends `${infer Name}.${infer Rest}`
  ? { readonly [N in Name]?: WithCallback<Rest, Given> }
  : { readonly [N in Path]?: ((...values: Given) => unknown) | null };

/** The callback is given the answer: the compiler compares its type with the one that the endpoint record names. */
type GivesAnswer<Path extends string> = <Body>(run: Run<WithCallback<Path, [answer: Body]>, Body>) => unknown;
/** The same for what the middleware's answer holds, and for the whole response. */
type GivesResult<Path extends string> = <Data>(
  run: Run<WithCallback<Path, [result: Data]>, MiddlewareAnswer<Data>>,
) => unknown;
type GivesResponse<Path extends string> = <Body>(
  run: Run<WithCallback<Path, [response: Reply<Body>]>, Body>,
) => unknown;

/** Calls the request's callback, if it has one: 'onSuccess', 'payload.onSuccess'. */
export function callback<Path extends string>(path: Path, value: 'body' | 'copy'): GivesAnswer<Path>;
export function callback<Path extends string>(path: Path, value: 'result'): GivesResult<Path>;
export function callback<Path extends string>(path: Path, value: 'response'): GivesResponse<Path>;
export function callback<Path extends string, Request extends WithCallback<Path> = WithCallback<Path>>(
  path: Path,
  ...values: Value<Request>[]
): Step<Request>;
export function callback<Request>(path: string, ...values: Value<Request>[]): Step<Request> {
  return (run) => {
    const found = path
      .split('.')
      .reduce<unknown>((part, name) => (part as Record<string, unknown> | undefined)?.[name], run.request);
    if (typeof found === 'function') found(...valuesOf(values, run));
  };
}

/** A step that only some runs take. */
export const stepIf =
  <Request>(condition: (run: Run<Request>) => boolean, step: Step<Request>): Step<Request> =>
  (run) =>
    condition(run) ? step(run) : undefined;
