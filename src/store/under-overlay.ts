import { dispatch } from './current-store';
import { LoadingActions } from './loading/actions';

/** The time-outs of two of the slowest requests. Work that lasts longer has got stuck, and must not block the app. */
const longest = 180_000;

interface Options {
  /** Shows the overlay at once instead of after a second. */
  skipWaiting?: boolean;
  /** Aborted when the page of the work closes: the overlay does not outlive it. */
  until?: AbortSignal;
}

let lastOwner = 0;

/**
 * Raises the overlay, and returns the function that gives up this share in it. For steps of a service; all others use
 * `underOverlay`.
 */
export function raiseOverlay({ skipWaiting = false, until }: Options = {}): () => void {
  if (until?.aborted) return () => undefined;
  lastOwner += 1;
  const owner = lastOwner;
  const lower = () => {
    clearTimeout(limit);
    until?.removeEventListener('abort', lower);
    dispatch(LoadingActions.isLoading(false, false, owner));
  };
  const limit = setTimeout(lower, longest);
  until?.addEventListener('abort', lower);
  dispatch(LoadingActions.isLoading(true, skipWaiting, owner));
  return lower;
}

/** Blocks the screen while the work lasts. The overlay stays until the last of several concurrent works has ended. */
export async function underOverlay<Result>(work: () => Promise<Result>, options?: Options): Promise<Result> {
  const lower = raiseOverlay(options);
  try {
    return await work();
  } finally {
    lower();
  }
}
