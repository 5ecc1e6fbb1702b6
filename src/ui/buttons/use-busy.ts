import { useState } from 'react';
import { useOneAtATime } from './use-one-at-a-time';

/** Like `useOneAtATime`, but also returns whether the work is in progress, so that the button can show it. */
export function useBusy<Given extends unknown[]>(work: (...given: Given) => Promise<void>) {
  const [isBusy, setBusy] = useState(false);
  const run = useOneAtATime(async (...given: Given) => {
    setBusy(true);
    await work(...given).finally(() => setBusy(false));
  });
  return [run, isBusy] as const;
}
