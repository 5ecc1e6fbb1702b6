import { isProductionBuild } from '@/basics/is-production-build';
import { backendUrl } from '@/config/build/build-settings';

const embedPages = /^(https?:)?\/\/(www\.)?youtube(-nocookie)?\.com\/embed\//;

/** The video of an embed address, without the player's parameters. */
export const getYouTubeVideoId = (content: string): string => content.replace(embedPages, '').split('?')[0] ?? '';

/** The video of a watch link, which is its parameter "v". Empty for every other address. */
export const getYoutubeId = (url: string | null | undefined): string => url?.match(/^[^#]*?[?&]v=([^&#]*)/)?.[1] ?? '';

/** Test builds have a double, so that videos play where YouTube cannot be reached. */
const site = () => (isProductionBuild() ? 'https://www.youtube.com' : backendUrl('videos'));

/** The player of a video. Without parameters it waits until the shopper starts it. */
export function playerOf(videoId: string, parameters: Record<string, string | number> = {}): string {
  const query = Object.entries({ playsinline: 1, rel: 0, ...parameters })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
  return `${site()}/embed/${encodeURIComponent(videoId)}?${query}`;
}
