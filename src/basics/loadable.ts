interface Handlers<T, E, U> {
  loading: () => U;
  ready: (value: T) => U;
  error: (error: E) => U;
}
type SomeHandlers<T, E, U> = Partial<Handlers<T, E, U>> & { orElse: () => U };

abstract class State<T, E> {
  abstract readonly type: 'Loading' | 'Ready' | 'Error';
  abstract match<U>(handlers: Handlers<T, E, U>): U;

  matchOrElse<U>({ orElse, loading, ready, error }: SomeHandlers<T, E, U>): U {
    const other = () => orElse();
    return this.match({ loading: loading ?? other, ready: ready ?? other, error: error ?? other });
  }
  getOrElse<U>(fallback: () => U): T | U {
    return this.matchOrElse<T | U>({ ready: (value) => value, orElse: fallback });
  }
  getOrNull(): T | null {
    return this.getOrElse(() => null);
  }
  getOrUndefined(): T | undefined {
    return this.getOrElse(() => undefined);
  }
  unwrap(): T {
    return this.getOrElse(() => refuse('unwrap', this.type));
  }
  unwrapError(): E {
    return this.matchOrElse({ error: (error) => error, orElse: () => refuse('unwrapError', this.type) });
  }
  isLoading(): boolean {
    return this.type === 'Loading';
  }
  isReady(): boolean {
    return this.type === 'Ready';
  }
  isError(): boolean {
    return this.type === 'Error';
  }
}

// Callers compare the text itself: there is no error object around it.
function refuse(operation: string, state: string): never {
  throw `Loadable::${operation} was called when it was ${state}!`;
}

class Loading<T = never, E = never> extends State<T, E> {
  readonly type = 'Loading';
  match<U>(handlers: Handlers<T, E, U>): U {
    return handlers.loading();
  }
}

class Ready<T, E = never> extends State<T, E> {
  readonly type = 'Ready';
  constructor(readonly value: T) {
    super();
  }
  match<U>(handlers: Handlers<T, E, U>): U {
    return handlers.ready(this.value);
  }
  get(): T {
    return this.value;
  }
}

class Failed<E, T = never> extends State<T, E> {
  readonly type = 'Error';
  constructor(readonly value: E) {
    super();
  }
  match<U>(handlers: Handlers<T, E, U>): U {
    return handlers.error(this.value);
  }
  get(): E {
    return this.value;
  }
}

/** Data that a screen is still loading: begins as `Loading`, and is replaced as a whole by `Ready` or `Error`. */
export const Loadable = { Loading, Ready, Error: Failed };
export type Loadable<T, E = unknown> = Loading<T, E> | Ready<T, E> | Failed<E, T>;
