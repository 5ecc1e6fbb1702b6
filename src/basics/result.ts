interface Operations<T, E> {
  isOk(): boolean;
  isErr(): boolean;
  get(): T | E;
  /** The value. Throws on an `Err`. */
  unwrap(): T;
  map<U>(change: (value: T) => U): Result<U, E>;
  flatMap<U>(next: (value: T) => Result<U, E>): Result<U, E>;
  getOrElse<U>(fallback: () => U): T | U;
  match<U, V>(handlers: { ok: (value: T) => U; err: (error: E) => V }): U | V;
}

/** What became of an operation that may fail without throwing: `Ok(value)` or `Err(error)`. */
export type Result<T, E = unknown> = Operations<T, E>;

export const Ok = <T, E = never>(value: T): Result<T, E> =>
  Object.freeze<Operations<T, E>>({
    isOk: () => true,
    isErr: () => false,
    get: () => value,
    unwrap: () => value,
    map: (change) => Ok(change(value)),
    flatMap: (next) => next(value),
    getOrElse: () => value,
    match: ({ ok }) => ok(value),
  });

export const Err = <E, T = never>(error: E): Result<T, E> =>
  Object.freeze<Operations<T, E>>({
    isOk: () => false,
    isErr: () => true,
    get: () => error,
    unwrap() {
      throw error instanceof Error ? error : new Error(`Result::unwrap was called on an Err: ${String(error)}`);
    },
    map: () => Err(error),
    flatMap: () => Err(error),
    getOrElse: (fallback) => fallback(),
    match: ({ err }) => err(error),
  });

/**
 * `Ok` unless the value is absent or null.
 * @public
 */
export const nullableToResult = <T>(value: T | null | undefined): Result<T, undefined> =>
  value === null || value === undefined ? Err(undefined) : Ok(value);

/**
 * `Ok` unless the value is absent: null is a value.
 * @public
 */
export const undefinableToResult = <T>(value: T | undefined): Result<T, undefined> =>
  value === undefined ? Err(undefined) : Ok(value);
