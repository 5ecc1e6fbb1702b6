// The building blocks of request signatures. An action table applies them to its rows with `.typed<Requests>()`.
import type { NetworkError } from '@/network/network-error';
import type { AppAction } from './create-actions';

/** A callback that is given nothing. */
export type Done = () => void;
/** A callback that is given the answer. */
export type Answered<Result> = (result: Result) => void;
/** A callback that is given the whole HTTP response. */
export type Replied<Body = unknown> = (reply: { status: number; data: Body }) => void;
/** A callback that is given the failure, with the texts to show for it. */
export type Failed = (error: NetworkError) => void;
/** A callback that is given whatever was thrown, mostly the HTTP client's error. */
export type FailedRaw = (error: unknown) => void;

/** The last two parameters of many requests. A service that hands on the error as it was thrown says `unknown`. */
export type Callbacks<Result = unknown, Failure = NetworkError> = [
  onSuccess?: Answered<Result>,
  onFailure?: (error: Failure) => void,
];

/** The position of a payload that the service does not read. */
export type NoPayload = '' | Record<string, never> | null;

declare const result: unique symbol;

/** An action whose success callback is given a `Result`. The field exists for the compiler only; `ask` reads it. */
export type RequestFor<Result> = AppAction & { readonly [result]?: Result };

type Callback = (...values: never[]) => unknown;
type GivenTo<Value> = Value extends (...values: infer Values) => unknown ? Values[0] : never;

/** What a payload's own success callback is given: `onSuccess`, else one named after the request. */
type ResultInPayload<Payload> = Payload extends object
  ? GivenTo<Payload[keyof Payload & ('onSuccess' extends keyof Payload ? 'onSuccess' : `${string}Success`)]>
  : never;

/** The first callback among the arguments is the one for success; without any, the payload holds it. */
type ResultOf<Values, Payload = Values extends [infer First, ...unknown[]] ? First : never> = Values extends [
  infer Next,
  ...infer Rest,
]
  ? [NonNullable<Next>] extends [Callback]
    ? GivenTo<Next>
    : ResultOf<Rest, Payload>
  : ResultInPayload<Payload>;

type CallbackName = 'onSuccess' | 'onFail' | 'onFailure' | 'onError';

/**
 * The compiler does not check surplus fields that come from a variable or a spread, so the look-alikes are ruled out
 * here.
 */
type Exact<Value> = Value extends Callback | readonly unknown[]
  ? Value
  : Value extends object
    ? [keyof Value] extends [never]
      ? Value
      : Value & { [Name in Exclude<CallbackName, keyof Value>]?: never }
    : Value;

declare const fields: unique symbol;

/** The fields that a request's action carries, from the names of its parameters and their types. */
type FieldsFrom<Names, Values extends unknown[]> = Names extends readonly string[]
  ? {
      readonly [Place in Exclude<keyof Names, keyof (readonly unknown[])> as Names[Place] &
        string]: Place extends keyof Values ? Values[Place] : undefined;
    }
  : object;

/** The creator of a request with a signature. The field exists for the compiler only; services' rows read it. */
export type TypedCreator<Names, Values extends unknown[]> = ((
  ...values: { [Place in keyof Values]: Exact<Values[Place]> }
) => RequestFor<ResultOf<Required<Values>>>) & { readonly [fields]?: FieldsFrom<Names, Values> };

/** The fields of a request's action, as its service reads them. */
export type FieldsOf<Creator> = Creator extends { readonly [fields]?: infer Fields } ? NonNullable<Fields> : never;
