import { StyleSheet } from 'react-native';
import { TryOnMedia } from '@/platform/try-on/media';
import { VideoView } from '@/platform/video-view';
import { AppImage } from '@/ui/media/AppImage';
import { useLoad } from '@/ui/states/page-load';
import type { SavedLook } from './saved-looks';

/** The photo or video of a look, covering its parent. A paused video shows its first frame. */
export function LookMedia({
  look,
  label,
  isPlaying = false,
}: {
  look: SavedLook;
  label?: string;
  isPlaying?: boolean;
}) {
  const { status, data: uri } = useLoad(() => TryOnMedia.open(look.mediaFilePath), look.mediaFilePath);
  if (status === 'loading') return null;
  if (uri && look.mediaType === 'video')
    return <VideoView url={uri} isPlaying={isPlaying} isMuted isLooping fit="cover" />;
  return <AppImage source={{ uri }} webp={false} aria-label={label} style={StyleSheet.absoluteFill} />;
}
