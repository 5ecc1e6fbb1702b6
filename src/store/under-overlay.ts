import { dispatch } from './current-store';
import { LoadingActions } from './loading/actions';

/** The time-outs of two of the slowest requests. Work that lasts longer has got stuck, and must not block the app. */
const longest = 180_000;

interface Options {
  /** Shows the overlay at once instead of after a second. */
  skipWaiting?: boolean;
  /** The page that the work is for, by its key: the overlay ends when it closes. By default the page in front. */
  page?: string;
  /** The work concerns more than a page, such as the market or a payment: the overlay stays when the page closes. */
  outlivesPage?: boolean;
}

/** The key of the page in front. The root stack provides it. */
export const pageInFront: { key: () => string | undefined } = { key: () => undefined };

/** Notes the page in front. The returned function tells whether the shopper has left it. */
export function notePageInFront(): () => boolean {
  const page = pageInFront.key();
  return () => pageInFront.key() !== page;
}

let lastOwner = 0;
/** The functions that give up a share in the overlay, with the page that its work is for. */
const sharesOfPages = new Map<() => void, string>();

/** Gives up the shares of pages that have closed: in a browser the shopper can always go back. */
export function lowerOverlayOfClosedPages(openPages: string[]): void {
  for (const [lower, page] of sharesOfPages) if (!openPages.includes(page)) lower();
}

/**
 * Raises the overlay, and returns the function that gives up this share in it. For steps of a service; all others use
 * `underOverlay`.
 */
export function raiseOverlay(options: Options = {}): () => void {
  const { skipWaiting = false, page = pageInFront.key(), outlivesPage = false } = options;
  lastOwner += 1;
  const owner = lastOwner;
  const lower = () => {
    clearTimeout(limit);
    sharesOfPages.delete(lower);
    dispatch(LoadingActions.isLoading(false, false, owner));
  };
  const limit = setTimeout(lower, longest);
  if (page && !outlivesPage) sharesOfPages.set(lower, page);
  dispatch(LoadingActions.isLoading(true, skipWaiting, owner));
  return lower;
}

/**
 * Blocks the screen while the work lasts, but no longer than its page is open. The overlay stays until the last of
 * several concurrent works has ended.
 */
export async function underOverlay<Result>(work: () => Promise<Result>, options?: Options): Promise<Result> {
  const lower = raiseOverlay(options);
  try {
    return await work();
  } finally {
    lower();
  }
}
