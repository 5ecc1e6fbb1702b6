import { underOverlay } from '@/store/under-overlay';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';

/** Returns a function that runs a request under the overlay, and ignores further presses until it has ended. */
export const useOneRequest = () =>
  useOneAtATime(async (work: () => Promise<unknown>, onFailure: (error: unknown) => void) => {
    await underOverlay(work).catch(onFailure);
  });
