import { useState } from 'react';
import { VideoFrame } from './VideoFrame';
import { playerOf } from './youtube';

interface Props {
  videoId: string;
  height: number;
  isPlaying?: boolean;
  isMuted?: boolean;
  isLooping?: boolean;
  hasControls?: boolean;
}

/** YouTube's player, without annotations and captions. */
export function YouTubePlayer({ videoId, height, isPlaying = false, isMuted, isLooping, hasControls = true }: Props) {
  // A player that is still loading ignores commands, so the first start is part of its address.
  const [started, setStarted] = useState<string>();
  if (isPlaying && started !== videoId) setStarted(videoId);
  const address = playerOf(videoId, {
    enablejsapi: 1,
    autoplay: started === videoId ? 1 : 0,
    mute: isMuted ? 1 : 0,
    controls: hasControls ? 1 : 0,
    iv_load_policy: 3,
    cc_load_policy: 0,
    // Only playlists loop.
    ...(isLooping && { loop: 1, playlist: videoId }),
  });
  const command = JSON.stringify({ event: 'command', func: isPlaying ? 'playVideo' : 'pauseVideo', args: [] });
  return <VideoFrame address={address} height={height} command={command} />;
}
