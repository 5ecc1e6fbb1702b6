import { delay } from './delay';
import { Err, Ok, type Result } from './result';

/** Waits for operations that are already running, and gives their outcomes in the same order. Never fails itself. */
const allSettled = <T>(operations: readonly (PromiseLike<T> | T)[]): Promise<Result<T>[]> =>
  Promise.all(
    operations.map(async (operation): Promise<Result<T>> => {
      try {
        return Ok(await operation);
      } catch (error) {
        return Err(error);
      }
    }),
  );

export const PromiseUtils = { allSettled, delay };
