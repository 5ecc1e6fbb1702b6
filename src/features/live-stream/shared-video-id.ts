import { getYouTubeVideoId } from '@/ui/video/youtube';

/** The video of a short link or an embed address. */
export const sharedVideoId = (url?: string | null): string =>
  getYouTubeVideoId((url ?? '').replace('youtu.be', 'www.youtube.com/embed'));
