const embedPages = /^(https?:)?\/\/(www\.)?youtube(-nocookie)?\.com\/embed\//;

/** The video of an embed address, without what the address asks of the player. */
export const getYouTubeVideoId = (content: string): string => content.replace(embedPages, '').split('?')[0] ?? '';

/** The player of a video, at rest until the shopper starts it. */
export const playerOf = (videoId: string): string =>
  `https://www.youtube.com/embed/${encodeURIComponent(videoId)}?playsinline=1&rel=0`;
