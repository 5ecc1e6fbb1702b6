import { isPayment, isUninterrupted } from './features';
import { NavigationService } from './navigation-service';
import type { RouteName } from './routes';
import { isTab } from './tabs';

/** The pages of the fields and forms that hold something the shopper has typed or chosen, one entry for each. */
const drafts = new Map<symbol, string | undefined>();
/** How many orders and rewards are on their way. */
let awaitedAnswers = 0;
/** What waits for a good moment, in order, each with its test for one. */
const waiting = new Map<() => void, () => boolean>();

const openPages = () => NavigationService.navigationRef.current?.getRootState()?.routes ?? [];

/**
 * The page in front belongs to the shopper. Whatever opens or closes pages without a press asks here first: it waits
 * while a payment, its result, or a form with something in it is open, also below other pages.
 */
export const Interruptions = {
  /** `over` names the only page that may be covered, for what can wait until the shopper returns to it. */
  areWelcome(over?: RouteName): boolean {
    const front = NavigationService.currentRouteName();
    if (awaitedAnswers > 0 || front === 'SplashFailPage' || (over && front !== over)) return false;
    // A tab that was left stays as it is, whatever opens.
    if ([...drafts.values()].some((page = '') => page === front || !isTab(page))) return false;
    return !openPages().some(({ name }) => isUninterrupted(name));
  },

  /**
   * Runs `interrupt` now, or after the first navigation that leads to a good moment. Much may have happened by then: it
   * must check whether it is still wanted. The same function waits only once.
   */
  whenWelcome(interrupt: () => void, over?: RouteName): void {
    waiting.set(interrupt, () => Interruptions.areWelcome(over));
    Interruptions.proceed();
  },

  /** The same after a sign-out that was not made here: only a payment and its result stay open. */
  whenPaid(interrupt: () => void): void {
    waiting.set(interrupt, () => awaitedAnswers === 0 && !openPages().some(({ name }) => isPayment(name)));
    Interruptions.proceed();
  },

  /**
   * For what spends money or points: its answer would be lost with the page. Returns the function to call, once, when the
   * shopper has been told or the next page is open.
   */
  awaitAnswer(): () => void {
    awaitedAnswers += 1;
    return () => {
      awaitedAnswers -= 1;
      Interruptions.proceed();
    };
  },

  /** Called after every navigation. */
  proceed(): void {
    for (const [interrupt, isGoodMoment] of waiting) {
      if (!isGoodMoment()) continue;
      waiting.delete(interrupt);
      interrupt();
    }
  },

  /** For what the shopper has typed or chosen. Returns the function for when it is empty again, or closed. */
  keepOut(page?: string): () => void {
    const draft = Symbol(page);
    drafts.set(draft, page);
    return () => void drafts.delete(draft);
  },
};
