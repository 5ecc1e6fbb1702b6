import { useEffect, useRef } from 'react';
import type { VideoViewProps } from './video-view';

export type { VideoViewProps } from './video-view';

/** Browsers refuse sound until the shopper has touched the page: then the video plays muted. */
async function play(video: HTMLVideoElement): Promise<void> {
  try {
    await video.play();
  } catch (error) {
    // Any other error means that the video was paused first, or that the file is faulty, which the element reports
    // itself.
    if ((error as Error).name !== 'NotAllowedError' || video.muted) return;
    video.muted = true;
    await play(video);
  }
}

/** The browser's own element: the web version of expo-video misses early errors and leaves a refused start uncaught. */
export function VideoView({ url, isPlaying, isMuted, isLooping, hasControls, fit = 'contain', ...on }: VideoViewProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (!video.current || !url) return;
    if (isPlaying) play(video.current);
    else video.current.pause();
  }, [url, isPlaying]);
  return (
    <video
      ref={video}
      data-testid="video"
      src={url}
      muted={isMuted}
      loop={isLooping}
      controls={hasControls}
      playsInline
      onLoadedMetadata={on.onReady}
      onEnded={on.onEnd}
      onError={on.onError}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
    />
  );
}
