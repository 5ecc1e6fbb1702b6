import { useEffect } from 'react';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { type PageLoad, useLoad } from '@/ui/states/page-load';

/** Reloads whenever the screen comes back to the front: a till may have changed the wallet. */
export function useReloadOnFocus<Data>(request: () => Promise<Data>, key?: string): PageLoad<Data> {
  const load = useLoad(request, key);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront && load.status !== 'loading') load.refresh();
  }, [isInFront, load]);
  return load;
}
