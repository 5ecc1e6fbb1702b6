import { useEffect } from 'react';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { type PageLoad, useLoad } from '@/ui/states/page-load';
import { LiveStreamBridge } from './live-stream-bridge';

/**
 * A load that refreshes itself: each minute while it is visible and its screen is in front, and on each return to that
 * screen. A failed refresh silently keeps the current content.
 */
export function usePollingLoad<Data>(request: () => Promise<Data>, key: string, isShown = true): PageLoad<Data> {
  const load: PageLoad<Data> = useLoad(
    () => request().catch((error) => (load.status === 'ready' ? (load.data as Data) : Promise.reject(error))),
    key,
  );
  const isPolling = useIsInFront() && isShown;
  useOnReturn(load.refresh);
  useEffect(() => {
    if (!isPolling) return;
    LiveStreamBridge.backgroundUpdate(true, load.refresh);
    return () => LiveStreamBridge.backgroundUpdate(false, load.refresh);
  }, [isPolling, load]);
  return load;
}
