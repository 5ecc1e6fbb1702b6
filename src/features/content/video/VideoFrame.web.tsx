/*
 * Shows the player at the given address in an iframe that fills the available width and loads
 * lazily.
 */
import { videoPermissions } from './page-source';
import type { VideoFrameProps } from './VideoFrame';

export const VideoFrame = ({ address, height }: VideoFrameProps) => (
  <iframe
    src={address}
    title="YouTube video player"
    allow={videoPermissions}
    allowFullScreen
    loading="lazy"
    style={{ display: 'block', width: '100%', height, border: 0 }}
  />
);
