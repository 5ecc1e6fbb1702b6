import { Err, Ok, type Result } from './result';

/** Waits for all operations and gives their outcomes in the same order. Never fails itself. */
function allSettled<T>(operations: readonly (Promise<T> | T)[]): Promise<Result<T>[]> {
  return Promise.all(
    operations.map((operation) =>
      Promise.resolve(operation).then(
        (value): Result<T> => Ok(value),
        (error): Result<T> => Err(error),
      ),
    ),
  );
}

const delay = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

export const PromiseUtils = { allSettled, delay };
