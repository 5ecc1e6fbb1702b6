import { useCallback, useEffect, useRef, useState } from 'react';
import { LiveStreamBridge } from '@/features/live-stream';
import type { LiveVideo } from '@/records/live-stream';
import { ask } from '@/store/ask';
import { LiveStreamActions } from '@/store/live-stream/actions';
import { useIsInFront } from '@/ui/layout/use-is-in-front';

/** The videos in their order, once they have loaded. They are refreshed for as long as the tab is in front. */
export function useLiveVideos(): { videos?: LiveVideo[]; isLoading: boolean; reload: () => void } {
  const [videos, setVideos] = useState<LiveVideo[]>();
  const latest = useRef(0);
  const isOn = LiveStreamBridge.isEnableLiveStreaming();
  const [isLoading, setLoading] = useState(isOn);
  const isInFront = useIsInFront();

  const reload = useCallback(async () => {
    latest.current += 1;
    const turn = latest.current;
    const reply = await ask<{ mediaLists?: LiveVideo[] }>((done, failed) =>
      LiveStreamActions.getVideoList('0', '0', 0, '0', '0', done, failed),
    ).catch(() => undefined);
    if (turn !== latest.current) return;
    setLoading(false);
    // After a failure the strip stays as it is.
    if (reply) setVideos(LiveStreamBridge.getSortedVideoList(reply.mediaLists ?? []));
  }, []);

  useEffect(() => {
    // The videos do not depend on the categories.
    if (isOn) ask((done, failed) => LiveStreamActions.getVideoCats({}, done, failed)).then(reload, reload);
  }, [isOn, reload]);

  useEffect(() => {
    if (!isOn || !isInFront) return;
    LiveStreamBridge.backgroundUpdate(true, reload);
    return () => LiveStreamBridge.backgroundUpdate(false, reload);
  }, [isOn, isInFront, reload]);

  return { videos, isLoading, reload };
}
