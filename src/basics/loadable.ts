interface Handlers<T, E, U> {
  loading: () => U;
  ready: (value: T) => U;
  error: (error: E) => U;
}
type SomeHandlers<T, E, U> = Partial<Handlers<T, E, U>> & { orElse: () => U };

// The texts themselves are thrown, without an error object around them.
function refuse(operation: string, state: string): never {
  throw `Loadable::${operation} was called when it was ${state}!`;
}

class Loading<T = never, E = never> {
  readonly type = 'Loading';
  match = <U>(handlers: Handlers<T, E, U>): U => handlers.loading();
  matchOrElse = <U>(handlers: SomeHandlers<T, E, U>): U => (handlers.loading ?? handlers.orElse)();
  getOrElse = <U>(fallback: () => U): T | U => fallback();
  getOrNull = (): T | null => null;
  getOrUndefined = (): T | undefined => undefined;
  unwrap = (): T => refuse('unwrap', 'Loading');
  unwrapError = (): E => refuse('unwrapError', 'Loading');
  isLoading = () => true;
  isReady = () => false;
  isError = () => false;
}

class Ready<T, E = never> {
  readonly type = 'Ready';
  constructor(readonly value: T) {}
  match = <U>(handlers: Handlers<T, E, U>): U => handlers.ready(this.value);
  matchOrElse = <U>(handlers: SomeHandlers<T, E, U>): U =>
    handlers.ready ? handlers.ready(this.value) : handlers.orElse();
  get = (): T => this.value;
  getOrElse = <U>(_fallback: () => U): T | U => this.value;
  getOrNull = (): T | null => this.value;
  getOrUndefined = (): T | undefined => this.value;
  unwrap = (): T => this.value;
  unwrapError = (): E => refuse('unwrapError', 'Ready');
  isLoading = () => false;
  isReady = () => true;
  isError = () => false;
}

class Failed<E, T = never> {
  readonly type = 'Error';
  constructor(readonly value: E) {}
  match = <U>(handlers: Handlers<T, E, U>): U => handlers.error(this.value);
  matchOrElse = <U>(handlers: SomeHandlers<T, E, U>): U =>
    handlers.error ? handlers.error(this.value) : handlers.orElse();
  get = (): E => this.value;
  getOrElse = <U>(fallback: () => U): T | U => fallback();
  getOrNull = (): T | null => null;
  getOrUndefined = (): T | undefined => undefined;
  unwrap = (): T => refuse('unwrap', 'Error');
  unwrapError = (): E => this.value;
  isLoading = () => false;
  isReady = () => false;
  isError = () => true;
}

/** Data that a screen is still fetching: starts as Loading and is replaced whole by Ready or Error. */
export const Loadable = { Loading, Ready, Error: Failed };
export type Loadable<T, E = unknown> = Loading<T, E> | Ready<T, E> | Failed<E, T>;
